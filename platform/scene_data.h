#pragma once
#include "platform/game.h"

namespace platform::scene_data {

// Makes the objects of the YAML file that lies beside a module.
bool Load(Name path);  // false: no file

}  // namespace platform::scene_data
