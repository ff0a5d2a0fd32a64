#include "assets/rules/agents.h"

#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Who of the three agents has joined and who is played, and the skull that wants to be heard.
namespace common_impl {

void SetPortrait(int count) {
  common::progress_common()["agent"] = count;
  interface::PortraitUpdate();
}

void SetCurrentPortrait(int agent) {
  common::progress_common()["currentagent"] = agent;
  interface::PortraitUpdate();
}

void SkullShow() {
  common::progress_common()["skull"] = true;
  interface::ButtonSkullShow();
}

void SkullHide() {
  common::progress_common()["skull"] = false;
  interface::ButtonSkullHide();
}

}  // namespace common_impl
