#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_undergroundlakeext = {.word = "undergroundlakeext"};

}  // namespace story::levelext
