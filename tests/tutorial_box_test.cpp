#include <gtest/gtest.h>

#include "assets/shared/interface/interface.h"
#include "platform/window/fonts.h"
#include "tests/house.h"

using namespace platform;
using house::Open;

namespace {

struct Hall : house::Visit {
  explicit Hall(const Setup& setup = {}) : Visit(setup) {
    interface::WidgetAdd(interface::InterfaceWidget_Tutorial, 27);
    bus::Subscribe("Event_Tutorial_Click", [this](const Value& answer) {
      answers.push_back(answer["button_id"]);
      interface::TutorialHide();
    });
  }
  Names answers;
};

TEST(TutorialBox, AnswersOnceItIsThere) {
  const std::pair<std::string, std::string> buttons[] = {
      {"left", "yes"}, {"mid", "skipall"}, {"right", "no"}};
  for (const auto& [button, answer] : buttons) {
    Hall hall;
    interface::TutorialShow("one");
    hall.game.Advance(0.2);
    EXPECT_FALSE(hall.game.Click("obj_int_tutorial_buttons_" + button));
    hall.game.Advance(0.2);
    EXPECT_TRUE(hall.game.Click("obj_int_tutorial_buttons_" + button));
    EXPECT_FALSE(hall.game.Click("obj_int_tutorial_buttons_" + button)) << "it is answered";
    hall.game.Advance(0.4);
    EXPECT_EQ(hall.answers, Names{answer});
    EXPECT_TRUE(Open("spr_hall_key"));
  }
}

// Only the first page of all holds the game up.
TEST(TutorialBox, LetsTheGameThroughUntilItCanBeRead) {
  for (const bool blocks : {true, false}) {
    Hall hall;
    interface::TutorialShow("one", blocks);
    hall.game.Advance(0.2);
    EXPECT_EQ(Open("spr_hall_key"), !blocks);
    hall.game.Advance(0.2);
    EXPECT_FALSE(Open("spr_hall_key"));
    EXPECT_EQ(Open("obj_int_tutorial_transpanent"), !blocks);
  }
}

TEST(TutorialBox, NextPageWaitsForTheOneBefore) {
  Hall hall;
  interface::TutorialShow("one", false, {512, 384}, {{{0, 0}, 0, "spr_hall_key"}, {{9, 9}, 1}});
  hall.game.Advance(0.1);
  interface::TutorialShow("two", false, {512, 384}, {{{9, 9}, 1}});
  EXPECT_EQ(scene::Parent("spr_int_tutorial_arrow_1"), "spr_hall_key");
  hall.game.Advance(0.4);
  EXPECT_EQ(scene::Get("txt_int_tutorial").text, "one");
  hall.game.Advance(1);
  EXPECT_EQ(scene::Get("txt_int_tutorial").text, "two");
  EXPECT_EQ(scene::Parent("spr_int_tutorial_arrow_1"), "int_tutorial");
  EXPECT_FALSE(scene::Exists("spr_int_tutorial_arrow_2"));
  interface::TutorialHide();
  hall.game.Advance(1);
  EXPECT_FALSE(scene::Exists("spr_int_tutorial_arrow_1"));
}

TEST(TutorialBox, GrowsWithItsText) {
  Hall hall({.measure = window::Measure});
  std::string text;
  for (int line = 0; line < 20; ++line) text += "One more line.\n";
  interface::TutorialShow(text);
  const double height = scene::Get("int_tutorial_impl").hit.h;
  EXPECT_GT(height, scene::Size("txt_int_tutorial").y);
  EXPECT_GT(height, 246);
}

}  // namespace
