#include "platform/debug.h"

#include "platform/course.h"
#include "platform/input_events.h"

namespace platform::debug {

void Mouse(int kind, Point on_stage) {
  engine::After(0, [kind, on_stage] {
    if (kind == 3) input::Press(on_stage);
    if (kind == 4) input::Release(on_stage);
    if (kind == 5) input::Move(on_stage);
  });
}

void Key(int code) {
  engine::After(0, [code] { engine::TakeKey(code); });
}

void TestMode(int on, double speed) { engine::Hurry(on ? speed : 1); }

void ReleaseUnused() {}  // only phones are short of memory

}  // namespace platform::debug
