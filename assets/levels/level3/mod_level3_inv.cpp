// What the player carries through chapter 3, and what can be done with it.
#include "assets/levels/common/stage.h"

namespace story::level3 {

extern const Inventory level3_inv = {};

}  // namespace story::level3
