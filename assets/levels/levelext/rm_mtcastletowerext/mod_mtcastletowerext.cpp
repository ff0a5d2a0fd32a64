#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_mtcastletowerext = {.word = "mtcastletowerext"};

}  // namespace story::levelext
