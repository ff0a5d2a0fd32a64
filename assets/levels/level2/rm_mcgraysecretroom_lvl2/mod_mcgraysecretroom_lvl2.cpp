#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_mcgraysecretroom_lvl2 = {.word = "mcgraysecretroom_lvl2"};

}  // namespace story::level2
