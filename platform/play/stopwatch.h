#pragma once
#include <chrono>

#include "platform/game.h"

namespace platform::play {

// Keeps the pace of a script that is watched, and prints which frames a player would notice.
class Stopwatch {
 public:
  static constexpr double kFrame = 1.0 / 60;

  void Begin();
  void Next(const std::function<std::string()>& where);  // pauses until the next frame is due

 private:
  std::chrono::steady_clock::time_point began_;
  double worked_ = 0;  // until then, in seconds
};

}  // namespace platform::play
