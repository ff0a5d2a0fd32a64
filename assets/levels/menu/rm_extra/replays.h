#pragma once
#include "platform/platform.h"

// What can be played from the extras, and where the player comes back to after a replay.
namespace menu {

using namespace platform;

extern const Names kSceneReplays, kPuzzleReplays;

// The list to open again, "ho" or "mg", and the entry that each was left at; kept in the record.
struct ReturnPoint {
  static ReturnPoint Load();
  void Store() const;

  std::string list = {};
  int ho = 1, mg = 1;
};
void ReturnTo(const std::string& list);

bool ReplaysAreOpen();

// Each says what must be won first.
void PlayBonusChapter();
void PlayReplay(const std::string& list, int number);  // from 1
void PlaySecretRoom();

}  // namespace menu
