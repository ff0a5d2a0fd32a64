#pragma once
#include "platform/game.h"

namespace platform::debug {

void ReleaseUnused();

}  // namespace platform::debug
