#pragma once
#include "assets/levels/common/common_impl.h"

// The short-lived markers with which a hint points at things.
namespace common_impl {

bool IsMarked(const std::string& target);
void CreateHintObj(const std::string& target, const std::string& place);  // in a room, zone or view
void CreateInvHintPartSys(const std::string& item);                       // in the inventory bar

}  // namespace common_impl
