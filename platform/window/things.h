#pragma once
#include "platform/window/shapes.h"

namespace platform::window {

// Draws a thing from its description: colours and shapes on a sheet of 100 x 100, parted by commas.
// A colour holds until the next one.
//
//   steel line 30 70 70 30 8, wood disc 30 70 12
//
//   disc X Y RADIUS          ring X Y RADIUS WIDTH    oval X Y HALF-WIDTH HALF-HEIGHT
//   box LEFT TOP WIDTH HEIGHT [ROUND]                 line X Y X Y ... WIDTH
//   area X Y X Y X Y ...
//
// False when some of it cannot be read, which is left out.
bool DrawThing(Sketch&, const std::string& description, Point middle, double size);

// The same, made smaller where the drawing is larger than its sheet: a long bench under a lens.
bool DrawWholeThing(Sketch&, const std::string& description, Point middle, double size);

}  // namespace platform::window
