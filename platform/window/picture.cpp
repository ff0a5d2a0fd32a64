#include "platform/window/picture.h"

#include <pixman.h>

#include <algorithm>
#include <array>
#include <bit>
#include <cmath>
#include <span>

#include "platform/pictures.h"

namespace platform::window {
namespace {

// How a picture's pixels are changed on their way to the canvas: shares of 256.
struct Ink {
  explicit Ink(const Tint& tint)
      : a(Share(1, tint)),
        r(Share(tint.color.r, tint)),
        g(Share(tint.color.g, tint)),
        b(Share(tint.color.b, tint)) {}

  Pixel operator()(Pixel pixel) const {
    const auto part = [&](int shift, unsigned share) {
      return ((pixel >> shift & 255) * share >> 8) << shift;
    };
    return part(24, a) | part(16, r) | part(8, g) | part(0, b);
  }

  bool IsEven() const { return r == a && g == a && b == a; }  // no colour, but for the opacity

  unsigned a, r, g, b;

 private:
  static unsigned Share(double part, const Tint& tint) {
    return unsigned(std::clamp(part, 0.0, 1.0) * std::clamp(tint.color.a, 0.0, 1.0) * 256 + 0.5);
  }
};

Pixel Added(Pixel below, Pixel pixel) {
  const auto part = [&](int shift) {
    return std::min((below >> shift & 255) + (pixel >> shift & 255), 255u) << shift;
  };
  return 0xFF000000 | part(16) | part(8) | part(0);
}

// Compiled a second time for processors that take eight pixels at once. The thread checker is not
// ready yet when one of the two is chosen.
#if defined(__x86_64__) && !defined(__SANITIZE_THREAD__)
__attribute__((target_clones("avx2", "default")))
#endif
void Blend(Pixel* to, const Pixel* from, int count, const Ink ink, bool glows) {
  if (glows)
    for (int i = 0; i < count; ++i) to[i] = Added(to[i], ink(from[i]));
  else if (ink.IsEven())
    for (int i = 0; i < count; ++i) to[i] = Over(to[i], Times(from[i], ink.a));
  else
    for (int i = 0; i < count; ++i) to[i] = Over(to[i], ink(from[i]));
}

Pixel Between(Pixel a, Pixel b, unsigned share) { return Times(a, 256 - share) + Times(b, share); }

void DrawStraight(Picture& onto, const Picture& picture, int x, int y, const Tint& tint,
                  const Clip& clip) {
  const Ink ink(tint);
  const Clip span = clip.And({x, y, x + picture.width, y + picture.height});
  for (int row = span.top; row < span.bottom; ++row)
    Blend(onto.Row(row) + span.left, picture.Row(row - y) + span.left - x, span.right - span.left,
          ink, tint.glows);
}

using Image = std::unique_ptr<pixman_image_t, int (*)(pixman_image_t*)>;
Image ImageOf(const Picture& picture) {
  return {pixman_image_create_bits(PIXMAN_a8r8g8b8, picture.width, picture.height,
                                   const_cast<Pixel*>(picture.pixels.data()), 4 * picture.width),
          pixman_image_unref};
}

void DrawTurned(Picture& onto, const Picture& picture, const Transform& place, const Tint& tint,
                const Clip& clip) {
  const pixman_f_transform there = {
      {{place.xx, place.xy, place.x}, {place.yx, place.yy, place.y}, {0, 0, 1}}};
  pixman_f_transform back;
  pixman_transform exact;
  if (!pixman_f_transform_invert(&back, &there) ||
      !pixman_transform_from_pixman_f_transform(&exact, &back))
    return;
  const Image from = ImageOf(picture);
  pixman_image_set_transform(from.get(), &exact);
  pixman_image_set_filter(from.get(), PIXMAN_FILTER_BILINEAR, nullptr, 0);
  const auto draw = [&](pixman_op_t how, const Clip& part, Picture& to, int x, int y) {
    pixman_image_composite32(how, from.get(), nullptr, ImageOf(to).get(), part.left, part.top, 0, 0,
                             x, y, part.right - part.left, part.bottom - part.top);
  };
  if (tint == Tint()) return draw(PIXMAN_OP_OVER, clip, onto, clip.left, clip.top);
  // Strip by strip: fresh memory for all of a large picture would take longer than drawing it.
  constexpr int kStrip = 32;
  Picture turned(clip.right - clip.left, std::min(kStrip, clip.bottom - clip.top));
  for (int top = clip.top; top < clip.bottom; top += kStrip) {
    const Clip strip = clip.And(Clip{clip.left, top, clip.right, top + kStrip});
    draw(PIXMAN_OP_SRC, strip, turned, 0, 0);
    DrawStraight(onto, turned, clip.left, top, tint, strip);
  }
}

// Each point takes half of its colour from its neighbours.
Picture Softened(const Picture& picture) {
  Picture across(picture.width, picture.height), soft(picture.width, picture.height);
  const auto mixed = [](Pixel before, Pixel own, Pixel after) {
    return Between(Between(before, after, 128), own, 128);
  };
  for (int y = 0; y < picture.height; ++y) {
    const Pixel* row = picture.Row(y);
    for (int x = 0; x < picture.width; ++x)
      across.Row(y)[x] =
          mixed(row[std::max(x - 1, 0)], row[x], row[std::min(x + 1, picture.width - 1)]);
  }
  for (int y = 0; y < picture.height; ++y) {
    const Pixel* above = across.Row(std::max(y - 1, 0));
    const Pixel* below = across.Row(std::min(y + 1, picture.height - 1));
    for (int x = 0; x < picture.width; ++x)
      soft.Row(y)[x] = mixed(above[x], across.Row(y)[x], below[x]);
  }
  return soft;
}

}  // namespace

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

void Draw(Picture& onto, const Picture& picture, const Transform& place, const Tint& tint,
          const Clip& clip) {
  const Clip inside =
      clip.And(Clip::Of(onto)).And({-1, -1, picture.width + 2.0, picture.height + 2.0}, place);
  if (inside.Empty() || tint.color.a <= 0) return;
  const bool straight = place.xy == 0 && place.yx == 0 &&
                        std::abs(place.xx - 1) * picture.width < 1 &&
                        std::abs(place.yy - 1) * picture.height < 1;
  if (straight)
    DrawStraight(onto, picture, int(std::lround(place.x)), int(std::lround(place.y)), tint, inside);
  else
    DrawTurned(onto, picture, place, tint, inside);
}

void Fill(Picture& onto, const Clip& area, const Tint& tint) {
  const std::vector<Pixel> line(area.right - area.left, ToPixel(tint.color));
  const Ink ink({});
  for (int row = area.top; row < area.bottom; ++row)
    Blend(onto.Row(row) + area.left, line.data(), int(line.size()), ink, tint.glows);
}

void Brighten(Picture& picture, const Clip& area, double gamma) {
  if (std::abs(gamma - 1) < 1e-3) return;
  std::array<Pixel, 256> brighter;
  for (int i = 0; i < 256; ++i)
    brighter[i] = Pixel(std::lround(std::pow(i / 255.0, 1 / gamma) * 255));
  for (int row = area.top; row < area.bottom; ++row)
    for (Pixel& pixel : std::span(picture.Row(row) + area.left, picture.Row(row) + area.right))
      pixel = 0xFF000000 | brighter[pixel >> 16 & 255] << 16 | brighter[pixel >> 8 & 255] << 8 |
              brighter[pixel & 255];
}

Picture Read(const pictures::Source& source, size_t part, int width, int height) {
  Picture picture;
  picture.pixels = pictures::Draw(source, part, width, height);
  if (!picture.pixels.empty()) picture.width = width, picture.height = height;
  return picture;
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

Picture Contour(const Picture& picture, int margin) {
  Picture shape(picture.width + 2 * margin, picture.height + 2 * margin);
  Draw(shape, picture, Shifted(margin, margin), {}, Clip::Of(shape));
  // Halving drops an odd column, and the light would come to lie beside its shape.
  const int cell = int(std::bit_floor(unsigned(std::max(margin / 2, 1))));
  const auto whole = [cell](int size) { return (size + cell - 1) / cell * cell; };
  Picture soft(whole(shape.width), whole(shape.height));
  Draw(soft, picture, Shifted(margin, margin), {}, Clip::Of(soft));
  for (int done = 1; done < cell; done *= 2) soft = Halved(soft);
  for (int i = 0; i < 2; ++i) soft = Softened(soft);
  Picture contour(shape.width, shape.height);
  Draw(contour, soft, Scaled(cell, cell), {}, Clip::Of(contour));
  for (size_t i = 0; i < shape.pixels.size(); ++i) {
    const double near = (contour.pixels[i] >> 24) / 255.0, inside = (shape.pixels[i] >> 24) / 255.0;
    contour.pixels[i] = ToPixel({1, 0.9, 0.62, std::min(1.0, 2.4 * near) * (1 - 0.84 * inside)});
  }
  return contour;
}

}  // namespace platform::window
