#pragma once
#include <stdexcept>

#include "platform/game.h"

namespace platform {

// What the program was started with.
struct Options {
  Setup setup;
  Names scripts;       // to be played
  bool watch = false;  // in a window
  bool help = false;
};

// Its text is one line for the person who typed the command.
struct WrongOption : std::runtime_error {
  using std::runtime_error::runtime_error;
};

Options ReadOptions(const Names& arguments);
extern const char kHelp[];

}  // namespace platform
