#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Galleries that are looked at from inside a game: all that stands around it makes way.
void WidgetsSetVisible(bool visible);
void EnterRmWithoutInterface(const std::string& room);
void ExitRmWithoutInterface();
void AnimateAmbientLight(const std::string& object);

}  // namespace common_impl
