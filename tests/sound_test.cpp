#include <gtest/gtest.h>
#include <sndfile.h>

#include "platform/owned.h"
#include "platform/platform.h"
#include "platform/speaker.h"
#include "tests/folder.h"

namespace platform {
namespace {

void WriteSilence(const std::filesystem::path& file, int format, int seconds) {
  constexpr int kRate = 8000;
  SF_INFO sound = {.samplerate = kRate, .channels = 1, .format = format};
  const Owned<SNDFILE, sf_close> written(sf_open(file.c_str(), SFM_WRITE, &sound));
  const std::vector<float> silence(size_t(seconds) * kRate);
  sf_write_float(written.get(), silence.data(), sf_count_t(silence.size()));
}

class Sound : public testing::Test {
 protected:
  Fn Note(const std::string& name) {
    return [this, name] { ended += name; };
  }
  // What ended in these seconds.
  std::string In(double seconds) {
    ended.clear();
    game.Advance(seconds);
    return ended;
  }

  TemporaryFolder folder;
  Game game{{.assets = {folder.path}, .strict = true}};
  std::string ended;
};

TEST_F(Sound, EndsAfterTheLengthOfItsFile) {
  WriteSilence(folder.path / "two.wav", SF_FORMAT_WAV | SF_FORMAT_PCM_16, 2);
  WriteSilence(folder.path / "three.ogg", SF_FORMAT_OGG | SF_FORMAT_VORBIS, 3);
  folder.Write("broken.ogg", "OggS\x01vorbis");
  sound::Play(sound::Sfx, "assets/two", false, 0, Note("two"));
  sound::Play(sound::Sfx, "assets/three", false, 0, Note("three"));
  sound::Play(sound::Sfx, "assets/broken", false, 0, Note("broken"));
  sound::Play(sound::Sfx, "assets/missing", false, 0, Note("missing"));
  sound::Play(sound::Sfx, "assets/missing", true, 0, Note("loop"));
  EXPECT_TRUE(sound::Playing("three.ogg"));
  EXPECT_FALSE(sound::Playing("missing.ogg"));
  EXPECT_EQ(In(0.99), "");
  EXPECT_EQ(In(0.01), "brokenmissing");
  EXPECT_EQ(In(1), "two");
  EXPECT_EQ(In(1), "three");
  EXPECT_EQ(In(100), "");
  EXPECT_TRUE(sound::Playing("assets/missing"));
}

TEST_F(Sound, StopEndsAllThatPlayTheFileNowAndNotTheNext) {
  sound::Play(sound::Sfx, "theme", false, 0, Note("a"));
  sound::Play(sound::Sfx, "theme", false, 0, Note("b"));
  sound::Stop("theme", 5);
  EXPECT_FALSE(sound::Playing("theme"));
  sound::Play(sound::Sfx, "theme", false, 0, Note("c"));
  EXPECT_EQ(In(2), "c");
}

TEST_F(Sound, PausesHoldTheEnd) {
  sound::Play(sound::Voice, "voice", false, 0, Note("voice"));
  In(0.4);
  sound::Pause("voice", true);
  sound::Pause("voice", true);
  sound::PauseAll(true);
  sound::Play(sound::Sfx, "later", false, 0, Note("later"));
  EXPECT_EQ(In(9), "");
  sound::PauseAll(false);
  EXPECT_EQ(In(9), "later");
  sound::Pause("voice", false);
  EXPECT_EQ(In(0.59), "");
  EXPECT_EQ(In(0.01), "voice");
}

TEST_F(Sound, AnEndMayStartTheSameSoundAgain) {
  Fn again = [&] {
    ended += ".";
    sound::Play(sound::Sfx, "drip", false, 0, again);
  };
  sound::Play(sound::Sfx, "drip", false, 0, again);
  EXPECT_EQ(In(3), "...");
}

// Writes down what a loudspeaker is asked for.
struct Listener : sound::Speaker {
  Listener() { sound::Connect(this); }
  ~Listener() override { sound::Connect(nullptr); }
  bool Missing() const override { return false; }
  void Play(int, const std::filesystem::path& file, bool, double) override {
    heard += file.filename().string() + " ";
  }
  void Imitate(int, const std::string& imitation, bool loop, double) override {
    heard += imitation + (loop ? "... " : " ");
  }
  void Volume(int, double volume) override { loud = volume; }
  void Pause(int, bool) override {}
  void Stop(int, double) override { heard += "| "; }
  std::string heard;
  double loud = 0;  // of the sound that was set last
};

TEST_F(Sound, CanBeMutedWhateverTheVolumes) {
  Listener listener;
  folder.Write("bell.wav", "");
  settings::Set({.sfx = 0.5});
  sound::Play(sound::Sfx, "assets/bell", true);
  EXPECT_EQ(listener.loud, 0.5);
  sound::Mute(true);
  EXPECT_EQ(listener.loud, 0);
  listener.loud = 1;
  sound::Play(sound::Sfx, "assets/bell");
  EXPECT_EQ(listener.loud, 0);
  sound::Mute(false);
  EXPECT_EQ(listener.loud, 0.5);
  sound::Stop("assets/bell");
}

TEST_F(Sound, IsImitatedUntilItIsRecorded) {
  Listener listener;
  sound::Use([](sound::Channel channel, Name file) {
    return channel == sound::Voice ? "" : "like " + std::string(file);
  });
  folder.Write("bell.wav", "");
  sound::Play(sound::Sfx, "assets/bell");
  sound::Play(sound::Sfx, "drip");
  sound::Play(sound::Voice, "hello");
  sound::Play(sound::Music, "theme");
  EXPECT_EQ(listener.heard, "bell.wav like drip like theme... ");
  listener.heard.clear();
  game.Advance(250);  // a tune goes on until its time is over
  EXPECT_EQ(listener.heard, "| | ");

  listener.heard.clear();
  sound::Play(sound::Sfx, "drip");
  game.Advance(5);  // it may still be heard
  sound::Stop("drip");
  EXPECT_EQ(listener.heard, "like drip | ");
  sound::Use({});
}

}  // namespace
}  // namespace platform
