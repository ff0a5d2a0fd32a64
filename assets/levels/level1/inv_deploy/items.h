#pragma once
#include "assets/story/places.h"

// Items of chapter 1 that need more than rows: two devices that call, and a diary with a puzzle.
namespace story::level1 {

ItemView BrownConnector();
ItemView JamesConnector();
ItemView HeirDiary();

}  // namespace story::level1
