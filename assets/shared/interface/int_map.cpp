#include "assets/rules/map.h"
#include "assets/rules/port.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/lock.h"

namespace interface {
namespace {

// Takes the presses while the map comes and goes.
constexpr char kMapBlocker[] = "int_map_input";

// The plan of the chapter over the whole screen. What it shows of each room, its skin knows.
class Map : public Widget {
 public:
  Map() : Widget("map", {.depth = 26, .makes_way = Occasion::Gallery}) {
    part_ = "obj_int_map_impl_room";
  }

  void Init(double z) override {
    Widget::Init(z);
    scene::Attach(kMapBlocker, root_);
    scene::Set(part_, {.active = false, .visible = false, .input = false});
  }

  void Show() {
    common_impl::is_in_map() = true;
    scene::Set(kMapBlocker, {.input = true});
    Widget::Show(common::Locked([] { scene::Set(kMapBlocker, {.input = false}); }));
  }

  void Close() {
    common_impl::is_in_map() = false;
    scene::Set(kMapBlocker, {.input = true});
    Hide([] { scene::Set(kMapBlocker, {.input = false}); });
  }
};

Map* TheMap() { return modules::As<Map>("int_map"); }

}  // namespace

void MapShow() {
  auto* const map = TheMap();
  if (!map) return;
  map->Show();
  DialogHintHide();
  port::HidePopUp();
}

void MapClose() {
  if (TheMap()) TheMap()->Close();
}

std::unique_ptr<modules::Module> int_map() { return std::make_unique<Map>(); }

}  // namespace interface
