#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// The secret room: six stages against the clock.
void SecretroomInit();
void ResetSecretroom();
void SecretroomhAddObj(const std::string& room);  // all that is hidden there
void MorphingSecretLoad();
void StartMorhpTask();
void ChangeStage();

}  // namespace common_impl
