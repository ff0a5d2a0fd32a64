#include <gtest/gtest.h>

#include "assets/offer.h"
#include "platform/play/play.h"
#include "platform/speaker.h"

using namespace platform;

namespace {

// Hears what is said, and by what voice: "say 118 1 0.9".
struct Ear : sound::Speaker {
  Ear() { sound::Connect(this); }
  ~Ear() override { sound::Connect(nullptr); }
  bool Missing() const override { return false; }
  void Play(int, const std::filesystem::path&, bool, double) override {}
  void Imitate(int, const std::string& imitation, bool, double) override {
    for (size_t at = 0; (at = imitation.find("say ", at)) != imitation.npos; ++at)
      voices.push_back(imitation.substr(at, 10));
  }
  void Volume(int, double) override {}
  void Pause(int, bool) override {}
  void Stop(int, double) override {}
  Names voices;
};

// A film has a voice for each of its lines. Then James has two, and Brown the last one.
TEST(Voices, BelongToWhoeverSpeaks) {
  Ear ear;
  play::Player player({}, OfferGame);
  player.Do("begin level1");
  player.Do("until done see_intro_1");
  EXPECT_EQ(ear.voices.size(), 2u);
  ear.voices.clear();
  player.Do("press obj_qvoffice_clk_james_and_brown_focus");
  for (int line = 0; line < 3; ++line) player.Do("press obj_int_dialog_character_input");
  ASSERT_EQ(ear.voices.size(), 3u);
  EXPECT_EQ(ear.voices[0], ear.voices[1]);
  EXPECT_NE(ear.voices[1], ear.voices[2]);
}

}  // namespace
