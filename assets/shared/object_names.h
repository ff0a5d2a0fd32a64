#pragma once
#include "platform/scene_tree.h"

// What can be read out of the names of scene objects: "spr_hall_lamp3" is of the kind "spr", stands
// in the hall and is one lamp of several.
namespace names {

using platform::Name;

inline bool Contains(Name name, Name part) { return name.find(part) != Name::npos; }
inline Name AfterKind(Name name) { return name.substr(name.find('_') + 1); }
inline std::string LastWord(Name name) { return std::string(name.substr(name.rfind('_') + 1)); }
Name WithoutNumber(Name name);

// "lever13" is the first of three pieces, and in the bar lies lever33. Others keep their name.
std::string WholeItem(Name piece);

// "anm_lever33_num" says how many pieces are there, with a picture for each number.
inline bool Counts(const platform::scene::Node& node) {
  return node.kind == platform::scene::Animation && node.name.ends_with("_num");
}

// What stands behind the middle of a place to press or to use something on.
std::vector<const platform::scene::Node*> PicturesBeneath(const platform::scene::Node& place);

// "spr_map_screen_1_hall" shows the hall.
Name RoomOnMap(Name name);

// What flies into the bar is called as it will be there.
std::string InBar(const platform::scene::Node&);

// The room, scene, close-up, view or talk that an object stands in. Null for the game's windows.
const platform::scene::Node* PlaceOf(const platform::scene::Node&);

}  // namespace names
