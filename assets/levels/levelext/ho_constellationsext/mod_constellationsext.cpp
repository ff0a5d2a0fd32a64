#include "assets/levels/common/places.h"

namespace story::levelext {

extern const HiddenScene ho_constellationsext = {.word = "constellationsext",
                                                 .room = "mtcastletowerext"};

}  // namespace story::levelext
