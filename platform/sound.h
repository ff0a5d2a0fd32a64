#pragma once
#include "platform/game.h"

// Files are named by their path, without extension. Each Play is a sound of its own; where nothing
// can be heard it ends after its length all the same.
namespace platform::sound {

enum Channel { Sfx, Env, Music, Voice };

void Play(Channel, Name file, bool loop = false, double fade_in = 0, Fn end = {});
void Stop(Name file, double fade_out = 0);  // all that play this file now; none reports its end
void Pause(Name file, bool on);
void PauseAll(bool on);  // also holds what is started meanwhile
bool AllPaused();
void Mute(bool on);  // whatever the volumes are; they stay as the player has set them
bool Muted();
bool Missing();  // a player's machine has no sound device

}  // namespace platform::sound
