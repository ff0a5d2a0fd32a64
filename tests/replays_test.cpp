/*
 * Registers rename rules and looks objects up by both of their names, then plays the lists ho and
 * mg again from rm_extra. The first test needs only a Game that is alive, the second drives a
 * whole game through a player. What the profile holds of the story is compared before and after.
 */
#include "platform/renaming.h"
#include "tests/winner.h"

using namespace platform;

namespace {

TEST(Replays, ObjectsGoBySecondNamesUntilTheLevelEnds) {
  const Game game;
  scene::Create(scene::Group, "int_dialog_story");
  scene::Rename("story", "story_scr");
  scene::Rename("order", "order_scr");
  const std::pair<const char*, const char*> names[] = {
      {"spr_story_lamp", "spr_story_scr_lamp"},     {"mg_story", "mg_story_scr"},
      {"win_story_scr", "win_story_scr"},           {"spr_mg_order_1", "spr_mg_order_scr_1"},
      {"spr_order_scroll", "spr_order_scr_scroll"}, {"spr_orders_story2", "spr_orders_story2"}};
  // A rule matches whole parts between underscores: spr_order_scroll becomes spr_order_scr_scroll,
  // while orders and story2 match nothing. A name that has its suffix already gets no second one.
  for (const auto& [name, second] : names) {
    scene::Create(scene::Group, name, "level_layer");
    EXPECT_EQ(scene::Children("level_layer").back(), second);
    EXPECT_TRUE(scene::Exists(name) && scene::Exists(second)) << name;
  }
  scene::Set("int_dialog_story", {.x = 7});  // what exists as it is comes first
  EXPECT_EQ(scene::Get("int_dialog_story").x, 7);
  EXPECT_FALSE(scene::Exists("int_dialog_story_scr"));
}

TEST(Replays, AllCanBePlayedToTheirEndAndLeaveTheStoryAsItWas) {
  const auto story = [] {
    const Value& all = profiles::profile_global();
    return Value{all["progress"]["std"], all["progress"]["ext"], all["achievements"]};
  };
  for (const std::string list : {"ho", "mg"}) {
    Winner player("new_player.play");
    player.Do("begin levelscr");
    // Copied after levelscr has begun, so what its beginning writes does not count as a change.
    const Value before = story();
    player.Do("press obj_int_button_menu");
    player.Do("until room rm_extra");
    player.PlayAgain(list);
    EXPECT_EQ(story(), before);
  }
}

}  // namespace
