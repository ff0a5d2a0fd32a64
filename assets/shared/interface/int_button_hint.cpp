#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/recharge_button.h"

namespace interface {
namespace {

class ButtonHint : public RechargeButton {
 public:
  ButtonHint() : RechargeButton("hint", Occasion::Film) {}

  void Load() override { Reload(common::progress_common().value("hinttimer", 0.0)); }
  void Save() override {
    common::progress_common()["hinttimer"] = GetTime();
    log::Trace("Save HINT = " + Digits(GetTime()));
  }

 private:
  void MouseDown(bool ready) override {
    phone::Analytics(19);
    bus::Send("reset_zoom_command");
    bus::Send("Event_ButtonHint_Click", {{"hint_state", ready}});
  }
  void Recharged() override { common::PlayAudio("sfx", "aud_hinton_sfx"); }
};

ButtonHint* TheButtonHint() { return modules::As<ButtonHint>("int_button_hint"); }

}  // namespace

void ButtonHintShow() {
  if (TheButtonHint()) TheButtonHint()->Show();
}

void ButtonHintHide() {
  if (TheButtonHint()) TheButtonHint()->Hide();
}

void ButtonHintReload(double rest) {
  if (TheButtonHint()) TheButtonHint()->Reload(rest);
}

double ButtonHintGetTime() { return TheButtonHint() ? TheButtonHint()->GetTime() : 0; }

std::unique_ptr<modules::Module> int_button_hint() { return std::make_unique<ButtonHint>(); }

}  // namespace interface
