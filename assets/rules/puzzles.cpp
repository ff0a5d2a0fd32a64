#include "assets/rules/puzzles.h"

#include "assets/rules/events.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Puzzles: the buttons that belong to them, and a skip charge for each that only recharges while it
// is on screen.
namespace common_impl {
namespace {

struct PuzzlesState {
  std::string current;
};

std::string NameOr(const std::string& name) {
  return name.empty() ? common::GetObjectName(room::GetCurrent()) : name;
}

}  // namespace

std::string GetCurrentMgName() { return modules::State<PuzzlesState>().current; }

bool MiniGameShow(const std::string& name) {
  const bool own_room = common::GetObjectPrefix(room::GetCurrent()) == "mg";
  common::PlayAudio("sfx", own_room ? "aud_opn_mg" : "aud_opn_mmg");
  std::string& current = modules::State<PuzzlesState>().current;
  current = NameOr(name);

  const std::string win = "win_" + current;
  Value* record = EventRecord(win);
  const bool first = record && !IsEventStart(win);
  if (first) {
    SetEventStart(win);
    (*record)["skiptimer"] = 1;
  }
  interface::ButtonHintHide();
  interface::ButtonInfoShow();
  interface::ButtonResetShow();
  interface::ButtonSkipShow();
  interface::ButtonSkipReload(record ? record->value("skiptimer", 1.0) : 1);
  return first;
}

bool MiniGameHide(const std::string& name) {
  modules::State<PuzzlesState>().current = "";
  const std::string win = "win_" + NameOr(name);
  if (!IsEventStart(win) || IsEventDone(win)) return false;
  (*EventRecord(win))["skiptimer"] = interface::ButtonSkipGetTime();
  interface::ButtonInfoHide();
  interface::ButtonResetHide();
  interface::ButtonSkipHide();
  interface::ButtonHintShow();
  return true;
}

}  // namespace common_impl
