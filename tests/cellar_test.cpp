#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/rules/collectibles.h"
#include "assets/rules/events.h"
#include "assets/rules/remarks.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/chapter.h"
#include "platform/play/play.h"
#include "tests/folder.h"

// A cellar in which each thing can do what few places of the story need.
using namespace platform;

namespace story {
namespace {

// A list in a close-up: it begins when the lid is off, and its last find leads into the yard.
const Zone barrel = {.word = "barrel",
                     .here = {Click{.event = "clk_lid",
                                    .sound = "",
                                    .scene = {Enable("spr_barrel_apple", "spr_barrel_pear")}},
                              ListSearch{.starts_after = {"clk_lid"},
                                         .list = {{"apple"}, {"pear"}},
                                         .reward = "juice",
                                         .picture = "inv_juice1",
                                         .scene = {Show("spr_cellar_juice")},
                                         .then = {GoTo("rm_yard")}}}};

// Oil and wick can be given to the lamp in any order; the second one lights it.
Use Lamp(const std::string& part, const std::string& other) {
  return {.event = "use_" + part,
          .feedback = {.object = "", .sound = ""},
          .sound = "",
          .play = {{.object = "anm_cellar_" + part, .when = Undone("use_" + other)},
                   {.object = "anm_cellar_flame", .when = Done("use_" + other)}}};
}

const Room cellar = {
    .word = "cellar",
    .visit = {.remark = ""},
    .zones = {barrel},
    .here = {Pickup{.event = "get_lampoil",
                    .picture = "jars/inv_lampoil",
                    .play = {{.object = "spr_cellar_curtain",
                              .property = anim::ClipX,
                              .keys = {{0, 0, 20}, {1, 0, 100}}}},
                    .scene = {Uncover("wick")}},
             Pickup{.event = "get_wick"}, Pickup{.event = "get_recipe", .note = "spr_cellar_paper"},
             Pickup{.event = "get_chest"}, Lamp("lampoil", "wick"), Lamp("wick", "lampoil"),
             PuzzlePiece{.number = 1, .pressed = "spr_cellar_odd"}}};

// The gate sticks until there is oil. What says so stands before what opens it.
const Room yard = {.word = "yard",
                   .here = {Press{.object = "obj_yard_clk_gate",
                                  .when = Undone("get_lampoil"),
                                  .feedback = {.remark = "bbt_yard_gate"}},
                            Click{.event = "clk_gate", .sound = ""}}};

LoosePart Hand(const std::string& number) {
  return {.name = "hand" + number,
          .sound = "level1/sfx/aud_tick",
          .sounds = 3,
          .play = {{"anm_shelves_hand" + number}},
          .task = "hand" + number};
}

// With both hands in place the clock's door opens, and the cuckoo is found.
const HiddenScene shelves = {
    .word = "shelves",
    .room = "cellar",
    .here = {ListSearch{.list = {{"jar"},
                                 {.task = "runes",
                                  .things = {"rune1"},
                                  .hint = {{"spr_shelves_rune1", "spr_shelves_rune2"}},
                                  .hint_whole = true},
                                 {.task = "clock",
                                  .things = {"cuckoo"},
                                  .parts = {Hand("1"), Hand("2")},
                                  .whole = {{"anm_shelves_door"}},
                                  .by_itself = true}},
                        .win = {{"anm_shelves_light"}}}}};

struct Dice : Board {
  void Default() override { saved()["states"] = 1; }
  void LogicInit() override {
    scene::Set("spr_dice_six", {.press = [this] { Win(); }});
  }
  void Draw() override {}
  Fn Intro(const Fn& begin) override {
    return [begin] { anim::Play("anm_dice_start", "start", common::Locked(begin)); };
  }
};
const MiniGame dice = {
    .word = "dice", .room = "cellar", .here = {Puzzle{.event = "win_dice", .board = New<Dice>}}};

const Step kMark = [] {
  const Value& found = common::progress_entry("win_chest")["states"]["moon"];
  scene::Set("spr_chest_mark", {.alpha = found.empty() ? 0. : 1.});
};

const Inventory inventory = {
    .views = {{.item = "chest",
               .here = {OrderedSearch{.event = "win_chest",
                                      .targets = {"moon", "sun"},
                                      .drawn = {kMark},
                                      .win = {{"anm_deploy_inv_chest_open"}},
                                      .scene = {Uncover("coin")}},
                        Pickup{.event = "get_coin"}}}},
    .in_pieces = {{"juice", {{"win_barrel", "spr_juice1"}, {"get_coin", "spr_juice2"}}}}};

const Chapter chapter = {.level = "level1",
                         .inventory = &inventory,
                         .rooms = {&cellar, &yard},
                         .scenes = {&shelves},
                         .games = {&dice},
                         .tasks = {{"opn_cellar"},
                                   {"clk_lid"},
                                   {"win_barrel"},
                                   {"get_lampoil"},
                                   {"get_wick"},
                                   {"get_recipe"},
                                   {"get_chest"},
                                   {"use_lampoil"},
                                   {"use_wick"},
                                   {"opn_shelves"},
                                   {"win_shelves"},
                                   {"win_dice"},
                                   {"win_chest"},
                                   {"get_coin"},
                                   {"opn_yard"},
                                   {"clk_gate"}}};

void OfferCellar() {
  OfferGame();
  Offer(chapter);
}

}  // namespace
}  // namespace story

namespace {

class Cellar : public testing::Test {
 protected:
  Cellar() {
    player_.Play("tests/play/steps/new_game.play");
    Do({"until done opn_cellar", "until free"});
  }
  void Do(const Names& lines) {
    for (const std::string& line : lines) try {
        player_.Do(line);
      } catch (const play::Failure& failure) {
        FAIL() << line << ": " << failure.what();
      }
  }
  void Restart() { player_.Play("tests/play/steps/come_back.play"); }

  const TemporaryFolder saves_;
  play::Player player_{{.assets = {"tests/cellar", "assets"}, .saves = saves_.path, .strict = true},
                       story::OfferCellar};
};

TEST_F(Cellar, AListInACloseUpLeadsOn) {
  Do({"press gzz_cellar_barrel", "press obj_barrel_clk_lid", "press spr_barrel_apple",
      "until free"});
  Restart();
  EXPECT_EQ(scene::Get("spr_juice1").alpha, 0) << "the search has only begun";
  Do({"press gzz_cellar_barrel", "expect not exists spr_barrel_apple", "press spr_barrel_pear",
      "until open obj_int_dialog_ho_button", "expect not item inv_juice",
      "press obj_int_dialog_ho_button", "until item inv_juice", "until room rm_yard",
      "expect zone none", "press grm_yard_cellar", "until room rm_cellar",
      "expect shown spr_cellar_juice", "expect not exists gzz_cellar_barrel"});
  EXPECT_EQ(scene::Get("spr_juice1").alpha, 1);
}

TEST_F(Cellar, AnItemInPiecesIsTakenByAPressOnceItIsWhole) {
  Do({"press gzz_cellar_barrel", "press obj_barrel_clk_lid", "press spr_barrel_apple",
      "press spr_barrel_pear", "press obj_int_dialog_ho_button", "until item inv_juice",
      "until free"});
  const auto taken = [this] {
    const Point at = scene::Position("inv_juice");
    Do({"click " + std::to_string(at.x) + " " + std::to_string(at.y)});
    return input::Dragged();
  };
  EXPECT_EQ(taken(), "");
  common_impl::SetEventDone("get_coin");
  common::CallEventHandler("get_coin");
  EXPECT_EQ(taken(), "inv_juice");
}

TEST_F(Cellar, WhatIsSeenOfACloseUpLeadsThere) {
  Do({"press spr_cellar_zz_barrel_apple", "until zone zz_barrel", "press obj_barrel_clk_lid",
      "press spr_barrel_apple", "press spr_barrel_pear", "press obj_int_dialog_ho_button",
      "until room rm_yard", "press grm_yard_cellar", "until room rm_cellar", "until free",
      "expect shown spr_cellar_zz_barrel_apple", "expect not open spr_cellar_zz_barrel_apple"});
}

TEST_F(Cellar, ShotsThatDoNotApplyAreLeftOut) {
  Do({"press spr_cellar_lampoil", "expect not open spr_cellar_wick", "press spr_cellar_wick",
      "drag inv_wick to obj_cellar_use_wick", "until done use_wick", "expect shown anm_cellar_wick",
      "expect not shown anm_cellar_flame", "drag inv_lampoil to obj_cellar_use_lampoil",
      "until done use_lampoil", "expect shown anm_cellar_flame",
      "expect not shown anm_cellar_lampoil"});
  Restart();
  Do({"expect shown anm_cellar_flame", "expect not shown anm_cellar_lampoil"});
  EXPECT_EQ(scene::Get("spr_cellar_curtain").clip_x, 100);
}

TEST_F(Cellar, PlacesAnswerWrongItemsUntilTheyHaveTheirOwn) {
  const std::string remark = "txt_int_blackbartext";
  Do({"press spr_cellar_lampoil", "press spr_cellar_wick", "until free",
      "drag inv_wick to obj_cellar_use_lampoil",
      "until text " + remark + " \"The lamp has no oil.\"", "until item inv_wick",
      "drag inv_lampoil to obj_cellar_use_lampoil", "until done use_lampoil",
      "expect not shown " + remark});
}

TEST_F(Cellar, AnItemFliesAsThePictureOfItsPlace) {
  Do({"press spr_cellar_lampoil"});
  EXPECT_EQ(scene::Get("spr_cellar_lampoil_morph").res,
            "assets/levels/level1/rm_cellar/inv/jars/inv_lampoil");
}

TEST_F(Cellar, ANoteIsHeldUpBeforeItIsTaken) {
  Do({"press spr_cellar_paper", "until free", "press spr_cellar_recipe", "until item inv_recipe",
      "until free", "expect not exists spr_cellar_paper", "press spr_cellar_odd"});
  EXPECT_TRUE(common_impl::IsGetCollect2("get_collect2_item_1"));
}

TEST_F(Cellar, AThingIsFoundOnceItsWholeIsPlayed) {
  Do({"press gho_cellar_shelves", "until room ho_shelves", "until free"});
  scene::Set("spr_shelves_rune2", {.input = false});
  scene::SetAll(
      {"spr_shelves_hand1", "spr_shelves_hand2", "obj_shelves_use_hand1", "obj_shelves_use_hand2"},
      {.input = false});
  Do({"hint", "until not exists spr_shelves_jar"});
  scene::SetAll(
      {"spr_shelves_hand1", "spr_shelves_hand2", "obj_shelves_use_hand1", "obj_shelves_use_hand2"},
      {.input = true});
  Do({"drag spr_shelves_hand1 to obj_shelves_use_hand1", "until free",
      "drag spr_shelves_hand2 to obj_shelves_use_hand2", "wait 1.5",
      "expect shown anm_shelves_door", "expect exists spr_shelves_cuckoo",
      "until not exists spr_shelves_cuckoo", "until free", "press spr_shelves_rune1",
      "until shown anm_shelves_light", "press obj_int_dialog_ho_button", "until room rm_cellar"});
}

TEST_F(Cellar, APressRowComesFirstWhereverItStands) {
  common::GotoRoom("rm_yard");
  Do({"until room rm_yard", "until free", "press obj_yard_clk_gate",
      "until text txt_int_blackbartext \"It sticks.\"", "expect not done clk_gate"});
  common_impl::SetEventDone("get_lampoil");
  Do({"press obj_yard_clk_gate", "until done clk_gate"});
}

// What was looked for in one place does not stand over the next.
TEST_F(Cellar, NothingOfAPlaceIsTakenAlong) {
  Do({"press spr_cellar_lampoil", "until free", "press gho_cellar_shelves", "until room ho_shelves",
      "until free", "wait 1", "expect shown int_taskpanel", "press grm_shelves_cellar",
      "until room rm_cellar", "until free", "wait 1", "expect open inv_lampoil"});
}

TEST_F(Cellar, AGameBeginsWhenItsIntroHasBeenSeen) {
  Do({"press gmg_cellar_dice", "until room mg_dice", "wait 1.5", "expect not started win_dice",
      "until started win_dice", "press spr_dice_six", "until done win_dice"});
}

TEST_F(Cellar, AnItemsViewIsSearchedInOrder) {
  Do({"press spr_cellar_chest", "press inv_chest", "press spr_chest_ho_sun_1",
      "expect exists spr_chest_ho_sun_1", "press spr_chest_ho_moon_1"});
  Restart();
  Do({"press inv_chest", "until free", "expect shown spr_chest_mark",
      "expect not open spr_chest_ho_moon_1", "press spr_chest_ho_sun_1", "until done win_chest",
      "press spr_deploy_inv_chest_coin", "until item inv_coin"});
}

TEST_F(Cellar, ALargePictureIsCarried) {
  Do({"press spr_cellar_paper", "until free", "press spr_cellar_recipe", "until item inv_recipe",
      "until free"});
  interface::InventoryOpen();
  player_.game().Advance(1);
  player_.game().Press(scene::Position("inv_recipe"));
  player_.game().Move({512, 300});
  player_.game().Advance(0.5);
  EXPECT_EQ(scene::Get("obj_recipe_big").alpha, 1);
  EXPECT_EQ(scene::Get("obj_recipe_inv").alpha, 0);
  player_.game().Release({512, 300});
  player_.game().Advance(1.5);
  EXPECT_EQ(scene::Get("obj_recipe_big").alpha, 0);
  EXPECT_EQ(scene::Get("obj_recipe_inv").alpha, 1);
}

// Remarks and captions have texts of their own in the bonus chapter, and not the same elsewhere.
TEST_F(Cellar, TextsOfOtherStories) {
  const struct {
    const char *type, *remark, *caption;
  } cases[] = {{"std", "bbt_lid", "pop_lid"},
               {"ext", "bbt_lid_ce", "pop_lid_ce"},
               {"scr", "bbt_lid_sc", "pop_lid"},
               {"secret", "bbt_lid", "pop_lid_ce"}};
  for (const auto& [type, remark, caption] : cases) {
    profiles::profile_global()["currentprogress"] = type;
    EXPECT_EQ(common_impl::RemarkText("bbt_lid"), remark);
    EXPECT_EQ(common_impl::CaptionText("lid"), caption);
  }
}

}  // namespace
