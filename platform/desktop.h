#pragma once
#include "platform/game.h"

// All answer whether it was done.
namespace platform::desktop {

bool CopyToDocuments(Name asset);  // path without extension, only below assets/
bool InstallScreensaver(Name asset);
bool OpenPage(Name address);  // http and https only, never through a shell

}  // namespace platform::desktop
