#include <gtest/gtest.h>

#include "assets/rules/events.h"
#include "assets/rules/gates.h"
#include "assets/rules/hints.h"
#include "assets/rules/map.h"
#include "assets/rules/searches.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widgets.h"
#include "tests/workshop.h"

using namespace platform;
using namespace interface;

namespace {

std::vector<ho_task> ShelfList() {
  return {{.name = "apple", .count = 2, .hint = {{"spr_shelf_apple1"}, {"spr_shelf_apple2"}}},
          {.name = "cat", .marked = true, .hint = {{"spr_shelf_cat"}}},
          {.name = "step", .count = 0}};  // of the story only
}

std::string Line(int line) {
  const scene::State& text = scene::Get("txt_int_taskpanel_task_" + std::to_string(line));
  return text.param1;
}

struct Shelf : Workshop {
  Shelf() {
    common::GotoRoom("ho_shelf");
    game.Advance(1.1);
    common_impl::InitHo("shelf");
    common_impl::SetMarkedTask("shelf", "cat");
    TaskPanelShow(ShelfList());
    game.Advance(0.6);
  }
  void Find(const std::string& object, const std::string& task) {
    common_impl::HoTaskFind(object, task);
    game.Advance(1.1);
  }
};

TEST(Search, CountsRemembersAndIsWon) {
  Shelf shelf;
  int complete = 0;
  modules::Find("ho_shelf")->ops["HoComplete"] = [&] { ++complete; };
  EXPECT_EQ(Line(1), "2");
  shelf.Find("spr_shelf_apple1", "apple");
  EXPECT_EQ(Line(1), "1");
  EXPECT_FALSE(scene::Exists("spr_shelf_apple1"));

  // Another visit begins with the same list.
  TaskPanelHide();
  common_impl::UnmarkTask("shelf", "cat");
  shelf.game.Advance(1);
  TaskPanelShow(ShelfList());
  shelf.game.Advance(1);
  EXPECT_EQ(Line(1), "1");
  EXPECT_EQ(scene::Get("txt_int_taskpanel_task_2").r, 1) << "no longer marked";

  shelf.Find("spr_shelf_apple2", "apple");
  EXPECT_EQ(complete, 0);
  common_impl::HoTaskFind("spr_shelf_cat", "cat");
  EXPECT_EQ(complete, 1);
  EXPECT_TRUE(common_impl::IsEventDone("win_shelf")) << "also if the game ends now";
  EXPECT_EQ(common::progress_common()["currentroom"], "rm_bench");
  shelf.game.Advance(2);
  EXPECT_TRUE(shelf.game.Click("obj_int_dialog_ho_button"));
  shelf.game.Advance(2);
  EXPECT_EQ(room::GetCurrent(), "rm_bench");
  EXPECT_FALSE(scene::Get("obj_int_dialog_ho_impl_root").visible);
  EXPECT_TRUE(shelf.game.Click("spr_bench_saw")) << "nothing is left over the room";
}

// Things are found faster than they fly away.
TEST(Search, OnlyTheLastFindHoldsTheInput) {
  Shelf shelf;
  common_impl::HoTaskFind("spr_shelf_apple1", "apple");
  EXPECT_TRUE(shelf.game.Click("spr_shelf_apple2"));
  common_impl::HoTaskFind("spr_shelf_apple2", "apple");
  EXPECT_TRUE(shelf.game.Click("spr_shelf_cat"));
  common_impl::HoTaskFind("spr_shelf_cat", "cat");
  EXPECT_FALSE(shelf.game.Click("obj_int_button_menu"));
  shelf.game.Advance(1.1);
  EXPECT_TRUE(shelf.game.Click("obj_int_dialog_ho_button"));
  shelf.game.Advance(2);
  EXPECT_EQ(room::GetCurrent(), "rm_bench");
}

// It would hang over the map, or over the next room.
TEST(Search, IsNotLeftBeforeWhatWasFoundHasGone) {
  Shelf shelf;
  WidgetAdd(InterfaceWidget_Map);
  common_impl::HoTaskFind("spr_shelf_apple1", "apple");
  EXPECT_TRUE(shelf.game.Click("obj_int_button_map_button"));
  shelf.game.Advance(0.9);
  EXPECT_FALSE(common_impl::is_in_map());
  shelf.game.Advance(0.2);
  EXPECT_TRUE(common_impl::is_in_map());
  MapClose();
  shelf.game.Advance(2);
  common_impl::HoTaskFind("spr_shelf_apple2", "apple");
  common_impl::GotoRm("bench");
  EXPECT_FALSE(room::IsSwitching());
  shelf.game.Advance(3);
  EXPECT_EQ(room::GetCurrent(), "rm_bench");
}

TEST(Search, LongNamesKeepToTheirColumn) {
  Shelf shelf;
  const std::string names[] = {"txt_int_taskpanel_task_1", "txt_int_taskpanel_task_2"};
  EXPECT_EQ(scene::Get(names[0]).scale_x, 1);
  EXPECT_LE(scene::Size(names[1]).x * scene::Get(names[1]).scale_x,
            scene::Position("txt_int_taskpanel_task_3").x - scene::Position(names[1]).x);
  EXPECT_GT(scene::Get(names[1]).scale_x, 0.5) << "and can be read";
}

TEST(Search, HintShowsOnlyWhatCanBePressed) {
  Shelf shelf;
  scene::SetAll({"spr_shelf_apple1", "spr_shelf_cat"}, {.input = false});
  TaskPanelHoHintShow();
  EXPECT_TRUE(scene::Exists("anm_int_effects_ho_hint_spr_shelf_apple2"));
  EXPECT_EQ(scene::Children("int_effects").size(), 1);
  shelf.game.Advance(2);
  TaskPanelHoHintShow();
  shelf.game.Advance(2.9);
  EXPECT_EQ(scene::Children("int_effects").size(), 1)
      << "the second hint has its own three seconds";
  shelf.game.Advance(0.2);
  EXPECT_TRUE(scene::Children("int_effects").empty());

  TaskPanelHoHintShow();
  TaskPanelHide();
  EXPECT_TRUE(scene::Children("int_effects").empty()) << "it would point at nothing elsewhere";
}

TEST(Search, PicturesAreDraggedOntoTheirPlaces) {
  Shelf shelf;
  TaskPanelHide();
  Names pictures;
  for (const char* item : {"key", "bell"}) ItemPanelItemAdd(pictures, item);
  ItemPanelShow(pictures);
  shelf.game.Advance(1);
  shelf.Drag("itm_shelf_key", "obj_shelf_bell");
  shelf.game.Advance(1);
  EXPECT_TRUE(scene::Exists("itm_shelf_key")) << "flew back";
  ItemPanelHoHintShow();
  EXPECT_EQ(scene::Children("int_effects").size(), 1) << "one on the scene, one on its picture";
  shelf.Drag("itm_shelf_key", "obj_shelf_key");
  EXPECT_FALSE(scene::Exists("itm_shelf_key"));
  shelf.Drag("itm_shelf_bell", "obj_shelf_bell");
  EXPECT_TRUE(common_impl::IsEventDone("win_shelf"));
  shelf.game.Advance(1);
  EXPECT_TRUE(shelf.game.Click("obj_int_dialog_ho_button")) << "the reward";
}

TEST(Search, InAZoneHasItsOwnPanel) {
  Workshop bench;
  common::GotoSubRoom("zz_box");
  bench.game.Advance(1);
  const Names objects = {"spr_box_screw", "spr_box_bolt"};
  MiniHoShow({.task = "get_screw", .ho = "box", .count = 2, .objects = objects});
  bench.game.Advance(1);
  EXPECT_EQ(common_impl::hint()["get_screw"].get_obj, "spr_box_screw");
  MiniHoTaskFind("spr_box_screw");
  EXPECT_EQ(common_impl::hint()["get_screw"].get_obj, "spr_box_bolt");
  bench.game.Advance(1);
  EXPECT_EQ(scene::Get("txt_int_button_mini_ho_count").text, "1/2");
  scene::Create(scene::Sprite, "spr_drawing_w", "zz_box");
  scene::Create(scene::Sprite, "spr_drawing_t", "zz_box");
  MiniHoUpdateLocation("get_screw", "spr_drawing");
  EXPECT_FALSE(scene::Exists("spr_drawing_w"));
  EXPECT_TRUE(scene::Exists("spr_drawing_t"));

  MiniHoTaskFind("spr_box_bolt");
  bench.game.Advance(0.8);
  EXPECT_FALSE(bench.game.Click("obj_int_dialog_ho_button")) << "nobody has seen the reward yet";
  bench.game.Advance(1);
  EXPECT_TRUE(common_impl::IsEventDone("get_screw"));
  EXPECT_TRUE(bench.game.Click("obj_int_dialog_ho_button"));
  bench.game.Advance(1);
  EXPECT_EQ(scene::Parent("int_button_mini_ho"), "");
  EXPECT_TRUE(bench.game.Click("spr_box_nut"));
}

TEST(Search, SharesItsPlaceWithTheBarUnderTheTaskHeader) {
  Workshop bench({}, {InterfaceWidget_TaskHeader});
  bench.Take("nail");
  common_impl::InitHo("shelf");
  TaskPanelShow(ShelfList(), "ho_shelf");
  bench.game.Advance(1.5);
  const auto front = [] { return scene::Get("int_taskpanel").z > scene::Get("int_inventory").z; };
  EXPECT_TRUE(front());
  EXPECT_FALSE(bench.game.Click("inv_nail"));
  EXPECT_TRUE(bench.game.Click("obj_int_taskheader_inventory"));
  EXPECT_FALSE(front());
  EXPECT_TRUE(bench.game.Click("inv_nail"));
  input::EndDrag();
  TaskPanelHide();
  bench.game.Advance(1.5);
  EXPECT_TRUE(front());
  EXPECT_FALSE(scene::Get("int_taskheader").visible);
  InventoryAutoHideSet(true);
  InventoryClose();
  bench.game.Advance(1);
  EXPECT_GT(scene::Position("inv_nail").y, 768) << "below the stage";
  bench.game.Move(scene::Position("spr_int_inventory_header"));
  bench.game.Advance(0.7);
  EXPECT_LT(scene::Position("inv_nail").y, 768);
}

}  // namespace
