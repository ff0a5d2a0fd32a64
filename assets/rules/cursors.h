#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

void LoadStandardCursors();

// Cursors that follow the agent and the game mode. Others are set through the platform.
void SetCursor(int cursor);

}  // namespace common_impl
