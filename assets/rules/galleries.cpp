#include "assets/rules/galleries.h"

#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Galleries and the credits are rooms that the player looks at from inside a game: the interface
// makes way, and the game's own place in the story stays where it was.
namespace common_impl {

void WidgetsSetVisible(bool visible) {
  for (const std::string& widget : interface::WidgetsInTheWay(interface::Occasion::Gallery)) {
    interface::WidgetSetVisible(widget, visible, true);
    interface::WidgetSetInput(widget, visible);
  }
  // In a hidden-object scene the bar's skin stands apart from its widget.
  if (common::GetObjectPrefix(common::GetCurrentRoom()) == "ho") {
    scene::Set("obj_int_inventory_impl_root", {.visible = visible, .input = visible});
  }
}

void EnterRmWithoutInterface(const std::string& room) {
  const bool exists = scene::Exists(room);  // else nobody would bring the interface back
  if (exists && common::IsInSubRoom()) common::CloseSubRoomAll();
  common::GotoRoom(room, true);
  if (exists) WidgetsSetVisible(false);  // and what the place behind has just given back
}

void ExitRmWithoutInterface() { WidgetsSetVisible(true); }

// A lamp that never burns quite the same.
void AnimateAmbientLight(const std::string& object) {
  if (!scene::Exists(object)) return;
  Game& game = CurrentGame();
  const double dim = 1 + game.Random();
  const double bright = dim + 1 + game.Random();
  anim::Run(object, anim::Alpha, {{0, 3, 1}, {dim, 3, 0.2 + 0.2 * game.Random()}, {bright, 3, 1}},
            [object] { AnimateAmbientLight(object); });
}

}  // namespace common_impl
