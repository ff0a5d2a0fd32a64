#include "assets/levels/common/places.h"

namespace story::level2 {

extern const HiddenScene ho_intotem = {.word = "intotem", .room = "ancientcemetery"};

}  // namespace story::level2
