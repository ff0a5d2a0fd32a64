#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_frozencaveinpast_lvl2 = {.word = "frozencaveinpast_lvl2"};

}  // namespace story::level2
