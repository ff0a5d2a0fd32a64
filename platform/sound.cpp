#include "platform/sound.h"

#include <sndfile.h>

#include "platform/config.h"
#include "platform/course.h"
#include "platform/files.h"
#include "platform/log.h"
#include "platform/owned.h"
#include "platform/settings.h"
#include "platform/speaker.h"

namespace platform::sound {
namespace {

constexpr double kMissing = 1, kMissingTune = 240;  // seconds that a sound without a file lasts
constexpr double kFade = 0.5;
constexpr double kImitated = 60;  // as long as any imitation, for those whose end nobody waits for

Speaker* speaker = nullptr;  // as long as the program runs

struct File {
  files::Path path;
  std::optional<double> length;
};

struct Mixer {
  std::map<std::string, File, std::less<>> files;
  Imitations imitations;
  bool all_paused = false, muted = false;
};

// Read from the file itself, so that sounds end at the same moment with and without a loudspeaker.
std::optional<double> Measured(const files::Path& file) {
  SF_INFO sound = {};
  const Owned<SNDFILE, sf_close> opened(sf_open(file.c_str(), SFM_READ, &sound));
  if (!opened) return {};
  return double(sound.frames) / sound.samplerate;
}

const File& Find(const std::string& name) {
  auto& files = engine::Own<Mixer>().files;
  if (const auto known = files.find(name); known != files.end()) return known->second;
  File found;
  for (const Name ending : {".ogg", ".wav"}) {
    if (found.path.empty()) found.path = files::Asset(name, ending);
  }
  if (!found.path.empty()) {
    found.length = Measured(found.path);
  } else if (!engine::Own<Mixer>().imitations) {  // nothing stands in for it
    log::Line("sound: no file " + name);
  }
  return files.emplace(name, found).first->second;
}

double LengthOf(const File& file, Channel channel) {
  return file.length.value_or(file.path.empty() && channel == Music ? kMissingTune : kMissing);
}

double Volume(Channel channel) {
  if (engine::Own<Mixer>().muted) return 0;
  const auto& now = settings::Get();
  switch (channel) {
    case Sfx:
      return now.sfx;
    case Env:
      return now.env;
    case Music:
      return now.soundtrack;
    case Voice:
      return now.voice;
  }
  return 1;
}

// The loudspeaker knows it by its number.
class Sound final : public engine::Course {
 public:
  Sound(Channel channel, Name name, const File& file, bool loop, Fn end)
      : Course(nullptr, engine::Stands::Never, engine::Micro(LengthOf(file, channel)),
               std::move(end)),
        name(name),
        channel_(channel),
        loop_(loop) {
    outlasts_level = true;  // EndSounds stops it, since the loudspeaker must hear of it
    if (!speaker || speaker->Missing()) return;
    if (file.path.empty() && engine::Own<Mixer>().imitations)
      imitation_ = engine::Own<Mixer>().imitations(channel, name);
    audible_ = !file.path.empty() || !imitation_.empty();
    if (!imitation_.empty() && !this->end && channel != Music) length = engine::Micro(kImitated);
  }

  engine::Time Due() const override { return loop_ ? engine::kNever : length; }

  void Start(const File& file, double fade_in) {
    UpdateVolume();
    if (!imitation_.empty())
      speaker->Imitate(number, imitation_, loop_ || channel_ == Music, fade_in);
    else if (audible_)
      speaker->Play(number, file.path, loop_, fade_in);
    UpdatePause();
  }
  void Report() override {
    if (!imitation_.empty()) speaker->Stop(number, kFade);  // a tune begins again and again
    Finish();
  }
  void Stop(double fade_out) {
    Drop();
    if (audible_) speaker->Stop(number, fade_out);
  }
  void UpdateVolume() const {
    if (audible_) speaker->Volume(number, Volume(channel_));
  }
  void UpdatePause() {
    held = paused || engine::Own<Mixer>().all_paused;
    if (audible_) speaker->Pause(number, held);
  }

  const std::string name;
  bool paused = false;

 private:
  const Channel channel_;
  const bool loop_;
  std::string imitation_;
  bool audible_ = false;
};

}  // namespace

void Play(Channel channel, Name name, bool loop, double fade_in, Fn end) {
  const File& file = Find(std::string(name));
  auto fresh = std::make_unique<Sound>(channel, name, file, loop, std::move(end));
  Sound& sound = *fresh;
  engine::Begin(std::move(fresh));
  sound.Start(file, fade_in);
}

void Stop(Name name, double fade_out) {
  engine::ForEach<Sound>([&](Sound& sound) {
    if (sound.name == name) sound.Stop(fade_out);
  });
}

void Pause(Name name, bool on) {
  engine::ForEach<Sound>([&](Sound& sound) {
    if (sound.name != name) return;
    sound.paused = on;
    sound.UpdatePause();
  });
}

void PauseAll(bool on) {
  engine::Own<Mixer>().all_paused = on;
  engine::ForEach<Sound>([](Sound& sound) { sound.UpdatePause(); });
}

bool AllPaused() { return engine::Own<Mixer>().all_paused; }

void Mute(bool on) {
  engine::Own<Mixer>().muted = on;
  engine::VolumesChanged();
}

bool Muted() { return engine::Own<Mixer>().muted; }

bool Missing() { return speaker ? speaker->Missing() : config::Number("sound.missing", 0) == 1; }

std::optional<double> Length(Name name) { return Find(std::string(name)).length; }

bool Playing(Name path) {
  const std::string end = "/" + std::string(path);
  bool playing = false;
  engine::ForEach<Sound>([&](const Sound& sound) {
    if (speaker && speaker->IsOver(sound.number)) return;
    playing |= ("/" + sound.name).ends_with(end) || Find(sound.name).path.native().ends_with(end);
  });
  return playing;
}

void Connect(Speaker* connected) { speaker = connected; }

void Use(Imitations imitations) { engine::Own<Mixer>().imitations = std::move(imitations); }

}  // namespace platform::sound

namespace platform::engine {

void VolumesChanged() {
  ForEach<sound::Sound>([](const sound::Sound& sound) { sound.UpdateVolume(); });
}

void EndSounds() {
  ForEach<sound::Sound>([](sound::Sound& sound) { sound.Stop(sound::kFade); });
  Own<sound::Mixer>().all_paused = false;
}

}  // namespace platform::engine
