// Where something can be done now. A close-up sparkles then, and an item's plus shines.
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"

namespace story {
namespace {

bool InHand(const std::string& item) {
  return interface::InventoryHas("inv_" + item) && scene::Get("inv_" + item).drag;
}

// Whether the player could do it now, once all rows before it are done.
struct CanBeDone {
  bool operator()(const Use& row) const {
    return Done(row.needs)() &&
           InHand(row.item.empty() ? common::GetObjectName(row.event) : row.item);
  }
  bool operator()(const Click& row) const { return Done(row.needs)(); }
  bool operator()(const Puzzle& row) const { return Done(row.unlocked_by)(); }
  template <OneOf<OrderedSearch, ListSearch> Row>
  bool operator()(const Row& row) const {
    return Done(row.starts_after)();
  }
  template <OneOf<Pickup, WrongUse, Together, CutScene, Talk, Collectible, MorphItem, PuzzlePiece,
                  Note, Press>
                Row>
  bool operator()(const Row&) const {
    return true;
  }
};

}  // namespace

// In a close-up things can be done in any order. The chapter's list tells what comes before each.
bool SomethingToDo(const Zone& zone) {
  const auto& tasks = common::game().progress_names_room;
  return std::ranges::any_of(zone.here, [&](const Row& row) {
    const auto* const piece = std::get_if<PuzzlePiece>(&row);
    if (piece) return !IsDone("get_collect2_item_" + std::to_string(piece->number));
    const bool list = std::holds_alternative<ListSearch>(row);
    const bool game = list || std::holds_alternative<OrderedSearch>(row) ||
                      std::holds_alternative<Puzzle>(row);  // none is a task on the map
    const std::string event = list ? "win_" + zone.word : EventOf(row);
    const auto task = std::ranges::find(tasks, event, &common::ProgressRow::event);
    return task != tasks.end() && !IsDone(event) && Done(task->after)() &&
           std::visit(CanBeDone(), row) && (game || !task->room.empty());
  });
}

// The rows stand in the order of the story, but items that follow on one another can be used in
// any.
bool SomethingToDo(const ItemView& view) {
  if (view.plus.test) return view.plus();
  bool waits = false;
  for (const Row& row : view.here) {
    const std::string event = EventOf(row);
    if (event.empty() || IsDone(event)) continue;
    const bool use = std::holds_alternative<Use>(row);
    if (waits && !use) return false;
    if (std::visit(CanBeDone(), row)) return true;
    if (!use) return false;
    waits = true;
  }
  return false;
}

}  // namespace story
