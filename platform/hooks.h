#pragma once
#include "platform/modules.h"

// Calls that their caller goes on after, whatever they throw: that is logged and reported.
namespace platform::modules {

void Try(Name what, const Fn& part);
void Hook(Name module, Name op);  // which may be missing

}  // namespace platform::modules
