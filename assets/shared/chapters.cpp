#include "assets/shared/chapters.h"

#include <algorithm>

#include "assets/shared/common.h"

namespace common {

int LevelNumber(const std::string& level) {
  return std::ranges::find(levels, level, &LevelRow::name) - levels.begin();
}

std::string FirstLevel(const std::string& progress) {
  return std::ranges::find(levels, progress, &LevelRow::progress)->name;
}

std::string ProgressOf(const std::string& level) {
  const auto row = std::ranges::find(levels, level, &LevelRow::name);
  return row == levels.end() ? "" : row->progress;
}

std::string NextLevel() { return levels.at(LevelNumber(progress_common()["chapter"]) + 1).name; }

bool IsStoryOver() {
  const std::string type = currentprogress();
  const Value& played = profiles::profile_global()["progress"][type];
  return std::ranges::any_of(levels, [&](const LevelRow& one) {
    return one.progress == type && played.contains(one.over) &&
           played[one.over].value("done", 0) == 1;
  });
}

}  // namespace common
