#include "assets/levels/common/places.h"

namespace story::level3 {

extern const HiddenScene ho_thefalloftitan = {.word = "thefalloftitan", .room = "accomodationdeck"};

}  // namespace story::level3
