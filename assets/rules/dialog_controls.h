#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Hover and press of the controls in the system dialogs.
void DialogButtonMouseDown(const std::string& dialog, const std::string& button);
void DialogCheckMouseEnter(const std::string& control);
void DialogCheckMouseLeave(const std::string& control);
void DialogScrollMouseEnter(const std::string& dialog, const std::string& slider);
void DialogScrollMouseLeave(const std::string& dialog, const std::string& slider);

}  // namespace common_impl
