#include "assets/levels/common/places.h"

namespace story::level3 {

extern const HiddenScene ho_onmonument = {.word = "onmonument", .room = "unergroundlake"};

}  // namespace story::level3
