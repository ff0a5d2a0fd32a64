#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

class PanelNotificationSkin : public Skin {
 public:
  PanelNotificationSkin() : Skin("panel_notification", -1) {}

  void ShowAnim(const Fn& end) override { Slide(-kShownX, kShownX, 2, end); }
  void HideAnim(const Fn& end) override { Slide(kShownX, -kShownX, 1, end); }

 private:
  static constexpr double kShownX = 128;

  void Slide(double from, double to, int easing, const Fn& end) const {
    anim::Run(root + "_root", anim::X, {{0, easing, from}, {0.6, easing, to}}, end);
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_panel_notification_impl() {
  return std::make_unique<PanelNotificationSkin>();
}

}  // namespace interface
