#pragma once
#include "platform/scene_data.h"

namespace platform::scene_data {

// `place` is where the file lies, `path` what the game calls it.
File ReadFile(const std::string& place, Name path);

// The handlers that a file can bind.
inline const std::map<std::string_view, std::optional<Fn> scene::Props::*> kEvents = {
    {"press", &scene::Props::press}, {"release", &scene::Props::release},
    {"enter", &scene::Props::enter}, {"leave", &scene::Props::leave},
    {"lift", &scene::Props::lift},   {"carry", &scene::Props::carry},
    {"drop", &scene::Props::drop}};

}  // namespace platform::scene_data
