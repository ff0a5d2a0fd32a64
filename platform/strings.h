#pragma once
#include "platform/game.h"

namespace platform::strings {

void Load(Name path);  // later tables win
std::string Get(Name key);
// {toc: {header, chapters}, chapters: [{header, pages: [{text, images}]}]}; null if missing or
// damaged
Value Guide(Name path);

}  // namespace platform::strings
