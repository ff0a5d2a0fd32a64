#include <algorithm>
#include <cmath>

#include "platform/display.h"
#include "platform/engine.h"
#include "platform/pictures.h"

// Where objects are, and what lies at a point.
namespace platform::scene {
namespace {

Transform ToParent(const State& state) {
  if (state.angle == 0) return {state.scale_x, 0, 0, state.scale_y, state.x, state.y};
  const double cos = std::cos(state.angle), sin = std::sin(state.angle);
  return {cos * state.scale_x,
          sin * state.scale_y,
          -sin * state.scale_x,
          cos * state.scale_y,
          state.x,
          state.y};
}

// On an axis of scale 0 everything is at 0. Few objects have a scale, and a division takes longer
// than all the rest of the way into an object.
double Unscaled(double value, double scale) {
  return scale == 1 ? value : scale == 0 ? 0 : value / scale;
}

// A point of the parent's space in the object's own.
Point ToOwn(const State& state, Point point) {
  double x = point.x - state.x, y = point.y - state.y;
  if (state.angle != 0) {
    const double cos = std::cos(state.angle), sin = std::sin(state.angle);
    const double across = cos * x - sin * y;
    y = sin * x + cos * y;
    x = across;
  }
  return {Unscaled(x, state.scale_x), Unscaled(y, state.scale_y)};
}

Point ToOwn(const Node& node, const Node* above, Point point) {
  if (&node == above) return point;
  return ToOwn(node.state, node.parent ? ToOwn(*node.parent, above, point) : point);
}

// With & instead of &&, as a comparison costs less than a jump.
bool Contains(const Rect& area, Point point) {
  return (point.x >= area.x) & (point.x < area.x + area.w) & (point.y >= area.y) &
         (point.y < area.y + area.h);
}

bool TakesInput(const State& state) { return state.active && state.visible && state.input; }

Rect ClipArea(const State& state) {
  return {state.clip_x, state.clip_y, state.clip_w, state.clip_h};
}

// What is drawn is pressed where it is seen, unless the scene gives it an area of its own.
bool HasShape(const Node& node) {
  return node.source && node.source->whole.x > 0 && !node.source->cut && !node.has_hit;
}

// Whether it, or what hangs under it, hides what lies at a point of its parent's space.
bool Hides(const Node& node, Point outside, double opacity = 1) {
  const State& state = node.state;
  opacity *= state.alpha;
  if (!state.visible || opacity < kFaint || state.scale_x == 0 || state.scale_y == 0) return false;
  const Point point = ToOwn(state, outside);
  if (state.clip && !Contains(ClipArea(state), point)) return false;
  const bool drawn = node.source && !node.source->within &&
                     (node.kind != Video || state.playing || Progress(node) > 0);
  const Rect area = PictureArea(node);
  if (drawn && Contains(area, point) &&
      pictures::Hides(*node.source, {point.x - area.x, point.y - area.y}))
    return true;
  return std::ranges::any_of(node.children,
                             [&](const Node* child) { return Hides(*child, point, opacity); });
}

bool IsCovered(const Node& node, Point on_stage) {
  for (const Node* at = &node; at->parent; at = at->parent) {
    const Point point = FromStage(*at->parent, on_stage);
    const auto& row = at->parent->children;
    if (std::any_of(std::ranges::find(row, at) + 1, row.end(),
                    [&](const Node* above) { return Hides(*above, point); }))
      return true;
  }
  return false;
}

constexpr double kBeside = 4;  // of what is seen of a thing

// At a point of its own, or just beside, is it what one sees there?
bool IsSeen(const Node& thing, Point point) {
  const Rect area = HitArea(thing);
  const Point inside = {point.x - area.x, point.y - area.y};
  if (!pictures::Covers(*thing.source, inside)) return false;
  const Transform to_stage = ToStage(thing);
  for (const double down : {0., -kBeside, kBeside})
    for (const double right : {0., -kBeside, kBeside})
      if (pictures::Shows(*thing.source, {inside.x + right, inside.y + down}) &&
          !IsCovered(thing, to_stage({point.x + right, point.y + down})))
        return true;
  return false;
}

bool IsHit(const Node& node, Point point) {
  const Rect area = HitArea(node);
  if (Contains(node.state.hole, point)) return false;
  if (!HasShape(node)) return Contains(area, point);
  const Rect around = {area.x - kBeside, area.y - kBeside, area.w + 2 * kBeside,
                       area.h + 2 * kBeside};
  if (!Contains(around, point)) return false;
  if (node.traits.hides) return IsSeen(node, point);
  // Whoever wants a ring may press its middle. In a search something else may be seen through it.
  const Point inside = {point.x - area.x, point.y - area.y};
  return pictures::Covers(*node.source, inside) || pictures::Surrounds(*node.source, inside);
}

bool IsAwake(const Node& node) {
  for (const Node* at = &node; at; at = at->parent) {
    if (!TakesInput(at->state)) return false;
  }
  return UnderRoot(node);
}

// What a deaf object is part of takes the press for it.
Node* Whole(const Node& part) {
  if (part.state.part_of.empty()) return nullptr;
  Node* const whole = Find(part.state.part_of);
  return whole && IsAwake(*whole) ? whole : nullptr;
}

Node* FrontMost(Node& node, Point outside, bool deaf = false, double opacity = 1) {
  const State& state = node.state;
  deaf = deaf || !state.input;
  opacity *= state.alpha;
  if (!state.active || !state.visible || state.scale_x == 0 || state.scale_y == 0) return nullptr;
  if (deaf && opacity < kFaint) return nullptr;
  const Point point = ToOwn(state, outside);
  if (state.clip && !Contains(ClipArea(state), point)) return nullptr;
  auto child = node.children.rbegin();
  for (; child != node.children.rend() && (*child)->state.z >= 0; ++child) {
    if (Node* const found = FrontMost(**child, point, deaf, opacity)) return found;
  }
  Node* const taker = deaf ? Whole(node) : &node;
  if (taker && IsHit(node, point)) return taker;
  for (; child != node.children.rend(); ++child) {
    if (Node* const found = FrontMost(**child, point, deaf, opacity)) return found;
  }
  return nullptr;
}

bool Answers(const State& state) { return state.press || state.release || state.drag; }

// Who has found a horseshoe may press its middle, and nobody hits a needle exactly. Where nothing
// answers a press, it means the nearest thing that is searched for and seen on two sides of the
// point, or close beside it.
struct Guess {
  void Look(Node& node, Point outside) {
    const State& state = node.state;
    if (!TakesInput(state) || state.alpha < kFaint || state.scale_x == 0 || state.scale_y == 0)
      return;
    const Point point = ToOwn(state, outside);
    if (state.clip && !Contains(ClipArea(state), point)) return;
    if (node.traits.hides && HasShape(node) && Answers(state)) Consider(node, point);
    for (Node* const child : node.children) Look(*child, point);
  }

  Node* thing = nullptr;

 private:
  void Consider(Node& node, Point point) {
    constexpr double kClose = 6;
    constexpr double kWide = 130;  // through larger things one looks at what lies behind
    const Rect area = HitArea(node);
    if (!Contains({area.x - kClose, area.y - kClose, area.w + 2 * kClose, area.h + 2 * kClose},
                  point))
      return;
    const auto away = [&](double right, double down) {
      const double step = kBeside / std::hypot(right, down);
      double out = 0;
      while (out < kWide && !IsSeen(node, {point.x + right * out, point.y + down * out}))
        out += step;
      return out * std::hypot(right, down);
    };
    for (const Point way : {Point{1, 0}, {0, 1}, {1, 1}, {1, -1}}) {
      const double one = away(way.x, way.y), other = away(-way.x, -way.y);
      const double near = std::min(one, other);
      if (near >= nearest_ || (near > kClose && one + other > kWide)) continue;
      thing = &node;
      nearest_ = near;
    }
  }

  double nearest_ = 1e9;
};

Node* Pressed(Point on_stage) {
  Node* const found = FrontMost(Root(), on_stage);
  if (!found || Answers(found->state) || !found->parent) return found;
  Node& place = *found->parent;
  Guess guess;
  guess.Look(place, place.parent ? FromStage(*place.parent, on_stage) : on_stage);
  return guess.thing ? guess.thing : found;
}

// The last answer of At.
struct Found {
  Point point;
  Node* node = nullptr;
};

using Polygon = std::vector<Point>;

Polygon Outline(const Transform& to_stage, const Rect& area) {
  return {to_stage({area.x, area.y}), to_stage({area.x + area.w, area.y}),
          to_stage({area.x + area.w, area.y + area.h}), to_stage({area.x, area.y + area.h})};
}

double Area(const Polygon& polygon) {
  double twice = 0;
  for (size_t i = 0; i < polygon.size(); ++i) {
    const Point a = polygon[i], b = polygon[(i + 1) % polygon.size()];
    twice += a.x * b.y - b.x * a.y;
  }
  return twice / 2;
}

// The part of a convex polygon that lies inside another one.
Polygon Cut(Polygon polygon, const Polygon& by) {
  const double turn = Area(by) < 0 ? -1 : 1;
  for (size_t i = 0; i < by.size(); ++i) {
    const Point from = by[i], to = by[(i + 1) % by.size()];
    const auto inside = [&](Point p) {
      return turn * ((to.x - from.x) * (p.y - from.y) - (to.y - from.y) * (p.x - from.x));
    };
    Polygon kept;
    for (size_t j = 0; j < polygon.size(); ++j) {
      const Point a = polygon[j], b = polygon[(j + 1) % polygon.size()];
      const double at_a = inside(a), at_b = inside(b);
      if (at_a >= 0) kept.push_back(a);
      if ((at_a > 0 && at_b < 0) || (at_a < 0 && at_b > 0)) {
        const double t = at_a / (at_a - at_b);
        kept.push_back({a.x + (b.x - a.x) * t, a.y + (b.y - a.y) * t});
      }
    }
    polygon = std::move(kept);
  }
  return polygon;
}

bool Meet(const Polygon& one, const Polygon& other) {
  constexpr double kTouching = 1e-6;
  return std::abs(Area(one)) > kTouching && std::abs(Area(other)) > kTouching &&
         std::abs(Area(Cut(one, other))) > kTouching;
}

// Where an object can be hit on the stage, less what is clipped above it.
Polygon HitOutline(const Node& node) {
  Polygon outline = Outline(ToStage(node), HitArea(node));
  for (const Node* above = &node; above; above = above->parent) {
    if (above->state.clip) {
      outline = Cut(std::move(outline), Outline(ToStage(*above), ClipArea(above->state)));
    }
  }
  return outline;
}

// It, or what is seen of its parts.
bool MeetAny(const Polygon& dropped, const Node& target) {
  const std::vector<const Node*> parts = Parts(target);
  return Meet(dropped, HitOutline(target)) || std::ranges::any_of(parts, [&](const Node* part) {
           return IsShown(*part) && Meet(dropped, HitOutline(*part));
         });
}

}  // namespace

Point Transform::operator()(Point p) const {
  return {xx * p.x + xy * p.y + x, yx * p.x + yy * p.y + y};
}

Transform Transform::operator*(const Transform& inner) const {
  const Point origin = (*this)({inner.x, inner.y});
  return {xx * inner.xx + xy * inner.yx,
          xx * inner.xy + xy * inner.yy,
          yx * inner.xx + yy * inner.yx,
          yx * inner.xy + yy * inner.yy,
          origin.x,
          origin.y};
}

Transform ToStage(const Node& node) {
  const Transform own = ToParent(node.state);
  return node.parent ? ToStage(*node.parent) * own : own;
}

Point FromStage(const Node& node, Point point) { return ToOwn(node, nullptr, point); }

Rect PictureArea(const Node& node) {
  const State& state = node.state;
  Rect area = {0, 0, node.picture.x, node.picture.y};
  if (node.kind == Grid && !state.points.empty()) {
    const auto [left, right] = std::ranges::minmax_element(state.points, {}, &Point::x);
    const auto [top, bottom] = std::ranges::minmax_element(state.points, {}, &Point::y);
    return {left->x + state.drawoff_x, top->y + state.drawoff_y, right->x - left->x,
            bottom->y - top->y};
  }
  double align = 0.5;
  if (node.kind == Text || (node.kind == Field && area.w == 0)) {
    const Point size = TextSize(node);
    area = {0, 0, size.x, size.y};
    align = state.align / 2.0;
  }
  area.x = state.drawoff_x - align * area.w;
  area.y = state.drawoff_y - area.h / 2;
  return area;
}

Rect HitArea(const Node& node) {
  if (node.has_hit) return node.state.hit;
  const bool has_picture = node.kind != Timer && (node.kind != Group || node.source);
  return has_picture ? PictureArea(node) : Rect{};
}

Point Middle(const Node& node) {
  const Rect area = HitArea(node);
  const auto at = [&](double turn, double out) {
    return Point{area.x + area.w / 2 * (1 + out * std::cos(turn)),
                 area.y + area.h / 2 * (1 + out * std::sin(turn))};
  };
  // A ring has nothing there: round and round, further and further out.
  double turn = 0, out = 0;
  while (HasShape(node) && out < 1 && !IsHit(node, at(turn, out))) turn += 0.6, out += 0.01;
  return ToStage(node)(out < 1 ? at(turn, out) : at(0, 0));
}

bool LiesIn(const Node& node, const Node& above) {
  const Node* at = &node;
  while (at && at != &above) at = at->parent;
  return at;
}

bool UnderRoot(const Node& node) { return LiesIn(node, Root()); }

bool IsShown(const Node& node) {
  for (const Node* at = &node; at; at = at->parent) {
    if (!at->state.visible || at->state.alpha <= 0) return false;
  }
  return UnderRoot(node);
}

Node* At(Point on_stage) {
  Found& last = engine::Own<Found>();
  SceneChanges& changes = UnseenChanges();
  const auto matters = [&](Node* moved) {
    const bool covers = moved->source && !TakesInput(moved->state);
    return covers || moved->traits.hides || (last.node && LiesIn(*last.node, *moved)) ||
           FrontMost(*moved, moved->parent ? FromStage(*moved->parent, on_stage) : on_stage);
  };
  if (changes.changed || last.point.x != on_stage.x || last.point.y != on_stage.y ||
      std::ranges::any_of(changes.moved, matters))
    last = {on_stage, Pressed(on_stage)};
  changes.changed = false;
  changes.moved.clear();
  return last.node;
}

const Node* Target(Name object, Name within) {
  const Node* const node = Find(object);
  const Node* const around = Find(within);
  if (!node || !UnderRoot(*node)) return nullptr;
  if (!within.empty() && (!around || !LiesIn(*node, *around))) return nullptr;
  for (const Node* above = node; above; above = above->parent) {
    if (!above->state.active || !above->state.visible) return nullptr;
  }
  return node;
}

std::optional<Point> OpenPoint(const Node& node) {
  const Node* const taker = IsAwake(node) ? &node : Whole(node);
  if (!taker) return {};
  const Rect area = HitArea(node);
  const Transform to_stage = ToStage(node);
  const double beside = (engine::StageWidth() - settings::kNarrowStage) / 2;
  const Rect stage = {-beside, 0, engine::StageWidth(), settings::kStageHeight};
  // The middle first, then further and further out.
  constexpr int kRings = 8;
  for (int ring = 0; ring < kRings; ++ring) {
    for (int row = -ring; row <= ring; ++row) {
      const int step = std::abs(row) == ring ? 1 : 2 * ring;
      for (int column = -ring; column <= ring; column += std::max(step, 1)) {
        const Point point = to_stage({area.x + area.w * (0.5 + column * 0.49 / (kRings - 1)),
                                      area.y + area.h * (0.5 + row * 0.49 / (kRings - 1))});
        if (Contains(stage, point) && At(point) == taker) return point;
      }
    }
  }
  return {};
}

Point Position(Name object, Name space) {
  const Node* const node = Find(object);
  const Node* const own = space.empty() ? &Root() : Find(space);
  if (!node || !own) return {};
  // Up to what both have above them and down again: on the way there may be a scale of 0.
  Point point;
  const Node* common = node;
  while (common && !LiesIn(*own, *common)) {
    point = ToParent(common->state)(point);
    common = common->parent;
  }
  return ToOwn(*own, common, point);
}

Point Size(Name object) {
  const Node* const node = Find(object);
  if (!node) return {};
  const Rect area = node->kind == Group ? HitArea(*node) : PictureArea(*node);
  return {area.w, area.h};
}

bool Overlap(Name object, Name target, Name within) {
  const Node* const one = Find(object);
  const Node* const other = Target(target, within);
  return one && other && MeetAny(Outline(ToStage(*one), HitArea(*one)), *other);
}

bool OriginOn(Name object, Name target, Name within) {
  const Node* const one = Find(object);
  const Node* const other = Target(target, within);
  if (!one || !other) return false;
  const Point origin = ToStage(*one)({0, 0});
  return MeetAny(Outline({}, {origin.x - 1, origin.y - 1, 2, 2}), *other);
}

}  // namespace platform::scene
