#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Achievements, and the stopwatches of scenes and puzzles behind them. One that is not named is the
// one on screen.
void AchievementsInit();
void PassingHoStart(const std::string& room = "");
void PassingHoStop(const std::string& room = "");
void PassingHoCheck(const std::string& room = "");  // after each find
void PassingHoWin(const std::string& room = "");
void PassingMgStart(const std::string& name = "");
void PassingMgStop(const std::string& name = "");
void PassingMgWin(const std::string& name = "");
void CheckGiveCustomAchiev(const std::string& achievement);
void CountGetMorphCollect();

}  // namespace common_impl
