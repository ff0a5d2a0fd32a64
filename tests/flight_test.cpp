#include <gtest/gtest.h>

#include "platform/platform.h"

// Items on their way between scene, bar and pointer.
namespace platform {
namespace {

class FlightTest : public testing::Test {
 protected:
  // A sliding bar with a slot at (50, 0), in which a holder lies with its item.
  FlightTest() {
    scene::Create(scene::Group, "bar", "interface_layer", {.x = 100, .y = 700});
    scene::Create(scene::Group, "slot", "bar", {.x = 50});
    scene::Create(scene::Group, "holder", "slot", {.scale_x = 0.8, .scale_y = 0.8});
    scene::Create(scene::Sprite, "item", "holder",
                  {.drag = true, .x = 5, .hit = Rect{-10, -10, 20, 20}});
    scene::Create(scene::Group, "zone", "level_layer", {.x = 200, .scale_x = 2, .scale_y = 2});
    scene::Create(scene::Group, "found", "zone", {.x = 50, .y = 100});
  }
  void Send(const Value& record) {
    bus::Send("transporter_move_command", record, [this] { ++ends_; });
  }

  Game game_{{.strict = true}};
  int ends_ = 0;
};

TEST_F(FlightTest, AFoundThingFliesIntoTheSlidingBar) {
  scene::Set("slot", {.scale_x = 0, .scale_y = 0});
  Send(
      {{"type", "scene_to_inventory"}, {"obj_name", "found"}, {"toobj_name", "slot"}, {"show", 1}});
  EXPECT_EQ(scene::Parent("found"), "transporter_layer");
  EXPECT_EQ(scene::Position("found").x, 300);
  EXPECT_EQ(scene::Get("found").scale_x, 2);
  anim::Run("bar", anim::Y, {{0.4, 0, 600}});
  game_.Advance(0.4);
  EXPECT_EQ(scene::Get("slot").scale_x, 0);
  EXPECT_EQ(ends_, 0);
  game_.Advance(0.1);
  EXPECT_EQ(scene::Position("found").x, 150);
  EXPECT_EQ(scene::Position("found").y, 600);
  EXPECT_EQ(scene::Get("slot").scale_x, 1);
  EXPECT_EQ(ends_, 1);
}

TEST_F(FlightTest, AnItemGoesWithThePointerAndBack) {
  game_.Press({154, 700});
  scene::Set(
      "item", {.lift = [this] {
        Send({{"type", "inventory_to_cursor"}, {"obj_name", "holder"}, {"toobj_name", "slot"}});
      }});
  game_.Move({250, 700});
  game_.Advance(0.05);
  EXPECT_EQ(scene::Position("holder").x, 200);
  EXPECT_EQ(ends_, 0);
  game_.Advance(0.05);
  EXPECT_EQ(ends_, 1);
  game_.Move({400, 300});
  EXPECT_EQ(scene::Position("holder").x, 400);
  EXPECT_EQ(scene::Get("item").x, 5);  // the holder takes it along

  const Value stop = {{"type", "inventory_to_cursor"}, {"obj_name", "holder"}};
  bus::Send("transporter_stop_command", stop);
  bus::Send("transporter_stop_command", stop);
  game_.Move({500, 300});
  EXPECT_EQ(scene::Position("holder").x, 400);

  Send({{"type", "cursor_to_inventory"},
        {"obj_name", "holder"},
        {"toobj_name", "slot"},
        {"scale", 0.79}});
  game_.Advance(0.2);
  EXPECT_EQ(scene::Parent("holder"), "slot");
  EXPECT_EQ(scene::Get("holder").x, 0);
  EXPECT_EQ(scene::Get("holder").scale_x, 0.79);
  EXPECT_EQ(ends_, 2);
}

// A quick player lets go before the item has reached the pointer; it must still meet the place.
TEST_F(FlightTest, AQuickDropIsTestedAtThePointer) {
  double dropped_at = 0;
  scene::Set("item", {.lift =
                          [this] {
                            Send({{"type", "inventory_to_cursor"}, {"obj_name", "holder"}});
                          },
                      .drop = [&] { dropped_at = scene::Position("holder").x; }});
  game_.Press({154, 700});
  game_.Move({400, 300});
  game_.Release({400, 300});
  EXPECT_EQ(dropped_at, 400);
}

TEST_F(FlightTest, WhatVanishesOnTheWay) {
  Send({{"type", "scene_to_inventory"}, {"obj_name", "found"}, {"toobj_name", "slot"}});
  game_.Advance(0.1);
  scene::Delete("slot");  // the flight goes on to its last place, or the bar would wait for ever
  game_.Advance(0.5);
  EXPECT_EQ(ends_, 1);
  EXPECT_EQ(scene::Position("found").x, 150);
  Send({{"type", "scene_to_inventory"}, {"obj_name", "found"}, {"toobj_name", "bar"}});
  game_.Advance(0.1);
  scene::Delete("found");
  game_.Advance(1);
  EXPECT_EQ(ends_, 1);
}

TEST_F(FlightTest, AllFlightsCanBeHeld) {
  Send({{"type", "scene_to_inventory"}, {"obj_name", "found"}, {"toobj_name", "slot"}});
  bus::Send("transporter_pause_command", {{"pause", 1}});
  Send({{"type", "cursor_to_inventory"}, {"obj_name", "holder"}, {"toobj_name", "slot"}});
  game_.Advance(5);
  EXPECT_EQ(ends_, 0);
  bus::Send("transporter_pause_command", {{"pause", 0}});
  game_.Advance(0.5);
  EXPECT_EQ(ends_, 2);
}

}  // namespace
}  // namespace platform
