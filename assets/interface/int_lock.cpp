#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Catches all input while something runs that must not be interrupted. The pointer tells, when that
// lasts longer than a blink.
class Lock : public Widget {
 public:
  Lock() : Widget("lock", {.depth = 1501, .tall_phone = Manners::SqueezedAndCut}) {}

  void Init(double z) override {
    Attach(z);
    scene::Create(scene::Timer, kBlink, root_);
    const auto tell = [] { timer::Run(kBlink, 0.5, [] { input::Cursor(CURSOR_LOCK); }); };
    const auto forget = [] {
      timer::Stop(kBlink);
      input::Cursor(CURSOR_DEFAULT);
    };
    scene::Set("obj_int_lock", {.enter = tell, .leave = forget});
  }

 private:
  static constexpr char kBlink[] = "tmr_int_lock";
};

}  // namespace

void LockShow() {
  scene::Set("obj_int_lock", {.input = true});
  modules::Call("cheater", "UpdateLock", true);
}
void LockHide() {
  scene::Set("obj_int_lock", {.input = false});
  modules::Call("cheater", "UpdateLock", false);
}

std::unique_ptr<modules::Module> int_lock() { return std::make_unique<Lock>(); }

}  // namespace interface
