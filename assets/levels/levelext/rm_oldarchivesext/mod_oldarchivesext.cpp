#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_oldarchivesext = {.word = "oldarchivesext"};

}  // namespace story::levelext
