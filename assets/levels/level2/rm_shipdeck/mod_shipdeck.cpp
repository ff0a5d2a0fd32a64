#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_shipdeck = {.word = "shipdeck"};

}  // namespace story::level2
