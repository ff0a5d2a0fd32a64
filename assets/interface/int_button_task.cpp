#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// Rides on the inventory bar and shows the player's objective again, or puts it away.
class ButtonTask : public Widget {
 public:
  ButtonTask() : Widget("button_task", {.depth = 1}) {}

  void Init(double z) override {
    Attach(z, "obj_int_inventory_task");
    scene::Set(root_, {.input = false});
    const auto press = [this] { DialogTaskShow(task_, "current_task"); };
    Button("obj_int_button_task", press,
           {.even = true, .enter = [this] { Enter(); }, .leave = [this] { Leave(); }});
  }

  void Update(const std::string& task) {
    task_ = task;
    scene::Set(root_, {.input = task_ != "none"});
  }

 private:
  // The bar carries the button away from a resting pointer, and later back to it. Neither is the
  // player's wish, or the bar would go up and down for ever.
  void Enter() {
    const Point now = input::Pointer();
    if (now.x != left_at_.x || now.y != left_at_.y) InventoryOpen();
  }
  void Leave() {
    left_at_ = input::Pointer();
    const bool on_bar = left_at_.y > scene::Position("obj_int_button_task").y;
    if (!on_bar) InventoryClose();
  }

  std::string task_;
  Point left_at_ = {};
};

}  // namespace

void ButtonTaskUpdate(const std::string& task) {
  if (auto* const button = modules::As<ButtonTask>("int_button_task")) button->Update(task);
}

std::unique_ptr<modules::Module> int_button_task() { return std::make_unique<ButtonTask>(); }

}  // namespace interface
