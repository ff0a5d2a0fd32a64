#pragma once
#include "platform/sound.h"

// The loudspeaker behind the sounds; the window has one. The engine keeps the books: which sounds
// run, how long they are and when they end. Without a speaker a game is silent and otherwise the
// same.
namespace platform::sound {

class Speaker {
 public:
  virtual ~Speaker() = default;
  virtual bool Missing() const = 0;  // the machine has no sound device: the rest may do nothing
  // Sounds are known by number.
  virtual void Play(int sound, const std::filesystem::path& file, bool loop, double fade_in) = 0;
  // In place of a file that is missing.
  virtual void Imitate(int sound, const std::string& imitation, bool loop, double fade_in) = 0;
  virtual void Volume(int sound, double volume) = 0;  // 0 to 1; also right before Play
  virtual void Pause(int sound, bool on) = 0;
  virtual void Stop(int sound, double fade_out) = 0;  // its number is never used again
  // Only the speaker knows how long an imitation is.
  virtual bool IsOver(int /*sound*/) const { return false; }
};

// Before the first game. It stays the caller's and outlives the last one.
void Connect(Speaker* speaker);

// What is heard where a file is missing, written as in platform/window/track.h; "" for nothing.
using Imitations = std::function<std::string(Channel, Name file)>;
void Use(Imitations imitations);

std::optional<double> Length(Name file);  // in seconds; nothing when it is not recorded

// For play scripts and developers. The end of a path is enough; with ".ogg" or ".wav" it is the
// recording.
bool Playing(Name path);

}  // namespace platform::sound
