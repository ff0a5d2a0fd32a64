// The trunk in the attic. Among all that an attic keeps lies a candle.
#include "assets/story/places.h"

namespace story::level1 {

extern const HiddenScene ho_trunk = {
    .word = "trunk",
    .room = "attic",
    .here = {ListSearch{.list = {{"spoon"}, {"watch"}, {"candle"}}, .reward = "candle"}}};

}  // namespace story::level1
