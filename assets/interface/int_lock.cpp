#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Catches all input while something runs that must not be interrupted.
class Lock : public Widget {
 public:
  Lock() : Widget("lock") {}
  void Init(double z) override { Attach(z); }
};

// A plain switch: the last call wins.
void Set(bool locked) {
  scene::Set("obj_int_lock", {.input = locked});
  modules::Call("cheater", "UpdateLock", locked);
}

}  // namespace

std::unique_ptr<modules::Module> int_lock() { return std::make_unique<Lock>(); }

void LockShow() { Set(true); }
void LockHide() { Set(false); }

}  // namespace interface
