// What is checked when the main menu opens for the first time: the screen, the loudspeaker and the
// player. Each may open a box, and the checks go on when that is closed.
#include "assets/shared/core.h"

namespace common {
namespace {

struct Checks {
  bool may_show_windows = true;
  bool wait_for_box = false;  // about the screen
};
Checks& checks() { return modules::State<Checks>(); }

void CheckScreen() {
  LogTrace("[ 2 ] Проверка на автоматическую смену фуллскрина.");
  is_enabled_show_window() = true;
  checks().wait_for_box = true;
  device::ForcedFullscreen() ? DialogWindowShow("togglescreen") : GoOnWithStartChecks();
}

void CheckLoudspeaker() {
  const bool missing = sound::Missing();
  LogTrace(std::string("[ 2 ] Проверка аудиоустройства.: ") + (missing ? "true" : "false"));
  if (!missing) return ProfileSetCurrent();
  is_enabled_show_window() = false;
  DialogWindowShow("common", "noaudio");
  ProfileInit();
}

}  // namespace

bool& is_enabled_show_window() { return checks().may_show_windows; }

void GoOnWithStartChecks() {
  if (std::exchange(checks().wait_for_box, false)) CheckLoudspeaker();
}

void CheckAtFirstOpening() {
  modules::Module* const menu = modules::Find("rm_menu");
  if (!menu) return;
  const modules::Op open = menu->ops["Open"];
  menu->ops["Open"] = [menu, open](const Value& arguments) {
    menu->ops["Open"] = open;
    CheckScreen();
    return open ? open(arguments) : Value();
  };
}

}  // namespace common
