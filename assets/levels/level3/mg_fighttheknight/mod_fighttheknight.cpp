#include "assets/levels/common/places.h"

namespace story::level3 {

extern const MiniGame mg_fighttheknight = {
    .word = "fighttheknight", .room = "throneroom", .keeps_gate = true};

}  // namespace story::level3
