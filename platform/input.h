#pragma once
#include "platform/game.h"

// A press goes to the front-most object under it that takes input, and to nobody else. With `drag`
// on it follows the pointer, and after its drop it goes back, unless a handler has moved it.
namespace platform::input {

Point Pointer();  // on the stage; on touch screens the last touch

int LoadCursor(Name image, int system_cursor);  // numbers 0, 1, 2 ... from every level start
void Cursor(int number);                        // at once, until the next call; 0 shows none

std::string Dragged();  // the object being dragged, or ""
void EndDrag();         // drops it now

// Only touch screens know these.
void DragMode(int on);
void MultiTouch(bool on);

}  // namespace platform::input
