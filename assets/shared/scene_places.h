#pragma once
#include "platform/scene_data.h"

// Where the objects of a scene file stand when it does not say so. Every room, close-up and item's
// view is an area; what stands in it without a place of its own gets one of its cells: equal
// squares in the order of the file, that keep clear of each other and of what has a place.
void PlaceObjects(platform::scene_data::File&);
