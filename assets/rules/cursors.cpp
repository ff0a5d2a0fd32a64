#include "assets/rules/cursors.h"

#include "assets/rules/events.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"

namespace {

// While the player prefers the system's cursors, the one with this number stands in.
enum SystemCursor {
  kNone = 0,
  kArrow = 2,
  kHand = 4,
  kQuestion = 5,
  kFourWays = 10,
  kUpward = 14,
};

struct Cursor {
  CursorId id;
  std::string_view name;
  std::string_view image;
  SystemCursor system;
};

// In the order of their numbers.
constexpr Cursor kCursors[] = {
    {CURSOR_NULL, "CURSOR_NULL", "", kNone},
    {CURSOR_DEFAULT, "CURSOR_DEFAULT", "assets/cursors/cursor", kArrow},
    {CURSOR_LOUPE, "CURSOR_LOUPE", "assets/cursors/cursor_loupe", kFourWays},
    {CURSOR_GET, "CURSOR_GET", "assets/cursors/cursor_get", kHand},
    {CURSOR_GET_W, "CURSOR_GET_W", "assets/cursors/cursor_get_w", kHand},
    {CURSOR_HAND, "CURSOR_HAND", "assets/cursors/cursor_hand", kHand},
    {CURSOR_HAND_W, "CURSOR_HAND_W", "assets/cursors/cursor_hand_w", kHand},
    {CURSOR_USE, "CURSOR_USE", "assets/cursors/cursor_use", kHand},
    {CURSOR_DOWN, "CURSOR_DOWN", "assets/cursors/cursor_down", kUpward},
    {CURSOR_UP, "CURSOR_UP", "assets/cursors/cursor_up", kUpward},
    {CURSOR_LEFT, "CURSOR_LEFT", "assets/cursors/cursor_left", kUpward},
    {CURSOR_RIGHT, "CURSOR_RIGHT", "assets/cursors/cursor_right", kUpward},
    {CURSOR_FINGER, "CURSOR_FINGER", "assets/cursors/cursor_finger", kHand},
    {CURSOR_DIALOG, "CURSOR_DIALOG", "assets/cursors/cursor_dialog", kQuestion},
    {CURSOR_LOCK, "CURSOR_LOCK", "assets/cursors/cursor_lock", kArrow},
};

}  // namespace

std::optional<CursorId> CursorByName(std::string_view name) {
  for (const Cursor& cursor : kCursors) {
    if (cursor.name == name) return cursor.id;
  }
  return {};
}

namespace common_impl {

void LoadStandardCursors() {
  for (const Cursor& cursor : kCursors) input::LoadCursor(cursor.image, cursor.system);
}

void SetCursor(int cursor) {
  if (!HelpAllowed("cursor")) return;
  constexpr int kThirdAgent = 3;
  if (common::progress_common().value("currentagent", 0) == kThirdAgent) {
    if (cursor == CURSOR_GET) cursor = CURSOR_GET_W;
    if (cursor == CURSOR_HAND) cursor = CURSOR_HAND_W;
  }
  input::Cursor(cursor);
}

}  // namespace common_impl
