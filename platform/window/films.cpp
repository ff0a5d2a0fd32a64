#include <algorithm>
#include <cmath>
#include <numbers>

#include "platform/display.h"
#include "platform/pictures.h"
#include "platform/window/painter.h"

// Pictures that follow one another: films, animations, and what goes round and round.
namespace platform::window {
namespace {

// What moves is on its way from one still to the next: each of the two is laid where it is by now.
Transform Glide(const pictures::Source& source, const Rect& area, size_t shown, size_t now,
                double passed) {
  const auto& parts = source.parts;
  if (now + 1 == parts.size() || parts[now].at.empty() || parts[now + 1].at.empty()) return {};
  const auto& own = parts[shown].at;
  const auto by_now = [&](size_t i) {
    return std::lerp(parts[now].at[i], parts[now + 1].at[i], passed);
  };
  const double size = area.w / source.box.w;
  const auto there = [&](double x, double y) {
    return Point{area.x + (x - source.box.x) * size, area.y + (y - source.box.y) * size};
  };
  const Point from = there(own[0], own[1]), to = there(by_now(0), by_now(1));
  const double turn = (by_now(2) - own[2]) * std::numbers::pi / 180;
  const Transform turned = {std::cos(turn), -std::sin(turn), std::sin(turn), std::cos(turn), 0, 0};
  return Shifted(to.x, to.y) * turned * Shifted(-from.x, -from.y);
}

}  // namespace

// Drawings that follow one another melt into the next one: all the time when they go round and
// round, and at their end in a film. What is painted has enough pictures to do without.
void Painter::DrawParts(const scene::Node& node, const Rect& area, const Look& look) {
  const pictures::Source* const source = node.source;
  const auto& parts = source->parts;
  double progress = parts.size() > 1 ? std::clamp(scene::Progress(node), 0.0, 1.0) : 0;
  // Drawn films fill the stage.
  const bool film = node.kind == scene::Video && !node.state.loop && area.w >= settings::kWideStage;
  // What plays once ends soon after its last picture has come: who sees that wants to press on.
  if (source->even && !node.state.loop && !film)
    progress = std::min(progress * parts.back().from / 0.9, 1.0);
  const auto next =
      std::ranges::upper_bound(parts.begin() + 1, parts.end(), progress, {}, &pictures::Part::from);
  const size_t now = next - parts.begin() - 1;
  const auto lay = [&](const Drawing* drawing, double opacity, const Transform& moved = {}) {
    Look own = look;
    own.place = look.place * moved;
    own.tint.color.a *= std::min(opacity, 1.0);
    late_ = late_ || !drawing;
    if (drawing) Lay(*drawing, area, 0, own);
  };
  // A picture may be shown small and large at the same time.
  const bool small = ScaleOf(look.place, area).x < unit_ / 2;
  const auto key = [&](size_t part) {
    return node.state.res + (small ? "#small " : "#") + std::to_string(part);
  };
  const auto make = [&](size_t part) { return Drawer(*source, part); };
  if (source->IsPainted()) return lay(Asked(key(0), area, look.place, make(now), int(now)), 1);
  const bool last = next == parts.end();
  const double begin = parts[now].from, end = last ? 1 : next->from;
  const double passed = (progress - begin) / std::max(end - begin, 1e-6);
  const auto show = [&](size_t part, double filmed, double opacity) {
    if (!film) {
      // Until it is ready the one before must do, or small steps would flicker.
      size_t ready = part;
      const Drawing* drawing = Asked(key(part), area, look.place, make(part));
      while (!drawing && ready > 0) {
        --ready;
        drawing = Asked(key(ready), area, look.place, make(ready));
      }
      // Until then the one for the other size will do: a close-up that opens begins small, and has
      // been drawn large beforehand; of an item that grows there is only a small one yet.
      if (!drawing) drawing = art_.Find(node.state.res + (small ? "#0" : "#small 0"));
      return lay(drawing, opacity, Glide(*source, area, ready, now, passed));
    }
    Look own = look;
    own.tint.color.a *= std::min(opacity, 1.0);
    LayFilm(node, area, part, filmed, own);
  };
  const double quick = film ? 8 : 4;  // the next picture comes with its own words, not before
  const double share = node.state.loop ? passed
                       : last          ? 0
                                       : std::max(0.0, quick * (passed - 1) + 1);
  const size_t after = (now + 1) % parts.size();
  if (share < 1) show(now, passed, film ? 1 : 2 - 2 * share);
  if (share > 0) show(after, 0, film ? share : 2 * share);
  const size_t ahead = film ? 1 : 4;
  for (size_t i = now + 1; i < std::min(now + 1 + ahead, parts.size()); ++i)
    art_.Prepare(key(i), UsualScale(area), make(i));
  if (!film && !node.state.loop && parts.size() > 1 && scene::Progress(node) < 1)
    DrawMoving(node, area, progress, look);
}

// What moves before such pictures has its own, in a group "anm_hall_door_moves".
void Painter::DrawMoving(const scene::Node& node, const Rect& area, double progress,
                         const Look& look) {
  const std::string group = node.state.res + "_moves";
  const pictures::Source* const source = pictures::Find(group);
  if (!source) return;
  const auto& parts = source->parts;
  const auto next =
      std::ranges::upper_bound(parts.begin() + 1, parts.end(), progress, {}, &pictures::Part::from);
  const size_t now = next - parts.begin() - 1;
  const double end = next == parts.end() ? 1 : next->from;
  const double passed = (progress - parts[now].from) / std::max(end - parts[now].from, 1e-6);
  const double size = area.w / node.source->box.w;
  const Rect on = {area.x + (source->box.x - node.source->box.x) * size,
                   area.y + (source->box.y - node.source->box.y) * size, source->box.w * size,
                   source->box.h * size};
  Look own = look;
  own.place = look.place * Glide(*source, on, now, now, passed);
  const auto key = [&](size_t part) { return group + '#' + std::to_string(part); };
  if (const Drawing* const drawing = Asked(key(now), on, look.place, Drawer(*source, now)))
    Lay(*drawing, on, 0, own);
  if (next != parts.end()) art_.Prepare(key(now + 1), UsualScale(on), Drawer(*source, now + 1));
}

// The camera of a film never stands still: it comes nearer, goes along, and steps back, by turns.
// Each picture begins where the camera was, so that of the same place only what changes melts.
// What is above and below the picture, black bars, keeps its place. What stands near the camera,
// in a group of its own, "vid_hall_near", passes by faster.
void Painter::LayFilm(const scene::Node& node, const Rect& area, size_t part, double passed,
                      const Look& look) {
  constexpr double kTop = 70 / settings::kStageHeight, kFoot = 660 / settings::kStageHeight,
                   kCloser = 0.08, kNear = 2.4;
  const bool along = part % 3 == 1;
  const double closer = kCloser * (along ? 1 : part % 3 == 0 ? passed : 1 - passed);
  const double gone = along ? passed : part % 3 == 0 ? 0 : 1 - passed;
  const double aside = area.w * kCloser * 0.45 * gone;
  const Point middle = {area.x + area.w / 2, area.y + area.h * (kTop + kFoot) / 2};
  const auto lay = [&](const Drawing& drawing, const Rect& on, double top, double foot,
                       double deep) {
    Look own = look;
    own.clip =
        look.clip.And({area.x, area.y + area.h * top, area.w, area.h * (foot - top)}, look.place);
    own.place = look.place * Shifted(middle.x + aside * deep, middle.y) *
                Scaled(1 + closer * deep, 1 + closer * deep) * Shifted(-middle.x, -middle.y);
    Lay(drawing, on, 0, own);
  };
  const pictures::Source* const near = pictures::Find(node.state.res + "_near");
  const Drawing* passes = nullptr;
  Rect on;
  if (near && part < near->parts.size()) {
    const auto key = [&](size_t which) {
      return node.state.res + "#near " + std::to_string(which);
    };
    on = {area.x + near->box.x, area.y + near->box.y, near->box.w, near->box.h};
    passes = Asked(key(part), on, look.place, Drawer(*near, part));
    if (part + 1 < near->parts.size())
      art_.Prepare(key(part + 1), UsualScale(on), Drawer(*near, part + 1));
  }
  const Drawing* const picture = Asked(node.state.res + '#' + std::to_string(part), area,
                                       look.place, Drawer(*node.source, part));
  late_ = late_ || !picture;
  if (!picture) return;
  lay(*picture, area, 0, kTop, 0);
  lay(*picture, area, kFoot, 1, 0);
  lay(*picture, area, kTop, kFoot, 1);
  if (passes) lay(*passes, on, kTop, kFoot, kNear);
}

}  // namespace platform::window
