#include "assets/levels/common/places.h"

namespace story::level3 {

extern const Room rm_accomodationdeck = {.word = "accomodationdeck"};

}  // namespace story::level3
