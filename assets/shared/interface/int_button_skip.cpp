#include "assets/levels/common/port.h"
#include "assets/levels/common/rules/buttons.h"
#include "assets/levels/common/rules/map.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/recharge_button.h"

namespace interface {
namespace {

// One button for all puzzles; each has a charge of its own.
class ButtonSkip : public RechargeButton {
 public:
  ButtonSkip() : RechargeButton("skip", Occasion::Gallery) {}

 private:
  void MouseDown(bool ready) override {
    port::skip_mg() = true;
    bus::Send("Event_ButtonSkip_Click", {{"skip_ready", ready}});
  }

  // It recharges elsewhere too.
  void ShowReady() const override {
    RechargeButton::ShowReady();
    const bool covered = common_impl::is_in_map() || scene::Get("int_tutorial").alpha > 0;
    if (!covered) common_impl::ButtonSkip_Ready();
  }
};

ButtonSkip* Own() { return modules::As<ButtonSkip>("int_button_skip"); }

}  // namespace

void ButtonSkipShow() {
  if (Own()) Own()->Show();
}

void ButtonSkipHide() {
  if (Own()) Own()->Hide();
}

void ButtonSkipReload(double rest) {
  if (Own()) Own()->Reload(rest);
}

double ButtonSkipGetTime() { return Own() ? Own()->GetTime() : 0; }

std::unique_ptr<modules::Module> int_button_skip() { return std::make_unique<ButtonSkip>(); }

}  // namespace interface
