#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Opens the map. Its needle never rests.
class ButtonMap : public Widget {
 public:
  ButtonMap() : Widget("button_map") {}

  void Init(double z) override {
    Widget::Init(z);
    Button("obj_int_button_map_button", [] { bus::Send("Event_ButtonMap_Click"); });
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

std::unique_ptr<modules::Module> int_button_map() { return std::make_unique<ButtonMap>(); }

}  // namespace interface
