// The trunk in the attic. Among the sewing things lies a candle.
#include "assets/levels/common/places.h"

namespace story::level1 {

extern const HiddenScene ho_trunk = {
    .word = "trunk",
    .room = "attic",
    .here = {ListSearch{.list = {{"thimble"}, {"spool"}, {"candle"}}, .reward = "candle"}}};

}  // namespace story::level1
