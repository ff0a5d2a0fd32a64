#pragma once
#include "platform/platform.h"

namespace common {

using namespace platform;

// The input lock. Not counted: the last call wins.
void Lock(bool state = false);
// Locks it until a movement is over: to be given to that as its end.
Fn Locked(const Fn& then = {});

}  // namespace common
