#include "assets/shared/lock.h"

#include <gtest/gtest.h>

#include "assets/rules/agents.h"
#include "assets/rules/buttons.h"
#include "assets/rules/dialogues.h"
#include "assets/rules/hints.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/notes.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "platform/cursor.h"
#include "platform/scene_tree.h"
#include "tests/house.h"

using namespace platform;

namespace {

// The house with all that holds the input while it moves: a cook who talks, a storm to watch, a
// letter to read, a bag to look into.
struct BusyHouse : house::Visit {
  explicit BusyHouse(unsigned seed) : house::Visit({.seed = seed}) {
    using namespace interface;
    for (const Name widget :
         {InterfaceWidget_Inventory, InterfaceWidget_Deploy_Inv, InterfaceWidget_DialogCharacter,
          InterfaceWidget_DialogVideo, InterfaceWidget_BlackBarText, InterfaceWidget_Map,
          InterfaceWidget_Dialog_Hint, InterfaceWidget_Dialog, InterfaceWidget_Button_Skull,
          InterfaceWidget_Tutorial}) {
      WidgetAdd(widget);
    }
    scene::Create(scene::Group, "deploy_inv_bag");
    scene::Create(scene::Group, "dlg_hall_cook");
    scene::Create(scene::Video, "vid_hall_storm");
    scene::Create(scene::Sprite, "spr_hall_letter", "rm_hall", {.x = 300, .y = 300});
    scene::Create(scene::Sprite, "spr_hall_letter_big", "rm_hall", {.active = false});
  }
};

struct Deed {
  const char* name;
  void (*act)();
};
const std::vector<Deed> kDeeds = {
    {"hall", [] { common::GotoRoom("rm_hall"); }},
    {"garden", [] { common::GotoRoom("rm_garden"); }},
    {"chest", [] { common::GotoSubRoom("zz_chest"); }},
    {"close zone", [] { common::CloseSubRoom(); }},
    {"close all zones", [] { common::CloseSubRoomAll(); }},
    {"bag", [] { common_impl::ShowDeployInv("inv_bag"); }},
    {"close bag", [] { common_impl::HideDeployInv(); }},
    {"letter",
     [] {
       if (room::GetCurrent() == "rm_hall") common_impl::NoteScale("spr_hall_letter");
     }},
    {"put letter back", [] { common_impl::NoteScaleClose({"spr_hall_letter"}); }},
    {"talk", [] { common_impl::DialogCharacterStart("hall_cook", 3); }},
    {"go on talking", [] { common_impl::DialogCharacterContinueClick(); }},
    {"skip talk", [] { common_impl::DialogCharacterSkipClick(); }},
    {"skull", [] { common_impl::SkullShow(); }},
    {"no skull", [] { common_impl::SkullHide(); }},
    {"hint", [] { common_impl::ButtonHint_Click(true); }},
    {"map", [] { common_impl::ButtonMap_Click(); }},
    {"storm", [] { common_impl::PlayDialogVideo("vid_hall_storm", [](bool) {}); }},
    {"skip storm", [] { modules::Call("int_dialog_video", "SkipClick"); }},
};

TEST(InputLock, ShowsAtThePointerWhenItLasts) {
  BusyHouse house(1);
  house.game.Move({300, 500});
  const auto pointer = [&](double seconds) {
    house.game.Advance(seconds);
    return input::ShownCursor()->image;
  };
  common::Hold hold = common::Lock();
  EXPECT_EQ(pointer(0.3), "assets/cursors/cursor");
  EXPECT_EQ(pointer(0.6), "assets/cursors/cursor_lock");
  hold.reset();
  EXPECT_EQ(pointer(0.1), "assets/cursors/cursor");
}

// Whenever it comes, it is not made up for either: what comes next is to be seen first.
TEST(InputLock, TakesEveryPress) {
  BusyHouse house(1);
  int pressed = 0;
  scene::Set("spr_hall_letter", {.hit = Rect{-20, -20, 40, 40}, .press = [&] { ++pressed; }});
  common::Hold hold = common::Lock();
  for (int press = 0; press < 10; ++press) {
    house.game.Advance(0.1);
    house.game.Click("spr_hall_letter");
  }
  hold.reset();
  house.game.Advance(1);
  EXPECT_EQ(pressed, 0);
  house.game.Click("spr_hall_letter");
  EXPECT_EQ(pressed, 1);
}

TEST(InputLock, BelongsToWhoeverHoldsIt) {
  BusyHouse house(1);
  common::Hold hold = common::Lock();
  common_impl::SkullShow();
  house.game.Advance(0.1);
  common_impl::SkullHide();
  common::GotoSubRoom("zz_chest");
  house.game.Advance(1);
  common::CloseSubRoom();
  house.game.Advance(5);
  EXPECT_TRUE(scene::Get("obj_int_lock").input);
  hold.reset();
  EXPECT_FALSE(scene::Get("obj_int_lock").input);

  anim::Run("spr_hall_letter", anim::Alpha, {{1, 0, 0}}, common::Locked());
  EXPECT_TRUE(scene::Get("obj_int_lock").input);
  scene::Delete("spr_hall_letter");
  EXPECT_FALSE(scene::Get("obj_int_lock").input) << "its end will never come";
}

// In whatever order things begin, replace one another and are cut short: a while later the player
// can go on.
TEST(InputLock, IsFreeOnceNothingMoves) {
  for (unsigned seed = 1; seed <= 200; ++seed) {
    BusyHouse house(seed);
    std::string done;
    for (int i = 0; i < 12; ++i) {
      const Deed& deed = kDeeds[house.game.Random(0, int(kDeeds.size()) - 1)];
      deed.act();
      const double wait = house.game.Random(0, 3) * 0.2;
      house.game.Advance(wait);
      done += std::string(deed.name) + " " + Digits(wait) + ", ";
    }
    house.game.Advance(5);
    ASSERT_FALSE(scene::Get("obj_int_lock").input || subroom::IsAnim())
        << "after " << done << "seed " << seed;
    common_impl::DialogCharacterSkipClick();
    common_impl::HideDeployInv();
    interface::MapClose();
    interface::DialogHide();
    common::CloseSubRoomAll();
    house.game.Advance(1);
    const bool in_hall = room::GetCurrent() == "rm_hall";
    if (in_hall && common_impl::IsNoteOpen()) common_impl::NoteScale("spr_hall_letter");
    house.game.Advance(1);
    const std::string gate = in_hall ? "grm_hall_garden" : "grm_garden_hall";
    const scene::Node* const front = scene::At(scene::Position(gate));
    ASSERT_TRUE(front && front->name == gate)
        << "after " << done << "seed " << seed
        << ", in front of the gate: " << (front ? front->name : "nothing");
  }
}

}  // namespace
