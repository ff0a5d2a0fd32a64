#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Opens the strategy guide where it was left.
class ButtonGuide : public Widget {
 public:
  ButtonGuide() : Widget("button_guide") {}

  void Init(double z) override {
    Widget::Init(z);
    const auto press = [] {
      phone::Analytics(17);
      bus::Send("Event_ButtonGuide_Click");
    };
    Button("obj_int_button_guide", press, {.even = true});
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_button_guide() { return std::make_unique<ButtonGuide>(); }

}  // namespace interface
