#include "assets/shared/interface/int_inventory.h"

#include "assets/shared/audio.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// The bar at the foot of the stage, with all that the player carries. Pinned open, or sliding away
// by itself; the button with the lock decides.
//
// It keeps nothing over a level: the story's own steps fill it again.
class Inventory : public ItemRow {
 public:
  Inventory()
      : ItemRow(
            "inventory",
            {.depth = 9, .makes_way = Occasion::Film, .tall_phone = Placement::SqueezedAndCut}) {}

  void Init(double z) override;
  void Load() override {
    InventoryAutoHideSet(profiles::profile_global().value("inventory_autohide", false), true);
  }
  void AddObject(const std::string& name, const std::string& from, const std::string& picture,
                 const Fn& arrived);
  void DeleteObject(const std::string& name);

  // `asked` for by the player or a hint, it stays for a while even if it slides away by itself.
  void Show(bool asked);
  void KeepOpen();
  void Hide(std::optional<bool> asked = {});
  void HoldUp(bool up);  // while the task header is there
  void SetAutohide(bool autohide, bool force);
  bool autohide() const { return autohide_; }

 private:
  InventorySkin& skin() const { return static_cast<InventorySkin&>(*skin_); }
  void FlyIn(const Item& item, const std::string& from, const std::string& picture);
  void Landed();
  void StartHide();
  void SetOpened(bool opened);
  void Slid();

  void Layout() override;
  void Moved() override { moving_ = false; }
  void ArrowClick(int step) override {
    if (!moving_) ItemRow::ArrowClick(step);
  }
  void Lift(const std::string& name) override;
  void Return(const std::string& name) override;
  void Returned() override;

  bool autohide_ = true;
  bool opened_ = false;
  bool held_ = false;
  bool asked_ = false;
  bool moving_ = false;
  int flights_ = 0;  // into slots; while any runs the bar stays up
};

// Times the delayed closing. A new layout calls it off: what has just been added is to be seen.
constexpr Name kClosing = "tmr_int_inventory_items_move";
// Closes a bar that was opened by hand.
constexpr Name kForgotten = "int_inventory_timer_active_portable";

void Inventory::Init(double z) {
  ItemRow::Init(z);
  SetOpened(false);
  scene::Create(scene::Timer, kForgotten, root_);
  scene::Set("spr_int_inventory", {.release = [this] { Show(true); }});
}

void Inventory::AddObject(const std::string& name, const std::string& from,
                          const std::string& picture, const Fn& arrived) {
  scene::Set(from, {.input = false});
  if (IsReplayed()) scene::Delete(from);
  if (Item* const again = Find(name))
    ++again->count;
  else
    Insert(name);
  Follow(name);
  Item& item = *Find(name);
  item.arrived = arrived;
  if (scene::Exists(from)) {
    FlyIn(item, from, picture);
  } else if (arrived) {
    arrived();
  }
  Show(false);
  Layout();
}

void Inventory::FlyIn(const Item& item, const std::string& from, const std::string& picture) {
  const std::string name = item.name, slot = Part("sub", name);
  int number = item.count;  // an item that was lost and found again may still be in the air
  while (scene::Exists(Part("fly", name) + "_" + std::to_string(number))) ++number;
  const std::string flying = Part("fly", name) + "_" + std::to_string(number);

  const Point at = scene::Position(from, "int_top");
  scene::Create(scene::Group, flying, "int_top", {.input = false, .x = at.x, .y = at.y});
  scene::Attach(from, flying);
  scene::Set(from, {.x = 0, .y = 0});
  const bool first = item.count == 1;
  if (first) scene::Set(slot, {.scale_x = 0, .scale_y = 0});
  ++flights_;
  skin().ItemFlyAnim(flying, slot, first, name, picture, [this, name, from, flying] {
    scene::Delete(from);
    if (const Item* const landed = Find(name)) {
      if (const Fn then = landed->arrived) then();
    }
    scene::Delete(flying);
    Landed();
  });
}

void Inventory::Landed() {
  flights_ = std::max(0, flights_ - 1);
  Hide();
}

void Inventory::DeleteObject(const std::string& name) {
  const Item* const item = Find(name);
  if (!item) return;
  if (item->returns || dragged_ == name) flights_ = std::max(0, flights_ - 1);
  if (dragged_ == name) asked_ = false;
  Erase(name, "int_inventory_items_hub");
  Hide();
}

void Inventory::Show(bool asked) {
  asked_ = asked;
  if (opened_ || (autohide_ && !asked && flights_ == 0)) return Hide(false);
  SetOpened(true);
  scene::Set("spr_int_inventory", {.input = false});
  timer::Run(kForgotten, 10, [this] { Hide(false); });
  skin().ShowAnim([this] { Slid(); });
}

// A bar that is open already must not slide away under the item that a hint points at.
void Inventory::KeepOpen() {
  if (!opened_) return Show(true);
  asked_ = true;
  timer::Start(kForgotten);
}

void Inventory::Slid() {
  scene::Set("spr_int_inventory", {.input = true});
  timer::Start(kForgotten);
}

void Inventory::Hide(std::optional<bool> asked) {
  asked_ = asked.value_or(asked_);
  timer::Run(kClosing, 0.1, [this] { StartHide(); });
}

void Inventory::StartHide() {
  if (held_ || !opened_ || asked_ || flights_ > 0 || !autohide_ || !dragged_.empty()) return;
  SetOpened(false);
  skin().HideAnim([this] { Slid(); });
}

// A press on the strip that is left of a closed bar opens it, whatever lies there.
void Inventory::SetOpened(bool opened) {
  opened_ = opened;
  scene::Set("obj_int_inventory", {.input = opened});
}

void Inventory::HoldUp(bool up) {
  held_ = up;
  SetOpened(up);
  up ? skin().TaskHeaderShowAnim() : skin().TaskHeaderHideAnim();
}

void Inventory::SetAutohide(bool autohide, bool force) {
  autohide_ = autohide;
  if (autohide || !force) return;
  SetOpened(true);
  skin().ForceShow();
}

void Inventory::Layout() {
  moving_ = !items_.empty();
  timer::Stop(kClosing);
  ItemRow::Layout();
}

void Inventory::Lift(const std::string& name) {
  common::PlayAudio("sfx", "aud_take_inventory");
  ItemRow::Lift(name);
}

void Inventory::Return(const std::string& name) {
  ++flights_;
  ItemRow::Return(name);
}

void Inventory::Returned() {
  asked_ = false;
  Landed();
}

Inventory* TheInventory() { return modules::As<Inventory>("int_inventory"); }

}  // namespace

void InventoryItemAdd(const std::string& item, const std::string& from, const std::string& picture,
                      const Fn& arrived) {
  if (TheInventory()) TheInventory()->AddObject(item, from, picture, arrived);
}

void InventoryItemRemove(const std::string& item) {
  if (TheInventory()) TheInventory()->DeleteObject(item);
}

bool InventoryHas(const std::string& item) {
  const auto* const bar = TheInventory();
  return bar && bar->Has(item);
}

void InventoryShowObject(const std::string& item) {
  if (TheInventory()) TheInventory()->ShowObject(item);
}

void InventoryOpen() {
  if (TheInventory()) TheInventory()->KeepOpen();
}

void InventoryClose() {
  if (TheInventory()) TheInventory()->Hide(false);
}

void InventoryAutoHideSet(bool autohide, bool force) {
  if (TheInventory()) TheInventory()->SetAutohide(autohide, force);
  ButtonLockSet(autohide);
}

bool InventoryAutoHideGet() {
  const auto* const bar = TheInventory();
  return !bar || bar->autohide();
}

void InventoryHoldUp(bool up) {
  if (TheInventory()) TheInventory()->HoldUp(up);
}

std::unique_ptr<modules::Module> int_inventory() { return std::make_unique<Inventory>(); }

}  // namespace interface
