#pragma once
#include "platform/game.h"

// A letter may be several bytes long, and is never cut in half.
namespace platform::letters {

size_t Count(Name text);
void RemoveLast(std::string& text);

}  // namespace platform::letters
