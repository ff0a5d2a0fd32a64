#include "assets/levels/common/places.h"

namespace story::levelext {

extern const HiddenScene ho_ancientrecordsext = {.word = "ancientrecordsext",
                                                 .room = "oldarchivesext"};

}  // namespace story::levelext
