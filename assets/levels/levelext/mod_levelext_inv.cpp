// What the player carries through the bonus chapter, and what can be done with it.
#include "assets/levels/common/stage.h"

namespace story::levelext {

extern const Inventory levelext_inv = {};

}  // namespace story::levelext
