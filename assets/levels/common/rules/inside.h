#pragma once
#include "assets/levels/common/common_impl.h"

// What the rules ask of one another, and nobody else of them.
namespace common_impl {

Value* EventRecord(const std::string& event);  // null where the chapter does not list it
std::string PlaceInFront();                    // the top zone, or the room on screen

// At every level start, or for a fresh record.
void LoadStandardCursors();
void AchievementsInit();
void CollectiblesInit();
void Collectibles2Init();
void MorphInit();
void SecretroomInit();

bool IsNoteOpen();  // in this room; then no item can be used
void PutNoteBack();

void MapSetTask();  // before it opens
void StopAllVoc();

void CheckGiveCustomAchiev(const std::string& achievement);
void CountGetMorphCollect();
void PassingHoCheck(const std::string& room = "");  // after each find

void TutorialSetShown(const std::string& page);
// In chapter 1, once the player has met what a page asked for: the page about what came of it.
void TutorialFollowUp(const std::string& page, const std::string& instead_of = "");

void ChangeStage();  // of the secret room

}  // namespace common_impl
