#pragma once
#include "assets/story/rows.h"

namespace story::levelext {

// It is there, and can be pressed, only after these events.
inline Together ThereAfter(const Names& events, const std::string& thing) {
  return {.events = events, .scene = {Enable("obj_" + thing)}};
}

}  // namespace story::levelext
