#pragma once
#include "platform/window/stand_ins.h"

namespace platform::window {

// What stands in for an object's picture, told by its kind, its name and where it lies.
Shape ShapeOf(const scene::Node&);

// Whether a text lies on it, so that it needs no name of its own.
bool HasText(const scene::Node&);

}  // namespace platform::window
