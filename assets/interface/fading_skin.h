#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// A widget that comes and goes as one picture. The fade always takes its whole time, so a press in
// the middle of it is seen to be answered.
class FadingSkin : public Skin {
 public:
  FadingSkin(const std::string& x, double seconds, int easing)
      : Skin(x), widget_("int_" + x), seconds_(seconds), easing_(easing) {}

  void ShowAnim(const Fn& end) override { Run(0, 1, end); }
  void HideAnim(const Fn& end) override { Run(1, 0, end); }

 private:
  void Run(double from, double to, const Fn& end) const {
    anim::Run(widget_, anim::Alpha, {{0, easing_, from}, {seconds_, easing_, to}}, end);
  }

  const std::string widget_;
  const double seconds_;
  const int easing_;
};

}  // namespace interface
