#include "assets/levels/common/rules/found.h"

#include "assets/shared/audio.h"

// A found thing leaves the scene: particles inside its outline, and it fades.
namespace common_impl {

void PlayEffectHO(const std::string& object, const Fn& on_end) {
  constexpr const char* kTop = "int_top";
  const Point at = scene::Position(object, kTop);
  const std::string particles = "pfx_effect_ho_" + object;
  scene::Set(object, {.input = false, .x = at.x, .y = at.y});
  scene::Attach(object, kTop);
  scene::Create(scene::Particles, particles, kTop,
                {.input = false,
                 .x = at.x + scene::Get(object).drawoff_x,
                 .y = at.y + scene::Get(object).drawoff_y,
                 .z = 10,
                 .res = "assets/interface/resources/effects_ho",
                 .mask = object,
                 .blend = 2,
                 .playing = true});
  common::PlayAudio("sfx", "aud_clk_ho_sfx2");
  anim::Run(object, anim::Alpha, {{0, 0, 1}, {0.3, 0, 0}, {0.4, 0, 0}}, [=] {
    if (on_end) on_end();
    scene::Delete(particles);
    scene::Delete(object);
  });
}

}  // namespace common_impl
