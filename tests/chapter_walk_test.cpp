/*
 * Sends a Walker through each piece of the story, from its first event to its last, once with seed
 * 0 and once each with seeds 1 and 2.
 */
#include <gtest/gtest.h>

#include "tests/walker.h"

using namespace platform;

namespace {

struct Piece : chapters::Way {
  std::string level;
};
void PrintTo(const Piece& piece, std::ostream* out) { *out << piece.begins; }

std::vector<Piece> Pieces() {
  std::vector<Piece> pieces;
  for (const chapters::Chapter& chapter : chapters::All())
    for (const chapters::Way& way : chapter.ways) pieces.push_back({way, chapter.level});
  return pieces;
}

class Walk : public testing::TestWithParam<Piece> {
 protected:
  static void Play(unsigned seed) {
    const Piece& piece = GetParam();
    try {
      Walker(piece.level, piece.begins, piece.room, seed).WalkTo(piece.ends);
    } catch (const play::Failure& failure) {
      // Caught here so that the report names the seed and the loop over seeds goes on after a
      // failure.
      ADD_FAILURE() << "seed " << seed << ": " << failure.what();
    }
  }
};

TEST_P(Walk, NeedsNothingButHints) { Play(0); }

// Whatever a player tries, and however the game ends: it can still be won.
TEST_P(Walk, SurvivesEveryPlayer) {
  for (unsigned seed = 1; seed <= 2; ++seed) Play(seed);
}

// GoogleTest wants these names unique, so no two pieces of a level may begin with the same event.
INSTANTIATE_TEST_SUITE_P(Chapters, Walk, testing::ValuesIn(Pieces()), [](const auto& piece) {
  return piece.param.level + "_" + piece.param.begins;
});

}  // namespace
