#include "assets/story/wheels.h"

#include "assets/shared/audio.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"

namespace story {
namespace {

constexpr double kTurnOfWheel = 0.3;  // to turn by one

struct TurnedWheels {
  std::map<std::string, std::vector<int>> shown;  // by event
};
std::vector<int>& Shown(const Wheels& wheels) {
  return modules::State<TurnedWheels>().shown.try_emplace(wheels.event, wheels.start).first->second;
}

void LaySign(const Wheels& wheels, size_t wheel) {
  scene::Set(wheels.signs + std::to_string(wheel + 1),
             {.y = wheels.heights[Shown(wheels)[wheel] - 1]});
}

void PointAtFirstWrong(const Wheels& wheels) {
  const auto [shown, right] = std::ranges::mismatch(Shown(wheels), wheels.right);
  if (right == wheels.right.end()) return;
  const scene::State& area =
      scene::Get(wheels.areas + std::to_string(right - wheels.right.begin() + 1));
  scene::Set(wheels.hint, {.x = area.x, .y = area.y});
}

}  // namespace

Press Wheel(const Wheels& wheels, int number) {
  const std::string area = wheels.areas + std::to_string(number);
  const std::string sign = wheels.signs + std::to_string(number);
  const size_t wheel = number - 1;
  const auto turn = [=](Director& director) {
    int& shown = Shown(wheels)[wheel];
    common::PlayAudio("sfx", wheels.sound);
    if (wheel < wheels.with.size()) director.Play({wheels.with[wheel]});
    anim::Run(sign, anim::Y, {{kTurnOfWheel, 3, wheels.heights[shown]}}, common::Locked([=] {
                LaySign(wheels, wheel);
                if (Shown(wheels) == wheels.right) return Start(wheels.event);
                PointAtFirstWrong(wheels);
              }));
    shown = shown % (wheels.heights.size() - 1) + 1;
  };
  return {.object = area,
          .then = {Step({{Mention::Object, sign}, {Mention::Event, wheels.event}}, turn)}};
}

Step ShowWheels(const Wheels& wheels) {
  return {{{Mention::Object, wheels.hint}}, [=](Director&) {
            if (IsDone(wheels.event)) return;
            for (size_t wheel = 0; wheel < wheels.start.size(); ++wheel) LaySign(wheels, wheel);
            PointAtFirstWrong(wheels);
          }};
}

}  // namespace story
