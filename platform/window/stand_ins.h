#pragma once
#include "platform/window/canvas.h"

// Pictures for objects whose art is not there: plain shapes that tell what kind of thing it is,
// with its name.
namespace platform::window {

enum class Shape {
  Nothing,
  Room,      // a calm backdrop
  CloseUp,   // a room's little sister, with a frame
  ItemView,  // a table to lay an item on
  Plate,
  Item,  // round, as in the bar
  Door,
  Lens,    // a way to a close-up
  Place,   // something can be used or done here
  Film,    // an animation
  Card,    // a video
  Button,  // of the game's windows
  Panel,
  Glow,  // the light around what the pointer is on
  Black
};

// How far shadows and glows reach beyond the object.
double Margin(Shape shape);

// `size` is that of the object on the stage, without the margin.
Picture DrawStandIn(Shape shape, const std::string& caption, Point size, double pixels_a_unit);
Picture DrawGlint(double pixels_a_unit);
Picture DrawBackdrop(const std::string& name, Point size, double pixels_a_unit);

}  // namespace platform::window
