#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Catches all input while something runs that must not be interrupted.
class Lock : public Widget {
 public:
  Lock() : Widget("lock") {}
  void Init(double z) override { Attach(z); }
};

}  // namespace

void LockShow() { scene::Set("obj_int_lock", {.input = true}); }
void LockHide() { scene::Set("obj_int_lock", {.input = false}); }

std::unique_ptr<modules::Module> int_lock() { return std::make_unique<Lock>(); }

}  // namespace interface
