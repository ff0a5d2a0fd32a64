/*
 * Keeps the inventory bar in step with the task header. When the header comes or goes, the bar
 * first sinks, then rises to its new place: just under the header while that is shown, or to its
 * closed height otherwise. The edge that opens it under the pointer is live only while the header
 * is away.
 */
#include "assets/interface/taskheader_slide.h"
#include "assets/shared/interface/int_inventory.h"

namespace interface {
namespace {

// The inventory bar under the task header: wider, without a flash at a pick-up. Closed it lies
// below the stage, but for an edge that opens it under the pointer.
class HeaderInventorySkin : public InventorySkin {
 public:
  HeaderInventorySkin()
      : InventorySkin({.step = 110, .item = 0.7, .focus = 0.8}, {.shown = 714, .hidden = 803},
                      0.6) {}

  void Init() override {
    scene::Set("obj_int_inventory", {.x = 182});
    scene::Set("spr_int_inventory", {.scale_x = 1.17});
    scene::Set("obj_int_inventory_btn_left", {.x = 115});
    scene::Set("obj_int_inventory_btn_right", {.x = 909});
    scene::Set(kEdge, {.enter = InventoryOpen});
    ShowEdge(true);
  }

  // When visible is false the whole button goes. Passing true to the base keeps its "_na" picture
  // off in both cases.
  void ArrowSetVisible(const std::string& button, bool visible) const override {
    scene::Set("obj_" + button, {.visible = visible});
    RowSkin::ArrowSetVisible(button, true);
  }

  void ItemFlyAnim(const std::string& flying, const std::string& slot, bool first,
                   const std::string&, const std::string&, const Fn& end) override {
    Fly("scene_to_inventory", flying, slot, end, {{"show", first ? 1 : 0}});
  }

  // Under the header the bar rests at 676 + 37 = 713.
  void TaskHeaderShowAnim() override { SinkThenRise(kHeaderShown + kBelow, false); }
  void TaskHeaderHideAnim() override { SinkThenRise(heights_.hidden, true); }

 private:
  static constexpr Name kEdge = "spr_int_inventory_header";
  static constexpr double kBelow = 37;  // the header

  static void ShowEdge(bool shown) {
    scene::Set(kEdge, {.active = shown, .visible = shown, .input = shown});
  }

  // The rise is started by the end of the sinking. Each takes 0.6 seconds, which fills the
  // header's 1.2, and the edge is switched while the bar is at its lowest, 891.
  void SinkThenRise(double to, bool edge) const {
    anim::Run(root, anim::Y, {{kSinks, 1, kHeaderHidden + kBelow}}, [=, this] {
      ShowEdge(edge);
      anim::Run(root, anim::Y, {{kRises - kSinks, 2, to}});
    });
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_taskheader_inventory_impl() {
  return std::make_unique<HeaderInventorySkin>();
}

}  // namespace interface
