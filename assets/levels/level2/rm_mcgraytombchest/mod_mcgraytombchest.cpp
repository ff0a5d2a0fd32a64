#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_mcgraytombchest = {.word = "mcgraytombchest"};

}  // namespace story::level2
