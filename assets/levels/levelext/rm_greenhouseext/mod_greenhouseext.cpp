#include "assets/levels/common/places.h"

namespace story::levelext {

extern const Room rm_greenhouseext = {.word = "greenhouseext"};

}  // namespace story::levelext
