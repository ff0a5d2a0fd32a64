#include "platform/window/painter.h"

#include <algorithm>
#include <cmath>

#include "platform/cursor.h"
#include "platform/device.h"
#include "platform/engine.h"
#include "platform/input.h"
#include "platform/settings.h"
#include "platform/window/cursors.h"
#include "platform/window/fonts.h"
#include "platform/window/stand_ins.h"

namespace platform::window {
namespace {

Picture Resized(const Picture& picture, int width, int height) {
  if (picture.width >= 2 * width && picture.height >= 2 * height && width > 0 && height > 0)
    return Resized(Halved(picture), width, height);
  Picture resized(std::max(width, 1), std::max(height, 1));
  // What lies beyond an edge is as the edge, or a small picture would fade there.
  Picture framed(picture.width + 2, picture.height + 2);
  for (int y = 0; y < framed.height; ++y)
    for (int x = 0; x < framed.width; ++x)
      framed.Row(y)[x] = picture.Row(
          std::clamp(y - 1, 0, picture.height - 1))[std::clamp(x - 1, 0, picture.width - 1)];
  Draw(resized, framed,
       Scaled(double(resized.width) / picture.width, double(resized.height) / picture.height) *
           Shifted(-1, -1),
       {}, Clip::Of(resized));
  return resized;
}

// Black letters stand on something light, and a dark edge would only make them fat.
bool IsBlack(const scene::State& state) { return state.r + state.g + state.b == 0; }

}  // namespace

const Canvas& Painter::Paint(int width, int height) {
  art_.NextFrame();
  unit_ = height / 768.0;
  const double beside = (width / unit_ - 1024) / 2;
  view_ = Scaled(unit_, unit_) * Shifted(beside, 0);
  canvas_.Begin(width, height, settings::Get().gamma);
  Visit(scene::Root(), {view_, {}, Clip::Of(canvas_.picture())});
  if (engine::SplashScreen() || engine::LoadingPicture()) DrawCover();
  canvas_.Finish();
  return canvas_;
}

void Painter::Visit(const scene::Node& node, const Look& above) {
  const scene::State& state = node.state;
  if (!state.visible || state.alpha <= 0 || state.scale_x == 0 || state.scale_y == 0) return;
  Look look = above;
  look.place = view_ * scene::ToStage(node);
  Color& color = look.tint.color;
  color = {color.r * state.r, color.g * state.g, color.b * state.b, color.a * state.alpha};
  if (state.clip) {
    look.clip = look.clip.And({state.clip_x, state.clip_y, state.clip_w, state.clip_h}, look.place);
    if (look.clip.Empty()) return;
  }
  look.tint.glows = state.blend == 2;

  auto child = node.children.begin();
  for (; child != node.children.end() && (*child)->state.z < 0; ++child) Visit(**child, look);
  DrawOwn(node, look);
  for (; child != node.children.end(); ++child) Visit(**child, look);
  const bool shines = node.kind != scene::Particles || state.playing;
  if (shines && state.active && !state.fx.empty()) DrawSparkles(node, look);
}

const Drawing& Painter::Drawn(const std::string& key, const Rect& area, const Transform& place,
                              const std::function<Picture(Point scale)>& make) {
  // What is much larger than the screen is drawn smaller, and enlarged.
  constexpr double kLargest = 2400;  // pixels
  const auto limited = [&](double across, double down) {
    return Point{std::min(across, kLargest / area.w), std::min(down, kLargest / area.h)};
  };
  return art_.Get(key, limited(std::hypot(place.xx, place.yx), std::hypot(place.xy, place.yy)),
                  limited(unit_, unit_), make);
}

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

bool Painter::DrawFile(const scene::Node& node, const Rect& area, const Look& look) {
  const std::string& res = node.state.res;
  if (node.kind == scene::Animation || node.kind == scene::Video) {
    const SharedPicture frame = art_.Frame(res, scene::Progress(node));
    if (!frame) return false;
    const Transform place = look.place * Shifted(area.x, area.y);
    canvas_.Draw(frame, place * Scaled(area.w / frame->width, area.h / frame->height), look.tint,
                 look.clip);
    return true;
  }
  const SharedPicture file = art_.File(res);
  if (!file) return false;
  // Many objects may show a part of one picture: none needs a drawing of its own.
  if (node.state.clip) {
    canvas_.Draw(file, look.place * Shifted(area.x, area.y), look.tint, look.clip);
    return true;
  }
  const auto resize = [&](Point scale) {
    return Resized(*file, int(std::lround(area.w * scale.x)), int(std::lround(area.h * scale.y)));
  };
  Lay(Drawn(node.name + '#' + res, area, look.place, resize), area, 0, look);
  return true;
}

void Painter::DrawOwn(const scene::Node& node, const Look& look) {
  if (node.kind == scene::Text) return DrawText(node, look);
  if (node.kind == scene::Particles) return;
  const Rect area = node.kind == scene::Group ? scene::HitArea(node) : scene::PictureArea(node);
  if (area.w <= 0 || area.h <= 0) return;

  if (DrawFile(node, area, look) || node.emptied) return;
  // A film that has not begun is a black picture at best.
  if (node.kind == scene::Video && !node.state.playing && scene::Progress(node) <= 0) return;
  DrawStandIn(node, area, look);
}

void Painter::DrawStandIn(const scene::Node& node, Rect area, Look look) {
  const looks::Look own = looks::Of(node);
  const Shape shape = own.shape;
  if (shape == Shape::Nothing) return;
  if (shape == Shape::Black) return FillArea(area, {0, 0, 0}, look);
  // A word that can be pressed needs some room around it.
  if (node.kind == scene::Group && shape == Shape::Button)
    area = {area.x - 8, area.y - 4, area.w + 16, area.h + 8};
  look.tint.color.a *= own.opacity;
  // What can be pressed now may have had no name before.
  const std::string key = node.name + '#' + node.state.res + '#' +
                          std::to_string(4 * int(shape) + 2 * own.named + node.state.input) + '#' +
                          std::to_string(own.still) + '#' + Digits(area.w) + 'x' + Digits(area.h);
  const auto draw = [&](Point scale) {
    const Point size = {area.w * scale.x / unit_, area.h * scale.y / unit_};
    const looks::Label label = own.named ? looks::LabelOf(node) : looks::Label();
    return window::DrawStandIn({shape, looks::SubjectOf(node), label, size}, unit_);
  };
  Lay(Drawn(key, area, look.place, draw), area, Margin(shape), look);
  const bool fills = shape == Shape::Button && node.kind == scene::Video &&
                     !node.state.loop;  // a button that recharges
  if (shape == Shape::Film || fills) DrawProgress(node, area, look);
  if (node.kind == scene::Field) DrawText(node, look);
}

void Painter::DrawText(const scene::Node& node, const Look& look) {
  const scene::State& state = node.state;
  const std::string& text = scene::ShownText(node);
  if (text.empty()) return;
  const TextStyle style = {.font = state.font,
                           .size = state.font_size,
                           .wrap = state.wrap,
                           .align = state.align,
                           .outline = IsBlack(state) ? 0 : std::max(state.outline, 1.0)};
  const std::string key = node.name + '#' + state.font + '#' + Digits(state.font_size) + '#' +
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

void Painter::DrawProgress(const scene::Node& node, const Rect& area, const Look& look) {
  const double progress = std::clamp(scene::Progress(node), 0.0, 1.0);
  if (progress <= 0) return;
  const double height = std::clamp(area.h / 24, 2.0, 5.0), edge = std::min(area.w * 0.08, 40.0);
  Rect track = {area.x + edge, area.y + area.h - height - 2, area.w - 2 * edge, height};
  // A film may be wider than the stage; its line runs along the lower edge, clear of the buttons.
  if (const double stage = canvas_.picture().width / unit_; area.w >= stage)
    track = {area.x + (area.w - stage) / 2, area.y + area.h - height, stage, height};
  FillArea(track, {0.96, 0.93, 0.85, 0.22}, look);
  FillArea({track.x, track.y, track.w * progress, track.h}, {0.87, 0.72, 0.42, 0.95}, look);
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
  Rect area = on.kind == scene::Group ? scene::HitArea(on) : scene::PictureArea(on);
  if (area.w <= 0 || area.h <= 0) area = {-32, -32, 64, 64};
  const double height = area.h * (outline ? 1 : 0.66);  // names stand at the lower edge
  const Transform place = outline ? view_ * scene::ToStage(on) : look.place;
  const Drawing& glint =
      art_.Get("glint", {unit_, unit_}, {unit_, unit_}, [&](Point) { return DrawGlint(unit_); });
  constexpr int kLights = 5;
  constexpr double kSeconds = 1.7;
  const double now = std::floor(double(engine::Now()) * 30e-6) / 30 + NumberOf(node.name) % 1000;
  for (int i = 0; i < kLights; ++i) {
    const double turn = now / kSeconds + i * 0.618;
    const double round = std::floor(turn), age = turn - round;
    const auto chance = [&](double salt) {
      const double wide = std::sin((round * 7 + i) * 12.9898 + salt) * 43758.5453;
      return wide - std::floor(wide);
    };
    const Point at = place({area.x + area.w * chance(1), area.y + height * chance(2)});
    const double size = std::sin(age * 3.14159) * (0.35 + 0.4 * chance(3));
    if (size < 0.05) continue;
    const Tint light = {{1, 1, 1, look.tint.color.a * std::min(1.0, size * 2)}, true};
    canvas_.Draw(glint.picture,
                 Shifted(at.x, at.y) * Scaled(size, size) *
                     Shifted(-glint.picture->width / 2.0, -glint.picture->height / 2.0),
                 light, look.clip);
  }
}

// Nothing of the game may be seen yet.
void Painter::DrawCover() {
  const Picture& whole = canvas_.picture();
  const Point size = {whole.width / unit_, whole.height / unit_};
  const Drawing& cover = art_.Get("cover", {unit_, unit_}, {unit_, unit_},
                                  [&](Point) { return DrawBackdrop("night", size, unit_); });
  canvas_.Draw(cover.picture, {}, {}, Clip::Of(whole));
}

bool SavePicture(const std::filesystem::path& file) {
  auto& painter = engine::Own<Painter>();
  const int width = int(std::lround(device::Width()));
  painter.Paint(width, 768);
  Picture canvas = painter.Paint(width, 768).picture();  // now everything rests at its scale
  const input::CursorPicture* const cursor = input::ShownCursor();
  const Point at = input::Pointer();
  const bool moved = at.x != 0 || at.y != 0;
  if (cursor && moved) {
    const Pointer pointer = DrawPointer(cursor->image, 1);
    const double beside = (canvas.width - 1024) / 2.0;
    Draw(canvas, pointer.picture, Shifted(at.x + beside - pointer.tip.x, at.y - pointer.tip.y), {},
         Clip::Of(canvas));
  }
  return WritePng(file, canvas);
}

}  // namespace platform::window
