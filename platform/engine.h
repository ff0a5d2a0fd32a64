#pragma once
#include <cstdint>
#include <utility>

#include "platform/game.h"

// What the services of this layer share with one another. Nothing above platform/ includes it.
namespace platform::engine {

// The fields of one service: made at first use, gone with the game.
void Keep(std::shared_ptr<void> fields, void** slot);
template <class T>
T& Own() {
  static void* fields = nullptr;
  if (!fields) {
    auto fresh = std::make_shared<T>();
    fields = fresh.get();
    Keep(std::move(fresh), &fields);
  }
  return *static_cast<T*>(fields);
}

const Setup& Options();

// The clock, in whole microseconds.
using Time = std::int64_t;
Time Now();

// One call later: in the order of due moments, at one moment in that of asking. At least 1 ms.
int After(double seconds, Fn call);
void Cancel(int call);

// The only way into the game's own code, for every handler, end and subscription. The function is
// copied out first, so it may replace or clear itself; what it throws is logged and reported, or,
// with Setup::strict, leaves the call into Game. When the outermost one has returned, a level
// switch that was asked for is carried out.
void Run(Name where, Fn handler);

// A level switch takes these apart in turn, then loads and starts the new level.
bool SwitchWaits();  // level.cpp
void SwitchLevel();  // level.cpp
void EndScene();     // objects, animations, videos, timers, flights, cursors, the pause: no reports
void EndSounds();
void EndSubscriptions();
void EndModules();

}  // namespace platform::engine
