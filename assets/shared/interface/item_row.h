#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// How a row of items looks and moves: assets/interface/row_skin.cpp.
class RowSkin : public Skin {
 public:
  struct Sizes {
    double step;   // from slot to slot
    double item;   // scale of an item at rest
    double focus;  // and under the pointer
  };
  RowSkin(const std::string& x, const Sizes& sizes, const Transition& transition = {})
      : Skin(x, 0, transition), sizes(sizes) {}

  enum Change { Stays, Leaves, Enters };  // the window of slots that are shown
  void ItemMoveAnim(const std::string& slot, Change change, double x, const Fn& end) const;
  virtual void ArrowSetVisible(const std::string& button,
                               bool visible) const;  // something to scroll to

  const Sizes sizes;
};

// Items in slots, of which a window is shown: the inventory bar, and the pictures of the item
// panel. Arrows scroll the window, and each item can be dragged out of it. They stand in the order
// in which they came, without gaps, and no slot is empty while items lie beyond the left edge.
//
// An item lies in its holder itm_..., which zooms and flies. That lies in sub_..., where flights
// start and land, and this in the slot hub_..., which slides along the row.
class ItemRow : public Widget {
 public:
  using Widget::Widget;

  void Init(double z) override;
  void ShowObject(const std::string& name);  // scrolls to it
  bool Has(const std::string& name) const;

 protected:
  struct Item {
    std::string name;
    scene::Props own;      // its handlers outside the row
    int slot = 0;          // in the window
    bool returns = false;  // flies back from a drop that was of no use
    int count = 1;         // how often it was added
    Fn arrived = {};
  };
  Item* Find(const std::string& name);
  void Insert(const std::string& name);
  void Erase(const std::string& name, const std::string& parked_under = "");
  bool Follow(const std::string& name);  // true: the window has moved
  virtual void Layout();
  virtual void ArrowClick(int step);

  // What a row with more to do adds.
  virtual void Lift(const std::string& name);
  virtual void Return(const std::string& name);
  virtual void Returned() {}
  virtual void Moved() {}  // a slot has come to rest

  std::string Part(const std::string& kind, const std::string& item) const;

  std::vector<Item> items_;
  std::string dragged_;

 private:
  RowSkin& skin() const { return static_cast<RowSkin&>(*skin_); }
  int IndexOf(const std::string& name) const;  // in the row
  int SlotOf(int place) const;
  bool IsMore(int step) const;
  bool IsOutside(int slot) const { return slot < 0 || slot == size_; }
  void Drop(const std::string& name);
  void Zoom(const std::string& name, double scale) const;
  void CallOwn(const std::string& name, std::optional<Fn> scene::Props::*handler);

  int first_ = 0;  // of the window
  int size_ = 0;
};

// Flights between the scene, the pointer and a row. `more` is what the kind of flight needs.
void Fly(const std::string& kind, const std::string& object, const std::string& target,
         const Fn& end, const Value& more = Value::object());

}  // namespace interface
