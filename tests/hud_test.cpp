#include <gtest/gtest.h>

#include "assets/rules/events.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widgets.h"
#include "platform/scene_tree.h"
#include "tests/workshop.h"

using namespace platform;
using namespace interface;

namespace {

// Whatever the width, all can be pressed in its middle, and nothing lies partly outside.
TEST(Hud, StandsRightOnEveryWidth) {
  for (const double width : {1024.0, 1100.0, 1194.0, 1366.0}) {
    Workshop bench({.width = width});
    ButtonInfoShow();
    ButtonResetShow();
    bench.game.Advance(1);
    for (const char* object :
         {"obj_int_button_menu", "obj_int_button_map_button", "obj_int_button_guide",
          "obj_int_button_hint_button", "obj_int_button_info", "obj_int_button_reset",
          "obj_int_button_lock", "spr_int_inventory"}) {
      const scene::Node& node = *scene::Find(object);
      const Point at = scene::Position(object);
      const Rect area = scene::HitArea(node);
      EXPECT_EQ(scene::At(at), &node) << object << " at " << width;
      EXPECT_GE(at.x + area.x, 512 - width / 2) << object << " at " << width;
      EXPECT_LE(at.x + area.x + area.w, 512 + width / 2) << object << " at " << width;
    }
  }
}

TEST(Hud, WidthMayChangeInTheMiddleOfASlide) {
  Workshop bench;
  ButtonInfoShow();
  bench.game.Advance(0.3);
  bench.game.Resize(1366);
  bench.game.Advance(0.4);
  const double wide = scene::Position("obj_int_button_info").x;
  ButtonInfoHide();
  bench.game.Advance(0.3);
  bench.game.Resize(1024);
  bench.game.Advance(0.4);
  ButtonInfoShow();
  bench.game.Advance(1);
  EXPECT_NEAR(wide, scene::Position("obj_int_button_info").x - 171, 0.01);
}

// Charged, used, recharging or switched off: its name is on its plate.
TEST(Hud, AllPicturesOfAHelpLieInOnePlace) {
  const Workshop bench;
  for (const std::string button : {"int_button_hint", "int_button_skip"}) {
    const Point charged = scene::Position("spr_" + button + "_static");
    for (const std::string& other :
         {"vid_" + button + "_loader", "vid_" + button + "_close", "spr_" + button + "_hardcore"}) {
      EXPECT_EQ(scene::Position(other).x, charged.x) << other;
      EXPECT_EQ(scene::Position(other).y, charged.y) << other;
    }
  }
}

TEST(Hud, HiddenAtOnceStaysHidden) {
  Workshop bench;
  WidgetSetVisible(InterfaceWidget_BtnMenu, false, true);
  bench.game.Advance(1);
  WidgetSetVisible(InterfaceWidget_BtnMenu, true, true);
  bench.game.Advance(0.2);
  WidgetSetVisible(InterfaceWidget_BtnMenu, false);
  bench.game.Advance(1);
  EXPECT_FALSE(scene::Get("int_button_menu").visible);
}

TEST(Hud, HelpRechargesByGameMode) {
  Workshop bench;
  const Value custom = {{"hint", true}, {"skip", false}, {"hint_value", 15}, {"skip_value", 15}};
  const struct {
    int mode;
    double hint, skip;  // seconds
  } modes[] = {{0, 30, 30}, {1, 60, 60}, {2, 60, 60}, {3, 15, 60}};
  for (const auto& [mode, hint, skip] : modes) {
    profiles::profile_global()["gamemode"] = mode;
    profiles::profile_global()["gamemode_custom"].update(custom);
    ButtonHintReload(1);
    ButtonSkipReload(1);
    EXPECT_EQ(timer::Time("tmr_int_button_hint_reload"), hint) << mode;
    EXPECT_EQ(timer::Time("tmr_int_button_skip_reload"), skip) << mode;
  }
  bench.game.Advance(7.5);
  EXPECT_NEAR(ButtonHintGetTime(), 0.5, 0.01);
  profiles::profile_global()["gamemode"] = 0;
  bus::Send("game_mode_message", {{"mode", 0}, {"realmode", 0}});
  EXPECT_EQ(timer::Time("tmr_int_button_hint_reload"), 15) << "the same part of another time";

  Listener press("Event_ButtonHint_Click");
  bench.game.Click("obj_int_button_hint_button");
  bench.game.Advance(15.1);
  DialogHide();
  bench.game.Advance(1);
  bench.game.Click("obj_int_button_hint_button");
  ASSERT_EQ(press.heard.size(), 2);
  EXPECT_EQ(press.heard[0]["hint_state"], false);
  EXPECT_EQ(press.heard[1]["hint_state"], true);
}

// That of a skip only for the puzzle that is being played.
TEST(Hud, ChargesAreKeptWhenTheGameIsClosed) {
  const struct {
    const char* room;
    int done;
    bool skip_kept;
  } cases[] = {{"mg_story", 0, true}, {"mg_story", 1, false}, {"rm_bench", 0, false}};
  for (const auto& [room, done, skip_kept] : cases) {
    Workshop bench;
    scene::Create(scene::Group, "mg_story");
    common::progress_entry("win_story") = {{"start", 1}, {"done", done}};
    common::GotoRoom(room);
    bench.game.Advance(1);
    ButtonHintReload(0.5);
    ButtonSkipReload(0.5);
    bench.game.Close();
    EXPECT_EQ(common::progress_common()["hinttimer"], 0.5) << room;
    EXPECT_EQ(common::progress_entry("win_story").value("skiptimer", 0.0), skip_kept ? 0.5 : 0)
        << room << ", " << done;
  }
}

// Also where the puzzle before it still has to wait.
TEST(Hud, ReadySkipStaysReady) {
  Workshop bench;
  ButtonSkipReload(1);
  bench.game.Advance(5);
  ButtonSkipReload(0);
  EXPECT_EQ(ButtonSkipGetTime(), 0);
}

TEST(Hud, ZoneHasAFrameThatLeavesItsContentsFree) {
  for (const char* kind : {"over_frame", "under_frame", "not_frame"}) {
    Workshop bench;
    common::GotoSubRoom("zz_box", kind);
    bench.game.Advance(1);
    EXPECT_TRUE(bench.game.Click("spr_box_screw")) << kind;
    const std::string border = "grd_int_frame_subroom_zz_box";
    EXPECT_EQ(scene::Get(border).visible, std::string(kind) != "not_frame");
    BlockSubroomClose(true);
    EXPECT_TRUE(bench.game.Click("obj_int_frame_subroom_button_zz_box")) << kind;
    EXPECT_EQ(common::GetCurrentSubRoom(), "zz_box");
    BlockSubroomClose(false);
    EXPECT_TRUE(bench.game.Click("obj_int_frame_subroom_button_zz_box")) << kind;
    bench.game.Advance(1);
    EXPECT_EQ(common::GetCurrentSubRoom(), "");
    EXPECT_FALSE(scene::Exists(border));
  }
  Workshop bench;
  common::GotoSubRoom("zz_box");
  bench.game.Advance(1);
  bench.game.Press({60, 300});
  bench.game.Release({60, 300});
  EXPECT_EQ(common::GetCurrentSubRoom(), "") << "a press beside it closes it, too";
}

TEST(Hud, ZoneThatOpensWhileAnotherClosesKeepsItsFrame) {
  Workshop bench;
  common::GotoSubRoom("zz_box");
  bench.game.Advance(1);
  common::CloseSubRoom();
  bench.game.Advance(0.2);
  common::GotoSubRoom("zz_drawer");
  bench.game.Advance(1);
  EXPECT_TRUE(bench.game.Click("obj_int_frame_subroom_button_zz_drawer"));
}

TEST(Hud, FrameStretchesBetweenItsCorners) {
  Workshop bench;
  scene::Create(scene::Grid, "grd_frame");
  scene::Create(scene::Group, "pnt_frame_rgt_bot");
  const struct {
    grid_params size;
    double left, second, right, corner;
  } frames[] = {{{100, 60, 30, 20, 50, 20}, -55, -25, 55, 55},  // no smaller than its pieces
                {{201, 61, 30, 20, 50, 20}, -100, -70, 100, 100.5}};
  for (const auto& [size, left, second, right, corner] : frames) {
    FrameGridSet("frame", size);
    const std::vector<Point> points = scene::Get("grd_frame").points;
    ASSERT_EQ(points.size(), 16);
    EXPECT_EQ(points[0].x, left);
    EXPECT_EQ(points[5].x, second);
    EXPECT_EQ(points[5].y, -10);
    EXPECT_EQ(points[15].x, right);
    EXPECT_EQ(scene::Get("pnt_frame_rgt_bot").x, corner);
  }
}

TEST(Hud, ItemOpensIntoItsViewWithItsHooks) {
  Workshop bench;
  bench.Take("purse");
  Names told;
  modules::Module& purse = modules::Define("purse");
  for (const std::string hook : {"PreOpen", "Open", "PreClose", "Close"}) {
    purse.ops[hook] = [&, hook] { told.push_back(hook); };
  }
  common_impl::SetEventStart("win_purse");
  bench.game.Click("inv_purse");
  EXPECT_EQ(told, Names{"PreOpen"});
  EXPECT_EQ(GetCurrentInv(), "deploy_inv_purse");
  bench.game.Advance(0.6);
  EXPECT_TRUE(bench.game.Click("spr_deploy_inv_purse_coin"));
  ButtonSkipReload(1);
  bench.game.Advance(6);
  DeployInvHide();
  DeployInvHide();  // the phone's back key knows no lock
  bench.game.Advance(0.6);
  EXPECT_EQ(told, (Names{"PreOpen", "Open", "PreClose", "Close"}));
  EXPECT_EQ(GetCurrentInv(), "");
  EXPECT_EQ(scene::Parent("deploy_inv_purse"), "workshop_hub");
  EXPECT_NEAR(common::progress_entry("win_purse")["skiptimer"].get<double>(), 0.8, 0.01);
}

TEST(Hud, ObjectiveIsToldOnceAndKept) {
  Workshop bench;
  EXPECT_FALSE(bench.game.Click("obj_int_button_task"));
  int closed = 0;
  KeyTaskAdd("lvl1_task_1", [&] { ++closed; });
  bench.game.Advance(0.6);
  EXPECT_EQ(scene::Get("txt_int_dialog_task_header").text, "str_dialog_task_header_new_task");
  EXPECT_TRUE(bench.game.Click("obj_int_dialog_task"));
  bench.game.Advance(0.6);
  EXPECT_EQ(closed, 1);
  EXPECT_TRUE(bench.game.Click("obj_int_button_task"));
  bench.game.Advance(0.6);
  EXPECT_EQ(scene::Get("txt_int_dialog_task_description").text, "str_dialog_task_lvl1_task_1");
  EXPECT_EQ(scene::Get("txt_int_dialog_task_header").text, "str_dialog_task_header_current_task");
  EXPECT_EQ(profiles::profile_global()["task_current"], "lvl1_task_1");
  KeyTaskDone();
  EXPECT_EQ(profiles::profile_global()["task_current"], "none");
}

// Who never presses the strip is told all the same.
TEST(Hud, NewObjectiveTakesThePlaceOfTheOldOne) {
  Workshop bench;
  int closed = 0;
  KeyTaskAdd("lvl1_task_1", [&] { ++closed; });
  for (const double meanwhile : {0.2, 5.0}) {  // it fades in, or is read
    bench.game.Advance(meanwhile);
    KeyTaskAdd("lvl1_task_2");
    KeyTaskAdd("lvl1_task_3", [&] { ++closed; });
    bench.game.Advance(2);
    EXPECT_EQ(scene::Get("txt_int_dialog_task_description").text, "str_dialog_task_lvl1_task_3");
    EXPECT_EQ(scene::Get("obj_int_dialog_task").alpha, 1);
  }
  EXPECT_EQ(closed, 2);
}

TEST(Hud, ObjectiveStaysUntilItIsPressed) {
  Workshop bench;
  int closed = 0;
  KeyTaskAdd("lvl1_task_1", [&] { ++closed; });
  bench.game.Advance(60);
  EXPECT_EQ(closed, 0);
  EXPECT_TRUE(bench.game.Click("obj_int_dialog_task"));
  bench.game.Advance(0.6);
  EXPECT_EQ(scene::Get("obj_int_dialog_task").alpha, 0);
  EXPECT_EQ(closed, 1);
}

// What comes at the same moment has room side by side.
TEST(Hud, TellsEachThingAtItsTimeAndInItsPlace) {
  const std::pair<const char*, const char*> all[] = {
      {"remark ", "obj_int_blackbartext_transpanent"},
      {"tip ", "int_tutorial_impl"},
      {"objective ", "obj_int_dialog_task"},
      {"achievement ", "obj_int_achievements_button"}};
  for (const double width : {1024.0, 1366.0}) {
    Workshop bench({.width = width}, {InterfaceWidget_BlackBarText, InterfaceWidget_Tutorial,
                                      InterfaceWidget_achievements});
    const auto seen = [&](double seconds) {
      bench.game.Advance(seconds);
      std::string shown;
      std::vector<Rect> taken;
      for (const auto& [what, object] : all) {
        if (!scene::IsShown(*scene::Find(object))) continue;
        shown += what;
        const Point at = scene::Position(object);
        const Rect hit = scene::Get(object).hit, box = {at.x + hit.x, at.y + hit.y, hit.w, hit.h};
        for (const Rect& other : taken)
          EXPECT_FALSE(box.x < other.x + other.w && other.x < box.x + box.w &&
                       box.y < other.y + other.h && other.y < box.y + box.h)
              << shown;
        taken.push_back(box);
      }
      return shown;
    };
    BBTShow(std::string(150, 'w'));
    KeyTaskAdd("lvl1_task_1");
    TutorialShow("A tip.");
    EXPECT_EQ(seen(1), "remark tip objective ");
    ShowAchievements("ho_one_min");
    EXPECT_EQ(seen(5), "remark tip objective ");
    TutorialHide();
    EXPECT_EQ(seen(1.5), "remark objective achievement ");
    DialogTaskMakesWay("search", true);
    EXPECT_EQ(seen(6), "remark ");
    DialogTaskMakesWay("search", false);
    EXPECT_EQ(seen(1), "remark objective ");
  }
}

TEST(Hud, PhoneCallLeavesPausedWhatWasPaused) {
  Workshop bench({.device = "android"});
  for (const bool paused : {false, true}) {
    level::Pause(paused);
    bus::Send("app_paused_message");
    bus::Send("app_paused_message");
    EXPECT_TRUE(level::Paused());
    bus::Send("app_resumed_message");
    bench.game.Advance(1);
    EXPECT_EQ(level::Paused(), paused);
    EXPECT_FALSE(scene::Get("obj_int_pause_pause").visible);
  }
}

TEST(Hud, NoticesWaitForOneAnother) {
  Workshop bench;
  Listener press("Event_PanelNotification_Click");
  for (const char* text : {"first", "second", "third"}) {
    PanelNotificationShow("coin", {.text = text, .raw = true});
  }
  const auto shown = [] { return scene::Get("txt_int_panel_notification_coin").text; };
  bench.game.Advance(5);
  EXPECT_EQ(shown(), "first");
  bench.game.Advance(2);
  EXPECT_EQ(shown(), "second");
  EXPECT_TRUE(bench.game.Click("btn_int_panel_notification_coin_goto"));
  bench.game.Advance(0.7);
  EXPECT_EQ(shown(), "third");
  bench.game.Advance(6);
  EXPECT_FALSE(scene::Get("int_panel_notification").visible);
  ASSERT_EQ(press.heard.size(), 1);
  EXPECT_EQ(press.heard[0]["notification_type"], "coin");
}

TEST(Hud, ArrowPansAWideRoomAndBack) {
  Workshop bench({}, {InterfaceWidget_Slider});
  modules::Call("int_slider", "AddRoom", "rm_bench", 256, Names{"left"});
  modules::Call("int_slider", "InitSlider", "rm_bench");
  const auto point_at = [&](const std::string& arrow) {
    bench.game.Move(scene::Position("obj_int_slider_clk_" + arrow));
    bench.game.Advance(1.2);
    return scene::Get("obj_bench_center").x;
  };
  EXPECT_EQ(point_at("right"), 0) << "closed there";
  EXPECT_EQ(point_at("left"), 427);
  EXPECT_EQ(modules::Call("int_slider", "current_pos"), "left");
  for (const auto& [move, y] : {std::pair{"MoveBbtDown", 430}, std::pair{"MoveBbtUp", 384}}) {
    modules::Call("int_slider", move);
    bench.game.Advance(0.3);
    EXPECT_EQ(scene::Get("obj_int_slider").y, y);
  }
  bench.game.Resize(1366);
  EXPECT_EQ(scene::Get("obj_bench_center").x, 256);
  EXPECT_EQ(point_at("right"), 0);
  modules::Call("int_slider", "CloseSlider", "rm_bench");
  EXPECT_EQ(point_at("left"), 0);
}

}  // namespace
