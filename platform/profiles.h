#pragma once
#include "platform/game.h"

// The players and their saved records. A record that could not be read is never written over.
namespace platform::profiles {

enum Status { profile_status, no_profiles_status, profile_error_status };
struct Who {
  Status status = no_profiles_status;
  std::string name = {};  // only with profile_status
};

Value& profile_global();  // the live record; exists, empty, before the first start
void Reset();             // a new empty one
Names List();             // in the order of creation
Who Current();
bool Add(Name name);  // at the end, not selected; false: refused
void Remove(Name name);
void Select(Name name);  // an unknown or empty name: nothing
// The last save that can be read. False: there is none, and the live record stays as it is.
bool Load();
bool Save();  // list, selection and live record; false: it failed

}  // namespace platform::profiles
