#pragma once
#include "platform/platform.h"

// The levels of the game, in the order of the story.
namespace common {

struct LevelRow {
  std::string name;
  std::string progress = {};  // the record that it is saved in; none for the menu
  std::string over = {};      // the event that ends the story of this record
};
inline const std::vector<LevelRow> levels = {
    {"menu"},
    {"level1", "std"},
    {"level2", "std"},
    {"level3", "std", "see_outro_3"},
    {"levelext", "ext", "see_outro_4"},
    {"levelscr", "scr"},
    {"secretroom", "secret"},
};

int LevelNumber(const std::string& level);            // 1 for the first chapter
std::string FirstLevel(const std::string& progress);  // that a record begins with
std::string ProgressOf(const std::string& level);     // "" for the menu and what is none
std::string NextLevel();                              // after the one that is played
bool IsStoryOver();                                   // of the record that is played

}  // namespace common
