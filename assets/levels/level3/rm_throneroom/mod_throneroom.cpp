#include "assets/levels/common/places.h"

namespace story::level3 {

extern const Room rm_throneroom = {.word = "throneroom"};

}  // namespace story::level3
