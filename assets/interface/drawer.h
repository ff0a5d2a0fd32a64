#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// Waits beyond the left (-1) or right (1) edge of the stage, slides in to tell something, and goes
// again by itself. While the pointer rests on it, it stays.
class Drawer : public Widget {
 public:
  Drawer(const std::string& x, const Placement& placement, int side, double slides)
      : Widget(x, placement),
        slider_("obj_int_" + x),
        button_(slider_ + "_button"),
        countdown_("tmr_int_" + x + "_hide"),
        side_(side),
        slides_(slides) {
    part_ = slider_ + "_root";
  }

  void Init(double z) override {
    home_x_ = scene::Get(slider_).x;
    home_y_ = scene::Get(slider_).y;
    Attach(z);
    WideScreenUpdate();
  }

  void WideScreenUpdate() override { scene::Set(root_, {.x = side_ * WideScreenOffset()}); }

 protected:
  static constexpr double kStay = 3;
  static constexpr double kWholeWay = 0.6;

  void ShowAnim(const Fn& end) override { Slide(OutX(), kWholeWay, 2, end); }
  void HideAnim(const Fn& end) override { Slide(home_x_, kWholeWay, 1, end); }

  double OutX() const { return home_x_ - side_ * slides_; }
  void Slide(double to, double seconds, int easing, const Fn& end) const {
    timer::Stop(countdown_);
    anim::Run(slider_, anim::X, {{0, easing, scene::Get(slider_).x}, {seconds, easing, to}}, end);
  }

  // While the pointer is on such an object, these countdowns stand still.
  static Glow Holds(const Names& countdowns) {
    return {.enter = [=] { scene::SetAll(countdowns, {.active = false}); },
            .leave = [=] { scene::SetAll(countdowns, {.active = true}); }};
  }

  const std::string slider_, button_, countdown_;
  double home_x_ = 0, home_y_ = 0;  // where it waits

 private:
  const int side_;
  const double slides_;
};

}  // namespace interface
