#include "assets/levels/common/places.h"

namespace story::level2 {

extern const MiniGame mg_shootingdoor = {.word = "shootingdoor", .room = "shipdeck"};

}  // namespace story::level2
