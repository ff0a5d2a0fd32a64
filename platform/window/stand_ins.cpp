#include "platform/window/stand_ins.h"

#include <array>
#include <sstream>

#include "platform/window/fonts.h"
#include "platform/window/things.h"

namespace platform::window {
namespace {

constexpr Color kLight = {0.96, 0.93, 0.85};
constexpr Color kDark = {0.08, 0.09, 0.13};
constexpr Color kGold = {0.87, 0.72, 0.42};

// Of one brightness, so that none calls louder than the others.
constexpr std::array<Color, 8> kPlates = {{{0.36, 0.45, 0.56},
                                           {0.40, 0.50, 0.42},
                                           {0.58, 0.42, 0.34},
                                           {0.55, 0.48, 0.34},
                                           {0.47, 0.39, 0.52},
                                           {0.32, 0.49, 0.51},
                                           {0.56, 0.39, 0.43},
                                           {0.44, 0.45, 0.50}}};

Color With(Color color, double opacity) {
  color.a = opacity;
  return color;
}

Color PlateColor(const std::string& subject) {
  return kPlates[(NumberOf(subject) >> 8) % kPlates.size()];
}

// Lighter above than below, as things are under a lamp.
auto Lit(const Color& color, double top, double height) {
  return [=](Point p) {
    const double depth = std::clamp((p.y - top) / height, 0.0, 1.0);
    return Mix(Mix(color, With(kLight, color.a), 0.16), Mix(color, With(kDark, color.a), 0.22),
               depth);
  };
}

double LongestWord(const std::string& caption, double size) {
  double longest = 0;
  std::istringstream words(caption);
  for (std::string word; words >> word;)
    longest = std::max(longest, TextSize(word, {.size = size}).x);
  return longest;
}

// The largest letters that fit; none where they would be too small to read.
void Write(Sketch& sketch, const std::string& caption, Point middle, Point room,
           double largest = 17) {
  constexpr double kSmallest = 8.5;  // in pixels
  constexpr double kWorthCutting = 60;
  for (double size = largest; size * sketch.unit() >= kSmallest; size -= 0.75) {
    const TextStyle style = {.size = size, .wrap = room.x, .outline = 0.8};
    const Point needed = TextSize(caption, style);
    if (needed.x > room.x + 0.5 || needed.y > room.y) continue;
    // A word is only cut in two when there is no other way.
    const bool last = (size - 0.75) * sketch.unit() < kSmallest && room.x >= kWorthCutting;
    if (LongestWord(caption, size) > room.x && !last) continue;
    sketch.Put(DrawText(caption, style, sketch.unit()), middle, kLight);
    return;
  }
}

constexpr double kBelow = 15;  // letters under a drawing

struct Work {
  Sketch& sketch;
  const std::string& subject;
  const std::string& caption;
  const std::string& drawing;
  double w, h;  // of the object itself
  double x, y;  // its middle
  double small() const { return std::min(w, h); }
  Work Inside(double across, double down) const {
    return {sketch, subject, caption, drawing, w - across, h - down, x, y};
  }
};

// How much of the height a name at the lower edge takes.
double NameHeight(const Work& at, double width, double most) {
  if (at.caption.empty()) return 0;
  return std::min(TextSize(at.caption, {.size = kBelow, .wrap = width}).y, most);
}
// Below a drawing.
double Band(const Work& at, double width) {
  return at.drawing.empty() ? 0 : NameHeight(at, width, at.h * 0.4);
}

void WriteBelow(const Work& at, double band) {
  Write(at.sketch, at.caption, {at.x, at.y + (at.h - band) / 2}, {at.w, band + 1}, kBelow);
}

// The thing itself, over its name. Where only one of them has room, it is the name.
void Show(const Work& at) {
  constexpr double kLeast = 26;
  const double band = Band(at, at.w), size = std::min(at.w, at.h - band);
  if (at.drawing.empty() || size < kLeast)
    return Write(at.sketch, at.caption, {at.x, at.y}, {at.w, at.h});
  DrawThing(at.sketch, at.drawing, {at.x, at.y - band / 2}, size);
  WriteBelow(at, band);
}

void Plate(const Work& at) {
  if (!at.drawing.empty()) return Show(at);
  const double round = std::min(10.0, at.small() / 5);
  const Box box = {at.x, at.y, at.w - 2, at.h - 2, round};
  at.sketch.Draw(Box{at.x, at.y + 2, at.w, at.h, round}, With(kDark, 0.45), 6);
  at.sketch.Draw(box, Lit(PlateColor(at.subject), at.y - at.h / 2, at.h));
  at.sketch.Draw(Rim{box, 1.2}, With(kLight, 0.35));
  Write(at.sketch, at.caption, {at.x, at.y}, {at.w - 8, at.h - 6});
}

// On a disc, as in the bar; with its name below it.
void Item(const Work& at) {
  const double band = Band(at, at.w);
  const double radius = (at.small() - band) / 2 - 1, y = at.y - band / 2;
  const Disc disc = {at.x, y, radius};
  at.sketch.Draw(Disc{at.x, y + 2, radius + 1}, With(kDark, 0.5), 6);
  at.sketch.Draw(disc, Lit(PlateColor(at.subject), y - radius, 2 * radius));
  at.sketch.Draw(Disc{at.x - radius * 0.3, y - radius * 0.42, radius * 0.34}, With(kLight, 0.2),
                 radius * 0.6);
  at.sketch.Draw(Rim{disc, 2}, With(kGold, 0.9));
  if (!at.drawing.empty()) DrawThing(at.sketch, at.drawing, {at.x, y}, radius * 1.36);
  if (band > 0)
    WriteBelow(at, band);
  else
    Write(at.sketch, at.caption, {at.x, y}, {radius * 1.72, radius * 1.1});
}

// A sheet of paper and what is written on it.
void Page(const Work& at) {
  const Box sheet = {at.x, at.y, at.w - 2, at.h - 2, 3};
  at.sketch.Draw(Box{at.x, at.y + 3, at.w, at.h, 3}, With(kDark, 0.5), 8);
  at.sketch.Draw(sheet, Lit({0.90, 0.85, 0.72}, at.y - at.h / 2, at.h));
  at.sketch.Draw(Rim{sheet, 1.2}, With(kDark, 0.5));
  const TextStyle ink = {.size = 24, .wrap = at.w * 0.78};
  at.sketch.Put(DrawText(at.caption, ink, at.sketch.unit()), {at.x, at.y}, kDark);
}

void Portrait(const Work& at) {
  constexpr double kSmall = 60, kLarge = 200;  // there the name stands beside it, or nowhere
  const double top = at.y - at.h / 2, bottom = at.y + at.h / 2, size = at.small();
  const bool named = size > kSmall && size < kLarge && !at.caption.empty();
  const Box frame = {at.x, at.y, at.w - 2, at.h - 2, std::min(10.0, size / 6)};
  at.sketch.Draw(Box{at.x, at.y + 2, at.w, at.h, frame.round}, With(kDark, 0.45), 6);
  at.sketch.Draw(frame, Lit({0.20, 0.22, 0.29}, top, at.h));
  if (at.drawing.empty()) {
    const double neck = bottom - size * 0.42;
    const Color coat = Mix(PlateColor(at.caption), kDark, 0.25);
    at.sketch.Draw(Arch{at.x, bottom - size * 0.21, size * 0.72, size * 0.42},
                   Lit(coat, neck, size * 0.42));
    at.sketch.Draw(Disc{at.x, neck - size * 0.12, size * 0.2}, Lit({0.80, 0.66, 0.54}, top, at.h));
  } else {
    const double name = named ? size * 0.2 : 0;
    DrawThing(at.sketch, at.drawing, {at.x, bottom - name - size * 0.46}, size * 0.9 - name);
  }
  at.sketch.Draw(Rim{frame, 1.2}, With(kGold, 0.6));
  if (named)
    Write(at.sketch, at.caption, {at.x, bottom - size * 0.14}, {at.w - 8, size * 0.26}, 22);
}

void Door(const Work& at) {
  const double height = at.h - 2, width = std::min(at.w - 2, height * 0.82);
  const Arch frame = {at.x, at.y, width, height};
  const Arch leaf = {at.x, at.y + 2.5, width - 10, height - 5};
  at.sketch.Draw(Arch{at.x, at.y + 2, width + 2, height}, With(kDark, 0.5), 6);
  at.sketch.Draw(frame, Lit({0.62, 0.53, 0.38}, at.y - height / 2, height));
  at.sketch.Draw(leaf, Lit({0.20, 0.19, 0.24}, at.y - height / 2, height));
  at.sketch.Draw(Disc{at.x + width * 0.3, at.y + height * 0.34, 2.6}, kGold);
  Write(at.sketch, at.caption, {at.x, at.y}, {width - 14, height * 0.6}, 15);
}

// What can be looked at more closely, under a magnifying glass.
void Lens(const Work& at) {
  const double band = Band(at, at.w);
  const double radius = (at.small() - band) * 0.45;
  const double x = at.x, y = at.y - band / 2 - radius * 0.1;
  const double edge = radius * 0.72;
  at.sketch.Draw(Stroke{x + edge, y + edge, x + edge * 1.5, y + edge * 1.5, 7},
                 Color{0.55, 0.42, 0.28});
  at.sketch.Draw(Disc{x, y + 1, radius + 1}, With(kDark, 0.45), 5);
  at.sketch.Draw(Disc{x, y, radius}, Lit({0.30, 0.42, 0.50, 0.92}, y - radius, 2 * radius));
  if (!at.drawing.empty()) DrawWholeThing(at.sketch, at.drawing, {x, y}, radius * 1.3);
  at.sketch.Draw(Rim{Disc{x, y, radius}, 3}, Color{0.78, 0.70, 0.52});
  if (band > 0)
    WriteBelow(at, band);
  else
    Write(at.sketch, at.caption, {x, y}, {radius * 1.66, radius * 1.1}, 15);
}

// Four corners, as around something to look at more closely.
void Place(const Work& at) {
  const double w = at.w / 2 - 3, h = at.h / 2 - 3, arm = at.small() * 0.2;
  if (!at.drawing.empty())
    at.sketch.Draw(Box{at.x, at.y, at.w - 4, at.h - 4, 8}, With(kDark, 0.34), 3);
  for (const double side : {-1.0, 1.0}) {
    for (const double end : {-1.0, 1.0}) {
      const double x = at.x + side * w, y = at.y + end * h;
      at.sketch.Draw(Stroke{x, y, x - side * arm, y, 2}, With(kGold, 0.95));
      at.sketch.Draw(Stroke{x, y, x, y - end * arm, 2}, With(kGold, 0.95));
    }
  }
  // Without a drawing of its own, the place frames what the scene has there already.
  const Work inside = at.Inside(10, 10);
  const double band =
      at.drawing.empty() ? NameHeight(inside, inside.w, inside.h) : Band(inside, inside.w);
  if (band > 0)
    at.sketch.Draw(Box{at.x, at.y + (inside.h - band) / 2, inside.w, band, 4}, With(kDark, 0.4), 2);
  at.drawing.empty() ? WriteBelow(inside, band) : Show(inside);
}

// A film that fills the screen: a still between two black bars, with room for the story below.
void Still(const Work& at) {
  constexpr double kBar = 116;
  at.sketch.Put(DrawBackdrop(at.subject, {at.w, at.h}, at.sketch.unit()), {at.x, at.y});
  for (const double side : {-1.0, 1.0})
    at.sketch.Draw(Box{at.x, at.y + side * (at.h - kBar) / 2, at.w, kBar}, Color{0, 0, 0});
  if (at.drawing.empty())
    Write(at.sketch, at.caption, {at.x, at.y}, {at.w * 0.6, at.h * 0.3}, 34);
  else
    DrawThing(at.sketch, at.drawing, {at.x, at.y}, at.h * 0.42);
}

// Light falls on it.
void Shine(const Work& at) {
  at.sketch.Draw(Disc{at.x, at.y, at.small() * 0.25}, Color{1, 0.86, 0.55, 0.5}, at.small() * 0.5);
}

// Something moves. What it is lights up, or its name runs as a film.
void Film(const Work& at) {
  if (at.w >= 1024) return Still(at);
  if (!at.drawing.empty()) {
    Shine(at);
    return Show(at.Inside(0, 18));
  }
  const Box box = {at.x, at.y, at.w - 2, at.h - 2, 4};
  at.sketch.Draw(box, With(Mix(PlateColor(at.subject), kDark, 0.45), 0.86));
  const double hole = std::clamp(at.small() / 14, 2.0, 7.0);
  for (double x = at.x - at.w / 2 + 2 * hole; x < at.x + at.w / 2 - hole; x += 2.4 * hole)
    for (const double side : {-1.0, 1.0})
      at.sketch.Draw(Box{x, at.y + side * (at.h / 2 - 1.4 * hole), hole, hole, hole / 4},
                     With(kLight, 0.35));
  at.sketch.Draw(Rim{box, 1}, With(kLight, 0.3));
  Write(at.sketch, at.caption, {at.x, at.y}, {at.w - 8, at.h - 5 * hole});
}

void Button(const Work& at) {
  const Box box = {at.x, at.y, at.w - 2, at.h - 2, std::min(9.0, at.small() / 3)};
  at.sketch.Draw(Box{at.x, at.y + 1.5, at.w, at.h, box.round}, With(kDark, 0.4), 5);
  at.sketch.Draw(box, Lit({0.23, 0.27, 0.34}, at.y - at.h / 2, at.h));
  at.sketch.Draw(Rim{box, 1.2}, With(kGold, 0.55));
  Show(at.Inside(8, 4));
}

void Field(const Work& at) {
  const Box box = {at.x, at.y, at.w, at.h, 5};
  at.sketch.Draw(box, Color{0.06, 0.07, 0.10, 0.9});
  at.sketch.Draw(Rim{box, 1}, With(kLight, 0.3));
}

void Panel(const Work& at) {
  const Box box = {at.x, at.y, at.w, at.h, std::min(14.0, at.small() / 4)};
  at.sketch.Draw(Box{at.x, at.y + 3, at.w, at.h, box.round}, With(kDark, 0.5), 8);
  at.sketch.Draw(box, Lit({0.12, 0.14, 0.20, 0.97}, at.y - at.h / 2, at.h));
  at.sketch.Draw(Rim{box, 1.5}, With(kGold, 0.7));
  if (at.small() > 80)
    at.sketch.Draw(Rim{Box{at.x, at.y, at.w - 12, at.h - 12, box.round - 5}, 1}, With(kGold, 0.25));
}

void Frame(const Work& at) {
  const Box box = {at.x, at.y, at.w, at.h, 14};
  at.sketch.Draw(Rim{box, 39}, Lit({0.12, 0.14, 0.20}, at.y - at.h / 2, at.h));
  at.sketch.Draw(Rim{box, 1.5}, With(kGold, 0.7));
}

void Arrow(const Work& at) {
  const double tip = at.y - at.h / 2 + 5, end = at.y + at.h / 2 - 5, side = at.w / 2 - 5;
  const auto draw = [&](double width, const Color& color) {
    at.sketch.Draw(Stroke{at.x, tip, at.x, end, width}, color);
    for (const double x : {at.x - side, at.x + side})
      at.sketch.Draw(Stroke{x, tip + side, at.x, tip, width}, color);
  };
  draw(at.small() / 4 + 4, With(kDark, 0.8));
  draw(at.small() / 4, Color{1, 0.82, 0.42});
}

void ItemView(const Work& at) {
  Panel(at);
  const double top = at.y - at.h / 2;
  at.sketch.Draw(Box{at.x, at.y, at.w - 24, at.h - 24, 8}, Lit({0.42, 0.35, 0.27}, top, at.h));
  Write(at.sketch, at.caption, {at.x, top + 32}, {at.w - 120, 34}, 24);
}

void Glow(const Work& at) {
  const Box box = {at.x, at.y, at.w, at.h, std::min(10.0, at.small() / 4)};
  at.sketch.Draw(Rim{box, 3}, Color{1, 0.85, 0.5, 0.55}, 10);
  at.sketch.Draw(Rim{box, 2}, Color{1, 0.9, 0.66, 0.9});
}

void Mark(const Work& at) {
  const Disc ring = {at.x, at.y, at.small() / 2 - 3};
  at.sketch.Draw(Rim{ring, 8}, With(kDark, 0.5), 4);
  at.sketch.Draw(Rim{ring, 5}, Color{1, 1, 1, 0.7}, 8);
  at.sketch.Draw(Rim{ring, 4}, Color{1, 1, 1});
}

// Under its name, quietly: the painting would say where we are.
void Room(const Work& at) {
  at.sketch.Put(DrawBackdrop(at.subject, {at.w, at.h}, at.sketch.unit()), {at.x, at.y});
  Write(at.sketch, at.caption, {at.x, at.y - at.h / 2 + 40}, {500, 40}, 26);
}

void View(const Work& at) {
  at.sketch.Draw(Box{at.x, at.y + 2, at.w, at.h, 4}, With(kDark, 0.5), 6);
  at.sketch.Put(DrawBackdrop(at.subject, {at.w, at.h}, at.sketch.unit()), {at.x, at.y});
  at.sketch.Draw(Rim{Box{at.x, at.y, at.w, at.h, 2}, 2}, With(kGold, 0.8));
}

void CloseUp(const Work& at) {
  const double top = at.y - at.h / 2;
  at.sketch.Draw(Box{at.x, at.y + 3, at.w, at.h, 6}, With(kDark, 0.6), 8);
  at.sketch.Put(DrawBackdrop(at.subject, {at.w, at.h}, at.sketch.unit()), {at.x, at.y});
  at.sketch.Draw(Rim{Box{at.x, at.y, at.w, at.h, 4}, 5}, Color{0.50, 0.41, 0.27});
  at.sketch.Draw(Rim{Box{at.x, at.y, at.w - 10, at.h - 10}, 1}, With(kGold, 0.6));
  Write(at.sketch, at.caption, {at.x, top + 30}, {at.w * 0.6, 36}, 24);
}

}  // namespace

void Sketch::Put(const Picture& picture, Point middle, const Color& tint) {
  const Transform place =
      Shifted(middle.x * unit_ - picture.width / 2.0, middle.y * unit_ - picture.height / 2.0);
  window::Draw(picture_, picture, place, {tint}, Clip::Of(picture_));
}

Picture DrawGlint(double pixels_a_unit) {
  Sketch sketch(40, 40, pixels_a_unit);
  sketch.Draw(Disc{20, 20, 4}, Color{1, 0.9, 0.6, 0.5}, 16);
  sketch.Draw(Glint{20, 20, 19}, Color{1, 0.97, 0.85});
  return sketch.Take();
}

unsigned NumberOf(const std::string& name) {
  unsigned number = 2166136261u;
  for (const char c : name) number = (number ^ static_cast<unsigned char>(c)) * 16777619u;
  return number;
}

double Margin(Shape shape) { return shape == Shape::Room || shape == Shape::Black ? 0 : 8; }

Picture DrawStandIn(const StandIn& of, double pixels_a_unit) {
  const double margin = Margin(of.shape), w = of.size.x, h = of.size.y;
  Sketch sketch(w + 2 * margin, h + 2 * margin, pixels_a_unit);
  static const std::map<Shape, void (*)(const Work&)> kDrawings = {
      {Shape::Room, Room},         {Shape::View, View},     {Shape::CloseUp, CloseUp},
      {Shape::ItemView, ItemView}, {Shape::Plate, Plate},   {Shape::Item, Item},
      {Shape::Door, Door},         {Shape::Lens, Lens},     {Shape::Place, Place},
      {Shape::Film, Film},         {Shape::Button, Button}, {Shape::Field, Field},
      {Shape::Panel, Panel},       {Shape::Glow, Glow},     {Shape::Portrait, Portrait},
      {Shape::Arrow, Arrow},       {Shape::Frame, Frame},   {Shape::Shine, Shine},
      {Shape::Mark, Mark},         {Shape::Page, Page}};
  const auto drawing = kDrawings.find(of.shape);
  if (drawing != kDrawings.end())
    drawing->second({sketch, of.subject, of.label.caption, of.label.drawing, w, h, w / 2 + margin,
                     h / 2 + margin});
  return sketch.Take();
}

}  // namespace platform::window
