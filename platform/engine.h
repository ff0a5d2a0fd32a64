#pragma once
#include <cstdint>
#include <stdexcept>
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
Time Micro(double seconds);
double Seconds(Time);

void After(double seconds, Fn call);  // at least 1 ms

Time NextDue();  // when the next end, call or subtitle comes; the greatest Time for never
bool Moving();   // a movement that will end, or a flight, is under way

// The only way into the game's own code, for every handler, end and subscription. The function is
// copied out first, so it may replace or clear itself; what it throws is logged and reported, or,
// with Setup::strict, leaves the call into Game. When the outermost one has returned, a level
// switch that was asked for is carried out.
void Run(Name where, Fn handler);

// What log::Fault throws to stop a developer's build: it passes through Run, strict or not.
struct ContentError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// What the layer itself does at a message, before the game's subscribers hear of it.
void Transport(Name message, const Value& record, Fn end);  // transporter_..._command
void Screen(Name message, const Value& record);  // loading_screen_command, level_loaded_command
void SaveScreenshot();

// A key of the player or of a tool. What is typed into a text field is no command for developers.
void TakeKey(int code);  // game.cpp

double StageWidth();     // game.cpp, as Resize left it
void ApplyScreenMode();  // settings.cpp; the launch shows the game as the player left it
void VolumesChanged();   // sound.cpp

// What lies over the whole window; level.cpp.
bool LoadingPicture();  // while a level is being changed
bool SplashScreen();    // from the start until the first room is about to show

// A level switch takes these apart in turn, then loads and starts the new level. Quitting waits
// for the end of the handler in the same way.
bool SwitchWaits();  // level.cpp
void SwitchLevel();  // level.cpp
// Loads the module and runs common.Start; the launch does so without arguments.
void StartLevel(Name module, const Value& arguments);
bool LevelLoading();  // until common.Start has run to its end
void CarryRecord();   // profiles.cpp; also when the game is closed, after closing_message
void EndScene();  // objects, animations, videos, timers, flights, cursors, the pause: no reports
void EndSounds();
void EndSubscriptions();
void EndModules();

}  // namespace platform::engine
