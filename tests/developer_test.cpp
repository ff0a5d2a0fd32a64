/*
 * Works the developer's panel by its buttons and keys and reads the outcome from the scene, the
 * progress records and the timers. A Panel is a visit to the test house with the developer's
 * setup, where an event done by key or list shows in the hall and the garden. Tests of the lists
 * put their own rooms or events into the game's global lists, and do so before they open the list
 * on screen. The review tests hold the level still, set marks with notes on it and check that it
 * runs again afterwards.
 */
#include <gtest/gtest.h>

#include <set>

#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "tests/chapters.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;

namespace {

constexpr int kQ = 'Q', kF1 = 112, kPause = 19, kEnter = 13, kPlus = 187;

// A developer in the hall, with the panel on screen.
struct Panel : house::Visit {
  // The comma sets `developer` before the base class gets the setup, as the game starts there.
  explicit Panel(Setup setup = {}) : Visit((setup.developer = true, setup)) {
    bus::Send("alt_f1_message");
  }
  void Press(const std::string& object) {
    // Fails by name if the object is missing or covered, where a click alone would go by
    // unnoticed.
    EXPECT_TRUE(house::Open(object)) << object;
    game.Click(object);
  }
};

// An event without a "done" in its record counts as not done.
bool IsDone(const std::string& event) {
  return common::progress_entry(event).value("done", 0) == 1;
}

}  // namespace

TEST(Developer, ListsHavePagesOfFiveColumns) {
  // A page holds 5 columns of 35, which makes 175. The room list still fits a 176th entry and goes
  // on only from 177, while the events go on from 176.
  const struct {
    const char* list;
    int entries;
    bool goes_on;
    int shown;
  } cases[] = {{"room", 175, false, 175},
               {"room", 176, false, 176},
               {"room", 177, true, 175},
               {"progress", 175, false, 175},
               {"progress", 176, true, 175}};
  for (const auto& [list, entries, goes_on, shown] : cases) {
    Panel panel;
    const std::string name = std::string("cheater_") + list, row = "spr_" + name + "_";
    common::game().room_names.assign(entries, "rm_hall");
    common::game().progress_names_room.clear();
    for (int i = 1; i <= entries; ++i)
      common::game().progress_names_room.push_back({"get_" + std::to_string(i)});
    panel.Press("spr_" + name + "_back");
    EXPECT_TRUE(house::Open(row + std::to_string(shown))) << list << entries;
    EXPECT_FALSE(scene::Exists(row + std::to_string(shown + 1))) << list << entries;
    const std::string right = "obj_" + name + "_arrow_right", left = "obj_" + name + "_arrow_left";
    EXPECT_EQ(house::Open(right), goes_on) << list << entries;
    if (!goes_on) continue;
    // Row 36 is the first of the second column, 160 to the right of row 1.
    const Point first = scene::Position(row + "1"), second = scene::Position(row + "36");
    EXPECT_EQ(second.x, first.x + 160);
    panel.Press(right);
    EXPECT_FALSE(scene::Exists(row + "1"));
    // The arrow moves on by one column, not by a page: row 1 is gone and row 36 stands where it
    // was.
    EXPECT_EQ(scene::Position(row + "36").x, first.x);
    EXPECT_TRUE(house::Open(row + std::to_string(entries)));
    panel.Press(left);
    EXPECT_EQ(scene::Position(row + "1").x, first.x);
    EXPECT_FALSE(house::Open(left));
  }
}

// Wherever the done events stand, the first page begins with the first that is still to be done.
TEST(Developer, DoneEventsLeaveNoGapInTheList) {
  for (const int every : {1, 3}) {
    Panel panel;
    auto& events = common::game().progress_names_room;
    events.clear();
    Names undone;
    for (int i = 0; i < 300; ++i) {
      const std::string event = "get_" + std::to_string(i);
      events.push_back({event});
      // With 1 the done events form one block, 0 to 39, and 260 are left; with 3 they are
      // scattered, 0, 3, 6 and so on, and 200 are left.
      const bool done = every == 1 ? i < 40 : i % every == 0;
      common::progress_entry(event)["done"] = done ? 1 : 0;
      if (!done) undone.push_back(event);
    }
    panel.Press("spr_cheater_progress_back");
    EXPECT_EQ(scene::Get("txt_cheater_progress_1").text, undone[0]);
    panel.Press("obj_cheater_progress_arrow_right");
    // One column further, the page shows rows 36 to 210 (35 + 175). Of the last rows tried, 200 is
    // still on it, while 260 is not and must have no text.
    for (const int row : {36, 100, static_cast<int>(undone.size())})
      EXPECT_EQ(scene::Get("txt_cheater_progress_" + std::to_string(row)).text,
                row <= 210 ? undone[row - 1] : "");
    // This box brings the done events back into the list, so it begins with get_0, which is done
    // in both cases.
    panel.Press("spr_cheater_progress_check_back");
    EXPECT_EQ(scene::Get("txt_cheater_progress_1").text, "get_0");
  }
}

// An event that is done stays done; a press on it does what is left to do before it.
TEST(Developer, TheListDoesAllUpToTheEventPressed) {
  const struct {
    const char* pressed;
    std::set<int> done;
  } cases[] = {{"2", {1, 2, 3, 5}}, {"5", {1, 2, 3, 4, 5}}, {"6", {1, 2, 3, 4, 5, 6}}};
  for (const auto& [pressed, done] : cases) {
    Panel panel;
    auto& events = common::game().progress_names_room;
    events.clear();
    for (int i = 1; i <= 7; ++i) {
      events.push_back({"get_" + std::to_string(i)});
      // Events 1, 2, 3 and 5 are done at first. A press on 2 therefore changes nothing, one on 5
      // does 4, and one on 6 does 4 and 6; 7 is never reached.
      common::progress_entry(events.back().event)["done"] = i < 4 || i == 5 ? 1 : 0;
    }
    panel.Press("spr_cheater_progress_back");
    // Needed for the rows to match the events: without the done ones, row 2 would not be get_2.
    panel.Press("spr_cheater_progress_check_back");
    panel.Press(std::string("spr_cheater_progress_") + pressed);
    panel.game.Advance(1.2);
    for (int i = 1; i <= 7; ++i)
      EXPECT_EQ(IsDone("get_" + std::to_string(i)), done.contains(i)) << pressed << ' ' << i;
    EXPECT_FALSE(scene::Get("cheater_progress_list").visible);
  }
}

TEST(Developer, AnEventDoneByThePanelChangesItsRoom) {
  Panel panel;
  panel.game.Key(kQ);
  EXPECT_TRUE(IsDone("get_key"));
  EXPECT_FALSE(scene::Exists("spr_hall_key"));
  EXPECT_TRUE(scene::Exists("spr_garden_gate"));  // until somebody comes there
  panel.Press("spr_cheater_room_back");
  // The second room is the garden. Going there is what makes it catch up with the event done from
  // the hall.
  panel.Press("spr_cheater_room_2");
  panel.game.Advance(1.2);
  EXPECT_EQ(room::GetCurrent(), "rm_garden");
  EXPECT_FALSE(scene::Exists("spr_garden_gate"));
  EXPECT_EQ(scene::Get("txt_cheater_current_room").text, "rm_garden");
}

// Nobody has ever turned its stones.
TEST(Developer, ASceneWonByThePanelCanBeLookedAt) {
  chapters::Player player("level3", "use_freezingsphere", "ho_onmonument", {.strict = true});
  EXPECT_NO_THROW(player.Do("press obj_onmonument_clk_stone4"));
}

TEST(Developer, WhatIsTypedIsNoCommand) {
  Panel panel;
  common::DialogWindowShow("addprofile", "add");
  panel.game.Advance(1);
  panel.game.Key(kQ);
  EXPECT_FALSE(IsDone("get_key"));
  panel.game.Key(kF1);  // writes nothing
  panel.game.Advance(1.2);
  common::DialogWindowHide("addprofile");
  panel.game.Advance(1);
  // The same key as before with the dialog gone, which shows that it was the dialog that kept it
  // from the panel.
  panel.game.Key(kQ);
  EXPECT_TRUE(IsDone("get_key"));
}

TEST(Developer, NoListLiesOverTheButtons) {
  Panel panel;
  // Eleven sounds at once, so that the music list is tried with many rows.
  for (const char* sound : {"a", "b", "c", "d", "e", "f", "g", "h", "i", "j", "k"})
    common::PlayAudio("env", sound, true);
  for (const std::string list : {"room", "progress", "execute", "music"}) {
    panel.Press("spr_cheater_" + list + "_back");
    // The console is tried with its keyboard out as well.
    if (list == "execute") panel.Press("spr_cheater_console_keyboard");
    EXPECT_TRUE(house::Open("cheater_close")) << list;
    for (const std::string button :
         {"room", "progress", "execute", "music", "sound", "skip", "mode"})
      EXPECT_TRUE(house::Open("spr_cheater_" + button + "_back")) << button << " under " << list;
  }
}

TEST(Developer, AMutedGameKeepsItsVolumes) {
  Panel panel;
  // The first press mutes and the second brings the sound back. The volume in the settings stays
  // at 1 in both, so muting is kept apart from it.
  for (const bool muted : {true, false}) {
    panel.Press("spr_cheater_sound_back");
    EXPECT_EQ(sound::Muted(), muted);
    EXPECT_EQ(settings::Get().sfx, 1);
  }
}

// A full disk must not hold the level for ever.
TEST(Developer, AReviewEndsWithItsPictureOrWithoutOne) {
  const std::string mark = "spr_cheater_review_field_mark_";
  for (const bool saved : {true, false}) {
    const TemporaryFolder folder;
    Names pictures;
    // Stands in for saving the picture and answers as the pass demands. The note must still be on
    // screen when it is called.
    Panel panel({.saves = folder.path, .picture = [&](const std::filesystem::path& file) {
                   pictures.push_back(file.filename().string());
                   EXPECT_EQ(scene::Get("txt_cheater_review_field_text_1").text, "dark");
                   return saved;
                 }});
    Game& game = panel.game;
    const auto press = [&](Point at) {
      game.Press(at);
      game.Release(at);
    };
    game.Key(kPause);
    EXPECT_FALSE(scene::Get("level_root").active);
    press({300, 400});
    game.Type("dark");
    game.Key(kQ);
    press({700, 400});  // the note comes first
    // Enter ends the note. Until then a press elsewhere sets no second mark, and even afterwards Q
    // does no event while the review lasts.
    game.Key(kEnter);
    game.Key(kQ);
    EXPECT_FALSE(IsDone("get_key"));
    EXPECT_FALSE(scene::Exists(mark + "2"));

    // The mark is held from here to the release: it follows the pointer from y 400 to 300, and the
    // plus key pressed meanwhile makes it a tenth larger.
    game.Press({300, 400});
    game.Move({300, 300});
    game.Key(kPlus);
    game.Release({300, 300});
    EXPECT_EQ(scene::Get(mark + "1").y, 300);
    EXPECT_EQ(scene::Get(mark + "1").scale_x, 1.1);

    press({700, 400});
    EXPECT_TRUE(scene::Exists(mark + "2"));
    game.Key(kPause);
    EXPECT_FALSE(scene::Exists(mark + "2"));  // it had no words
    game.Advance(0.1);
    // One name in both passes, so a picture that could not be saved is not tried again here, and
    // the review ends all the same.
    EXPECT_EQ(pictures, Names{"screenshot_1.png"});
    EXPECT_FALSE(scene::Exists(mark + "1"));
    EXPECT_TRUE(scene::Get("level_root").active);
    game.Key(kQ);
    EXPECT_TRUE(IsDone("get_key"));
  }
}

TEST(Developer, AReviewEndsWithItsLevel) {
  Panel panel;
  panel.game.Key(kPause);
  panel.game.Press({300, 400});
  // Pressed with a mark just set and the review still open. Afterwards the key in the hall must be
  // within reach, with nothing of the review over it.
  panel.game.Key(kF1);
  panel.game.Advance(1.2);
  EXPECT_EQ(room::GetCurrent(), "rm_hall");
  EXPECT_TRUE(house::Open("spr_hall_key"));
}

TEST(Developer, PlayersHaveNoPanel) {
  // A plain visit, without the setup that Panel makes; the same key then does nothing.
  house::Visit hall;
  hall.game.Key(kQ);
  EXPECT_FALSE(IsDone("get_key"));
  EXPECT_FALSE(scene::Exists("cheater"));
}

TEST(Developer, TheAutomaticPlayerIsStoppedByItsKey) {
  constexpr int kBotKey = 192;
  Panel panel;
  panel.game.Key(kBotKey);
  EXPECT_FALSE(scene::Get("cheater").visible);  // it presses what lies in front
  EXPECT_TRUE(timer::Running("tmr_cheater_bot"));
  panel.game.Key(kBotKey);
  // Ten seconds, to see that the player does not start again by itself.
  panel.game.Advance(10);
  EXPECT_FALSE(timer::Running("tmr_cheater_bot"));
}

// With nobody there yet, as on a machine that only runs tests.
TEST(Developer, AConfiguredRunBeginsItsChapter) {
  // Built by hand instead of through a Visit, because the run has to begin with no profile and
  // make its own. The house is offered before Start, so that there is a chapter to begin.
  Game game(house::WithHouse({.developer = true, .config = {{"bot.start", 1}}}));
  house::Offer();
  game.Start();
  game.Advance(3);
  EXPECT_EQ(profiles::List().size(), 1U);
  EXPECT_EQ(room::GetCurrent(), "rm_hall");
  EXPECT_TRUE(timer::Running("tmr_cheater_bot"));
}
