#include "assets/rules/found.h"

#include "assets/shared/audio.h"

// A found thing leaves the scene: sparks inside its outline, and it fades.
namespace common_impl {

void Dissolve(const std::string& object, const std::string& above, const anim::Keys& fade,
              const Fn& end) {
  const std::string sparks = "pfx_effect_ho_" + object;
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

}  // namespace common_impl
