/*
 * Checks the rules of a board game between James and the Knight, without a scene or a running
 * game. Boards are drawn as six strings and turned into a match, which then makes a move, picks
 * the Knight's turn or tells who has won. Chance is passed in as a function, so each choice can be
 * foreseen.
 */
#include <gtest/gtest.h>

#include "assets/levels/level3/mg_fighttheknight/match.h"

using namespace story::level3;

namespace {

// Rows and columns 3 to 8.
Match Board(const std::array<std::string_view, 6>& rows, int side = James, int step = 1) {
  Match match;
  for (const Cell& cell : Field()) {
    // Cells count from kFirst and the strings from 0, so cell {6, 5} is the third character of the
    // fourth string. Any character but j and k leaves a cell empty.
    const char piece = rows[cell.row - kFirst][cell.column - kFirst];
    match.At(cell) = piece == 'j' ? James : piece == 'k' ? Knight : Nobody;
  }
  match.side = side;
  match.step = step;
  return match;
}

TEST(KnightsGame, APieceStaysWhereAnyOfItsSideIsNextToTheNewOne) {
  const std::array<std::string_view, 6> rows = {"......", "......", "......",
                                                "..jk..", "......", "j....k"};
  struct {
    Cell from, to;
    int left, taken;
  } const cases[] = {{{6, 5}, {7, 5}, James, 1},   // next to itself
                     {{8, 3}, {7, 5}, James, 1},   // next to another one, from two cells away
                     {{8, 3}, {8, 5}, Nobody, 0},  // alone
                     {{6, 5}, {8, 7}, Nobody, 1}};
  for (const auto& [from, to, left, taken] : cases) {
    Match match = Board(rows);
    EXPECT_EQ(std::ssize(match.Move(from, to)), taken) << to.row << ' ' << to.column;
    EXPECT_EQ(match.At(from), left) << to.row << ' ' << to.column;
    EXPECT_EQ(match.side, Knight);
    // A move that takes a piece sets the step from 1 to 6, and one that takes none leaves it at 1.
    // The turn passes to the Knight in both cases.
    EXPECT_EQ(match.step, taken > 0 ? 6 : 1);
  }
}

// Of equally good turns the latest push out the first, then the third.
TEST(KnightsGame, TheKnightHasThreeTurnsInMind) {
  const std::array<std::string_view, 6> start = {"k.....", "......", "......",
                                                 "......", "....j.", ".....j"};
  const std::array<std::string_view, 6> alone = {"......", "......", "..k...",
                                                 "......", "......", "......"};
  const std::array<std::string_view, 6> near = {"k.....", "......", ".....j",
                                                "..j...", "......", "......"};
  struct {
    std::array<std::string_view, 6> rows;
    int step, chance;
    // In start no turn can take a piece, so chance decides between equals. In near the jump to {5,
    // 5} lands beside James at {6, 5}, and it is chosen although step and chance are those that
    // gave {4, 3} before.
    Cell to;
  } const cases[] = {{start, 1, 1, {3, 4}}, {start, 1, 2, {4, 4}}, {start, 1, 3, {4, 3}},
                     {alone, 7, 1, {6, 6}}, {alone, 7, 2, {4, 6}}, {alone, 7, 3, {4, 5}},
                     {alone, 6, 3, {6, 6}},  // he does not leave it to chance
                     {near, 1, 3, {5, 5}}};  // James has come near: the opening is over
  for (const auto& [rows, step, chance, to] : cases) {
    Match match = Board(rows, Knight, step);
    // The function returns a fixed number in place of a random one, which makes the turn
    // repeatable.
    const Match::Turn turn = match.Think([&](int) { return chance; });
    EXPECT_EQ(turn.to, to) << step << ' ' << chance << ": " << turn.to.row << ' ' << turn.to.column;
  }
}

TEST(KnightsGame, AFullBoardIsWonByAtLeastHalfOfIt) {
  // With 18 of 36 cells each James wins; with 17 to 19, in the next line, he loses.
  EXPECT_TRUE(Board({"jjjjjj", "jjjjjj", "jjjjjj", "kkkkkk", "kkkkkk", "kkkkkk"}).IsWon());
  EXPECT_TRUE(Board({"jjjjjj", "jjjjjj", "jjjjjk", "kkkkkk", "kkkkkk", "kkkkkk"}).IsLost());
  // The board need not be full once the Knight has no piece left.
  EXPECT_TRUE(Board({"j.....", "......", "......", "......", "......", "......"}).IsWon());
  // James holds 24 cells here, but one is free and the Knight still has pieces, so nothing is
  // decided yet.
  const Match open = Board({"jjjjjj", "jjjjjj", "jjjjjj", "jjjjjj", "kkkkkk", "kkkkk."});
  EXPECT_FALSE(open.IsWon() || open.IsLost());
}

}  // namespace
