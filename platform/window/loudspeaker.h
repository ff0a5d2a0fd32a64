#pragma once
#include <SDL.h>

#include <array>
#include <map>
#include <memory>
#include <span>

#include "platform/speaker.h"
#include "platform/window/track.h"

namespace platform::window {

// Turned down just before it would be too loud for the device, and slowly up again.
class Limiter {
 public:
  static constexpr size_t kPiece = 128;  // samples; what comes out is one piece late
  void operator()(std::span<float, kPiece>);

 private:
  std::array<float, kPiece> waiting_ = {};
  float allowed_ = 1, now_ = 1;
};

// Mixes all that is heard. The device asks for it in a thread of its own, so whoever changes a
// sound holds the device meanwhile.
class Loudspeaker : public sound::Speaker {
 public:
  Loudspeaker();
  ~Loudspeaker() override;

  bool Missing() const override { return device_ == 0; }
  void Play(int sound, const std::filesystem::path& file, bool loop, double fade_in) override;
  void Imitate(int sound, const std::string& imitation, bool loop, double fade_in) override;
  void Volume(int sound, double volume) override;
  void Pause(int sound, bool on) override;
  void Stop(int sound, double fade_out) override;
  bool IsOver(int sound) const override;

  // A frame: what the game has begun since the one before is heard from now on, together with what
  // is seen. Until the first one nothing waits.
  void Shown();

  void Mix(std::span<float> samples);  // for the device

 private:
  // Nothing jumps to another volume, which would crack.
  struct Gain {
    float now = 0, to = 0, step = 0;  // for each pair of samples
    void Go(double where, double seconds);
    float Next();
  };
  struct Sound {
    std::unique_ptr<Track> track = {};
    Gain volume = {1, 1}, fade = {}, pause = {1, 1};
    bool waits = false, stopped = false, over = false;
  };

  void Start(int sound, const std::function<Track::Source()>&, bool loop, double fade_in);
  static void Add(Sound&, std::span<float> samples);

  SDL_AudioDeviceID device_ = 0;
  std::map<int, Sound> sounds_;
  bool has_frames_ = false, some_wait_ = false;
  Limiter limiter_;
};

}  // namespace platform::window
