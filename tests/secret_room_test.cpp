#include "assets/rules/events.h"
#include "assets/rules/markers.h"
#include "tests/winner.h"

using namespace platform;

namespace {

const Names kKinds = {"boat", "richardskull", "vikingsymbol", "coatofarms", "timesymb", "tree"};

std::string Event(const std::string& kind) { return "get_" + kind + "_secret"; }

class SecretRoom : public testing::Test, public Winner {
 protected:
  SecretRoom() : Winner("new_player.play") { Enter("left"); }

  static Value& Record() { return profiles::profile_global()["secret"]; }

  void Enter(const std::string& button) {
    common::DialogWindowShow("common", "continuesecret");
    Do("press dialog_common_button_" + button);
    Do("until level secretroom");
    Do("until free");
  }
};

TEST_F(SecretRoom, IsPlayedInSixStagesAgainstTheClock) {
  while (!common::progress_common("secret").value("gamewin", false) && !HasFatalFailure())
    FindNext();
  const double time = Record()["curr_time"];
  EXPECT_GT(time, 60);
  EXPECT_NEAR(Record()["best_time"], time, 1);
  EXPECT_EQ(Record()["achiev"], (Value{{"win_secret", true},
                                       {"less_12minutes", time < 720},
                                       {"less_6minutes", time < 360},
                                       {"no_hint", true}}));
  Do("press dialog_common_button_left");  // once more
  Do("until free");
  EXPECT_EQ(Record()["curren_task"], "boat");
  EXPECT_EQ(Record()["curr_time"], 0);
}

// What was found before the game was left is gone when it goes on, and a last stage that was begun
// keeps its one tree.
TEST_F(SecretRoom, GoesOnWhereItWasLeft) {
  Record()["location"]["rm_mcgraycemetery_lvl2_secret"]["boat"][0] = true;
  Record()["curr_time"] = 3723.5;
  Enter("left");
  EXPECT_FALSE(scene::Exists("spr_mcgraycemetery_lvl2_secret_boat_1"));
  EXPECT_EQ(Record()["curren_task"], "boat");
  EXPECT_EQ(Record()["curr_time"], 3723.5);

  for (const std::string& kind : kKinds)
    if (kind != "tree") common_impl::SetEventDone(Event(kind));
  Enter("left");
  const Value trees = Record()["location"];
  Enter("left");
  EXPECT_EQ(Record()["location"], trees);
  int left = 0;
  for (const Value& room : trees)
    for (const Value& tree : room["tree"]) left += tree == false;
  EXPECT_EQ(left, 1);
}

// It hides behind its twin again before a player has looked there.
TEST_F(SecretRoom, HintStaysWithACopyThatHides) {
  const std::string boat = "spr_vodezuzmansion_secret_boat_1";
  common::progress_entry("see_tutorial_secret", "secret")["done"] = 1;
  common::progress_entry("see_tutorial_secret", "secret")["state"]["no"] = 1;
  Enter("left");
  Do("press obj_int_dialog_secret_button");
  Do("until open " + boat);
  Do("wait 1");
  Do("press obj_int_button_hint_button");
  Do("until not open " + boat);
  Do("wait 0.3");
  EXPECT_TRUE(common_impl::IsMarked(boat));
  Do("wait 3");
  EXPECT_FALSE(common_impl::IsMarked(boat));
}

// The last of a kind is still fading when a quick player goes through a door.
TEST_F(SecretRoom, NextStageBeginsInTheRoomThatIsEntered) {
  for (const char* room :
       {"rm_mcgraycemetery_lvl2_secret", "rm_mcgraystudy_secret", "rm_mcgraytombchest_secret"})
    Record()["location"][room]["boat"][0] = true;
  common::progress_entry("see_tutorial_secret", "secret")["done"] = 1;
  common::progress_entry("see_tutorial_secret", "secret")["state"]["no"] = 1;
  Enter("left");
  Do("press obj_int_dialog_secret_button");
  Do("press spr_vodezuzmansion_secret_boat_1");
  Do("press grm_vodezuzmansion_secret_mcgraycemetery_lvl2_secret");
  Do("wait 0.8");
  EXPECT_EQ(Record()["location"]["rm_vodezuzmansion_secret"]["boat"][0], true);
  EXPECT_EQ(scene::Get("obj_int_dialog_secret_root").scale_x, 0);
  Do("press obj_int_dialog_secret_button");
  EXPECT_EQ(Record()["curren_task"], "richardskull");
}

TEST_F(SecretRoom, IsWonWhateverHappensToTheComputerThen) {
  for (const std::string& kind : kKinds)
    if (kind != "tree") common_impl::SetEventDone(Event(kind));
  Enter("left");
  while (!common::progress_common("secret").value("gamewin", false) && !HasFatalFailure())
    FindNext();
  const Value time = Record()["best_time"];
  Do("kill");
  EXPECT_EQ(Record()["best_time"], time);
  EXPECT_EQ(Record()["achiev"]["win_secret"], true);
  EXPECT_EQ(common::progress_common("secret")["gamestart"], false);
}

}  // namespace
