#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Agents and the skull.
void SetPortrait(int count);
void SetCurrentPortrait(int agent);
void SkullShow();
void SkullHide();

}  // namespace common_impl
