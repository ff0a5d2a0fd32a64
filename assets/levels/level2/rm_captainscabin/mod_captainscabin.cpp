#include "assets/levels/common/places.h"

namespace story::level2 {

extern const Room rm_captainscabin = {.word = "captainscabin"};

}  // namespace story::level2
