#pragma once
#include "platform/scene.h"

namespace platform::strings {

void Add(Name key, Name text);  // a single entry, as scene data has them beside their objects
bool Known(Name key);           // there is an entry
std::string Shown(const scene::State&);  // what a text object shows

}  // namespace platform::strings
