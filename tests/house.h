#pragma once
#include "platform/platform.h"

// A house with a garden, in place of the first chapter: two rooms, a chest with a drawer, and a key
// that opens the garden's gate. Each step of the story changes another place than the one it
// happens in.
namespace house {

using namespace platform;

Setup WithHouse(Setup setup = {});
void Offer();  // all of the game, with the house in it

// What the rooms and zones were told, in order: "rm_hall.Open".
Names& Journal();

// A player in the hall, whose game is saved in `saves`.
struct Visit {
  explicit Visit(const Setup& setup = {});
  ~Visit();
  Game game;
};

bool Open(const std::string& object);  // a press would reach it
void Settle(Game& game);               // until nothing moves that a player waits for

}  // namespace house
