#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Items that open into a view of their own.
void ShowDeployInv(const std::string& item);  // inv_...
void HideDeployInv();
void SetInvPlusRGB(const std::string& item, bool on);  // the light that says: something to do here

}  // namespace common_impl
