#pragma once
#include <optional>
#include <string_view>

// The game's mouse cursors, in the order in which they are loaded.
enum CursorId {
  CURSOR_NULL,  // shows none: the dragged item stands in for it
  CURSOR_DEFAULT,
  CURSOR_LOUPE,
  CURSOR_GET,
  CURSOR_GET_W,  // _W: on the hand of the third agent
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

// Scene data names cursors by these words.
std::optional<CursorId> CursorByName(std::string_view name);
