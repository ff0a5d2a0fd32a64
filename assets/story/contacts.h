#pragma once
#include "assets/story/rows.h"

// A device with a list of three contacts. Two buttons choose one after the other, and only the last
// one leads on. Which is chosen lasts until the next load.
namespace story {

struct Contacts {
  std::string item;  // whose view it is
  // obj_deploy_inv_<item>_up and _down, where they are called after another word.
  std::string buttons;
  std::string sound;  // of both
  Names arrows;       // shine while the list can be turned: up, then down
  std::string list;   // moves up by `height` for each contact, under the input lock; none: at once
  double height = 0;
  std::function<void(Director&, int contact)> shown;  // what else tells which one is chosen
  Names leads_to;  // rows that the last one plays, one each time; the list begins anew in between
};
inline constexpr char kRing[] = "level1/sfx/aud_ringconnector_inv";  // loops while it rings
Press ContactUp(const Contacts&);
Press ContactDown(const Contacts&);
Condition OnLastContact(const std::string& item);

}  // namespace story
