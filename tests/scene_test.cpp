#include <gtest/gtest.h>

#include "platform/platform.h"

namespace platform {
namespace {

TEST(Scene, SmokeMovement) {
  Game game({.strict = true});
  scene::Create(scene::Group, "door", "level_layer", {.x = 100, .y = 100, .hit = Rect{-10, -10, 20, 20}});
  int ends = 0, presses = 0;
  anim::Run("door", anim::X, {{1, 0, 200}}, [&] { ++ends; });
  game.Advance(0.5);
  EXPECT_EQ(scene::Get("door").x, 150);
  game.Advance(0.5);
  EXPECT_EQ(scene::Get("door").x, 200);
  EXPECT_EQ(ends, 1);
  scene::Set("door", {.press = [&] { ++presses; }});
  EXPECT_TRUE(game.Click("door"));
  EXPECT_EQ(presses, 1);
}

}  // namespace
}  // namespace platform
