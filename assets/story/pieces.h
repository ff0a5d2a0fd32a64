#pragma once
#include "platform/platform.h"

namespace story {

using namespace platform;

// A loose piece to be dragged onto its place. Whoever carries it has it in front of the others.
struct Piece {
  std::string object;
  std::string place;
  std::string lifted, dropped;  // sounds
  std::string hand;             // holds it on the way, where it would lie behind something
};
void OnDrag(const Piece& piece, const std::function<void(bool there)>& drop);

}  // namespace story
