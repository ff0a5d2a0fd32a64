// The story in the developer's hand: every event up to a chosen one is marked done and fired, and
// the place on screen changes as it does when a saved game is loaded.
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/puzzles.h"
#include "assets/shared/cheater/cheater.h"
#include "assets/shared/core.h"
#include "assets/shared/interface/interface.h"

namespace cheater {
namespace {

using common_impl::IsEventDone;

// An open puzzle or search has taken away buttons or the bar, and nobody is left to win it.
void PutAway(const std::string& event) {
  const std::string puzzle = common_impl::GetCurrentMgName();
  if (!puzzle.empty() && event == "win_" + puzzle) {
    common_impl::MiniGameHide(puzzle);
    return;
  }
  for (const std::string& place : {room::GetCurrent(), common::GetCurrentSubRoom()})
    if (!place.empty() && event == "win_" + common::GetObjectName(place))
      interface::TaskPanelHide();
}

void Execute(const Names& events) {
  panel().executing = true;
  for (const std::string& event : events) {
    PutAway(event);
    common::progress_entry(event)["done"] = 1;
    common::AddSubscribersToQueue(event);
  }
  if (panel().currentroom.empty()) panel().currentroom = room::GetCurrent();
  common::CallRoomEventHandlers(panel().currentroom);
  common::CatchUp(events);
  panel().executing = false;
}

struct Tint {
  Name kind;
  double r, g, b;
};
constexpr Tint kTints[] = {{"get", 200, 255, 230}, {"use", 200, 230, 255}, {"clk", 250, 230, 230},
                           {"win", 255, 190, 190}, {"dlg", 255, 230, 180}, {"see", 255, 180, 150}};

Row RowOf(const std::string& event) {
  Row row = {.text = event, .press = [event] {
               ProgressExecute(event);
               ButtonDown("progress");
             }};
  if (IsEventDone(event)) {
    row.b = 0.8;
    return row;
  }
  for (const Tint& tint : kTints) {
    if (common::GetObjectPrefix(event) != tint.kind) continue;
    row.r = tint.r / 255;
    row.g = tint.g / 255;
    row.b = tint.b / 255;
  }
  return row;
}

const common_impl::HintRecord* HintOfNext() {
  const auto found = common_impl::hint().find(NextEvent());
  return found == common_impl::hint().end() ? nullptr : &found->second;
}

}  // namespace

std::string NextEvent(Name but_no) {
  for (const auto& row : common::game().progress_names_room)
    if (!IsEventDone(row.event) && (but_no.empty() || !row.event.starts_with(but_no)))
      return row.event;
  return "";
}

void ProgressExecute(const std::string& last) {
  Names events, undone;
  for (const auto& row : common::game().progress_names_room) {
    if (!IsEventDone(row.event)) undone.push_back(row.event);
    if (row.event == last) events = undone;
  }
  Execute(events);
}

void ProgressExecuteOne(const std::string& event) {
  Execute(event.empty() ? Names() : Names{event});
}

void ProgressStep() {
  if (!common::is_inmenunow()) ProgressExecuteOne(NextEvent());
}

std::vector<Row> ProgressRows() {
  std::vector<Row> rows;
  for (const auto& row : common::game().progress_names_room)
    if (panel().is_show_done || !IsEventDone(row.event)) rows.push_back(RowOf(row.event));
  return rows;
}

void LogNextEvent() {
  if (common::is_inmenunow()) return;
  log::Trace(NextEvent());
  const common_impl::HintRecord* const hint = HintOfNext();
  std::string fields;
  if (hint) {
    constexpr const char* kTypes[] = {"get", "use", "click", "win", "get_secret"};
    const std::pair<Name, std::string> all[] = {{"type", kTypes[static_cast<int>(hint->type)]},
                                                {"room", hint->room},
                                                {"zz", hint->zz},
                                                {"zz_gate", hint->zz_gate},
                                                {"get_obj", hint->get_obj},
                                                {"inv_obj", hint->inv_obj},
                                                {"use_place", hint->use_place}};
    for (const auto& [field, value] : all)
      if (!value.empty()) fields.append("\n\t\t").append(field).append(" => ").append(value);
  }
  log::Trace(fields);
}

void LogNextUse() {
  if (common::is_inmenunow()) return;
  const common_impl::HintRecord* const hint = HintOfNext();
  log::Trace(hint ? hint->inv_obj : "");
  log::Trace(hint ? hint->use_place : "");
}

}  // namespace cheater
