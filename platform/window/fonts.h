#pragma once
#include "platform/window/picture.h"

// The letters of the game. Where a text breaks into lines depends on its design size only, so it
// breaks alike in every window.
namespace platform::window {

struct TextStyle {
  std::string font = {};  // as the scene names it; "" is the game's own
  double size = 18;       // on the stage
  double wrap = 0;        // the greatest width of a line; 0: none
  int align = 1;          // 0 left, 1 middle, 2 right
  double outline = 0;
};

Names Lines(const std::string& text, const TextStyle& style);
Point TextSize(const std::string& text, const TextStyle& style);

// White letters with a dark outline, to be tinted. The middle of the picture is that of the text.
Picture DrawText(const std::string& text, const TextStyle& style, double scale);

// For Setup::measure.
Point Measure(Name text, double font_size, double wrap);

}  // namespace platform::window
