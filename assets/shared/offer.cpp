#include "assets/offer.h"

#include "assets/shared/common.h"
#include "platform/platform.h"

namespace common {

// Each stands at the end of the file that is called like it.
using Maker = std::unique_ptr<platform::modules::Module>();
Maker mod_common;
Maker dialog_common, dialog_gdpr, dialog_addprofile, dialog_profile, dialog_playchoice,
    dialog_gamemode, dialog_gamemode_custom, dialog_options, dialog_togglescreen;

}  // namespace common

namespace cheater {
common::Maker mod_cheater;
}

void OfferShared() {
  using namespace common;
  platform::modules::Offer("assets/shared/mod_common", "common", mod_common);
  platform::modules::Offer("assets/shared/cheater/mod_cheater", "cheater", cheater::mod_cheater);
  const std::map<std::string, Maker*> dialogs = {{"dialog_common", dialog_common},
                                                 {"dialog_gdpr", dialog_gdpr},
                                                 {"dialog_addprofile", dialog_addprofile},
                                                 {"dialog_profile", dialog_profile},
                                                 {"dialog_playchoice", dialog_playchoice},
                                                 {"dialog_gamemode", dialog_gamemode},
                                                 {"dialog_gamemode_custom", dialog_gamemode_custom},
                                                 {"dialog_options", dialog_options},
                                                 {"dialog_togglescreen", dialog_togglescreen}};
  for (const auto& [name, maker] : dialogs) {
    platform::modules::Offer("assets/shared/dialogs/" + name, name, maker);
  }
}
