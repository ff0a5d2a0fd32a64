#include "assets/levels/common/places.h"

namespace story::level2 {

extern const HiddenScene ho_inchest = {.word = "inchest", .room = "captainscabin"};

}  // namespace story::level2
