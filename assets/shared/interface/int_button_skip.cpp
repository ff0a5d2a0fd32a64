#include "assets/levels/common/port.h"
#include "assets/levels/common/rules/map.h"
#include "assets/levels/common/rules/puzzles.h"
#include "assets/levels/common/rules/tutorial.h"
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

  // The first time that a puzzle can be skipped, the tutorial says so: while the player has the
  // button before him, for it recharges elsewhere too.
  void ShowReady() const override {
    RechargeButton::ShowReady();
    const bool first_puzzle = common::currentprogress() == "std" &&
                              common_impl::GetCurrentMgName() == "story" &&
                              !common_impl::is_in_map();
    const bool tutorial_shown = scene::Get("int_tutorial").alpha > 0;
    if (first_puzzle && !tutorial_shown) common_impl::TutorialShow("tutorial_page_9");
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
