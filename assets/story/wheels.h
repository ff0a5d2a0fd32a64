#pragma once
#include "assets/story/rows.h"

// A lock of wheels that is no mini-game: no buttons, no stopwatch, and after a load it begins anew.
// A press turns a wheel by one sign; after the last comes the first. Once all show the right ones,
// the cut-scene `event` plays. Its hint is the object that this lock moves to the first wrong
// wheel.
namespace story {

struct Wheels {
  std::string event;  // win_<zone>
  std::string areas;  // pressed, without the wheel's number
  std::string signs;  // the picture that moves, without the number
  std::string hint;
  std::string sound;
  std::vector<double> heights;    // of a picture at each sign, and where it turns to after the last
  std::vector<int> start, right;  // signs, counted from 1
  std::vector<Shot> with;         // plays as that wheel turns
};
Press Wheel(const Wheels&, int number);
Step ShowWheels(const Wheels&);  // in the zone's pre_open

}  // namespace story
