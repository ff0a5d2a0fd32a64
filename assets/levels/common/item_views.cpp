// Items that open into a view of their own, and items that are gathered piece by piece.
#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "platform/scene_data.h"

namespace story {
namespace {

bool InHand(const std::string& item) {
  return interface::InventoryHas("inv_" + item) && scene::Get("inv_" + item).drag;
}

// Whether the player could do it now, once all rows before it are done.
struct CanBeDone {
  bool operator()(const Use& row) const {
    return AllDone(row.needs)() &&
           InHand(row.item.empty() ? common::GetObjectName(row.event) : row.item);
  }
  bool operator()(const Click& row) const { return AllDone(row.needs)(); }
  bool operator()(const Puzzle& row) const { return AllDone(row.unlocked_by)(); }
  template <class Row>
  bool operator()(const Row&) const {
    return true;
  }
};

template <class Row>
std::string EventOf(const Row& row) {
  if constexpr (requires { row.event; }) return row.event;
  return "";
}

// The rows stand in the order of the story, but items that follow on one another can be used in
// any.
bool SomethingToDo(const ItemView& view) {
  if (view.plus.test) return view.plus();
  bool waits = false;
  for (const Row& row : view.here) {
    const std::string event = std::visit([](const auto& one) { return EventOf(one); }, row);
    if (event.empty() || IsDone(event)) continue;
    const bool use = std::holds_alternative<Use>(row);
    if (waits && !use) return false;
    if (std::visit(CanBeDone(), row)) return true;
    if (!use) return false;
    waits = true;
  }
  return false;
}

class InventoryModule : public modules::Module {
 public:
  explicit InventoryModule(const Inventory& inventory) : inventory_(inventory) {
    ops["Init"] = [this] { Init(); };
    ops["Load"] = [this] { Load(); };
  }

 private:
  void Init() {
    for (const std::string& scene : inventory_.scenes)
      scene_data::Load("assets/levels/" + inventory_.chapter + "/inv_deploy/mod_" + scene);
    const std::string views = inventory_.chapter + "_inv_deploy";
    for (const ItemView& view : inventory_.views) stages_.push_back(SetUp(view));
    for (const ItemInPieces& item : inventory_.in_pieces) SetUp(item);
    script().refresh.push_back([this] { ShowPluses(); });
    common::AddSubscriber("update_game_mode_" + views,
                          [views] { common_impl::TurnChildGfx({views}, views, AreaSparkle()); });
    port::InventoryPopupInit(inventory_.chapter + "_inv_hub");
    port::VideoResizeInRoom(inventory_.chapter + "_inv");
    port::fixUI();
  }

  std::unique_ptr<Stage> SetUp(const ItemView& view) {
    const std::string item = "inv_" + view.item;
    const Place place = {
        .kind = Place::InView,
        .word = "deploy_inv_" + view.item,
        .object = "deploy_inv_" + view.item,
        .scope = item,
        .room = "int_deploy_inv",
        .gate = item,
        .chapter = inventory_.chapter,
        .owner = view.item,
        .folder = "assets/levels/" + inventory_.chapter + "/inv_deploy/" + item + "/"};
    auto stage = std::make_unique<Stage>(place, *this, modules::Define(view.item));
    scene::Set(item, {.drag = false});
    stage->SetUp(view.here, view.hooks);
    for (const std::string& event : view.finished_by)
      common::AddSubscriber(event, [&view, item] {
        if (!AllDone(view.finished_by)()) return;
        if (interface::GetCurrentInv() == "deploy_" + item) common_impl::HideDeployInv();
        interface::InventoryItemRemove(item);
      });
    return stage;
  }

  // Its picture fills in and its counter goes up; it can be dragged when it is whole.
  void SetUp(const ItemInPieces& item) {
    scene::Set("inv_" + item.item, {.drag = false});
    for (const ItemInPieces::Piece& piece : item.pieces)
      common::AddSubscriber(piece.event, [&item, &piece] {
        const auto there = std::count_if(item.pieces.begin(), item.pieces.end(),
                                         [](const auto& each) { return IsDone(each.event); });
        const bool whole = there == static_cast<long>(item.pieces.size());
        scene::Set(piece.picture, {.alpha = 1});
        scene::Set("anm_" + item.item + "_num", {.frame = static_cast<int>(there)});
        scene::Set("inv_" + item.item, {.drag = whole});
      });
  }

  void ShowPluses() const {
    for (const ItemView& view : inventory_.views)
      common_impl::SetInvPlusRGB(view.item, SomethingToDo(view));
  }

  void Load() const {
    Names missing;
    for (const auto& stage : stages_)
      for (const std::string& name : stage->Missing()) missing.push_back(name);
    Complain(inventory_.chapter + "_inv", missing);
  }

  const Inventory& inventory_;
  std::vector<std::unique_ptr<Stage>> stages_;
};

}  // namespace

void Offer(const Inventory& inventory) {
  const std::string name = inventory.chapter + "_inv";
  modules::Offer("assets/levels/" + inventory.chapter + "/mod_" + name, name,
                 [&inventory] { return std::make_unique<InventoryModule>(inventory); });
}

}  // namespace story
