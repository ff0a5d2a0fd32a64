/*
 * Mixes the sounds in play into the device's buffer. The callers' methods set tracks and target
 * gains; the device's thread calls Ask(), which has Mix() add up the sounds, walk their gains
 * towards the targets and pass the sum through the limiter. Both sides share sounds_ under the
 * device's lock. A sound that ends is marked as over in Add(), and its entry goes with a later
 * Start().
 */
#include "platform/window/loudspeaker.h"

#include <algorithm>
#include <cmath>
#include <mutex>

#include "platform/log.h"

namespace platform::window {
namespace {

constexpr double kSoftly = 0.005, kHushes = 0.03;  // seconds of the shortest fades
constexpr float kCeiling = 0.89F;                  // 1 dB below what a device can do

// The device, while its thread waits.
struct Held {
  explicit Held(SDL_AudioDeviceID device) : device(device) { SDL_LockAudioDevice(device); }
  ~Held() { SDL_UnlockAudioDevice(device); }
  Held(const Held&) = delete;
  Held& operator=(const Held&) = delete;
  const SDL_AudioDeviceID device;
};

void Ask(void* loudspeaker, Uint8* stream, int bytes) {
  static_cast<Loudspeaker*>(loudspeaker)
      ->Mix({reinterpret_cast<float*>(stream), size_t(bytes) / sizeof(float)});
}

}  // namespace

void Limiter::operator()(std::span<float, kPiece> samples) {
  constexpr float kRecovers = 0.01F;  // in a piece
  float peak = kCeiling;
  for (const float sample : samples) peak = std::max(peak, std::abs(sample));
  const float next = kCeiling / peak;
  const float from = now_;
  // The gain must suit the piece now leaving and, at its end, the one just come in. A new peak of
  // 1.78 allows 0.5, so the piece before it glides down to 0.5 in time; from there back to 1 takes
  // 50 pieces.
  now_ = std::min({allowed_, next, from + kRecovers});
  allowed_ = next;
  for (size_t i = 0; i < kPiece; ++i) {
    std::swap(samples[i], waiting_[i]);
    samples[i] *= std::lerp(from, now_, float(i) / kPiece);
  }
}

void Loudspeaker::Gain::Go(double where, double seconds) {
  to = float(where);
  // Starts from the present value, so a fade cut short by another goes on without a jump. The time
  // must be above 0, which the callers ensure with their shortest fades.
  step = float(std::abs(to - now) / (seconds * Track::kRate));
}

float Loudspeaker::Gain::Next() {
  return now = now < to ? std::min(now + step, to) : std::max(now - step, to);
}

Loudspeaker::Loudspeaker() {
  SDL_AudioSpec wanted = {};
  wanted.freq = Track::kRate;
  wanted.format = AUDIO_F32SYS;
  wanted.channels = Track::kChannels;
  wanted.samples = 1024;
  wanted.callback = Ask;
  wanted.userdata = this;
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return;
  // Gives 0 on failure, which Missing() reports. No change of format is allowed, so Mix() can
  // count on getting floats.
  device_ = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
  SDL_PauseAudioDevice(device_, 0);
}

Loudspeaker::~Loudspeaker() {
  constexpr Uint32 kHeard = 100;  // ms until the last of it has left the device
  if (Missing()) return;
  for (const auto& [number, one] : sounds_) Stop(number, 0);  // cut off, it would crack
  if (!sounds_.empty()) SDL_Delay(kHeard);
  SDL_CloseAudioDevice(device_);  // and waits for its thread
}

void Loudspeaker::Play(int sound, const std::filesystem::path& file, bool loop, double fade_in) {
  Start(
      sound, [&] { return Recorded(file); }, loop, fade_in);
}

void Loudspeaker::Imitate(int sound, const std::string& imitation, bool loop, double fade_in) {
  Start(
      sound, [&] { return Imitated(imitation); }, loop, fade_in);
}

void Loudspeaker::Start(int sound, const std::function<Track::Source()>& source, bool loop,
                        double fade_in) {
  if (Missing()) return;
  std::unique_ptr<Track> track;
  try {
    // Made before the device is held, so that opening a source does not keep its thread waiting.
    track = std::make_unique<Track>(source(), loop);
  } catch (const std::exception& fault) {
    log::Line(std::string("sound: ") + fault.what());
  }
  const Held held(device_);
  // An entry without a track holds a volume set before its sound began; that of this sound is kept
  // for it.
  std::erase_if(sounds_, [&](const auto& one) {
    return one.second.over || (!one.second.track && one.first != sound);
  });
  // With its entry gone, a sound that could not be made counts as over.
  if (!track) return void(sounds_.erase(sound));
  Sound& one = sounds_[sound];
  one.track = std::move(track);
  one.fade.Go(1, std::max(fade_in, kSoftly));
  one.waits = some_wait_ = has_frames_;
}

void Loudspeaker::Shown() {
  has_frames_ = true;
  if (!std::exchange(some_wait_, false)) return;
  const Held held(device_);
  for (auto& [number, one] : sounds_) one.waits = false;
}

void Loudspeaker::Volume(int sound, double volume) {
  if (Missing()) return;
  const Held held(device_);
  Gain& gain = sounds_[sound].volume;
  gain.Go(std::clamp(volume, 0.0, 1.0), kHushes);
  // Nothing plays yet, so the sound will begin at this volume instead of sliding to it.
  if (!sounds_[sound].track) gain.now = gain.to;
}

void Loudspeaker::Pause(int sound, bool on) {
  const Held held(device_);
  const auto one = sounds_.find(sound);
  if (one == sounds_.end()) return;
  one->second.pause.Go(on ? 0 : 1, kHushes);
  if (one->second.fade.now == 0) one->second.pause.now = one->second.pause.to;  // not heard yet
}

void Loudspeaker::Stop(int sound, double fade_out) {
  const Held held(device_);
  const auto one = sounds_.find(sound);
  if (one == sounds_.end()) return;
  one->second.fade.Go(0, std::max(fade_out, kHushes));
  // The entry stays, so that Add() can play the fade to its end.
  one->second.stopped = true;
}

bool Loudspeaker::IsOver(int sound) const {
  if (Missing()) return false;
  const Held held(device_);
  const auto one = sounds_.find(sound);
  return one == sounds_.end() || one->second.over;
}

void Loudspeaker::Mix(std::span<float> samples) {
  const Held held(device_);
  std::ranges::fill(samples, 0.0F);
  for (auto& [number, one] : sounds_)
    if (one.track && !one.over && !one.waits) Add(one, samples);
  for (; samples.size() >= Limiter::kPiece; samples = samples.subspan(Limiter::kPiece))
    limiter_(samples.first<Limiter::kPiece>());
}

void Loudspeaker::Add(Sound& one, std::span<float> samples) {
  const bool paused = one.pause.now == 0 && one.pause.to == 0;
  // The track is not read, so it goes on from the same place later. One stopped while silent has
  // nothing left to fade.
  if (paused) return void(one.over = one.stopped);
  std::vector<float> own(samples.size());
  one.over = !one.track->Fill(own);
  for (size_t i = 0; i < samples.size(); i += Track::kChannels) {
    // The gains move once for a whole frame, so its channels stay equally loud.
    const float loud = one.volume.Next() * one.fade.Next() * one.pause.Next();
    for (size_t channel = i; channel < i + Track::kChannels; ++channel)
      samples[channel] += loud * own[channel];
  }
  one.over |= one.stopped && one.fade.now == 0;
}

}  // namespace platform::window
