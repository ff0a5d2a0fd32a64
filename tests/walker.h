#pragma once
#include "platform/play/play.h"
#include "tests/folder.h"

// A player in the first chapter who does what hints show, and skips the puzzles. Wherever others
// have left the game, it can be played on from there.
class Walker {
 public:
  explicit Walker(const std::string& event = "", const std::string& room = "");  // where to begin

  void Do(const std::string& line) { player_.Do(line); }
  // Throws a Failure where hints lead no further. With a seed, the player tries out all kinds of
  // other things on the way.
  void WalkTo(const std::string& event, unsigned seed = 0);
  platform::Game& game() { return player_.game(); }

 private:
  void Step();
  void Fidget(unsigned seed);

  TemporaryFolder folder_;
  platform::play::Player player_;
};
