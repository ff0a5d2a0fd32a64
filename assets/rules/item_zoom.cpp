#include "assets/rules/item_zoom.h"

#include "assets/rules/markers.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Items that open, by a press in the bar, into a view of their own.
namespace common_impl {

// While a view is open the next press only closes it.
void ShowDeployInv(const std::string& item) {
  if (!interface::GetCurrentInv().empty()) return HideDeployInv();
  interface::DialogHintHide();
  common::PlayAudio("sfx", "aud_take_inventory");
  DeleteHintFx();
  common::CallRoomEventHandlers(item);
  common::CloseSubRoomAll();
  // A puzzle is left for it.
  const std::string exit = common::ExitRoom(common::GetCurrentRoom());
  if (!exit.empty()) common::GotoRoom(exit);
  interface::DeployInvShow(item);
}

void HideDeployInv() {
  if (interface::GetCurrentInv().empty()) return;
  DeleteHintFx();
  interface::DeployInvHide();
}

void SetInvPlusRGB(const std::string& item, bool on) {
  scene::Set("anm_" + item + "_plus_light", {.active = on, .alpha = on ? 1 : 0});
}

}  // namespace common_impl
