#pragma once
#include "platform/game.h"

// Messages between parts of the game that do not know each other.
//
// From this layer:
//   texture_update_message     the stage has another width
//   screen_mode_message        {togglefullscreen, togglewidescreen}: what has changed, if anything
//   closing_message            the game ends; what is written to the record now is still stored
//   not_saved_message          the disk may be full
//   went_back_message          the last save was damaged, and the game goes on from the one before
//   script_error_message       {what, where}: a handler has thrown
//   subtitle_message           {show, text_id}, while a video runs
//   pause_show_command         the window was minimised
//   pause_hide_command         and is back
//   enter_key_message, back_key_message     the latter is Escape, too
//   press_message              before anything answers the press
//   wheel_message              {step}: 1 towards the player, or -1
//   debug_key_message, panel_key_message    {key}, in developer builds
//   alt_f1_message             in developer builds
//   screenshot_saved_message   the answer to the command, also when the picture could not be saved
// To this layer:
//   level_loaded_command       takes the splash screen away
//   loading_screen_command     {visible}: a picture until the next level has started
//   transporter_move_command   {type, obj_name, toobj_name, show, scale, red_time}: an object flies
//   transporter_stop_command   {type, obj_name}
//   transporter_pause_command  {pause}
//   save_screenshot_command    what the player sees now, as a picture beside the saved games
//   level_loading_request      answered by {loading}: 1 until the level has started
namespace platform::bus {

using Handler = std::function<void(const Value& record)>;  // null when sent without a record
enum Life { Level, Run };                                  // how long a subscription lasts

void Subscribe(Name message, Handler, Life = Level);
// All subscribers have run, in the order of subscribing, when Send returns.
void Send(Name message, const Value& record = {}, Fn end_trig = {});  // end_trig: flights only
Value Request(Name message, const Value& record = {});

}  // namespace platform::bus
