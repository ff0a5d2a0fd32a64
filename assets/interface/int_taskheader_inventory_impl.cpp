#include "assets/interface/taskheader_slide.h"
#include "assets/shared/interface/int_inventory.h"

namespace interface {
namespace {

// The inventory bar under the task header: wider, without a flash at a pick-up.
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
  }

  void ArrowSetVisible(const std::string& button, bool visible) const override {
    scene::Set("obj_" + button, {.visible = visible});
    RowSkin::ArrowSetVisible(button, true);
  }

  void ItemFlyAnim(const std::string& flying, const std::string& slot, bool first,
                   const std::string&, const std::string&, const Fn& end) override {
    Fly("scene_to_inventory", flying, slot, end, {{"show", first ? 1 : 0}});
  }

  void TaskHeaderShowAnim() override { SinkThenRise(kHeaderShown + kBelow); }
  void TaskHeaderHideAnim() override { SinkThenRise(heights_.hidden); }

 private:
  static constexpr double kBelow = 37;  // the header

  void SinkThenRise(double to) const {
    anim::Run(root, anim::Y, {{kSinks, 1, kHeaderHidden + kBelow}, {kRises, 2, to}});
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_taskheader_inventory_impl() {
  return std::make_unique<HeaderInventorySkin>();
}

}  // namespace interface
