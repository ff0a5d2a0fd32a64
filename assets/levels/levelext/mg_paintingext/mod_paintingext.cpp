#include "assets/levels/common/places.h"

namespace story::levelext {

extern const MiniGame mg_paintingext = {.word = "paintingext", .room = "thronehallext"};

}  // namespace story::levelext
