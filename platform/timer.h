#pragma once
#include "platform/game.h"

// Countdowns and stopwatches, on objects of the kind Timer.
namespace platform::timer {

void Run(Name object, double seconds, Fn end);  // once; replaces time and end of a running one
void Set(Name object, double seconds);          // time only: keeps the end and whether it runs
void OnEnd(Name object, Fn end);                // replaces or removes the end, also while it runs
Fn End(Name object);                            // to call it early
void Start(Name object);                        // again, with the whole time
void Stop(Name object);
void Pause(Name object, bool on);
void Count(Name object, double from);  // stopwatch: counts up from a value
double Time(Name object);   // left of a countdown, 0 when over or stopped; reached by a stopwatch
bool Running(Name object);  // started and not over, even while it stands still

}  // namespace platform::timer
