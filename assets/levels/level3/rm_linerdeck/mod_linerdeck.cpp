#include "assets/levels/common/places.h"

namespace story::level3 {

extern const Room rm_linerdeck = {.word = "linerdeck"};

}  // namespace story::level3
