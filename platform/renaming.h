#pragma once
#include "platform/game.h"

// A second copy of a scene goes by names of its own, while what is written for it keeps the names
// of the first.
namespace platform::scene {

// Until the level ends, an object that is not found is looked up once more with the word exchanged,
// and a new one gets the exchanged name. Only whole words between underscores count.
void Rename(Name word, Name as);
std::string Renamed(Name name);

}  // namespace platform::scene
