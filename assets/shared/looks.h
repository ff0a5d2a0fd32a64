#pragma once
#include "platform/looks.h"

// What stands in for the game's pictures until they are painted.
platform::looks::Guide StandIns();
