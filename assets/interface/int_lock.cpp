#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Catches all input while something runs that must not be interrupted. The pointer tells, when that
// lasts longer than a blink.
class Lock : public Widget {
 public:
  static constexpr double kDepth = 1501;

  Lock() : Widget("lock", {.depth = kDepth, .tall_phone = Placement::SqueezedAndCut}) {}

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

// What has begun in front of the level may come to its end, and ask for the lock, while the options
// or the rules of a puzzle hold the level. Nobody could close them any more from behind the lock.
void LockShow() {
  constexpr double kBehindDialogs = 25;
  scene::Set("int_lock", {.z = level::Paused() ? kBehindDialogs : Lock::kDepth});
  scene::Set("obj_int_lock", {.input = true});
  modules::Call("cheater", "UpdateLock", true);
}
void LockHide() {
  scene::Set("obj_int_lock", {.input = false});
  modules::Call("cheater", "UpdateLock", false);
}

std::unique_ptr<modules::Module> int_lock() { return std::make_unique<Lock>(); }

}  // namespace interface
