#include "assets/rules/map.h"

#include <gtest/gtest.h>

#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "platform/scene_tree.h"
#include "tests/house.h"

using namespace platform;

namespace {

std::string Area(const std::string& word) { return "spr_map_screen_1_" + word; }

// In the hall, which is on no map; the player came from the ballroom, and was in the office before.
struct Map {
  Map() {
    interface::WidgetAdd(interface::InterfaceWidget_Map, 26);
    for (const char* word : {"frozenisland", "qvoffice", "ballroom"})
      common_impl::VisitMapRoom(word);
    modules::Define("rm_qvoffice");
    scene::Create(scene::Group, "rm_qvoffice");
  }
  void Open() {
    interface::MapShow();
    Await();
  }
  void Await() {  // until it can be closed
    for (int look = 0; look < 30 && !house::Open("obj_map_btn_close"); ++look)
      hall.game.Advance(0.1);
  }
  // What a room's marker says, and whether the room can be pressed.
  std::pair<std::string, bool> Seen(const std::string& word) {
    std::string seen;
    for (const std::string mark : {"blocked", "task", "no_task", "undiscovered"}) {
      const auto* const node = scene::Find("obj_map_marker_" + mark + "_screen_1_" + word);
      if (scene::IsShown(*node)) seen += mark;
    }
    return {seen, house::Open(Area(word))};
  }
  void Press(const std::string& word) { hall.game.Press(scene::Position(Area(word))); }
  void Release(const std::string& word) { hall.game.Release(scene::Position(Area(word))); }

  house::Visit hall;
};

TEST(Map, TellsWhatIsOpenAndWhereSomethingIsLeftToDo) {
  Map map;
  common_impl::LockMapRoom("ballroom", true);
  interface::ActiveTaskRoom("ballroom", true);
  interface::ActiveTaskRoom("qvoffice", true);
  interface::ActiveTaskRoom("hall", true);
  map.Open();
  using Seen = std::pair<std::string, bool>;
  EXPECT_EQ(map.Seen("ballroom"), (Seen{"blocked", false}));
  EXPECT_EQ(map.Seen("qvoffice"), (Seen{"task", true}));
  EXPECT_EQ(map.Seen("frozenisland"), (Seen{"no_task", true}));
  EXPECT_EQ(map.Seen("mcgraystudy"), (Seen{"undiscovered", false}));
  EXPECT_EQ(scene::Parent("obj_map_marker_player"),
            "obj_map_marker_player_place_screen_1_ballroom");
}

TEST(Map, TravelsToTheRoomOnWhichThePressEnds) {
  Map map;
  map.Open();
  map.Press("ballroom");
  EXPECT_EQ(scene::Get(Area("ballroom") + "_on").alpha, 1);
  map.Release("qvoffice");
  map.hall.game.Advance(0.1);
  EXPECT_TRUE(common_impl::is_in_map());
  map.Press("qvoffice");
  EXPECT_EQ(scene::Get(Area("ballroom") + "_on").alpha, 0);
  map.hall.game.Advance(3);
  EXPECT_EQ(scene::Get(Area("qvoffice") + "_on").alpha, 0) << "held for long";
  map.Release("qvoffice");
  map.hall.game.Advance(2);
  EXPECT_EQ(room::GetCurrent(), "rm_qvoffice");
  EXPECT_FALSE(common_impl::is_in_map());

  map.Open();
  house::Journal().clear();
  map.Press("qvoffice");
  map.Release("qvoffice");
  map.hall.game.Advance(2);
  EXPECT_FALSE(common_impl::is_in_map()) << "the player is there already";
  EXPECT_EQ(room::GetCurrent(), "rm_qvoffice");
}

// Also beside the paper that the rooms are drawn on.
TEST(Map, KeepsPressesFromTheGame) {
  for (const Point place : {Point{512, 384}, Point{1000, 740}}) {
    Map map;
    scene::Set("spr_hall_key", {.x = place.x, .y = place.y});
    interface::MapShow();
    EXPECT_FALSE(house::Open("spr_hall_key"));
    map.Await();
    EXPECT_FALSE(house::Open("spr_hall_key"));
    EXPECT_TRUE(map.hall.game.Click("obj_map_btn_close"));
    map.hall.game.Advance(0.2);
    EXPECT_FALSE(house::Open("spr_hall_key"));
    map.hall.game.Advance(2);
    EXPECT_TRUE(house::Open("spr_hall_key"));
  }
}

}  // namespace
