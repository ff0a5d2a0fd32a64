#include "assets/shared/interface/interface.h"

// Until the real ones are there, the game links with these. Remove a line when its operation is
// built, beside its widget.

namespace interface {

__attribute__((weak)) std::string GetCurrentInv() { return {}; }
__attribute__((weak)) void DeployInvShow(const std::string&) {}
__attribute__((weak)) void DeployInvHide() {}
__attribute__((weak)) void DeployPreviousLoc(const std::string&, const std::string&) {}
__attribute__((weak)) std::string DeployCheckPreviousLoc(const std::string&) { return {}; }
__attribute__((weak)) void TaskPanelShow(std::vector<ho_task>, const std::string&) {}
__attribute__((weak)) void TaskPanelHide() {}
__attribute__((weak)) void TaskPanelTaskComplete(const std::string&, const std::string&,
                                                 const std::string&, bool, bool) {}
__attribute__((weak)) void TaskPanelTaskMark(const std::string&, const std::string&) {}
__attribute__((weak)) void TaskPanelTaskUnmark(const std::string&, const std::string&) {}
__attribute__((weak)) void TaskPanelHoHintShow(const std::string&) {}
__attribute__((weak)) std::string TaskPanelGetTaskId(const std::string&, const std::string&) {
  return {};
}
__attribute__((weak)) void DialogHoShow(const std::string&) {}
__attribute__((weak)) void DialogHoShow(const std::string&, const Fn&) {}
__attribute__((weak)) void ItemPanelItemAdd(std::vector<ho_item>&, const std::string&) {}
__attribute__((weak)) void ItemPanelShow(const std::vector<ho_item>&) {}
__attribute__((weak)) void ItemPanelHide() {}
__attribute__((weak)) void ItemPanelItemRemove(const std::string&) {}
__attribute__((weak)) void ItemShowObject(const std::string&) {}
__attribute__((weak)) void ItemPanelHoHintShow() {}
__attribute__((weak)) void ItemPanelTryToComplete() {}
__attribute__((weak)) void ButtonHintShow() {}
__attribute__((weak)) void ButtonHintHide() {}
__attribute__((weak)) void ButtonHintReload(double) {}
__attribute__((weak)) double ButtonHintGetTime() { return 0; }
__attribute__((weak)) void ButtonSkipShow() {}
__attribute__((weak)) void ButtonSkipHide() {}
__attribute__((weak)) void ButtonSkipReload(double, double) {}
__attribute__((weak)) double ButtonSkipGetTime() { return 0; }
__attribute__((weak)) void DialogHintShow(const std::string&) {}
__attribute__((weak)) void DialogHintHide() {}
__attribute__((weak)) void KeyTaskAdd(const std::string&, const Fn&) {}
__attribute__((weak)) void KeyTaskDone(bool) {}
__attribute__((weak)) void KeyUpdate() {}
__attribute__((weak)) void DialogTaskShow(const std::string&, const std::string&, const Fn&) {}
__attribute__((weak)) void DialogTaskHide() {}
__attribute__((weak)) void ShowFrameSubroom(const std::string&, const std::string&) {}
__attribute__((weak)) void ConstructFrameSubroom(double, double, std::optional<Point>) {}
__attribute__((weak)) void HideFrameSubroom() {}
__attribute__((weak)) void BlockSubroomClose(bool) {}
__attribute__((weak)) void LockShow() {}
__attribute__((weak)) void LockHide() {}
__attribute__((weak)) void CheaterUpdateRoom(const std::string&) {}
__attribute__((weak)) void CheaterUpdateSubroom(const std::string&) {}
__attribute__((weak)) void ShowAchievements(const std::string&) {}
__attribute__((weak)) void BtnAllCollectiblesOpen() {}
__attribute__((weak)) void BtnAllCollectiblesClose() {}
__attribute__((weak)) CollectiblesTab BtnAllCollectiblesGetState() { return {}; }
__attribute__((weak)) void PanelNotificationShow(const std::string&, const Value&) {}
__attribute__((weak)) void PanelNotificationHide() {}

}  // namespace interface
