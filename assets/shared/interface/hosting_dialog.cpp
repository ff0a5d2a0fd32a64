#include "assets/shared/interface/hosting_dialog.h"

#include "assets/rules/port.h"

namespace interface {

HostingDialog::HostingDialog(const std::string& x, const Placement& placement,
                             const std::string& skip_counter)
    : Widget(x, placement),
      skip_("obj_int_" + x + "_skip"),
      skip_counter_(skip_counter),
      skip_timer_("tmr_int_" + x + "_skip") {
  part_ = root_;
  ops["SkipClick"] = [this] { SkipClick(); };
}

void HostingDialog::Init(double z) {
  Widget::Init(z);
  scene::Set(root_, {.active = false, .visible = false, .input = false});
  const auto press = [this] {
    CountSkip();
    SkipClick();
  };
  Button(skip_, press, {.sprite = "txt_" + skip_.substr(4) + "_focus"});
}

void HostingDialog::SkipClick() {
  skipped_ = true;
  Skipped();
}

void HostingDialog::Open(const std::string& object, const Fn& opened) {
  if (hosted_ != object) scene::Detach(hosted_);
  hosted_ = object;
  if (scene::Exists(object)) {  // a talk has its scene elsewhere
    scene::Set(object, {.z = -1000});
    scene::Attach(object, root_);
  }
  FitToLabel(skip_);
  scene::Set(root_, {.input = true});  // nothing reaches the game while it fades in
  Show(opened);
}

void HostingDialog::OfferSkip(double after) {
  const auto live = [this] { scene::Set(skip_, {.input = true}); };
  if (after <= 0) return live();
  timer::Run(skip_timer_, after, [this, live] {
    scene::Set(skip_, {.visible = true});
    anim::Run(skip_, anim::Alpha, {{0, 3, 0}, {0.3, 3, 1}}, live);
  });
}

void HostingDialog::Hide() {
  if (hosted_.empty() || state() == Hiding) return;
  timer::Stop(skip_timer_);
  anim::Stop(skip_, anim::Alpha);
  Closing();
  Widget::Hide([this] {
    scene::Detach(hosted_);
    Report();
    hosted_.clear();
    Closed();
  });
  scene::Set(root_, {.input = true});  // nor while it fades out
}

void HostingDialog::Report() {
  const bool skipped = std::exchange(skipped_, false);
  if (!port::inDevices()) return;
  phone::Analytics(12, hosted_, skipped ? "yes" : "no");
  scene::Unload(hosted_);
  debug::ReleaseUnused();
}

void HostingDialog::FitToLabel(const std::string& button) {
  const std::string label = "txt_" + button.substr(4);
  const Point size = scene::Size(label);
  const double w = size.x + 10, h = size.y + 10;
  scene::Set(button, {.hit = Rect{-w, -h / 2, w + 10, h}});
}

void HostingDialog::CountSkip() const {
  if (skip_counter_.empty()) return;
  Value& count = profiles::profile_global()["achievements"]["custom"][skip_counter_];
  count = count.is_number() ? count.get<int>() + 1 : 1;
}

}  // namespace interface
