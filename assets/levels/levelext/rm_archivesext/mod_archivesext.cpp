#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_archivesext = {.word = "archivesext"};

}  // namespace story::levelext
