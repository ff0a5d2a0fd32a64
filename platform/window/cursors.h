#pragma once
#include "platform/window/picture.h"

namespace platform::window {

struct Pointer {
  Picture picture;
  Point tip;  // in its pixels
};

// The middle of its picture is the point that presses.
Pointer DrawPointer(const std::string& image, double pixels_a_unit);

}  // namespace platform::window
