#include "assets/rules/buttons.h"
#include "assets/rules/events.h"
#include "assets/rules/map.h"
#include "assets/rules/port.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/recharge_button.h"

namespace interface {
namespace {

// One button for all puzzles; each has a charge of its own.
class ButtonSkip : public RechargeButton {
 public:
  ButtonSkip() : RechargeButton("skip", Occasion::Gallery) {}

  // That of the puzzle which is being played.
  void Save() override {
    const std::string room = room::GetCurrent(), event = "win_" + common::GetObjectName(room);
    const bool unsolved = common_impl::IsEventStart(event) && !common_impl::IsEventDone(event);
    if (common::GetObjectPrefix(room) != "mg" || !unsolved) return;
    common::progress_entry(event)["skiptimer"] = GetTime();
    log::Trace("save skip for < " + event + " > =  " + Digits(GetTime()));
  }

 private:
  void MouseDown(bool ready) override {
    port::skip_mg() = true;
    bus::Send("Event_ButtonSkip_Click", {{"skip_ready", ready}});
  }

  // It recharges elsewhere too.
  void ShowReady() const override {
    RechargeButton::ShowReady();
    const bool page = scene::Exists("int_tutorial") && scene::Get("int_tutorial").alpha > 0;
    const bool covered = common_impl::is_in_map() || page;
    if (!covered) common_impl::SkipIsReady();
  }
};

ButtonSkip* TheButtonSkip() { return modules::As<ButtonSkip>("int_button_skip"); }

}  // namespace

void ButtonSkipShow() {
  if (TheButtonSkip()) TheButtonSkip()->Show();
}

void ButtonSkipHide() {
  if (TheButtonSkip()) TheButtonSkip()->Hide();
}

void ButtonSkipReload(double rest) {
  if (TheButtonSkip()) TheButtonSkip()->Reload(rest);
}

double ButtonSkipGetTime() { return TheButtonSkip() ? TheButtonSkip()->GetTime() : 0; }

std::unique_ptr<modules::Module> int_button_skip() { return std::make_unique<ButtonSkip>(); }

}  // namespace interface
