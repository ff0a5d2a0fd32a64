#pragma once
#include "assets/levels/common/common_impl.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// What the files of the core share with one another.
namespace common {

// Players. A record that is loaded is fit for use: what is missing or out of range has been mended.
bool LoadRecord();
void ProfileInit();  // a fresh record becomes the live one
void ProfileSet(const std::string& name);
void ProfileSetNew(const std::string& name);  // with a fresh record, whatever is stored
void ProfileSetCurrent();
void DeleteChosenProfile();    // in the list of players
std::string& resetprogress();  // the type of progress that was reset last

// Tells rooms and widgets.
void UpdateGameMode();
void UpdatePerformanceMode();

// Levels.
void InitLevelModules(const std::string& level, const Names& modules);
void StartDeveloperJump(int key_number);

// Start checks, and what is written when a game is left.
bool& is_enabled_show_window();  // the core may open dialogs by itself
void SoundDeviceCheck();
void GoOnWithStartChecks();         // after a box that has interrupted them
void ScreenModeChanged(bool done);  // or refused
void SaveInterfaceTimers();         // charges and stopwatches, into the live record

void SubscribeEvents();

}  // namespace common

namespace room {
void SetAutosave(bool on);
void SetCurrentRoomActive(bool on);
void SetCurrentRoomInput(bool on);
}  // namespace room
