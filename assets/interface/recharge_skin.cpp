/*
 * Switches the pictures of a button that must recharge: a still one, a loader that shows the
 * charge, and a short video of the button emptying after use. The visibility of that video is the
 * state that StartAnimReloadBegin and ChangeToReload share: while it is on, the loader stays
 * hidden.
 */
#include <algorithm>

#include "assets/shared/interface/recharge_button.h"
#include "assets/shared/interface/widgets.h"

namespace interface {

RechargeSkin::RechargeSkin(const std::string& help)
    : Skin("button_" + help, 1, {.object = "obj_int_button_" + help + "_impl"}),
      button_("int_button_" + help) {}

void RechargeSkin::ChangeToStatic() const {
  scene::Set("spr_" + button_ + "_static", {.visible = true});
  scene::SetAll({"vid_" + button_ + "_loader", "vid_" + button_ + "_close"},
                {.active = false, .visible = false});
}

// The loader is never played: it shows the picture for the charge, and none at its very beginning.
// After a use it waits until the button has emptied.
void RechargeSkin::ChangeToReload(double charge) const {
  // Half a charge shows frame 900. The lower bound of 1 keeps an empty charge off frame 0, where
  // there is no picture.
  constexpr int kFrames = 1800;
  const bool empties = scene::Get("vid_" + button_ + "_close").visible;
  scene::Set("spr_" + button_ + "_static", {.visible = false});
  scene::Set("vid_" + button_ + "_loader",
             {.active = true, .visible = !empties, .frame = std::max(int(charge * kFrames), 1)});
}

void RechargeSkin::SetHardcore(bool locked) const {
  scene::Set("obj_" + button_ + "_active", {.visible = !locked});
  scene::Set("obj_" + button_ + "_hardcore", {.active = locked, .visible = locked});
}

void RechargeSkin::StartAnimReloadBegin() const {
  const std::string empties = "vid_" + button_ + "_close";
  scene::Set("spr_" + button_ + "_static", {.visible = false});
  scene::Set(empties, {.active = true, .visible = true});
  // Hiding the video at its end is what lets the next ChangeToReload show the loader.
  video::Play(empties, [empties] { scene::Set(empties, {.active = false, .visible = false}); });
}

// Does nothing if no recharging skin is loaded under that name.
void StartAnimReloadBegin(const std::string& help) {
  const auto* const skin = modules::As<RechargeSkin>("int_button_" + help + "_impl");
  if (skin) skin->StartAnimReloadBegin();
}

}  // namespace interface
