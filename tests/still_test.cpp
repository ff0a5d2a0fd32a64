#include <gtest/gtest.h>

#include "platform/platform.h"

// What stands still when something is switched off, parked or paused, and goes on later.
namespace platform {
namespace {

struct Case {
  const char* what;
  std::function<void(bool)> hold;
  bool movement, picture, countdown, stopwatch;  // whether they go on
};

void Activate(const Names& objects, bool on) { scene::SetAll(objects, {.active = on}); }

const Case kCases[] = {
    {"its own object is inactive",
     [](bool on) {
       Activate({"thing", "clock", "watch"}, !on);
     },
     true, false, false, false},
    {"the room is inactive", [](bool on) { Activate({"room"}, !on); }, false, false, false, true},
    {"the room is parked",
     [](bool on) { on ? scene::Detach("room") : scene::Attach("room", "level_layer"); }, false,
     false, false, true},
    {"the level is paused", [](bool on) { level::Pause(on); }, false, false, false, false},
    {"the room hangs in the interface, and the level is paused",
     [](bool on) {
       scene::Attach("room", on ? "interface_layer" : "level_layer");
       level::Pause(on);
     },
     true, true, true, false},
    {"hidden, transparent and deaf",
     [](bool on) { scene::Set("room", {.visible = !on, .input = !on, .alpha = on ? 0.0 : 1.0}); },
     true, true, true, true},
};

TEST(Still, GoesOnLaterFromWhereItStood) {
  for (const Case& one : kCases) {
    SCOPED_TRACE(one.what);
    Game game({.strict = true});
    scene::Create(scene::Group, "room", "level_layer");
    scene::Create(scene::Animation, "thing", "room");
    scene::Create(scene::Timer, "clock", "room");
    scene::Create(scene::Timer, "watch", "room");
    int ends = 0;
    const Fn end = [&] { ++ends; };
    anim::Run("thing", anim::X, {{0.8, 0, 8}}, end);
    anim::Play("thing", "dance", end);
    timer::Run("clock", 0.8, end);
    timer::Count("watch", 0);
    game.Advance(0.25);
    one.hold(true);
    game.Advance(0.25);
    EXPECT_EQ(scene::Get("thing").x, one.movement ? 5 : 2.5);
    EXPECT_EQ(scene::Get("thing").frame, one.picture ? 15 : 7);
    EXPECT_NEAR(timer::Time("clock"), one.countdown ? 0.3 : 0.55, 1e-9);
    EXPECT_EQ(timer::Time("watch"), one.stopwatch ? 0.5 : 0.25);
    game.Advance(10);
    const int in_time = one.movement + one.picture + one.countdown;
    EXPECT_EQ(ends, in_time);
    one.hold(false);
    game.Advance(0.5);
    EXPECT_EQ(ends, in_time);
    game.Advance(0.25);
    EXPECT_EQ(ends, 3);
  }
}

// An end that is due while an earlier one pauses the level does not run in the pause.
TEST(Pause, HoldsWhatIsDueAtTheSameMoment) {
  Game game({.strict = true});
  for (const char* name : {"a", "b"}) scene::Create(scene::Timer, name, "level_layer");
  int ends = 0;
  timer::Run("a", 1, [] { level::Pause(true); });
  timer::Run("b", 1, [&] { ++ends; });
  game.Advance(5);
  EXPECT_EQ(ends, 0);
  level::Pause(false);
  game.Advance(0);
  EXPECT_EQ(ends, 1);
}

}  // namespace
}  // namespace platform
