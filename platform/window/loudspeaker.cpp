#include "platform/window/loudspeaker.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>

#include "platform/log.h"

namespace platform::window {
namespace {

int Milliseconds(double seconds) { return int(std::lround(seconds * 1000)); }

}  // namespace

Loudspeaker::Loudspeaker() {
  constexpr int kRate = 44100, kStereo = 2, kBuffer = 1024;
  missing_ = SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 ||
             Mix_OpenAudio(kRate, MIX_DEFAULT_FORMAT, kStereo, kBuffer) != 0;
}

Loudspeaker::~Loudspeaker() {
  if (missing_) return;
  Mix_HaltChannel(-1);
  sounds_.clear();
  Mix_CloseAudio();
}

void Loudspeaker::Play(int sound, const std::filesystem::path& file, bool loop, double fade_in) {
  if (missing_) return;
  Forget();
  Sound& one = sounds_[sound];
  one.samples.reset(Mix_LoadWAV(file.c_str()));
  if (!one.samples) {
    log::Line("sound: cannot read " + file.string() + ": " + Mix_GetError());
    sounds_.erase(sound);
    return;
  }
  one.channel = FreeChannel();
  Mix_Volume(one.channel, one.volume);
  Mix_FadeInChannel(one.channel, one.samples.get(), loop ? -1 : 0, Milliseconds(fade_in));
}

void Loudspeaker::Volume(int sound, double volume) {
  if (missing_) return;
  Sound& one = sounds_[sound];
  one.volume = int(std::lround(std::clamp(volume, 0.0, 1.0) * MIX_MAX_VOLUME));
  if (one.channel >= 0) Mix_Volume(one.channel, one.volume);
}

void Loudspeaker::Pause(int sound, bool on) {
  const auto one = sounds_.find(sound);
  if (one == sounds_.end() || one->second.channel < 0) return;
  (on ? Mix_Pause : Mix_Resume)(one->second.channel);
}

void Loudspeaker::Stop(int sound, double fade_out) {
  const auto one = sounds_.find(sound);
  if (one == sounds_.end() || one->second.channel < 0) return;
  if (fade_out > 0 && !Mix_Paused(one->second.channel))
    Mix_FadeOutChannel(one->second.channel, Milliseconds(fade_out));
  else
    Mix_HaltChannel(one->second.channel);
}

int Loudspeaker::FreeChannel() {
  const int channels = Mix_AllocateChannels(-1);
  for (int channel = 0; channel < channels; ++channel)
    if (std::ranges::none_of(sounds_, [&](auto& one) { return one.second.channel == channel; }))
      return channel;
  Mix_AllocateChannels(channels + 8);
  return channels;
}

void Loudspeaker::Forget() {
  std::erase_if(sounds_, [](const auto& one) {
    return one.second.channel >= 0 && !Mix_Playing(one.second.channel);
  });
}

}  // namespace platform::window
