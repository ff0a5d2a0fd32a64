#pragma once
#include "platform/play/play.h"

namespace platform::play {

const Guide& CurrentGuide();
bool Holds(Names condition);  // throws a Failure when there is no such condition

}  // namespace platform::play
