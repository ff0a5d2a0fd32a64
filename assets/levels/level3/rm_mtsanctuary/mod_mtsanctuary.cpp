#include "assets/levels/common/places.h"

namespace story::level3 {

extern const Room rm_mtsanctuary = {.word = "mtsanctuary"};

}  // namespace story::level3
