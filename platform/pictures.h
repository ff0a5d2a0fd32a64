#pragma once
#include "platform/scene_tree.h"

// How large pictures are, known without drawing them.
namespace platform::pictures {

// A picture file that exists decides; a stand-in is as large as the scene data says.
void Measure(scene::Node&);

}  // namespace platform::pictures
