#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

void AndroidBackPressed();

}  // namespace common_impl
