#pragma once
#include "platform/speaker.h"

// What stands in for the game's sounds until they are recorded.
platform::sound::Imitations SoundStandIns();
