#pragma once
#include "platform/looks.h"
#include "platform/window/picture.h"

// Plain shapes in place of pictures that are not there.
namespace platform::window {

using looks::Shape;

// The same for the same name, and by chance another for another.
unsigned NumberOf(const std::string& name);

// How far shadows and glows reach beyond the object.
double Margin(Shape shape);

struct StandIn {
  Shape shape;
  std::string subject;  // decides on the colours
  looks::Label label;
  Point size;  // on the stage, without the margin
};
Picture DrawStandIn(const StandIn&, double pixels_a_unit);
Picture DrawGlint(double pixels_a_unit);
Picture DrawBackdrop(const std::string& name, Point size, double pixels_a_unit);

}  // namespace platform::window
