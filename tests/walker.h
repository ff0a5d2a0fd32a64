#pragma once
#include "tests/chapters.h"

// A player who does what hints show, and skips the puzzles. Wherever others have left the game, it
// can be played on from there.
class Walker : public chapters::Player {
 public:
  using Player::Player;

  // Throws a Failure where hints lead no further. With a seed, the player tries out all kinds of
  // other things on the way.
  void WalkTo(const std::string& event, unsigned seed = 0);

 private:
  void Step();
  void Fidget(unsigned seed);
  std::string State() const;
};
