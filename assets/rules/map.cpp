#include "assets/rules/map.h"

#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"

// What the map tells of each room: visited, locked, or something to do there.
namespace common_impl {
namespace {

struct MapState {
  bool is_in_map = false;
};

bool AllDone(const Names& events) { return std::all_of(events.begin(), events.end(), IsEventDone); }

}  // namespace

bool& is_in_map() { return modules::State<MapState>().is_in_map; }

void VisitMapRoom(const std::string& word) { interface::VisitMapRoom(word); }

void LockMapRoom(const std::string& word, bool lock) { interface::LockMapRoom(word, lock); }

// A task that no hint could show is none.
void MapSetTask() {
  std::map<std::string, bool> rooms;
  for (const auto& [event, room, after] : common::game().progress_names_room) {
    if (room.empty() || !hint().count(event)) continue;
    bool& task = rooms[room];
    task = task || (HelpAllowed("tasks") && !IsEventDone(event) && AllDone(after));
  }
  for (const auto& [room, task] : rooms) {
    interface::ActiveTaskRoom(common::GetObjectName(room), task);
  }
}

}  // namespace common_impl
