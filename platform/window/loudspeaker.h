#pragma once
#include <SDL_mixer.h>

#include "platform/owned.h"
#include "platform/speaker.h"
#include "platform/window/track.h"

namespace platform::window {

class Loudspeaker : public sound::Speaker {
 public:
  Loudspeaker();
  ~Loudspeaker() override;

  bool Missing() const override { return missing_; }
  void Play(int sound, const std::filesystem::path& file, bool loop, double fade_in) override;
  void Imitate(int sound, const std::string& imitation, bool loop, double fade_in) override;
  void Volume(int sound, double volume) override;
  void Pause(int sound, bool on) override;
  void Stop(int sound, double fade_out) override;

 private:
  struct Sound {
    int channel = -1;
    int volume = MIX_MAX_VOLUME;
    std::unique_ptr<Track> track = {};
  };

  void Start(int sound, Track::Source, bool loop, double fade_in);
  int FreeChannel();
  void Forget();  // what has ended

  bool missing_ = true;
  std::vector<Uint8> silence_ = std::vector<Uint8>(4096);  // on each channel, under its track
  Owned<Mix_Chunk, Mix_FreeChunk> ground_;
  std::map<int, Sound> sounds_;
};

}  // namespace platform::window
