#pragma once
#include "platform/files.h"

namespace platform::sound {

// In seconds, of an .ogg or .wav file; none when it is neither. Read from the file itself, so that
// sounds end at the same moment with and without a loudspeaker.
std::optional<double> Length(const files::Path& file);

}  // namespace platform::sound
