#include "assets/levels/common/places.h"

namespace story::level2 {

extern const MiniGame mg_searchlights = {.word = "searchlights", .room = "mcgraycemetery_lvl2"};

}  // namespace story::level2
