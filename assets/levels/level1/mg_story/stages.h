#pragma once
#include "assets/story/board.h"

// The photo is restored in stages, each a puzzle of its own in the same record.
namespace story::level1 {

std::unique_ptr<Board> StripFolds();
std::unique_ptr<Board> LineSlides();
std::unique_ptr<Board> TornPieces();

void JoinTornPieces();  // all of them, for good

// Pieces that lie in a grid show one picture between them: each gets its part.
inline void CutOut(const std::string& piece, int row, int column, double size) {
  const Point picture = scene::Size(piece);
  scene::Set(piece, {.drawoff_x = picture.x / 2 - (column - 0.5) * size,
                     .drawoff_y = picture.y / 2 - (row - 0.5) * size});
}

}  // namespace story::level1
