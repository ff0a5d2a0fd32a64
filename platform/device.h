#pragma once
#include "platform/game.h"

namespace platform::device {

std::string Platform();  // "pc", "mac", "ios", "android"
bool IsPhone();          // it is touched, and has no pointer
std::string Version();   // of this layer
bool Developer();
bool ForcedFullscreen();  // the same answer all run
double Width();           // of the stage: 1024 to 1366
double FrameRate();

}  // namespace platform::device
