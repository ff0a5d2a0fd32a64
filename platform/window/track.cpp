#include "platform/window/track.h"

#include <sndfile.h>

#include <algorithm>
#include <stdexcept>

#include "platform/window/imitation.h"
#include "platform/window/orchestra.h"

namespace platform::window {

Track::Track(Source source, bool loop)
    : source_(std::move(source)),
      loop_(loop),
      converted_(SDL_NewAudioStream(AUDIO_F32SYS, Uint8(source_.channels), source_.rate,
                                    AUDIO_F32SYS, kChannels, kRate)) {
  if (!converted_) throw std::runtime_error(SDL_GetError());
}

bool Track::Fill(std::span<float> samples) {
  const int bytes = int(samples.size_bytes());
  bool silent = false;  // twice nothing: there is nothing in it at all
  while (!ended_ && SDL_AudioStreamAvailable(converted_.get()) < bytes) {
    const std::vector<float> next = source_.next();
    ended_ = next.empty() && (!loop_ || silent);
    silent = next.empty();
    if (ended_)
      SDL_AudioStreamFlush(converted_.get());
    else
      SDL_AudioStreamPut(converted_.get(), next.data(), int(next.size() * sizeof(float)));
  }
  const int filled = std::max(SDL_AudioStreamGet(converted_.get(), samples.data(), bytes), 0);
  std::ranges::fill(samples.subspan(size_t(filled) / sizeof(float)), 0.0f);
  return !ended_ || filled == bytes;
}

Track::Source Recorded(const std::filesystem::path& file) {
  SF_INFO info = {};
  const std::shared_ptr<SNDFILE> sound(sf_open(file.c_str(), SFM_READ, &info), [](SNDFILE* one) {
    if (one) sf_close(one);
  });
  if (!sound)
    throw std::runtime_error("cannot read " + file.string() + ": " + sf_strerror(nullptr));
  return {info.samplerate, info.channels, [sound, channels = info.channels] {
            constexpr sf_count_t kPiece = 4096;
            std::vector<float> samples(size_t(kPiece * channels));
            const sf_count_t read = sf_readf_float(sound.get(), samples.data(), kPiece);
            samples.resize(size_t(std::max<sf_count_t>(read, 0) * channels));
            if (samples.empty()) sf_seek(sound.get(), 0, SEEK_SET);
            return samples;
          }};
}

Track::Source Imitated(const std::string& description) {
  constexpr std::string_view kScore = "score ";
  if (description.starts_with(kScore)) return Played(description.substr(kScore.size()));
  return {int(noises::kRate), 1,
          [sound = Imitation(description)]() mutable { return sound.Next(); }};
}

}  // namespace platform::window
