#pragma once
#include "platform/platform.h"

// What widgets, windows and rules ask of single widgets. Rooms have no need of it: interface.h is
// theirs. Here, too, a widget that the running level does not have does nothing.
namespace interface {

using namespace platform;

// Remarks, talks and films.
void BBTHide();
void BBTWithdraw(const std::string& text);         // unless another has taken its place
void DialogCharacterSay(const std::string& talk);  // its next line
std::string GetDialogVideoActive();                // the film on screen, or ""

// What the back key of a phone closes. They tell whether there was anything.
bool GetIntShown();        // whatever lies on top
bool GetTutorialActive();  // the page counts as read
bool TutorialIsUp();       // or waits for its turn
bool DialogIsUp();         // the message box
bool StrategyGuideIsActive();
void StrategyGuideHide();
void MapClose();
void PauseHide();

// What the map shows of a room.
void VisitMapRoom(const std::string& word);
void LockMapRoom(const std::string& word, bool locked);
void ActiveTaskRoom(const std::string& word, bool has_task);

// The close-up on screen stays until this is lifted, whatever the player presses.
void BlockSubroomClose(bool blocked);
// Takes what was found before out of a picture whose parts have the same last letter or digit.
void MiniHoUpdateLocation(const std::string& task, const std::string& picture);

// The bar, and the tabs over it while a search is on.
void InventoryHoldUp(bool up);
void ButtonLockSet(bool autohide);
void ButtonTaskUpdate(const std::string& task);
void DialogTaskMakesWay(const std::string& to, bool aside);  // false: it comes back
void TaskHeaderShow();
void TaskHeaderHide();
void TaskHeaderMouseDown(const std::string& tab);

void StartAnimReloadBegin(const std::string& help);  // "hint" or "skip": the charge is spent

// The counters of found things, and the tab that brings them all out.
void BtnAllCollectiblesShow();
void BtnAllCollectiblesHide();
void CounterShow(const std::string& widget, int found, bool with_all);
void CounterHide(const std::string& widget);

// The secret room's.
void DialogSecretShow(const std::string& kind);
void MorphSecretShow();
void MorphSecretHide();
void SetTaskCount(const std::string& kind);
void UpdateTaskIcon(const std::string& kind);
void UpdateProgressPanel();
void UpdateAchievpanel();
void SetTimer();
void StartTimer();
void PauseTimer();

}  // namespace interface
