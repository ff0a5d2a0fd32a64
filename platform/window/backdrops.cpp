#include <array>

#include "platform/window/fonts.h"
#include "platform/window/shapes.h"
#include "platform/window/stand_ins.h"

// Rooms without a painting: a few quiet silhouettes in one range of colours, both chosen by the
// room's name, so that a player knows the place again. "zz_chest rm_hall" is the chest in the hall,
// and has the colours of the hall.
namespace platform::window {
namespace {

struct Scheme {
  Color deep, haze, lamp;
};
constexpr Scheme kNight = {{0.09, 0.13, 0.23}, {0.30, 0.39, 0.52}, {0.95, 0.88, 0.68}};
constexpr Scheme kDusk = {{0.14, 0.11, 0.20}, {0.43, 0.34, 0.47}, {0.98, 0.78, 0.62}};
constexpr Scheme kTeal = {{0.07, 0.15, 0.17}, {0.28, 0.44, 0.45}, {0.92, 0.92, 0.72}};
constexpr Scheme kAmber = {{0.17, 0.12, 0.10}, {0.49, 0.39, 0.30}, {1.00, 0.82, 0.52}};
constexpr Scheme kMoss = {{0.10, 0.15, 0.12}, {0.36, 0.44, 0.34}, {0.96, 0.90, 0.62}};
constexpr Scheme kStone = {{0.13, 0.13, 0.17}, {0.40, 0.40, 0.45}, {0.92, 0.88, 0.78}};
constexpr Scheme kFrost = {{0.09, 0.15, 0.24}, {0.46, 0.57, 0.66}, {0.90, 0.96, 1.00}};

class Backdrop {
 public:
  Backdrop(Sketch& sketch, const std::string& name) : sketch_(sketch), seed_(NumberOf(name)) {}

  void Paint(const std::string& name) {
    const double height = sketch_.height();
    const auto place = std::ranges::find_if(
        kPlaces, [&](const Place& one) { return name.find(one.word) != std::string::npos; });
    const Motif& motif = place == kPlaces.end() ? kChamber : place->motif;
    const unsigned room = NumberOf(name.substr(name.rfind(' ') + 1));
    colors_ = motif.schemes[(room >> 8) % motif.schemes.size()];
    Cover([&](Point p) { return Mix(colors_.deep, colors_.haze, 0.25 + 0.6 * p.y / height); });
    (this->*motif.paint)();
    // Darker towards the corners, which keeps the eye on what can be done.
    const double width = sketch_.width();
    Cover([&](Point p) {
      const double x = p.x / width - 0.5, y = p.y / height - 0.5;
      return Color{0.02, 0.02, 0.05, std::clamp((x * x + y * y) * 2.25 - 0.25, 0.0, 0.6)};
    });
  }

 private:
  struct Motif {
    void (Backdrop::*paint)();
    std::array<Scheme, 3> schemes;
  };
  struct Place {
    const char* word;
    const Motif& motif;
  };
  static const Motif kChamber, kHall, kTowers, kHills, kSea, kCave, kPeaks, kBoards, kWilds;
  static const std::vector<Place> kPlaces;

  struct Everything {
    double operator()(Point) const { return -1e6; }
    Rect Area() const { return {0, 0, 1e6, 1e6}; }
  };
  template <class Paint>
  void Cover(const Paint& color) {
    sketch_.Draw(Everything{}, color);
  }

  double Chance() {
    seed_ = seed_ * 1664525u + 1013904223u;
    return (seed_ >> 8) / double(1 << 24);
  }

  Color Far(double nearness) const { return Mix(colors_.haze, colors_.deep, nearness); }

  // Everything below a skyline, whose height is known for each column of pixels.
  struct Ground {
    double At(double x) const {
      return heights[std::min(size_t(std::max(x, 0.0) * unit), heights.size() - 1)];
    }
    double operator()(Point p) const { return (At(p.x) - p.y) * 0.8; }
    Rect Area() const { return area; }
    Rect area;
    double unit;
    std::vector<double> heights;
  };
  template <class Line>
  void Fill(const Line& line, const Color& color) {
    const double w = sketch_.width(), h = sketch_.height(), unit = sketch_.unit();
    Ground ground = {{0, 0, w, h}, unit, {}};
    for (double x = 0; x <= w; x += 1 / unit) ground.heights.push_back(line(x));
    sketch_.Draw(ground, [&](Point p) {
      return Mix(color, colors_.haze, 0.25 * std::max(0.0, p.y - ground.At(p.x)) / h);
    });
  }

  void Lamp(double x, double y, double radius) {
    Color light = colors_.lamp;
    light.a = 0.28;
    sketch_.Draw(Disc{x, y, radius}, light, radius * 2);
    light.a = 0.85;
    sketch_.Draw(Disc{x, y, radius * 0.3}, light, 2);
  }

  void Waves(double base, double height, double nearness) {
    const double shift = Chance() * 900, h = sketch_.height();
    Fill(
        [=](double x) {
          const double t = (x + shift) / h;
          return h * (base - height * (std::sin(t * 3.1) + 0.5 * std::sin(t * 7.3 + 1)));
        },
        Far(nearness));
  }

  void Hills() {
    const double w = sketch_.width(), h = sketch_.height();
    Lamp(w * (0.25 + Chance() * 0.5), h * 0.2, h * 0.13);
    Waves(0.55, 0.05, 0.25);
    Waves(0.68, 0.05, 0.5);
    for (double x = h * 0.05; x < w; x += h * (0.08 + 0.14 * Chance())) {
      const double tall = h * (0.1 + 0.12 * Chance()), foot = h * 0.78;
      for (const double part : {0.0, 0.28, 0.56})
        sketch_.Draw(Fir{x, foot - tall * part, tall * (0.5 - part * 0.4), tall * 0.46}, Far(0.66));
    }
    Waves(0.8, 0.02, 0.8);
  }

  struct Fir {
    double operator()(Point p) const {
      return std::max(p.y - y, (std::abs(p.x - x) * height / half - (p.y - y + height)) * 0.5);
    }
    Rect Area() const { return {x - half, y - height, 2 * half, height}; }
    double x, y, half, height;
  };

  void Peaks() {
    const double w = sketch_.width(), h = sketch_.height();
    Lamp(w * (0.3 + Chance() * 0.4), h * 0.18, h * 0.11);
    for (const double row : {0.0, 1.0, 2.0}) {
      std::vector<Point> tips;
      for (double x = -h * 0.1; x < w + h * 0.2; x += h * (0.13 + 0.2 * Chance()))
        tips.push_back({x, h * (0.36 + row * 0.17 + 0.16 * Chance())});
      Fill(
          [&](double x) {
            double top = h * (0.66 + row * 0.14);
            for (const Point tip : tips)
              top = std::min(top, tip.y + std::abs(x - tip.x) * (x < tip.x ? 0.9 : 0.62));
            return top;
          },
          Far(0.12 + row * 0.26));
    }
    Waves(0.73, 0.03, -0.1);  // snow
  }

  void Sea() {
    const double w = sketch_.width(), h = sketch_.height(), moon = w * (0.3 + Chance() * 0.4);
    Lamp(moon, h * 0.24, h * 0.13);
    Water(moon);
  }

  // A lake under the ground: teeth of rock hang over it.
  void Cave() {
    const double w = sketch_.width(), h = sketch_.height();
    std::vector<Point> tips;
    for (double x = 0; x < w + h * 0.1; x += h * (0.06 + 0.1 * Chance()))
      tips.push_back({x, h * (0.12 + 0.2 * Chance())});
    Cover(Far(0.85));
    Fill(
        [&](double x) {
          double rock = h * 0.08;
          for (const Point tip : tips) rock = std::max(rock, tip.y - std::abs(x - tip.x) * 4);
          return rock;
        },
        Far(0.35));
    Water(w / 2);
  }

  void Water(double moon) {
    const double w = sketch_.width(), h = sketch_.height();
    Fill([=](double) { return h * 0.6; }, Far(0.55));
    for (int i = 0; i < 46; ++i) {
      const double depth = Chance(), y = h * (0.61 + 0.38 * depth);
      const double x = i % 3 ? Chance() * w : moon + (Chance() - 0.5) * h * 0.3 * (0.4 + depth);
      const double half = h * (0.015 + 0.06 * depth);
      Color light = i % 3 ? colors_.haze : colors_.lamp;
      light.a = 0.3;
      sketch_.Draw(Stroke{x - half, y, x + half, y, 1.5 + 1.5 * depth}, light);
    }
  }

  void Towers() {
    const double w = sketch_.width(), h = sketch_.height();
    Lamp(w * (0.25 + Chance() * 0.5), h * 0.2, h * 0.12);
    Waves(0.7, 0.03, 0.3);
    for (double x = h * 0.1; x < w; x += h * (0.14 + 0.16 * Chance())) {
      const double wide = h * (0.08 + 0.07 * Chance()), top = h * (0.34 + 0.26 * Chance());
      const Color stone = Far(0.55 + 0.1 * Chance());
      sketch_.Draw(Box{x, (top + h) / 2, wide, h - top}, stone);
      for (const double tooth : {-0.44, 0.0, 0.44})
        sketch_.Draw(Box{x + wide * tooth, top - h * 0.008, wide * 0.26, h * 0.03}, stone);
      Color light = colors_.lamp;
      light.a = 0.45;
      sketch_.Draw(Arch{x, top + h * 0.08, h * 0.016, h * 0.04}, light);
    }
    Waves(0.84, 0.015, 0.82);
  }

  void Floor(double line) {
    const double w = sketch_.width(), h = sketch_.height();
    Fill([=](double) { return h * line; }, Far(0.72));
    Color seam = colors_.haze;
    seam.a = 0.18;
    for (double i = -9; i <= 9; ++i)
      sketch_.Draw(Stroke{w / 2 + i * h * 0.1, h * line, w / 2 + i * h * 0.24, h, 1.5}, seam);
  }

  void Hall() {
    const double w = sketch_.width(), h = sketch_.height(), step = h * 0.36;
    Color light = colors_.lamp;
    for (double x = w / 2 - 2 * step; x < w + step; x += step) {
      light.a = 0.13;
      sketch_.Draw(Arch{x, h * 0.42, step * 0.5, h * 0.52}, light, 3);
      light.a = 0.1;
      sketch_.Draw(Arch{x, h * 0.43, step * 0.4, h * 0.46}, light, 12);
    }
    Floor(0.78);
    for (double x = w / 2 - 2.5 * step; x < w + step; x += step) {
      sketch_.Draw(Box{x, h * 0.42, h * 0.055, h * 0.84}, Far(0.52));
      sketch_.Draw(Box{x - h * 0.014, h * 0.42, h * 0.01, h * 0.84}, Far(0.4));
      sketch_.Draw(Box{x, h * 0.83, h * 0.085, h * 0.035, 3}, Far(0.45));
      sketch_.Draw(Box{x, h * 0.035, h * 0.085, h * 0.035, 3}, Far(0.45));
    }
  }

  // Panelled walls, shelves and a window.
  void Chamber() {
    const double w = sketch_.width(), h = sketch_.height(), window = w * (0.36 + 0.28 * Chance());
    Color light = colors_.lamp;
    light.a = 0.22;
    sketch_.Draw(Box{window, h * 0.33, h * 0.34, h * 0.4, 4}, light, 40);
    light.a = 0.3;
    for (const double side : {-1.0, 1.0})
      for (const double row : {-1.0, 1.0})
        sketch_.Draw(
            Box{window + side * h * 0.068, h * 0.33 + row * h * 0.083, h * 0.125, h * 0.155, 2},
            light);
    for (const double side : {-1.0, 1.0}) {
      const double x = w / 2 + side * h * 0.52;
      if (std::abs(x - window) < h * 0.34) continue;
      sketch_.Draw(Box{x, h * 0.45, h * 0.34, h * 0.66, 4}, Far(0.62));
      for (double shelf = 0; shelf < 4; ++shelf) {
        const double foot = h * (0.28 + 0.155 * shelf);
        sketch_.Draw(Box{x, foot - h * 0.062, h * 0.31, h * 0.125}, Far(0.85));
        for (double book = x - h * 0.14; book < x + h * 0.13; book += h * 0.017) {
          const double tall = h * (0.065 + 0.035 * Chance());
          if (Chance() < 0.82)
            sketch_.Draw(Box{book, foot - tall / 2, h * 0.014, tall, 1}, Far(0.2 + 0.5 * Chance()));
        }
      }
    }
    Floor(0.8);
    sketch_.Draw(Box{w / 2, h * 0.79, w + 4, h * 0.02}, Far(0.5));
  }

  // The inside of something wooden: upright boards, and a round window high up.
  void Boards() {
    const double w = sketch_.width(), h = sketch_.height();
    for (double x = 0, wide = 0; x < w; x += wide) {
      wide = h * (0.08 + 0.05 * Chance());
      sketch_.Draw(Box{x + wide / 2, h * 0.42, wide - 3, h * 0.86, 2}, Far(0.35 + 0.25 * Chance()));
      for (const double nail : {0.07, 0.72})
        sketch_.Draw(Disc{x + wide / 2, h * nail, h * 0.005}, Far(0.85));
    }
    Lamp(w * (0.35 + Chance() * 0.3), h * 0.2, h * 0.13);
    Floor(0.8);
  }

  Sketch& sketch_;
  unsigned seed_;
  Scheme colors_;
};

const Backdrop::Motif Backdrop::kChamber = {&Backdrop::Chamber, {kAmber, kNight, kTeal}};
const Backdrop::Motif Backdrop::kBoards = {&Backdrop::Boards, {kAmber, kMoss, kAmber}};
const Backdrop::Motif Backdrop::kHall = {&Backdrop::Hall, {kAmber, kDusk, kStone}};
const Backdrop::Motif Backdrop::kTowers = {&Backdrop::Towers, {kDusk, kNight, kStone}};
const Backdrop::Motif Backdrop::kHills = {&Backdrop::Hills, {kMoss, kTeal, kDusk}};
const Backdrop::Motif Backdrop::kWilds = {&Backdrop::Hills, {kTeal, kTeal, kTeal}};
const Backdrop::Motif Backdrop::kSea = {&Backdrop::Sea, {kNight, kTeal, kDusk}};
const Backdrop::Motif Backdrop::kCave = {&Backdrop::Cave, {kNight, kTeal, kNight}};
const Backdrop::Motif Backdrop::kPeaks = {&Backdrop::Peaks, {kFrost, kFrost, kNight}};

// By a part of their names. The first that fits counts.
const std::vector<Backdrop::Place> Backdrop::kPlaces = {
    {"groundlake", kCave},    {"cruise", kSea},      {"office", kChamber},
    {"family", kChamber},     {"drowned", kSea},     {"intotem", kBoards},
    {"ancientcem", kWilds},   {"frozen", kPeaks},    {"fighttheknight", kHall},
    {"flashback", kSea},      {"bomb_out", kSea},    {"iceberg", kPeaks},
    {"intreehouse", kBoards}, {"snow", kPeaks},      {"island", kSea},
    {"accom", kHall},         {"deck", kSea},        {"ship", kSea},
    {"boat", kSea},           {"lake", kSea},        {"quay", kSea},
    {"menu", kSea},           {"viking", kPeaks},    {"cemetery", kHills},
    {"garden", kHills},       {"green", kHills},     {"sanctuary", kHall},
    {"tree", kHills},         {"water", kHills},     {"mansion", kTowers},
    {"castle", kTowers},      {"tower", kTowers},    {"ballroom", kHall},
    {"throne", kHall},        {"onmonument", kCave}, {"tomb", kHall},
    {"searchlights", kHills}, {"shooting", kSea},    {"intro", kSea}};

}  // namespace

Picture DrawBackdrop(const std::string& name, Point size, double pixels_a_unit) {
  Sketch sketch(size.x, size.y, pixels_a_unit);
  Backdrop(sketch, name).Paint(name);
  return sketch.Take();
}

}  // namespace platform::window
