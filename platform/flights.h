#pragma once
#include "platform/scene_tree.h"

// Objects on their way between scene, inventory bar and pointer; the transporter_... commands.
namespace platform::flights {

void FollowPointer();              // the holders that have reached it go with it
void ReachPointer();               // those on their way to it are there at once
void EndLevel();                   // those of the next one are not held
bool Carries(const scene::Node&);  // a holder takes it along with the pointer

}  // namespace platform::flights
