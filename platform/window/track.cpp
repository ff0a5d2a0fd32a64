#include "platform/window/track.h"

#include <SDL_mixer.h>
#include <sndfile.h>

#include <algorithm>
#include <stdexcept>

#include "platform/window/orchestra.h"
#include "platform/window/tones.h"

namespace platform::window {
namespace {

SDL_AudioStream* Converter(int rate, int channels) {
  int to_rate = 0, to_channels = 0;
  Uint16 format = 0;
  Mix_QuerySpec(&to_rate, &format, &to_channels);
  return SDL_NewAudioStream(AUDIO_F32SYS, Uint8(channels), rate, format, Uint8(to_channels),
                            to_rate);
}

}  // namespace

Track::Track(Source source, bool loop)
    : source_(std::move(source)),
      loop_(loop),
      converted_(Converter(source_.rate, source_.channels), SDL_FreeAudioStream) {
  if (!converted_) throw std::runtime_error(SDL_GetError());
}

void Track::Fill(Uint8* to, int bytes) {
  bool silent = false;  // twice nothing: there is nothing in it at all
  while (!ended_ && SDL_AudioStreamAvailable(converted_.get()) < bytes) {
    const std::vector<float> samples = source_.next();
    ended_ = samples.empty() && (!loop_ || silent);
    silent = samples.empty();
    if (ended_)
      SDL_AudioStreamFlush(converted_.get());
    else
      SDL_AudioStreamPut(converted_.get(), samples.data(), int(samples.size() * sizeof(float)));
  }
  const int filled = std::max(SDL_AudioStreamGet(converted_.get(), to, bytes), 0);
  std::fill(to + filled, to + bytes, 0);
  over_ = ended_ && filled < bytes;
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
  constexpr Name kScore = "score ";
  if (description.starts_with(kScore)) {
    const size_t end = description.find(',');
    if (const auto played = Played(description.substr(kScore.size(), end - kScore.size())))
      return *played;
    return Imitated(end == description.npos ? "" : description.substr(end + 1));
  }
  return {Tones::kRate, 1, [tones = Tones(description)]() mutable { return tones.Next(); }};
}

}  // namespace platform::window
