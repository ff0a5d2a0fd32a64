#pragma once
#include <cstdint>

#include "platform/files.h"

// Painted files: PNG, JPG and WebP, which may be a film. Any thread may ask.
namespace platform::painted {

struct Extent {
  Point size;
  int pictures = 1;
};

// Throws a line for the log when there is nothing to be seen in it, or far too much.
Extent Measure(const files::Path&);
// False when it is damaged. Fastest when the pictures of a film are asked for in their order.
bool Draw(const files::Path&, int number, int width, int height, std::uint32_t* pixels);

}  // namespace platform::painted
