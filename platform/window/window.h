#pragma once
#include "platform/game.h"

namespace platform::window {

// Plays the game in a window until it is closed. What it returns is the program's exit code.
int Open(const Setup&, const Fn& offer);

// Shows the games that `play` begins with the setup it is given, on the whole screen.
int Watch(const Setup&, const std::function<int(const Setup&)>& play);

}  // namespace platform::window
