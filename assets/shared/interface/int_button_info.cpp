#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Shows the rules of the open puzzle.
class ButtonInfo : public Widget {
 public:
  ButtonInfo()
      : Widget(
            "button_info",
            {.depth = 9, .makes_way = Occasion::Gallery, .tall_phone = Placement::SqueezedAndCut}) {
  }

  void Init(double z) override {
    Widget::Init(z);
    Button("obj_int_button_info", [this] {
      bus::Send("Event_ButtonInfo_Click",
                mg_name_.empty() ? Value::object() : Value{{"mg_name", mg_name_}});
    });
  }

  void Show(const std::string& mg_name) {
    mg_name_ = mg_name;
    Widget::Show();
  }

 private:
  std::string mg_name_;  // "": whichever is open
};

ButtonInfo* TheButtonInfo() { return modules::As<ButtonInfo>("int_button_info"); }

}  // namespace

void ButtonInfoShow(const std::string& mg_name) {
  if (TheButtonInfo()) TheButtonInfo()->Show(mg_name);
}

void ButtonInfoHide() {
  if (TheButtonInfo()) TheButtonInfo()->Hide();
  DialogHide();  // the rules may still be on screen
}

std::unique_ptr<modules::Module> int_button_info() { return std::make_unique<ButtonInfo>(); }

}  // namespace interface
