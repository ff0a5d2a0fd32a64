#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Hints. Every module writes a record for each of its events; the hint button shows the first that
// is not done.
enum class HintType { Get, Use, Click, Win, GetSecret };
struct HintRecord {
  HintType type = HintType::Get;
  std::string room;     // rm_..., "int_deploy_inv" inside an item's view, "rm_" inside a mini-game
  std::string zz;       // what holds the targets, if not the room itself: zone, view, scene, ...
  std::string zz_gate;  // the object that leads there
  std::string get_obj;  // Get: the object to take
  std::string inv_obj;  // Use: the item
  std::string use_place;  // Use, Click, Win: where to drop it, what to press
  bool in_list = false;   // Win: the list of the search knows what to show
};
std::map<std::string, HintRecord>& hint();  // by event
std::string& HintDialog();                  // the event whose teleport dialog is open, or ""
void ButtonHint_Click(bool hint_state);
void HoHint_NoObjects();  // says that there is nothing to point at

}  // namespace common_impl
