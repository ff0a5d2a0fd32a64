#pragma once
#include "platform/window/picture.h"

namespace platform::window {

struct Pointer {
  Picture picture;
  Point tip;  // in its pixels
};

// The picture of a cursor, known by the name of its file.
Pointer DrawPointer(const std::string& image, double pixels_a_unit);

}  // namespace platform::window
