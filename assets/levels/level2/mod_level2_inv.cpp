// What the player carries through chapter 2, and what can be done with it.
#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Inventory level2_inv = {};

}  // namespace story::level2
