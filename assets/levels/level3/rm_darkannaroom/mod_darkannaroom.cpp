#include "assets/levels/common/places.h"

namespace story::level3 {

extern const Room rm_darkannaroom = {.word = "darkannaroom"};

}  // namespace story::level3
