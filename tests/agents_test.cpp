#include "assets/rules/agents.h"

#include <gtest/gtest.h>

#include "assets/interface/int_portrait.h"
#include "assets/rules/events.h"
#include "assets/shared/common.h"
#include "platform/scene_tree.h"
#include "tests/house.h"

using namespace platform;

namespace {

struct Hall : house::Visit {
  Hall() {
    using namespace interface;
    WidgetAdd(InterfaceWidget_BlackBarText, 1500);
    WidgetAdd(InterfaceWidget_Button_Portrait, 11);
    WidgetAdd(InterfaceWidget_Portrait, 9);
    WidgetAdd(InterfaceWidget_Dialog_Portrait, 22);
    scene::Create(scene::Group, "obj_int_inventory_skull", "interface_layer", {.x = 512, .y = 700});
    WidgetAdd(InterfaceWidget_Button_Skull, 1);
  }
  std::string Remark() {
    game.Advance(1);
    return scene::Get("txt_int_blackbartext").text;
  }
};

void Play(const std::string& event) { common_impl::SetEventDone(event); }

TEST(Agents, StandOnTheirButton) {
  Hall hall;
  const std::string small = "assets/interface/resources/button_portrait/small_";
  const struct {
    int joined, current;
    Names pictures;
  } cases[] = {{1, 1, {"agent", "noname", "noname"}}, {3, 3, {"agent", "james", "gray"}}};
  for (const auto& one : cases) {
    common_impl::SetPortrait(one.joined);
    common_impl::SetCurrentPortrait(one.current);
    for (int i = 1; i <= 3; ++i) {
      const std::string own = "int_button_portrait_" + interface::agents_all[i - 1];
      EXPECT_EQ(scene::Get("spr_" + own).res, small + one.pictures[i - 1]);
      EXPECT_EQ(scene::Get("spr_" + own + "_shadow").visible, i != one.current);
    }
  }
  EXPECT_TRUE(hall.game.Click("obj_int_button_portrait"));
  EXPECT_EQ(hall.Remark(), "bbt_wrong_button_portrait");
}

// The story of this game asks for no choice yet; one that does only adds its rows.
TEST(Agents, CanBeChosenWhereTheStoryAsksForIt) {
  Hall hall;
  auto& chooser = *modules::As<interface::Portrait>("int_portrait");
  chooser.events = {{"clk_lid", "get_key", 2, "rm_hall"}};
  modules::Find("rm_hall")->ops["clk_lid"] = [] { Play("clk_lid"); };
  EXPECT_TRUE(hall.game.Click("obj_int_button_portrait"));
  EXPECT_EQ(hall.Remark(), "bbt_wrong_button_portrait") << "it is too early";

  Play("get_key");
  EXPECT_TRUE(hall.game.Click("obj_int_button_portrait"));
  EXPECT_FALSE(house::Open("spr_hall_key"));
  hall.game.Advance(1.1);
  EXPECT_TRUE(hall.game.Click("obj_portrait_gray"));
  EXPECT_EQ(hall.Remark(), "bbt_wrong_portrait");
  EXPECT_TRUE(hall.game.Click("obj_portrait_james"));
  hall.game.Advance(1.1);
  EXPECT_TRUE(common_impl::IsEventDone("clk_lid"));
  EXPECT_TRUE(house::Open("spr_hall_key"));
  EXPECT_TRUE(house::Open("obj_int_button_portrait"));
}

TEST(Agents, CardMayLeadToTheNext) {
  Hall hall;
  int closed = 0;
  interface::DialogPortraitShow("now", [&] {
    ++closed;
    interface::DialogPortraitShow("past", [&] { ++closed; });
  });
  for (int card = 1; card <= 2; ++card) {
    EXPECT_FALSE(hall.game.Click("obj_int_dialog_portrait_button"));
    hall.game.Advance(0.7);
    EXPECT_TRUE(hall.game.Click("obj_int_dialog_portrait_button"));
    hall.game.Advance(0.7);
    EXPECT_EQ(closed, card);
  }
  EXPECT_TRUE(house::Open("spr_hall_key"));
}

TEST(Skull, TalksInTheRightRoomOnly) {
  Hall hall;
  const auto press = [&] {
    EXPECT_TRUE(hall.game.Click("obj_int_button_skull"));
    hall.game.Advance(1.2);
  };
  int talks = 0;
  modules::Define("rm_ballroom").ops["SkullClick"] = [&] { return ++talks == 1; };
  scene::Create(scene::Group, "rm_ballroom");
  common_impl::SkullShow();
  EXPECT_FALSE(house::Open("spr_hall_key"));
  hall.game.Advance(1);
  EXPECT_TRUE(house::Open("spr_hall_key"));
  press();
  EXPECT_EQ(hall.Remark(), "bbt_wrong_skull");

  common::GotoRoom("rm_ballroom");
  hall.game.Advance(1.2);
  press();
  EXPECT_EQ(talks, 1);
}

// It may be sent away while it still comes, and called back while it goes.
TEST(Skull, ComesAndGoes) {
  for (const double pause : {0.1, 0.5, 1.0}) {
    Hall hall;
    for (const bool there : {true, false, true, false, true}) {
      there ? common_impl::SkullShow() : common_impl::SkullHide();
      interface::ButtonSkullState(there);
      hall.game.Advance(pause);
    }
    hall.game.Advance(2);
    EXPECT_TRUE(house::Open("spr_hall_key")) << pause;
    EXPECT_TRUE(scene::IsShown(*scene::Find("anm_int_button_skull"))) << pause;
    for (const std::string moving : {"on", "off"})
      EXPECT_FALSE(scene::Get("anm_int_button_skull_" + moving).visible) << pause << moving;
    common_impl::SkullHide();
    hall.game.Advance(2);
    EXPECT_FALSE(scene::IsShown(*scene::Find("int_button_skull"))) << pause;
  }
}

}  // namespace
