#include "assets/shared/interface/widget.h"
#include "platform/engine.h"
#include "platform/input_events.h"

namespace interface {
namespace {

// Catches all input while something runs that must not be interrupted. The pointer tells, when that
// lasts longer than a blink.
//
// Who presses just before the end has seen enough, and means what comes next: that press is made up
// for. One just after the beginning is the second half of a double click.
class Lock : public Widget {
 public:
  Lock() : Widget("lock", {.depth = kDepth, .tall_phone = Placement::SqueezedAndCut}) {}

  void Init(double z) override {
    Attach(z);
    scene::Create(scene::Timer, kBlink, root_);
    scene::Create(scene::Timer, kMadeUp, root_);
    const auto tell = [] { timer::Run(kBlink, 0.5, [] { input::Cursor(CURSOR_LOCK); }); };
    const auto forget = [] {
      timer::Stop(kBlink);
      input::Cursor(CURSOR_DEFAULT);
    };
    const auto press = [this] {
      early_ = engine::Now() - begun_ < kMoment ? Early{} : Early{engine::Now(), input::Pointer()};
    };
    scene::Set(kCatcher, {.press = press,
                          .release = [this] { early_.released = true; },
                          .enter = tell,
                          .leave = forget});
  }

  // What has begun in front of the level may come to its end, and ask for the lock, while the
  // options or the rules of a puzzle hold the level. Nobody could close them any more from behind
  // the lock.
  void Close() {
    constexpr double kBehindDialogs = 25;
    scene::Set(root_, {.z = level::Paused() ? kBehindDialogs : kDepth});
    if (!scene::Get(kCatcher).input) begun_ = engine::Now();
    scene::Set(kCatcher, {.input = true});
  }

  void Open() {
    scene::Set(kCatcher, {.input = false});
    const Early early = std::exchange(early_, {});
    if (!early.at || engine::Now() - early.at > kMoment) return;
    timer::Run(kMadeUp, 0, [early] {
      if (scene::Get(kCatcher).input) return;
      const Point pointer = input::Pointer();
      input::Press(early.point);
      if (early.released) input::Release(early.point);
      input::Move(pointer);
    });
  }

 private:
  static constexpr double kDepth = 1501;
  static constexpr engine::Time kMoment = 500'000;
  static constexpr char kCatcher[] = "obj_int_lock";
  static constexpr char kBlink[] = "tmr_int_lock";
  static constexpr char kMadeUp[] = "tmr_int_lock_made_up";

  struct Early {
    engine::Time at = 0;
    Point point = {};
    bool released = false;
  };
  Early early_;
  engine::Time begun_ = 0;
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
