#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

void AndroidBackPressed();  // or Escape on a computer

}  // namespace common_impl
