#pragma once
#include "platform/game.h"

// assets/config.yaml, and what the program was started with over it.
namespace platform::config {

std::string Text(Name name);  // "" when unset
double Number(Name name, double otherwise);

}  // namespace platform::config
