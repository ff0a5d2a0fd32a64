#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Talks. One at a time; lines 1 to max_number - 1 are shown. The room object `fades` makes way.
void DialogCharacterStart(const std::string& speaker, int max_number, const Fn& end_trigger = {},
                          const std::string& fades = "");
void DialogCharacterShow();  // the next line
void DialogCharacterContinueClick();
void DialogCharacterSkipClick();
void DialogCharacterHide();
std::string answer_text();  // text key of the line that the dialogue widget shows
void SayOtherwise();        // this line has another one, which ends in _otherwise

// A cut-scene in the video dialog. The end is told whether it was skipped.
void PlayDialogVideo(const std::string& video, const std::function<void(bool skipped)>& on_end);

}  // namespace common_impl
