#include "assets/shared/scene_places.h"

#include <algorithm>
#include <cmath>
#include <deque>
#include <unordered_map>

#include "platform/pictures.h"
#include "platform/platform.h"

using namespace platform;
using scene_data::Extent;
using scene_data::File;
using scene_data::Object;

namespace {

constexpr Point kStage = {1366, 768};  // the widest one
constexpr double kCell = 96;           // at most
constexpr double kGap = 8;             // at least

// A place of the game: what its picture covers, and the part of it that is shared out in cells.
struct Ground {
  Name begins;
  Point picture;
  Rect cells;    // in rooms clear of the bars and buttons
  Point middle;  // of the stage, seen from the origin
};
constexpr Ground kGrounds[] = {
    {"rm_", kStage, {112, 72, 800, 576}, {512, 384}},
    {"ho_", kStage, {112, 72, 800, 576}, {512, 384}},
    {"mg_", kStage, {112, 72, 800, 576}, {512, 384}},
    {"zz_", {760, 520}, {-356, -236, 712, 472}, {0, 24}},
    {"deploy_inv_", {640, 420}, {-296, -186, 592, 372}, {0, 0}},
};
constexpr Ground kWidget = {"", {}, {}, {512, 384}};

Name AfterKind(Name name) { return name.substr(name.find('_') + 1); }

Rect Around(Point middle, Point size) {
  return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y};
}

bool Meet(const Rect& a, const Rect& b) {
  return a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h;
}

const Ground* GroundOf(const Object& object) {
  const auto ground = std::ranges::find_if(
      kGrounds, [&](const Ground& one) { return object.name.starts_with(one.begins); });
  return ground == std::end(kGrounds) ? nullptr : ground;
}

// One object of a place. Positions count from the origin of the place.
struct Entry {
  Object* object;
  Entry* above;
  Entry* twin = nullptr;             // what it lies on
  std::optional<Point> beside = {};  // not on its twin, but this far from it
  bool wants_cell = false;
  bool fixed = false;  // it stands there however the cells are shared out
  Point position = {}, size = {kCell, kCell};

  Point From() const { return above ? above->position : Point{}; }
  bool InItem() const { return above && above->object->name.starts_with("inv_"); }
  bool IsPressArea() const {
    const std::string& name = object->name;
    return name.starts_with("obj_") &&
           (name.find("_use_") != std::string::npos || name.find("_clk_") != std::string::npos);
  }
  bool HasExtent() const {
    return object->kind != scene::Timer &&
           (object->kind != scene::Group || object->hit != Extent::Unsaid || IsPressArea());
  }
  // Pressed in place of the picture that it hangs under.
  bool IsHotSpot() const {
    return above && above->object->kind == scene::Sprite && object->hit == Extent::Given &&
           !object->props.x;
  }
  bool OverStage() const { return object->size == Extent::Stage || object->hit == Extent::Stage; }
  bool MayLieOn() const {
    return HasExtent() && !OverStage() && !object->props.x && !*object->props.input;
  }
};

// A place with all that it holds, or a widget, in the order of the file.
class Layout {
 public:
  explicit Layout(const Ground& ground) : ground_(ground) {}

  void Add(Object& object, Entry* above = nullptr) {
    if (GroundOf(object)) return PlaceRoot(object);  // a view among the chapter's others
    Entry& entry = entries_.emplace_back(&object, above);
    for (Object& child : object.children) Add(child, &entry);
  }

  void Place() {
    FindTwins();
    for (Entry& entry : entries_) Measure(entry);
    ShareOut();
    for (Entry& entry : entries_)
      if (!entry.twin) Write(entry);
    for (Entry& entry : entries_)
      if (entry.twin) Write(entry);
  }

  static void PlaceRoot(Object& root);

 private:
  // What is drawn stands where it is drawn. `from` is what it hangs under, seen from the middle of
  // the drawing.
  static void StandAsDrawn(Object& object, Point from) {
    scene::Props& props = object.props;
    if (const pictures::Source* const source = object.source; source && source->whole.x > 0) {
      const Rect& box = source->box;
      if (!props.x) {
        props.x = box.x + box.w / 2 - source->whole.x / 2 - from.x;
        props.y = box.y + box.h / 2 - source->whole.y / 2 - from.y;
      }
      object.size = Extent::Given;
      object.picture = {box.w, box.h};
    }
    for (Object& child : object.children)
      StandAsDrawn(child, {from.x + props.x.value_or(0), from.y + props.y.value_or(0)});
  }

  // What is gathered in an item lies on its plate where it is drawn.
  static void StandInItem(Object& item) {
    if (!item.name.starts_with("inv_") || !item.source) return;
    const Rect& box = item.source->box;
    const Point whole = item.source->whole;
    for (Object& child : item.children)
      StandAsDrawn(child, {box.x + box.w / 2 - whole.x / 2, box.y + box.h / 2 - whole.y / 2});
  }

  // A picture or caption lies on the button that it hangs under, a hot spot on its picture, and
  // elsewhere a sparkle on its picture and a glow on what it lights up.
  void FindTwins() {
    std::unordered_map<std::string, Entry*> by_name;
    for (Entry& entry : entries_) {
      const std::string& name = entry.object->name;
      if (entry.IsHotSpot() || (entry.MayLieOn() && entry.above && entry.above->HasExtent())) {
        entry.twin = entry.above;
      } else if (!name.ends_with("_focus") && !name.starts_with("gfx_")) {
        Entry*& twin = by_name[std::string(AfterKind(name))];
        if (!twin || name.starts_with("spr_")) twin = &entry;
      }
    }
    FindMiniatures(by_name);
    for (Entry& entry : entries_) {
      std::string name(AfterKind(entry.object->name));
      const bool glow = name.ends_with("_focus");
      if (glow) name.resize(name.size() - std::string("_focus").size());
      if (entry.twin || !entry.MayLieOn() || !(glow || entry.object->name.starts_with("gfx_")))
        continue;
      if (const auto twin = by_name.find(name); twin != by_name.end()) entry.twin = twin->second;
    }
  }

  // "spr_hall_zz_chest_lamp" is the lamp in the chest, seen from the hall: small, at the chest's
  // gate.
  void FindMiniatures(const std::unordered_map<std::string, Entry*>& by_name) {
    constexpr double kSize = 20, kStep = 23, kBelow = 47;
    std::unordered_map<Entry*, int> number;
    for (Entry& entry : entries_) {
      const std::string name(AfterKind(entry.object->name));
      const size_t zone = name.find("_zz_");
      if (zone == Name::npos || !entry.MayLieOn()) continue;
      const std::string thing = name.substr(zone + 4);
      const auto gate = by_name.find(name.substr(0, zone + 1) + thing.substr(0, thing.find('_')));
      if (gate == by_name.end()) continue;
      const int place = number[gate->second]++;
      entry.twin = gate->second;
      entry.size = {kSize, kSize};
      entry.beside = Point{(place % 4 - 1.5) * kStep, kBelow + place / 4 * kStep};
    }
  }

  // What leads on is larger than what can be taken, where a place was chosen for it.
  static Point UsualSize(const Object& object) {
    const bool placed = object.props.x.has_value();
    if (placed && object.name.starts_with("grm_")) return {110, 140};
    for (const Name lens : {"gzz_", "gho_", "gmg_"})
      if (placed && object.name.starts_with(lens)) return {140, 140};
    return {kCell, kCell};
  }

  void Measure(Entry& entry) {
    const Object& object = *entry.object;
    entry.size = UsualSize(object);
    if (object.size == Extent::Given) entry.size = object.picture;
    if (object.size == Extent::Stage) entry.size = kStage;
    if (entry.InItem() && object.size == Extent::Unsaid) entry.size = entry.above->size;
    entry.wants_cell = ground_.cells.w > 0 && entry.HasExtent() && !object.props.x &&
                       !entry.OverStage() && !entry.InItem() && !entry.twin;
    entry.fixed = !entry.wants_cell && !entry.twin && (!entry.above || entry.above->fixed);
    if (entry.fixed) entry.position = Said(entry);
  }

  Point Said(const Entry& entry) const {
    const scene::Props& props = entry.object->props;
    if (!props.x && entry.object->size == Extent::Stage) return ground_.middle;
    const Point from = entry.From();
    return {from.x + props.x.value_or(0), from.y + props.y.value_or(0)};
  }

  void ShareOut() {
    std::vector<Entry*> waiting;
    std::vector<Rect> taken;  // by what can be pressed and has a place of its own
    for (Entry& entry : entries_) {
      if (entry.wants_cell) waiting.push_back(&entry);
      const scene::Props& props = entry.object->props;
      if (!entry.fixed || !props.x || !*props.input || !entry.HasExtent()) continue;
      const Rect area = props.hit.value_or(Around({}, entry.size));
      taken.push_back({entry.position.x + area.x, entry.position.y + area.y, area.w, area.h});
    }
    if (waiting.empty()) return;
    size_t cells = waiting.size();
    while (!Fill(waiting, taken, cells)) {
      if (++cells > 40 * waiting.size()) taken.clear();
    }
  }

  // Tries a grid of about so many cells; false when too few of them are free.
  bool Fill(const std::vector<Entry*>& waiting, const std::vector<Rect>& taken, size_t cells) {
    const Rect& area = ground_.cells;
    const double count = static_cast<double>(cells);
    const double columns = std::max(1.0, std::round(std::sqrt(count * area.w / area.h)));
    const double rows = std::ceil(count / columns);
    const Point step = {area.w / columns, area.h / rows};
    const double side = std::floor(std::min({kCell, step.x - kGap, step.y - kGap}));
    auto next = waiting.begin();
    for (double row = 0.5; row < rows; ++row) {
      for (double column = 0.5; column < columns && next != waiting.end(); ++column) {
        const Point middle = {std::round(area.x + column * step.x),
                              std::round(area.y + row * step.y)};
        const Rect cell = Around(middle, {side, side});
        if (std::ranges::any_of(taken, [&](const Rect& one) { return Meet(one, cell); })) continue;
        (*next)->position = middle;
        if ((*next)->object->size != Extent::Given) (*next)->size = {side, side};
        ++next;
      }
    }
    return next == waiting.end();
  }

  void Write(Entry& entry) const {
    Object& object = *entry.object;
    if (entry.twin) {
      const Rect on = entry.twin->object->props.hit.value_or(Around({}, entry.twin->size));
      entry.position = {entry.twin->position.x + on.x + on.w / 2,
                        entry.twin->position.y + on.y + on.h / 2};
      if (entry.beside) {
        entry.position.x += entry.beside->x;
        entry.position.y += entry.beside->y;
      } else if (object.size == Extent::Unsaid) {
        entry.size = {on.w, on.h};
      }
    } else if (!entry.wants_cell && !entry.fixed) {
      entry.position = Said(entry);
    }
    // What is drawn sparkles itself, not somewhere near.
    if (entry.twin && entry.twin->object->source && object.kind == scene::Particles)
      object.props.mask = entry.twin->object->name;
    const Point from = entry.From();
    object.props.x = entry.position.x - from.x;
    object.props.y = entry.position.y - from.y;
    object.picture = entry.size;
    if (object.hit == Extent::Stage)
      object.props.hit = Around(
          {ground_.middle.x - entry.position.x, ground_.middle.y - entry.position.y}, kStage);
    if (object.kind == scene::Group && entry.HasExtent() && !object.props.hit && !object.source)
      object.props.hit = Around({}, entry.size);
    if (object.kind == scene::Text && entry.wants_cell && !object.props.wrap)
      object.props.wrap = entry.size.x;
  }

  const Ground& ground_;
  std::deque<Entry> entries_;
};

void Layout::PlaceRoot(Object& root) {
  const Ground* const ground = GroundOf(root);
  Layout layout(ground ? *ground : kWidget);
  if (ground) {
    if (root.size != Extent::Given) root.picture = ground->picture;
    // What a room holds has stage coordinates.
    const Point middle = ground->cells.x > 0 ? ground->middle : Point{};
    if (ground->cells.x > 0) {
      root.props.drawoff_x = middle.x;
      root.props.drawoff_y = middle.y;
    }
    for (Object& child : root.children) {
      StandAsDrawn(child, {-middle.x, -middle.y});
      layout.Add(child);
    }
  } else {
    for (Object& child : root.children) StandInItem(child);
    layout.Add(root);
  }
  layout.Place();
}

}  // namespace

void PlaceObjects(File& file) {
  for (Object& root : file.objects) Layout::PlaceRoot(root);
}
