#include "assets/shared/audio.h"

#include <gtest/gtest.h>
#include <sndfile.h>

#include <set>

#include "platform/level.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;
using namespace common;

namespace {

const Names kNone;

TEST(Audio, NeverDoublesALoop) {
  house::Visit hall;
  StopAllEnv();
  for (int times = 0; times < 2; ++times) {
    PlayAudio("env", "wind", true);
    PlayAudio("voc", "hello");
    PlayAudio("sfx", "step", true);
  }
  EXPECT_EQ(GetAudio("env"), Names{"wind"});
  EXPECT_EQ(GetAudio("voc"), (Names{"hello", "hello"}));
  EXPECT_EQ(GetAudio("sfx"), Names{"step"});
  StopAudio("voc", "hello");
  EXPECT_EQ(GetAudio("voc"), kNone);
  EXPECT_EQ(GetAudio("env"), Names{"wind"});
}

TEST(Audio, KeepsWhatTwoRoomsShare) {
  house::Visit hall;
  EnvPlay({"wind", "clock"});
  EnvPlay({"rain", "wind", "rain"});
  EXPECT_EQ(GetAudio("env"), (Names{"wind", "rain"}));
  EnvPlay({});
  EXPECT_EQ(GetAudio("env"), kNone);
}

// A track after the other, each for its own length, also under the options, and a fixed one again
// and again.
TEST(Audio, MusicGoesOn) {
  house::Visit hall;
  std::set<std::string> heard;
  PlayMusEnv();
  for (int track = 0; track < 60; ++track) {
    const Names before = GetAudio("mus_env");
    ASSERT_EQ(before.size(), 1u);
    heard.insert(before[0]);
    level::Pause(track % 2);
    hall.game.Advance(timer::Time("tmr_mus_env") + 0.01);
    EXPECT_NE(GetAudio("mus_env"), before);
  }
  EXPECT_EQ(heard.size(), 7u);

  PlayMusEnv("mus_env/aud_ho_mus_env");
  hall.game.Advance(150);
  EXPECT_EQ(GetAudio("mus_env"), Names{"mus_env/aud_ho_mus_env"});
  StopMusEnv();
  hall.game.Advance(300);
  EXPECT_EQ(GetAudio("mus_env"), kNone);
}

// Neither cut off nor followed by silence.
TEST(Audio, ARecordingIsHeardToItsEnd) {
  const std::string track = "mus_env/aud_ho_mus_env";
  const TemporaryFolder folder;
  folder.Write("audio/" + track + ".wav", "");
  SF_INFO kind = {.samplerate = 1000, .channels = 1, .format = SF_FORMAT_WAV | SF_FORMAT_PCM_U8};
  for (const int seconds : {200, 20}) {
    const std::vector<short> silence(size_t(seconds) * kind.samplerate);
    SNDFILE* const file =
        sf_open((folder.path / ("audio/" + track + ".wav")).c_str(), SFM_WRITE, &kind);
    sf_write_short(file, silence.data(), sf_count_t(silence.size()));
    sf_close(file);
    house::Visit hall({.assets = {"assets", folder.path}});
    PlayMusEnv(track);
    EXPECT_EQ(timer::Time("tmr_mus_env"), seconds);
  }
}

}  // namespace
