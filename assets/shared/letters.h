#pragma once
#include "platform/game.h"

// Names as players type them. A letter may be several bytes long and is never cut in half.
namespace common {

std::string Upper(const std::string& text);
std::string Lower(const std::string& text);
void RemoveLastLetter(std::string& text);

}  // namespace common
