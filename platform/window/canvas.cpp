#include "platform/window/canvas.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace platform::window {
namespace {

constexpr Pixel kEvenBytes = 0x00FF00FF;

// All four parts of a pixel times a share of 256.
Pixel Times(Pixel pixel, unsigned share) {
  return (((pixel & kEvenBytes) * share >> 8) & kEvenBytes) |
         (((pixel >> 8) & kEvenBytes) * share & ~kEvenBytes);
}

unsigned Share(double part) { return unsigned(std::lround(std::clamp(part, 0.0, 1.0) * 256)); }

// How a picture's pixels are changed on their way to the canvas.
struct Ink {
  explicit Ink(const Paint& paint)
      : opacity(Share(paint.tint.a)),
        r(Share(paint.tint.r)),
        g(Share(paint.tint.g)),
        b(Share(paint.tint.b)),
        plain(r == 256 && g == 256 && b == 256) {}

  Pixel operator()(Pixel pixel) const {
    if (!plain)
      pixel = (pixel & 0xFF000000) | ((pixel >> 16 & 255) * r >> 8) << 16 |
              ((pixel >> 8 & 255) * g >> 8) << 8 | (pixel & 255) * b >> 8;
    return opacity == 256 ? pixel : Times(pixel, opacity);
  }

  unsigned opacity, r, g, b;
  bool plain;
};

Pixel Over(Pixel below, Pixel pixel) {
  const unsigned opacity = pixel >> 24;
  return pixel + Times(below, 256 - opacity - (opacity >> 7));
}

Pixel Added(Pixel below, Pixel pixel) {
  const auto part = [&](int shift) {
    return std::min((below >> shift & 255) + (pixel >> shift & 255), 255u) << shift;
  };
  return 0xFF000000 | part(16) | part(8) | part(0);
}

// One straight run of pixels.
void Blend(Pixel* to, const Pixel* from, int count, const Ink& ink, bool glows) {
  if (glows) {
    for (int i = 0; i < count; ++i)
      if (from[i]) to[i] = Added(to[i], ink(from[i]));
  } else if (ink.plain && ink.opacity == 256) {
    for (int i = 0; i < count; ++i) {
      if (from[i] >= 0xFF000000)
        to[i] = from[i];
      else if (from[i])
        to[i] = Over(to[i], from[i]);
    }
  } else {
    for (int i = 0; i < count; ++i)
      if (from[i]) to[i] = Over(to[i], ink(from[i]));
  }
}

Pixel Between(Pixel a, Pixel b, unsigned share) { return Times(a, 256 - share) + Times(b, share); }

// The picture's colour at a point in 1/65536 pixels; outside it is clear.
Pixel Sample(const Picture& picture, std::int64_t x, std::int64_t y) {
  const int column = int(x >> 16), row = int(y >> 16);
  const unsigned across = (x >> 8) & 255, down = (y >> 8) & 255;
  const auto at = [&](int i, int j) -> Pixel {
    return i < 0 || j < 0 || i >= picture.width || j >= picture.height ? 0 : picture.Row(j)[i];
  };
  if (column >= 0 && row >= 0 && column + 1 < picture.width && row + 1 < picture.height) {
    const Pixel* upper = picture.Row(row) + column;
    const Pixel* lower = upper + picture.width;
    return Between(Between(upper[0], upper[1], across), Between(lower[0], lower[1], across), down);
  }
  return Between(Between(at(column, row), at(column + 1, row), across),
                 Between(at(column, row + 1), at(column + 1, row + 1), across), down);
}

// Narrows [from, to) to the steps at which start + step * i lies between -1 and size.
void Narrow(double start, double step, double size, int& from, int& to) {
  if (std::abs(step) < 1e-9) {
    if (start <= -1 || start >= size) to = from;
    return;
  }
  double first = (-1 - start) / step, last = (size - start) / step;
  if (first > last) std::swap(first, last);
  from = std::max(from, int(std::clamp(std::ceil(first), -1e9, 1e9)));
  to = std::min(to, int(std::clamp(std::ceil(last), -1e9, 1e9)));
}

}  // namespace

Color Mix(const Color& from, const Color& to, double share) {
  const auto part = [&](double a, double b) { return a + (b - a) * share; };
  return {part(from.r, to.r), part(from.g, to.g), part(from.b, to.b), part(from.a, to.a)};
}

Pixel ToPixel(const Color& color) {
  const double a = std::clamp(color.a, 0.0, 1.0);
  const auto part = [&](double value) {
    return Pixel(std::lround(std::clamp(value, 0.0, 1.0) * a * 255));
  };
  return Pixel(std::lround(a * 255)) << 24 | part(color.r) << 16 | part(color.g) << 8 |
         part(color.b);
}

Transform Transform::operator*(const Transform& in) const {
  const Point origin = (*this)({in.x, in.y});
  return {x_to_x * in.x_to_x + y_to_x * in.x_to_y,
          x_to_x * in.y_to_x + y_to_x * in.y_to_y,
          x_to_y * in.x_to_x + y_to_y * in.x_to_y,
          x_to_y * in.y_to_x + y_to_y * in.y_to_y,
          origin.x,
          origin.y};
}

double Transform::Scale() const { return std::sqrt(std::abs(x_to_x * y_to_y - y_to_x * x_to_y)); }

Transform Shifted(double x, double y) { return {1, 0, 0, 1, x, y}; }
Transform Scaled(double by_x, double by_y) { return {by_x, 0, 0, by_y, 0, 0}; }
Transform Turned(double angle) {
  const double c = std::cos(angle), s = std::sin(angle);
  return {c, s, -s, c, 0, 0};
}

Clip Clip::And(const Clip& other) const {
  return {std::max(left, other.left), std::max(top, other.top), std::min(right, other.right),
          std::min(bottom, other.bottom)};
}

Clip Clip::And(const Rect& area, const Transform& place) const {
  double low_x = 1e9, low_y = 1e9, high_x = -1e9, high_y = -1e9;
  for (const Point corner :
       {Point{area.x, area.y}, Point{area.x + area.w, area.y}, Point{area.x, area.y + area.h},
        Point{area.x + area.w, area.y + area.h}}) {
    const Point p = place(corner);
    low_x = std::min(low_x, p.x), high_x = std::max(high_x, p.x);
    low_y = std::min(low_y, p.y), high_y = std::max(high_y, p.y);
  }
  const auto whole = [](double value) { return int(std::lround(std::clamp(value, -1e6, 1e6))); };
  return And({whole(low_x), whole(low_y), whole(high_x), whole(high_y)});
}

void Canvas::Draw(const Picture& picture, const Transform& place, const Paint& paint,
                  const Clip& clip) {
  const Clip inside =
      clip.And(Whole()).And({-1, -1, picture.width + 2.0, picture.height + 2.0}, place);
  if (inside.Empty() || paint.tint.a <= 0) return;
  const bool same_size = std::abs(place.x_to_x - 1) < 1e-4 && std::abs(place.y_to_y - 1) < 1e-4;
  if (place.Upright() && same_size)
    DrawStraight(picture, int(std::lround(place.x)), int(std::lround(place.y)), paint, inside);
  else
    DrawTurned(picture, place, paint, inside);
}

void Canvas::DrawStraight(const Picture& picture, int x, int y, const Paint& paint,
                          const Clip& clip) {
  const Ink ink(paint);
  const Clip span = clip.And({x, y, x + picture.width, y + picture.height});
  for (int row = span.top; row < span.bottom; ++row)
    Blend(picture_.Row(row) + span.left, picture.Row(row - y) + span.left - x,
          span.right - span.left, ink, paint.glows);
}

void Canvas::DrawTurned(const Picture& picture, const Transform& place, const Paint& paint,
                        const Clip& clip) {
  const double size = place.x_to_x * place.y_to_y - place.y_to_x * place.x_to_y;
  if (std::abs(size) < 1e-9) return;
  const Ink ink(paint);
  // Steps in the picture for one pixel to the right and one down.
  const double right_x = place.y_to_y / size, right_y = -place.x_to_y / size;
  const double down_x = -place.y_to_x / size, down_y = place.x_to_x / size;
  constexpr double kOne = 65536;
  std::vector<Pixel> line;
  for (int row = clip.top; row < clip.bottom; ++row) {
    const double dx = clip.left + 0.5 - place.x, dy = row + 0.5 - place.y;
    const double x = dx * right_x + dy * down_x - 0.5, y = dx * right_y + dy * down_y - 0.5;
    int from = 0, to = clip.right - clip.left;
    Narrow(x, right_x, picture.width, from, to);
    Narrow(y, right_y, picture.height, from, to);
    if (from >= to) continue;
    line.resize(to - from);
    auto at_x = std::int64_t((x + from * right_x) * kOne);
    auto at_y = std::int64_t((y + from * right_y) * kOne);
    const auto step_x = std::int64_t(right_x * kOne), step_y = std::int64_t(right_y * kOne);
    for (Pixel& pixel : line) {
      pixel = Sample(picture, at_x, at_y);
      at_x += step_x, at_y += step_y;
    }
    Blend(picture_.Row(row) + clip.left + from, line.data(), to - from, ink, paint.glows);
  }
}

void Canvas::Fill(const Rect& area, const Transform& place, const Paint& paint, const Clip& clip) {
  const Clip span = clip.And(Whole()).And(area, place);
  if (span.Empty() || paint.tint.a <= 0) return;
  const std::vector<Pixel> line(span.right - span.left, ToPixel(paint.tint));
  const Ink ink({});
  for (int row = span.top; row < span.bottom; ++row)
    Blend(picture_.Row(row) + span.left, line.data(), int(line.size()), ink, paint.glows);
}

void Canvas::Gamma(double gamma) {
  if (std::abs(gamma - 1) < 1e-3) return;
  std::array<Pixel, 256> brighter;
  for (int i = 0; i < 256; ++i)
    brighter[i] = Pixel(std::lround(std::pow(i / 255.0, 1 / gamma) * 255));
  for (Pixel& pixel : picture_.pixels)
    pixel = 0xFF000000 | brighter[pixel >> 16 & 255] << 16 | brighter[pixel >> 8 & 255] << 8 |
            brighter[pixel & 255];
}

Picture Halved(const Picture& picture) {
  Picture half(std::max(1, picture.width / 2), std::max(1, picture.height / 2));
  for (int y = 0; y < half.height; ++y) {
    const Pixel* upper = picture.Row(2 * y);
    const Pixel* lower = picture.Row(std::min(2 * y + 1, picture.height - 1));
    for (int x = 0; x < half.width; ++x) {
      const int next = std::min(2 * x + 1, picture.width - 1);
      half.Row(y)[x] = Between(Between(upper[2 * x], upper[next], 128),
                               Between(lower[2 * x], lower[next], 128), 128);
    }
  }
  return half;
}

}  // namespace platform::window
