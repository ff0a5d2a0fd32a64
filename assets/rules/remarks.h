#pragma once
#include "platform/platform.h"

// Texts that differ in the bonus chapter and in replays: the game and the check of names ask here.
namespace common_impl {

using namespace platform;

std::string RemarkText(const std::string& key);    // bbt_...
std::string CaptionText(const std::string& word);  // pop_<word>, of a gate or map room
void HideBbt(const std::string& remark);           // if it still stands there

}  // namespace common_impl
