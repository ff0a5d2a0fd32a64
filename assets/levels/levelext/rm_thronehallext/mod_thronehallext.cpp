#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_thronehallext = {.word = "thronehallext"};

}  // namespace story::levelext
