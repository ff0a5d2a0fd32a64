/*
 * Plays a sparkle animation on the objects that a hint names and removes it after three seconds.
 * HintObjects hands the names one by one to Sparkle, which needs the module to be loaded; without
 * it a hint does nothing. EndHints takes down sparkles over the scene early. No list of running
 * sparkles is kept: their names in the scene, built from the object's name, are the only record.
 */
#include "assets/rules/markers.h"
#include "assets/shared/interface/hidden_search.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// The sparkles of a hint inside a hidden-object scene.
class Effects : public Widget {
 public:
  Effects() : Widget("effects", {.depth = 11}) {}
  void Init(double z) override { Attach(z); }

  // What lies in the item panel scrolls into sight and takes its sparkle along; on the scene it
  // stays where the object was.
  void Sparkle(const std::string& object) const {
    const std::string sparkle = "anm_int_effects_ho_hint_" + object;
    const std::string timer = "tmr_int_effects_ho_hint_" + object;
    const bool in_panel = object.starts_with("itm_");
    // A second hint for an object that still sparkles reuses the animation and its timer, so no
    // name is created twice.
    if (!scene::Exists(sparkle)) {
      // A sparkle in the panel is a child of its picture and sits at 0 0 there. Otherwise root_ is
      // the parent, so the object's position is taken relative to root_.
      const Point at = in_panel ? Point{} : scene::Position(object, root_);
      scene::Create(scene::Animation, sparkle, in_panel ? object : root_,
                    {.input = false,
                     .x = at.x,
                     .y = at.y,
                     .scale_x = 1.4,
                     .scale_y = 1.4,
                     .r = 0.8667,
                     .g = 0.2549,
                     .b = 0.4,
                     .res = "assets/interface/resources/fx/hint/anm_hint_inventory"});
      scene::Create(scene::Timer, timer, sparkle);
    }
    if (in_panel) ItemShowObject(object);
    anim::Play(sparkle, "DoAnim");
    timer::Run(timer, 3, [sparkle] { scene::Delete(sparkle); });
    common_impl::KeepWith(object, sparkle, [sparkle] { scene::Delete(sparkle); });
  }
};

Effects* TheEffects() { return modules::As<Effects>("int_effects"); }

}  // namespace

void HintObjects(const Names& objects) {
  const auto* const effects = TheEffects();
  if (!effects) return;
  for (const std::string& object : objects) effects->Sparkle(object);
}

void EndHints() {
  // Sparkles on panel pictures hang from the pictures, not from here, and end by their own timer.
  for (const std::string& sparkle : scene::Children("int_effects")) scene::Delete(sparkle);
}

std::unique_ptr<modules::Module> int_effects() { return std::make_unique<Effects>(); }

}  // namespace interface
