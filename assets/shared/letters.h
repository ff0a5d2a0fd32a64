#pragma once
#include "platform/game.h"

// Names as players type them.
namespace common {

std::string Upper(const std::string& text);
std::string Lower(const std::string& text);

}  // namespace common
