#pragma once
#include <chrono>

#include "platform/game.h"

namespace platform::play {

// Keeps the pace of a script that is watched, and prints which frames a player would notice, and
// how many a second there are wherever he stays for a while.
class Stopwatch {
 public:
  static constexpr double kFrame = 1.0 / 60;

  ~Stopwatch() { Leave(""); }

  void Begin();
  void Moved();                                                   // the game has; now it is shown
  void Next(const std::string& where, const std::string& doing);  // pauses until it is due

 private:
  using Time = std::chrono::steady_clock::time_point;
  using Seconds = std::chrono::duration<double>;
  struct Stay {
    std::string where;
    Time since;
    int frames = 0;
    double moving = 0, showing = 0;  // seconds of work
  };

  void Leave(const std::string& for_where);

  Time began_, due_;
  double worked_ = 0, moved_ = 0;  // until then, in seconds
  Stay stay_;
};

}  // namespace platform::play
