#include "platform/window/things.h"

#include <sstream>

namespace platform::window {
namespace {

constexpr double kSheet = 100;
constexpr double kContour = 2.4;  // on the sheet
constexpr double kWidestContour = 2.5;

const std::map<std::string, Color> kColors = {
    {"black", {0.13, 0.13, 0.17}},  {"iron", {0.36, 0.39, 0.45}},   {"steel", {0.68, 0.72, 0.78}},
    {"white", {0.94, 0.94, 0.93}},  {"paper", {0.92, 0.86, 0.72}},  {"gold", {0.89, 0.70, 0.32}},
    {"wood", {0.58, 0.40, 0.25}},   {"brown", {0.30, 0.19, 0.14}},  {"leather", {0.45, 0.28, 0.20}},
    {"stone", {0.56, 0.57, 0.60}},  {"red", {0.74, 0.27, 0.25}},    {"orange", {0.95, 0.58, 0.22}},
    {"yellow", {0.98, 0.85, 0.45}}, {"green", {0.38, 0.58, 0.37}},  {"teal", {0.24, 0.56, 0.58}},
    {"blue", {0.31, 0.48, 0.70}},   {"purple", {0.53, 0.38, 0.62}}, {"ice", {0.70, 0.86, 0.94}},
    {"skin", {0.84, 0.68, 0.55}}};

// The sheet's way onto the sketch.
struct Sheet {
  Point operator()(double x, double y) const { return {left + x * unit, top + y * unit}; }
  double left, top, unit;
};

struct Oval {
  double operator()(Point p) const {
    return (Length((p.x - x) / half_w, (p.y - y) / half_h) - 1) * std::min(half_w, half_h);
  }
  Rect Area() const { return {x - half_w, y - half_h, 2 * half_w, 2 * half_h}; }
  double x, y, half_w, half_h;
};

// Strokes that hang together.
struct Line {
  double operator()(Point p) const {
    double nearest = 1e9;
    for (size_t i = 1; i < corners.size(); ++i)
      nearest = std::min(nearest, Stroke{corners[i - 1].x, corners[i - 1].y, corners[i].x,
                                         corners[i].y, width}(p));
    return nearest;
  }
  Rect Area() const {
    const Rect inner = Polygon{corners}.Area();
    return {inner.x - width / 2, inner.y - width / 2, inner.w + width, inner.h + width};
  }
  std::vector<Point> corners;
  double width;
};

template <class Shape>
struct Grown {
  double operator()(Point p) const { return shape(p) - by; }
  Rect Area() const {
    const Rect inner = shape.Area();
    return {inner.x - by, inner.y - by, inner.w + 2 * by, inner.h + 2 * by};
  }
  Shape shape;
  double by;
};

class Pencil {
 public:
  enum Pass { Measure, Contour, Fill };

  Pencil(Sketch& sketch, const Sheet& sheet, Pass pass)
      : sketch_(sketch), sheet_(sheet), pass_(pass) {}

  bool Follow(const std::string& description) {
    bool all = true;
    std::istringstream marks(description);
    for (std::string mark; std::getline(marks, mark, ',');) {
      std::istringstream words(mark);
      std::string word;
      words >> word;
      if (const auto color = kColors.find(word); color != kColors.end()) {
        color_ = color->second;
        words >> word;
      }
      std::vector<double> n;
      for (double number; words >> number;) n.push_back(number);
      all = words.eof() && Mark(word, n) && all;
    }
    return all;
  }

  // What the shapes cover together, once they have been measured.
  Rect Area() const { return {left_, top_, right_ - left_, bottom_ - top_}; }

 private:
  bool Mark(const std::string& shape, const std::vector<double>& n) {
    const double unit = sheet_.unit;
    if (shape == "disc" && n.size() == 3) {
      const Point at = sheet_(n[0], n[1]);
      Draw(Disc{at.x, at.y, n[2] * unit});
    } else if (shape == "ring" && n.size() == 4) {
      const Point at = sheet_(n[0], n[1]);
      Draw(Rim{Disc{at.x, at.y, n[2] * unit}, n[3] * unit});
    } else if (shape == "oval" && n.size() == 4) {
      const Point at = sheet_(n[0], n[1]);
      Draw(Oval{at.x, at.y, n[2] * unit, n[3] * unit});
    } else if (shape == "box" && (n.size() == 4 || n.size() == 5)) {
      const Point at = sheet_(n[0] + n[2] / 2, n[1] + n[3] / 2);
      Draw(Box{at.x, at.y, n[2] * unit, n[3] * unit, n.size() == 5 ? n[4] * unit : 0});
    } else if (shape == "line" && n.size() >= 5 && n.size() % 2 == 1) {
      Draw(Line{Points(n), n.back() * unit});
    } else if (shape == "area" && n.size() >= 6 && n.size() % 2 == 0) {
      Draw(Polygon{Points(n)});
    } else {
      return false;
    }
    return true;
  }

  std::vector<Point> Points(const std::vector<double>& n) const {
    std::vector<Point> points;
    for (size_t i = 0; i + 1 < n.size(); i += 2) points.push_back(sheet_(n[i], n[i + 1]));
    return points;
  }

  // Lighter above than below.
  template <class Shape>
  void Draw(const Shape& shape) {
    const Rect area = shape.Area();
    if (pass_ == Measure) {
      left_ = std::min(left_, area.x), right_ = std::max(right_, area.x + area.w);
      top_ = std::min(top_, area.y), bottom_ = std::max(bottom_, area.y + area.h);
      return;
    }
    if (pass_ == Contour)
      return sketch_.Draw(Grown<Shape>{shape, std::min(kContour * sheet_.unit, kWidestContour)},
                          Color{0.06, 0.06, 0.1, 0.8});
    sketch_.Draw(shape, [&](Point p) {
      const double depth = std::clamp((p.y - area.y) / std::max(area.h, 1e-9), 0.0, 1.0);
      return Mix(Mix(color_, {1, 1, 1}, 0.2), Mix(color_, {0, 0, 0}, 0.2), depth);
    });
  }

  Sketch& sketch_;
  const Sheet sheet_;
  const Pass pass_;
  double left_ = 0, top_ = 0, right_ = kSheet, bottom_ = kSheet;
  Color color_ = kColors.at("steel");
};

}  // namespace

bool DrawThing(Sketch& sketch, const std::string& description, Point middle, double size) {
  const Sheet sheet = {middle.x - size / 2, middle.y - size / 2, size / kSheet};
  Pencil(sketch, sheet, Pencil::Contour).Follow(description);
  return Pencil(sketch, sheet, Pencil::Fill).Follow(description);
}

bool DrawWholeThing(Sketch& sketch, const std::string& description, Point middle, double size) {
  Pencil pencil(sketch, {0, 0, 1}, Pencil::Measure);
  pencil.Follow(description);
  const Rect area = pencil.Area();
  const double part = kSheet / std::max(area.w, area.h), unit = part * size / kSheet;
  const Point off = {area.x + area.w / 2 - kSheet / 2, area.y + area.h / 2 - kSheet / 2};
  return DrawThing(sketch, description, {middle.x - off.x * unit, middle.y - off.y * unit},
                   size * part);
}

}  // namespace platform::window
