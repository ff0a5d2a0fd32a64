// What is declared in common.h but not built yet does nothing, so that everything links. A real
// definition takes over by itself; its stand-in then goes.
#include "assets/shared/common.h"

#define UNBUILT __attribute__((weak))

namespace common {

UNBUILT Chapter& game() { return modules::State<Chapter>(); }
UNBUILT std::string currentprogress() { return "std"; }
UNBUILT Value& progress_common(const std::string& type) {
  return profiles::profile_global()["progress"][type]["common"];
}
UNBUILT Value& progress_entry(const std::string& event, const std::string& type) {
  return profiles::profile_global()["progress"][type][event];
}
UNBUILT void ProgressReset(const std::string&) {}
UNBUILT int GetGameMode() { return 0; }
UNBUILT std::string GetObjectPrefix(Name) { return ""; }
UNBUILT std::string GetObjectName(Name) { return ""; }
UNBUILT void LogTrace(const std::string&, int) {}

UNBUILT void LevelSwitch(const std::string&, const std::string&) {}
UNBUILT void LevelLoad(const std::string&, const std::string&, const std::string&,
                       const std::string&, const Names&) {}
UNBUILT void MenuLoad(const std::string&, const Names&) {}
UNBUILT void ProjectSet() {}
UNBUILT void SetCheaterKeyF(int, const std::string&) {}

UNBUILT void AddSubscriber(const std::string&, Fn, const std::string&) {}
UNBUILT void CallEventHandler(const std::string&, std::optional<std::string>) {}
UNBUILT void AddSubscribersToQueue(const std::string&) {}
UNBUILT void CallRoomEventHandlers(const std::string&) {}

UNBUILT void GotoRoom(const std::string&, bool) {}
UNBUILT std::string GetCurrentRoom() { return ""; }

UNBUILT void GotoSubRoom(const std::string&, const std::string&, std::optional<Point>, Point,
                         std::optional<Point>) {}
UNBUILT void CloseSubRoom() {}
UNBUILT void CloseSubRoomAll() {}
UNBUILT std::string GetCurrentSubRoom() { return ""; }
UNBUILT bool IsInSubRoom() { return false; }
UNBUILT bool ApplyObj(const std::string&, const std::string&) { return false; }

UNBUILT void DialogWindowShow(const std::string&, const std::string&) {}
UNBUILT void DialogWindowHide(const std::string&) {}
UNBUILT bool DialogWindowBack(const std::string&) { return false; }
UNBUILT void ButtonMouseDown(const std::string&, const std::string&, const std::string&) {}
UNBUILT void AddMessageType(const std::string&, const MessageType&) {}
UNBUILT void CloseMessage() {}
UNBUILT void ResetSecretroom() {}

UNBUILT void MenuPlay() {}
UNBUILT void MenuOptions() {}
UNBUILT void MenuProfile() {}
UNBUILT void MenuCredits() {}
UNBUILT void MenuExtra() {}
UNBUILT void MenuAchievements() {}
UNBUILT void MenuSneakPeak() {}
UNBUILT void MenuQuit() {}
UNBUILT void TermsDown() {}
UNBUILT void SupportDown() {}
UNBUILT void PolicyDown() {}
UNBUILT void button_click_sound() {}

}  // namespace common

namespace room {
UNBUILT std::string GetCurrent() { return ""; }
UNBUILT void Define(const std::string&) {}
UNBUILT void SetAutosave(bool) {}
UNBUILT void SetCurrentRoomActive(bool) {}
UNBUILT void SetCurrentRoomInput(bool) {}
}  // namespace room

namespace subroom {
UNBUILT void Define(const std::string&) {}
UNBUILT void Open(const std::string&, const std::string&, Point, Point, std::optional<Point>) {}
UNBUILT bool IsAnim() { return false; }
}  // namespace subroom

namespace cmn {
UNBUILT platform::Names& list_zz() { return platform::modules::State<platform::Names>(); }
UNBUILT bool& is_inmenunow() { return platform::modules::State<bool>(); }
}  // namespace cmn

namespace prg {
UNBUILT std::string& current() { return platform::modules::State<std::string>(); }
}  // namespace prg
