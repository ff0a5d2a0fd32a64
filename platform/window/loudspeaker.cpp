#include "platform/window/loudspeaker.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>

#include "platform/log.h"
#include "platform/window/tones.h"

namespace platform::window {
namespace {

int Milliseconds(double seconds) { return int(std::lround(seconds * 1000)); }

// The mixer turns a file into the device's own format, and raw samples it does not.
std::string WavFile(const std::vector<std::int16_t>& samples) {
  std::string file;
  const auto number = [&](std::uint32_t value, int bytes) {
    for (; bytes-- > 0; value >>= 8) file += char(value & 255);
  };
  const auto size = std::uint32_t(samples.size() * 2);
  constexpr int kHeader = 36, kFormat = 16, kPlain = 1, kMono = 1, kBits = 16;
  file += "RIFF", number(kHeader + size, 4), file += "WAVEfmt ", number(kFormat, 4);
  number(kPlain, 2), number(kMono, 2), number(kTonesRate, 4), number(kTonesRate * 2, 4);
  number(2, 2), number(kBits, 2), file += "data", number(size, 4);
  for (const std::int16_t sample : samples) number(std::uint16_t(sample), 2);
  return file;
}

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
  Start(one, loop, fade_in);
}

void Loudspeaker::Imitate(int sound, const std::string& imitation, bool loop, double fade_in) {
  if (missing_) return;
  Forget();
  const std::string file = WavFile(Tones(imitation));
  Sound& one = sounds_[sound];
  one.samples.reset(Mix_LoadWAV_RW(SDL_RWFromConstMem(file.data(), int(file.size())), 1));
  if (one.samples) return Start(one, loop, fade_in);
  log::Line("sound: cannot play " + imitation + ": " + Mix_GetError());
  sounds_.erase(sound);
}

void Loudspeaker::Start(Sound& one, bool loop, double fade_in) {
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
  std::erase_if(sounds_, [](const auto& one) {
    return one.second.channel >= 0 && !Mix_Playing(one.second.channel);
  });
}

}  // namespace platform::window
