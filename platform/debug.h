#pragma once
#include "platform/game.h"

// For tools that play and test the game from inside.
namespace platform::debug {

// The way of a player's input, right after the running handler.
void Mouse(int kind, Point on_stage);  // 3 press, 4 release, 5 move
void Key(int code);
void TestMode(int on, double speed = 5);  // movements, animations and videos run faster
void ReleaseUnused();

}  // namespace platform::debug
