#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// Slides in from the left edge while a puzzle is open: info and reset.
class SideButton : public Skin {
 public:
  explicit SideButton(const std::string& x) : Skin(x, -1) {}

  void Init() override { home_x_ = scene::Get(root).x; }
  void ShowAnim(const Fn& end) override { Slide(kHiddenX, home_x_, 2, end); }
  void HideAnim(const Fn& end) override { Slide(home_x_, kHiddenX, 1, end); }

 private:
  static constexpr double kHiddenX = -80;
  static constexpr double kSeconds = 0.6;

  void Slide(double from, double to, int easing, const Fn& end) {
    anim::Run(root, anim::X, {{0, easing, from}, {kSeconds, easing, to}}, end);
  }

  double home_x_ = 0;
};

}  // namespace interface
