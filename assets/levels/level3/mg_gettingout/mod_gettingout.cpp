#include "assets/levels/common/places.h"

namespace story::level3 {

extern const MiniGame mg_gettingout = {
    .word = "gettingout", .room = "mtsanctuary", .keeps_gate = true};

}  // namespace story::level3
