#pragma once
#include "platform/play/play.h"

// What a play script can ask this game, and how a player gets at things in it.
platform::play::Guide PlayGuide();
