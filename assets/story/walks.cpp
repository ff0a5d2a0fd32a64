#include "assets/story/walks.h"

#include "assets/rules/items.h"

namespace story {
namespace {

void WalkFrom(const std::string& object, const std::shared_ptr<const Way>& way, size_t from,
              double pace, const Fn& end) {
  if (from + 1 >= way->size()) {
    if (end) end();
    return;
  }
  const Waypoint &a = (*way)[from], &b = (*way)[from + 1];
  scene::Set(object, {.z = b.z, .scale_x = b.facing});
  anim::Run(object, anim::Place,
            {{0, 0, a.x, a.y}, {pace * std::hypot(b.x - a.x, b.y - a.y), 0, b.x, b.y}},
            [=] { WalkFrom(object, way, from + 1, pace, end); });
}

}  // namespace

void Walk(const std::string& object, const Way& way, double pace, const Fn& end) {
  WalkFrom(object, std::make_shared<const Way>(way), 0, pace, end);
}

void Patrol(const std::string& object, const Way& way, double pace) {
  Walk(object, way, pace, [=] { Patrol(object, way, pace); });
}

void Halt(const std::string& object) { anim::Stop(object, anim::Place); }

void Watch(const std::string& timer, const std::string& object, const Names& others,
           const Fn& met) {
  timer::Run(timer, 0.05, [=] {
    timer::Start(timer);
    const auto meets = [&](const std::string& other) {
      return common_impl::ApplyObj(object, other);
    };
    if (std::ranges::any_of(others, meets)) met();
  });
}

}  // namespace story
