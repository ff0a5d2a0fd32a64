#pragma once
#include "assets/story/places.h"

namespace story::level2 {

// The old tree of the cemetery. Its crown can be searched on three levels.
Zone AncientTree();

}  // namespace story::level2
