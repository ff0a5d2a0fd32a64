#include <gtest/gtest.h>

#include "assets/rules/dialogues.h"
#include "assets/rules/puzzles.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "platform/letters.h"
#include "platform/scene_tree.h"
#include "platform/window/fonts.h"
#include "tests/house.h"

using namespace platform;

namespace {

// The hall with one more widget.
struct Hall : house::Visit {
  explicit Hall(Name widget, const Setup& setup = {}) : Visit(setup) {
    interface::WidgetAdd(widget, 1500);
  }
};

// What the player reads in the black bar, or "".
std::string Remark() {
  const scene::Node* const text = scene::Find("txt_int_blackbartext");
  return scene::IsShown(*text) ? text->state.text : "";
}

TEST(Remarks, FollowOneAnother) {
  struct Step {
    double after;  // seconds since the step before
    std::string text;
  };
  const struct {
    std::vector<Step> steps;  // "": the bar is closed
    std::string seen_at_once, seen_in_the_end;
  } cases[] = {{{{0, "one"}}, "one", "one"},
               {{{0, "one"}, {0.2, "two"}}, "one", "two"},
               {{{0, "one"}, {0.2, "two"}, {0.1, "three"}}, "one", "three"},
               {{{0, "one"}, {1, "two"}, {0.1, ""}}, "one", ""},
               {{{0, "one"}, {1, ""}, {0.1, "two"}}, "two", "two"}};
  for (const auto& one : cases) {
    Hall hall(interface::InterfaceWidget_BlackBarText);
    for (const Step& step : one.steps) {
      hall.game.Advance(step.after);
      step.text.empty() ? interface::BBTHide() : interface::BBTShow(step.text);
    }
    hall.game.Advance(0.05);
    EXPECT_EQ(Remark(), one.seen_at_once);
    hall.game.Advance(2);
    EXPECT_EQ(Remark(), one.seen_in_the_end);
  }
}

TEST(Remarks, GoWithThePlayerUntilAFilmOrATalkBegins) {
  Hall hall(interface::InterfaceWidget_BlackBarText);
  interface::WidgetAdd(interface::InterfaceWidget_Map);
  scene::Create(scene::Video, "vid_hall_dream", "rm_hall");
  interface::BBTShow("one");
  hall.game.Advance(60);
  interface::MapShow();
  hall.game.Advance(3);
  interface::MapClose();
  common::GotoRoom("rm_garden");
  hall.game.Advance(3);
  EXPECT_EQ(Remark(), "one");
  common_impl::PlayDialogVideo("vid_hall_dream", [](bool) {});
  hall.game.Advance(1);
  EXPECT_EQ(Remark(), "");
  interface::BBTShow("two");
  hall.game.Advance(1);
  common_impl::DialogCharacterStart("hall_ghost", 2);
  hall.game.Advance(1);
  EXPECT_EQ(Remark(), "");
}

TEST(Remarks, GoWithAPressOnTheBarOrOnceThePlayerHasReadThemAndGoesOn) {
  const std::string bar = "obj_int_blackbartext_transpanent";
  const Point elsewhere{100, 400};
  Hall hall(interface::InterfaceWidget_BlackBarText);
  interface::BBTShow("one");
  hall.game.Advance(0.3);
  EXPECT_FALSE(hall.game.Click(bar)) << "nobody has read it yet";
  hall.game.Advance(0.3);
  EXPECT_TRUE(hall.game.Click(bar));
  hall.game.Advance(0.5);
  EXPECT_EQ(Remark(), "");

  for (const double pressed_after : {1.0, 5.0}) {
    interface::BBTShow("two");
    hall.game.Advance(pressed_after);
    EXPECT_EQ(Remark(), "two");
    hall.game.Press(elsewhere);
    hall.game.Advance(2.6);
    EXPECT_EQ(Remark(), "");
  }

  interface::BBTShow("two");
  hall.game.Advance(5);
  bool behind = false;
  scene::Create(scene::Group, "obj_behind", "rm_hall",
                {.hit = Rect{0, 0, 1024, 768}, .press = [&] { behind = true; }});
  EXPECT_TRUE(hall.game.Click(bar));
  EXPECT_FALSE(behind) << "the press was meant for the bar";
  hall.game.Advance(0.5);
  EXPECT_EQ(Remark(), "");

  interface::BBTShow("three");
  hall.game.Advance(5);
  interface::BBTShow("four");
  hall.game.Press(elsewhere);
  hall.game.Advance(2);
  EXPECT_EQ(Remark(), "four") << "nobody has seen it yet";
}

TEST(Remarks, LongOnesFitIntoTheBar) {
  Hall hall(interface::InterfaceWidget_BlackBarText, {.measure = window::Measure});
  const std::pair<const char*, size_t> remarks[] = {{"word ", 20},  {"word ", 99},
                                                    {"word ", 150}, {"word ", 250},
                                                    {"слово ", 99}, {"слово ", 250}};
  for (const auto& [word, length] : remarks) {
    std::string text;
    while (letters::Count(text) < length) text += word;
    interface::BBTShow(text);
    hall.game.Advance(2);
    const scene::Node &words = *scene::Find("txt_int_blackbartext"),
                      &bar = *scene::Find("anm_int_blackbartext");
    const auto bottom = [](const scene::Node& node) {
      const Rect area = scene::PictureArea(node);
      return scene::ToStage(node)({0, area.y + area.h}).y;
    };
    EXPECT_LE(bottom(words), bottom(bar)) << length << " letters of " << word;
  }
}

TEST(MessageBox, GoesWithAPressOnItAndRulesWithAPressAnywhere) {
  Hall hall(interface::InterfaceWidget_Dialog);
  const auto top = [] { return scene::Position("int_dialog").y + scene::Get("int_dialog").hit.y; };
  interface::DialogShow("one");
  hall.game.Advance(0.4);
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
  EXPECT_TRUE(hall.game.Click("obj_dialog_transpanent"));
  hall.game.Advance(0.4);
  EXPECT_FALSE(scene::Get("int_dialog").visible);

  interface::DialogShow("two");
  hall.game.Advance(60);
  EXPECT_TRUE(scene::Get("int_dialog").visible) << "it waits for a press";

  common_impl::MiniGameShow("hall");
  interface::DialogShow("hnt_not_ready");
  EXPECT_GT(top(), 640) << "it lies over the puzzle";
  scene::Set("obj_dialog_transpanent_focus", {.input = true});  // as the info button does
  interface::DialogShow("rules");
  hall.game.Advance(10);
  EXPECT_TRUE(scene::Get("int_dialog").visible);
  EXPECT_GT(top(), 640) << "they lie over the puzzle";
  hall.game.Press(scene::Position("grm_hall_garden"));
  hall.game.Release(scene::Position("grm_hall_garden"));
  hall.game.Advance(0.4);
  EXPECT_FALSE(scene::Get("int_dialog").visible);
  EXPECT_TRUE(hall.game.Click("grm_hall_garden"));
}

TEST(Captions, WaitForAPointerThatRests) {
  Hall hall(interface::InterfaceWidget_Popup);
  const auto shown = [] { return scene::Get("obj_int_popup_impl").visible; };
  interface::PopupShow("one");
  hall.game.Advance(0.3);
  interface::PopupShow("two");
  hall.game.Advance(0.3);
  EXPECT_FALSE(shown());
  hall.game.Advance(0.1);
  EXPECT_TRUE(shown());
  EXPECT_EQ(scene::Get("txt_int_popup").text, "two");
  interface::PopupHide();
  hall.game.Advance(0.2);
  EXPECT_FALSE(shown());
  interface::PopupShow("three");
  interface::PopupHide();
  hall.game.Advance(1);
  EXPECT_FALSE(shown());
}

// Wherever the pointer is: a caption that is cut off cannot be read.
TEST(Captions, StandOnTheStage) {
  for (const double width : {1024.0, 1366.0}) {
    Hall hall(interface::InterfaceWidget_Popup, {.width = width});
    const double edge = (width - 1024) / 2;
    for (const Point pointer : {Point{512, 384},
                                {-edge + 1, 300},
                                {1023 + edge, 300},
                                {512, 2},
                                {-edge + 1, 2},
                                {1023 + edge, 2},
                                {1023 + edge, 767}}) {
      hall.game.Move(pointer);
      interface::PopupShow("A place with quite a long name");
      hall.game.Advance(1);
      const Point middle = scene::Position("grd_int_popup");
      const Rect frame = scene::Get("grd_int_popup").hit;
      const std::string where = Digits(pointer.x) + ", " + Digits(pointer.y);
      EXPECT_GE(middle.x + frame.x, -edge) << where;
      EXPECT_LE(middle.x - frame.x, 1024 + edge) << where;
      EXPECT_GE(middle.y + frame.y, 0) << where;
      EXPECT_LE(middle.y - frame.y, 768) << where;
    }
  }
}

// The name of a place or an item stands above the objective, however short it is.
TEST(Captions, LeaveTheObjectiveToRead) {
  Hall hall(interface::InterfaceWidget_Popup);
  interface::PopupShow("pop_den");
  hall.game.Advance(1);
  const Rect frame = scene::Get("grd_int_popup").hit;
  constexpr double kObjective = 615;  // its upper edge
  EXPECT_LT(scene::Position("grd_int_popup").y + frame.y + frame.h, kObjective);
}

}  // namespace
