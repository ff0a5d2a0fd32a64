#include "assets/rules/buttons.h"

#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/items.h"
#include "assets/rules/map.h"
#include "assets/rules/port.h"
#include "assets/rules/puzzles.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/lock.h"

// What the buttons around the game do. The widgets only report the press.
namespace common_impl {
namespace {

// What lies in front has the puzzle. The module of an item's view is called like the item.
std::string PuzzleInFront() {
  const std::string place = PlaceInFront(), view = "deploy_inv_";
  return place.starts_with(view) ? place.substr(view.size()) : place;
}

// The hook record of an item's view is called like the item, all others like their place.
std::string PuzzleName() {
  if (!GetCurrentMgName().empty()) return GetCurrentMgName();
  const std::string module = PuzzleInFront();
  const std::string name = common::GetObjectName(module);
  return name.empty() ? module : name;
}

// A puzzle in several stages has rules for each.
std::string Rules() {
  const Value stage = modules::Call(PuzzleInFront(), "Rules");
  return stage.is_string() ? stage.get<std::string>() : PuzzleName();
}

// Whoever has won in a close-up may be led on by it. He comes there first, and looks around.
void ShowReward(const std::string& scene, const std::string& won_in) {
  const bool led_on = common::GetObjectPrefix(scene) == "zz" && !won_in.empty() &&
                      won_in != common::GetCurrentRoom();
  const bool there = room::GetCurrent() == common::GetCurrentRoom();
  if (!led_on) return interface::DialogHoShow(scene);
  if (!there) return common::RunLater("tmr_dialog_ho", 0.1, [=] { ShowReward(scene, won_in); });
  common::RunLater("tmr_dialog_ho", 2, common::Locked([scene] { interface::DialogHoShow(scene); }));
}

}  // namespace

void ButtonInfo_Click(const std::string& mg_name) {
  common::PlayAudio("sfx", "aud_task");
  scene::Set("obj_dialog_transpanent_focus", {.input = true});  // a press anywhere closes the text
  level::Pause(true);                                           // which lets the puzzle go on
  const bool named = GetCurrentMgName().empty() && !mg_name.empty();
  interface::DialogShow("ifo_" + (named ? mg_name : Rules()));
}

void ButtonReset_Click() {
  common::PlayAudio("sfx", "aud_task");
  modules::Call(PuzzleInFront(), "Reset");
}

void ButtonSkip_Click(bool skip_ready) {
  if (!HelpAllowed("skip")) return interface::DialogShow("str_skip_hardcore");
  if (!skip_ready) return interface::DialogShow("hnt_not_ready");
  common::PlayAudio("sfx", "aud_skip");
  if (Value* record = EventRecord("win_" + PuzzleName())) (*record)["skip_clk"] = true;
  modules::Call(PuzzleInFront(), "Skip");
  interface::StartAnimReloadBegin("skip");
  interface::ButtonSkipReload(1);
}

// Whatever a puzzle has to say once it can be skipped.
void SkipIsReady() {
  if (!GetCurrentMgName().empty()) modules::Call(PuzzleInFront(), "SkipReady");
}

// After the bar's auto-hide has been switched.
void ButtonLock_Click() {
  const bool autohide = interface::InventoryAutoHideGet();
  profiles::profile_global()["inventory_autohide"] = autohide;
  common::PlayAudio("sfx", autohide ? "aud_lock" : "aud_unlock");
}

void ButtonMap_Click() {
  if (room::IsSwitching()) return;  // who leaves before he has arrived was never there
  common::PlayAudio("sfx", "common/audio/aud_openmap");
  HideDeployInv();
  common::CloseSubRoomAll();
  MapSetTask();
  interface::MapShow();
  TutorialFollowUp("tutorial_page_13", "tutorial_page_12");
}

void ButtonGuide_Click() { common::PlayAudio("sfx", "aud_menu_click"); }

void PanelNotification_Click(const std::string& type) {
  common::LogTrace("Notification Panel Clicked. Notification type: " + type);
}

// From here on the game resumes in the room that the scene was entered from.
void DialogHo_Show(const std::string& name) {
  constexpr int kSearchWon = 14;
  const std::string scene = name.empty() ? room::GetCurrent() : name;
  const std::string word = common::GetObjectName(scene);
  interface::TaskPanelHide();
  interface::ItemPanelHide();
  if (port::inDevices()) phone::Analytics(kSearchWon, word);
  const auto known = hint().find("win_" + word);
  ShowReward(scene, known == hint().end() ? "" : known->second.room);
  SetEventDone("win_" + word);
  const std::string exit = common::ExitRoom(scene);
  if (!exit.empty()) common::progress_common()["currentroom"] = exit;
}

// The reward flies into the bar at once; what changes in the exit room waits until the player is
// there. A replayed scene forgets everything.
void DialogHo_Hide(const std::string& name) {
  const std::string scene = room::GetCurrent();
  const std::string word = name.empty() ? common::GetObjectName(scene) : name;
  common::CallEventHandler("win_" + word, name.empty() ? scene : name);
  if (common::currentprogress() == "scr") {
    Value* record = EventRecord("win_" + common::GetObjectName(scene));
    if (record && common::GetObjectPrefix(scene) == "ho") *record = Value::object();
    return common::LevelSwitch("menu", "extra");
  }
  const std::string exit = common::ExitRoom("ho_" + word);
  if (!exit.empty()) common::GotoRoom(exit);
}

}  // namespace common_impl
