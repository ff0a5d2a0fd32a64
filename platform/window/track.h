#pragma once
#include <SDL.h>

#include <atomic>
#include <filesystem>
#include <functional>
#include <memory>
#include <vector>

namespace platform::window {

// What is heard on one channel of the mixer, whose own thread asks for it piece by piece: no frame
// waits until a long tune has been decoded.
class Track {
 public:
  struct Source {
    int rate = 0, channels = 0;
    // The next samples, from -1 to 1; none at the end, and then the first ones again.
    std::function<std::vector<float>()> next;
  };

  Track(Source, bool loop);
  void Fill(Uint8* to, int bytes);  // for the mixer
  bool Over() const { return over_; }

 private:
  const Source source_;
  const bool loop_;
  const std::unique_ptr<SDL_AudioStream, void (*)(SDL_AudioStream*)> converted_;
  bool ended_ = false;
  std::atomic<bool> over_ = false;
};

Track::Source Recorded(const std::filesystem::path& file);  // throws a line for the log
// As in tones.h, or "score FILE, " and what is heard in its place where there are no instruments.
Track::Source Imitated(const std::string& description);

}  // namespace platform::window
