#include "tests/visit.h"

using namespace platform;

namespace {

// Two prisoners whose first board has appeared.
class Escape : public Guest {
 public:
  Escape() : Guest("new_game.play") {
    Do("begin level3");
    Do("story win_gettingout in mg_gettingout");
    Do("press obj_int_dialog_portrait_button");
    Do("until open obj_gettingout_button_rotate_1");
    Do("until free");
  }

  Value& record() const { return common::progress_entry("win_gettingout"); }

  // Closed and opened again with this in its record.
  void Come(const Value& changes) {
    modules::Call("mg_gettingout", "PreClose");
    record().update(changes);
    modules::Call("mg_gettingout", "PreOpen");
  }
};

TEST(Escape, AHeldLockHoldsThoseBehindItOnTheFirstBoardOnly) {
  struct {
    int stage;
    Value before;
    std::string button;
    Value after;
  } const cases[] = {{1, {0, 2, 1, 1, 1, 3, 3}, "2", {0, 2, 1, 1, 1, 3, 3}},
                     {1, {1, 3, 2, 1, 1, 3, 3}, "1", {2, 3, 2, 1, 1, 3, 3}},
                     {2, {0, 0, 0, 1, 1, 3, 3}, "3", {0, 0, 0, 1, 1, 0, 0}},
                     {2, {0, 0, 0, 1, 1, 0, 0}, "4", {0, 0, 0, 2, 2, 0, 1}}};
  Escape escape;
  for (const auto& [stage, before, button, after] : cases) {
    escape.Come({{"stage", stage}, {"rotate", before}});
    escape.Do("hover obj_gettingout_button_rotate_" + button);
    for (int lock = 1; lock <= 7; ++lock) {  // those that will turn light up
      const bool turns = before[lock - 1] != after[lock - 1];
      const std::string number = std::to_string(lock);
      EXPECT_EQ(scene::Get("spr_gettingout_rotate_" + number + "_focus").alpha, turns)
          << stage << ' ' << button << ' ' << lock;
    }
    escape.Do("press obj_gettingout_button_rotate_" + button);
    escape.Do("wait 0.5");
    EXPECT_EQ(escape.record()["rotate"], after) << stage << ' ' << button;
  }
}

// Both boards in one breath: the second does not show before the last rune rests.
TEST(Escape, GoesOnOnceWhenSeveralRunesSlide) {
  Escape escape;
  escape.Come({{"rotate", {2, 0, 0, 3, 1, 3, 1}}});
  escape.Do("press obj_gettingout_button_rune_1");
  escape.Do("wait 0.15");
  escape.Do("press obj_gettingout_button_rune_2");
  escape.Do("wait 0.2");
  EXPECT_EQ(escape.record()["stage"], 1);
  escape.Do("until open obj_gettingout_button_rune_3");
  for (const std::string button : {"3", "4", "5"})
    escape.Do("press obj_gettingout_button_rune_" + button);
  escape.Do("until room rm_linerdeck within 12");
}

TEST(Escape, StartingOverLeavesTheBoardAndDoesNotHoldTheClock) {
  Escape escape;
  escape.Come({{"stage", 2}, {"timer", 30}, {"rune", {1, 1, 1, 1, 0, 0, 0}}});
  for (int i = 0; i < 5; ++i) {
    escape.Do("wait 0.6");
    escape.Do("press obj_int_button_reset");
  }
  EXPECT_EQ(escape.record()["stage"], 2);
  EXPECT_EQ(escape.record()["rune"], Value(std::vector<int>(7, 0)));
  EXPECT_LE(escape.record()["timer"], 27);
}

// An item that is opened leads out of the puzzle, and only the story leads back.
TEST(Escape, ItemsStayAwayInTheGalleries) {
  Escape escape;
  escape.Do("press obj_int_button_map_button");
  escape.Do("press obj_map_btn_bonus_collectibles");
  escape.Do("until room rm_collectibles");
  escape.Do("wait 2");
  escape.Do("expect not open inv_jamesconnector_lvl3");
}

TEST(Escape, BeginsAgainWhenTheTimeIsUp) {
  Escape escape;
  escape.Come({{"stage", 2}, {"timer", 2}});
  escape.Do("wait 1.9");
  escape.Do("press obj_gettingout_button_rotate_3");  // the last second ends while it turns
  for (int i = 0; i < 30; ++i) {
    escape.Do("wait 0.1");
    EXPECT_GE(escape.record()["timer"], 0);
  }
  escape.Do("until open obj_gettingout_button_rotate_1");
  EXPECT_EQ(escape.record()["stage"], 1);
  EXPECT_EQ(escape.record()["rotate"], Value({0, 2, 1, 1, 1, 3, 3}));
  EXPECT_GT(escape.record()["timer"], 60);
}

}  // namespace
