#pragma once
#include "platform/game.h"

namespace platform::level {

// Only a request: the running handler goes on in the old level, then everything of it ends without
// a report, the module is loaded and the trigger "common.Start('<level>','<parameter>');" is run.
void Switch(Name module, Name trigger, int flag = 1);
void Pause(bool on);  // what hangs under level_root stands still; a plain switch, not counted
bool Paused();
void Quit();

}  // namespace platform::level
