#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_mcgraycemetery_lvl2 = {.word = "mcgraycemetery_lvl2"};

}  // namespace story::level2
