#include "assets/shared/interface/item_row.h"

namespace interface {
namespace {

class ItemPanelSkin : public RowSkin {
 public:
  ItemPanelSkin() : RowSkin("itempanel", {.step = 76, .item = 0.68, .focus = 0.75}) {}

  void ShowAnim(const Fn& end) override { Slide(kHiddenY, kShownY, end); }
  void HideAnim(const Fn& end) override { Slide(kShownY, kHiddenY, end); }

 private:
  static constexpr double kShownY = 710, kHiddenY = 811;

  void Slide(double from, double to, const Fn& end) const {
    anim::Run(root, anim::Y, {{0, 3, from}, {0.4, 3, to}}, end);
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_itempanel_impl() { return std::make_unique<ItemPanelSkin>(); }

}  // namespace interface
