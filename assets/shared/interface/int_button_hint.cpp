#include "assets/levels/common/common_impl.h"
#include "assets/shared/interface/recharge_button.h"

namespace interface {
namespace {

class ButtonHint : public RechargeButton {
 public:
  ButtonHint() : RechargeButton("hint") {}

 private:
  void MouseDown(bool ready) override {
    phone::Analytics(19);
    bus::Send("reset_zoom_command");
    bus::Send("Event_ButtonHint_Click", {{"hint_state", ready}});
  }
  void Recharged() override { common_impl::PlayAudio("sfx", "aud_hinton_sfx"); }
};

ButtonHint* Own() { return modules::As<ButtonHint>("int_button_hint"); }

}  // namespace

std::unique_ptr<modules::Module> int_button_hint() { return std::make_unique<ButtonHint>(); }

void ButtonHintShow() {
  if (auto* const hint = Own()) hint->Show();
}

void ButtonHintHide() {
  if (auto* const hint = Own()) hint->Hide();
}

void ButtonHintReload(double rest) {
  if (auto* const hint = Own()) hint->Reload(rest);
}

double ButtonHintGetTime() {
  const auto* const hint = Own();
  return hint ? hint->GetTime() : 0;
}

}  // namespace interface
