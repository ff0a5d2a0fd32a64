#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// The short-lived markers with which a hint points at things.
bool IsMarked(const std::string& target);
void CreateHintObj(const std::string& target, const std::string& place);  // in a room, zone or view
void CreateInvHintPartSys(const std::string& item);                       // in the inventory bar
// While it is up: as soon as its thing is gone, hidden or cannot be pressed any more, it ends.
void KeepWith(const std::string& thing, const std::string& mark, const Fn& end);
void DeleteHintFx();  // takes all away

}  // namespace common_impl
