#include "assets/levels/common/places.h"

namespace story::levelext {

extern const MiniGame mg_againstjamesext = {.word = "againstjamesext", .room = "greenhouseext"};

}  // namespace story::levelext
