#pragma once
#include "platform/scene.h"

namespace platform::strings {

// A single entry, as scene data has them beside their objects. A copy of a text has a key of its
// own and is translated with its original.
void Add(Name key, Name text, Name original = {});
std::string Shown(const scene::State&);  // what a text object shows
// What a translation has that no text of the game has, and which of its numbers and names it lost.
Names FaultsOfTranslation();  // for developers

}  // namespace platform::strings
