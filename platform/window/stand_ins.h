#pragma once
#include "platform/looks.h"
#include "platform/window/canvas.h"

// Plain shapes in place of pictures that are not there.
namespace platform::window {

using looks::Shape;

// How far shadows and glows reach beyond the object.
double Margin(Shape shape);

// `size` is that of the object on the stage, without the margin.
Picture DrawStandIn(Shape shape, const std::string& caption, Point size, double pixels_a_unit);
Picture DrawGlint(double pixels_a_unit);
Picture DrawBackdrop(const std::string& name, Point size, double pixels_a_unit);

}  // namespace platform::window
