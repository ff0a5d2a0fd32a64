#include <gtest/gtest.h>

#include "platform/platform.h"
#include "platform/scene_tree.h"

namespace platform {
namespace {

using anim::Keys;

class AnimTest : public testing::Test {
 protected:
  AnimTest() { scene::Create(scene::Sprite, "box", "level_layer", {.x = 10, .y = 20}); }
  Fn Note(const std::string& what) {
    return [this, what] { notes_.push_back(what); };
  }

  Game game_{{.strict = true}};
  Names notes_;
};

TEST_F(AnimTest, KeysGiveTheValueAtEachMoment) {
  struct Case {
    const char* what;
    Keys keys;
    std::vector<double> values;  // inside the call, after 0.25 s, 0.5 s, 1 s
  };
  const Case cases[] = {
      {"linear", {{0, 0, 0}, {1, 0, 8}}, {0, 2, 4, 8}},
      {"slow start", {{0, 0, 0}, {1, 1, 16}}, {0, 1, 4, 16}},
      {"slow end", {{0, 0, 0}, {1, 2, 16}}, {0, 7, 12, 16}},
      {"slow start and end", {{0, 0, 0}, {1, 3, 32}}, {0, 5, 16, 32}},
      {"the easing is that of the key ahead", {{0, 1, 0}, {0.5, 0, 4}, {1, 1, 8}}, {0, 2, 4, 8}},
      {"from where it is", {{1, 0, 18}}, {10, 12, 14, 18}},
      {"a jump", {{0, 0, 1}, {0.5, 0, 1}, {0.5, 0, 6}, {1, 0, 8}}, {1, 1, 6, 8}},
      {"one key only", {{0, 0, 5}}, {5, 5, 5, 5}},
  };
  for (const Case& one : cases) {
    scene::Set("box", {.x = 10});
    std::vector<double> values;
    anim::Run("box", anim::X, one.keys);
    for (const double step : {0.0, 0.25, 0.25, 0.5}) {
      game_.Advance(step);
      values.push_back(scene::Get("box").x);
    }
    EXPECT_EQ(values, one.values) << one.what;
  }
}

TEST_F(AnimTest, AMovementCanBeRelativeOrGoRound) {
  anim::Shift("box", anim::Place, {{1, 0, 5, -5}});
  game_.Advance(1);
  EXPECT_EQ(scene::Get("box").x, 15);
  EXPECT_EQ(scene::Get("box").y, 15);
  anim::Loop("box", anim::Alpha, {{0, 0, 0}, {1, 0, 1}});
  game_.Advance(7.25);
  EXPECT_EQ(scene::Get("box").alpha, 0.25);
}

// The last value is that of the key to the last digit, or a test for full opacity would fail.
TEST_F(AnimTest, TheLastValueIsExact) {
  anim::Run("box", anim::Color, {{0, 0, 0.1, 0.7, 0.3}, {0.3, 3, 1, 0.1, 0.7}});
  for (int i = 0; i < 19; ++i) game_.Advance(1.0 / 60);
  EXPECT_EQ(scene::Get("box").r, 1);
  EXPECT_EQ(scene::Get("box").g, 0.1);
  EXPECT_EQ(scene::Get("box").b, 0.7);
}

TEST_F(AnimTest, ANewMovementTakesOverItsPropertiesOnly) {
  anim::Run("box", anim::X, {{1, 0, 100}}, Note("x"));
  anim::Run("box", anim::Place, {{1, 0, 200, 200}}, Note("place"));
  anim::Run("box", anim::Y, {{0, 0, 0}, {2, 0, 2}}, Note("y"));
  anim::Run("box", anim::ScaleX, {{1, 0, 3}}, Note("scale x"));
  anim::Run("box", anim::Scale, {{1, 0, 4}}, Note("scale"));
  game_.Advance(1);
  EXPECT_EQ(scene::Get("box").x, 200);
  EXPECT_EQ(scene::Get("box").y, 1);
  EXPECT_EQ(scene::Get("box").scale_x, 4);
  EXPECT_EQ(notes_, (Names{"place", "scale"}));
  anim::Stop("box", anim::Y);
  game_.Advance(2);
  EXPECT_EQ(scene::Get("box").y, 1);
  EXPECT_EQ(notes_, (Names{"place", "scale"}));
}

TEST_F(AnimTest, APlainWriteDoesNotStopAMovement) {
  anim::Run("box", anim::X, {{0, 0, 0}, {1, 0, 100}}, Note("end"));
  game_.Advance(0.5);
  scene::Set("box", {.x = 700});
  EXPECT_EQ(scene::Get("box").x, 700);
  game_.Advance(0.5);
  EXPECT_EQ(scene::Get("box").x, 100);
  EXPECT_EQ(notes_, Names{"end"});
}

// A handler asks for an end and only then takes the input lock that this end opens.
TEST_F(AnimTest, NoEndComesInsideTheCallThatAsksForIt) {
  anim::Run("box", anim::Alpha, {{0, 0, 1}}, Note("one key"));
  anim::Run("box", anim::X, {}, Note("no keys"));
  anim::Run("gone", anim::X, {{0.5, 0, 1}}, Note("missing"));
  anim::Play("gone", "dance", Note("missing animation"));
  video::Play("gone", Note("missing video"));
  EXPECT_EQ(notes_, Names{});
  game_.Advance(0.0005);
  EXPECT_EQ(notes_, Names{});
  game_.Advance(0.0005);
  EXPECT_EQ(notes_, (Names{"one key", "no keys"}));
  game_.Advance(0.499);
  EXPECT_EQ(notes_, (Names{"one key", "no keys", "missing animation", "missing video", "missing"}));
}

TEST_F(AnimTest, EndsAtOneMomentComeInTheOrderOfStarting) {
  for (const double frame : {3.0, 0.5, 1.0 / 60, 0.0007}) {
    notes_.clear();
    scene::Create(scene::Timer, "clock", "level_layer");
    anim::Run("box", anim::X, {{0.5, 0, 1}}, [&] {
      notes_.push_back("x " + Digits(scene::Get("box").y));  // all values are those of this moment
      anim::Run("box", anim::Z, {{0.5, 0, 1}}, Note("next"));
    });
    timer::Run("clock", 1, Note("clock"));
    anim::Run("box", anim::Y, {{0, 0, 0}, {1, 0, 2}}, Note("y"));
    anim::Run("box", anim::Alpha, {{0.25, 0, 1}}, Note("alpha"));
    for (double passed = 0; passed < 1.1; passed += frame) game_.Advance(frame);
    EXPECT_EQ(notes_, (Names{"alpha", "x 1", "clock", "y", "next"})) << frame;
  }
}

TEST_F(AnimTest, WhatIsOverReportsNothing) {
  anim::Run("box", anim::X, {{1, 0, 1}}, Note("replaced"));
  anim::Run("box", anim::X, {{1, 0, 2}}, Note("stopped"));
  anim::Stop("box", anim::X);
  anim::Play("box", "dance", Note("deleted"));
  anim::Run("box", anim::Y, {{0.5, 0, 2}}, [] { scene::Delete("box"); });
  game_.Advance(5);
  EXPECT_EQ(notes_, Names{});
}

TEST_F(AnimTest, ATesterNeedNotWait) {
  debug::TestMode(1, 5);
  scene::Create(scene::Timer, "clock", "level_layer");
  anim::Run("box", anim::X, {{1, 0, 1}}, Note("movement"));
  anim::Play("box", "dance", Note("film"));
  timer::Run("clock", 0.3, Note("timer"));
  game_.Advance(0.2);
  EXPECT_EQ(notes_, (Names{"movement", "film"}));
  debug::TestMode(0);
  anim::Run("box", anim::X, {{1, 0, 1}}, Note("movement"));
  game_.Advance(0.9);
  EXPECT_EQ(notes_, (Names{"movement", "film", "timer"}));
}

class FilmTest : public AnimTest {
 protected:
  // An animation of 60 pictures; its tag "short" has 15.
  FilmTest() : dance_(Make()) {}

  static const scene::State& Make() {
    scene::Create(scene::Animation, "anm_room_dance", "level_layer");
    scene::SetReel(*scene::Find("anm_room_dance"), {.length = 2, .tags = {{"short", 0.5}}});
    return scene::Get("anm_room_dance");
  }

  const scene::State& dance_;
};

TEST_F(FilmTest, PlaysOnceAtThirtyPicturesASecond) {
  anim::Play("anm_room_dance", "dance", Note("replaced"));
  game_.Advance(1);
  EXPECT_EQ(dance_.frame, 30);
  anim::Play("anm_room_dance", "short", Note("end"));
  EXPECT_EQ(dance_.frame, 0);
  game_.Advance(0.49);
  EXPECT_TRUE(dance_.playing);
  game_.Advance(2);
  EXPECT_EQ(dance_.frame, 14);
  EXPECT_FALSE(dance_.playing);
  EXPECT_EQ(notes_, Names{"end"});
}

TEST_F(FilmTest, AFrameIsShownWithoutPlaying) {
  anim::Play("anm_room_dance", "dance", Note("end"));
  scene::Set("anm_room_dance", {.frame = 500});
  EXPECT_EQ(dance_.frame, 59);
  game_.Advance(5);
  EXPECT_EQ(dance_.frame, 59);
  EXPECT_EQ(notes_, Names{});
}

TEST_F(FilmTest, PropertiesStartExchangeAndStop) {
  scene::Set("anm_room_dance", {.playing = true, .loop = true});
  game_.Advance(2.5);
  EXPECT_EQ(dance_.frame, 15);
  scene::Set("anm_room_dance", {.tag = "short"});
  EXPECT_EQ(dance_.frame, 0);
  game_.Advance(0.6);
  EXPECT_EQ(dance_.frame, 3);
  scene::Set("anm_room_dance", {.playing = false});
  game_.Advance(1);
  EXPECT_EQ(dance_.frame, 3);
  scene::Set("anm_room_dance", {.playing = true, .loop = false});
  game_.Advance(0.1);
  EXPECT_EQ(dance_.frame, 6);
  game_.Advance(1);
  EXPECT_EQ(dance_.frame, 14);
  EXPECT_FALSE(dance_.playing);
}

TEST_F(FilmTest, KnowsItsNamedAnimations) {
  EXPECT_TRUE(anim::Has("anm_room_dance", "short"));
  EXPECT_TRUE(anim::Has("anm_room_dance", "dance"));
  EXPECT_FALSE(anim::Has("anm_room_dance", "ance"));
  EXPECT_FALSE(anim::Has("anm_room_dance", "long"));
  EXPECT_FALSE(anim::Has("gone", "dance"));
}

TEST_F(FilmTest, AVideoSendsItsSubtitles) {
  scene::Create(scene::Video, "vid_talk", "level_layer");
  scene::SetReel(*scene::Find("vid_talk"),
                 {.length = 2, .subtitles = {{0, "str_a"}, {0.5, "str_b"}, {1.5, ""}}});
  bus::Subscribe("subtitle_message", [this](const Value& record) {
    notes_.push_back(record["show"].dump() + " " + record["text_id"].get<std::string>());
  });
  video::Play("vid_talk", Note("end"));
  game_.Advance(0.25);
  EXPECT_EQ(notes_, Names{"1 str_a"});
  video::Pause("vid_talk", true);
  game_.Advance(10);
  video::Pause("vid_talk", false);
  game_.Advance(2);
  EXPECT_EQ(notes_, (Names{"1 str_a", "1 str_b", "0 ", "end"}));
}

}  // namespace
}  // namespace platform
