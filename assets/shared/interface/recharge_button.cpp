/*
 * Runs the recharge of a help button on a named timer and draws it. Reload starts a charge from
 * the part still to come, GetTime gives that part back, and ShowCharge redraws until the timer
 * ends. The button counts as ready when the timer is not running.
 */
#include "assets/shared/interface/recharge_button.h"

#include <cmath>

#include "assets/rules/events.h"
#include "assets/shared/common.h"

namespace interface {

RechargeButton::RechargeButton(const std::string& help, Occasion makes_way)
    : Widget("button_" + help,
             {.depth = 20, .makes_way = makes_way, .tall_phone = Placement::Squeezed}),
      help_(help),
      timer_("tmr_int_button_" + help + "_reload") {
  part_ = "obj_int_button_" + help + "_impl";
}

void RechargeButton::Init(double z) {
  Widget::Init(z);
  Button("obj_" + root_ + "_button", [this] { MouseDown(!timer::Running(timer_)); });
  ShowReady();

  bus::Subscribe("game_mode_message", [this](const Value&) {
    skin().SetHardcore(!common_impl::HelpAllowed(help_));
    // A running charge keeps its part, not its seconds: 30 of 60 seconds left is 0.5, which
    // becomes 15 where the new full time is 30.
    if (common::GetGameMode() != common::kHardcore && timer::Running(timer_)) Reload(GetTime());
  });
  bus::Subscribe("debug_key_message", [this](const Value& record) {
    if (record.value("key", 0) == std::toupper(help_.front())) Reload(0);
  });
}

double RechargeButton::FullTime() const {
  const common::GameMode mode = common::GetGameMode();
  if (mode == common::kCustom && common_impl::HelpAllowed(help_)) {
    return profiles::profile_global()["gamemode_custom"].value(help_ + "_value", 60.0);
  }
  if (mode == common::kCasual) return config::Number(help_ + ".casual", 60) / 2;
  return config::Number(help_ + ".adv", 60);
}

void RechargeButton::Reload(double rest) {
  timer::Stop(timer_);
  const double full = FullTime();
  // The small addend keeps a whole result whole: 0.29 * 100 comes out just below 29 and would be
  // cut to 28. Less than a second left counts as ready.
  const double seconds = std::floor(rest * full + 1e-9);
  if (seconds <= 0) return ShowReady();
  // GetTime divides by this stored value, so a change of mode cannot shift the part of a charge
  // already running.
  full_ = full;
  timer::Run(timer_, seconds, [this] {
    Recharged();
    ShowReady();
  });
  ShowCharge();
}

double RechargeButton::GetTime() const {
  return timer::Running(timer_) ? timer::Time(timer_) / full_ : 0;
}

// Its picture follows the recharge, however long that is.
void RechargeButton::ShowCharge() {
  if (!timer::Running(timer_)) return;
  skin().ChangeToReload(1 - GetTime());
  timer::Run(timer_ + "_anim", 0.03, [this] { ShowCharge(); });
}

}  // namespace interface
