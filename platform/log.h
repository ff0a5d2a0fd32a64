#pragma once
#include "platform/game.h"

namespace platform::log {

void Line(Name text);   // every build
void Trace(Name text);  // developer builds
void Fault(const std::string& what);  // in the game's data: a developer's build stops there

}  // namespace platform::log
