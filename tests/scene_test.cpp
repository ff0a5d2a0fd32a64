#include <gtest/gtest.h>

#include <cmath>

#include "platform/platform.h"
#include "platform/scene_tree.h"
#include "tests/folder.h"

namespace platform {
namespace {

using scene::Group;
using scene::Sprite;

constexpr Rect kSquare = {-10, -10, 20, 20};

class SceneTest : public testing::Test {
 protected:
  // A group that can be hit, 20 x 20 around its origin.
  static void Box(Name name, Name parent, double x, double y) {
    scene::Create(Group, name, parent, {.x = x, .y = y, .hit = kSquare});
  }

  Game game_{{.strict = true}};
};

// Handlers run again when a saved game is rebuilt, and by then half of their objects are gone.
TEST_F(SceneTest, WhatIsMissingIsNoError) {
  scene::Set("gone", {.alpha = 1});
  scene::Attach("gone", "level_layer");
  scene::Detach("gone");
  scene::Delete("gone");
  scene::Clone("gone", "other", "level_layer");
  scene::CloneTree("gone", "level_layer", "_2");
  EXPECT_FALSE(scene::Exists("gone"));
  EXPECT_FALSE(scene::Exists("other"));
  EXPECT_FALSE(scene::Get("gone").visible);
  EXPECT_EQ(scene::Get("gone").res, "");
  EXPECT_EQ(scene::Children("gone"), Names{});
  EXPECT_EQ(scene::Parent("gone"), "");
  EXPECT_EQ(scene::Size("gone").x, 0);
  EXPECT_EQ(scene::Position("gone").x, 0);

  Box("bar", "level_layer", 0, 0);
  Box("lock", "bar", 5, 0);
  scene::Attach("lock", "gone");
  EXPECT_EQ(scene::Parent("lock"), "bar");
}

TEST_F(SceneTest, ANameIsUnique) {
  Box("box", "level_layer", 0, 0);
  Box("inside", "box", 0, 0);
  scene::Create(Sprite, "box", "interface_layer");
  EXPECT_EQ(scene::Parent("box"), "interface_layer");
  EXPECT_FALSE(scene::Exists("inside"));
}

TEST_F(SceneTest, AnObjectCannotHangUnderItself) {
  Box("box", "level_layer", 0, 0);
  Box("inside", "box", 0, 0);
  scene::Attach("box", "inside");
  scene::Attach("box", "box");
  scene::CloneTree("box", "inside", "_2");
  EXPECT_EQ(scene::Parent("box"), "level_layer");
  EXPECT_FALSE(scene::Exists("box_2"));
}

TEST_F(SceneTest, ChildrenComeInTheOrderOfAttaching) {
  for (const char* name : {"a", "b", "c"}) Box(name, "level_layer", 0, 0);
  scene::Set("a", {.z = 5});
  scene::Attach("b", "level_layer");
  EXPECT_EQ(scene::Children("level_layer"), (Names{"a", "c", "b"}));
}

TEST_F(SceneTest, ACopyHasEverythingButItsOwnName) {
  int presses = 0;
  Box("box", "level_layer", 3, 4);
  scene::Set("box", {.data = Value{{"stop_dragging", 1}}, .press = [&] { ++presses; }});
  scene::Create(Sprite, "picture", "box", {.z = -5, .res = "assets/somewhere"});
  scene::CloneTree("box", "interface_layer", "_1_2");
  EXPECT_EQ(scene::Parent("box_1_2"), "interface_layer");
  EXPECT_EQ(scene::Children("box_1_2"), Names{"picture_1_2"});
  EXPECT_EQ(scene::Get("picture_1_2").z, -5);
  EXPECT_EQ(scene::Get("box_1_2").data["stop_dragging"], 1);
  scene::Delete("box");
  EXPECT_TRUE(game_.Click("box_1_2"));
  EXPECT_EQ(presses, 1);

  scene::Clone("box_1_2", "alone", "level_layer");
  EXPECT_EQ(scene::Children("alone"), Names{});
  Box("other", "level_layer", 0, 0);
  scene::Set("other", scene::Copy("alone"));
  EXPECT_EQ(scene::Get("other").y, 4);
}

TEST_F(SceneTest, PositionsGoThroughScaleAndTurn) {
  Box("zone", "level_layer", 100, 200);
  Box("part", "zone", 10, 0);
  scene::Set("zone", {.scale_x = 2, .scale_y = 2, .angle = M_PI / 2});
  EXPECT_NEAR(scene::Position("part").x, 100, 1e-9);
  EXPECT_NEAR(scene::Position("part").y, 180, 1e-9);  // a growing angle turns counter-clockwise

  Box("beside", "level_layer", 100, 190);
  EXPECT_NEAR(scene::Position("beside", "zone").x, 5, 1e-9);
  EXPECT_NEAR(scene::Position("beside", "zone").y, 0, 1e-9);
}

// Zones are laid out while they still have no size.
TEST_F(SceneTest, AnObjectOfNoSizeStillHasAnInside) {
  Box("zone", "level_layer", 100, 200);
  Box("part", "zone", 10, 20);
  Box("detail", "part", 1, 2);
  scene::Set("zone", {.scale_x = 0, .scale_y = 0});
  EXPECT_EQ(scene::Position("detail", "zone").x, 11);
  EXPECT_EQ(scene::Position("detail", "part").y, 2);
  EXPECT_EQ(scene::Position("detail").x, 100);
  EXPECT_EQ(scene::Position("level_layer", "zone").x, 0);
  EXPECT_FALSE(game_.Click("part"));
  EXPECT_FALSE(scene::Overlap("part", "zone"));
}

TEST_F(SceneTest, ATextHasItsSizeAsSoonAsItIsWritten) {
  scene::Create(scene::Text, "caption", "level_layer", {.text = "2/5"});
  const Point small = scene::Size("caption");
  scene::Set("caption", {.text = "12/25"});
  EXPECT_GT(scene::Size("caption").x, small.x);
  scene::Set("caption", {.text = "one two three", .wrap = 60});
  EXPECT_LE(scene::Size("caption").x, 60);
  EXPECT_GT(scene::Size("caption").y, small.y);
}

// Other languages have longer words for the same button.
TEST_F(SceneTest, ALabelFitsIntoWhatItLiesIn) {
  scene::Create(Group, "button", "level_layer", {.hit = Rect{-40, -20, 80, 40}});
  const struct {
    scene::Props label;
    double widest;
  } cases[] = {{{.font_size = 20, .align = 1}, 80},
               {{.x = 10, .font_size = 20, .align = 1}, 60},
               {{.x = -10, .font_size = 20, .align = 0}, 50},
               {{.x = 10, .font_size = 20, .align = 2}, 50},
               {{.font_size = 20, .wrap = 60}, 62}};
  for (const auto& [label, widest] : cases) {
    scene::Create(scene::Text, "label", "button", label);
    scene::Set("label", {.text = "Ok"});
    EXPECT_EQ(scene::FontSize(*scene::Find("label")), 20);
    scene::Set("label", {.text = "Задание"});
    EXPECT_LE(scene::Size("label").x, widest);
    EXPECT_LT(scene::FontSize(*scene::Find("label")), 20);
  }
}

TEST(MisspeltNames, AreLoggedForADeveloper) {
  const TemporaryFolder folder;
  Game game({.saves = folder.path, .developer = true});
  scene::Create(Sprite, "spr_card", "level_layer");
  scene::Delete("spr_card");
  scene::Set("spr_card", {.alpha = 1});
  scene::Set("spr_crad", {.alpha = 1});
  anim::Run("spr_crad", anim::X, {{1, 0, 1}});
  EXPECT_FALSE(scene::Exists("spr_maybe"));
  scene::Delete("spr_maybe");
  timer::Stop("tmr_maybe");
  const std::string log = folder.Read("log.txt");
  EXPECT_EQ(log.find("spr_card"), std::string::npos);
  EXPECT_EQ(log.find("_maybe"), std::string::npos);
  EXPECT_NE(log.find("spr_crad"), std::string::npos);
  EXPECT_EQ(log.find("spr_crad"), log.rfind("spr_crad"));
}

struct OverlapCase {
  const char* what;
  std::function<void()> change;
  bool meets;
};

TEST_F(SceneTest, WhatIsDroppedMeetsItsPlace) {
  const OverlapCase cases[] = {
      {"as it is", [] {}, true},
      {"deaf and transparent", [] { scene::Set("place", {.input = false, .alpha = 0}); }, true},
      {"beside it", [] { scene::Set("item", {.x = 131}); }, false},
      {"edge to edge", [] { scene::Set("item", {.x = 120}); }, false},
      {"corner to corner, the place turned away",
       [] {
         scene::Set("item", {.x = 118, .y = 118});
         scene::Set("place", {.angle = M_PI / 4});
       },
       false},
      {"the place is hidden", [] { scene::Set("place", {.visible = false}); }, false},
      {"the zone is inactive", [] { scene::Set("zone", {.active = false}); }, false},
      {"the zone is parked", [] { scene::Detach("zone"); }, false},
      {"the place is scrolled out of sight",
       [] { scene::Set("zone", {.clip = true, .clip_x = 20, .clip_w = 100, .clip_h = 100}); },
       false},
      {"the place is gone", [] { scene::Delete("place"); }, false},
      {"the item is gone", [] { scene::Delete("item"); }, false},
  };
  for (const OverlapCase& one : cases) {
    Box("zone", "level_layer", 100, 100);
    Box("place", "zone", 0, 0);
    Box("item", "interface_layer", 105, 105);
    one.change();
    EXPECT_EQ(scene::Overlap("item", "place"), one.meets) << one.what;
    EXPECT_EQ(scene::Overlap("item", "place", "zone"), one.meets) << one.what;
    EXPECT_FALSE(scene::Overlap("item", "place", "interface_layer")) << one.what;
  }
}

TEST_F(SceneTest, OnlyTheOriginCountsForASmallPlace) {
  Box("place", "level_layer", 100, 100);
  Box("item", "level_layer", 112, 100);
  EXPECT_TRUE(scene::Overlap("item", "place"));
  EXPECT_FALSE(scene::OriginOn("item", "place"));
  scene::Set("item", {.x = 109});
  EXPECT_TRUE(scene::OriginOn("item", "place"));
}

}  // namespace
}  // namespace platform
