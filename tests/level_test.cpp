#include <gtest/gtest.h>

#include "platform/platform.h"

namespace platform {
namespace {

const char kCommon[] = "assets/shared/mod_common";

struct Notes {
  int number = 0;
};

// A game of two levels, "first" and "second", whose common.Start does what a test says.
class Level : public testing::Test {
 protected:
  struct Common : modules::Module {};

  Level() {
    modules::Offer(kCommon, "common", [this] {
      auto common = std::make_unique<Common>();
      common->ops["Start"] = [this](const Value& arguments) {
        starts.push_back(arguments);
        if (start) start();
      };
      return common;
    });
    game.Start();
  }

  void Switch(const std::string& level) {
    level::Switch(kCommon, "common.Start('" + level + "');");
    game.Advance(0);
  }

  Game game{{.strict = true}};
  std::vector<Value> starts;
  Fn start;
};

TEST_F(Level, TheHandlerThatAsksGoesOnInTheOldLevel) {
  scene::Create(scene::Group, "door", "level_layer", {.hit = Rect{0, 0, 9, 9}});
  modules::State<Notes>().number = 7;
  scene::Set("door", {.press = [&] {
               level::Switch(kCommon, "common.Start('first');");
               level::Switch(kCommon, "common.Start('menu','game');");
               EXPECT_TRUE(scene::Exists("door"));
               EXPECT_EQ(modules::State<Notes>().number, 7);
             }});
  ASSERT_TRUE(game.Click("door"));
  EXPECT_FALSE(scene::Exists("door"));
  EXPECT_EQ(modules::State<Notes>().number, 0);
  EXPECT_EQ(starts, (std::vector<Value>{Value::array(), {"menu", "game"}}));
}

TEST_F(Level, NothingOfTheOldLevelReportsInTheNewOne) {
  std::string heard;
  const auto note = [&](const std::string& what) { return [&heard, what] { heard += what; }; };
  scene::Create(scene::Timer, "clock", "level_layer");
  scene::Create(scene::Sprite, "lamp", "level_layer");
  timer::Run("clock", 1, note("timer "));
  anim::Run("lamp", anim::Alpha, {{1, 0, 0}}, note("movement "));
  sound::Play(sound::Sfx, "assets/audio/bell", false, 0, note("sound "));
  bus::Subscribe("news", [&](const Value&) { heard += "level "; });
  bus::Subscribe(
      "news", [&](const Value&) { heard += "run "; }, bus::Run);
  level::Pause(true);
  Switch("second");
  game.Advance(5);
  bus::Send("news");
  EXPECT_EQ(heard, "run ");

  scene::Create(scene::Sprite, "lamp", "level_layer");
  anim::Run("lamp", anim::Alpha, {{1, 0, 0}});
  game.Advance(1);
  EXPECT_EQ(scene::Get("lamp").alpha, 0) << "the pause of the old level still holds";
}

TEST_F(Level, IsLoadingUntilItsStartHasRun) {
  const auto loading = [] { return bus::Request("level_loading_request"); };
  EXPECT_EQ(loading(), (Value{{"loading", 0}}));
  start = [&] { EXPECT_EQ(loading(), (Value{{"loading", 1}})); };
  Switch("second");
  EXPECT_EQ(loading(), (Value{{"loading", 0}}));
}

TEST_F(Level, AStartMayAskForTheNextLevel) {
  start = [&] {
    if (starts.back() == Value{"missing"}) level::Switch(kCommon, "common.Start('menu');");
  };
  Switch("missing");
  EXPECT_EQ(starts.back(), Value{"menu"});
}

TEST_F(Level, OnlyTheTwoKnownTriggersAreTaken) {
  for (const Name trigger :
       {"", "common.Start();", "common.Quit('first');", "common.Start('a');common.Start('b');",
        "common.Start('a','b','c');"}) {
    EXPECT_THROW(level::Switch(kCommon, trigger), std::invalid_argument) << trigger;
  }
  game.Advance(0);
  EXPECT_EQ(starts.size(), 1U);
}

TEST_F(Level, QuittingLetsTheHandlerEndAndTellsTheGameOnce) {
  int closings = 0;
  bus::Subscribe(
      "closing_message", [&](const Value&) { ++closings; }, bus::Run);
  scene::Create(scene::Group, "door", "level_layer", {.hit = Rect{0, 0, 9, 9}});
  scene::Set("door", {.press = [&] {
               level::Quit();
               EXPECT_TRUE(game.Running());
             }});
  ASSERT_TRUE(game.Click("door"));
  EXPECT_FALSE(game.Running());
  game.Close();
  EXPECT_EQ(closings, 1);
}

struct Named : modules::Module {
  explicit Named(int number) : number(number) {}
  int number;
};

TEST_F(Level, LoadingANameAgainReplacesTheModule) {
  int made = 0;
  for (const Name path : {"assets/interface/plain", "assets/interface/fancy"}) {
    modules::Offer(path, "skin", [&] { return std::make_unique<Named>(++made); });
  }
  modules::Load("assets/interface/plain");
  const Named* const plain = modules::As<Named>("skin");
  modules::Load("assets/interface/fancy");
  EXPECT_EQ(modules::As<Named>("skin")->number, 2);
  EXPECT_EQ(plain->number, 1) << "handlers of the old one may still hang on objects";
  EXPECT_EQ(modules::As<Common>("skin"), nullptr);
  modules::Load("assets/interface/nobody_offers_this");
  EXPECT_EQ(modules::Find("nobody_offers_this"), nullptr);
}

TEST_F(Level, OperationsAreCalledByNameAndMayExchangeThemselves) {
  modules::Module& room = modules::Define("rm_menu");
  room.ops["Open"] = [&](const Value& arguments) {
    room.ops["Open"] = [] { return Value("own"); };
    return modules::At(arguments, 1);
  };
  EXPECT_EQ(modules::Call("rm_menu", "Open", "a", 2), 2);
  EXPECT_EQ(modules::Call("rm_menu", "Open"), "own");
  EXPECT_EQ(modules::Call("rm_menu", "Close"), nullptr);
  EXPECT_EQ(modules::Call("rm_nowhere", "Open"), nullptr);
  EXPECT_EQ(modules::At(Value::array({1}), 1), nullptr);
}

}  // namespace
}  // namespace platform
