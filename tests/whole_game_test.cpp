#include "tests/winner.h"

using namespace platform;

namespace {

// From the first logo to the last credits, then all that the extras have to offer.
TEST(WholeGame, IsPlayedByOnePlayerWithOneSavedGame) {
  Winner player("../story.play");
  player.Do("until room rm_extra");
  for (const std::string gallery : {"achievements", "collectibles", "collectibles_2"}) {
    player.Do("press btn_extra_" + gallery);
    player.Do("until free");
    player.Do("press obj_" + (gallery == "collectibles_2" ? "collectibles2" : gallery) +
              "_btn_exit");
    player.Do("until room rm_extra");
  }
  for (const std::string list : {"ho", "mg"}) player.PlayAgain(list);

  player.Do("press btn_extra_secretroom");
  player.Do("until level secretroom");
  while (!common::progress_common("secret").value("gamewin", false) && !HasFatalFailure())
    player.FindNext();
  for (const char* const story : {"std", "ext"})
    EXPECT_TRUE(common::progress_common(story)["gamewin"]) << story;
}

}  // namespace
