/*
 * Tests the script player against a tiny game built in code, without any of the real chapters.
 * Offer registers a module whose Start operation builds the screen, and gives the player hooks for
 * hints, obstacles and conditions. The handlers of the objects write into the "seen" part of the
 * global profile, and the scripts read it back with "expect record". Most tests send single lines
 * through Fault and compare the message, where an empty one means success.
 */
#include "platform/play/play.h"

#include <gtest/gtest.h>

#include "platform/engine.h"
#include "platform/platform.h"
#include "tests/folder.h"

using namespace platform;

namespace {

// A game of one screen: a door behind a curtain that opens after a while, a ball and a box, and a
// note that lies over a lamp until it is read.
void Open(const Value&) {
  // The hit area is centred on the position: size 80 reaches from -40 to 40 both ways.
  const auto block = [](Name object, double x, double y, double size = 80) {
    scene::Create(scene::Group, object, "origin_root",
                  {.x = x, .y = y, .hit = Rect{-size / 2, -size / 2, size, size}});
  };
  // The returned handler holds its own copy of the word, so it can run long after Open has
  // returned.
  const auto mark = [](const std::string& what) {
    return [what] { profiles::profile_global()["seen"][what] = 1; };
  };
  block("door", 200, 200);
  scene::Set("door", {.press = mark("door")});
  block("curtain", 200, 200, 200);
  // At x 200 the curtain spans 100 to 300 and hides the door, which spans 160 to 240. It stays
  // there until second 10 and reaches 900 at second 12.
  anim::Run("curtain", anim::X, {{10, 0, 200}, {12, 0, 900}});
  block("ball", 400, 400, 20);
  // A drop counts only if the ball touches the box at that moment.
  scene::Set("ball", {.drag = true, .drop = [mark] {
                        if (scene::Overlap("ball", "box")) mark("box")();
                      }});
  block("box", 700, 500);
  block("lamp", 500, 100);
  scene::Set("lamp", {.press = mark("lamp"), .enter = mark("light")});
  block("bulb", 900, 700);
  scene::Set("bulb", {.press = mark("bulb")});
  // Made after the lamp so that it lies in front of it, covering 350 to 650 where the lamp spans
  // 460 to 540. The small "read" is made later still, to stay reachable on top of the note.
  block("note", 500, 100, 300);
  block("read", 600, 100, 20);
  scene::Set("read", {.press = [] { scene::Delete("note"), scene::Delete("read"); }});
  sound::Play(sound::Env, "assets/audio/level/aud_hall", true);
  scene::Create(scene::Text, "label", "origin_root", {.x = 100, .y = 700, .text = "3 of 5"});
  scene::Create(scene::Field, "name", "origin_root",
                {.x = 100, .y = 600, .hit = Rect{-50, -10, 100, 20}});
  bus::Subscribe("alt_f1_message", [mark](const Value&) { mark("panel")(); });
  bus::Subscribe("debug_key_message", [mark](const Value&) { mark("key")(); });
}

void Offer() {
  modules::Offer("assets/shared/mod_common", "common", [] {
    auto module = std::make_unique<modules::Module>();
    module->ops["Start"] = Open;
    return module;
  });
  // When the note is in front of something, the player is told to press "read" first, which clears
  // it away. The clock counts in microseconds, so a hint is charged after 30 seconds.
  play::Use({.conditions = {{"calm", [](const std::string&) { return true; }}},
             .first = [](const std::string&,
                         const std::string& in_front) { return in_front == "note" ? "read" : ""; },
             .where = [] { return "in the hall"; },
             .hint = "bulb",
             .hint_charged = [] { return engine::Now() > 30e6; },
             .hinted =
                 [] {
                   // Until the bulb has been pressed there is nothing to point at; afterwards the
                   // hint names the ball and the box, which the player answers by dragging one to
                   // the other.
                   const bool shown = profiles::profile_global()["seen"].contains("bulb");
                   return shown ? Names{"ball", "box"} : Names();
                 }});
}

// Only a play::Failure is turned into text; other exceptions pass through and fail the test.
std::string Fault(play::Player& player, const std::string& line) {
  try {
    player.Do(line);
  } catch (const play::Failure& failure) {
    return failure.what();
  }
  return "";
}

// The lines build on one another. Hovering over the lamp needs the note out of the way, so the
// later click at bare coordinates reaches the lamp. The sound is known by its file name without
// the folder, and a part such as "hall" is not enough.
TEST(Play, DoesWhatAPlayerDoes) {
  play::Player player({.strict = true}, Offer);
  for (const char* line : {
           "expect exists door",
           "expect not open door",
           "press door  # waits for the curtain",
           "expect record seen.door 1",
           "drag ball to box",
           "expect record seen.box 1",
           "hover lamp",
           "expect record seen.light 1",
           "expect not record seen.lamp 1",
           "click 500 100",
           "expect record seen.lamp 1",
           "drag ball by 0 100 in 0.5",
           "expect text label \"of 5\"",
           "expect shown label",
           "expect calm",
           "expect sound aud_hall",
           "expect not sound hall",
           "press name",
           "type Anna",
           "expect text name Anna",
           "until exists door within 1",
       })
    EXPECT_EQ(Fault(player, line), "") << line;
  // As soon as the curtain has left the door, not when it has come to rest.
  EXPECT_GT(player.seconds(), 10);
  EXPECT_LT(player.seconds(), 12.5);
}

// Five seconds are too short for the charge of 30, but the second hint waits for the rest, so the
// whole ends before second 31.
TEST(Play, FollowsAHint) {
  play::Player player({.strict = true}, Offer);
  EXPECT_EQ(Fault(player, "hint within 5"), "the hint is not charged");
  EXPECT_EQ(Fault(player, "hint"), "");
  EXPECT_EQ(Fault(player, "expect record seen.box 1"), "");
  EXPECT_LT(player.seconds(), 31);
}

// The same keys are sent before and after "developer": at first neither message arrives, then each
// key reaches only its own subscriber.
TEST(Play, GivesDevelopersTheirKeys) {
  play::Player player({.strict = true}, Offer);
  for (const char* line : {"key 112 with alt", "key 112", "expect not record seen.panel 1",
                           "expect not record seen.key 1", "developer", "key 112 with alt",
                           "expect record seen.panel 1", "expect not record seen.key 1", "key 112",
                           "expect record seen.key 1"})
    EXPECT_EQ(Fault(player, line), "") << line;
}

TEST(Play, SaysWhatStoodInTheWay) {
  play::Player player({.strict = true}, Offer);
  // The curtain does not move before second 10, so a wait of 5 must run out.
  EXPECT_EQ(Fault(player, "press door within 5"), "curtain lies in front of door");
  EXPECT_EQ(Fault(player, "press window within 0"), "there is no window");
  scene::Set("box", {.visible = false});
  EXPECT_EQ(Fault(player, "press box within 0"), "box is hidden");
  EXPECT_EQ(Fault(player, "drag ball to box within 0"),
            "nothing can be dropped on box: box is hidden");
  EXPECT_EQ(Fault(player, "until not exists door within 3"), "it is not so");
  EXPECT_EQ(Fault(player, "expect text label 4"), "label reads \"3 of 5\"");
  EXPECT_EQ(Fault(player, "dance"), "there is no command 'dance'");
  EXPECT_EQ(Fault(player, "drag ball box"),
            "write 'drag OBJECT to OBJECT' or 'drag OBJECT by DX DY in SECONDS'");
  EXPECT_EQ(Fault(player, "wait long"), "'long' is no number");
  EXPECT_EQ(Fault(player, "expect sunny"), "there is no condition 'sunny'");
  EXPECT_EQ(Fault(player, "wait inf"), "'inf' is no number");
  EXPECT_EQ(Fault(player, "wait -1"), "time does not run backwards");
}

TEST(Play, RefusesFilesThatAreNoScripts) {
  const TemporaryFolder folder;
  folder.Write("one.play", "include steps/two.play\n");
  // The path is taken from the folder of the including file, so this leads back to one.play and
  // closes the circle.
  folder.Write("steps/two.play", "include ../one.play\n");
  play::Player player({.strict = true}, Offer);
  const std::string steps = (folder.path / "steps").string();
  EXPECT_EQ(Fault(player, "include " + steps), "cannot read " + steps);
  const std::string fault = Fault(player, "include " + (folder.path / "one.play").string());
  EXPECT_NE(fault.find("one.play includes itself"), std::string::npos) << fault;
}

// A player would not see it: the game goes on without what has failed.
TEST(Play, FailsWhereTheGamesOwnCodeHasFailed) {
  play::Player player({}, Offer);
  // This replaces the lamp's own press handler with one that throws.
  scene::Set("lamp", {.press = [] { throw std::runtime_error("no oil"); }});
  const std::string fault = Fault(player, "press lamp");
  EXPECT_NE(fault.find("lamp: no oil"), std::string::npos) << fault;
}

// A closed game keeps what it carries; after a power cut there is only what was saved.
TEST(Play, RestartsAndIncludesFiles) {
  const TemporaryFolder folder;
  folder.Write("read.play", "press lamp\n");
  // The empty line counts, which puts the failing line at number 4 in the message below. The last
  // part of that message comes from the "where" hook.
  folder.Write("all.play",
               "include read.play\nexpect record seen.lamp 1\n\nexpect record seen.door 1\n");
  const std::string script = (folder.path / "all.play").string();
  play::Player player({.saves = folder.path / "data", .strict = true}, Offer);
  profiles::Add("Anna");
  profiles::Select("Anna");
  profiles::Reset();
  // Saved before the lamp is pressed, so the kill below falls back to a record without it, whereas
  // the restart keeps the second press.
  profiles::Save();
  EXPECT_EQ(
      Fault(player, "include " + script),
      script + ":4: expect record seen.door 1\n  seen.door is not in the record\n  in the hall");
  player.Do("kill");
  profiles::Load();
  EXPECT_EQ(Fault(player, "expect not record seen.lamp 1"), "");
  EXPECT_EQ(Fault(player, "press lamp"), "");
  player.Do("restart");
  profiles::Load();
  EXPECT_EQ(Fault(player, "expect record seen.lamp 1"), "");
}

}  // namespace
