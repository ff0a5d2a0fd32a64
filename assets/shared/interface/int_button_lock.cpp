#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// Rides on the inventory bar: pinned open, or sliding away by itself.
class ButtonLock : public Widget {
 public:
  ButtonLock() : Widget("button_lock", {.depth = 0}) {}

  void Init(double z) override {
    LoadImplementation();
    Attach(z, "obj_int_inventory_lock");
    Button("obj_int_button_lock", [] {
      bus::Send("Event_ButtonLock_Click");  // has turned the switch when it returns
      InventoryAutoHideGet() ? InventoryClose() : InventoryOpen();
    });
  }
};

}  // namespace

void ButtonLockSet(bool autohide) {
  if (!modules::Find("int_button_lock")) return;
  scene::Set("spr_int_button_lock", {.visible = !autohide});
  scene::Set("spr_int_button_unlock", {.visible = autohide});
}

std::unique_ptr<modules::Module> int_button_lock() { return std::make_unique<ButtonLock>(); }

}  // namespace interface
