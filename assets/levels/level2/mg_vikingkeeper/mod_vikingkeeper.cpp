#include "assets/levels/common/places.h"

namespace story::level2 {

extern const MiniGame mg_vikingkeeper = {.word = "vikingkeeper", .room = "frozencaveinpast_lvl2"};

}  // namespace story::level2
