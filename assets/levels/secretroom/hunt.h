#pragma once
#include "platform/platform.h"

// The rules of the secret room, a hunt in stages.
namespace secret {

using namespace platform;

void SecretroomhAddObj(const std::string& room);  // all that is hidden there
void MorphingSecretLoad();                        // as far as the player has come
void StartMorhpTask();                            // in the room on screen
void ChangeStage();                               // the next one begins
void TutorialGoesOn(const std::string& page, bool explain);

inline constexpr char kPages[] = "_secret";  // how the names of its tutorial pages end
inline std::string TutorialPage(int number) {
  return "tutorial_page_" + std::to_string(number) + kPages;
}

}  // namespace secret
