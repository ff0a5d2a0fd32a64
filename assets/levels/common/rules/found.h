#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// A found object leaves the scene.
void PlayEffectHO(const std::string& object, const Fn& on_end = {});

}  // namespace common_impl
