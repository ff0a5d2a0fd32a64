#pragma once
#include <algorithm>
#include <cmath>

#include "platform/window/picture.h"

// Shapes told by distance: how far a point lies outside, below 0 within. So they have smooth edges
// at any size.
namespace platform::window {

inline double Length(double x, double y) { return std::sqrt(x * x + y * y); }

struct Disc {
  double operator()(Point p) const { return Length(p.x - x, p.y - y) - radius; }
  Rect Area() const { return {x - radius, y - radius, 2 * radius, 2 * radius}; }
  double x, y, radius;
};

struct Box {
  double operator()(Point p) const {
    const double dx = std::abs(p.x - x) - w / 2 + round, dy = std::abs(p.y - y) - h / 2 + round;
    return Length(std::max(dx, 0.0), std::max(dy, 0.0)) + std::min(std::max(dx, dy), 0.0) - round;
  }
  Rect Area() const { return {x - w / 2, y - h / 2, w, h}; }
  double x, y, w, h;  // its middle and its size
  double round = 0;
};

// A doorway: a box whose upper end is a half circle.
struct Arch {
  double operator()(Point p) const {
    const double spring = y - h / 2 + w / 2;
    if (p.y < spring) return Length(p.x - x, p.y - spring) - w / 2;
    return std::max(std::abs(p.x - x) - w / 2, p.y - y - h / 2);
  }
  Rect Area() const { return {x - w / 2, y - h / 2, w, h}; }
  double x, y, w, h;
};

// Four thin rays.
struct Glint {
  double operator()(Point p) const {
    const double dx = std::abs(p.x - x) / radius, dy = std::abs(p.y - y) / radius;
    return (std::sqrt(dx) + std::sqrt(dy) - 1) * radius / 2;
  }
  Rect Area() const { return {x - radius, y - radius, 2 * radius, 2 * radius}; }
  double x, y, radius;
};

struct Stroke {
  double operator()(Point p) const {
    const double dx = to_x - x, dy = to_y - y, length = std::max(dx * dx + dy * dy, 1e-9);
    const double along = std::clamp(((p.x - x) * dx + (p.y - y) * dy) / length, 0.0, 1.0);
    return Length(p.x - x - dx * along, p.y - y - dy * along) - width / 2;
  }
  Rect Area() const {
    return {std::min(x, to_x) - width / 2, std::min(y, to_y) - width / 2,
            std::abs(to_x - x) + width, std::abs(to_y - y) + width};
  }
  double x, y, to_x, to_y, width;
};

struct Polygon {
  double operator()(Point p) const {
    double nearest = 1e9;
    bool inside = false;
    for (size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
      const Point a = corners[j], b = corners[i];
      nearest = std::min(nearest, Stroke{a.x, a.y, b.x, b.y, 0}(p));
      if ((a.y > p.y) != (b.y > p.y) && p.x < a.x + (p.y - a.y) * (b.x - a.x) / (b.y - a.y))
        inside = !inside;
    }
    return inside ? -nearest : nearest;
  }
  Rect Area() const {
    const auto [left, right] = std::ranges::minmax(corners, {}, &Point::x);
    const auto [top, bottom] = std::ranges::minmax(corners, {}, &Point::y);
    return {left.x, top.y, right.x - left.x, bottom.y - top.y};
  }
  std::vector<Point> corners;
};

// The edge of another shape, drawn inwards.
template <class Shape>
struct Rim {
  double operator()(Point p) const {
    const double distance = shape(p);
    return std::max(distance, -distance - width);
  }
  Rect Area() const { return shape.Area(); }
  Shape shape;
  double width;
};
template <class Shape>
Rim(Shape, double) -> Rim<Shape>;

// A picture under the pencil. Everything is given in units of the stage.
class Sketch {
 public:
  Sketch(double width, double height, double pixels_a_unit)
      : unit_(pixels_a_unit),
        picture_(std::max(1, int(std::lround(width * unit_))),
                 std::max(1, int(std::lround(height * unit_)))) {}

  // `color` is one, or a function of the point. A blurred edge lies half outside.
  template <class Shape, class Paint>
  void Draw(const Shape& shape, const Paint& color, double blur = 0) {
    const double pixel = 1 / unit_, edge = std::max(blur, pixel), to_edges = 1 / edge;
    const Rect area = shape.Area();
    const int left = Pixels(area.x - edge), right = Pixels(area.x + area.w + edge) + 1;
    const int top = Pixels(area.y - edge), bottom = Pixels(area.y + area.h + edge) + 1;
    for (int y = std::max(top, 0); y < std::min(bottom, picture_.height); ++y) {
      Pixel* const row = picture_.Row(y);
      for (int x = std::max(left, 0); x < std::min(right, picture_.width); ++x) {
        const Point point = {(x + 0.5) * pixel, (y + 0.5) * pixel};
        const double cover = 0.5 - shape(point) * to_edges;
        if (cover <= 0) continue;
        Color mine;
        if constexpr (std::is_invocable_v<Paint, Point>)
          mine = color(point);
        else
          mine = color;
        if (cover < 1) mine.a *= cover * cover * (3 - 2 * cover);
        row[x] = Over(row[x], ToPixel(mine));
      }
    }
  }

  void Put(const Picture& picture, Point middle, const Color& tint = {});

  double width() const { return picture_.width / unit_; }
  double height() const { return picture_.height / unit_; }
  double unit() const { return unit_; }
  Picture Take() { return std::move(picture_); }

 private:
  int Pixels(double length) const { return int(std::floor(std::clamp(length * unit_, -1e6, 1e6))); }

  const double unit_;
  Picture picture_;
};

}  // namespace platform::window
