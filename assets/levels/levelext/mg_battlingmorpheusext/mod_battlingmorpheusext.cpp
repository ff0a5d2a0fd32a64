#include "assets/levels/common/places.h"

namespace story::levelext {

extern const MiniGame mg_battlingmorpheusext = {.word = "battlingmorpheusext",
                                                .room = "archivesext"};

}  // namespace story::levelext
