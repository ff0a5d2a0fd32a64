#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/shared/interface/interface.h"
#include "platform/platform.h"
#include "platform/play/play.h"

using namespace platform;

namespace {

// More items than the bar has slots, which also slides away by itself: a script need not care.
TEST(PlayGuide, BringsItemsIntoSight) {
  play::Player player({}, OfferGame);
  player.Play("tests/play/steps/new_game.play");
  player.Do("press obj_int_dialog_portrait_button");
  const Names items = {"inv_hammer", "inv_nails", "inv_planks", "inv_claw",   "inv_stone",
                       "inv_drone",  "inv_weigh", "inv_wire",   "inv_helmet", "inv_eye"};
  for (const std::string& item : items) interface::InventoryItemAdd(item);
  interface::InventoryAutoHideSet(true);
  player.Do("wait 15");
  Names pressed;
  for (const std::string& item : {items.front(), items.back(), items[4]}) {
    scene::Set(item, {.press = [&pressed, item] { pressed.push_back(item); }});
    player.Do("press " + item);
    player.Do("wait 15");
  }
  EXPECT_EQ(pressed, (Names{items.front(), items.back(), items[4]}));
}

}  // namespace
