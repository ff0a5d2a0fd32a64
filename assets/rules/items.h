#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Items and remarks.
bool ApplyObj(const std::string& item, const std::string& target);   // was it dropped there?
double Distance(const std::string& item, const std::string& place);  // from the middle of an item
void GetItem();                                                      // the pick-up sound
void ShowBbt(const std::string& remark);
void WrongApply();  // a piece dropped on the wrong place
void TurnChildGfx(const Names& parents, const std::string& key, const std::string& effect);

// The module of what lies in front: the top zone, an item's open view, or the room on screen.
std::string PlaceInFront();

}  // namespace common_impl
