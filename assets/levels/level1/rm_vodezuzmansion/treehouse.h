#pragma once
#include "assets/levels/common/places.h"

namespace story {

// A close-up of the mansion grounds, with a puzzle.
Zone TreeHouse();

}  // namespace story
