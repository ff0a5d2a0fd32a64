#pragma once
#include "platform/game.h"

namespace platform::input {

Point Pointer();                                // on the stage; on touch screens the last touch
int LoadCursor(Name image, int system_cursor);  // numbers 0, 1, 2 ... from every level start
void Cursor(int number);                        // at once, until the next call; 0 shows none
std::string Dragged();                          // the object being dragged, or ""
void EndDrag();                                 // drops it now
void DragMode(int on);                          // touch screens only
void MultiTouch(bool on);                       // touch screens only

}  // namespace platform::input
