/*
 * Moves a slot along its row while it grows in or shrinks away, and marks an unavailable arrow by
 * its "_na" picture.
 */
#include "assets/shared/interface/item_row.h"

namespace interface {

void RowSkin::ItemMoveAnim(const std::string& slot, Change change, double x, const Fn& end) const {
  // Only this move reports the end; the others take the same 0.3 seconds.
  anim::Run(slot, anim::X, {{0.3, 3, x}}, end);
  if (change == Stays) return;
  const anim::Keys keys = {{0.3, change == Leaves ? 2 : 1, change == Leaves ? 0.0 : 1.0}};
  anim::Run(slot, anim::Scale, keys);
  anim::Run(slot, anim::Alpha, keys);
}

void RowSkin::ArrowSetVisible(const std::string& button, bool visible) const {
  scene::Set("spr_" + button + "_na", {.visible = !visible});
}

}  // namespace interface
