/*
 * Builds the menu, guide, map and reset buttons from one class. Each maker fixes the depth, the
 * occasion, the object to press and the message that a press sends on the bus; Init then ties
 * press and glow to that object. The reset button can also be shown and hidden by free functions,
 * which look up its module.
 */
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// A button around the game that only says that it was pressed. What follows, the rules decide.
class PlainButton : public Widget {
 public:
  PlainButton(const std::string& x, double depth, Occasion makes_way, const std::string& pressed,
              const Fn& press, const Glow& glow = {})
      : Widget(x,
               {.depth = depth, .makes_way = makes_way, .tall_phone = Placement::SqueezedAndCut}),
        pressed_(pressed),
        press_(press),
        glow_(glow) {}

  void Init(double z) override {
    Widget::Init(z);
    Button(pressed_, press_, glow_);
  }

 private:
  const std::string pressed_;
  const Fn press_;
  const Glow glow_;
};

// Looked up anew at each use, and tested by the callers because a level may have no such button.
Widget* Reset() { return modules::As<Widget>("int_button_reset"); }

}  // namespace

std::unique_ptr<modules::Module> int_button_menu() {
  const auto press = [] { bus::Send("Event_ButtonMenu_Click"); };
  return std::make_unique<PlainButton>("button_menu", 20, Occasion::Film, "obj_int_button_menu",
                                       press, Glow{.even = true});
}

std::unique_ptr<modules::Module> int_button_guide() {
  const auto press = [] {
    phone::Analytics(17);
    bus::Send("Event_ButtonGuide_Click");
  };
  return std::make_unique<PlainButton>("button_guide", 20, Occasion::Film, "obj_int_button_guide",
                                       press, Glow{.even = true});
}

// The press goes on obj_int_button_map_button, not on an object named like the widget as with the
// others. Depth 18 puts it behind menu and guide at 20.
std::unique_ptr<modules::Module> int_button_map() {
  const auto press = [] { bus::Send("Event_ButtonMap_Click"); };
  return std::make_unique<PlainButton>("button_map", 18, Occasion::Film,
                                       "obj_int_button_map_button", press);
}

std::unique_ptr<modules::Module> int_button_reset() {
  const auto press = [] { bus::Send("Event_ButtonReset_Click"); };
  return std::make_unique<PlainButton>("button_reset", 9, Occasion::Gallery, "obj_int_button_reset",
                                       press);
}

void ButtonResetShow() {
  if (Reset()) Reset()->Show();
}

void ButtonResetHide() {
  if (Reset()) Reset()->Hide();
}

}  // namespace interface
