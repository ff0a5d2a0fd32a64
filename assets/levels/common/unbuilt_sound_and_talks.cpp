#include "assets/levels/common/common_impl.h"

// Until the real ones are there, the game links with these. Remove a line when its operation is
// built.

namespace common_impl {

__attribute__((weak)) void AndroidBackPressed() {}
__attribute__((weak)) void PlayAudio(const std::string&, const std::string&, bool, double) {}
__attribute__((weak)) void StopAudio(const std::string&, const std::string&, double) {}
__attribute__((weak)) void EnvPlay(const Names&, double) {}
__attribute__((weak)) void StopAllEnv() {}
__attribute__((weak)) void StopAllMus() {}
__attribute__((weak)) void StopAllVoc() {}
__attribute__((weak)) void PlayMusEnv(const std::string&) {}
__attribute__((weak)) void StopMusEnv() {}
__attribute__((weak)) Names GetAudio(const std::string&) { return {}; }
__attribute__((weak)) void DialogCharacterStart(const std::string&, int, const Fn&,
                                                const std::string&) {}
__attribute__((weak)) void DialogCharacterShow() {}
__attribute__((weak)) void DialogCharacterContinueClick() {}
__attribute__((weak)) void DialogCharacterSkipClick() {}
__attribute__((weak)) void DialogCharacterHide() {}
__attribute__((weak)) std::string answer_text() { return {}; }
__attribute__((weak)) void PlayDialogVideo(const std::string&,
                                           const std::function<void(bool skipped)>&) {}
__attribute__((weak)) void SetPortrait(int) {}
__attribute__((weak)) void SetCurrentPortrait(int) {}
__attribute__((weak)) void SkullShow() {}
__attribute__((weak)) void SkullHide() {}
__attribute__((weak)) void PlayEffectHO(const std::string&, const Fn&) {}
__attribute__((weak)) void AchievementsInit() {}
__attribute__((weak)) void CheckGiveCustomAchiev(const std::string&) {}
__attribute__((weak)) void CountGetMorphCollect() {}
__attribute__((weak)) void PassingHoStart(const std::string&) {}
__attribute__((weak)) void PassingHoStop(const std::string&) {}
__attribute__((weak)) void PassingHoCheck(const std::string&) {}
__attribute__((weak)) void PassingHoWin(const std::string&) {}
__attribute__((weak)) void PassingMgStart(const std::string&) {}
__attribute__((weak)) void PassingMgStop(const std::string&) {}
__attribute__((weak)) void PassingMgWin(const std::string&) {}
__attribute__((weak)) void CollectiblesInit() {}
__attribute__((weak)) void CollectItemMorphing() {}
__attribute__((weak)) void GetCollectItem(int) {}
__attribute__((weak)) void CollectiblesLoad() {}
__attribute__((weak)) int CollectiblesGetDoneItems() { return 0; }
__attribute__((weak)) void Collectibles2Init() {}
__attribute__((weak)) void GetCollect2Done(const std::string&) {}
__attribute__((weak)) bool IsGetCollect2(const std::string&) { return false; }
__attribute__((weak)) void Collectibles2Load() {}
__attribute__((weak)) int Collectibles2GetDoneItems() { return 0; }
__attribute__((weak)) void MorphInit() {}
__attribute__((weak)) void MorphItemMorphing() {}
__attribute__((weak)) void GetMorphItem(const std::string&) {}
__attribute__((weak)) void MorphLoad() {}
__attribute__((weak)) int MorphGetDoneItems() { return 0; }

}  // namespace common_impl

namespace port {

__attribute__((weak)) bool inDevices() { return false; }
__attribute__((weak)) std::string ios_lang() { return {}; }
__attribute__((weak)) void TapDown(double) {}
__attribute__((weak)) void TapDownTimer(double, const Fn&) {}
__attribute__((weak)) void callFuncTimer(double, const Fn&) {}
__attribute__((weak)) void InventoryPopupInit(const std::string&) {}
__attribute__((weak)) void ShowPopUp() {}
__attribute__((weak)) void HidePopUp() {}
__attribute__((weak)) bool& skip_mg() {
  static bool x;
  return x;
}
__attribute__((weak)) void VideoResizeInRoom(const std::string&) {}
__attribute__((weak)) void GrmLightOn(const std::string&) {}
__attribute__((weak)) void GrmEventLightOn(const std::string&) {}
__attribute__((weak)) void GrmEventLightOff(const std::string&) {}
__attribute__((weak)) void Scale(bool, const std::string&) {}
__attribute__((weak)) bool checkIphoneX() { return false; }
__attribute__((weak)) void fixUI() {}
__attribute__((weak)) void ShowBottomBar(bool) {}

}  // namespace port
