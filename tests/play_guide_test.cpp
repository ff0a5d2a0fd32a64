/*
 * Checks two services that scripts rely on: reaching items in a crowded inventory bar, and
 * starting at a chosen point of a chapter. The first test plays the real game to its beginning and
 * fills the bar. The second builds a small chapter from temporary files, runs good lines through
 * the player and then compares the messages of bad ones.
 */
#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/chapter.h"
#include "platform/platform.h"
#include "platform/play/play.h"
#include "tests/folder.h"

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
  // The fifth item comes after the last, so the bar has to move forwards and then back again.
  for (const std::string& item : {items.front(), items.back(), items[4]}) {
    // The handler keeps its own copy of the item, since the loop variable is gone after each
    // round; the list outlives all the rounds and can be held by reference.
    scene::Set(item, {.press = [&pressed, item] { pressed.push_back(item); }});
    player.Do("press " + item);
    player.Do("wait 15");
  }
  EXPECT_EQ(pressed, (Names{items.front(), items.back(), items[4]}));
}

// A bonus chapter of two rooms, with a lamp in each.
void OfferCellar() {
  using namespace story;
  // These are static because the chapter holds pointers to the inventory and the rooms, which must
  // stay valid after this function returns.
  static const Inventory nothing;
  static const Room cellar = {.word = "cellar", .here = {Pickup{.event = "get_lamp"}}};
  static const Room loft = {.word = "loft", .here = {Pickup{.event = "get_lantern"}}};
  static const Chapter chapter = {
      .level = "levelext",
      .inventory = &nothing,
      .rooms = {&cellar, &loft},
      .tasks = {{"opn_cellar"}, {"get_lamp"}, {"opn_loft"}, {"get_lantern"}}};
  OfferGame();
  Offer(chapter);
}

TEST(PlayGuide, BeginsInAnyChapter) {
  const TemporaryFolder content, saves;
  for (const auto& [room, thing] : {std::pair("cellar", "lamp"), std::pair("loft", "lantern")}) {
    const std::string place = room, item = thing;
    // For cellar and lamp this writes levels/levelext/rm_cellar/mod_cellar.yaml with
    // spr_cellar_lamp and inv_lamp, the names that the script below uses.
    content.Write("levels/levelext/rm_" + place + "/mod_" + place + ".yaml",
                  "rm_" + place + ":\n  spr_" + place + "_" + item + ":\ninv_" + item +
                      ":\ntexts:\n  inv_" + item + ": Light\n  bbt_" + place +
                      "_opn: Dark\n  bbt_" + place + "_opn_ce: Dark\n");
  }
  // The folders are declared before the player, so they are removed only after it is gone.
  play::Player player(
      {.assets = {content.path, "assets"}, .saves = saves.path / "data", .strict = true},
      OfferCellar);
  // The second begin forgets the lamp. The story line then sets the chapter just before
  // get_lantern: the earlier get_lamp counts as done and its item is carried, while get_lantern is
  // still open.
  for (const char* line :
       {"begin levelext", "until room rm_cellar", "press spr_cellar_lamp", "until item inv_lamp",
        "begin levelext", "expect not done get_lamp", "until room rm_cellar",
        "story get_lantern in rm_loft", "until room rm_loft", "expect done get_lamp",
        "expect not done get_lantern", "include tests/play/steps/come_back_ext.play",
        "expect room rm_loft", "expect item inv_lamp"})
    player.Do(line);
  // The last line names a known event that has not happened, so it gets another message than the
  // unknown names. In the bare "expect done" the word done itself is taken for an event.
  for (const auto& [line, fault] :
       {std::pair("begin level9", "there is no level level9"),
        std::pair("story get_lamb in rm_loft", "the chapter has no event get_lamb"),
        std::pair("story get_lamp in rm_lift", "the chapter has no room rm_lift"),
        std::pair("expect done get_lamb", "the chapter has no event get_lamb"),
        std::pair("expect done", "the chapter has no event done"),
        std::pair("expect done get_lantern", "it is not so")})
    try {
      player.Do(line);
      // Reached only if the line raised no failure.
      ADD_FAILURE() << line;
    } catch (const play::Failure& failure) {
      EXPECT_STREQ(failure.what(), fault);
    }
}

}  // namespace
