#include "platform/window/loudspeaker.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>

#include "platform/log.h"

namespace platform::window {
namespace {

int Milliseconds(double seconds) { return int(std::lround(seconds * 1000)); }

// Called by the mixer's thread.
void Fill(int, void* stream, int bytes, void* track) {
  static_cast<Track*>(track)->Fill(static_cast<Uint8*>(stream), bytes);
}

}  // namespace

Loudspeaker::Loudspeaker() {
  constexpr int kRate = 44100, kStereo = 2, kBuffer = 1024;
  missing_ = SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 ||
             Mix_OpenAudio(kRate, MIX_DEFAULT_FORMAT, kStereo, kBuffer) != 0;
  if (!missing_) ground_.reset(Mix_QuickLoad_RAW(silence_.data(), Uint32(silence_.size())));
}

Loudspeaker::~Loudspeaker() {
  if (missing_) return;
  Mix_HaltChannel(-1);
  sounds_.clear();
  Mix_CloseAudio();
}

void Loudspeaker::Play(int sound, const std::filesystem::path& file, bool loop, double fade_in) {
  if (missing_) return;
  try {
    Start(sound, Recorded(file), loop, fade_in);
  } catch (const std::runtime_error& fault) {
    log::Line(std::string("sound: ") + fault.what());
    sounds_.erase(sound);
  }
}

void Loudspeaker::Imitate(int sound, const std::string& imitation, bool loop, double fade_in) {
  if (!missing_) Start(sound, Imitated(imitation), loop, fade_in);
}

void Loudspeaker::Start(int sound, Track::Source source, bool loop, double fade_in) {
  Forget();
  Sound& one = sounds_[sound];
  one.track = std::make_unique<Track>(std::move(source), loop);
  one.channel = FreeChannel();
  Mix_Volume(one.channel, one.volume);
  Mix_RegisterEffect(one.channel, Fill, nullptr, one.track.get());
  Mix_FadeInChannel(one.channel, ground_.get(), -1, Milliseconds(fade_in));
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
  const int channel = one->second.channel;
  // The mixer does not fade out what is still silent, like a sound that has only just begun.
  const bool fades = fade_out > 0 && !Mix_Paused(channel) &&
                     Mix_FadeOutChannel(channel, Milliseconds(fade_out)) > 0;
  if (!fades) Mix_HaltChannel(channel);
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
  for (const auto& [number, one] : sounds_)
    if (one.track && one.track->Over()) Mix_HaltChannel(one.channel);
  std::erase_if(sounds_, [](const auto& one) {
    return one.second.channel >= 0 && !Mix_Playing(one.second.channel);
  });
}

}  // namespace platform::window
