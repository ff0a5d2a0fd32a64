#pragma once

// The game's mouse cursors, in the order in which they are loaded.
enum CursorId {
  CURSOR_NULL,  // shows none: the dragged item stands in for it
  CURSOR_DEFAULT,
  CURSOR_LOUPE,
  CURSOR_GET,
  CURSOR_GET_W,
  CURSOR_HAND,
  CURSOR_HAND_W,
  CURSOR_USE,
  CURSOR_DOWN,
  CURSOR_UP,
  CURSOR_LEFT,
  CURSOR_RIGHT,
  CURSOR_FINGER,
  CURSOR_DIALOG,
  CURSOR_LOCK
};
