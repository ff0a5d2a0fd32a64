#include "platform/sound.h"

#include <algorithm>

#include "platform/config.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "platform/sound_length.h"
#include "platform/speaker.h"

namespace platform::sound {
namespace {

constexpr double kMissing = 1;  // seconds that a sound without a file lasts

Speaker* speaker = nullptr;  // as long as the program runs

struct Sound {
  int number;
  Channel channel;
  std::string name;
  bool audible;
  bool loop;
  Fn end;
  bool paused = false;
  double left;             // seconds, when it last began to run
  engine::Time since = 0;  // that moment
  int call = 0;            // of its end; 0 while it stands still or loops
};

struct File {
  files::Path path;
  double length = kMissing;
};

struct Fields {
  std::vector<Sound> sounds;
  std::map<std::string, File, std::less<>> files;
  int last_number = 0;
  bool all_paused = false;
};

Fields& Own() { return engine::Own<Fields>(); }

const File& Find(const std::string& name) {
  auto& files = Own().files;
  if (const auto known = files.find(name); known != files.end()) return known->second;
  File found;
  for (const Name ending : {".ogg", ".wav"}) {
    if (found.path.empty()) found.path = files::Asset(name, ending);
  }
  if (found.path.empty()) {
    log::Line("sound: no file " + name);
  } else {
    found.length = Length(found.path).value_or(kMissing);
  }
  return files.emplace(name, found).first->second;
}

double Volume(Channel channel) {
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

void End(int number) {
  auto& sounds = Own().sounds;
  const auto over = std::ranges::find(sounds, number, &Sound::number);
  if (over == sounds.end()) return;
  const Fn end = std::move(over->end);
  sounds.erase(over);
  if (end) engine::Run("sound", end);
}

// Lets its time run on or stand still, as the pauses have it now.
void Update(Sound& sound) {
  const bool runs = !sound.paused && !Own().all_paused;
  if (sound.audible) speaker->Pause(sound.number, !runs);
  if (sound.loop || runs == (sound.call != 0)) return;
  if (runs) {
    sound.since = engine::Now();
    sound.call = engine::After(sound.left, [number = sound.number] { End(number); });
  } else {
    engine::Cancel(sound.call);
    sound.call = 0;
    sound.left -= static_cast<double>(engine::Now() - sound.since) / 1e6;
  }
}

void Silence(const Sound& sound, double fade_out) {
  if (sound.call) engine::Cancel(sound.call);
  if (sound.audible) speaker->Stop(sound.number, fade_out);
}

}  // namespace

void Play(Channel channel, Name file, bool loop, double fade_in, Fn end) {
  Fields& own = Own();
  const std::string name(file);
  const File& found = Find(name);
  const bool audible = speaker && !speaker->Missing() && !found.path.empty();
  own.sounds.push_back({.number = ++own.last_number,
                        .channel = channel,
                        .name = name,
                        .audible = audible,
                        .loop = loop,
                        .end = std::move(end),
                        .left = found.length});
  if (audible) {
    speaker->Volume(own.last_number, Volume(channel));
    speaker->Play(own.last_number, found.path, loop, fade_in);
  }
  Update(own.sounds.back());
}

void Stop(Name file, double fade_out) {
  std::erase_if(Own().sounds, [&](const Sound& sound) {
    if (sound.name != file) return false;
    Silence(sound, fade_out);
    return true;
  });
}

void Pause(Name file, bool on) {
  for (Sound& sound : Own().sounds) {
    if (sound.name != file) continue;
    sound.paused = on;
    Update(sound);
  }
}

void PauseAll(bool on) {
  Own().all_paused = on;
  std::ranges::for_each(Own().sounds, Update);
}

bool AllPaused() { return Own().all_paused; }

bool Missing() { return speaker ? speaker->Missing() : config::Number("sound.missing", 0) == 1; }

bool Playing(Name path) {
  const std::string end = "/" + std::string(path);
  return std::ranges::any_of(Own().sounds,
                             [&](const Sound& one) { return ("/" + one.name).ends_with(end); });
}

void Connect(Speaker* connected) { speaker = connected; }

}  // namespace platform::sound

namespace platform::engine {

void VolumesChanged() {
  for (const sound::Sound& sound : sound::Own().sounds) {
    if (sound.audible) sound::speaker->Volume(sound.number, sound::Volume(sound.channel));
  }
}

void EndSounds() {
  for (const sound::Sound& sound : sound::Own().sounds) sound::Silence(sound, 0);
  sound::Own().sounds.clear();
  sound::Own().all_paused = false;
}

}  // namespace platform::engine
