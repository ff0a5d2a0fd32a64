/*
 * Moves between the rooms and zones of a small test house and checks the order of their hooks,
 * which the house writes into a shared journal. A move runs its first hook at once and the others
 * as time advances, so the tests either step through a fade or let it settle. Clicks serve as
 * probes: one that is accepted shows that no fade, zone or dialog still holds the input.
 */
#include <gtest/gtest.h>

#include "assets/shared/core.h"
#include "tests/house.h"

using namespace platform;
using house::Journal;

namespace {

TEST(Rooms, ChangeThroughBlackAndAreSavedThere) {
  house::Visit hall;
  common::GotoRoom("rm_garden");
  EXPECT_EQ(Journal(), Names{"rm_hall.PreClose"});
  // The two answers differ during a fade: common names the room that is wished for, room the one
  // still on stage. The second follows only when the old room is closed.
  EXPECT_EQ(common::GetCurrentRoom(), "rm_garden");
  EXPECT_EQ(room::GetCurrent(), "rm_hall");
  EXPECT_FALSE(hall.game.Click("spr_hall_key"));
  while (room::GetCurrent() == "rm_hall") hall.game.Advance(0.1);
  // The loop stops at the first frame in the new room. Its Open hook waits for the end of the
  // fade, and so does input.
  EXPECT_EQ(Journal(), (Names{"rm_hall.PreClose", "rm_hall.Close", "rm_garden.PreOpen"}));
  EXPECT_FALSE(hall.game.Click("grm_garden_hall"));
  house::Settle(hall.game);
  EXPECT_EQ(Journal().back(), "rm_garden.Open");
  EXPECT_TRUE(hall.game.Click("grm_garden_hall"));
}

// The wish to return arrives while the hall is fading out. The hall is closed and opened again,
// with one PreClose, and the garden never runs a hook.
TEST(Rooms, LaterWishWins) {
  house::Visit hall;
  common::GotoRoom("rm_garden");
  hall.game.Advance(0.2);
  common::GotoRoom("rm_hall");
  house::Settle(hall.game);
  EXPECT_EQ(Journal(),
            (Names{"rm_hall.PreClose", "rm_hall.Close", "rm_hall.PreOpen", "rm_hall.Open"}));
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
}

TEST(Rooms, CanSendThePlayerOn) {
  for (const char* hook : {"PreOpen", "Open"}) {
    house::Visit hall;
    modules::Find("rm_garden")->ops[hook] = [] { common::GotoRoom("rm_hall"); };
    common::GotoRoom("rm_garden");
    house::Settle(hall.game);
    EXPECT_EQ(room::GetCurrent(), "rm_hall") << hook;
    EXPECT_TRUE(hall.game.Click("spr_hall_key")) << hook;
  }
}

// A fault in one place must not keep the player from going on, today and after every start.
TEST(Rooms, GoOnAfterAHookThatThrows) {
  const Fn fail = [] { throw std::runtime_error("no such card"); };
  for (const char* hook : {"PreOpen", "Open", "PreClose", "Close"}) {
    platform::Setup setup = house::WithHouse();
    // Must be set before the Game is built from this setup.
    setup.strict = false;
    Game game(setup);
    house::Offer();
    game.Start();
    profiles::Add("Anna");
    common::ProfileSetNew("Anna");
    common::LevelSwitch("level1");
    house::Settle(game);
    for (const char* place : {"rm_garden", "zz_chest"}) modules::Find(place)->ops[hook] = fail;
    // The press that takes the key has to succeed although a listener to its event throws.
    common::AddSubscriber("get_key", fail, "rm_garden");
    EXPECT_TRUE(game.Click("spr_hall_key"));
    common::GotoRoom("rm_garden");
    house::Settle(game);
    EXPECT_TRUE(game.Click("grm_garden_hall")) << hook;
    house::Settle(game);
    common::GotoSubRoom("zz_chest");
    house::Settle(game);
    EXPECT_TRUE(game.Click("obj_chest_clk_lid")) << hook;
    common::CloseSubRoom();
    house::Settle(game);
    EXPECT_TRUE(game.Click("grm_hall_garden")) << hook;
  }
}

TEST(Rooms, OneThatIsMissingIsNoDeadEnd) {
  house::Visit hall;
  common::GotoRoom("rm_attic");
  house::Settle(hall.game);
  EXPECT_TRUE(hall.game.Click("dialog_common_button_center"));
  house::Settle(hall.game);
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
  // The saved room must not be the missing one, or the next start would lead there.
  EXPECT_EQ(common::progress_common()["currentroom"], "rm_hall");
}

TEST(Zones, StackAndWakeWhatLiesBelow) {
  house::Visit hall;
  common::GotoSubRoom("zz_chest");
  EXPECT_EQ(Journal(), Names{"zz_chest.PreOpen"});
  EXPECT_EQ(common::GetCurrentSubRoom(), "zz_chest");
  house::Settle(hall.game);
  EXPECT_EQ(Journal().back(), "zz_chest.Open");
  EXPECT_FALSE(hall.game.Click("spr_hall_key"));
  EXPECT_TRUE(hall.game.Click("obj_chest_clk_lid"));

  common::GotoSubRoom("zz_drawer");
  house::Settle(hall.game);
  EXPECT_FALSE(hall.game.Click("obj_chest_clk_lid"));
  common::CloseSubRoom();
  EXPECT_EQ(common::GetCurrentSubRoom(), "zz_chest");
  common::CloseSubRoom();
  EXPECT_FALSE(common::IsInSubRoom());
  // Drops what opening and the two calls to close have written, so that only the hooks at the end
  // of the fades remain.
  Journal().clear();
  house::Settle(hall.game);
  EXPECT_EQ(Journal(), (Names{"zz_drawer.Close", "zz_chest.Close"}));
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
}

TEST(Zones, CloseTogetherFromTheTop) {
  house::Visit hall;
  for (const char* zone : {"zz_chest", "zz_drawer"}) {
    common::GotoSubRoom(zone);
    house::Settle(hall.game);
  }
  Journal().clear();
  common::CloseSubRoomAll();
  common::CloseSubRoom();  // nothing is left to close
  house::Settle(hall.game);
  // Every zone hears PreClose before the first one hears Close, each time from the top down. The
  // extra call adds nothing.
  EXPECT_EQ(Journal(), (Names{"zz_drawer.PreClose", "zz_chest.PreClose", "zz_drawer.Close",
                              "zz_chest.Close"}));
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
}

TEST(Zones, LeftByRoomChangeStayShut) {
  house::Visit hall;
  common::GotoSubRoom("zz_chest");
  hall.game.Advance(0.6);
  // No time passes between these two calls, so the chest is still closing when the room change
  // begins. A closing zone gives input back to what lies below, which here must not wake the
  // garden early.
  common::CloseSubRoom();
  common::GotoRoom("rm_garden");
  while (room::GetCurrent() == "rm_hall") hall.game.Advance(0.1);
  EXPECT_FALSE(scene::Get("rm_garden").input) << "before it has faded in";
  house::Settle(hall.game);
  EXPECT_TRUE(hall.game.Click("grm_garden_hall"));
  house::Settle(hall.game);
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
}

}  // namespace
