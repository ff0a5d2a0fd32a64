#pragma once
#include "assets/story/rows.h"

namespace story::level2 {

// What lies behind a lid, a door or a fist is seen while that still opens, which takes `seconds`.
inline std::vector<Shot> ComesToLight(const Names& things, double seconds = 2) {
  std::vector<Shot> shots;
  for (const std::string& thing : things)
    shots.push_back(
        {.object = thing, .keys = {{0, 0, 0}, {0.72 * seconds, 0, 0}, {0.86 * seconds, 0, 1}}});
  return shots;
}

}  // namespace story::level2
