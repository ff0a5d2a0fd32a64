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

// What covers the scene or leads out of it waits until all that was found has gone: it would hang
// over whatever comes. What holds the game waits for items on their way into the bar, too.
void WhenLanded(const Fn& then, bool items = false);

}  // namespace common_impl
