#pragma once
#include "platform/game.h"

// What players read. A text object that names a key shows its entry, {0} to {4} filled in from its
// parameters; what looks like a key and has no entry shows nothing.
namespace platform::strings {

void Load(Name path);  // later tables win
// From now on the texts of this table come in place of those that are loaded under the same keys.
void Translate(Name path);
std::string Get(Name key);
bool Has(Name key);  // asks without a complaint
// {toc: {header, chapters}, chapters: [{header, pages: [{text, images}]}]}; null if missing or
// damaged
Value Guide(Name path);

}  // namespace platform::strings
