#pragma once
#include "assets/story/rows.h"

namespace story::levelext {

// It is there, and can be pressed, only after these events.
inline Together ThereAfter(const Names& events, const std::string& thing) {
  return {.events = events, .scene = {Enable("obj_" + thing)}};
}

// What still lies in a close-up is in the way of what is brought there. Stands after the item's
// Use, which takes it as soon as it can.
inline WrongUse InTheWay(const std::string& item, const std::string& place) {
  return {.item = item, .place = place, .then = {Remark("bbt_take_first")}};
}

}  // namespace story::levelext
