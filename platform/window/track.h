#pragma once
#include <SDL.h>

#include <filesystem>
#include <functional>
#include <span>
#include <vector>

#include "platform/owned.h"

namespace platform::window {

// One sound as it is heard. The loudspeaker's own thread asks for it piece by piece: no frame waits
// until a long tune has been decoded.
class Track {
 public:
  static constexpr int kRate = 44100, kChannels = 2;  // what comes out

  struct Source {
    int rate = 0, channels = 0;
    // The next samples, from -1 to 1; none at the end, and then the first ones again.
    std::function<std::vector<float>()> next;
  };

  Track(Source, bool loop);             // throws a line for the log
  bool Fill(std::span<float> samples);  // false: it is over, and the rest is silence

 private:
  const Source source_;
  const bool loop_;
  const Owned<SDL_AudioStream, SDL_FreeAudioStream> converted_;
  bool ended_ = false;
};

Track::Source Recorded(const std::filesystem::path& file);  // throws a line for the log
// As in imitation.h, or "score FILE" for music.
Track::Source Imitated(const std::string& description);

}  // namespace platform::window
