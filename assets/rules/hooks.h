#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Set-up, at every level start and for a fresh record.
void Init();
void ProfileInit();

// What the core calls around its own work.
void GotoRoom(const std::string& room);  // before every room change
void GotoSubRoom(const std::string& zone, const std::string& frame, Point start, Point target,
                 std::optional<Point> close_button);  // opens the zone
void UpdateGameMode();
void UpdatePerformanceMode();
void CheaterKeyPress(int code);

}  // namespace common_impl
