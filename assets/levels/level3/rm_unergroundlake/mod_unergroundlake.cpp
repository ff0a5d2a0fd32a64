#include "assets/levels/common/places.h"

namespace story::level3 {

extern const Room rm_unergroundlake = {.word = "unergroundlake"};

}  // namespace story::level3
