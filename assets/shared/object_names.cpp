#include "assets/shared/object_names.h"

#include <algorithm>

#include "platform/platform.h"

using namespace platform;

namespace names {

Name WithoutNumber(Name name) {
  const size_t last = name.find_last_not_of("0123456789");
  return last == Name::npos ? name : name.substr(0, last + 1);
}

std::string WholeItem(Name piece) {
  std::string item(piece);
  const size_t count = item.find_last_not_of("0123456789") + 1;
  if (item.size() == count + 2) item[count] = item[count + 1];
  return item;
}

std::vector<const scene::Node*> PicturesBeneath(const scene::Node& place) {
  const Rect hit = scene::HitArea(place);
  const Point middle = {place.state.x + hit.x + hit.w / 2, place.state.y + hit.y + hit.h / 2};
  std::vector<const scene::Node*> pictures;
  for (const scene::Node* const one : place.parent->children) {
    const scene::State& state = one->state;
    if (one->kind != scene::Sprite && one->kind != scene::Animation) continue;
    if (!state.visible || state.alpha <= 0) continue;
    const Rect area = scene::PictureArea(*one);
    const double x = middle.x - state.x - area.x, y = middle.y - state.y - area.y;
    if (x >= 0 && x <= area.w && y >= 0 && y <= area.h) pictures.push_back(one);
  }
  return pictures;
}

Name RoomOnMap(Name name) {
  constexpr Name kScreen = "spr_map_screen_1_";
  const bool shows = name.size() > kScreen.size() && name.starts_with("spr_map_screen_");
  return shows ? name.substr(kScreen.size()) : Name();
}

std::string InBar(const scene::Node& node) {
  constexpr Name kFlight = "fly_int_inventory_";
  if (!node.parent || !node.parent->name.starts_with(kFlight) || !node.name.ends_with("_morph"))
    return node.name;
  const std::string flight = node.parent->name.substr(kFlight.size());  // of the item, numbered
  return "inv_" + flight.substr(0, flight.rfind('_'));
}

// What has been found fades in front of everything, under sparks that are named after it. It still
// looks as it did in its place.
static const scene::Node* FormerPlace(const scene::Node& node) {
  if (!scene::Exists("pfx_effect_ho_" + node.name)) return nullptr;
  const Name thing = AfterKind(node.name);
  for (size_t end = thing.rfind('_'); end != Name::npos; end = thing.substr(0, end).rfind('_'))
    for (const char* const kind : {"rm_", "zz_", "ho_", "mg_"})
      if (const auto* const place = scene::Find(kind + std::string(thing.substr(0, end))))
        return place;
  return nullptr;
}

const scene::Node* PlaceOf(const scene::Node& node) {
  static constexpr Name kPlaces[] = {"rm_", "zz_", "ho_", "mg_", "deploy_inv_", "dlg_"};
  for (const scene::Node* above = node.parent; above; above = above->parent)
    if (std::ranges::any_of(kPlaces, [&](Name kind) { return above->name.starts_with(kind); }))
      return above;
  return FormerPlace(node);
}

}  // namespace names
