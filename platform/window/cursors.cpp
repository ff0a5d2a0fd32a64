#include "platform/window/cursors.h"

#include <array>

#include "platform/window/shapes.h"

namespace platform::window {
namespace {

constexpr double kSize = 40;
constexpr Color kIvory = {0.97, 0.94, 0.86}, kInk = {0.12, 0.11, 0.14}, kBrass = {0.87, 0.69, 0.36};

// Every part twice: the dark edge first, so that it shows on any ground.
template <class Shape>
void Outlined(Sketch& sketch, const Shape& shape, const Color& color = kIvory) {
  struct Wider {
    double operator()(Point p) const { return shape(p) - 1.6; }
    Rect Area() const {
      const Rect area = shape.Area();
      return {area.x - 2, area.y - 2, area.w + 4, area.h + 4};
    }
    const Shape& shape;
  };
  sketch.Draw(Wider{shape}, kInk);
  sketch.Draw(shape, color);
}

void Arrow(Sketch& sketch) {
  Outlined(sketch, Polygon{{{3, 3}, {3, 27}, {9, 21.5}, {13, 30}, {17, 28}, {13.2, 20}, {21, 20}}});
}

void Loupe(Sketch& sketch) {
  Outlined(sketch, Stroke{24, 24, 34, 34, 5}, kBrass);
  Outlined(sketch, Rim{Disc{16, 16, 12}, 3.5}, kBrass);
  sketch.Draw(Disc{16, 16, 9}, Color{0.8, 0.93, 1, 0.4});
}

// The tips of the fingers: stretched out for pointing, bent for taking.
void Hand(Sketch& sketch, const std::array<double, 4>& tips) {
  const Box palm = {19, 27, 18, 15, 6};
  struct Fingers {
    double operator()(Point p) const {
      double nearest = palm(p);
      for (size_t i = 0; i < tips.size(); ++i) {
        const double x = 12.5 + 4.5 * double(i);
        nearest = std::min(nearest, Stroke{x, 26, x, tips[i], 4.6}(p));
      }
      return std::min(nearest, Stroke{13, 30, 6, 21, 4.8}(p));
    }
    Rect Area() const { return {2, 0, 30, 38}; }
    const Box& palm;
    const std::array<double, 4>& tips;
  };
  Outlined(sketch, Fingers{palm, tips});
  for (double x = 14.75; x < 26; x += 4.5) sketch.Draw(Stroke{x, 19, x, 25, 1}, kInk);
}

void Pointing(Sketch& sketch) { Hand(sketch, {5, 15, 16, 18}); }
void Take(Sketch& sketch) { Hand(sketch, {9, 6, 7, 11}); }

void Use(Sketch& sketch) {
  Hand(sketch, {15, 14, 14, 16});
  Outlined(sketch, Glint{30, 9, 9}, kBrass);
}

void Way(Sketch& sketch, double x, double y) {
  const double side_x = -y, side_y = x;
  const auto at = [&](double along, double aside) {
    return Point{20 + x * along + side_x * aside, 20 + y * along + side_y * aside};
  };
  Outlined(sketch, Polygon{{at(16, 0), at(2, 13), at(2, 5.5), at(-13, 5.5), at(-13, -5.5),
                            at(2, -5.5), at(2, -13)}});
}
void Up(Sketch& sketch) { Way(sketch, 0, -1); }
void Down(Sketch& sketch) { Way(sketch, 0, 1); }
void Left(Sketch& sketch) { Way(sketch, -1, 0); }
void Right(Sketch& sketch) { Way(sketch, 1, 0); }

void Talk(Sketch& sketch) {
  Outlined(sketch, Polygon{{{9, 20}, {7, 33}, {20, 24}}});
  Outlined(sketch, Box{19, 15, 30, 20, 8});
  for (const double x : {12.0, 19.0, 26.0}) sketch.Draw(Disc{x, 15, 2}, kInk);
}

// An hourglass: a padlock would seem to lock what lies under it.
void Wait(Sketch& sketch) {
  Outlined(sketch, Polygon{{{9, 6}, {27, 6}, {19.5, 18}, {27, 30}, {9, 30}, {16.5, 18}}});
  sketch.Draw(Polygon{{{12.5, 10}, {23.5, 10}, {18, 18}}}, kBrass);
  sketch.Draw(Polygon{{{11.5, 29}, {18, 23}, {24.5, 29}}}, kBrass);
  for (const double y : {5.0, 31.0}) Outlined(sketch, Stroke{8, y, 28, y, 3.5}, kBrass);
}

struct Design {
  Name ending;  // of the file's name
  Point tip;
  void (*draw)(Sketch&);
};
constexpr std::array<Design, 13> kDesigns = {{{"_loupe", {16, 16}, Loupe},
                                              {"_get", {16, 8}, Take},
                                              {"_get_w", {16, 8}, Take},
                                              {"_hand", {12, 4}, Pointing},
                                              {"_hand_w", {12, 4}, Pointing},
                                              {"_finger", {12, 4}, Pointing},
                                              {"_use", {16, 12}, Use},
                                              {"_up", {20, 6}, Up},
                                              {"_down", {20, 34}, Down},
                                              {"_left", {6, 20}, Left},
                                              {"_right", {34, 20}, Right},
                                              {"_dialog", {8, 32}, Talk},
                                              {"_lock", {18, 18}, Wait}}};

}  // namespace

Pointer DrawPointer(const std::string& image, double pixels_a_unit) {
  Design design = {"", {3, 3}, Arrow};
  for (const Design& one : kDesigns)
    if (image.ends_with(one.ending)) design = one;
  Sketch sketch(kSize, kSize, pixels_a_unit);
  design.draw(sketch);
  return {sketch.Take(), {design.tip.x * pixels_a_unit, design.tip.y * pixels_a_unit}};
}

}  // namespace platform::window
