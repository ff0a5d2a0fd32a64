#include "assets/levels/common/places.h"

namespace story::level3 {

extern const MiniGame mg_defusingbomb = {
    .word = "defusingbomb", .room = "darkannaroom", .keeps_gate = true};

}  // namespace story::level3
