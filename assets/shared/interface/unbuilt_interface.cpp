#include "assets/shared/interface/interface.h"

// Until the real ones are there, the game links with these. Remove a line when its operation is
// built, beside its widget.

namespace interface {

__attribute__((weak)) void ShowAchievements(const std::string&) {}
__attribute__((weak)) void BtnAllCollectiblesOpen() {}
__attribute__((weak)) void BtnAllCollectiblesClose() {}
__attribute__((weak)) CollectiblesTab BtnAllCollectiblesGetState() { return {}; }

}  // namespace interface
