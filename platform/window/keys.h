#pragma once
#include <SDL_keycode.h>

namespace platform::window {

// The game numbers keys as Windows does; 0 for one without a number.
int KeyCode(SDL_Keycode key);

}  // namespace platform::window
