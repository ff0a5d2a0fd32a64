#include "assets/shared/interface/interface.h"

// Until the real ones are there, the game links with these. Remove a line when its operation is
// built, beside its widget.

namespace interface {

__attribute__((weak)) void ItemPanelItemAdd(std::vector<ho_item>&, const std::string&) {}
__attribute__((weak)) void ItemPanelShow(const std::vector<ho_item>&) {}
__attribute__((weak)) void ItemPanelHide() {}
__attribute__((weak)) void ItemPanelItemRemove(const std::string&) {}
__attribute__((weak)) void ItemShowObject(const std::string&) {}
__attribute__((weak)) void ItemPanelHoHintShow() {}
__attribute__((weak)) void ItemPanelTryToComplete() {}
__attribute__((weak)) void CheaterUpdateRoom(const std::string&) {}
__attribute__((weak)) void CheaterUpdateSubroom(const std::string&) {}
__attribute__((weak)) void ShowAchievements(const std::string&) {}
__attribute__((weak)) void BtnAllCollectiblesOpen() {}
__attribute__((weak)) void BtnAllCollectiblesClose() {}
__attribute__((weak)) CollectiblesTab BtnAllCollectiblesGetState() { return {}; }

}  // namespace interface
