#include "assets/levels/common/places.h"

namespace story::level2 {

extern const HiddenScene ho_intreehouse = {.word = "intreehouse", .room = "mcgraymansion_lvl2"};

}  // namespace story::level2
