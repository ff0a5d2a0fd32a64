#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

class DialogHoSkin : public Skin {
 public:
  DialogHoSkin() : Skin("dialog_ho") {}

  void ShowAnim(const Fn& end) override {
    anim::Run("obj_int_dialog_ho_root", anim::Scale, {{0, 2, 0}, {0.6, 2, 1}}, end);
    anim::Run(root, anim::Alpha, {{0, 2, 0}, {0.3, 2, 0}, {0.6, 2, 1}});
  }

  // From where it is: it can be taken while it still grows.
  void HideAnim(const Fn& end) override {
    anim::Run("obj_int_dialog_ho_root", anim::Scale, {{0.6, 1, 0}}, end);
    anim::Run(root, anim::Alpha, {{0.3, 1, 0}});
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_dialog_ho_impl() { return std::make_unique<DialogHoSkin>(); }

}  // namespace interface
