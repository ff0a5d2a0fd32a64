#include "assets/shared/looks.h"

#include <algorithm>
#include <array>

#include "platform/strings.h"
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
                               {"gho_", Shape::Door},
                               {"gmg_", Shape::Door},
                               {"gzz_", Shape::Lens},
                               {"inv_", Shape::Item},
                               {"menu_", Shape::Button},
                               {"spr_achievements_", Shape::Item},
                               {"spr_int_achievements_icon", Shape::Item},
                               {"btn_", Shape::Button}};
constexpr std::array<Name, 5> kPlaces = {"rm_", "zz_", "ho_", "mg_", "deploy_inv_"};

// Words of a name that tell how an object is used, not what it is.
constexpr Name kUnspoken[] = {"int",    "impl",  "dialog", "button",   "back",  "focus",  "inv",
                              "deploy", "but",   "ext",    "scr",      "ce",    "clk",    "lvl1",
                              "lvl2",   "lvl3",  "menu",   "portrait", "morph", "layers", "hh",
                              "big",    "small", "noname", "portret",  "zz",    "ho"};

bool Contains(Name name, Name part) { return name.find(part) != Name::npos; }

Name AfterKind(Name name) { return name.substr(name.find('_') + 1); }

// "lamp3" is one lamp of several.
Name WithoutNumber(Name name) {
  const size_t last = name.find_last_not_of("0123456789");
  return last == Name::npos ? name : name.substr(0, last + 1);
}

std::string LastWord(Name name) { return std::string(name.substr(name.rfind('_') + 1)); }

// What flies into the bar looks as it will there.
std::string NameInBar(const scene::Node& node) {
  constexpr Name kFlight = "fly_int_inventory_";
  if (!node.parent || !node.parent->name.starts_with(kFlight) || !node.name.ends_with("_morph"))
    return node.name;
  const std::string flight = node.parent->name.substr(kFlight.size());  // of the item, numbered
  return "inv_" + flight.substr(0, flight.rfind('_'));
}

const scene::Node* PlaceOf(const scene::Node& node) {
  for (const scene::Node* above = node.parent; above; above = above->parent)
    if (std::ranges::any_of(kPlaces, [&](Name kind) { return above->name.starts_with(kind); }))
      return above;
  return nullptr;
}

// What is called like its widget is the panel that the rest of it lies on.
bool IsPanel(const scene::Node& node) {
  const Name widget = AfterKind(node.name);
  if (!widget.starts_with("int_") || widget.starts_with("int_button_")) return false;
  if (!node.state.res.empty()) return false;
  for (const scene::Node* above = node.parent; above; above = above->parent)
    if (above->name == widget) return true;
  return false;
}

bool CoversStage(const scene::Node& node) {
  return node.picture.x >= 1024 && node.picture.y >= 768;
}

// "spr_map_screen_1_hall" shows the hall.
Name RoomOnMap(Name name) {
  constexpr Name kScreen = "spr_map_screen_1_";
  const bool shows = name.size() > kScreen.size() && name.starts_with("spr_map_screen_");
  return shows ? name.substr(kScreen.size()) : Name();
}

Shape ShapeOfSprite(const scene::Node& node) {
  const std::string name = NameInBar(node);
  if (Contains(node.state.res, "portr")) return Shape::Portrait;
  const bool of_interface = !PlaceOf(node) || AfterKind(name).starts_with("int_");
  if (Contains(name + '_', "_arrow_") && of_interface) return Shape::Arrow;
  for (const Name glow : {"_focus", "_pointer", "_light", "_on"})
    if (WithoutNumber(name).ends_with(glow)) return Shape::Glow;
  if (!RoomOnMap(name).empty())
    return node.state.active && !name.ends_with("_off") ? Shape::View : Shape::Button;
  for (const Name shown : {Name(name), Name(node.state.res)})
    if (shown.ends_with("miniback")) return Shape::View;
  for (const Naming& naming : kNamings)
    if (name.starts_with(naming.begins)) return naming.shape;
  for (const Name black : {"_black", "_black_screen", "_blackback", "_dark"})
    if (name.ends_with(black)) return Shape::Black;
  if (CoversStage(node)) return Shape::Room;
  if (IsPanel(node)) return Shape::Panel;
  if (of_interface || Contains(name, "_button")) return Shape::Button;
  // A thing that can be taken looks as it will in the bar.
  return scene::Exists("inv_" + LastWord(name)) ? Shape::Item : Shape::Plate;
}

// What can be done in a room is part of the painting, and has no picture of its own. Neither has a
// press area under nothing but a word.
Shape ShapeOfGroup(const scene::Node& node) {
  if (!node.has_hit || !node.state.input || !node.state.active) return Shape::Nothing;
  const bool place = Contains(node.name, "_use_") || Contains(node.name, "_clk_");
  if (place && PlaceOf(node)) return node.name.ends_with("_focus") ? Shape::Nothing : Shape::Place;
  const auto is = [](scene::Kind kind) {
    return [kind](const scene::Node* child) {
      return child->kind == kind && !child->name.ends_with("_focus");
    };
  };
  const bool word = std::ranges::any_of(node.children, is(scene::Text)) &&
                    std::ranges::none_of(node.children, is(scene::Sprite));
  return word && node.state.press ? Shape::Button : Shape::Nothing;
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
      if (node.name.ends_with("_light") || Contains(node.state.res, "/hint/")) return Shape::Glow;
      return PlaceOf(node) ? Shape::Film : Shape::Button;
    case scene::Video:
      if (node.name.ends_with("_focus")) return Shape::Glow;
      return PlaceOf(node) || node.picture.x > 200 ? Shape::Film : Shape::Button;
    case scene::Group:
      return ShapeOfGroup(node);
    default:
      return Shape::Nothing;
  }
}

// The game's windows are built of many pieces, and what moves lies under what is done there. Only
// the front one speaks, unless it is a text.
bool Speaks(const scene::Node& one, Shape below) {
  if (!one.state.visible || one.state.alpha <= 0) return false;
  if (one.kind == scene::Text) return !scene::ShownText(one).empty();
  const bool layered = below == Shape::Button || below == Shape::Film;
  const Shape shape = layered ? ShapeOf(one) : Shape::Nothing;
  return shape != Shape::Nothing && shape != Shape::Glow;
}

bool NeedsName(const scene::Node& node, Shape shape) {
  constexpr double kLargestButton = 320;  // what is larger only carries others
  if (shape == Shape::Button && (node.kind != scene::Sprite || node.picture.x > kLargestButton))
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

Look LookOf(const scene::Node& node) {
  const Shape shape = ShapeOf(node);
  switch (shape) {
    case Shape::Plate:
    case Shape::Item:
      // What cannot be taken yet stays in the background.
      return {shape, node.state.input || !PlaceOf(node) ? 1 : 0.4, NeedsName(node, shape)};
    case Shape::Film:
      // Part of the painting until it moves; then it stays as it ended.
      return {shape,
              node.state.playing || CoversStage(node) ? 1
              : scene::Progress(node) > 0             ? 0.45
                                                      : 0.2,
              NeedsName(node, shape)};
    case Shape::Button:
      // What the map does not show yet keeps its name to itself.
      return {shape, 1, !node.name.ends_with("_off") && NeedsName(node, shape)};
    case Shape::Place:
      return {shape, 1, NeedsName(node, shape)};
    case Shape::View:
    case Shape::Panel:
    case Shape::Frame:
    case Shape::Arrow:
    case Shape::Field:
    case Shape::Glow:
      return {shape, 1, false};
    default:
      return {shape};
  }
}

// "red_key_focus" becomes "Red Key".
std::string Readable(Name name) {
  std::string readable;
  while (!name.empty()) {
    const size_t end = std::min(name.find('_'), name.size());
    const std::string word(WithoutNumber(name.substr(0, end)));
    name.remove_prefix(std::min(end + 1, name.size()));
    const bool number = word.find_first_not_of("0123456789") == std::string::npos;
    if (number || std::ranges::count(kUnspoken, word)) continue;
    if (!readable.empty()) readable += ' ';
    readable += static_cast<char>(std::toupper(static_cast<unsigned char>(word[0])));
    readable += word.substr(1);
  }
  return readable;
}

std::string NameOf(const scene::Node& node) {
  const std::string name = NameInBar(node);
  Name own = AfterKind(name);
  if (const scene::Node* const place = PlaceOf(node)) {
    const bool view = place->name.starts_with("deploy_inv_");
    const std::string word = std::string(view ? Name(place->name) : AfterKind(place->name)) + '_';
    if (own.starts_with(word)) own.remove_prefix(word.size());
  }
  // A counter has one picture for each number.
  if (node.kind == scene::Animation && own.ends_with("_num")) return Digits(node.state.frame);
  // Things to find, rooms, ways and items have names that players know.
  for (const std::string& key : {"tsk_" + std::string(AfterKind(name)), "pop_" + std::string(own),
                                 "inv_" + std::string(own)})
    if (strings::Known(key)) return strings::Get(key);
  // One object shows many things in turn: the speaker, the item in the middle.
  const std::string& shown = node.state.res;
  const std::string file = shown.substr(shown.rfind('/') + 1);
  const std::string agent = "str_int_dialog_portrait_" + LastWord(file);
  if (strings::Known(agent)) return strings::Get(agent);
  if (!shown.empty()) return Readable(file);
  const std::string item = "inv_" + LastWord(own);
  if (!strings::Known(item)) return Readable(own);
  return Readable(own.substr(0, own.rfind('_') + 1)) + " " + strings::Get(item);
}

// A small view of a room, on the map or in a window, is painted as the room itself.
std::string SubjectOf(const scene::Node& node) {
  if (const Name room = RoomOnMap(node.name); !room.empty()) return "rm_" + std::string(room);
  const std::string& shown = node.state.res;
  size_t place = 0;
  for (const Name kind : {"/rm_", "/ho_", "/mg_"})
    if (const size_t at = shown.rfind(kind); at != std::string::npos)
      place = std::max(place, at + 1);
  return place == 0 ? NameInBar(node) : shown.substr(place, shown.find('/', place) - place);
}

}  // namespace

looks::Guide StandIns() { return {LookOf, NameOf, SubjectOf}; }
