#pragma once
#include "platform/game.h"

// What happened, for whoever looks for a fault: log.txt beside the saved games.
namespace platform::log {

void Line(Name text);   // every build
void Trace(Name text);  // developer builds

// In a scene file, string table or configuration file. A developer's build stops there; a player's
// notes it and plays on.
void Fault(const std::string& what);

}  // namespace platform::log
