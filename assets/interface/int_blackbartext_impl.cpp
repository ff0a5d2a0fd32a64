#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

class BlackBarTextSkin : public Skin {
 public:
  BlackBarTextSkin() : Skin("blackbartext") {}
  void ShowAnim(const Fn& end) override { Fade(root, 1, kSeconds, 3, end); }
  void HideAnim(const Fn& end) override { Fade(root, 0, kSeconds, 3, end); }

 private:
  static constexpr double kSeconds = 0.5;
};

}  // namespace

std::unique_ptr<modules::Module> int_blackbartext_impl() {
  return std::make_unique<BlackBarTextSkin>();
}

}  // namespace interface
