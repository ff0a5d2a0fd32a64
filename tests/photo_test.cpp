#include <random>

#include "tests/visit.h"

// The photo's three stages, one after the other.
using namespace platform;

namespace {

void PressLine(Visit& visit, const std::string& line) {
  scene::Get("obj_story_mg1_" + line).press();
  visit.game().Advance(0.3);
}

TEST(Photo, ClosesUpWhereItIsFolded) {
  MiniGame visit("story");
  EXPECT_EQ(scene::Get("spr_mg_story_part_061").r, 0.5);  // beside the line that is to be pressed
  visit.Do("press obj_story_mg1_ver_5");
  visit.Do("until free");
  EXPECT_EQ(scene::Get("obj_story_mg1").x, -129);
  EXPECT_EQ(scene::Get("spr_mg_story_part_049").alpha, 0);      // of the fifth column
  EXPECT_EQ(scene::Get("spr_mg_story_part_073").x, 360 + 168);  // the seventh has taken its place
  EXPECT_EQ(scene::Size("obj_story_mg1_hor_5").x, 588);
  visit.Do("expect open obj_story_mg1_hor_5");
  visit.Do("expect not open obj_story_mg1_ver_7");
  visit.Do("press obj_story_mg1_revert");
  visit.Do("until free");
  visit.Do("expect open obj_story_mg1_ver_5");
  EXPECT_EQ(scene::Get("obj_story_mg1").x, -171);
  EXPECT_EQ(scene::Get("spr_mg_story_part_073").x, 360 + 252);
}

TEST(Photo, CanBeRestoredWhateverWasFolded) {
  Names lines;
  for (int i = 1; i <= 11; ++i) lines.push_back("hor_" + std::to_string(i));
  for (int i = 1; i <= 15; ++i) lines.push_back("ver_" + std::to_string(i));
  MiniGame visit("story");
  const Value& folds = visit.record()["game1_revert_list"];
  std::minstd_rand random(1);
  for (int round = 0; round < 20; ++round) {
    for (const std::string line : {"ver_5", "hor_5", "ver_11"}) PressLine(visit, line);
    visit.Do("expect open spr_story_next_btn");
    for (int press = 0; press < 40; ++press) {
      const std::string& line = lines[random() % lines.size()];
      if (scene::Get("obj_story_mg1_" + line).input) PressLine(visit, line);
      if (random() % 8 == 0) PressLine(visit, "revert");
    }
    while (!folds.empty()) PressLine(visit, "revert");
  }
}

// The button waits, too, when the player has gone on folding.
TEST(Photo, GoesOnOnceTheButtonWasPressed) {
  MiniGame visit("story");
  for (const std::string line : {"ver_5", "hor_5", "ver_11", "ver_1"}) PressLine(visit, line);
  visit.Do("press spr_story_next_btn");
  visit.Do("wait 2");
  EXPECT_EQ(visit.record()["states"], 1);
  visit.Do("press obj_story_mg1_revert");
  visit.Do("wait 2");
  EXPECT_EQ(visit.record()["states"], 3);
  visit.Do("until free");
}

// A tile is taken from the second column of the first row, and the pointer's way.
struct Slide {
  const char* what;
  std::vector<Point> way;
  std::vector<int> rows, columns;
};
const Slide kSlides[] = {
    {"no further than a hand trembles", {{20, 0}}, {4, 2, 1, 5, 3, 6}, {8, 5, 4, 6, 7, 2, 3, 1}},
    {"more down than across", {{10, 25}, {10, 72}}, {2, 4, 1, 5, 3, 6}, {8, 5, 4, 6, 7, 2, 3, 1}},
    {"down as much as across", {{30, 30}, {72, 72}}, {2, 4, 1, 5, 3, 6}, {8, 5, 4, 6, 7, 2, 3, 1}},
    {"past three columns",
     {{72, 0}, {144, 0}, {216, 9}},
     {4, 2, 1, 5, 3, 6},
     {8, 4, 6, 7, 5, 2, 3, 1}},
    {"over three columns at once", {{216, 0}}, {4, 2, 1, 5, 3, 6}, {8, 7, 4, 6, 5, 2, 3, 1}},
    {"half the way to the next column", {{36, 0}}, {4, 2, 1, 5, 3, 6}, {8, 5, 4, 6, 7, 2, 3, 1}},
    {"just over half the way", {{37, 0}}, {4, 2, 1, 5, 3, 6}, {8, 4, 5, 6, 7, 2, 3, 1}},
    {"beyond the edge", {{-72, 0}, {-400, 0}}, {4, 2, 1, 5, 3, 6}, {5, 8, 4, 6, 7, 2, 3, 1}},
};

TEST(Photo, RowsAndColumnsMakeRoom) {
  MiniGame visit("story");
  visit.record()["states"] = 3;
  visit.ComeAgain();
  for (const Slide& slide : kSlides) {
    SCOPED_TRACE(slide.what);
    visit.Do("press obj_int_button_reset");
    const Point tile = scene::Position("spr_mg_story_part_28_2");
    visit.game().Move(tile);
    visit.game().Press(tile);
    for (const Point step : slide.way) {
      visit.game().Move({tile.x + step.x, tile.y + step.y});
      visit.game().Advance(0.2);
    }
    visit.game().Release({tile.x + slide.way.back().x, tile.y + slide.way.back().y});
    visit.game().Advance(0.2);
    EXPECT_EQ(visit.record()["game3_states"], Value({slide.rows, slide.columns}));
    const int row = std::ranges::find(slide.rows, 4) - slide.rows.begin();
    const int column = std::ranges::find(slide.columns, 5) - slide.columns.begin();
    EXPECT_EQ(scene::Get("spr_mg_story_part_28_2").x, 424 + 72 * column);
    EXPECT_EQ(scene::Get("spr_mg_story_part_28_2").y, 158 + 72 * row);
  }
}

TEST(Photo, TornPiecesStayOnlyInTheirOwnPlaces) {
  MiniGame visit("story");
  visit.record()["states"] = 2;
  visit.ComeAgain();
  const Point start = scene::Position("spr_mg_story_part_5_3");
  for (const std::string place : {"4", "6", "1", "2"}) {
    visit.Do("drag spr_mg_story_part_5_3 to obj_mg_story_place_" + place);
    EXPECT_EQ(scene::Position("spr_mg_story_part_5_3").x, start.x) << place;
  }
  visit.Do("drag spr_mg_story_part_5_3 to obj_mg_story_place_5");
  visit.Do("expect not open spr_mg_story_part_5_3");
  visit.Do("press obj_int_button_reset");
  visit.Do("expect open spr_mg_story_part_5_3");
}

}  // namespace
