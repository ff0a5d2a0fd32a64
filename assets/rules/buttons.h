#pragma once
#include "platform/platform.h"

namespace common_impl {

using namespace platform;

// The buttons on screen.
void ButtonInfo_Click(const std::string& mg_name = "");
void ButtonReset_Click();
void ButtonSkip_Click(bool skip_ready);
void SkipIsReady();  // while the player has the button before him
void ButtonLock_Click();
void ButtonMap_Click();
void ButtonGuide_Click();
void PanelNotification_Click(const std::string& type);
void DialogHo_Show(const std::string& name = "");  // a search is won
void DialogHo_Hide(const std::string& name = "");  // and its reward taken

}  // namespace common_impl
