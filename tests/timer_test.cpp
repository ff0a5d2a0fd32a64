#include <gtest/gtest.h>

#include "platform/platform.h"

namespace platform {
namespace {

class TimerTest : public testing::Test {
 protected:
  TimerTest() { scene::Create(scene::Timer, "tmr", "level_layer"); }
  Fn Count() {
    return [this] { ++ends_; };
  }

  Game game_{{.strict = true}};
  int ends_ = 0;
};

TEST_F(TimerTest, CountsDownOnce) {
  timer::Run("tmr", 2, Count());
  game_.Advance(0.5);
  EXPECT_EQ(timer::Time("tmr"), 1.5);
  EXPECT_TRUE(timer::Running("tmr"));
  timer::Pause("tmr", true);
  game_.Advance(10);
  EXPECT_EQ(timer::Time("tmr"), 1.5);
  EXPECT_TRUE(timer::Running("tmr"));
  timer::Pause("tmr", false);
  game_.Advance(10);
  EXPECT_EQ(ends_, 1);
  EXPECT_EQ(timer::Time("tmr"), 0);
  EXPECT_FALSE(timer::Running("tmr"));

  timer::Start("tmr");  // with the whole time and the same end
  game_.Advance(1.9);
  EXPECT_EQ(ends_, 1);
  timer::Stop("tmr");
  EXPECT_EQ(timer::Time("tmr"), 0);
  game_.Advance(10);
  EXPECT_EQ(ends_, 1);
}

TEST_F(TimerTest, TimeAndEndCanBeExchanged) {
  int others = 0;
  timer::Run("tmr", 2, Count());
  game_.Advance(1);
  timer::Set("tmr", 5);
  timer::OnEnd("tmr", [&] { ++others; });
  game_.Advance(4.9);
  EXPECT_EQ(others, 0);
  game_.Advance(0.1);
  EXPECT_EQ(others, 1);
  EXPECT_EQ(ends_, 0);
  timer::Set("tmr", 1);  // does not start it
  game_.Advance(5);
  EXPECT_EQ(others, 1);
  timer::End("tmr")();  // early, by hand
  EXPECT_EQ(others, 2);
  timer::OnEnd("tmr", nullptr);
  timer::End("tmr")();
  timer::End("gone")();
}

TEST_F(TimerTest, AStopwatchCountsUpFromAValue) {
  timer::Count("tmr", 100);
  game_.Advance(2.5);
  EXPECT_EQ(timer::Time("tmr"), 102.5);
  timer::Pause("tmr", true);
  game_.Advance(1);
  EXPECT_EQ(timer::Time("tmr"), 102.5);
  timer::Stop("tmr");
  EXPECT_EQ(timer::Time("tmr"), 102.5);
}

TEST_F(TimerTest, KeepsItsRhythmAtAnyFrameRate) {
  for (const double frame : {0.013, 0.1, 1.0 / 7}) {
    ends_ = 0;
    const Fn tick = [this] {
      ++ends_;
      timer::Start("tmr");
    };
    timer::Run("tmr", 0.05, tick);
    double passed = 0;
    while (passed < 10) {
      game_.Advance(frame);
      passed += frame;
    }
    EXPECT_EQ(ends_, static_cast<int>(passed / 0.05 + 1e-6)) << frame;
  }
}

TEST_F(TimerTest, MayDeleteItselfAtItsEnd) {
  timer::Run("tmr", 1, [this, text = std::string(100, 'x')] {
    scene::Delete("tmr");
    ends_ += static_cast<int>(text.size());
  });
  game_.Advance(2);
  EXPECT_EQ(ends_, 100);
  timer::Run("tmr", 1, Count());  // on a missing object: nothing, ever
  game_.Advance(2);
  EXPECT_EQ(ends_, 100);
}

}  // namespace
}  // namespace platform
