#pragma once
#include "platform/game.h"

// All answer whether it was done.
namespace platform::desktop {

bool CopyToDocuments(Name asset);                     // path without extension, only below assets/
bool OpenPage(Name address);                          // http and https only, never through a shell
bool OpenOwnPage(const std::filesystem::path& file);  // that came with the game

}  // namespace platform::desktop
