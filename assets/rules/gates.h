#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// Gates, and the captions of gates and map rooms.
void GotoRm(const std::string& word);
void GotoHo(const std::string& word);
void GotoMg(const std::string& word);
void GotoZz(const std::string& word, const std::string& frame = "over_frame");
void GateMouseEnter(int cursor, const std::string& word, const std::string& gate);
void GateMouseLeave(const std::string& gate);
void PopupShow(const std::string& word);
void PopupHide();

}  // namespace common_impl
