#include "assets/levels/common/places.h"

namespace story::level3 {

extern const HiddenScene ho_darkannabelongings = {.word = "darkannabelongings",
                                                  .room = "darkannaroom"};

}  // namespace story::level3
