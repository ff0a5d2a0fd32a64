#include "assets/shared/lock.h"

#include "assets/shared/interface/interface.h"

namespace common {

void Lock(bool state) { state ? interface::LockShow() : interface::LockHide(); }
Fn Locked(const Fn& then) {
  Lock(true);
  return [then] {
    Lock(false);
    if (then) then();
  };
}

}  // namespace common
