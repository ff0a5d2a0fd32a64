#include "platform/window/painter.h"

#include <algorithm>
#include <cmath>
#include <ranges>

#include "platform/cursor.h"
#include "platform/device.h"
#include "platform/display.h"
#include "platform/engine.h"
#include "platform/input_events.h"
#include "platform/log.h"
#include "platform/modules.h"
#include "platform/pictures.h"
#include "platform/settings.h"
#include "platform/window/cursors.h"
#include "platform/window/fonts.h"

namespace platform::window {
namespace {

constexpr double kContour = 8;      // how far it reaches
constexpr double kPressed = 0.72;   // how bright a button is then
constexpr double kSmallest = 0.01;  // of what grows out of nothing there is nothing to see before

// A picture that stretches is another one for each size.
Art::Make Stretcher(const pictures::Source& source, Point size) {
  return [&source, size](Point scale) {
    Picture picture(std::max(int(std::lround(size.x * scale.x)), 1),
                    std::max(int(std::lround(size.y * scale.y)), 1));
    pictures::Stretch(source, scale, picture.width, picture.height, picture.pixels.data());
    return picture;
  };
}
Art::Make ContourDrawer(const pictures::Source& source, double unit) {
  return [draw = Drawer(source, 0), margin = int(std::lround(kContour * unit))](Point scale) {
    return Contour(draw(scale), margin);
  };
}

// What is much larger than the screen is drawn smaller, and enlarged.
Point Limited(Point scale, const Rect& area) {
  constexpr double kLargest = 2400;  // pixels
  return {std::min(scale.x, kLargest / area.w), std::min(scale.y, kLargest / area.h)};
}

// What lights up with the pointer on it.
bool IsContour(const scene::Node& node) {
  return node.traits.glows && !node.source && node.parent && node.parent->source;
}

bool IsHeldOver(const scene::Node& place) {
  const std::string item = input::Dragged();
  return !item.empty() && place.state.input && place.state.active &&
         scene::OriginOn(item, place.name);
}

// The front-most picture in the middle of a place that has none of its own.
const scene::Node* ThingIn(const scene::Node& place) {
  const Rect hit = scene::HitArea(place);
  const Point middle = {place.state.x + hit.x + hit.w / 2, place.state.y + hit.y + hit.h / 2};
  for (const scene::Node* const one : place.parent->children | std::views::reverse) {
    const scene::State& state = one->state;
    if (!one->source || one->source->within || !state.visible || state.alpha <= 0) continue;
    const Rect area = scene::PictureArea(*one);
    const double x = middle.x - state.x - area.x, y = middle.y - state.y - area.y;
    if (x >= 0 && x <= area.w && y >= 0 && y <= area.h) return one;
  }
  return nullptr;
}

// One of the sparks on what can be taken: four thin rays in a soft light.
Picture DrawGlint(double unit) {
  constexpr double kMiddle = 20;
  constexpr Color kRays = {1, 0.97, 0.85}, kLight = {1, 0.9, 0.6, 0.5};
  const int size = std::max(1, int(std::lround(2 * kMiddle * unit)));
  Picture glint(size, size);
  const auto add = [](Pixel& pixel, Color color, double cover) {
    cover = std::clamp(cover, 0.0, 1.0);
    color.a *= cover * cover * (3 - 2 * cover);
    pixel = Over(pixel, ToPixel(color));
  };
  for (int y = 0; y < size; ++y)
    for (int x = 0; x < size; ++x) {
      const double right = std::abs((x + 0.5) / unit - kMiddle);
      const double down = std::abs((y + 0.5) / unit - kMiddle);
      const double beside = (std::sqrt(right / 19) + std::sqrt(down / 19) - 1) * 19 / 2;
      add(glint.Row(y)[x], kLight, 0.75 - std::hypot(right, down) / 16);
      add(glint.Row(y)[x], kRays, 0.5 - beside * unit);
    }
  return glint;
}

// Black letters stand on something light, and a dark edge would only make them fat.
bool IsBlack(const scene::State& state) { return state.r + state.g + state.b == 0; }

}  // namespace

const Canvas& Painter::Paint(int width, int height) {
  art_.NextFrame({double(width), double(height)});
  unit_ = height / settings::kStageHeight;
  const double beside = (width / unit_ - settings::kNarrowStage) / 2;
  view_ = Scaled(unit_, unit_) * Shifted(beside, 0);
  for (const std::string& name : std::exchange(scene::Awaited(), {}))
    if (const scene::Node* const node = waits_ ? nullptr : scene::Find(name)) Prepare(*node);
  late_ = false;
  canvas_.Begin(width, height, settings::Get().gamma);
  Visit(scene::Root(), {view_, {}, canvas_.whole()});
  const bool covered = engine::SplashScreen() || engine::LoadingPicture();
  late_ = late_ && !covered;
  const double dark = covered ? 1 : Curtain();
  dark_ = late_ && dark >= 1;
  if (dark > 0)
    canvas_.Fill({0, 0, double(width), double(height)}, {}, {{0.03, 0.04, 0.07, dark}, false},
                 canvas_.whole());
  // Half a picture would be words without their window, or an open chest without its lid.
  if (late_ && !dark_)
    canvas_.Stay();
  else
    canvas_.Finish();
  return canvas_;
}

// It opens once all has been drawn that a level begins with.
double Painter::Curtain() const {
  constexpr double kFade = 0.4;
  struct Level {
    std::optional<engine::Time> opened;
  };
  if (waits_) return 0;
  Level& own = modules::State<Level>();
  if (!own.opened && late_) return 1;
  const engine::Time now = engine::Now();
  return std::max(0.0,
                  1 - engine::Seconds(now - own.opened.emplace(own.opened.value_or(now))) / kFade);
}

void Painter::Visit(const scene::Node& node, const Look& above) {
  const scene::State& state = node.state;
  const double size = std::min(std::abs(state.scale_x), std::abs(state.scale_y));
  if (!state.visible || state.alpha <= 0 || size < kSmallest) return;
  Look look = above;
  look.place = view_ * scene::ToStage(node);
  const bool as_one = state.alpha < 1 && !node.children.empty();
  Color& color = look.tint.color;
  color = {color.r * state.r, color.g * state.g, color.b * state.b,
           color.a * (as_one ? 1 : state.alpha)};
  if (state.clip) {
    look.clip = look.clip.And({state.clip_x, state.clip_y, state.clip_w, state.clip_h}, look.place);
    if (look.clip.Empty()) return;
  }
  look.tint.glows = state.blend == 2;
  if (node.source && node.source->button && input::IsPressed(node))
    color = {color.r * kPressed, color.g * kPressed, color.b * kPressed, color.a};

  if (as_one) canvas_.BeginLayer();
  auto child = node.children.begin();
  for (; child != node.children.end() && (*child)->state.z < 0; ++child) Visit(**child, look);
  DrawOwn(node, look);
  for (; child != node.children.end(); ++child) Visit(**child, look);
  const bool shines = node.kind != scene::Particles || state.playing;
  if (shines && state.active && !state.fx.empty()) DrawSparkles(node, look);
  if (as_one) canvas_.EndLayer(state.alpha);
}

const Drawing& Painter::Drawn(const std::string& key, const Rect& area, const Transform& place,
                              const Art::Make& make) {
  return art_.Get(key, ScaleOf(place, area), UsualScale(area), make);
}

const Drawing* Painter::Asked(const std::string& key, const Rect& area, const Transform& place,
                              const Art::Make& make, int number) {
  return art_.Ask(key, ScaleOf(place, area), UsualScale(area), make, number);
}

Point Painter::ScaleOf(const Transform& place, const Rect& area) {
  return Limited({std::hypot(place.xx, place.yx), std::hypot(place.xy, place.yy)}, area);
}
Point Painter::UsualScale(const Rect& area) const { return Limited({unit_, unit_}, area); }

// The margin is as wide on the screen whatever the scale.
void Painter::Lay(const Drawing& drawing, const Rect& area, double margin, const Look& look) {
  const Picture& picture = *drawing.picture;
  const double beside = margin * unit_ / drawing.scale.x, above = margin * unit_ / drawing.scale.y;
  canvas_.Draw(
      drawing.picture,
      look.place * Shifted(area.x - beside, area.y - above) *
          Scaled((area.w + 2 * beside) / picture.width, (area.h + 2 * above) / picture.height),
      look.tint, look.clip);
}

// Of all that hangs in an object.
void Painter::Prepare(const scene::Node& node) {
  const auto prepare = [&](const scene::Node& of, const std::string& what, const Art::Make& make) {
    art_.Prepare(of.state.res + what, UsualScale(scene::PictureArea(of)), make);
  };
  if (node.source && !node.source->within && !node.source->cut)
    prepare(node, "#0", Drawer(*node.source, 0));
  if (node.source && node.source->parts.size() > 1)
    if (const pictures::Source* const moving = pictures::Find(node.state.res + "_moves"))
      art_.Prepare(node.state.res + "_moves#0", UsualScale(moving->box), Drawer(*moving, 0));
  if (node.source && node.source->within)  // only its shape is asked for
    prepare(node, "#shape", [&source = *node.source](Point) {
      pictures::Shows(source, {});
      return Picture(1, 1);
    });
  if (IsContour(node))
    prepare(*node.parent, "#contour", ContourDrawer(*node.parent->source, unit_));
  for (const scene::Node* const child : node.children) Prepare(*child);
}

void Painter::DrawPicture(const scene::Node& node, const Rect& area, const Look& look) {
  const pictures::Source& source = *node.source;
  if (source.within) return;
  if (!source.cut) return DrawParts(node, area, look);
  const std::string key = node.state.res + '#' + Digits(area.w) + 'x' + Digits(area.h);
  const Drawing* const drawing = Asked(key, area, look.place, Stretcher(source, {area.w, area.h}));
  late_ = late_ || !drawing;
  if (drawing) Lay(*drawing, area, 0, look);
}

void Painter::DrawContour(const scene::Node& around, Look look) {
  const Rect area = scene::PictureArea(around);
  look.place = view_ * scene::ToStage(around);
  const Drawing* const contour =
      Asked(around.state.res + "#contour", area, look.place, ContourDrawer(*around.source, unit_));
  if (contour) Lay(*contour, area, kContour, look);
}

void Painter::DrawOwn(const scene::Node& node, const Look& look) {
  if (node.kind == scene::Text) return DrawText(node, look);
  if (node.kind == scene::Particles) return;
  const Rect area = node.kind == scene::Group ? scene::HitArea(node) : scene::PictureArea(node);
  if (area.w <= 0 || area.h <= 0) return;

  // A film that has not begun is a black picture at best.
  if (node.kind == scene::Video && !node.state.playing && scene::Progress(node) <= 0) return;
  if (node.source)
    DrawPicture(node, area, look);
  else if (node.traits.filled)
    FillArea(area, {1, 1, 1}, look);
  else if (IsContour(node))
    DrawContour(*node.parent, look);
  else if (engine::Options().developer && pictures::IsMissing(node))
    DrawName(node, area, look);
  if (node.traits.welcomes && IsHeldOver(node)) DrawWelcome(node, area, look);
  if (node.kind == scene::Field) DrawText(node, look);
}

// Where the item in the player's hand may belong, the thing itself lights up.
void Painter::DrawWelcome(const scene::Node& place, const Rect& area, const Look& look) {
  if (const scene::Node* const thing = place.source ? &place : ThingIn(place))
    return DrawContour(*thing, look);
  DrawFrame(area, look);
}

void Painter::DrawFrame(const Rect& area, const Look& look) {
  const auto make = [area, margin = int(std::lround(kContour * unit_))](Point scale) {
    return Contour(
        Picture(int(std::lround(area.w * scale.x)), int(std::lround(area.h * scale.y)), ~0u),
        margin);
  };
  const std::string key = "#frame " + Digits(area.w) + 'x' + Digits(area.h);
  if (const Drawing* const frame = Asked(key, area, look.place, make))
    Lay(*frame, area, kContour, look);
}

// What nobody has drawn yet can be played all the same.
void Painter::DrawName(const scene::Node& node, const Rect& area, const Look& look) {
  FillArea(area, {0, 0, 0, 0.4}, look);
  DrawFrame(area, look);
  const TextStyle style = {.size = 13, .wrap = area.w};
  const Point size = TextSize(node.name, style);
  const Rect middle = {area.x + (area.w - size.x) / 2, area.y + (area.h - size.y) / 2, size.x,
                       size.y};
  const auto make = [&](Point scale) { return window::DrawText(node.name, style, scale.y); };
  Lay(Drawn("#name " + node.name, middle, look.place, make), middle, 0, look);
}

void Painter::DrawText(const scene::Node& node, const Look& look) {
  const scene::State& state = node.state;
  const std::string& text = scene::ShownText(node);
  if (text.empty()) return;
  const TextStyle style = {.font = state.font,
                           .size = scene::FontSize(node),
                           .wrap = state.wrap,
                           .align = state.align,
                           .outline = IsBlack(state) ? 0 : std::max(state.outline, 1.0)};
  const std::string key = node.name + '#' + state.font + '#' + Digits(style.size) + '#' +
                          Digits(state.wrap) + '#' + std::to_string(state.align) + text;
  const Rect area = scene::PictureArea(node);
  if (area.w <= 0 || area.h <= 0) return;
  const Drawing& letters = Drawn(
      key, area, look.place, [&](Point scale) { return window::DrawText(text, style, scale.y); });
  const double w = letters.picture->width / letters.scale.x;
  const double h = letters.picture->height / letters.scale.y;
  // Letters of another font need another width than was measured.
  const double aside =
      state.align == 1 ? 0 : (area.w - TextSize(text, style).x) / 2 * (state.align - 1);
  Lay(letters, {area.x + (area.w - w) / 2 + aside, area.y + (area.h - h) / 2, w, h}, 0, look);
}

void Painter::FillArea(const Rect& area, Color color, const Look& look) {
  const Color& tint = look.tint.color;
  color = {color.r * tint.r, color.g * tint.g, color.b * tint.b, color.a * tint.a};
  canvas_.Fill(area, look.place, {color, look.tint.glows}, look.clip);
}

// Points of light that come and go, each in its own time, as smoothly as films.
void Painter::DrawSparkles(const scene::Node& node, const Look& look) {
  const scene::Node* const outline = scene::Find(node.state.mask);
  const scene::Node& on = outline ? *outline : node;
  if (on.source && !on.source->known && !waits_) return;  // nobody knows yet where it is
  Rect area = on.kind == scene::Group ? scene::HitArea(on) : scene::PictureArea(on);
  if (area.w <= 0 || area.h <= 0) area = {-32, -32, 64, 64};
  const Transform place = outline ? view_ * scene::ToStage(on) : look.place;
  const Drawing& glint =
      art_.Get("glint", {unit_, unit_}, {unit_, unit_}, [&](Point) { return DrawGlint(unit_); });
  constexpr int kLights = 5;
  constexpr double kSeconds = 1.7;
  const double now =
      std::floor(double(engine::Now()) * 30e-6) / 30 + std::hash<std::string>{}(node.name) % 1000;
  for (int i = 0; i < kLights; ++i) {
    const double turn = now / kSeconds + i * 0.618;
    const double round = std::floor(turn), age = turn - round;
    const auto chance = [&](double salt) {
      const double wide = std::sin((round * 7 + i) * 12.9898 + salt) * 43758.5453;
      return wide - std::floor(wide);
    };
    // On the thing itself, not beside it.
    Point spot = {area.w * chance(1), area.h * chance(2)};
    for (int salt = 4; on.source && salt < 30 && !pictures::Covers(*on.source, spot); salt += 2)
      spot = {area.w * chance(salt), area.h * chance(salt + 1)};
    const Point at = place({area.x + spot.x, area.y + spot.y});
    const double size = std::sin(age * 3.14159) * (0.35 + 0.4 * chance(3));
    if (size < 0.05) continue;
    Color color = look.tint.color;  // on what is black nothing shines
    color.a *= std::min(1.0, size * 2);
    const Tint light = {color, true};
    canvas_.Draw(glint.picture,
                 Shifted(at.x, at.y) * Scaled(size, size) *
                     Shifted(-glint.picture->width / 2.0, -glint.picture->height / 2.0),
                 light, look.clip);
  }
}

bool SavePicture(const std::filesystem::path& file) {
  auto& painter = engine::Own<Painter>();
  const int width = int(std::lround(device::Width()));
  const int height = int(settings::kStageHeight);
  painter.Paint(width, height);
  Picture canvas = painter.Paint(width, height).picture();  // now everything rests at its scale
  const input::CursorPicture* const cursor = input::ShownCursor();
  const Point at = input::Pointer();
  const bool moved = at.x != 0 || at.y != 0;
  if (cursor && moved) {
    const Pointer pointer = DrawPointer(cursor->image, 1);
    const double beside = (canvas.width - settings::kNarrowStage) / 2;
    Draw(canvas, pointer.picture, Shifted(at.x + beside - pointer.tip.x, at.y - pointer.tip.y), {},
         Clip::Of(canvas));
  }
  return WritePng(file, canvas);
}

}  // namespace platform::window
