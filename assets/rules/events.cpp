#include "assets/rules/events.h"

#include "assets/rules/port.h"
#include "assets/shared/common.h"

// The story's progress. Everything that content remembers is an event of the chapter's list, and
// is marked and asked for here.
namespace common_impl {
namespace {

Value* Field(Value* record, const std::string& name) {
  if (!record || !record->is_object() || !record->contains(name)) return nullptr;
  return &(*record)[name];
}

bool Has(const std::string& event, const char* flag) {
  const Value* record = EventRecord(event);
  return record && record->value(flag, 0) > 0;
}

bool Mark(const std::string& event, const char* flag) {
  Value* record = EventRecord(event);
  if (!record) {
    log::Line("The chapter has no event " + event);
    return false;
  }
  (*record)[flag] = 1;
  return true;
}

// What the makers want to know of players on phones.
void Report(const std::string& event) {
  constexpr int kOpened = 13, kTaken = 16;
  const std::string prefix = common::GetObjectPrefix(event);
  if (prefix == "opn") phone::Analytics(kOpened, common::GetObjectName(event));
  if (prefix == "get") phone::Analytics(kTaken, common::GetObjectName(event));
}

}  // namespace

Value* EventRecord(const std::string& event) {
  Value* progress = Field(&profiles::profile_global(), "progress");
  return Field(Field(progress, common::currentprogress()), event);
}

void SetEventDone(const std::string& event) {
  if (Mark(event, "done") && port::inDevices()) Report(event);
}

bool IsEventDone(const std::string& event) { return Has(event, "done"); }

void SetEventStart(const std::string& event) { Mark(event, "start"); }

bool IsEventStart(const std::string& event) { return Has(event, "start"); }

bool HelpAllowed(const std::string& help) {
  const common::GameMode mode = common::GetGameMode();
  if (mode != common::kCustom) return mode != common::kHardcore;
  return profiles::profile_global().value("gamemode_custom", Value::object()).value(help, false);
}

}  // namespace common_impl
