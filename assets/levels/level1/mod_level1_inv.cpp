// What the player carries through chapter 1, and what can be done with it.
#include "assets/levels/common/places.h"

namespace story {

extern const Inventory level1_inv = {.chapter = "level1"};

}  // namespace story
