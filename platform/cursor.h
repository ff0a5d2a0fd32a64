#pragma once
#include "platform/game.h"

// The picture at the pointer, for whoever draws it.
namespace platform::input {

struct CursorPicture {
  std::string image;
  int system_cursor = 0;
};
const CursorPicture* ShownCursor();  // null: none
void ForgetCursors();                // their numbers begin anew with each level

}  // namespace platform::input
