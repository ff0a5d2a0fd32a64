#include "assets/levels/common/places.h"

namespace story::levelext {

extern const HiddenScene ho_abovegreenhouseext = {.word = "abovegreenhouseext",
                                                  .room = "castlecorridorext"};

}  // namespace story::levelext
