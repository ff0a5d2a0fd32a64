#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// The tutorial.
bool TutorialShow(const std::string& page);  // false where the page is not wanted
void Tutorial_Click(const std::string& button);
void TutorialSetShown(const std::string& page);
// In chapter 1, once the player has met what a page asked for: the page about what came of it.
void TutorialFollowUp(const std::string& page, const std::string& instead_of = "");

// The player goes on to a talk, a film or another room, and needs the page no more.
void TutorialPutAway();

}  // namespace common_impl
