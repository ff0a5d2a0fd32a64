/*
 * Follows a find from the moment it is made to the room that shows it: toasts and counters slide
 * in and out over a bench room, and the galleries open from there. The fixture loads the gallery
 * modules itself, and its helpers let two seconds pass after each step so that fades are over
 * before anything is read. Tests drive time by hand and compare positions at chosen moments, so
 * the order and length of the Advance calls are part of what is checked. Finds are made either
 * through the game's own calls or by writing into the profile before a gallery is entered.
 */
#include <gtest/gtest.h>

#include "assets/rules/achievements.h"
#include "assets/rules/collectibles.h"
#include "assets/rules/galleries.h"
#include "assets/shared/core.h"
#include "platform/scene_tree.h"
#include "tests/workshop.h"

using namespace platform;
using namespace interface;

namespace {

// What tells of finds and achievements during a game, and the rooms where they are looked at.
class Collections : public testing::Test {
 protected:
  // bench_ is a member and so already runs here, which loading and Init rely on.
  Collections() {
    for (const std::string word : {"achievements", "collectibles", "collectibles2"}) {
      modules::Load("assets/levels/menu/rm_" + word + "/mod_" + word);
      modules::Call("rm_" + word, "Init");
    }
    bench_.game.Move(kAside);
  }

  static double X(const char* object) { return scene::Get(object).x; }
  static double Alpha(const std::string& object) { return scene::Get(object).alpha; }
  static Value& Record(const char* at) {
    // A path that is not there yet is created, so a test can write through the result as well as
    // read it.
    return profiles::profile_global()[Value::json_pointer(at)];
  }

  void Enter(const std::string& gallery) {
    common_impl::EnterRmWithoutInterface(gallery);
    bench_.game.Advance(2);
  }
  void Leave() {
    modules::Call(room::GetCurrent(), "Hide");
    bench_.game.Advance(2);
  }
  bool Press(const std::string& object) {
    // Tells whether the click reached the object; tests also use a false to show that something is
    // shut or out of reach. Time passes either way.
    const bool pressed = bench_.game.Click(object);
    bench_.game.Advance(2);
    return pressed;
  }

  static constexpr Point kAside = {512, 20};  // where nothing comes out
  Workshop bench_{
      {},
      {InterfaceWidget_collectibles2, InterfaceWidget_collectibles, InterfaceWidget_achievements,
       InterfaceWidget_morph, InterfaceWidget_all_collectibles, InterfaceWidget_Window}};
};

TEST_F(Collections, AchievementIsToldForAWhile) {
  const char* const toast = "obj_int_achievements";
  ShowAchievements("ho_one_min");
  bench_.game.Advance(3.5);
  // The toast stands at 202 when it is out and at -185 when it has gone.
  EXPECT_EQ(X(toast), 202);

  ShowAchievements("mg_one_min");  // it goes back, and comes again with the other
  EXPECT_EQ(scene::Get("txt_int_achievements_achiev_name").text,
            "str_achievements_name_mg_one_min");
  // Two looks 0.6 seconds apart: at the first the toast is fully back, at the second it is out
  // again.
  bench_.game.Advance(0.6);
  EXPECT_EQ(X(toast), -185);
  bench_.game.Advance(0.6);
  EXPECT_EQ(X(toast), 202);

  bench_.game.Move(scene::Middle(*scene::Find("obj_int_achievements_button")));
  // Far longer than the toast stays once the pointer has left it, which is less than the 3.7
  // seconds given below.
  bench_.game.Advance(10);
  EXPECT_EQ(X(toast), 202) << "the pointer is on it";
  bench_.game.Move(kAside);
  bench_.game.Advance(3.7);
  EXPECT_EQ(X(toast), -185);
  EXPECT_FALSE(scene::Get("obj_int_achievements_root").visible);
}

TEST_F(Collections, AchievementLeadsToItsBadge) {
  common_impl::CheckGiveCustomAchiev("mg_one_min");
  bench_.game.Advance(0.7);
  // An assertion, as all that follows takes place in the room this press leads to.
  ASSERT_TRUE(Press("obj_int_achievements_button"));
  EXPECT_EQ(room::GetCurrent(), "rm_achievements");
  // The finished badge and the plain one are two objects, of which one is shown and the other
  // hidden. A badge that was not earned must stay as it was.
  EXPECT_EQ(Alpha("spr_achievements_fin_1mg_1minutes"), 1);
  EXPECT_EQ(Alpha("spr_achievements_1mg_1minutes"), 0);
  EXPECT_EQ(Alpha("spr_achievements_fin_secretroom"), 0);
  EXPECT_EQ(Record("/achievements/mg_one_min/show"), 1);
  EXPECT_TRUE(Press("obj_achievements_btn_exit"));
  EXPECT_EQ(room::GetCurrent(), "rm_bench");
  EXPECT_EQ(X("obj_int_achievements"), -185);

  common_impl::AchievementsInit();  // somebody else plays
  Enter("rm_achievements");
  EXPECT_EQ(Alpha("spr_achievements_fin_1mg_1minutes"), 0);
}

TEST_F(Collections, BadgeExplainsItselfInsideTheStage) {
  // The window stands 142 above the pointer (600 gives 458), but 182 below one at 200, which gives
  // 382. Near a side it is moved inwards: on a stage 1024 wide a pointer at 900 gives 720, while
  // 1366 leaves it at 900.
  const struct {
    double width;
    Point pointer, window;
  } cases[] = {{1024, {900, 600}, {720, 458}}, {1024, {150, 600}, {340, 458}},
               {1024, {500, 300}, {500, 158}}, {1024, {800, 200}, {740, 382}},
               {1366, {80, 200}, {113, 382}},  {1366, {900, 600}, {900, 458}}};
  Enter("rm_achievements");
  const Fn enter = scene::Get("spr_achievements_fin_secretroom").enter;
  for (const auto& [width, pointer, window] : cases) {
    bench_.game.Resize(width);
    bench_.game.Move(pointer);
    // Called by hand, so that the pointer can be anywhere and need not be on the badge; the window
    // goes by the pointer.
    enter();
    const scene::State& shown = scene::Get("obj_achievements_window");
    EXPECT_EQ(shown.x, window.x) << pointer.x << " of " << width;
    EXPECT_EQ(shown.y, window.y) << pointer.y;
  }
}

// It fades as long as the room is there, and a quick hand has left by then.
TEST_F(Collections, BadgeIsNotStillExplainedAtTheNextVisit) {
  Enter("rm_achievements");
  bench_.game.Move(scene::Position("spr_achievements_fin_secretroom"));
  bench_.game.Advance(0.5);
  EXPECT_TRUE(scene::Get("obj_achievements_window").visible);
  EXPECT_TRUE(Press("obj_achievements_btn_exit"));
  common_impl::EnterRmWithoutInterface("rm_achievements");
  bench_.game.Advance(2);
  EXPECT_FALSE(scene::Get("obj_achievements_window").visible);
}

// One kind alone, while the tab makes way; or all of them, out of the tab.
TEST_F(Collections, CountersComeOut) {
  const char* const tab = "obj_int_button_all_collectibles";
  const char* const keepsakes = "obj_int_button_collectibles";
  common_impl::GetCollectItem(3);
  bench_.game.Advance(0.7);
  // The tab rests at 1015, makes way to 1060 and opens to 664. A counter is out at 859 and away at
  // 1210.
  EXPECT_EQ(X(tab), 1060);
  EXPECT_EQ(X(keepsakes), 859);
  EXPECT_EQ(scene::Get("txt_int_button_collectibles_button_count").param0, "1");
  bench_.game.Advance(3.8);
  EXPECT_EQ(X(keepsakes), 1210);
  EXPECT_EQ(X(tab), 1015);

  EXPECT_TRUE(bench_.game.Click("obj_int_button_all_collectibles_button"));
  bench_.game.Move(kAside);
  bench_.game.Advance(0.7);
  common_impl::GetCollectItem(4);
  // The number changes at once, before any time has passed.
  EXPECT_EQ(scene::Get("txt_int_button_collectibles_button_count").param0, "2");
  bench_.game.Advance(2.8);
  for (const auto& [object, x] : {std::pair(tab, 664), {keepsakes, 859}}) EXPECT_EQ(X(object), x);
  EXPECT_EQ(X("obj_int_button_collectibles2"), 859);
  EXPECT_EQ(X("obj_int_button_morph"), 643);
  bench_.game.Advance(1);
  for (const auto& [object, x] : {std::pair(tab, 1015), {keepsakes, 1210}}) EXPECT_EQ(X(object), x);
}

TEST_F(Collections, PictureGrowsWithItsPieces) {
  const struct {
    int found;
    bool whole;
  } visits[] = {{2, false}, {5, true}};
  // The profile is kept between the visits, so the second adds pieces 3 to 5 to the two found
  // before, and five make the picture whole.
  for (const auto& [found, whole] : visits) {
    for (int number = 1; number <= found; ++number)
      Record("/collectibles2")["get_collect2_item_" + std::to_string(number)]["done"] = true;
    const std::string last = "spr_collectibles2_1_puzzle_" + std::to_string(found);
    Enter("rm_collectibles2");
    EXPECT_FALSE(Press("obj_collectibles2_lvl_2_state"));
    // The newest piece is missing from the small picture until the large one has been opened.
    EXPECT_EQ(Alpha(last + "_mini"), 0);
    EXPECT_EQ(scene::Get("txt_collectibles2_1_count").param0, std::to_string(found));
    EXPECT_TRUE(Press("obj_collectibles2_lvl_1"));
    EXPECT_EQ(Alpha(last), 1);
    EXPECT_EQ(Alpha(last + "_mini"), 1);
    // Only a whole picture has a button to set it, and only that brings up the dialog whose button
    // comes next.
    EXPECT_EQ(Press("btn_collectibles2_1_set"), whole);
    EXPECT_EQ(Press("dialog_common_button_right"), whole);
    // The same button has two uses: it closes an open picture first, and leaves the room when none
    // is open.
    EXPECT_TRUE(Press("obj_collectibles2_btn_exit"));
    EXPECT_EQ(room::GetCurrent(), "rm_collectibles2") << "it has put the picture back";
    EXPECT_EQ(Alpha("spr_collectibles2_lvl_1_done"), whole);
    EXPECT_TRUE(Press("obj_collectibles2_btn_exit"));
    EXPECT_EQ(room::GetCurrent(), "rm_bench");
  }
}

TEST_F(Collections, PicturesOpenWithTheStory) {
  const struct {
    const char *type, *chapter;
    bool won, bonus_started;
    // Two counts, because a picture can look shut and still open: with the story won and the bonus
    // not started, three look open but all four can be opened.
    int look_open, open;
  } players[] = {{"std", "level1", false, false, 1, 1},
                 {"std", "level3", false, false, 3, 3},
                 {"std", "level1", true, false, 3, 4},
                 {"std", "level1", true, true, 4, 4},
                 {"ext", "levelext", true, true, 4, 4}};
  for (const auto& [type, chapter, won, bonus_started, look_open, open] : players) {
    // All of this is written anew for each player, since the profile is shared by the cases, and
    // before Enter, so that the room is entered with it.
    profiles::profile_global()["currentprogress"] = type;
    common::progress_common(type)["chapter"] = chapter;
    common::progress_common("std")["gamewin"] = won;
    common::progress_common("ext")["gamestart"] = bonus_started;
    Enter("rm_collectibles2");
    int looking_open = 0, opened = 0;
    for (const std::string number : {"1", "2", "3", "4"}) {
      looking_open += Alpha("obj_collectibles2_lvl_" + number + "_state") == 1;
      Press("obj_collectibles2_lvl_" + number);
      // The result of the press is not asked for; what counts is whether the picture came up. It
      // is closed again so that it does not lie over the next one.
      if (scene::Get("obj_zz_collectibles2_" + number).visible) {
        ++opened;
        Press("obj_collectibles2_btn_exit");
      }
    }
    EXPECT_EQ(looking_open, look_open) << type << " " << chapter;
    EXPECT_EQ(opened, open) << type << " " << chapter;
    Leave();
  }
}

}  // namespace
