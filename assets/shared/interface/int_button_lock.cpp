#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Rides on the inventory bar: pinned open, or sliding away by itself.
class ButtonLock : public Widget {
 public:
  ButtonLock() : Widget("button_lock", {.depth = 0}) {
    ops["SetLock"] = [](bool autohide) {
      scene::Set("spr_int_button_lock", {.visible = !autohide});
      scene::Set("spr_int_button_unlock", {.visible = autohide});
    };
  }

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

std::unique_ptr<modules::Module> int_button_lock() { return std::make_unique<ButtonLock>(); }

}  // namespace interface
