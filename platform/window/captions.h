#pragma once
#include "platform/scene_tree.h"

namespace platform::window {

// A name that a person can read, made from the one in the scene file: "spr_office_red_key", which
// lies in "rm_office", is "Red Key". Empty for what would say nothing, as frames and glows.
std::string Caption(const scene::Node&);

}  // namespace platform::window
