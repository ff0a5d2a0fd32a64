#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Rides on the inventory bar and shows the player's objective again, or puts it away.
class ButtonTask : public Widget {
 public:
  ButtonTask() : Widget("button_task") {
    ops["Update"] = [this](const std::string& task) {
      task_ = task;
      scene::Set(root_, {.input = task_ != "none"});
    };
  }

  void Init(double z) override {
    Attach(z, "obj_int_inventory_task");
    scene::Set(root_, {.input = false});
    const auto press = [this] { DialogTaskShow(task_, "current_task"); };
    Button("obj_int_button_task", press, {.even = true});
    const Fn enter = scene::Get("obj_int_button_task").enter;
    const Fn leave = scene::Get("obj_int_button_task").leave;
    scene::Set("obj_int_button_task", {.enter = [=] { InventoryOpen(), enter(); },
                                       .leave = [=] { InventoryClose(), leave(); }});
  }

 private:
  std::string task_;
};

}  // namespace

std::unique_ptr<modules::Module> int_button_task() { return std::make_unique<ButtonTask>(); }

}  // namespace interface
