#pragma once
#include "platform/platform.h"

// What there is in the secret room: in each of its stages the player looks for all copies of one
// thing, in every room, against the clock. The level, its widgets and the saved record read it
// here.
namespace secret {

using namespace platform;

struct Kind {
  const char* name;
  int in_each_room;
};
inline constexpr Kind kKinds[] = {{"boat", 1},       {"richardskull", 2}, {"vikingsymbol", 3},
                                  {"coatofarms", 4}, {"timesymb", 5},     {"tree", 2}};

struct Room {
  const char* name;
  const char* ambience;
};
inline constexpr Room kRooms[] = {
    {"rm_vodezuzmansion_secret", "level2/env/aud_mcgraymansion_lvl2_env"},
    {"rm_mcgraycemetery_lvl2_secret", "level2/env/aud_mcgraycemetery_lvl2_env"},
    {"rm_mcgraystudy_secret", "level2/env/aud_mcgraystudy_lvl2_env"},
    {"rm_mcgraytombchest_secret", "level2/env/aud_mcgraytombchest_env"}};

// A win may earn them all.
inline constexpr const char* kBadges[] = {"win_secret", "less_12minutes", "less_6minutes",
                                          "no_hint"};

inline std::string Event(const std::string& kind) { return "get_" + kind + "_secret"; }
inline Value& Record() { return profiles::profile_global()["secret"]; }

struct Clock {
  int hours, minutes, seconds;
};
inline Clock ReadClock(double time) {
  const int seconds = static_cast<int>(time);
  return {seconds / 3600, seconds / 60 % 60, seconds % 60};
}

}  // namespace secret
