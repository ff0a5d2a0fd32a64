#pragma once
#include "platform/game.h"

namespace platform::video {

void Play(Name object, Fn end = {});
void Stop(Name object);
void Pause(Name object, bool on);

}  // namespace platform::video
