#pragma once
#include "assets/shared/interface/item_row.h"

namespace interface {

// How the inventory bar comes, goes and receives what was picked up.
class InventorySkin : public RowSkin {
 public:
  struct Heights {
    double shown, hidden;
  };
  InventorySkin(const Sizes& sizes, const Heights& heights, double seconds)
      : RowSkin("inventory", sizes), heights_(heights), seconds_(seconds) {}

  void ShowAnim(const Fn& end) override;
  void HideAnim(const Fn& end) override;
  void ForceShow();  // at once

  // `flying` carries the object from the scene to the `slot`. A slot that waits for its first item
  // is empty until then. The item may have a `picture` of its own for the flight.
  virtual void ItemFlyAnim(const std::string& flying, const std::string& slot, bool first,
                           const std::string& item, const std::string& picture, const Fn& end);

  // Under the task header the bar comes up with the list of a search.
  virtual void TaskHeaderShowAnim() {}
  virtual void TaskHeaderHideAnim() {}

 protected:
  const Heights heights_;
  const double seconds_;
};

}  // namespace interface
