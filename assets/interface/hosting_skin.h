#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// The skin of a dialog that covers the game. Its text buttons keep to the right edge of the stage.
class HostingSkin : public Skin {
 public:
  HostingSkin(const std::string& x, const Names& buttons, double button_x)
      : Skin(x, 0, {.object = "int_" + x, .seconds = 0.6}),
        buttons_(buttons),
        button_x_(button_x) {}

  void WideScreenUpdate() override {
    scene::SetAll(buttons_, {.x = button_x_ + WideScreenOffset()});
  }

 private:
  const Names buttons_;
  const double button_x_;  // on a stage of 1024
};

}  // namespace interface
