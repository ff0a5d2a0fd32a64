#pragma once
#include "tests/folder.h"

// 400 x 400, all of it blue, and some tenths of a second of work. On a busy machine it is several
// times that, and after five seconds the game would give it up as endless.
inline void WriteSlowDrawing(const TemporaryFolder& folder, const std::string& object) {
  std::string drawing = "<svg xmlns='http://www.w3.org/2000/svg' width='500' height='500'><g id='" +
                        object + "' fill='#00f'>";
  for (int i = 0; i < 200; ++i) drawing += "<rect width='400' height='400' opacity='.9'/>";
  folder.Write("slow.svg", drawing + "</g></svg>");
}
