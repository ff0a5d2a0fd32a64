/*
 * Keeps the rules of a board game for two sides on a 6 by 6 field and finds the knight's turns.
 * The state is the board, the side to move and step: Move() changes all three, while Think() reads
 * the board and changes only step, directly or through Score(). Before Think() the caller has to
 * know from CanMove() that the knight has a turn at all, and afterwards it has to carry out the
 * result with Move().
 */
#include "assets/levels/level3/mg_fighttheknight/match.h"

#include <algorithm>

namespace story::level3 {
namespace {

constexpr int kOpeningEnds = 5, kGreedy = 6;

}  // namespace

std::vector<Cell> Around(Cell cell, int distance) {
  std::vector<Cell> cells;
  for (int row = cell.row - distance; row <= cell.row + distance; ++row)
    for (int column = cell.column - distance; column <= cell.column + distance; ++column)
      cells.push_back({row, column});
  return cells;
}

std::vector<Cell> Field() {
  std::vector<Cell> cells;
  for (int row = kFirst; row <= kLast; ++row)
    for (int column = kFirst; column <= kLast; ++column) cells.push_back({row, column});
  return cells;
}

Match::Match() {
  for (auto& row : board) row.fill(Edge);
  for (const Cell& cell : Field()) At(cell) = Nobody;
  At({kFirst, kFirst}) = Knight;
  At({kLast, kLast}) = James;
}

int Match::Count(int piece) const {
  return static_cast<int>(
      std::ranges::count_if(Field(), [&](const Cell& cell) { return At(cell) == piece; }));
}

bool Match::IsSound() const {
  const int pieces = Count(James) + Count(Knight);
  const auto inside = std::ranges::count_if(
      Field(), [&](const Cell& cell) { return At(cell) >= Nobody && At(cell) <= Knight; });
  int edges = 0;
  for (const auto& row : board) edges += static_cast<int>(std::ranges::count(row, Edge));
  // 36 field cells and 64 edges make up the 100 of the board, so no edge lies inside and no piece
  // outside. At least one piece is needed because the score display divides by their number.
  return pieces > 0 && inside == 36 && edges == 64 && (side == James || side == Knight);
}

bool Match::HasNear(Cell cell, int piece) const {
  return std::ranges::any_of(Around(cell, 1),
                             [&](const Cell& near) { return near != cell && At(near) == piece; });
}

bool Match::CanMove() const {
  return std::ranges::any_of(Field(), [&](const Cell& cell) {
    return At(cell) == Nobody &&
           std::ranges::any_of(Around(cell, 2), [&](const Cell& from) { return At(from) == side; });
  });
}

std::vector<Cell> Match::Move(Cell from, Cell to) {
  const int other = side == James ? Knight : James;
  // Has to be asked while side is still the mover's. A step of one cell always copies, since the
  // piece at from then lies next to the new place.
  if (!Copies(to)) At(from) = Nobody;
  std::vector<Cell> taken;
  for (const Cell& cell : Around(to, 1))
    if (At(cell) == other) taken.push_back(cell);
  for (const Cell& cell : taken) At(cell) = side;
  if (!taken.empty()) step = kGreedy;
  At(to) = side;
  side = other;
  return taken;
}

// What he would take, and one more for a piece that stays. As long as James keeps away from the
// knight's corner, he does not think of taking.
int Match::Score(Cell to) {
  int score = 0;
  for (const Cell& cell : Around(to, 1)) score += At(cell) == James;
  if (step < kOpeningEnds)
    for (const Cell& cell : Field())
      if (cell.row <= 6 && cell.column <= 6 && At(cell) == James) step = kGreedy;
  if (step < kOpeningEnds) score = 0;
  return score + HasNear(to, Knight);
}

// He keeps three turns in mind, and each new one takes the place of the weakest unless it is weaker
// still. Of equally weak ones the first goes, then the third.
Match::Turn Match::Think(const std::function<int(int)>& random) {
  std::array<Turn, 3> best;
  for (const Cell& from : Field()) {
    if (At(from) != Knight) continue;
    for (const Cell& to : Around(from, 2)) {
      if (At(to) != Nobody) continue;
      const int score = Score(to);
      Turn* weakest = &best[0];
      for (const int other : {2, 1})
        if (best[other].score < weakest->score) weakest = &best[other];
      if (score >= weakest->score) *weakest = {from, to, score};
    }
  }
  // At step 5 taking already counts, yet chance picks among the three; at 6 the best turn is
  // certain. That leaves step at 7, and chance returns until a capture in Move() sets it to 6
  // again.
  if (step++ == kGreedy) return *std::ranges::max_element(best, {}, &Turn::score);
  std::vector<Turn> known;
  // A slot that was never filled has row 0. If every turn scores 0, each replaces the one before
  // it in the first slot, and only that one is known here.
  for (const Turn& turn : best)
    if (turn.to.row > 0) known.push_back(turn);
  return known[random(static_cast<int>(known.size())) - 1];
}

}  // namespace story::level3
