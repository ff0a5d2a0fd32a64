#include "assets/shared/interface/item_row.h"

namespace interface {

std::unique_ptr<modules::Module> int_itempanel_impl() {
  const Transition slides = {.object = "int_itempanel_impl",
                             .property = anim::Y,
                             .hidden = 811,
                             .shown = 710,
                             .seconds = 0.4};
  return std::make_unique<RowSkin>("itempanel",
                                   RowSkin::Sizes{.step = 76, .item = 0.68, .focus = 0.75}, slides);
}

}  // namespace interface
