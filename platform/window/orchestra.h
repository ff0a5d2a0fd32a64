#pragma once
#include "platform/window/track.h"

namespace platform::window {

// "assets/shared/music/theme", played by instruments. Throws a line for the log.
Track::Source Played(const std::string& score);

}  // namespace platform::window
