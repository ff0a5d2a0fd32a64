#include "platform/window/looks.h"

#include <array>

namespace platform::window {
namespace {

bool Contains(Name name, Name part) { return name.find(part) != Name::npos; }

struct Naming {
  Name begins;
  Shape shape;
};
constexpr std::array<Naming, 12> kNamings = {{{"rm_", Shape::Room},
                                              {"ho_", Shape::Room},
                                              {"mg_", Shape::Room},
                                              {"zz_", Shape::CloseUp},
                                              {"deploy_inv_", Shape::ItemView},
                                              {"grm_", Shape::Door},
                                              {"gho_", Shape::Door},
                                              {"gmg_", Shape::Door},
                                              {"gzz_", Shape::Lens},
                                              {"inv_", Shape::Item},
                                              {"btn_", Shape::Button},
                                              {"menu_", Shape::Button}}};

// The node's own name counts too, then those of its parents up to the root.
bool InPlace(const scene::Node& node) {
  for (const scene::Node* above = &node; above; above = above->parent)
    for (const Name begins : {"rm_", "zz_", "ho_", "mg_", "deploy_inv_"})
      if (above->name.starts_with(begins)) return true;
  return false;
}

// A thing that can be picked up looks as it will in the bar.
bool IsItem(Name name) {
  // The last word of the name decides: gho_hall_lamp asks for inv_lamp. Without an underscore,
  // npos + 1 wraps to 0 and the whole name is used.
  return scene::Find("inv_" + std::string(name.substr(name.rfind('_') + 1))) != nullptr;
}

Shape ShapeOfSprite(const scene::Node& node) {
  const Name name = node.name;
  // Tested before the beginnings, so that rm_hall_focus is a glow and not a room.
  for (const Name glow : {"_focus", "_light", "_on"})
    if (name.ends_with(glow)) return Shape::Glow;
  for (const Naming& naming : kNamings)
    if (name.starts_with(naming.begins)) return naming.shape;
  if (Contains(name, "black") || name.ends_with("_dark")) return Shape::Black;
  const bool covers_stage = node.picture.x >= 1024 && node.picture.y >= 768;
  if (covers_stage) return Shape::Room;
  if (!InPlace(node)) return Shape::Button;
  return IsItem(name) ? Shape::Item : Shape::Plate;
}

}  // namespace

Shape ShapeOf(const scene::Node& node) {
  switch (node.kind) {
    case scene::Sprite:
      return ShapeOfSprite(node);
    case scene::Grid:
      return Shape::Panel;
    case scene::Field:
      return Shape::Button;
    case scene::Animation:
      return InPlace(node) ? Shape::Film : Shape::Button;
    case scene::Video:
      return Shape::Card;
    case scene::Group: {
      // What can be done here has no picture of its own: in a painted room it is the painting.
      const bool place = Contains(node.name, "_use_") || Contains(node.name, "_clk_");
      const bool glow = node.name.ends_with("_focus");
      // It must also be active and take input at this moment, so the same node can change between
      // Place and Nothing.
      return place && !glow && node.state.input && node.state.active && InPlace(node)
                 ? Shape::Place
                 : Shape::Nothing;
    }
    default:
      return Shape::Nothing;
  }
}

bool HasText(const scene::Node& node) {
  const auto shows = [](const scene::Node& one) {
    return one.kind == scene::Text && one.state.visible && !scene::ShownText(one).empty();
  };
  // A text among the children counts wherever it lies.
  for (const scene::Node* child : node.children)
    if (shows(*child)) return true;
  if (!node.parent) return false;
  // Neighbours share the parent's coordinates, so positions compare directly. With x at 100 and an
  // area that begins at -50 and is 100 wide, a text placed from 50 to 150 fits, edges included;
  // its own width plays no part.
  const Rect area = scene::PictureArea(node);
  const double left = node.state.x + area.x, top = node.state.y + area.y;
  for (const scene::Node* beside : node.parent->children) {
    const scene::State& at = beside->state;
    if (at.x >= left && at.x <= left + area.w && at.y >= top && at.y <= top + area.h &&
        shows(*beside))
      return true;
  }
  return false;
}

}  // namespace platform::window
