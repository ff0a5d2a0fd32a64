#pragma once
#include <algorithm>
#include <cstdint>

#include "platform/scene_tree.h"

// Pictures in memory, and drawing them onto one another. Done here, not by SDL, so that a picture
// saved without a window is the one that a player sees.
namespace platform::window {

using Pixel = std::uint32_t;  // 0xAARRGGBB, the colours already multiplied by the opacity

struct Color {
  bool operator==(const Color&) const = default;
  double r = 1, g = 1, b = 1, a = 1;
};
inline Pixel ToPixel(const Color& color) {
  const double a = std::clamp(color.a, 0.0, 1.0);
  const auto part = [&](double value) {
    return Pixel(int(std::clamp(value, 0.0, 1.0) * a * 255 + 0.5));
  };
  return part(1) << 24 | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}

// All four parts of a pixel times a share of 256.
inline Pixel Times(Pixel pixel, unsigned share) {
  constexpr Pixel kEvenBytes = 0x00FF00FF;
  return (((pixel & kEvenBytes) * share >> 8) & kEvenBytes) |
         (((pixel >> 8) & kEvenBytes) * share & ~kEvenBytes);
}
inline Pixel Over(Pixel below, Pixel pixel) {
  const unsigned opacity = pixel >> 24;
  return pixel + Times(below, 256 - opacity - (opacity >> 7));
}

struct Picture {
  Picture() = default;
  Picture(int w, int h, Pixel fill = 0) : width(w), height(h), pixels(size_t(w) * h, fill) {}
  Pixel* Row(int y) { return pixels.data() + size_t(y) * width; }
  const Pixel* Row(int y) const { return pixels.data() + size_t(y) * width; }

  int width = 0, height = 0;
  std::vector<Pixel> pixels;
};

using SharedPicture = std::shared_ptr<const Picture>;

// A part of a file; empty when that is damaged.
Picture Read(const pictures::Source&, size_t part, int width, int height);

using Transform = scene::Transform;
inline Transform Shifted(double x, double y) { return {1, 0, 0, 1, x, y}; }
inline Transform Scaled(double by_x, double by_y) { return {by_x, 0, 0, by_y, 0, 0}; }

// The part of a picture that may be drawn on; right and bottom lie outside.
struct Clip {
  bool operator==(const Clip&) const = default;
  Clip And(const Clip& other) const;
  Clip And(const Rect& area, const Transform& place) const;
  static Clip Of(const Picture& whole) { return {0, 0, whole.width, whole.height}; }
  bool Empty() const { return left >= right || top >= bottom; }

  int left = 0, top = 0, right = 0, bottom = 0;
};

struct Tint {
  bool operator==(const Tint&) const = default;
  Color color = {};    // multiplies the picture
  bool glows = false;  // adds to what lies below
};

void Draw(Picture& onto, const Picture& picture, const Transform& place, const Tint& tint,
          const Clip& clip);
void Fill(Picture& onto, const Clip& area, const Tint& tint);
void Brighten(Picture& picture, const Clip& area, double gamma);

// A light along the edge of what is in a picture, which gets a margin for it.
Picture Contour(const Picture& picture, int margin);

// Half the size, each pixel the mean of four.
Picture Halved(const Picture& picture);

}  // namespace platform::window
