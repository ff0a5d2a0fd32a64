#pragma once
#include "assets/story/places.h"

namespace story::level1 {

// A close-up of the mansion grounds, with a puzzle.
Zone TreeHouse();

}  // namespace story::level1
