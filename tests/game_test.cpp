#include <gtest/gtest.h>

#include <limits>

#include "platform/platform.h"

namespace platform {
namespace {

TEST(Digits, AreWhatAPlayerReads) {
  const std::pair<double, const char*> cases[] = {{1, "1"},
                                                  {0, "0"},
                                                  {-0.0, "0"},
                                                  {-3, "-3"},
                                                  {0.5, "0.5"},
                                                  {0.1 + 0.2, "0.3"},
                                                  {-2.25, "-2.25"},
                                                  {1000000, "1000000"},
                                                  {1e15, "1000000000000000"},
                                                  {1.0 / 3, "0.333333"},
                                                  {-1e-9, "0"}};
  for (const auto& [number, text] : cases) EXPECT_EQ(Digits(number), text);
}

TEST(Names, OnePairOfBracesTooManyChangesNothing) {
  const struct { Names finished_by; } place = {{{"get_log", "get_ladle"}}};
  EXPECT_EQ(place.finished_by, (Names{"get_log", "get_ladle"}));
}

TEST(Chance, IsTheSameForTheSameSeed) {
  const auto draw = [](unsigned seed) {
    Game game({.seed = seed});
    std::vector<double> drawn;
    for (int i = 0; i < 100; ++i) {
      const int whole = game.Random(3, 5);
      const double part = game.Random();
      EXPECT_TRUE(whole >= 3 && whole <= 5 && part >= 0 && part < 1);
      drawn.push_back(whole + part);
    }
    return drawn;
  };
  EXPECT_EQ(draw(7), draw(7));
  EXPECT_NE(draw(7), draw(8));
}

class FailureTest : public testing::Test {
 protected:
  static void Prepare() {
    scene::Create(scene::Timer, "tmr", "level_layer");
    timer::Run("tmr", 1, [] { throw std::runtime_error("no such card"); });
  }
};

TEST_F(FailureTest, IsReportedAndTheGameGoesOn) {
  Game game;
  Prepare();
  int later = 0;
  std::vector<Value> reports;
  scene::Create(scene::Timer, "tmr_2", "level_layer");
  timer::Run("tmr_2", 1, [&] { ++later; });
  bus::Subscribe("script_error_message", [&](const Value& record) {
    reports.push_back(record);
    throw std::runtime_error("and another one");  // while one is handled
  });
  game.Advance(1);
  EXPECT_EQ(later, 1);
  ASSERT_EQ(reports.size(), 1);
  EXPECT_EQ(reports[0]["what"], "no such card");
  EXPECT_EQ(reports[0]["where"], "tmr");
}

TEST_F(FailureTest, ComesOutOfAStrictGame) {
  Game game({.strict = true});
  Prepare();
  EXPECT_THROW(game.Advance(1), std::runtime_error);
  EXPECT_NO_THROW(game.Advance(1));
}

TEST(Handlers, MayExchangeThemselvesAndDeleteTheirObject) {
  Game game({.strict = true});
  const std::string long_text(100, 'x');
  size_t seen = 0;
  scene::Create(scene::Group, "button", "level_layer",
                {.x = 50, .y = 50, .hit = Rect{-5, -5, 10, 10}});
  scene::Set("button", {.press = [&seen, long_text] {
               scene::Set("button", {.press = nullptr});
               scene::Delete("button");
               seen = long_text.size();
             }});
  EXPECT_TRUE(game.Click("button"));
  EXPECT_EQ(seen, 100);
  EXPECT_FALSE(game.Click("button"));
}

TEST(Closing, IsToldOnceAndEndsTheGame) {
  Game game({.strict = true});
  int told = 0;
  bus::Subscribe("closing_message", [&](const Value&) {
    ++told;
    level::Quit();
  });
  scene::Create(scene::Timer, "tmr", "level_layer");
  timer::Run("tmr", 1, [&] {
    level::Quit();
    EXPECT_TRUE(game.Running());  // the handler runs to its end
    timer::Start("tmr");
  });
  game.Advance(10);
  EXPECT_FALSE(game.Running());
  game.Close();
  EXPECT_EQ(told, 1);
}

TEST(Stage, TellsOfANewWidth) {
  Game game({.strict = true});
  int told = 0;
  bus::Subscribe("texture_update_message", [&](const Value&) { ++told; });
  game.Resize(1366);
  game.Resize(5000);
  EXPECT_EQ(told, 1);
  EXPECT_EQ(device::Width(), 1366);
}

}  // namespace
}  // namespace platform
