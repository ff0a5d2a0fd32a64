#pragma once
#include "platform/platform.h"

// Things that go their way by themselves, and a watch that sees them meet.
namespace story {

using namespace platform;

struct Waypoint {
  double x, y;
  double z = 0;       // in front of others, on the way there
  double facing = 1;  // -1: mirrored
};
using Way = std::vector<Waypoint>;

// `pace` is the seconds for each pixel. Whoever is sent another way reports no end of the first.
void Walk(const std::string& object, const Way& way, double pace, const Fn& end = {});
void Patrol(const std::string& object, const Way& way, double pace);  // again and again
void Halt(const std::string& object);                                 // where it is

// Twenty looks a second, until the timer object is stopped.
void Watch(const std::string& timer, const std::string& object, const Names& others, const Fn& met);

}  // namespace story
