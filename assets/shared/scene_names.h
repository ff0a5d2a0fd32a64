#pragma once
#include "platform/scene_data.h"

// What follows from the names of scene objects: their kind, whether they can be pressed, what gates
// and items do, and where an object stands when its file does not say it.
void CompleteScene(platform::scene_data::File&);
