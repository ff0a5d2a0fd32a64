#include "platform/cursor.h"

#include <algorithm>

#include "platform/engine.h"
#include "platform/input.h"

namespace platform::input {
namespace {

struct Cursors {
  std::vector<CursorPicture> pictures;
  size_t shown = 0;
};

}  // namespace

int LoadCursor(Name image, int system_cursor) {
  auto& pictures = engine::Own<Cursors>().pictures;
  pictures.push_back({std::string(image), system_cursor});
  return static_cast<int>(pictures.size()) - 1;
}

void Cursor(int number) { engine::Own<Cursors>().shown = static_cast<size_t>(std::max(number, 0)); }

const CursorPicture* ShownCursor() {
  const Cursors& own = engine::Own<Cursors>();
  return own.shown > 0 && own.shown < own.pictures.size() ? &own.pictures[own.shown] : nullptr;
}

void ForgetCursors() { engine::Own<Cursors>() = {}; }

}  // namespace platform::input
