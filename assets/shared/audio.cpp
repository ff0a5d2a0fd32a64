#include "assets/shared/audio.h"

#include "assets/shared/common.h"
#include "platform/speaker.h"

// All sounds of the game. Each channel books what it has started: a loop is never started twice,
// the ambience of one room can be exchanged for that of the next, and there is one tune at a time.
namespace common {
namespace {

struct Kind {
  const char* type;
  sound::Channel channel;
};
constexpr Kind kKinds[] = {{"sfx", sound::Sfx},
                           {"env", sound::Env},
                           {"mus", sound::Music},
                           {"mus_env", sound::Music},
                           {"voc", sound::Voice}};

constexpr const char* kPlaylist = "tmr_mus_env";
constexpr int kTracks = 7;
constexpr double kMusicFade = 2.5;

struct Audio {
  std::map<std::string, Names> playing;  // by type, in the order of starting
  int last_track = 0;
};

Names& Playing(const std::string& type) { return modules::State<Audio>().playing[type]; }

bool IsPlaying(const std::string& type, const std::string& path) {
  const Names& playing = Playing(type);
  return std::find(playing.begin(), playing.end(), path) != playing.end();
}

std::string File(const std::string& path) { return "assets/audio/" + path; }

void StopAll(const std::string& type, double fade) {
  for (const std::string& path : std::exchange(Playing(type), {})) sound::Stop(File(path), fade);
}

std::string Track(int number) { return "mus_env/aud_track" + std::to_string(number) + "_mus_env"; }

int DrawTrack() {
  // For whoever composes it.
  if (const int wanted = int(config::Number("music.track", 0)))
    return std::clamp(wanted, 1, kTracks);
  int& last = modules::State<Audio>().last_track;
  int track = last;
  while (track == last) track = CurrentGame().Random(1, kTracks);
  return last = track;
}

}  // namespace

void PlayAudio(const std::string& type, const std::string& path, bool loop, double fade) {
  const auto kind = std::find_if(std::begin(kKinds), std::end(kKinds),
                                 [&](const Kind& one) { return one.type == type; });
  if (kind == std::end(kKinds)) return;
  if (type != "sfx" && loop && IsPlaying(type, path)) return;
  if (type == "mus" || type == "mus_env") StopMusEnv(), StopAllMus();
  if (type == "sfx") Playing(type).clear();
  Playing(type).push_back(path);
  sound::Play(kind->channel, File(path), loop, fade);
}

void StopAudio(const std::string& type, const std::string& path, double fade) {
  std::erase(Playing(type), path);
  sound::Stop(File(path), fade);
}

void EnvPlay(const Names& paths, double fade) {
  for (const std::string& path : Names(Playing("env")))
    if (std::find(paths.begin(), paths.end(), path) == paths.end())
      StopAudio("env", path, kMusicFade);
  for (const std::string& path : paths) PlayAudio("env", path, true, fade);
}

void StopAllEnv() { StopAll("env", 0.5); }
void StopAllMus() { StopAll("mus", kMusicFade); }
void StopAllVoc() { StopAll("voc", 0.5); }

// A recording is heard to its end.
double TrackLength(const std::string& path) {
  if (const double recorded = sound::Length(File(path)).value_or(0); recorded > 0) return recorded;
  constexpr double kLengths[kTracks] = {144, 135, 153, 131, 125, 177, 220};
  int track = 1;
  while (track <= kTracks && path != Track(track)) ++track;
  return kLengths[track <= kTracks ? track - 1 : 0];
}

// A track that is asked for begins again and again; else one follows the other, by chance.
void PlayMusEnv(const std::string& path) {
  if (sound::Missing()) return;
  if (!path.empty()) modules::State<Audio>().last_track = 0;
  const std::string track = path.empty() ? Track(DrawTrack()) : path;
  PlayAudio("mus_env", track, false, kMusicFade);
  // The options hold neither the music nor its clock.
  if (!scene::Exists(kPlaylist)) scene::Create(scene::Timer, kPlaylist, "origin_root");
  RunLater(kPlaylist, TrackLength(track), [path] { PlayMusEnv(path); });
}

void StopMusEnv() {
  timer::Stop(kPlaylist);
  StopAll("mus_env", kMusicFade);
}

Names GetAudio(const std::string& type) { return Playing(type); }

}  // namespace common
