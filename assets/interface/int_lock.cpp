#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Catches all input while something runs that must not be interrupted. The pointer tells, when that
// lasts longer than a blink.
class Lock : public Widget {
 public:
  Lock() : Widget("lock", {.depth = kDepth}) {}

  void Init(double z) override {
    Attach(z);
    scene::Create(scene::Timer, kBlink, root_);
    const auto tell = [] { timer::Run(kBlink, 0.5, [] { input::Cursor(CURSOR_LOCK); }); };
    const auto forget = [] {
      timer::Stop(kBlink);
      input::Cursor(CURSOR_DEFAULT);
    };
    scene::Set(kCatcher, {.enter = tell, .leave = forget});
  }

  // What has begun in front of the level may come to its end, and ask for the lock, while the
  // options or the rules of a puzzle hold the level. Nobody could close them any more from behind
  // the lock.
  void Close() {
    constexpr double kBehindDialogs = 25;
    scene::Set(root_, {.z = level::Paused() ? kBehindDialogs : kDepth});
    scene::Set(kCatcher, {.input = true});
  }

  void Open() { scene::Set(kCatcher, {.input = false}); }

 private:
  static constexpr double kDepth = 1501;
  static constexpr char kCatcher[] = "obj_int_lock";
  static constexpr char kBlink[] = "tmr_int_lock";
};

Lock* TheLock() { return modules::As<Lock>("int_lock"); }

}  // namespace

void LockShow() {
  if (TheLock()) TheLock()->Close();
  modules::Call("cheater", "UpdateLock", true);
}
void LockHide() {
  if (TheLock()) TheLock()->Open();
  modules::Call("cheater", "UpdateLock", false);
}

std::unique_ptr<modules::Module> int_lock() { return std::make_unique<Lock>(); }

}  // namespace interface
