#include "platform/window/cursors.h"

#include <cmath>

#include "platform/pictures.h"

namespace platform::window {

Pointer DrawPointer(const std::string& image, double pixels_a_unit) {
  const pictures::Source* const source = pictures::Find(image);
  if (!source) return {};
  const int width = int(std::lround(source->box.w * pixels_a_unit));
  const int height = int(std::lround(source->box.h * pixels_a_unit));
  return {Read(*source, 0, width, height), {width / 2.0, height / 2.0}};
}

}  // namespace platform::window
