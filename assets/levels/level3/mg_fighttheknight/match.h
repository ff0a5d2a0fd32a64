#pragma once
#include <array>
#include <functional>

// The knight's game by itself: what lies on the board, who moves, and how the knight thinks.
//
// Its rows and columns run from 3 to 8. Around them lies an edge of two cells, so that nobody who
// looks at a neighbour leaves the board.
namespace story::level3 {

inline constexpr int kFirst = 3, kLast = 8;
enum Piece { Edge = -1, Nobody = 0, James = 1, Knight = 2 };

struct Cell {
  int row = 0, column = 0;
  bool operator==(const Cell&) const = default;
};
std::vector<Cell> Around(Cell, int distance);  // row by row, with the cell itself
std::vector<Cell> Field();

class Match {
 public:
  using Board = std::array<std::array<int, 10>, 10>;

  Match();

  int& At(Cell cell) { return board[cell.row - 1][cell.column - 1]; }
  int At(Cell cell) const { return board[cell.row - 1][cell.column - 1]; }
  int Count(int side) const;
  bool IsSound() const;  // a record may be damaged
  bool IsFull() const { return Count(James) + Count(Knight) == 36; }
  bool IsLost() const { return Count(James) == 0 || (IsFull() && Count(James) < Count(Knight)); }
  bool IsWon() const { return Count(Knight) == 0 || (IsFull() && !IsLost()); }

  bool CanMove() const;
  // Next to one of one's own the piece stays where it was, and a new one appears.
  bool Copies(Cell to) const { return HasNear(to, side); }
  // What lies next to the new place changes sides: these cells. Then it is the other side's turn.
  std::vector<Cell> Move(Cell from, Cell to);

  struct Turn {
    Cell from, to;
    int score = 0;
  };
  // Of the knight. `random` gives a number from 1 up to the one that it is asked for.
  Turn Think(const std::function<int(int)>& random);

  Board board;
  int side = James;
  int step = 1;  // below 5 the knight only spreads, at 6 he takes what he can

 private:
  bool HasNear(Cell cell, int piece) const;
  int Score(Cell to);
};

}  // namespace story::level3
