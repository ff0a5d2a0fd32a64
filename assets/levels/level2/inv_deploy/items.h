#pragma once
#include "assets/story/places.h"

// The item of chapter 2 that needs more than rows: a casket with a lock of chips.
namespace story::level2 {

ItemView MysteriousCasket();

}  // namespace story::level2
