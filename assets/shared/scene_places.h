#pragma once
#include "platform/scene_data.h"

// Where the objects of a scene file stand when it does not say so: where they are drawn, or on what
// they hang under. What nobody has drawn yet waits in rows, in the order of the file.
void PlaceObjects(platform::scene_data::File&);
