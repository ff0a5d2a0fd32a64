#pragma once
#include "platform/play/play.h"

namespace platform::play {

const Guide& CurrentGuide();
// Why a press does not reach an object, as someone before the screen would tell it.
std::string Obstacle(const std::string& object);

bool Holds(Names condition);                  // throws a Failure when there is no such condition
std::string Instead(const Names& condition);  // what there is while it does not hold

}  // namespace platform::play
