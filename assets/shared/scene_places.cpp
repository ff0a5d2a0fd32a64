#include "assets/shared/scene_places.h"

#include <algorithm>
#include <set>

#include "platform/pictures.h"
#include "platform/platform.h"

using namespace platform;
using scene_data::Extent;
using scene_data::File;
using scene_data::Object;

namespace {

constexpr Point kStage = {1366, 768};  // the widest one
constexpr double kUndrawn = 96;

// A place of the game, seen from its origin.
struct Ground {
  Name begins;
  Point picture, middle;  // of its drawing
  Point stage;            // the middle of that
  Point first;            // where the rows of what nobody has drawn yet begin
  int in_row;
};
constexpr Ground kGrounds[] = {
    {"rm_", kStage, {512, 384}, {512, 384}, {162, 132}, 8},
    {"ho_", kStage, {512, 384}, {512, 384}, {162, 132}, 8},
    {"mg_", kStage, {512, 384}, {512, 384}, {162, 132}, 8},
    {"zz_", {760, 520}, {}, {0, 24}, {-300, -180}, 7},
    {"deploy_inv_", {640, 420}, {}, {}, {-250, -130}, 6},
};
constexpr Ground kWidget = {"", {}, {}, {512, 384}, {}, 0};

const Ground* GroundOf(const Object& object) {
  const auto ground = std::ranges::find_if(
      kGrounds, [&](const Ground& one) { return object.name.starts_with(one.begins); });
  return ground == std::end(kGrounds) ? nullptr : ground;
}

Rect Around(Point middle, Point size) {
  return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y};
}
Point MiddleOf(const Rect& area) { return {area.x + area.w / 2, area.y + area.h / 2}; }
Point operator-(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }

// Whether there is something to lie on, or to press.
bool HasExtent(const Object& object) {
  if (object.kind == scene::Group) return object.hit != Extent::Unsaid || object.traits.welcomes;
  return object.kind != scene::Timer && object.kind != scene::Particles;
}

// A place with all that it holds, or a widget.
class Layout {
 public:
  static void Place(Object& root) {
    const Ground* const ground = GroundOf(root);
    Layout layout(ground ? *ground : kWidget);
    if (!ground) return layout.Stand(root, nullptr, {});
    if (root.size != Extent::Given) root.picture = ground->picture;
    if (ground->middle.x > 0) {  // what a room holds has stage coordinates
      root.props.drawoff_x = ground->middle.x;
      root.props.drawoff_y = ground->middle.y;
    }
    for (Object& child : root.children) layout.Stand(child, nullptr, {});
  }

 private:
  explicit Layout(const Ground& ground) : ground_(ground) {}

  // `from` is the origin of what it hangs under, seen from that of the place.
  void Stand(Object& object, const Object* above, Point from) {
    if (GroundOf(object)) return Place(object);  // a view among the chapter's others
    scene::Props& props = object.props;
    const bool quiet = !*props.input;
    const bool lies_on =
        above && !props.x && (quiet || object.hit == Extent::Given) && HasExtent(*above);
    const Rect on = lies_on ? above->props.hit.value_or(Around({}, above->picture)) : Rect{};
    const auto drawn = DrawnAt(object, above, from);
    if (object.size == Extent::Stage)
      object.picture = kStage;
    else if (object.size == Extent::Unsaid)
      object.picture = lies_on && quiet ? Point{on.w, on.h} : Point{kUndrawn, kUndrawn};
    if (drawn) object.picture = {object.source->box.w, object.source->box.h};

    if (!props.x) {
      const Point at = drawn                                              ? *drawn
                       : object.size == Extent::Stage                     ? ground_.stage - from
                       : lies_on || !HasExtent(object) || !ground_.in_row ? MiddleOf(on)
                                                                          : Next() - from;
      props.x = at.x;
      props.y = at.y;
    }
    const Point own = from + Point{*props.x, *props.y};
    if (object.hit == Extent::Stage)
      props.hit = Around(ground_.stage - own, kStage);
    else if (object.kind == scene::Group && !props.hit && !object.source && HasExtent(object))
      props.hit = Around({}, object.picture);
    for (Object& child : object.children) Stand(child, &object, own);
  }

  // In the drawing of its place, or of the item that it lies in.
  std::optional<Point> DrawnAt(const Object& object, const Object* above, Point from) const {
    const pictures::Source* const source = object.source;
    if (!source || source->whole.x == 0) return {};
    if (above && above->source && above->name.starts_with("inv_"))
      return MiddleOf(source->box) - MiddleOf(above->source->box);
    if (!ground_.in_row) return {};
    const Point whole = {source->whole.x / 2, source->whole.y / 2};
    return MiddleOf(source->box) - whole + ground_.middle - from;
  }

  Point Next() {
    constexpr int kStep = 100;
    const int number = undrawn_++;
    return ground_.first +
           Point{number % ground_.in_row * kStep * 1.0, number / ground_.in_row * kStep * 1.0};
  }

  const Ground& ground_;
  int undrawn_ = 0;
};

void Gather(const std::vector<Object>& objects, std::set<std::string>& names) {
  for (const Object& object : objects) {
    names.insert(object.name);
    Gather(object.children, names);
  }
}

// What sparkles is the thing itself: "gfx_hall_key" lies on "spr_hall_key".
void LaySparkles(std::vector<Object>& objects, const std::set<std::string>& names) {
  for (Object& object : objects) {
    const std::string thing = "spr_" + object.name.substr(object.name.find('_') + 1);
    if (object.name.starts_with("gfx_") && !object.props.x && names.contains(thing))
      object.props.mask = thing;
    LaySparkles(object.children, names);
  }
}

}  // namespace

void PlaceObjects(File& file) {
  std::set<std::string> names;
  Gather(file.objects, names);
  LaySparkles(file.objects, names);
  for (Object& root : file.objects) Layout::Place(root);
}
