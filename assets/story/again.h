#pragma once
#include "platform/platform.h"

namespace story {

// For the code of a search or a puzzle, which knows its word or event: whether it is played once
// more, from the extras. Few differ then.
inline bool IsAgain(platform::Name name) { return name.ends_with("_scr"); }

}  // namespace story
