#pragma once
#include <cstdint>

#include "platform/game.h"

// Pictures in memory, and drawing them onto one another. Done here, not by SDL, so that a picture
// saved without a window is the one that a player sees.
namespace platform::window {

using Pixel = std::uint32_t;  // 0xAARRGGBB, the colours already multiplied by the opacity

struct Color {
  double r = 1, g = 1, b = 1, a = 1;
};
Color Mix(const Color& from, const Color& to, double share);
Pixel ToPixel(const Color& color);

struct Picture {
  Picture() = default;
  Picture(int w, int h, Pixel fill = 0) : width(w), height(h), pixels(size_t(w) * h, fill) {}
  Pixel* Row(int y) { return pixels.data() + size_t(y) * width; }
  const Pixel* Row(int y) const { return pixels.data() + size_t(y) * width; }

  int width = 0, height = 0;
  std::vector<Pixel> pixels;
};

// From one object's coordinates to those of what it lies on.
struct Transform {
  Point operator()(Point p) const {
    return {x_to_x * p.x + y_to_x * p.y + x, x_to_y * p.x + y_to_y * p.y + y};
  }
  Transform operator*(const Transform& inner) const;
  bool Upright() const { return y_to_x == 0 && x_to_y == 0 && x_to_x > 0 && y_to_y > 0; }
  double Scale() const;  // of lengths, in the middle of all directions

  double x_to_x = 1, y_to_x = 0, x_to_y = 0, y_to_y = 1, x = 0, y = 0;
};
Transform Shifted(double x, double y);
Transform Scaled(double by_x, double by_y);
Transform Turned(double angle);  // counter-clockwise on the screen

// The part of the canvas that may be drawn on; right and bottom lie outside.
struct Clip {
  Clip And(const Clip& other) const;
  Clip And(const Rect& area, const Transform& place) const;
  bool Empty() const { return left >= right || top >= bottom; }

  int left = 0, top = 0, right = 0, bottom = 0;
};

struct Paint {
  Color tint = {};     // multiplies the picture
  bool glows = false;  // adds to what lies below
};

class Canvas {
 public:
  Canvas(int width, int height) : picture_(width, height, 0xFF000000) {}
  const Picture& picture() const { return picture_; }
  Clip Whole() const { return {0, 0, picture_.width, picture_.height}; }

  void Draw(const Picture& picture, const Transform& place, const Paint& paint, const Clip& clip);
  void Fill(const Rect& area, const Transform& place, const Paint& paint, const Clip& clip);
  void Gamma(double gamma);

 private:
  void DrawStraight(const Picture& picture, int x, int y, const Paint& paint, const Clip& clip);
  void DrawTurned(const Picture& picture, const Transform& place, const Paint& paint,
                  const Clip& clip);

  Picture picture_;
};

// Half the size, each pixel the mean of four.
Picture Halved(const Picture& picture);

}  // namespace platform::window
