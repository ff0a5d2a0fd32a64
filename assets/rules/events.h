#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Story events of the running progress type. An event without a record is neither done nor started.
void SetEventDone(const std::string& event);
bool IsEventDone(const std::string& event);
void SetEventStart(const std::string& event);
bool IsEventStart(const std::string& event);
Value* EventRecord(const std::string& event);  // null where the chapter does not list it

// Whether the game mode gives this help: always in casual and advanced, never in hardcore, by its
// own switch in custom ("hint", "skip", "tasks", "text", "cursor", "plus_inv").
bool HelpAllowed(const std::string& help);

}  // namespace common_impl
