#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// A found object leaves the scene.
void PlayEffectHO(const std::string& object, const Fn& on_end = {});
// The same for whoever has a time and a place of his own: it fades in front of what lies in
// `above`.
void Dissolve(const std::string& object, const std::string& above, const anim::Keys& fade,
              const Fn& end);

}  // namespace common_impl
