#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_mcgraymansion_lvl2 = {.word = "mcgraymansion_lvl2"};

}  // namespace story::level2
