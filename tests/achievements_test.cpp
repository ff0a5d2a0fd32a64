#include "assets/rules/achievements.h"

#include <gtest/gtest.h>

#include "assets/shared/common.h"
#include "tests/house.h"

using namespace platform;
using namespace common_impl;

namespace {

// The hall serves as a hidden-object scene and as a puzzle.
class Achievements : public testing::Test {
 protected:
  Achievements() { common::progress_entry("win_hall")["done"] = 0; }

  static Value& Record() { return profiles::profile_global()["achievements"]; }
  static Names Earned() {
    Names earned;
    for (const auto& [id, entry] : Record().items())
      if (entry.value("done", 0) == 1) earned.push_back(id);
    return earned;
  }

  void WinSearchAfter(double seconds) {
    common::progress_entry("win_hall")["time_passing"] = 0;
    PassingHoStart("rm_hall");
    hall_.game.Advance(seconds);
    PassingHoWin("rm_hall");
  }

  house::Visit hall_;
};

TEST_F(Achievements, OfSearchesComeWithTheirTime) {
  struct {
    double seconds;
    Names earned;  // so far
    int streak;
  } const searches[] = {{59, {"ho_one_min"}, 1},
                        {180, {"ho_one_min"}, 2},
                        {181, {"ho_one_min", "not_skip_ho_1"}, 0},
                        {60, {"ho_one_min", "not_skip_ho_1"}, 1},
                        {601, {"ho_one_min", "ho_ten_min", "not_skip_ho_1", "not_skip_ho_2"}, 0}};
  for (const auto& [seconds, earned, streak] : searches) {
    WinSearchAfter(seconds);
    EXPECT_EQ(Earned(), earned) << seconds;
    EXPECT_EQ(Record()["count"]["ho_3"], streak) << seconds;
  }
}

TEST_F(Achievements, CountOnlyWhatWasDoneWithoutHelp) {
  common::progress_entry("win_hall")["hint_clk"] = true;
  common::progress_entry("win_hall")["skip_clk"] = true;
  WinSearchAfter(100);
  PassingMgStart("hall");
  PassingMgWin("hall");
  EXPECT_EQ(Record()["count"]["win_ho"], 0);
  EXPECT_EQ(Record()["count"]["win_mg"], 0);
  EXPECT_EQ(Earned(), Names{});
}

// Over all visits, and also while the room stands still under a close-up.
TEST_F(Achievements, TimeAPuzzleWhileItIsOpen) {
  for (const double visit : {40., 21.}) {
    PassingMgStart("hall");
    scene::Set("rm_hall", {.active = false});
    hall_.game.Advance(visit);
    PassingMgStop("hall");
    scene::Set("rm_hall", {.active = true});
    hall_.game.Advance(1000);
  }
  EXPECT_EQ(common::progress_entry("win_hall")["time_passing"], 61);
  PassingMgStart("hall");
  PassingMgWin("hall");
  EXPECT_EQ(Earned(), Names{});
}

TEST_F(Achievements, RewardQuickFinds) {
  struct {
    const char* what;
    std::vector<double> pauses;  // before each find
    bool last_one_wins;
    bool earned;
  } const cases[] = {{"the first three in three seconds", {1, 1, 1}, false, true},
                     {"too slow at the beginning", {2, 1, 1}, false, false},
                     {"three of five", {9, 9, 1, 1, 1}, false, true},
                     {"three of five, and the scene is won", {9, 9, 1, 1, 1}, true, true},
                     {"the scene has no clock any more", {1, 1, 1}, true, false}};
  for (const auto& [what, pauses, last_one_wins, earned] : cases) {
    Record()["ho_three_obj_three"]["done"] = 0;
    common::progress_entry("win_hall")["time_passing"] = 0;
    PassingHoStart("rm_hall");
    for (size_t find = 1; find <= pauses.size(); ++find) {
      hall_.game.Advance(pauses[find - 1]);
      if (last_one_wins && find == pauses.size()) PassingHoWin("rm_hall");
      PassingHoCheck("rm_hall");
    }
    EXPECT_EQ(Record()["ho_three_obj_three"]["done"], int{earned}) << what;
    if (!last_one_wins) PassingHoWin("rm_hall");
  }
}

}  // namespace
