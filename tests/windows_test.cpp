/*
 * Checks how windows lie over one another: who takes the press, what a covered window looks like,
 * in which order they may close, and what the back key closes. Hall builds the windows over the
 * bench of house::Visit and moves the clock on after each call, so a check normally sees the
 * finished state. Live turns the pile into one name, which the tests compare step by step.
 */
#include <gtest/gtest.h>

#include "assets/rules/map.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "platform/scene_tree.h"
#include "tests/house.h"

using namespace platform;
using house::Open;

namespace {

// Three plain windows, each with an area to press.
struct Hall : house::Visit {
  Hall() {
    for (const std::string& window : all)
      scene::Create(scene::Group, window, "", {.hit = Rect{-50, -50, 100, 100}});
  }
  void Show(const std::string& window, Point from = {512, 384}) {
    interface::WindowShow("", "common_impl", window, {}, from);
    game.Advance(0.3);
  }
  void Hide(const std::string& window) {
    interface::WindowHide(window);
    game.Advance(0.3);
  }
  // Which of them takes a press; "game" when none lies over the room.
  std::string Live() {
    // The room is asked first, so "game" means that nothing covers the key. An empty answer means
    // that neither the room nor a window takes the press, as while a window is still flying.
    if (Open("spr_hall_key")) return "game";
    for (const std::string& window : all)
      if (Open(window)) return window;
    return "";
  }
  const Names all = {"wnd_a", "wnd_b", "wnd_c"};
};

TEST(Windows, OnlyTheTopOneIsLive) {
  Hall hall;
  hall.Show("wnd_a");
  hall.Show("wnd_b", {100, 200});
  EXPECT_EQ(hall.Live(), "wnd_b");
  EXPECT_EQ(scene::Get("wnd_a").r, 0.5);
  // The second call comes from another point, which must not replace the first: on the way back x
  // has to be under 200, near the 100 of the first call and not the 700 of this one.
  hall.Show("wnd_b", {700, 700});
  EXPECT_EQ(hall.Live(), "wnd_b") << "asked for again it stays as it is";

  // Called directly, since Hide would let 0.3 seconds pass and miss the flight. At 0.25 nobody is
  // live, at 0.35 wnd_a is again.
  interface::WindowHide("wnd_b");
  hall.game.Advance(0.25);
  EXPECT_EQ(hall.Live(), "");
  EXPECT_LT(scene::Get("wnd_b").x, 200) << "it flies back to where it came from";
  hall.game.Advance(0.1);
  EXPECT_EQ(hall.Live(), "wnd_a");
  EXPECT_EQ(scene::Get("wnd_a").r, 1);
  hall.Hide("wnd_a");
  EXPECT_EQ(hall.Live(), "game");
}

TEST(Windows, CloseInAnyOrder) {
  // The first order takes the lowest window away first. The second names wnd_x, which was never
  // shown: hiding it must leave the other two as they are.
  for (const Names& order :
       {Names{"wnd_a", "wnd_c", "wnd_b"}, {"wnd_b", "wnd_x", "wnd_a", "wnd_c"}}) {
    Hall hall;
    for (const std::string& window : hall.all) hall.Show(window);
    for (const std::string& window : order) {
      EXPECT_NE(hall.Live(), "game");
      hall.Hide(window);
    }
    EXPECT_EQ(hall.Live(), "game");
    // After all are closed, a new window must start undimmed, with nothing left over from the old
    // pile.
    hall.Show("wnd_a");
    EXPECT_EQ(hall.Live(), "wnd_a");
    EXPECT_EQ(scene::Get("wnd_a").r, 1);
  }
}

TEST(BackKey, ClosesWhatLiesOnTop) {
  using namespace interface;
  Hall hall;
  WidgetAdd(InterfaceWidget_Tutorial, 27);
  WidgetAdd(InterfaceWidget_StrategyGuide, 28);
  WidgetAdd(InterfaceWidget_Map, 26);
  const auto back = [&] {
    // The call does the closing itself and tells whether there was something to close. The second
    // after it lets the closing finish.
    const bool used = interface::GetIntShown();
    hall.game.Advance(1);
    return used;
  };
  EXPECT_FALSE(back());
  TutorialShow("one");
  hall.game.Advance(1);
  MapShow();
  hall.game.Advance(1);
  StrategyGuideShow(1);
  hall.game.Advance(1);
  // Opened last, so it has to go first; the guide, the map and the tutorial follow in the reverse
  // of their opening.
  hall.Show("wnd_a");

  EXPECT_TRUE(back());
  EXPECT_FALSE(scene::IsShown(*scene::Find("wnd_a")));
  EXPECT_TRUE(back());
  EXPECT_FALSE(scene::IsShown(*scene::Find("int_strategy_guide_impl")));
  EXPECT_TRUE(common_impl::is_in_map());
  EXPECT_TRUE(back());
  EXPECT_FALSE(common_impl::is_in_map());
  EXPECT_TRUE(back()) << "the page is answered with yes";
}

}  // namespace
