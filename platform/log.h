#pragma once
#include "platform/game.h"

namespace platform::log {

void Line(Name text);   // every build
void Trace(Name text);  // developer builds

}  // namespace platform::log
