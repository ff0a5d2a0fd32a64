#include "assets/levels/common/places.h"

namespace story::levelext {

extern const HiddenScene ho_writingsext = {.word = "writingsext", .room = "mtsanctuaryext"};

}  // namespace story::levelext
