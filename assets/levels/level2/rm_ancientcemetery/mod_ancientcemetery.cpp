#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_ancientcemetery = {.word = "ancientcemetery"};

}  // namespace story::level2
