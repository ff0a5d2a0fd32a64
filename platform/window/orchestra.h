#pragma once
#include "platform/window/track.h"

namespace platform::window {

// "assets/shared/music/theme", played by instruments. None where those are missing.
std::optional<Track::Source> Played(const std::string& score);

}  // namespace platform::window
