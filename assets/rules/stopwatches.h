#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Times a hidden-object scene or a puzzle over all its visits: what has passed is kept in its win
// entry. A scene's also times its finds, since the level was loaded.
class Stopwatch {
 public:
  explicit Stopwatch(const std::string& scene);                 // ho_background, zz_ancienttree
  Stopwatch(const std::string& room, const std::string& word);  // a puzzle, wherever it lies

  void Start() const;
  void Stop() const;
  void Delete() const;
  static void StopAll();  // the game is closed
  double Time() const;

  void CountFind() const;
  // How long the last finds took; nothing while there are fewer.
  std::optional<double> OfLastFinds(int finds) const;

  const std::string word;

 private:
  const std::string room_;
  const std::string timer_;
  const std::string finds_;  // another timer
};

}  // namespace common_impl
