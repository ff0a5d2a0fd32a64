#pragma once
#include "assets/story/places.h"

// Items whose views have code or a scene file of their own.
namespace story::levelext {

ItemView MechanismBase();

}  // namespace story::levelext
