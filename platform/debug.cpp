#include "platform/debug.h"

namespace platform::debug {

void ReleaseUnused() {}  // only phones are short of memory

}  // namespace platform::debug
