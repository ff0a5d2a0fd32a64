// Other games, each behind a page of a shop in the player's browser.
#include "assets/levels/menu/buttons.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"

namespace menu {
namespace {

using namespace platform;

constexpr int kGames = 4;

void Init() {
  for (int game = 1; game <= kGames; ++game) {
    const std::string number = std::to_string(game);
    const std::string button = "moregames_button_game" + number;
    interface::Button(
        "btn_" + button, [number] { desktop::OpenPage(config::Address("store." + number)); },
        Light("spr_" + button + "_focus"));
    Offer("btn_" + button, !config::Address("store." + number).empty());
  }
  interface::Button(
      "spr_moregames_button_main_menu", [] { common::GotoRoom("rm_menu"); },
      Light("spr_moregames_button_main_menu_focus"));
}

void PreOpen() {
  common::StopAudio("env", "aud_mainmenu_env", 0.2);
  scene::Set("obj_moregames_collectors_edition", {.visible = true});
}

struct MoreGames : modules::Module {
  MoreGames() { ops = {{"Init", Init}, {"PreOpen", PreOpen}}; }
};

}  // namespace

std::unique_ptr<modules::Module> rm_moregames() { return std::make_unique<MoreGames>(); }

}  // namespace menu
