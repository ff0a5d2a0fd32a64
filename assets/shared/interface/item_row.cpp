/*
 * Keeps items in order of arrival and shows a window of them, size_ slots from place first_ on.
 * SlotOf turns a place into a slot, and Layout compares each item's new slot with the stored one
 * to choose how it moves. Insert puts the row's handlers on the scene object and keeps the earlier
 * ones, which CallOwn runs and Erase gives back. A drag goes from Lift to Drop, and on to Return
 * unless the item's own drop handler took it out.
 */
#include "assets/shared/interface/item_row.h"

#include <algorithm>

#include "assets/shared/common.h"

namespace interface {

void Fly(const std::string& kind, const std::string& object, const std::string& target,
         const Fn& end, const Value& more) {
  Value flight = {{"type", kind}, {"obj_name", object}, {"toobj_name", target}};
  flight.update(more);
  bus::Send("transporter_move_command", flight, end);
}

void ItemRow::Init(double z) {
  Widget::Init(z);
  size_ = int(config::Number("inventory.slots", 7));
  Button("obj_" + root_ + "_btn_left", [this] { ArrowClick(-1); });
  Button("obj_" + root_ + "_btn_right", [this] { ArrowClick(1); });
  bus::Subscribe("wheel_message",
                 [this](const Value& wheel) { ArrowClick(wheel.value("step", 0)); });
}

std::string ItemRow::Part(const std::string& kind, const std::string& item) const {
  return kind + "_" + root_ + "_" + common::GetObjectName(item);
}

ItemRow::Item* ItemRow::Find(const std::string& name) {
  const auto found = std::ranges::find(items_, name, &Item::name);
  return found == items_.end() ? nullptr : &*found;
}

bool ItemRow::Has(const std::string& name) const {
  return std::ranges::count(items_, name, &Item::name) > 0;
}

// The object's handlers must be copied into `own` before scene::Set below replaces them. Layout is
// not called here, so the arrows keep their state until it next runs.
void ItemRow::Insert(const std::string& name) {
  const scene::State& object = scene::Get(name);
  Item& item = items_.emplace_back(
      name,
      scene::Props{
          .enter = object.enter, .leave = object.leave, .lift = object.lift, .drop = object.drop});
  item.slot = SlotOf(int(items_.size()) - 1);

  const double shown = IsOutside(item.slot) ? 0 : 1;
  const std::string hub = Part("hub", name), sub = Part("sub", name), holder = Part("itm", name);
  scene::Create(
      scene::Group, hub, "obj_" + root_,
      {.alpha = shown, .x = item.slot * skin().sizes.step, .scale_x = shown, .scale_y = shown});
  scene::Create(scene::Group, sub, hub);
  scene::Create(scene::Group, holder, sub,
                {.z = 13, .scale_x = skin().sizes.item, .scale_y = skin().sizes.item});
  scene::Attach(name, holder);
  scene::Set(name, {.input = true,
                    .x = 0,
                    .y = 0,
                    .enter =
                        [this, name] {
                          Zoom(name, skin().sizes.focus);
                          CallOwn(name, &scene::Props::enter);
                        },
                    .leave =
                        [this, name] {
                          Zoom(name, skin().sizes.item);
                          CallOwn(name, &scene::Props::leave);
                        },
                    .lift = [this, name] { Lift(name); },
                    .drop = [this, name] { Drop(name); }});
}

// The name must be in the row, and must not be a reference to the entry's own string, for it is
// used after the entry is gone.
void ItemRow::Erase(const std::string& name, const std::string& parked_under) {
  if (dragged_ == name) {
    dragged_.clear();
    input::Cursor(CURSOR_DEFAULT);
  }
  const int place = IndexOf(name);
  scene::Set(name, items_[place].own);
  items_.erase(items_.begin() + place);
  // An item lost inside or before the window pulls the window back by one to keep it full. With 7
  // slots, 9 items and first_ 2, losing place 4 leaves 8 items and first_ 1, which shows places 1
  // to 7.
  if (place < first_ + size_) first_ = std::max(0, first_ - 1);
  Layout();

  scene::Detach(name);
  parked_under.empty() ? scene::Delete(name) : scene::Attach(name, parked_under);
  scene::Delete(Part("itm", name));  // it may be in flight, outside its slot
  scene::Delete(Part("hub", name));
}

int ItemRow::IndexOf(const std::string& name) const {
  return int(std::ranges::find(items_, name, &Item::name) - items_.begin());
}

// Places before the window share slot -1, those after it share size_. With 7 slots and first_ 2,
// place 0 gives -2, cut to -1, and place 12 gives 10, cut to 7.
int ItemRow::SlotOf(int place) const { return std::clamp(place - first_, -1, size_); }

bool ItemRow::Follow(const std::string& name) {
  const int place = IndexOf(name), before = first_;
  // The window moves no further than needed. With 7 slots and first_ 0, place 9 allows 3 to 9, so
  // first_ becomes 3 and the item stands in the last slot.
  first_ = std::clamp(first_, place - size_ + 1, place);
  return first_ != before;
}

void ItemRow::ShowObject(const std::string& name) {
  if (Has(name) && Follow(name)) Layout();
}

void ItemRow::ArrowClick(int step) {
  if (!IsMore(step)) return;
  first_ += step;
  Layout();
}

// Whether items lie beyond that edge of the window.
bool ItemRow::IsMore(int step) const {
  return step < 0 ? first_ > 0 : first_ + size_ < int(items_.size());
}

void ItemRow::Layout() {
  for (const auto& [side, step] : {std::pair{"left", -1}, std::pair{"right", 1}}) {
    const std::string button = root_ + "_btn_" + side;
    scene::Set("obj_" + button, {.input = IsMore(step)});
    skin().ArrowSetVisible(button, IsMore(step));
  }
  for (Item& item : items_) {
    // The old slot comes back from the exchange as the new one is stored. When a window of 7 goes
    // from first_ 0 to 1, place 0 leaves (slot 0 to -1), place 7 enters (7 to 6) and those between
    // only slide.
    const int before = std::exchange(item.slot, SlotOf(IndexOf(item.name)));
    const auto change = item.slot == before    ? RowSkin::Stays
                        : IsOutside(item.slot) ? RowSkin::Leaves
                        : IsOutside(before)    ? RowSkin::Enters
                                               : RowSkin::Stays;
    skin().ItemMoveAnim(Part("hub", item.name), change, item.slot * skin().sizes.step,
                        [this] { Moved(); });
  }
}

void ItemRow::CallOwn(const std::string& name, std::optional<Fn> scene::Props::*handler) {
  const Item* const item = Find(name);
  if (!item) return;
  const Fn own = (item->own.*handler).value_or(nullptr);  // it may take the item out of the row
  if (own) own();
}

void ItemRow::Zoom(const std::string& name, double scale) const {
  anim::Run(Part("itm", name), anim::Scale, {{0.15, 3, scale}});
}

// Some items are too small in their slot to be fitted in where they belong: they are carried as a
// larger picture.
void ShowLarge(const std::string& name, bool carried) {
  const std::string word = name.substr(name.find('_') + 1), large = "obj_" + word + "_big";
  if (!scene::Exists(large)) return;
  scene::Set("obj_" + word + "_inv", {.alpha = !carried});
  scene::Set(large, {.active = carried, .visible = carried, .alpha = carried});
}

// The holder goes to the pointer and stays there; while it does, the item is the cursor.
void ItemRow::Lift(const std::string& name) {
  input::Cursor(CURSOR_NULL);
  dragged_ = name;
  scene::Set(name, {.input = false});
  ShowLarge(name, true);
  Fly("inventory_to_cursor", Part("itm", name), Part("sub", name),
      [name] { scene::Set(name, {.input = true}); });
  CallOwn(name, &scene::Props::lift);
}

// Whether the item was of use is the affair of its own handler: it takes a used item out of the
// row. What is still there afterwards flies back.
void ItemRow::Drop(const std::string& name) {
  if (dragged_ != name) return;
  bus::Send("transporter_stop_command",
            {{"type", "inventory_to_cursor"}, {"obj_name", Part("itm", name)}});
  scene::Set(name, {.input = false});
  CallOwn(name, &scene::Props::drop);
  // Erase clears dragged_ when the handler takes this item out; its holder is then deleted and
  // there is nothing to fly back.
  if (dragged_.empty()) return;
  dragged_.clear();
  input::Cursor(CURSOR_DEFAULT);
  Return(name);
}

void ItemRow::Return(const std::string& name) {
  // The flag holds for the whole flight and is down again before Returned runs. The flight is
  // given the rest scale because the pointer may have left the holder enlarged.
  Find(name)->returns = true;
  Fly("cursor_to_inventory", Part("itm", name), Part("sub", name),
      [this, name] {
        scene::Set(name, {.input = true});
        ShowLarge(name, false);
        Find(name)->returns = false;
        Returned();
      },
      {{"scale", skin().sizes.item}});
}

}  // namespace interface
