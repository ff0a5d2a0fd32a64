#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Hidden-object scenes, by their word. A room that is not named is the one on screen.
void InitHo(const std::string& scene);
void SetMarkedTask(const std::string& scene, const std::string& task);
void UnmarkTask(const std::string& scene, const std::string& task);
bool IsUnmarkedTask(const std::string& scene, const std::string& task);
void HoTaskFind(const std::string& object, const std::string& task, const std::string& room = "",
                bool no_anim = false, bool no_sound = false);
void HoItemFind(const std::string& picture);  // a picture of the item panel was dropped

}  // namespace common_impl
