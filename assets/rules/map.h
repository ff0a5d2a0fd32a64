#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// The map.
void VisitMapRoom(const std::string& word);
void LockMapRoom(const std::string& word, bool lock);
void MapSetTask();  // before it opens
bool& is_in_map();  // while it is open

}  // namespace common_impl
