/*
 * Plays through the close-up views of inventory items, and the picking up, naming and use of
 * items, by giving text commands to a simulated player. Most tests start at a chosen story event
 * with the needed items already in the bar; others reach them through the rooms. Commands that
 * begin with "until" let the game run on to a condition, while "expect" checks one, so a check
 * that something has not happened comes after time has passed. Where playing would take too long,
 * events or saved progress are set directly, and the story or the view is then made to take them
 * up.
 */
#include <fstream>

#include "assets/rules/back_key.h"
#include "assets/rules/events.h"
#include "assets/rules/item_zoom.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"
#include "tests/chapters.h"
#include "tests/visit.h"

using namespace platform;

namespace {

// A player in the office, with things from all over the chapter in the bar.
class Hand : public Visit {
 public:
  // The event in next is the one still to be done, not the last one done. Items come by their bare
  // names, and Give puts "inv_" before them.
  explicit Hand(const Names& items, const std::string& next = "clk_book")
      : Visit(next, "rm_qvoffice") {
    Give(items);
  }

  // The game is loaded again. Rooms that these items come from are still as they were.
  void Reload(Names items) {
    // What is still held must be asked before the load. An item already used up is dropped from
    // the list here, or Give would hand it out a second time.
    std::erase_if(items, [](const auto& item) { return !interface::InventoryHas("inv_" + item); });
    common::LevelSwitch("level1");
    // The player was in this same room before the load, so the room alone would not tell that the
    // load is over.
    Do("wait 1");
    Do("until room rm_qvoffice");
    Do("until free");
    Give(items);
  }

 private:
  static void Give(const Names& items) {
    for (const std::string& item : items) interface::InventoryItemAdd("inv_" + item);
    // These are gathered in pieces.
    scene::SetAll({"inv_droneblade22", "inv_crystal33"}, {.drag = true});
  }
};

struct Script {
  const char* name;
  Names items;  // the first one opens
};
// The test library finds this by its name and prints the script's name instead of the raw bytes of
// the struct.
void PrintTo(const Script& script, std::ostream* out) { *out << script.name; }

class ItemViews : public testing::TestWithParam<Script> {};

// After every step that is saved the game is loaded: each view must go on where it was left.
TEST_P(ItemViews, GoOnAfterEveryStep) {
  const Names& items = GetParam().items;
  Hand hand(items);
  std::ifstream script(std::string("tests/play/level1/") + GetParam().name + ".play");
  ASSERT_TRUE(script);
  // This returns by value, so loaded keeps the progress as it was at the last load while the game
  // goes on changing its own.
  const auto record = [] { return profiles::profile_global()["progress"]["std"]; };
  Value loaded = record();
  // A fatal failure inside a command does not leave this function by itself, so the loop has to
  // ask for it.
  for (std::string line; std::getline(script, line) && !HasFatalFailure();) {
    hand.Do(line);
    hand.Do("until free");
    const bool talks = scene::Get("obj_int_dialog_character_input").input;
    // There is nothing to try if no view is open or if nothing was saved since the last load. A
    // talk that waits for a press is not cut off either; its progress is tried at a later step.
    if (interface::GetCurrentInv().empty() || talks || record() == loaded) continue;
    hand.Reload(items);
    // Read again after the load, so that anything the load itself writes is not taken for a new
    // step.
    loaded = record();
    // The script goes on inside the view, so the view has to be open again before the next line.
    hand.Do("press inv_" + items[0]);
  }
}

// The items must include all that a script drags into the view. Names of scripts become names of
// tests, so they must be unique and hold only letters, digits and underscores.
INSTANTIATE_TEST_SUITE_P(
    level1, ItemViews,
    testing::Values(
        Script{"annabag", {"annabag"}}, Script{"warmclothes", {"warmclothes", "nailscissors"}},
        Script{"jamesconnector_on", {"jamesconnector"}}, Script{"vikingletter", {"vikingletter"}},
        Script{"brownconnector", {"brownconnector"}},
        Script{"brokendrone", {"brokendrone", "droneblade22", "ropeladder", "droneremote"}},
        Script{"heirdiary", {"heirdiary", "heircameo"}},
        Script{"emptyshield", {"emptyshield", "helmet", "crystal33"}},
        Script{"sword", {"sword", "powerglobe"}}),
    [](const auto& script) { return std::string(script.param.name); });

// A player who does nothing but follow the hints gets through.
struct Way {
  // This event is not done yet when the way starts, so a way of a single step, like that of the
  // letter, has the same event at both ends.
  const char* begins;
  const char* ends;
  Names items;
};
void PrintTo(const Way& way, std::ostream* out) { *out << way.begins; }
class ItemHints : public testing::TestWithParam<Way> {};

TEST_P(ItemHints, LeadThrough) {
  const Way& way = GetParam();
  Hand hand(way.items, way.begins);
  // Twelve hints are the limit, so a hint that leads nowhere ends the loop instead of hanging it.
  // The check below then tells the two endings apart.
  for (int hints = 0; hints < 12 && !common_impl::IsEventDone(way.ends); ++hints) {
    // A talk waits for a press, which has to come before the next hint is asked for.
    if (scene::Get("obj_int_dialog_character_input").input)
      hand.Do("press obj_int_dialog_character_input");
    hand.Do("hint");
    hand.Do("until free");
  }
  EXPECT_TRUE(common_impl::IsEventDone(way.ends));
}

INSTANTIATE_TEST_SUITE_P(
    level1, ItemHints,
    testing::Values(Way{"clk_annabag1", "get_nailscissors", {"annabag"}},
                    Way{"use_nailscissors", "get_climbinghook", {"warmclothes", "nailscissors"}},
                    Way{"clk_jamesconnector_open", "clk_jamesconnector_on", {"jamesconnector"}},
                    Way{"clk_jamesconnector_call", "dlg_frozenisland_shade", {"jamesconnector"}},
                    Way{"opn_vikingletter", "opn_vikingletter", {"vikingletter"}},
                    Way{"clk_brownconnector_on", "get_connector", {"brownconnector"}},
                    Way{"use_heircameo", "use_heircameo", {"heirdiary", "heircameo"}},
                    Way{"use_crystal33", "get_mtshield", {"emptyshield", "crystal33", "helmet"}},
                    Way{"use_powerglobe", "get_enhancedsword", {"sword", "powerglobe"}}));

// Whatever pieces lie in their places: one more can be laid there, or the page can be turned.
TEST(HeirDiary, CanBeSolvedFromEveryState) {
  Hand hand({"heirdiary", "heircameo"});
  hand.Do("press inv_heirdiary");
  hand.Do("drag inv_heircameo to obj_deploy_inv_heirdiary_use_heircameo");
  hand.Do("until done use_heircameo");
  // A reference, not a copy: what is written here goes straight into the progress that the view
  // reads.
  Value& record = common::progress_entry("win_heirdiary");
  for (int page = 1; page <= 3; ++page)
    for (int pieces = 0; pieces < 8; ++pieces) {
      // The bits of pieces stand for the three places of a page, the lowest for the first, so 7 is
      // a full page.
      const int full = pieces == 7;
      // Pages before this one are full and later ones empty. For page 2 and pieces 5 the states
      // are 1 1 1, then 1 0 1, then 0 0 0.
      for (int i = 0; i < 9; ++i)
        record["states"][i / 3][i % 3] = i / 3 + 1 == page ? pieces >> i % 3 & 1 : i / 3 + 1 < page;
      record["stage"] = page;
      record["is_next"] = full == 1;
      // The view is put away and set up again without a click. This must follow the writes above,
      // or it would still show the previous state.
      modules::Call("heirdiary", "PreClose");
      modules::Call("heirdiary", "PreOpen");

      // Finds the first free place, counted from 1: pieces 5 gives 2. A full page gives 4, which
      // is no place, but then the number is not used.
      int next = 1;
      while (pieces >> (next - 1) & 1) ++next;
      const std::string number = std::to_string(page) + "_" + std::to_string(next);
      hand.Do(full ? "press obj_deploy_inv_heirdiary_next_page"
                   : "drag spr_deploy_inv_heirdiary_e" + number +
                         " to obj_deploy_inv_heirdiary_zone_use" + number);
      hand.Do("until free");
      // A full page must move the stage on, even from 3 to 4. That last turn ends the puzzle,
      // which the check after the loops relies on.
      if (full)
        EXPECT_EQ(record["stage"], page + 1);
      else
        EXPECT_EQ(record["states"][page - 1][next - 1], 1) << number;
    }
  hand.Do("expect done win_heirdiary");
}

TEST(HeirDiary, TakesNoPieceInAWrongPlaceAndCanBeResetAndSkipped) {
  Hand hand({"heirdiary", "heircameo"});
  const std::string piece = "spr_deploy_inv_heirdiary_e1_1";
  // Taken before anything moves, as a refused piece must come back to exactly this point.
  const Point home = {scene::Get(piece).x, scene::Get(piece).y};
  hand.Do("press inv_heirdiary");
  hand.Do("drag inv_heircameo to obj_deploy_inv_heirdiary_use_heircameo");
  // The reference follows the record, so each check below sees the newest state without asking
  // again.
  const Value& pieces = common::progress_entry("win_heirdiary")["states"];
  hand.Do("drag " + piece + " to obj_deploy_inv_heirdiary_zone_use1_2");
  hand.Do("until free");
  EXPECT_EQ(pieces[0], Value({0, 0, 0}));
  EXPECT_EQ(scene::Get(piece).x, home.x);
  EXPECT_EQ(scene::Get(piece).y, home.y);
  hand.Do("drag " + piece + " to obj_deploy_inv_heirdiary_zone_use1_1");
  EXPECT_EQ(pieces[0], Value({1, 0, 0}));
  hand.Do("press obj_int_button_reset");
  EXPECT_EQ(pieces[0], Value({0, 0, 0}));

  hand.Do("wait 70");
  // A skipped puzzle must end like a solved one: its event is done and the monogram can be taken.
  hand.Do("press obj_int_button_skip_button");
  hand.Do("until done win_heirdiary");
  hand.Do("press spr_deploy_inv_heirdiary_mcgraymonogram");
  hand.Do("until item inv_mcgraymonogram");
}

TEST(Connector, CallsOnlyTheLastContact) {
  Hand hand({"brownconnector"});
  const std::string button = "press obj_deploy_inv_brownconnector_";
  const std::string call = "clk_brownconnector_call";
  hand.Do("press inv_brownconnector");
  hand.Do(button + "on");
  // The last contact is two steps down from the first. The calls in this list are made too early,
  // the final one a single step short, so one more "down" is enough.
  for (const char* press : {"call", "up", "down", "call", "down", "down", "up", "call"}) {
    hand.Do(button + press);
    // Without this wait the check could come before a wrong call had time to begin.
    hand.Do("until free");
    hand.Do("expect not done " + call);
  }
  hand.Do(button + "down");
  hand.Do(button + "call");
  hand.Do("until done " + call);
}

TEST(Connector, RingsUntilItIsSwitchedOnAndClosesAfterTheCall) {
  Visit player("see_vodezuzmansion_drone_fly", "rm_vodezuzmansion");
  player.Do("press obj_vodezuzmansion_clk_drone_fly");
  player.Do("press spr_vodezuzmansion_stone");
  player.Do("drag inv_stone to obj_vodezuzmansion_use_stone");
  player.Do("until shown anm_brownconnector");
  player.Do("press inv_brownconnector");
  player.Do("press obj_deploy_inv_brownconnector_on");
  player.Do("until not exists anm_brownconnector");
  player.Do("press obj_deploy_inv_brownconnector_close");
  // Before the call is made the close button brings up a text, and the closing event may not even
  // start.
  player.Do("until text txt_int_blackbartext \"made a call\"");
  player.Do("expect not started clk_brownconnector_close");
}

TEST(WrongItem, IsRefusedInACloseUpButDoesNotOpenIt) {
  Visit player("get_chainwithanchor", "rm_ballroom");
  player.Do("until item inv_nailscissors");
  player.Do("drag inv_nailscissors to gzz_ballroom_stairs");
  player.Do("wait 1");
  // The second before this gives a close-up time to open, if the wrong item did open it.
  player.Do("expect zone none");
  player.Do("press gzz_ballroom_stairs");
  player.Do("drag inv_nailscissors to obj_stairs_use_chainwithanchor");
  player.Do("until text txt_int_blackbartext \"far too small\"");
}

TEST(RightItem, OpensItsCloseUpAndNoMore) {
  Visit player("use_chainwithanchor", "rm_ballroom");
  player.Do("drag inv_chainwithanchor to gzz_ballroom_stairs");
  player.Do("until zone zz_stairs");
  player.Do("wait 1");
  // Opening the close-up may neither point out the place for the chain nor use the chain up. Both
  // could come late, hence the wait.
  player.Do("expect not exists obj_hint_obj_stairs_use_chainwithanchor");
  player.Do("expect item inv_chainwithanchor");
}

// A hint that points into a view must not point at the room behind it.
TEST(WarmClothes, TakeTheirHintAlong) {
  Hand hand({"warmclothes", "nailscissors"}, "use_nailscissors");
  hand.Do("press inv_warmclothes");
  hand.Do("press obj_int_button_hint_button");
  const std::string ring = "exists obj_hint_obj_deploy_inv_warmclothes_use_nailscissors";
  hand.Do("until " + ring);
  // No time passes between the closing and the check, so the ring has to go together with the
  // view.
  common_impl::AndroidBackPressed();
  hand.Do("expect not " + ring);
}

// A phone's back key knows no lock.
TEST(WarmClothes, AreCutEvenIfTheViewIsClosedMeanwhile) {
  constexpr int kBackKey = 27;
  chapters::Player phone("level1", "use_nailscissors", "rm_ballroom", {.device = "android"});
  phone.Do("press inv_warmclothes");
  phone.Do("drag inv_nailscissors to obj_deploy_inv_warmclothes_use_nailscissors");
  // The key comes right after the drop, while the cut is still going on. The event must be done
  // all the same, and the hook must be there when the view is opened again.
  phone.game().Key(kBackKey);
  for (const char* line :
       {"until view none", "expect done use_nailscissors", "press inv_warmclothes",
        "press spr_deploy_inv_warmclothes_climbinghook", "until done get_climbinghook"})
    phone.Do(line);
}

// What follows the talk moves in the view, where nothing can move any more.
TEST(Connector, LeavesThePlayerFreeIfItIsPutAwayDuringTheCall) {
  Hand hand({"brownconnector"}, "clk_brownconnector_on");
  const std::string button = "press obj_deploy_inv_brownconnector_";
  hand.Do("press inv_brownconnector");
  for (const char* press : {"on", "down", "down", "call"}) hand.Do(button + press);
  hand.Do("until open obj_int_dialog_character_input");
  // The talk is waiting for a press at this moment, and it outlives the view it began in.
  common_impl::HideDeployInv();
  hand.Do("wait 1");
  hand.Do("press obj_int_dialog_character_input");
  hand.Do("until done dlg_vodezuzmansion_shade");
  // Whatever follows the talk gets time to start, and to lock the player if it waits for a
  // movement that cannot end.
  hand.Do("wait 3");
  hand.Do("expect free");
  hand.Do("press inv_brownconnector");
  hand.Do(button + "close");
}

TEST(Pickups, AreReportedOnceByAPhone) {
  // Declared before the player, so the folder outlives the game that writes its log there.
  const TemporaryFolder folder;
  play::Player player({.saves = folder.path, .device = "android"}, OfferGame);
  player.Do("begin level1");
  player.Do("story get_brownflashlight in rm_ballroom");
  player.Do("press gzz_ballroom_stairs");
  player.Do("press spr_stairs_brownflashlight");
  player.Do("until item inv_brownflashlight");
  player.Do("until free");
  const std::string log = folder.Read("log.txt"), report = "analytics 16 brownflashlight";
  const size_t first = log.find(report);
  // The test must stop here if there is no report: npos + 1 is 0, and the second search would
  // start from the top and find nothing as well.
  ASSERT_NE(first, std::string::npos);
  EXPECT_EQ(log.find(report, first + 1), std::string::npos);
}

// Else one would stand still over the options, as long as they are open.
TEST(Pickups, LandBeforeTheGameIsHeld) {
  play::Player player({}, OfferGame);
  player.Do("begin level1");
  player.Do("story get_brownflashlight in rm_ballroom");
  player.Do("press gzz_ballroom_stairs");
  player.Do("press spr_stairs_brownflashlight");
  player.Do("wait 0.1");
  // Makes sure that the item is still in flight when the menu is pressed; otherwise the last check
  // would prove nothing.
  EXPECT_TRUE(scene::Exists("fly_int_inventory_brownflashlight_1"));
  player.Do("press obj_int_button_menu");
  player.Do("until open dialog_options_button_right");
  EXPECT_FALSE(scene::Exists("fly_int_inventory_brownflashlight_1"));
}

TEST(ItemsInPieces, CanBeUsedWhenAllAreThere) {
  // The shared slot bears the name of piece 44, so that piece comes last in one order and first in
  // the other.
  for (const Names& order : {Names{"14", "23", "34", "44"}, Names{"44", "14", "34", "23"}}) {
    Hand hand({});
    for (size_t i = 0; i < order.size(); ++i) {
      const std::string event = "get_mouldingpiece" + order[i];
      // Marking the event does not run what belongs to it, so the handler is called separately.
      common_impl::SetEventDone(event);
      common::CallEventHandler(event);
      // The frame shows how many pieces are there, from 1 to 4, and the fourth makes the item one
      // that can be dragged.
      EXPECT_EQ(scene::Get("anm_mouldingpiece44_num").frame, int(i) + 1);
      EXPECT_EQ(scene::Get("inv_mouldingpiece44").drag, i == 3) << i;
    }
  }
}

// A plus at its icon shines while something can be done inside an item.
struct Plus {
  Names items;  // the first one has the plus
  Names done;
  bool shines;
};
class PlusMarker : public testing::TestWithParam<Plus> {};

TEST_P(PlusMarker, ShinesWhileSomethingCanBeDone) {
  const auto& [items, done, shines] = GetParam();
  Hand hand(items);
  for (const std::string& event : done) common_impl::SetEventDone(event);
  // The events were marked without their handlers, so the story has to look at them anew before
  // the plus is right.
  story::Refresh();
  // The bool becomes 1 or 0, so the light must be fully on or fully off.
  EXPECT_EQ(scene::Get("anm_" + items[0] + "_plus_light").alpha, shines);
}

// An item can shine, go dark and shine again: the clothes alone offer nothing, with the scissors
// they can be cut, and once cut they hold something to take. The connector goes dark when switched
// on, until the island opens.
INSTANTIATE_TEST_SUITE_P(
    level1, PlusMarker,
    testing::Values(
        Plus{{"warmclothes"}, {}, false}, Plus{{"warmclothes", "nailscissors"}, {}, true},
        Plus{{"warmclothes"}, {"use_nailscissors"}, true},
        Plus{{"brokendrone", "droneremote"}, {}, true},
        Plus{{"brokendrone"}, {"use_droneremote"}, false},
        Plus{{"brokendrone"}, {"use_ropeladder", "use_droneremote", "use_droneblade22"}, true},
        Plus{{"jamesconnector"}, {}, true},
        Plus{{"jamesconnector"}, {"clk_jamesconnector_on"}, false},
        Plus{{"jamesconnector"}, {"clk_jamesconnector_on", "opn_frozenisland"}, true},
        Plus{{"vikingletter"}, {"opn_vikingletter"}, false}));

TEST(Items, SayWhenTheyAreReadyToBeTaken) {
  Hand hand({"brokendrone"});
  for (const char* const event : {"use_ropeladder", "use_droneremote", "use_droneblade22"}) {
    // Checked before each event, so with none, one and two repairs done the drone must still bear
    // its broken name.
    EXPECT_EQ(scene::Get("inv_brokendrone").text, "inv_brokendrone") << event;
    common_impl::SetEventDone(event);
    story::Refresh();
  }
  EXPECT_EQ(scene::Get("inv_brokendrone").text, "inv_drone");
  hand.Do("press inv_brokendrone");
  hand.Do("until text txt_int_blackbartext \"It is ready\"");
}

// A finger cannot rest on an item: there, a tap tells its name.
TEST(Items, TellTheirNamesToAMouse) {
  for (const std::string device : {"pc", "android"}) {
    SCOPED_TRACE(device);
    play::Player player({.device = device}, OfferGame);
    player.Do("begin level1");
    player.Do("story use_nailscissors in rm_ballroom");
    const auto shown = [] { return scene::Get("obj_int_popup_impl").visible; };
    player.Do("hover inv_hammer");
    player.Do("wait 1.5");
    EXPECT_EQ(shown(), device == "pc");
    // Going straight from one item to the next must bring up a name again after the same rest.
    player.Do("hover inv_warmclothes");
    player.Do("wait 1.5");
    EXPECT_EQ(shown(), device == "pc") << "each name has its own time";
  }
}

}  // namespace
