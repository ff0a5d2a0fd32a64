#include "assets/shared/looks.h"

#include <algorithm>
#include <ranges>

#include "assets/shared/labels.h"
#include "assets/shared/object_names.h"
#include "platform/input.h"
#include "platform/pictures.h"
#include "platform/texts.h"

using namespace platform;
using looks::Look;
using looks::Shape;

namespace {

struct Naming {
  Name begins;
  Shape shape;
};
constexpr Naming kNamings[] = {{"rm_", Shape::Room},
                               {"ho_", Shape::Room},
                               {"mg_", Shape::Room},
                               {"zz_", Shape::CloseUp},
                               {"deploy_inv_", Shape::ItemView},
                               {"grm_", Shape::Door},
                               {"gho_", Shape::Lens},
                               {"gmg_", Shape::Lens},
                               {"gzz_", Shape::Lens},
                               {"inv_", Shape::Item},
                               {"spr_bottom_background", Shape::Panel},
                               {"menu_", Shape::Button},
                               {"spr_achievements_", Shape::Item},
                               {"spr_int_achievements_icon", Shape::Item},
                               {"btn_", Shape::Button}};

// What is called like its widget is the panel that the rest of it lies on.
bool IsPanel(const scene::Node& node) {
  const Name widget = names::AfterKind(node.name);
  if (!widget.starts_with("int_") || widget.starts_with("int_button_")) return false;
  if (!node.state.res.empty()) return false;
  for (const scene::Node* above = node.parent; above; above = above->parent)
    if (above->name == widget) return true;
  return false;
}

// A letter that has been brought near, to be read.
bool IsOpenLetter(const scene::Node& node) {
  return node.name.ends_with("_big") && std::ranges::any_of(node.children, [](const auto* child) {
           return child->kind == scene::Text;
         });
}

bool CoversStage(const scene::Node& node) {
  return node.picture.x * node.state.scale_x >= 1024 && node.picture.y * node.state.scale_y >= 768;
}

// "spr_hall_zz_chest_lamp" is the lamp in the chest, seen from the hall, if the hall has a name for
// it.
bool IsFarAway(Name name) { return names::Contains(name, "_zz_"); }

// What nothing can be done with is a part of the painting, and seen only if the scene has a name, a
// picture or words for it. A search and a puzzle show everything.
bool IsHidden(const scene::Node& node) {
  const scene::Node* const place = names::PlaceOf(node);
  const bool shows_all = place->name.starts_with("ho_") || place->name.starts_with("mg_");
  const auto is_text = [](const scene::Node* child) { return child->kind == scene::Text; };
  return !node.state.input && !shows_all && node.state.res.empty() &&
         std::ranges::none_of(node.children, is_text) && labels::Given(node).empty();
}

// What sparkles can be taken. So can "spr_hall_cloth_lvl2", if there is an inv_cloth_lvl2.
bool IsItem(Name name) {
  if (scene::Exists("gfx_" + std::string(names::AfterKind(name)))) return true;
  for (size_t at = name.find('_'); at != Name::npos; at = name.find('_', at + 1))
    if (scene::Exists("inv" + names::WholeItem(name.substr(at)))) return true;
  return false;
}

Shape ShapeOfSprite(const scene::Node& node) {
  const std::string name = names::InBar(node);
  if (names::Contains(node.state.res, "portr")) return Shape::Portrait;
  const bool of_interface = !names::PlaceOf(node) || names::AfterKind(name).starts_with("int_");
  if (names::Contains(name + '_', "_arrow_") && of_interface) return Shape::Arrow;
  const auto named = [&] { return !labels::Given(node).empty(); };
  if (IsFarAway(name) && !of_interface && !named()) return Shape::Nothing;
  // Not the button of the letter f, and not a lamp that the scene has a name for.
  for (const Name glow : {"_focus", "_f", "_pointer", "_light", "_on"})
    if (names::WithoutNumber(name).ends_with(glow) && !name.starts_with("btn_") && !named())
      return Shape::Glow;
  if (!names::RoomOnMap(name).empty())
    return node.state.active && !name.ends_with("_off") ? Shape::View : Shape::Button;
  for (const Name shown : {Name(name), Name(node.state.res)})
    if (shown.ends_with("miniback")) return Shape::View;
  for (const Naming& naming : kNamings)
    if (name.starts_with(naming.begins)) return naming.shape;
  for (const Name black : {"_black", "_black_screen", "_blackback", "_dark"})
    if (name.ends_with(black)) return Shape::Black;
  if (CoversStage(node)) return Shape::Room;
  if (!labels::WordsOn(node).empty()) return Shape::Page;
  if (IsPanel(node) || name.ends_with("_panel") || IsOpenLetter(node)) return Shape::Panel;
  if (of_interface || names::Contains(name, "_button")) return Shape::Button;
  if (IsHidden(node)) return Shape::Nothing;
  // A thing that can be taken looks as it will in the bar. Among what is searched for it hides.
  const bool hides = names::PlaceOf(node)->name.starts_with("ho_");
  return node.state.input && !hides && IsItem(name) ? Shape::Item : Shape::Plate;
}

// What moves is a part of the painting. At rest it is seen only if the scene has a name for it, and
// a thing without one lights up while it moves.
Shape ShapeOfFilm(const scene::Node& node) {
  if (CoversStage(node)) return Shape::Film;
  if (node.name.ends_with("_voc")) return Shape::Nothing;  // the lips of a speaker
  const bool moves = labels::IsAwaited(node);
  if (labels::Given(node).empty()) return moves ? Shape::Shine : Shape::Nothing;
  return moves ? Shape::Film : Shape::Plate;
}

// What can be done in a room is part of the painting, and has no picture of its own.
Shape ShapeOfGroup(const scene::Node& node) {
  if (!(node.has_hit || node.source) || !node.state.input || !node.state.active)
    return Shape::Nothing;
  const auto does = [&](Name part) { return names::Contains(node.name, part); };
  const bool of_board = does("_mmg_");  // a puzzle shows what can be pressed
  const bool place = !of_board && (does("_use_") || does("_clk_") || does("_see_"));
  const bool lit = node.name.ends_with("_focus");
  return place && !lit && names::PlaceOf(node) ? Shape::Place : Shape::Nothing;
}

Shape ShapeOf(const scene::Node& node) {
  switch (node.kind) {
    case scene::Sprite:
      return ShapeOfSprite(node);
    case scene::Grid:
      return node.state.hole.w > 0 ? Shape::Frame : Shape::Panel;
    case scene::Field:
      return Shape::Field;
    case scene::Animation:
      if (names::Contains(node.state.res, "/hint/")) return Shape::Mark;
      if (node.name.ends_with("_light")) {
        if (!names::PlaceOf(node)) return Shape::Glow;
        // Without all effects a room's own light is out.
        return node.parent->state.active ? Shape::Shine : Shape::Nothing;
      }
      if (node.state.tag == "skull_doit") return Shape::Glow;  // it has something to say
      return names::PlaceOf(node) ? ShapeOfFilm(node) : Shape::Button;
    case scene::Video:
      if (node.name.ends_with("_focus")) return Shape::Glow;
      return names::AfterKind(node.name).starts_with("int_") ? Shape::Button : ShapeOfFilm(node);
    case scene::Group:
      return ShapeOfGroup(node);
    default:
      return Shape::Nothing;
  }
}

// The game's windows are built of many pieces. Only the front one speaks, unless it is a text.
bool Speaks(const scene::Node& one, Shape below) {
  if (!one.state.visible || one.state.alpha <= 0) return false;
  if (one.kind == scene::Text) return !scene::ShownText(one).empty();
  const Shape shape = below == Shape::Button ? ShapeOf(one) : Shape::Nothing;
  return shape != Shape::Nothing && shape != Shape::Glow && shape != Shape::Mark &&
         shape != Shape::Shine;
}

bool NeedsName(const scene::Node& node, Shape shape) {
  constexpr double kLargestButton = 320;  // what is larger only carries others
  if (shape == Shape::Button &&
      ((node.kind != scene::Sprite && !names::Counts(node)) || node.picture.x > kLargestButton))
    return false;
  const auto speaks = [shape](const scene::Node* one) { return Speaks(*one, shape); };
  if (std::ranges::any_of(node.children, speaks)) return false;
  if (!node.parent) return true;
  const Rect area = scene::PictureArea(node);
  const double left = node.state.x + area.x, top = node.state.y + area.y;
  const auto& beside = node.parent->children;
  return std::none_of(std::ranges::find(beside, &node) + 1, beside.end(), [&](const auto* one) {
    const scene::State& at = one->state;
    return at.x >= left && at.x <= left + area.w && at.y >= top && at.y <= top + area.h &&
           speaks(one);
  });
}

// What is on the list, but cannot be found yet.
bool IsBackground(const scene::Node& node) {
  const scene::Node* const place = names::PlaceOf(node);
  return node.kind == scene::Sprite && place && place->name.starts_with("ho_") &&
         !node.state.input && !labels::Given(node).empty();
}

Look ContourOf(const scene::Node& drawn) {
  return {.shape = Shape::Contour, .named = false, .around = &drawn};
}

// In a place that is drawn, what can be done is seen in the drawing. It lights up where the item in
// the player's hand may belong.
Look LookInDrawing(const scene::Node& way, Shape shape) {
  const std::string item = input::Dragged();
  if (shape == Shape::Door || item.empty() || !scene::OriginOn(item, way.name)) return {};
  if (way.source) return ContourOf(way);
  for (const scene::Node* const picture : names::PicturesBeneath(way) | std::views::reverse)
    if (picture->source && !picture->source->within) return ContourOf(*picture);
  return {.shape = Shape::Glow, .named = false};
}

Look LookOf(const scene::Node& node) {
  const Shape shape = ShapeOf(node);
  const scene::Node* const place = names::PlaceOf(node);
  const scene::Node* const above = node.parent;
  const bool around = shape == Shape::Glow && node.kind != scene::Animation;  // else on its own
  if (around && above && above->source && above != place) return ContourOf(*above);
  const bool way = shape == Shape::Door || shape == Shape::Lens || shape == Shape::Place;
  if (way && place && place->source) return LookInDrawing(node, shape);
  switch (shape) {
    case Shape::Plate:
      return {shape, IsBackground(node) ? 0.4 : 1, NeedsName(node, shape)};
    case Shape::Button:
      // What the map does not show yet keeps its name to itself.
      if (node.name.ends_with("_off") && !names::RoomOnMap(node.name).empty())
        return {shape, 1, false};
      return {shape, 1, NeedsName(node, shape), names::Counts(node) ? node.state.frame : 0};
    case Shape::Film:
      return {shape, 1, NeedsName(node, shape), labels::SubtitlesTold(node)};
    case Shape::Item:
      return {shape, 1, NeedsName(node, shape)};
    case Shape::Place:
      return {shape, 1, NeedsName(node, shape), int(names::PicturesBeneath(node).size())};
    case Shape::View:
    case Shape::Panel:
    case Shape::Frame:
    case Shape::Arrow:
    case Shape::Field:
    case Shape::Glow:
    case Shape::Mark:
    case Shape::Shine:
    case Shape::Black:
      return {shape, 1, false};
    default:
      return {shape};
  }
}

}  // namespace

looks::Guide StandIns() { return {LookOf, labels::Of, labels::SubjectOf}; }
