/*
 * Plays with the inventory bar as a player would and checks what comes of it: which items are in
 * sight, how one flies in or follows the pointer, and when the bar slides up or down. Every test
 * sets up its own bench, acts through clicks, drags or inventory calls, and then advances the
 * game's clock, since slides and flights take time. The state of the bar is read from the scene,
 * where a y of 708 means up and 781 means down.
 */
#include <gtest/gtest.h>

#include "assets/shared/common.h"
#include "tests/workshop.h"

using namespace platform;
using namespace interface;

namespace {

// The items in sight, from the left.
std::string Shown() {
  // One character stands for each of seven places, 85 units apart: an item at x 170 goes to index
  // 2. Only the last character of its name is shown, so items in one test must differ there. A gap
  // between items stays as an underscore, while those at the end are cut. With nothing in sight,
  // npos + 1 wraps to 0 and the result is empty.
  std::string shown(7, '_');
  for (const std::string& slot : scene::Children("obj_int_inventory"))
    if (const scene::State& state = scene::Get(slot); state.alpha > 0.99)
      shown[std::lround(state.x / 85)] = slot.back();
  return shown.substr(0, shown.find_last_not_of('_') + 1);
}

// Each step goes on from the state the last one left, so their order matters.
TEST(Inventory, ShowsSevenItemsAndScrolls) {
  Workshop bench;
  const struct {
    const char* what;
    std::function<void()> change;
    const char* shown;
  } steps[] = {
      {"the newest is seen",
       [&] {
         for (int i = 1; i <= 9; ++i) bench.Take(std::to_string(i));
       },
       "3456789"},
      {"to the left", [&] { bench.game.Click("obj_int_inventory_btn_left"); }, "2345678"},
      {"a hint's item", [&] { InventoryShowObject("inv_1"); }, "1234567"},
      {"not past the first", [&] { bench.game.Click("obj_int_inventory_btn_left"); }, "1234567"},
      {"to the right", [&] { bench.game.Click("obj_int_inventory_btn_right"); }, "2345678"},
      {"the wheel",
       [] {
         bus::Send("wheel_message", {{"step", 1}});
       },
       "3456789"},
      {"the wheel back",
       [] {
         bus::Send("wheel_message", {{"step", -1}});
       },
       "2345678"},
      {"a tenth", [&] { bench.Take("0"); }, "4567890"},
      {"again: no second slot", [&] { bench.Take("2"); }, "2345678"},
      {"one out of sight goes", [] { InventoryItemRemove("inv_1"); }, "2345678"},
      {"one in sight", [] { InventoryItemRemove("inv_5"); }, "2346789"},
      {"what comes is the last", [&] { bench.Take("5"); }, "4678905"},
      {"no slot is empty while some are hidden",
       [] {
         // Six items remain, fewer than the seven places, so the bar must scroll back and show
         // them all from the left.
         for (const char* item : {"inv_4", "inv_6", "inv_0"}) InventoryItemRemove(item);
       },
       "237895"},
  };
  for (const auto& step : steps) {
    step.change();
    // Shown skips what is still fading, so the bar gets time to settle first.
    bench.game.Advance(0.5);
    EXPECT_EQ(Shown(), step.shown) << step.what;
  }
}

TEST(Inventory, PickedItemFliesIntoItsSlotAndCanBeUsed) {
  Workshop bench;
  int arrived = 0;
  InventoryItemAdd("inv_nail", "spr_bench_nail", "", [&] { ++arrived; });
  EXPECT_FALSE(bench.game.Click("spr_bench_nail"));
  bench.game.Advance(0.7);
  EXPECT_EQ(arrived, 0);
  EXPECT_EQ(scene::Size("spr_bench_nail_morph").x, scene::Size("inv_nail").x)
      << "is seen on its way";
  // The flight ends between 0.7 and 0.9 seconds after the pick, and its callback must run once.
  bench.game.Advance(0.2);
  EXPECT_EQ(arrived, 1);
  EXPECT_FALSE(scene::Exists("spr_bench_nail"));
  bench.Drag("inv_nail", "obj_bench_use_nail");
  EXPECT_FALSE(InventoryHas("inv_nail"));
}

TEST(Inventory, ItemFollowsTheHandAndFliesBackFromAWrongPlace) {
  Workshop bench;
  bench.Take("nail");
  bench.game.Advance(1);
  const Point home = scene::Position("inv_nail");
  bench.game.Press(home);
  bench.game.Move({400, 300});
  bench.game.Advance(0.1);
  for (const Point at : {Point{420, 310}, Point{700, 200}}) {
    bench.game.Move(at);
    // No time passes after the move, so the item may not lag behind the pointer.
    EXPECT_NEAR(scene::Position("inv_nail").x, at.x, 1);
    EXPECT_NEAR(scene::Position("inv_nail").y, at.y, 1);
  }
  bench.game.Release({700, 200});
  bench.game.Advance(0.3);
  EXPECT_TRUE(InventoryHas("inv_nail"));
  EXPECT_NEAR(scene::Position("inv_nail").x, home.x, 1);
  bench.Drag("inv_nail", "obj_bench_use_nail");
  EXPECT_FALSE(InventoryHas("inv_nail"));
}

// The bar closes again, and nothing sticks to the pointer.
TEST(Inventory, ItemLostOnItsWayBackLeavesNothingBehind) {
  Workshop bench;
  InventoryAutoHideSet(true);
  bench.Take("nail");
  InventoryOpen();
  bench.game.Advance(1);
  bench.Drag("inv_nail", "obj_bench_use_glue");
  // The item is removed in the middle of its flight back.
  bench.game.Advance(0.1);
  InventoryItemRemove("inv_nail");
  InventoryClose();
  bench.game.Advance(1);
  EXPECT_EQ(scene::Get("int_inventory_impl").y, 781);
  // An item of the same name would show whatever the lost one left behind.
  bench.Take("nail");
  InventoryOpen();
  bench.game.Advance(1);
  bench.Drag("inv_nail", "obj_bench_use_nail");
  EXPECT_FALSE(InventoryHas("inv_nail"));
}

TEST(Inventory, PressOnTheStripOfAClosedBarOpensIt) {
  Workshop bench;
  bench.Take("purse");
  bench.game.Click("obj_int_button_lock");
  bench.game.Advance(1);
  const Point strip = scene::Position("inv_purse");
  // This press lands on the item's strip but may not open the item too; the click after it does.
  bench.game.Press(strip);
  bench.game.Release(strip);
  bench.game.Advance(1);
  EXPECT_EQ(GetCurrentInv(), "");
  EXPECT_EQ(scene::Get("int_inventory_impl").y, 708);
  EXPECT_TRUE(bench.game.Click("inv_purse"));
  EXPECT_EQ(GetCurrentInv(), "deploy_inv_purse");
}

// The button rides on the bar, away from the pointer that has called it.
TEST(Inventory, RestingPointerOpensTheBarOnce) {
  Workshop bench;
  KeyTaskAdd("lvl1_task_1");
  bench.game.Advance(1);
  bench.game.Click("obj_int_button_lock");
  bench.game.Advance(1);
  bench.game.Move(scene::Position("obj_int_button_task"));
  int turns = 0;
  double before = 781;
  for (int step = 0; step < 300; ++step) {
    bench.game.Advance(0.1);
    const double now = scene::Get("int_inventory_impl").y;
    // Only an arrival at the other end counts as a turn, not the heights between. Opening and
    // closing once gives 2.
    if (now != before && (now == 708 || now == 781)) before = now, ++turns;
  }
  EXPECT_LE(turns, 2);
}

TEST(Inventory, SlidesAwayByItselfUnlessPinned) {
  Workshop bench;
  // The clock moves before the look, so the times of successive calls add up: 5 and then 7 seconds
  // make 12 since the click.
  const auto is_up = [&](double seconds) {
    bench.game.Advance(seconds);
    return scene::Get("int_inventory_impl").y == 708;
  };
  EXPECT_TRUE(is_up(20)) << "pinned, as a new player finds it";
  bench.game.Click("obj_int_button_lock");
  EXPECT_FALSE(is_up(1));
  InventoryItemAdd("inv_saw", "spr_bench_saw");
  EXPECT_TRUE(is_up(0.6)) << "for what flies in";
  EXPECT_FALSE(is_up(1));
  bench.game.Click("spr_int_inventory");
  EXPECT_TRUE(is_up(5)) << "opened by hand";
  EXPECT_FALSE(is_up(7)) << "and forgotten";
  bench.game.Click("obj_int_button_lock");
  EXPECT_TRUE(is_up(20));
  EXPECT_EQ(profiles::profile_global()["inventory_autohide"], false);
}

}  // namespace
