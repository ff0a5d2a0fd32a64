#pragma once
#include "assets/shared/interface/interface.h"

// A room with a bench, a close-up and a hidden-object scene, to try out what stands on the screen
// around the game.
struct Workshop {
  explicit Workshop(const platform::Setup& setup = {},
                    const std::vector<platform::Name>& more = {});

  // A hand as fast as a frame: all of it happens before the clock moves on.
  void Drag(const std::string& object, const std::string& to);
  void Take(const std::string& item) { interface::InventoryItemAdd("inv_" + item); }

  platform::Game game;
};

// The interface's messages, as they were sent.
struct Listener {
  explicit Listener(const std::string& message);
  std::vector<platform::Value> heard;
};
