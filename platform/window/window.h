#pragma once
#include "platform/game.h"

namespace platform::window {

// Plays the game in a window until it is closed. What it returns is the program's exit code.
int Open(const Setup&, const Fn& offer);

}  // namespace platform::window
