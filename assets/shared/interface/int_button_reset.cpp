#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Puts the open puzzle back to its start.
class ButtonReset : public Widget {
 public:
  ButtonReset() : Widget("button_reset") {}

  void Init(double z) override {
    Widget::Init(z);
    Button("obj_int_button_reset", [] { bus::Send("Event_ButtonReset_Click"); });
  }
};

ButtonReset* Own() { return modules::As<ButtonReset>("int_button_reset"); }

}  // namespace

void ButtonResetShow() {
  if (Own()) Own()->Show();
}

void ButtonResetHide() {
  if (Own()) Own()->Hide();
}

std::unique_ptr<modules::Module> int_button_reset() { return std::make_unique<ButtonReset>(); }

}  // namespace interface
