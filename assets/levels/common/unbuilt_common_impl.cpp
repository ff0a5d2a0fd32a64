#include "assets/levels/common/common_impl.h"

// Until the real ones are there, the game links with these. Remove a line when its operation is
// built.

namespace common_impl {

__attribute__((weak)) void Init() {}
__attribute__((weak)) void ProfileInit() {}
__attribute__((weak)) void SetEventDone(const std::string&) {}
__attribute__((weak)) bool IsEventDone(const std::string&) { return false; }
__attribute__((weak)) void SetEventStart(const std::string&) {}
__attribute__((weak)) bool IsEventStart(const std::string&) { return false; }
__attribute__((weak)) bool HasRecord(const std::string&) { return false; }
__attribute__((weak)) bool HelpAllowed(const std::string&) { return false; }
__attribute__((weak)) void GotoRoom(const std::string&) {}
__attribute__((weak)) void GotoSubRoom(const std::string&, const std::string&, Point, Point,
                                       std::optional<Point>) {}
__attribute__((weak)) void UpdateGameMode() {}
__attribute__((weak)) void UpdatePerformanceMode() {}
__attribute__((weak)) void CheaterKeyPress(int) {}
__attribute__((weak)) void Lock(bool) {}
__attribute__((weak)) bool ApplyObj(const std::string&, const std::string&) { return false; }
__attribute__((weak)) void GetItem() {}
__attribute__((weak)) void ItemFly(const std::string&) {}
__attribute__((weak)) void ShowBbt(const std::string&) {}
__attribute__((weak)) void WrongApply() {}
__attribute__((weak)) void TurnChildGfx(const Names&, const std::string&, const std::string&) {}
__attribute__((weak)) std::map<std::string, HintRecord>& hint() {
  static std::map<std::string, HintRecord> x;
  return x;
}
__attribute__((weak)) std::string& hint_dialog() {
  static std::string x;
  return x;
}
__attribute__((weak)) void ButtonHint_Click(bool) {}
__attribute__((weak)) void DeleteHintFx() {}
__attribute__((weak)) void SetCursor(int) {}
__attribute__((weak)) void GotoRm(const std::string&) {}
__attribute__((weak)) void GotoHo(const std::string&) {}
__attribute__((weak)) void GotoMg(const std::string&) {}
__attribute__((weak)) void GotoZz(const std::string&, const std::string&) {}
__attribute__((weak)) void GateMouseEnter(int, const std::string&, const std::string&) {}
__attribute__((weak)) void GateMouseLeave(const std::string&) {}
__attribute__((weak)) void PopupShow(const std::string&) {}
__attribute__((weak)) void PopupHide() {}
__attribute__((weak)) bool MiniGameShow(const std::string&) { return false; }
__attribute__((weak)) bool MiniGameHide(const std::string&) { return false; }
__attribute__((weak)) std::string GetCurrentMgName() { return {}; }
__attribute__((weak)) void InitHo(const std::string&) {}
__attribute__((weak)) void SetMarkedTask(const std::string&, const std::string&) {}
__attribute__((weak)) void UnmarkTask(const std::string&, const std::string&) {}
__attribute__((weak)) bool IsUnmarkedTask(const std::string&, const std::string&) { return false; }
__attribute__((weak)) void HoTaskFind(const std::string&, const std::string&, const std::string&,
                                      bool, bool) {}
__attribute__((weak)) void HoItemFind(const std::string&) {}
__attribute__((weak)) void ShowDeployInv(const std::string&) {}
__attribute__((weak)) void HideDeployInv() {}
__attribute__((weak)) void SetInvPlusRGB(const std::string&, bool) {}
__attribute__((weak)) void VisitMapRoom(const std::string&) {}
__attribute__((weak)) void LockMapRoom(const std::string&, bool) {}
__attribute__((weak)) void MapSetTask() {}
__attribute__((weak)) bool& is_in_map() {
  static bool x;
  return x;
}
__attribute__((weak)) void ButtonInfo_Click(const std::string&) {}
__attribute__((weak)) void ButtonReset_Click() {}
__attribute__((weak)) void ButtonSkip_Click(bool) {}
__attribute__((weak)) void ButtonLock_Click() {}
__attribute__((weak)) void ButtonMap_Click() {}
__attribute__((weak)) void ButtonGuide_Click() {}
__attribute__((weak)) void PanelNotification_Click(const std::string&) {}
__attribute__((weak)) void DialogHo_Show(const std::string&) {}
__attribute__((weak)) void DialogHo_Hide(const std::string&) {}
__attribute__((weak)) void TutorialShow(const std::string&) {}
__attribute__((weak)) void TutorialSetShown(const std::string&) {}
__attribute__((weak)) void Tutorial_Click(const std::string&) {}
__attribute__((weak)) void NoteScale(const std::string&, const std::string&, bool, bool) {}
__attribute__((weak)) void NoteScaleClose(const Names&, const Names&) {}
__attribute__((weak)) void InterfaceSetVisible(bool) {}
__attribute__((weak)) void EnterRmWithoutInterface(const std::string&) {}
__attribute__((weak)) void ExitRmWithoutInterface() {}
__attribute__((weak)) void AnimateAmbientLight(const std::string&) {}
__attribute__((weak)) void DialogButtonMouseDown(const std::string&, const std::string&) {}
__attribute__((weak)) void DialogButtonMouseEnter(const std::string&) {}
__attribute__((weak)) void DialogButtonMouseLeave(const std::string&) {}
__attribute__((weak)) void DialogCheckMouseEnter(const std::string&) {}
__attribute__((weak)) void DialogCheckMouseLeave(const std::string&) {}
__attribute__((weak)) void DialogScrollMouseEnter(const std::string&, const std::string&) {}
__attribute__((weak)) void DialogScrollMouseLeave(const std::string&, const std::string&) {}
__attribute__((weak)) void DialogProfileMouseEnter(int) {}
__attribute__((weak)) void DialogProfileMouseLeave(int) {}
__attribute__((weak)) void SecretroomInit() {}
__attribute__((weak)) void ResetSecretroom() {}
__attribute__((weak)) void SecretroomhAddObj(const std::string&, const std::string&, int) {}
__attribute__((weak)) void MorphingSecretLoad() {}
__attribute__((weak)) void StartMorhpTask() {}
__attribute__((weak)) void ChangeStage() {}

}  // namespace common_impl
