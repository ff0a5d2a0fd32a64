// What buttons and the platform report, handed to whom it concerns.
//
// The subscriptions are made once and outlive every level, so each answer looks up what it needs at
// the moment it comes.
#include "assets/rules/back_key.h"
#include "assets/rules/buttons.h"
#include "assets/rules/found.h"
#include "assets/rules/hints.h"
#include "assets/rules/hooks.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/core.h"

namespace common {
namespace {

std::string Text(const Value& record, const char* field) {
  return record.is_object() ? record.value(field, "") : "";
}
bool Flag(const Value& record, const char* field) {
  return record.is_object() && record.value(field, false);
}

// The way leads back to the extras, and the scene starts afresh next time.
void LeaveReplay() {
  const std::string room = room::GetCurrent();
  Value& replayed = profiles::profile_global()["progress"]["scr"];
  const std::string win = "win_" + GetObjectName(room);
  if (GetObjectPrefix(room) == "ho" && replayed.contains(win)) replayed[win] = Value::object();
  LevelSwitch("menu", "extra");
}

void MenuButton() {
  currentprogress() == "scr" ? LeaveReplay() : DialogWindowShow("options", "game");
}

void GuideButton() {
  common_impl::ButtonGuide_Click();
  interface::StrategyGuideShow();
}

void LockButton(const Value&) {
  interface::InventoryAutoHideSet(!interface::InventoryAutoHideGet());
  common_impl::ButtonLock_Click();
}

void DebugKey(const Value& record) {
  constexpr int kBeforeF1 = 111;
  const int key = record.value("key", 0);
  StartDeveloperJump(key - kBeforeF1);
  common_impl::CheaterKeyPress(key);
}

void ScriptError(const Value& report) {
  std::string text;
  for (const auto& [key, value] : report.items()) {
    const std::string shown =
        value.is_string() ? "'" + value.get<std::string>() + "'" : value.dump();
    text.append("\n\t").append(key).append(" = ").append(shown);
  }
  log::Trace("Handle_Script_Error sError = " + text);
}

// Told once a level: the game goes on, and tries again at every room.
void NotSaved(const Value&) {
  struct Warning {
    bool told = false;
  };
  if (!std::exchange(modules::State<Warning>().told, true)) DialogWindowShow("common", "notsaved");
}

}  // namespace

void SubscribeEvents() {
  using namespace common_impl;
  const auto when_landed = [](const Fn& answer, bool items = false) {
    return [=](const Value&) { WhenLanded(answer, items); };
  };
  const std::pair<Name, bus::Handler> relays[] = {
      {"Event_ButtonGuide_Click", when_landed(GuideButton)},
      {"Event_ButtonHint_Click", [](const Value& r) { ButtonHint_Click(Flag(r, "hint_state")); }},
      {"Event_ButtonInfo_Click", [](const Value& r) { ButtonInfo_Click(Text(r, "mg_name")); }},
      {"Event_ButtonReset_Click", [](const Value&) { ButtonReset_Click(); }},
      {"Event_ButtonSkip_Click", [](const Value& r) { ButtonSkip_Click(Flag(r, "skip_ready")); }},
      {"Event_ButtonLock_Click", LockButton},
      {"Event_ButtonMap_Click", when_landed(ButtonMap_Click)},
      {"Event_ButtonMenu_Click", when_landed(MenuButton, true)},
      {"Event_FrameSubroom_Click",
       [](const Value&) {
         modules::Call("cheater", "StartUpdateSubroom", "");
         CloseSubRoom();
       }},
      {"Event_Tutorial_Click", [](const Value& r) { Tutorial_Click(Text(r, "button_id")); }},
      {"Event_DialogHo_Show", [](const Value& r) { DialogHo_Show(Text(r, "ho_name")); }},
      {"Event_DialogHo_Hide", [](const Value& r) { DialogHo_Hide(Text(r, "ho_name")); }},
      {"Event_PanelNotification_Click",
       [](const Value& r) { PanelNotification_Click(Text(r, "notification_type")); }},
      {"debug_key_message", DebugKey},
      {"screen_mode_message",
       [](const Value& r) {
         ScreenModeChanged(Flag(r, "togglefullscreen") || Flag(r, "togglewidescreen"));
       }},
      {"not_saved_message", NotSaved},
      {"went_back_message", [](const Value&) { DialogWindowShow("common", "wentback"); }},
      {"closing_message",
       [](const Value&) {
         SaveInterfaceTimers();
         settings::Store();  // the options may be open
       }},
      {"script_error_message", ScriptError},
      {"back_key_message", [](const Value&) { AndroidBackPressed(); }},
      {"enter_key_message", [](const Value&) { ConfirmMessage(); }}};
  for (const auto& [message, relay] : relays) bus::Subscribe(message, relay, bus::Run);
}

}  // namespace common
