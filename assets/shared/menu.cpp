// The menu level: how it is entered, and the commands of the main menu.
#include "assets/rules/galleries.h"
#include "assets/shared/audio.h"
#include "assets/shared/core.h"

namespace common {
namespace {

// At the launch nothing is stored yet: the start checks find the damage once more, and tell of it.
void RepairRecord(bool launch) {
  log::Trace("public.Start Проверка профилей: текущий поврежден.");
  const profiles::Who who = profiles::Current();
  if (who.status == profiles::profile_status) launch ? ProfileInit() : ProfileSetNew(who.name);
}

}  // namespace

void ProjectSet() {
  const std::string stars(92, '*');
  const std::string marks = device::Developer() ? "COLLECTORS CHEATER " : "COLLECTORS ";
  log::Line(stars);
  log::Line("Project < " + strings::Get("window_title_ce") +
            " > version: " + config::Text("version") + " ( " + marks + ").");
  log::Line(stars);
}

bool& is_inmenunow() {
  struct Menu {
    bool running = false;
  };
  return modules::State<Menu>().running;
}

void MenuLoad(const std::string& origin, const Names& modules) {
  const bool launch = origin.empty();
  if (!LoadRecord()) RepairRecord(launch);
  InitLevelModules("menu", modules);
  input::Cursor(CURSOR_DEFAULT);
  is_inmenunow() = true;
  is_enabled_show_window() = false;
  if (launch) CheckAtFirstOpening();
  const bool extras = origin == "extra" && scene::Exists("rm_extra");
  GotoRoom(launch ? "rm_intro" : extras ? "rm_extra" : "rm_menu");
  CheaterReset();
}

void MenuPlay() {
  const Value& game = progress_common("std");
  const bool new_player = !game.value("gamestart", false) && !game.value("gamewin", false);
  new_player ? DialogWindowShow("gamemode", "newgame") : DialogWindowShow("playchoice");
}

void MenuOptions() { DialogWindowShow("options", "menu"); }
void MenuProfile() { DialogWindowShow("profile"); }
void MenuQuit() { DialogWindowShow("common", "quit"); }
void MenuExtra() { GotoRoom("rm_extra"); }
void MenuSneakPeak() { GotoRoom("rm_sequel"); }

void MenuCredits() {
  if (GetCurrentRoom().empty()) return GotoRoom("rm_credits");
  common_impl::EnterRmWithoutInterface("rm_credits");
}

void button_click_sound() { PlayAudio("sfx", "aud_menu_click"); }

void PlaySfxTrack(const std::string& path, bool loop, double fade) {
  sound::Play(sound::Sfx, path, loop, fade);
}

}  // namespace common
