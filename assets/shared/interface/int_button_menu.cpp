#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Opens the options; from a replay it leads back to the extras.
class ButtonMenu : public Widget {
 public:
  ButtonMenu() : Widget("button_menu") {}

  void Init(double z) override {
    Widget::Init(z);
    Button("obj_int_button_menu", [] { bus::Send("Event_ButtonMenu_Click"); }, {.even = true});
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_button_menu() { return std::make_unique<ButtonMenu>(); }

}  // namespace interface
