#include "assets/levels/common/places.h"

namespace story::levelext {

extern const MiniGame mg_planetsext = {.word = "planetsext", .room = "mtcastletowerext"};

}  // namespace story::levelext
