#pragma once
#include "platform/game.h"

namespace platform::video {

void Play(Name object, Fn end = {});
void Stop(Name object);
void Pause(Name object, bool on);

using Subtitles = std::map<double, std::string>;  // text by moment; "" takes it away
Subtitles Lines();                                // of the film that runs now

}  // namespace platform::video
