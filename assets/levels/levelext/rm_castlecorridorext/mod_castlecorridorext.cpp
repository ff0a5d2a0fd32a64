#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_castlecorridorext = {.word = "castlecorridorext"};

}  // namespace story::levelext
