/*
 * Turns SDL's key codes into the game's numbers: runs of consecutive keys are shifted by a
 * constant, and the rest are looked up in a table.
 */
#include "platform/window/keys.h"

#include <map>

namespace platform::window {

int KeyCode(SDL_Keycode key) {
  // SDL gives letters in lower case: 'c', 99, becomes 'C', 67.
  if (key >= SDLK_a && key <= SDLK_z) return key - SDLK_a + 'A';
  if (key >= SDLK_F1 && key <= SDLK_F12) return key - SDLK_F1 + 112;
  // The keypad's 0 comes after its 9 in SDL, not before its 1, so it stands in the table.
  if (key >= SDLK_KP_1 && key <= SDLK_KP_9) return key - SDLK_KP_1 + 97;
  static const std::map<SDL_Keycode, int> kOthers = {
      {SDLK_BACKSPACE, 8},   {SDLK_TAB, 9},        {SDLK_RETURN, 13},     {SDLK_KP_ENTER, 13},
      {SDLK_LSHIFT, 16},     {SDLK_RSHIFT, 16},    {SDLK_LCTRL, 17},      {SDLK_RCTRL, 17},
      {SDLK_LALT, 18},       {SDLK_RALT, 18},      {SDLK_PAUSE, 19},      {SDLK_ESCAPE, 27},
      {SDLK_SPACE, 32},      {SDLK_PAGEUP, 33},    {SDLK_PAGEDOWN, 34},   {SDLK_END, 35},
      {SDLK_HOME, 36},       {SDLK_LEFT, 37},      {SDLK_UP, 38},         {SDLK_RIGHT, 39},
      {SDLK_DOWN, 40},       {SDLK_INSERT, 45},    {SDLK_DELETE, 46},     {SDLK_KP_0, 96},
      {SDLK_KP_PLUS, 107},   {SDLK_KP_MINUS, 109}, {SDLK_SEMICOLON, 186}, {SDLK_EQUALS, 187},
      {SDLK_COMMA, 188},     {SDLK_MINUS, 189},    {SDLK_PERIOD, 190},    {SDLK_SLASH, 191},
      {SDLK_BACKQUOTE, 192}, {SDLK_AC_BACK, 27}};
  // Digits have the same number on both sides: '7' is 55.
  if (key >= SDLK_0 && key <= SDLK_9) return key;
  const auto other = kOthers.find(key);
  return other == kOthers.end() ? 0 : other->second;
}

}  // namespace platform::window
