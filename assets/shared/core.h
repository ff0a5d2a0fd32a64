#pragma once
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// What the files of the core share with one another.
namespace common {

// The saved record. One that is loaded is fit for use: what is missing or out of range was mended.
bool LoadRecord();
void ProfileInit();            // a fresh one becomes the live one
std::string& resetprogress();  // the type of progress that was reset last

// Players.
void ProfileSet(const std::string& name);
void ProfileSetNew(const std::string& name);  // with a fresh record, whatever is stored
void ProfileSetCurrent();
void DeleteChosenProfile();  // in the list of players

// Tells rooms and widgets.
void UpdateGameMode();
void UpdatePerformanceMode();

// Levels.
void InitLevelModules(const std::string& level, const Names& modules);
void SaveInterfaceTimers();  // when a level is left: its charges and stopwatches, into the record
void BeginAnew(const std::string& level);  // with nothing done, whatever was played
void StartDeveloperJump(int key_number);

// The chapter from its next event on, in that room. Its list of events is in the story's order:
// what stands before this one has happened, and nothing that follows.
void TakeUp(const std::string& event, const std::string& room);
// What has followed these events happens as well, without being shown. It leads nowhere else.
void CatchUp(const Names& events);

// Any file, with the effects: what is said in a film of its own.
void PlaySfxTrack(const std::string& path, bool loop = false, double fade = 0);

// Only a level whose record could be read saves itself.
void StartAutosave();
void SaveGame();
void CheaterReset();  // a developer's build has its panel in every level, and each time a new one

// Start checks: the screen, the loudspeaker, the player. A box may interrupt them.
void CheckAtFirstOpening();
void GoOnWithStartChecks();
bool& is_enabled_show_window();  // the core may open dialogs by itself

void ScreenModeChanged(bool done);  // or refused
void ConfirmMessage();              // Enter says yes to a box that asks nothing else
void SubscribeEvents();

}  // namespace common

namespace room {
void SetCurrentRoomActive(bool on);
void SetCurrentRoomInput(bool on);
}  // namespace room
