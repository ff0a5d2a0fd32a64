#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_mcgraystudy_lvl2 = {.word = "mcgraystudy_lvl2"};

}  // namespace story::level2
