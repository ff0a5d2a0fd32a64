#include <gtest/gtest.h>

#include "platform/platform.h"

namespace platform {
namespace {

constexpr Rect kSquare = {-10, -10, 20, 20};

// Objects write down what happens to them: "press a", "enter b".
class InputTest : public testing::Test {
 protected:
  void Box(const std::string& name, Name parent, double x, double y, double z = 0) {
    scene::Create(scene::Group, name, parent, {.x = x, .y = y, .z = z, .hit = kSquare});
    scene::Set(name, {.press = Note("press " + name),
                      .release = Note("release " + name),
                      .enter = Note("enter " + name),
                      .leave = Note("leave " + name),
                      .lift = Note("lift " + name),
                      .carry = Note("carry " + name),
                      .drop = Note("drop " + name)});
  }
  Fn Note(const std::string& what) {
    return [this, what] { notes_.push_back(what); };
  }
  Names Notes() { return std::exchange(notes_, {}); }

  // Presses at (100, 100) and moves on to a place.
  void DragTo(Point to) {
    game_.Press({100, 100});
    Notes();
    game_.Move(to);
  }

  Game game_{{.strict = true}};
  Names notes_;
};

TEST_F(InputTest, TheFrontMostObjectTakesThePress) {
  struct Case {
    const char* what;
    std::function<void()> change;
    const char* pressed;
  };
  const Case cases[] = {
      {"a child lies before its parent", [] {}, "child"},
      {"one of negative depth behind it", [] { scene::Set("child", {.z = -1}); }, "parent"},
      {"the later sibling before the earlier one", [&] { Box("late", "parent", 0, 0); }, "late"},
      {"the greater depth before both",
       [&] {
         Box("late", "parent", 0, 0);
         scene::Set("child", {.z = 1});
       },
       "child"},
      {"the interface before the level", [&] { Box("hud", "interface_layer", 100, 100); }, "hud"},
      {"a deaf object lets it through", [] { scene::Set("child", {.input = false}); }, "parent"},
      {"so does a hidden one", [] { scene::Set("child", {.visible = false}); }, "parent"},
      {"and an inactive one", [] { scene::Set("child", {.active = false}); }, "parent"},
      {"and one of no size", [] { scene::Set("child", {.scale_x = 0}); }, "parent"},
      {"a transparent one does not", [] { scene::Set("child", {.alpha = 0}); }, "child"},
      {"a deaf parent makes all deaf", [] { scene::Set("parent", {.input = false}); }, "behind"},
      {"a hole lets it through",
       [] {
         scene::Set("child", {.hole = Rect{-5, -5, 10, 10}});
       },
       "parent"},
      {"what is clipped off is not there",
       [] { scene::Set("parent", {.clip = true, .clip_x = 5, .clip_w = 5, .clip_h = 5}); },
       "behind"},
      {"a parent's hit area does not limit its children",
       [] {
         scene::Set("parent", {.hit = Rect{50, 50, 1, 1}});
       },
       "child"},
  };
  for (const Case& one : cases) {
    Box("behind", "level_layer", 100, 100);
    Box("parent", "level_layer", 100, 100);
    Box("child", "parent", 0, 0);
    one.change();
    game_.Press({100, 100});
    EXPECT_EQ(Notes().back(), std::string("press ") + one.pressed) << one.what;
    game_.Release({100, 100});
    scene::Delete("hud");
  }
}

// A key that lies beside its box, deaf, and before a door.
TEST_F(InputTest, APartBelongsToItsWhole) {
  struct Case {
    const char* what;
    std::function<void()> change;
    const char* pressed;
    bool takes_drops;
  };
  const Case cases[] = {
      {"the box takes the press", [] {}, "box", true},
      {"also what hangs in something deaf", [] { scene::Attach("key", "shelf"); }, "box", true},
      {"what is not seen is no part", [] { scene::Set("key", {.alpha = 0}); }, "door", false},
      {"nor what hangs in something unseen",
       [] {
         scene::Attach("key", "shelf");
         scene::Set("shelf", {.alpha = 0});
       },
       "door", false},
      {"a deaf box takes no press", [] { scene::Set("box", {.input = false}); }, "door", true},
      {"one that is gone takes nothing", [] { scene::Delete("box"); }, "door", false},
      {"what can be pressed itself is", [] { scene::Set("key", {.input = true}); }, "key", true},
  };
  for (const Case& one : cases) {
    Box("door", "level_layer", 100, 100);
    Box("box", "level_layer", 300, 100);
    Box("shelf", "level_layer", 0, 0);
    Box("key", "level_layer", 100, 100);
    Box("coin", "level_layer", 105, 100);
    scene::Set("shelf", {.input = false});
    scene::Set("key", {.input = false, .part_of = "box"});
    scene::Set("coin", {.input = false});
    one.change();
    EXPECT_EQ(scene::Overlap("coin", "box"), one.takes_drops) << one.what;
    game_.Press({100, 100});
    EXPECT_EQ(Notes().back(), std::string("press ") + one.pressed) << one.what;
    game_.Release({100, 100});
  }
}

TEST_F(InputTest, AnObjectWithoutHandlersStillCoversWhatIsBehind) {
  Box("gate", "level_layer", 100, 100);
  scene::Create(scene::Group, "lock", "interface_layer", {.hit = Rect{0, 0, 1024, 768}});
  EXPECT_FALSE(game_.Click("gate"));
  scene::Set("lock", {.input = false});
  EXPECT_TRUE(game_.Click("gate"));
}

TEST_F(InputTest, AReleaseBelongsToThePress) {
  Box("room_1", "level_layer", 100, 100);
  Box("room_2", "level_layer", 200, 100);
  game_.Press({100, 100});
  game_.Release({200, 100});
  EXPECT_EQ(Notes(), (Names{"enter room_1", "press room_1", "leave room_1", "enter room_2"}));
  game_.Press({200, 100});
  game_.Release({202, 100});
  EXPECT_EQ(Notes(), (Names{"press room_2", "release room_2"}));
}

TEST_F(InputTest, HoverFollowsWhatHappensUnderARestingPointer) {
  Box("low", "level_layer", 100, 100);
  game_.Move({100, 100});
  EXPECT_EQ(Notes(), Names{"enter low"});
  Box("high", "level_layer", 300, 100);
  anim::Run("high", anim::X, {{1, 0, 100}});
  game_.Advance(1);
  EXPECT_EQ(Notes(), (Names{"leave low", "enter high"}));
  scene::Set("high", {.input = false});
  game_.Advance(0.01);
  EXPECT_EQ(Notes(), (Names{"leave high", "enter low"}));
  scene::Delete("low");
  game_.Advance(0.01);
  EXPECT_EQ(Notes(), Names{"leave low"}) << "or the pointer stays as it was there";
}

TEST_F(InputTest, ADragIsLiftedCarriedAndDropped) {
  Box("piece", "level_layer", 100, 100);
  scene::Set("piece", {.drag = true});
  DragTo({102, 102});
  EXPECT_EQ(Notes(), Names{});  // still a tap
  game_.Move({150, 120});
  EXPECT_EQ(input::Dragged(), "piece");
  EXPECT_EQ(scene::Get("piece").x, 150);
  game_.Move({160, 130});
  scene::Set("piece", {.input = false});  // does not end it
  game_.Move({170, 130});
  game_.Release({170, 130});
  EXPECT_EQ(Notes(), (Names{"lift piece", "carry piece", "carry piece", "carry piece", "drop piece",
                            "leave piece"}));
  EXPECT_EQ(scene::Get("piece").x, 100);  // back where it lay
  EXPECT_EQ(input::Dragged(), "");
}

// For players who press a thing and then its place.
TEST_F(InputTest, APressTakesAThingAndTheNextOnePutsItDown) {
  Box("piece", "level_layer", 100, 100);
  Box("place", "level_layer", 200, 100, -1);
  const auto click = [&](Point at) { game_.Press(at), game_.Release(at); };
  scene::Set("piece", {.drag = true});
  click({100, 100});
  EXPECT_EQ(input::Dragged(), "") << "its own press does something else";
  scene::Set("piece", {.press = Fn(), .release = Fn()});
  Notes();
  click({100, 100});
  game_.Move({200, 100});
  EXPECT_EQ(input::Dragged(), "piece");
  click({200, 100});
  EXPECT_EQ(input::Dragged(), "");
  EXPECT_EQ(Notes(), (Names{"lift piece", "carry piece", "carry piece", "drop piece", "leave piece",
                            "enter place"}))
      << "and the place is not pressed";
  scene::Set("piece", {.x = 100, .y = 100});
  click({100, 100});
  DragTo({200, 100});
  EXPECT_EQ(input::Dragged(), "piece") << "dragged after all";
  game_.Release({200, 100});
  EXPECT_EQ(input::Dragged(), "");
}

TEST_F(InputTest, WhatTheGameWroteStaysAfterTheDrop) {
  Box("place", "level_layer", 300, 300);
  const auto drag = [&](const Fn& drop) {
    Box("piece", "level_layer", 100, 100);
    scene::Set("piece", {.drag = true, .drop = drop});
    DragTo({200, 200});
    game_.Release({200, 200});
    return scene::Position("piece").x;
  };
  EXPECT_EQ(drag([] { scene::Set("piece", {.z = 3}); }), 100);
  EXPECT_EQ(drag([] { scene::Set("piece", {.x = 250}); }), 250);
  EXPECT_EQ(drag([] { scene::Set("piece", {.drag = false}); }), 200);
  EXPECT_EQ(drag([] { scene::Delete("piece"); }), 0);
  EXPECT_EQ(drag([] {
              scene::Attach("piece", "place");
              scene::Set("piece", {.x = 0, .y = 0});
            }),
            300);
}

TEST_F(InputTest, APieceStaysAtTheHandWhenItIsHungElsewhere) {
  Box("page", "level_layer", 40, 0);
  Box("holder", "interface_layer", -70, 0);
  scene::Set("holder", {.scale_x = 0.5, .scale_y = 0.5});
  Box("piece", "page", 60, 100);
  scene::Set("piece", {.drag = true, .lift = [] { scene::Attach("piece", "holder"); }});
  DragTo({130, 120});
  EXPECT_EQ(scene::Position("piece").x, 130);
  EXPECT_EQ(scene::Position("piece").y, 120);
}

TEST_F(InputTest, SomeThingsMoveOnALineOrNotAtAll) {
  const auto drag = [&](scene::Moves moves) {
    Box("handle", "level_layer", 100, 100);
    scene::Set("handle", {.drag = true, .moves = moves});
    DragTo({130, 140});
    const Point at = scene::Position("handle");
    game_.Release({130, 140});
    return std::pair(at.x, at.y);
  };
  EXPECT_EQ(drag(scene::Both), std::pair(130.0, 140.0));
  EXPECT_EQ(drag(scene::AlongX), std::pair(130.0, 100.0));
  EXPECT_EQ(drag(scene::AlongY), std::pair(100.0, 140.0));
  EXPECT_EQ(drag(scene::Nowhere), std::pair(100.0, 100.0));
}

// A panel slides along its track and no further, however far the pointer goes.
TEST_F(InputTest, WhatAHandlerWritesWins) {
  Box("panel", "level_layer", 100, 100);
  scene::Set("panel", {.drag = true, .carry = [] {
                         scene::Set("panel", {.x = std::min(scene::Get("panel").x, 150.0)});
                       }});
  DragTo({300, 100});
  EXPECT_EQ(scene::Get("panel").x, 150);
  game_.Move({160, 100});
  EXPECT_EQ(scene::Get("panel").x, 150);
  game_.Move({140, 100});
  EXPECT_EQ(scene::Get("panel").x, 140);
}

TEST_F(InputTest, AMovementDoesNotTearAPieceFromTheHand) {
  Box("panel", "level_layer", 100, 100);
  scene::Set("panel", {.drag = true});
  DragTo({120, 100});
  int ends = 0;
  anim::Run("panel", anim::X, {{0, 0, 400}, {1, 0, 500}}, [&] { ++ends; });
  game_.Advance(1);
  EXPECT_EQ(ends, 1);
  EXPECT_EQ(scene::Get("panel").x, 120);
}

TEST_F(InputTest, ADragCanEndWithoutARelease) {
  struct Case {
    const char* what;
    std::function<void()> end;
    Names notes;
  };
  const Case cases[] = {
      {"asked for", [] { input::EndDrag(); }, {"carry done", "drop piece"}},
      {"drag switched off", [] { scene::Set("piece", {.drag = false}); }, {"carry done"}},
      {"detached", [] { scene::Detach("piece"); }, {"carry done"}},
      {"deleted", [] { scene::Delete("piece"); }, {"carry done"}},
  };
  for (const Case& one : cases) {
    Box("piece", "level_layer", 100, 100);
    scene::Set("piece", {.drag = true});
    DragTo({120, 100});
    const Fn carry = [&] {
      one.end();
      notes_.push_back("carry done");
    };
    scene::Set("piece", {.leave = nullptr, .carry = carry});
    Notes();
    game_.Move({500, 100});
    EXPECT_EQ(Notes(), one.notes) << one.what;
    game_.Move({510, 100});
    game_.Release({510, 100});
    EXPECT_EQ(Notes(), Names{}) << one.what;
  }
}

TEST_F(InputTest, HoverWaitsForTheDropOfWhatIsDragged) {
  Box("gate", "level_layer", 300, 100);
  Box("item", "level_layer", 100, 100);
  scene::Set("item", {.drag = true});
  DragTo({300, 100});
  game_.Advance(1);
  EXPECT_EQ(Notes(), (Names{"lift item", "carry item"}));
  game_.Release({300, 100});
  EXPECT_EQ(Notes(), (Names{"drop item", "leave item", "enter gate"}));
}

TEST_F(InputTest, AToolPressesAsAPlayerDoes) {
  Box("button", "level_layer", 100, 100);
  debug::Mouse(3, {100, 100});
  debug::Mouse(4, {100, 100});
  EXPECT_EQ(Notes(), Names{});
  game_.Advance(0.01);
  EXPECT_EQ(Notes(), (Names{"enter button", "press button", "release button"}));
}

TEST_F(InputTest, TypedTextGoesToTheLastFieldShownOrPressed) {
  int entered = 0;
  scene::Create(scene::Field, "name", "level_layer", {.x = 100, .y = 100, .hit = kSquare});
  scene::Create(scene::Field, "note", "level_layer",
                {.visible = false, .x = 300, .y = 100, .hit = kSquare, .text = "offered"});
  scene::Set("note", {.typed = [&] { ++entered; }});
  game_.Advance(0.1);
  game_.Type("Zoë");
  EXPECT_EQ(scene::Get("name").text, "Zoë");
  game_.Key(8);
  scene::Set("note", {.visible = true});
  game_.Type("str_x");
  game_.Key(13);
  EXPECT_EQ(scene::Get("note").text, "str_x");
  EXPECT_EQ(entered, 1);
  game_.Click("name");
  game_.Type("e");
  EXPECT_EQ(scene::Get("name").text, "Zoe");
}

}  // namespace
}  // namespace platform
