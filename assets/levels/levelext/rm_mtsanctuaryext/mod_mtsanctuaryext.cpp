#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_mtsanctuaryext = {.word = "mtsanctuaryext"};

}  // namespace story::levelext
