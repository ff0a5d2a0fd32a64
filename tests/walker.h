#pragma once
#include <random>

#include "tests/chapters.h"

// A player who does what hints show, and skips the puzzles. Wherever others have left the game, it
// can be played on from there. With a seed there is somebody else at times, who tries out all kinds
// of things and closes the game or not, on a phone or a computer, on a wide screen or a narrow one,
// or cannot wait for what comes of a step. The story must be told whole all the same.
class Walker : public chapters::Player {
 public:
  Walker(const std::string& level, const std::string& event, const std::string& room,
         unsigned seed = 0);

  void WalkTo(const std::string& event);  // throws a Failure where hints lead no further

 private:
  bool IsDone(const std::string& event) const;
  void Step(bool hasty);
  void FindWay() const;
  void Hurry();
  void Fidget(unsigned seed);
  void GoBack();
  std::string State() const;

  const unsigned seed_;
  std::minstd_rand random_;
};
