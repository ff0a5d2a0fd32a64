#include "assets/rules/found.h"

#include <algorithm>
#include <array>

#include "assets/shared/audio.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/lock.h"

// A found thing leaves the scene: sparks inside its outline, and it fades.
namespace common_impl {
namespace {

constexpr char kLeaving[] = "tmr_found_leaving";  // until the last of all has faded
constexpr char kWaiting[] = "tmr_found_waiting";

void Count(const char* timer, double seconds, const Fn& end = {}) {
  if (!scene::Exists(timer)) scene::Create(scene::Timer, timer, "int_top");
  timer::Run(timer, seconds, end);
}

// It turns into its picture first, and then flies.
bool IsAnItemFlying() {
  return std::ranges::any_of(std::array{"int_top", "transporter_layer"}, [](const char* layer) {
    return std::ranges::any_of(scene::Children(layer), [](const std::string& object) {
      return object.starts_with("fly_int_inventory_");
    });
  });
}

}  // namespace

void Dissolve(const std::string& object, const std::string& above, const anim::Keys& fade,
              const Fn& end) {
  constexpr double kQuick = 0.4;  // gone before anything else has come
  const std::string sparks = "pfx_effect_ho_" + object;
  if (fade.back().time > kQuick) Count(kLeaving, fade.back().time);
  const Point at = scene::Position(object, above);
  scene::Attach(object, above);
  scene::Set(object, {.input = false, .x = at.x, .y = at.y});
  scene::Create(scene::Particles, sparks, above,
                {.input = false,
                 .x = at.x + scene::Get(object).drawoff_x,
                 .y = at.y + scene::Get(object).drawoff_y,
                 .z = 10,
                 .fx = "assets/interface/resources/effects_ho",
                 .mask = object,
                 .blend = 2,
                 .playing = true});
  anim::Run(object, anim::Alpha, fade, [=] {
    if (end) end();
    scene::Delete(sparks);
  });
}

void PlayEffectHO(const std::string& object, const Fn& on_end) {
  common::PlayAudio("sfx", "aud_clk_ho_sfx2");
  Dissolve(object, "int_top", {{0, 0, 1}, {0.3, 0, 0}, {0.4, 0, 0}}, [=] {
    if (on_end) on_end();
    scene::Delete(object);
  });
}

void WhenLanded(const Fn& then, bool items) {
  constexpr double kFlight = 0.8;
  const double leaves = scene::Exists(kLeaving) ? timer::Time(kLeaving) : 0;
  const double wait = std::max(leaves, items && IsAnItemFlying() ? kFlight : 0);
  // Meanwhile the story may have gone on: then nobody could press any more.
  const auto still = [then] {
    if (!common::IsLocked() && interface::GetDialogVideoActive().empty()) then();
  };
  wait > 0 ? Count(kWaiting, wait, common::Locked(still)) : then();
}

}  // namespace common_impl
