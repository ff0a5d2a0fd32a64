/*
 * Tests the rules of play one by one: events, game modes, cursors, puzzles, searches, map markers,
 * wrong uses of items, and notes. Each test enters the house first, because the rules read and
 * write the current profile and scene. It then sets the few entries the rule depends on, calls the
 * rule directly and reads the profile, the scene or the interface. Fades and charging need game
 * time, so results are read after an Advance.
 */
#include <gtest/gtest.h>

#include <set>

#include "assets/rules/buttons.h"
#include "assets/rules/cursors.h"
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/items.h"
#include "assets/rules/map.h"
#include "assets/rules/notes.h"
#include "assets/rules/puzzles.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "platform/cursor.h"
#include "tests/house.h"

using namespace platform;

namespace {

// A reference into the live profile: what is written through it counts at once for the rules under
// test.
Value& Record() { return profiles::profile_global(); }

// Without a switch name only the mode changes, and switches set by an earlier call stay as they
// were.
void SetMode(int mode, const std::string& custom_switch = "", bool on = false) {
  Record()["gamemode"] = mode;
  if (!custom_switch.empty()) Record()["gamemode_custom"][custom_switch] = on;
}

// A saved game of an older version lacks events that the chapter has now.
TEST(StoryEvents, WithoutARecordAreNotDone) {
  house::Visit hall;
  common_impl::SetEventStart("get_key");
  EXPECT_TRUE(common_impl::IsEventStart("get_key"));
  EXPECT_FALSE(common_impl::IsEventDone("get_key"));
  common_impl::SetEventDone("get_key");
  EXPECT_TRUE(common_impl::IsEventDone("get_key"));

  // An event with no entry cannot be finished: the call neither makes it done nor adds a key to
  // the record. Tests that finish an event of their own therefore create its entry first.
  common_impl::SetEventDone("get_lantern");
  EXPECT_FALSE(common_impl::IsEventDone("get_lantern"));
  EXPECT_FALSE(Record()["progress"]["std"].contains("get_lantern"));
}

// Modes 0 and 1 allow help with the switch off, and mode 2 refuses it with the switch on. Mode 3
// goes by the switch, so {3, true} allows and {3, false} refuses.
TEST(GameMode, DecidesOnHelp) {
  struct {
    int mode;
    bool custom, allowed;
  } const cases[] = {
      {0, false, true}, {1, false, true}, {2, true, false}, {3, true, true}, {3, false, false}};
  house::Visit hall;
  for (const auto& [mode, custom, allowed] : cases) {
    SetMode(mode, "hint", custom);
    EXPECT_EQ(common_impl::HelpAllowed("hint"), allowed) << mode << custom;
  }
}

// Agent 3 has pictures of its own for hand and get, ending in _w, but shares the loupe. Where the
// mode denies cursor help, as mode 2 does, or mode 3 with its switch off, the plain cursor is
// shown whatever was wanted.
TEST(Cursors, FollowAgentAndMode) {
  struct {
    int agent, mode, wanted;
    const char* shown;
  } const cases[] = {{1, 0, CURSOR_HAND, "cursor_hand"}, {3, 0, CURSOR_HAND, "cursor_hand_w"},
                     {3, 0, CURSOR_GET, "cursor_get_w"}, {3, 0, CURSOR_LOUPE, "cursor_loupe"},
                     {3, 2, CURSOR_HAND, "cursor"},      {1, 3, CURSOR_HAND, "cursor"}};
  house::Visit hall;
  for (const auto& [agent, mode, wanted, shown] : cases) {
    SetMode(mode, "cursor", false);
    common::progress_common()["currentagent"] = agent;
    // Otherwise the picture of the case before could pass for the result of this one.
    input::Cursor(CURSOR_DEFAULT);
    common_impl::SetCursor(wanted);
    EXPECT_EQ(input::ShownCursor()->image, std::string("assets/cursors/") + shown) << agent << mode;
  }
}

// Time in one puzzle does not recharge the skip of another.
TEST(Puzzles, KeepASkipChargeEach) {
  house::Visit hall;
  interface::WidgetAdd(interface::InterfaceWidget_BtnSkip);
  for (const char* win : {"win_clock", "win_stove"}) {
    common::progress_entry(win) = {{"done", 0}, {"start", 0}};
  }
  EXPECT_TRUE(common_impl::MiniGameShow("clock"));
  // Read before any time has passed, so this is the full wait. The value counts down to the moment
  // the skip is ready.
  const double charging = interface::ButtonSkipGetTime();
  hall.game.Advance(10);
  const double rest = interface::ButtonSkipGetTime();
  EXPECT_LT(rest, charging);
  EXPECT_TRUE(common_impl::MiniGameHide("clock"));

  common_impl::MiniGameShow("stove");
  EXPECT_NEAR(interface::ButtonSkipGetTime(), charging, 0.05);
  // The clock has charged for 10 seconds. These 100 belong to the stove, and the clock must come
  // back with the rest it was left with.
  hall.game.Advance(100);
  common_impl::MiniGameHide("stove");

  // Show answers true only at the first visit. Hide answers true while the puzzle is unsolved, and
  // false once win_clock is done.
  EXPECT_FALSE(common_impl::MiniGameShow("clock"));
  EXPECT_NEAR(interface::ButtonSkipGetTime(), rest, 0.05);
  common_impl::SetEventDone("win_clock");
  EXPECT_FALSE(common_impl::MiniGameHide("clock"));
}

// The reset and skip buttons act on what lies in front.
TEST(Puzzles, InFrontAreReset) {
  house::Visit hall;
  interface::WidgetAdd(interface::InterfaceWidget_Deploy_Inv);
  scene::Create(scene::Group, "deploy_inv_casket");
  std::string reset;
  for (const std::string module : {"rm_hall", "zz_chest", "casket"}) {
    // The house has the room and the zone already; only casket is new. Its name is that of the
    // panel without deploy_inv_.
    if (!modules::Find(module)) modules::Define(module);
    modules::Find(module)->ops["Reset"] = [&reset, module] { reset = module; };
  }
  // The variable keeps its last value, so a press that reaches no module returns the previous name
  // and fails the next comparison. The second of waiting lets whatever was just opened arrive.
  const auto press = [&] {
    hall.game.Advance(1);
    common_impl::ButtonReset_Click();
    return reset;
  };
  EXPECT_EQ(press(), "rm_hall");
  common_impl::ShowDeployInv("inv_casket");
  EXPECT_EQ(press(), "casket");
  common::GotoSubRoom("zz_chest");
  EXPECT_EQ(press(), "zz_chest");
}

// Whoever stops at the won dialog goes on in the room that the scene was entered from.
TEST(Searches, LeadBackToTheirRoom) {
  house::Visit hall;
  common::progress_entry("win_shed") = {{"done", 0}, {"start", 0}};
  common::game().exit_rooms["ho_shed"] = "rm_garden";
  std::string rewarded_in;
  common::AddSubscriber("win_shed", [&] { rewarded_in = room::GetCurrent(); });

  common_impl::DialogHo_Show("ho_shed");
  EXPECT_TRUE(common_impl::IsEventDone("win_shed"));
  // The exit room is saved as soon as the dialog shows, while the hall is still on stage.
  EXPECT_EQ(common::progress_common()["currentroom"], "rm_garden");
  common_impl::DialogHo_Hide("shed");
  // Whoever listens for the win is called before the room changes, and so still finds the hall.
  EXPECT_EQ(rewarded_in, "rm_hall");
  hall.game.Advance(2);
  EXPECT_EQ(room::GetCurrent(), "rm_garden");
}

TEST(MapTasks, MarkTheirRooms) {
  house::Visit hall;
  const Names rooms = {"qvoffice", "ballroom", "frozenisland"};
  interface::WidgetAdd(interface::InterfaceWidget_Map);
  for (const std::string& room : rooms) common_impl::VisitMapRoom(room);
  // The markers are worked out before the map is shown, and read while it is open. Closing it
  // again lets the next call start from the same state.
  const auto marked = [&] {
    common_impl::MapSetTask();
    interface::MapShow();
    hall.game.Advance(1);
    Names with_task;
    for (const std::string& room : rooms)
      if (scene::Get("obj_map_marker_task_screen_1_" + room).visible) with_task.push_back(room);
    interface::MapClose();
    hall.game.Advance(1);
    return with_task;
  };
  common::game().progress_names_room = {{"get_key", "rm_qvoffice"},
                                        {"clk_lid", "rm_ballroom", {"get_key"}},
                                        {"clk_bell", "rm_frozenisland"}};
  // A room is marked when its task has a hint, is not done and has its conditions met. At first
  // clk_lid waits for get_key, and clk_bell has no hint, so only qvoffice is left.
  common_impl::hint() = {{"get_key", {}}, {"clk_lid", {}}};
  EXPECT_EQ(marked(), Names{"qvoffice"});

  common_impl::SetEventDone("get_key");
  EXPECT_EQ(marked(), Names{"ballroom"});

  // Markers are help too, and mode 2 gives none.
  SetMode(2);
  EXPECT_EQ(marked(), Names{});
}

TEST(WrongApply, NeverRemarksTheSameTwice) {
  house::Visit hall;
  std::set<int> heard;
  // The remarks are numbered from 1, so starting at 0 lets the first one be any of them. The set
  // must hold all three in the end, which a rule that merely alternates between two would fail.
  for (int last = 0, i = 0; i < 100; ++i) {
    common_impl::WrongApply();
    const int now = Record()["wrongapply"]["bbt_wrongapply"];
    EXPECT_NE(now, last);
    heard.insert(last = now);
  }
  EXPECT_EQ(heard, (std::set<int>{1, 2, 3}));
}

// A letter in the hall, whose large picture lies in the middle of the room.
struct Notes : testing::Test {
  Notes() {
    scene::Create(scene::Group, "spr_hall_letter", "rm_hall", {.x = 200, .y = 600});
    scene::Create(scene::Group, "spr_hall_letter_big", "rm_hall",
                  {.active = false, .input = false, .alpha = 0, .x = 512, .y = 300});
    // A group has no picture to be pressed on, so it needs a hit area of its own.
    scene::Set("spr_hall_letter", {.hit = Rect{-20, -20, 40, 40}, .press = Toggle});
    scene::Set("spr_hall_letter_big", {.press = Toggle});
  }
  // One call for both directions: it opens a closed note and closes an open one.
  static void Toggle() { common_impl::NoteScale("spr_hall_letter", "", true); }
  static double X() { return scene::Get("spr_hall_letter_big").x; }

  // Though declared below the constructor, this is built before its body runs, so rm_hall exists
  // when the letter is put there.
  house::Visit hall;
};

TEST_F(Notes, CloseWithAPressAnywhere) {
  ASSERT_TRUE(hall.game.Click("spr_hall_letter"));
  hall.game.Advance(0.5);
  EXPECT_EQ(X(), 512);
  EXPECT_FALSE(common_impl::ApplyObj("spr_hall_key", "spr_hall_key"))
      << "items wait while it is open";
  // This point lies on neither the letter nor the middle of its picture, so the press is no toggle
  // of either.
  hall.game.Press({900, 100});
  hall.game.Release({900, 100});
  hall.game.Advance(0.5);
  EXPECT_TRUE(common_impl::ApplyObj("spr_hall_key", "spr_hall_key"));
  EXPECT_EQ(X(), 512);
  EXPECT_TRUE(hall.game.Click("spr_hall_letter"));
}

TEST_F(Notes, CloseAgainAfterADoubleClick) {
  Toggle();
  hall.game.Advance(0.1);
  // The second call interrupts the opening. The place for reading must not be taken from wherever
  // the picture is at that moment, or it would be off at the next opening.
  Toggle();
  hall.game.Advance(1);
  EXPECT_FALSE(common_impl::IsNoteOpen());
  Toggle();
  hall.game.Advance(0.5);
  EXPECT_EQ(X(), 512) << "where it is read has not moved";
}

TEST_F(Notes, AreShutWhenThePlaceIsLeft) {
  common_impl::NoteScale("spr_hall_letter");
  hall.game.Advance(0.1);
  common_impl::NoteScaleClose({"spr_hall_letter"});
  hall.game.Advance(1);
  EXPECT_FALSE(common_impl::IsNoteOpen());
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
}

}  // namespace
