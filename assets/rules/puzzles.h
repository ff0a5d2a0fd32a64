#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Mini-games: their buttons, each with a skip charge of its own. One that is not named is the one
// on screen. True: shown for the first time; left unsolved.
bool MiniGameShow(const std::string& name = "");
bool MiniGameHide(const std::string& name = "");
std::string GetCurrentMgName();  // "" when none is open

}  // namespace common_impl
