#pragma once
#include "platform/game.h"

// assets/config.yaml, and what the program was started with over it.
namespace platform::config {

std::string Text(Name name);  // "" when unset
double Number(Name name, double otherwise);
std::string Address(Name name);  // of a page; on macs "page.terms.mac" comes before "page.terms"

}  // namespace platform::config
