#include "assets/rules/hints.h"

#include <gtest/gtest.h>

#include "assets/rules/item_zoom.h"
#include "assets/rules/notes.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "tests/house.h"

using namespace platform;
using common_impl::HintRecord;
using common_impl::HintType;

namespace {

// The house with a bag that opens, a hatpin in it, and a clock whose puzzle is solved and has a
// note inside. One step of the story is still to be done.
struct HintedHouse : house::Visit {
  HintedHouse() {
    using namespace interface;
    for (const Name widget :
         {InterfaceWidget_Inventory, InterfaceWidget_Deploy_Inv, InterfaceWidget_Dialog,
          InterfaceWidget_Dialog_Hint, InterfaceWidget_BtnHint}) {
      WidgetAdd(widget);
    }
    const Rect area = {-30, -30, 60, 60};
    const auto place = [&](const std::string& object, const std::string& parent, double x) {
      scene::Create(scene::Group, object, parent, {.x = x, .y = 200, .hit = area});
    };
    scene::Create(scene::Group, "level1_inv_deploy");
    place("deploy_inv_bag", "level1_inv_deploy", 0);
    place("spr_deploy_inv_bag_hatpin", "deploy_inv_bag", 100);
    for (const char* item : {"inv_bag", "inv_key"}) {
      scene::Create(scene::Sprite, item, "", {.drag = true, .hit = area});
      InventoryItemAdd(item);
    }
    scene::Set("inv_bag", {.press = [] { common_impl::ShowDeployInv("inv_bag"); }});
    place("obj_garden_use_key", "rm_garden", 500);
    place("gmg_hall_clock", "rm_hall", 600);
    place("spr_hall_letter", "rm_hall", 800);
    place("spr_hall_letter_big", "rm_hall", 500);
    scene::Set("spr_hall_letter_big",
               {.active = false, .press = [] { common_impl::NoteScale("spr_hall_letter"); }});
    place("mg_clock", "room_hub", 0);
    place("obj_clock_clk_note", "mg_clock", 400);
    common_impl::hint()["win_clock"] = {.type = HintType::Win,
                                        .room = "rm_hall",
                                        .zz = "mg_clock",
                                        .zz_gate = "gmg_hall_clock",
                                        .use_place = "gmg_hall_clock"};
  }

  void Expect(const HintRecord& step) {
    common::game().progress_names_room = {{"step"}};
    common_impl::hint()["step"] = step;
  }
};

struct Step {
  const char* name;
  HintRecord record;
};
const std::vector<Step> kSteps = {
    {"take the key", {.room = "rm_hall", .get_obj = "spr_hall_key"}},
    {"open the chest's lid",
     {.type = HintType::Click,
      .room = "rm_hall",
      .zz = "zz_chest",
      .zz_gate = "gzz_hall_chest",
      .use_place = "obj_chest_clk_lid"}},
    {"use the key in the garden",
     {.type = HintType::Use,
      .room = "rm_garden",
      .inv_obj = "inv_key",
      .use_place = "obj_garden_use_key"}},
    {"take the hatpin out of the bag",
     {.room = "int_deploy_inv",
      .zz = "deploy_inv_bag",
      .zz_gate = "inv_bag",
      .get_obj = "spr_deploy_inv_bag_hatpin"}},
    {"read the note in the clock",
     {.type = HintType::Click,
      .room = "rm_",
      .zz = "mg_clock",
      .zz_gate = "gmg_",
      .use_place = "obj_clock_clk_note"}},
    {"take what is not there", {.room = "rm_hall", .get_obj = "spr_hall_ghost"}},
    {"read a note in a lost puzzle", {.type = HintType::Click, .room = "rm_", .zz = "mg_lost"}},
};

struct Place {
  const char* name;
  void (*go)(Game& game);
};
const std::vector<Place> kPlaces = {
    {"the hall", [](Game&) {}},
    {"the garden", [](Game&) { common::GotoRoom("rm_garden"); }},
    {"the chest", [](Game&) { common::GotoSubRoom("zz_chest"); }},
    {"the drawer of the chest",
     [](Game& game) {
       common::GotoSubRoom("zz_chest");
       house::Settle(game);
       common::GotoSubRoom("zz_drawer");
     }},
    {"the bag", [](Game&) { common_impl::ShowDeployInv("inv_bag"); }},
    {"the clock", [](Game&) { common::GotoRoom("mg_clock"); }},
    {"a letter that is read", [](Game&) { common_impl::NoteScale("spr_hall_letter"); }},
    {"the bar, slid away",
     [](Game& game) {
       interface::InventoryAutoHideSet(true, true);
       game.Advance(12);
     }},
};

Names Marked() {
  Names marked;
  for (const char* object :
       {"spr_hall_key", "gzz_hall_chest", "obj_chest_clk_lid", "inv_key", "obj_garden_use_key",
        "inv_bag", "spr_deploy_inv_bag_hatpin", "gmg_hall_clock", "obj_clock_clk_note",
        "obj_int_frame_subroom_button_zz_chest", "obj_int_frame_subroom_button_zz_drawer"}) {
    if (scene::Exists("obj_hint_" + std::string(object))) marked.push_back(object);
  }
  return marked;
}

// Every hint leads somewhere, wherever the player is: each marked thing can be pressed, the trip
// that is offered ends in a room, or there are words.
TEST(Hints, ShowWhatCanBePressedOrSaySo) {
  for (const Step& step : kSteps) {
    for (const Place& place : kPlaces) {
      SCOPED_TRACE(std::string("to ") + step.name + ", seen from " + place.name);
      HintedHouse house;
      place.go(house.game);
      house::Settle(house.game);
      house.Expect(step.record);
      common_impl::ButtonHint_Click(true);
      house::Settle(house.game);

      const Names marked = Marked();
      const bool words = scene::Get("int_dialog").visible;
      const bool trip = !common_impl::HintDialog().empty();
      EXPECT_EQ(!marked.empty() + words + trip, 1);
      if (trip) {
        EXPECT_TRUE(house.game.Click("obj_int_dialog_hint_teleport"));
        house::Settle(house.game);
        EXPECT_EQ(room::GetCurrent(), step.record.room == "rm_" ? "rm_hall" : step.record.room);
      }
      for (const std::string& object : marked) EXPECT_TRUE(house.game.Click(object)) << object;
    }
  }
}

TEST(Hints, LeaveOpenWhatIsToBeTaken) {
  HintedHouse house;
  common_impl::NoteScale("spr_hall_letter");
  house::Settle(house.game);
  house.Expect({.room = "rm_hall", .get_obj = "spr_hall_letter"});
  common_impl::ButtonHint_Click(true);
  house::Settle(house.game);
  EXPECT_TRUE(common_impl::IsNoteOpen());
  EXPECT_TRUE(scene::Exists("obj_hint_spr_hall_letter_big"));
}

TEST(Hints, GoOnChargingInTheNextChapter) {
  for (const double rest : {0., 1.}) {
    HintedHouse house;
    common::progress_common()["hinttimer"] = 0.5;  // when the game was last closed
    interface::ButtonHintReload(rest);
    common::NextChapter("level1");
    house.game.Advance(0.1);
    EXPECT_EQ(common::progress_common()["hinttimer"], rest);
  }
}

TEST(Hints, OfferNoTripOnceThePlayerGoesHisWay) {
  for (void (*go)() :
       {+[] { common::GotoRoom("rm_garden"); }, +[] { common::GotoSubRoom("zz_chest"); }}) {
    HintedHouse house;
    house.Expect({.room = "rm_garden", .get_obj = "obj_garden_use_key"});
    common_impl::ButtonHint_Click(true);
    house::Settle(house.game);
    EXPECT_TRUE(house::Open("obj_int_dialog_hint_teleport"));
    go();
    house::Settle(house.game);
    EXPECT_FALSE(house::Open("obj_int_dialog_hint_teleport"));
  }
}

}  // namespace
