#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

class ButtonMapSkin : public Skin {
 public:
  ButtonMapSkin() : Skin("button_map", -1) {}

  // The needle of its compass never rests.
  void Init() override {
    anim::Loop("spr_int_button_map_button_arrow", anim::Angle,
               {{0, 1, 0},
                {1, 3, 0.2},
                {2, 3, -0.15},
                {3, 3, 0.32},
                {4, 3, -0.08},
                {5.5, 3, 0.3},
                {5.7, 3, 0.4},
                {6.8, 2, 0}});
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_button_map_impl() { return std::make_unique<ButtonMapSkin>(); }

}  // namespace interface
