#include "assets/rules/back_key.h"

#include "assets/rules/port.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/lock.h"

// The back key of phones, and Escape: it leaves what is in front, and in a room it is the menu
// button.
namespace common_impl {
namespace {

bool NobodyPlays(const std::string& room) {
  const profiles::Status status = profiles::Current().status;
  return status == profiles::no_profiles_status ||
         (status == profiles::profile_error_status && room == "rm_menu");
}

bool LeaveMenuScreen(const std::string& room) {
  if (room == "rm_achievements" || room == "rm_collectibles" || room == "rm_collectibles2") {
    modules::Call(room, "Hide");
  } else if (room == "rm_credits") {
    modules::Call(room, "Exit");
  } else if (room == "rm_moregames" || room == "rm_extra" || room == "rm_sequel") {
    common::GotoRoom("rm_menu");
  } else if (room == "rm_menu") {
    if (modules::Call(room, "sub_menu_active") == true)
      modules::Call(room, "closeGearSubMenu");
    else
      common::MenuQuit();
  } else {
    return false;
  }
  return true;
}

}  // namespace

void AndroidBackPressed() {
  const std::string room = room::GetCurrent();
  if (NobodyPlays(room)) return;
  if (!port::inDevices() && scene::Get("obj_int_lock").input) return;
  common::EndAllLocks();
  if (interface::GetIntShown()) return;
  if (common::IsInSubRoom()) {
    if (!subroom::IsAnim()) common::CloseSubRoom();
    return;
  }
  if (LeaveMenuScreen(room)) return;
  const Names& rooms = common::game().room_names;
  if (std::find(rooms.begin(), rooms.end(), room) != rooms.end())
    bus::Send("Event_ButtonMenu_Click", Value::object());
}

}  // namespace common_impl
