#pragma once
#include "platform/platform.h"

namespace common {

using namespace platform;

// The input lock: nothing can be pressed while somebody holds it. A hold belongs to who took it and
// ends with its last copy. So nobody can end another's, and what is dropped before its end, since
// its picture is gone or moves elsewhere now, locks nothing any more.
using Hold = std::shared_ptr<void>;
[[nodiscard]] Hold Lock();
bool IsLocked();
// Holds it until a movement is over: to be given to that as its end.
Fn Locked(const Fn& then = {});

// Nothing moves in a place that is closed: what was taken there is waited for no longer.
void EndLocks(const std::string& place);
void EndAllLocks();  // the back key of phones goes before everything

}  // namespace common
