// The menu level: how it is entered, what is checked when the program has started, and the commands
// of the main menu.
#include "assets/shared/core.h"

namespace common {
namespace {

struct Menu {
  std::string origin;  // "game" or "extra"; "" at launch
  bool running = false;
  bool may_show_windows = true;
  bool sound_checked = false;
};
Menu& Own() { return modules::State<Menu>(); }

void StartChecks() {
  is_enabled_show_window() = true;
  LogTrace("[ 2 ] Проверка на автоматическую смену фуллскрина.");
  if (device::ForcedFullscreen()) {
    DialogWindowShow("togglescreen");
  } else {
    SoundDeviceCheck();
  }
}

// The main menu's first opening begins with the start checks.
void CheckAtFirstOpening() {
  modules::Module* const menu = modules::Find("rm_menu");
  if (!menu) return;
  const modules::Op open = menu->ops["Open"];
  menu->ops["Open"] = [menu, open](const Value& arguments) {
    menu->ops["Open"] = open;
    StartChecks();
    return open ? open(arguments) : Value();
  };
}

void RepairRecord() {
  log::Trace("public.Start Проверка профилей: текущий поврежден.");
  const profiles::Who who = profiles::Current();
  if (who.status == profiles::profile_status) ProfileSetNew(who.name);
}

}  // namespace

bool& is_enabled_show_window() { return Own().may_show_windows; }

void MenuLoad(const std::string& origin, const Names& modules) {
  if (!LoadRecord()) RepairRecord();
  Own().origin = origin;
  InitLevelModules("menu", modules);
  input::Cursor(CURSOR_DEFAULT);
  is_inmenunow() = true;
  is_enabled_show_window() = false;
  if (origin.empty()) CheckAtFirstOpening();
  const bool extras = origin == "extra" && scene::Exists("rm_extra");
  GotoRoom(origin.empty() ? "rm_intro" : extras ? "rm_extra" : "rm_menu");
}

void ProjectSet() {
  if (Own().origin.empty()) {
    const std::string stars(92, '*');
    const std::string marks = device::Developer() ? "COLLECTORS CHEATER " : "COLLECTORS ";
    log::Line(stars);
    log::Line("Project < " + strings::Get("window_title_ce") +
              " > version: " + config::Text("version") + " ( " + marks + ").");
    log::Line(stars);
  }
}

void SoundDeviceCheck() {
  const bool missing = sound::Missing();
  LogTrace(std::string("[ 2 ] Проверка аудиоустройства.: ") + (missing ? "true" : "false"));
  Own().sound_checked = true;
  if (!missing || !Own().origin.empty()) return ProfileSetCurrent();
  is_enabled_show_window() = false;
  DialogWindowShow("common", "noaudio");
  ProfileInit();
}

void GoOnWithStartChecks() {
  if (is_inmenunow() && !Own().sound_checked) SoundDeviceCheck();
}

void SaveInterfaceTimers() {
  const std::string room = room::GetCurrent();
  const std::string event = "win_" + GetObjectName(room);
  const Value& played = profiles::profile_global()["progress"][currentprogress()];
  if (GetObjectPrefix(room) == "mg" && played.contains(event)) {
    Value& win = progress_entry(event);
    if (win.value("start", 0) == 1 && win.value("done", 0) == 0) {
      win["skiptimer"] = interface::ButtonSkipGetTime();
      log::Trace("save skip for < " + event + " > =  " + win["skiptimer"].dump());
    }
  }
  common_impl::PassingStopAll();
  progress_common()["hinttimer"] = interface::ButtonHintGetTime();
  log::Trace("Save HINT = " + progress_common()["hinttimer"].dump());
}

bool& is_inmenunow() { return Own().running; }

void MenuPlay() {
  const Value& game = progress_common("std");
  const bool new_player = !game.value("gamestart", false) && !game.value("gamewin", false);
  if (new_player) {
    DialogWindowShow("gamemode", "newgame");
  } else {
    DialogWindowShow("playchoice");
  }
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

void button_click_sound() { common_impl::PlayAudio("sfx", "aud_menu_click"); }

}  // namespace common
