#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// The secret room's part of the saved record: made for a new player, and put back to its beginning.
void SecretroomInit();
void ResetSecretroom();

}  // namespace common_impl
