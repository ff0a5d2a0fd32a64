#pragma once
#include "assets/shared/cursors.h"
#include "platform/platform.h"

// The framework core: levels, story events, rooms, close-ups, players, and the system's dialogs.
// The layers above and beside it find here all that they may call.
namespace common {

using namespace platform;

// The running chapter, filled by its level module before LevelLoad. In the menu it is empty.
struct ProgressRow {
  std::string event;
  std::string room = {};  // with it the event is a task on the map
  Names after = {};
};

struct Chapter {
  Names room_names;                              // rooms, scenes and mini-games
  std::vector<ProgressRow> progress_names_room;  // the events, in the order of the story

  // Where each of the rooms, scenes and mini-games is left to; "" for rooms.
  std::map<std::string, std::string> exit_rooms;
};
Chapter& game();

// The saved record by type of progress: "std", "ext", "scr" or "secret". Without a type it is the
// one that is played. Both make what is missing.
std::string currentprogress();
void GoToStory(const std::string& type);  // whose own objective holds again
Value& progress_common(const std::string& type = currentprogress());
Value& progress_entry(const std::string& event, const std::string& type = currentprogress());
void ProgressReset(const std::string& type);  // anew; only that it was won once is kept
enum GameMode : int { kCasual, kAdvanced, kHardcore, kCustom };
GameMode GetGameMode();

inline const Names progress_types = {"std", "ext", "scr", "secret"};
inline const Names gamemode_types = {"casual", "advanced", "hardcore", "custom"};

// Names: "get_collect_item_1" is "get" and "collect_item_1"; without an underscore both are "".
std::string GetObjectPrefix(Name name);
std::string GetObjectName(Name name);

// The developer's log. Level 1 unknown, 2 information (silent), 3 message, 4 warning, 5 error.
void LogTrace(const std::string& text, int level = 1);

bool IsCatchingUp();  // a developer is jumping: nothing is told, and nobody goes anywhere

// Whatever room is on screen then. Asked again under the same name it begins anew.
void RunLater(const std::string& timer, double seconds, const Fn& then);

// Levels.
void LevelSwitch(const std::string& level, const std::string& parameter = "");
void NextChapter(const std::string& level);  // the story goes on in its first room
// From the menu into a game, where it was left. False and a message when that part of the story is
// not written yet; then nothing has changed.
bool StartGame(const std::string& type);
void LevelLoad(const std::string& level, const std::string& type, const std::string& first_room,
               const std::string& key_number = "", const Names& menu_modules = {});
void MenuLoad(const std::string& origin, const Names& modules);
void ProjectSet();
void SetCheaterKeyF(int number, const std::string& level);

// Story events. A handler runs when its event is fired in its place: a room, scene or mini-game, a
// close-up, or the view of an item; until then it waits. "instant" runs wherever the player is.
void AddSubscriber(const std::string& event, Fn handler, const std::string& place = "instant");
void CallEventHandler(const std::string& event,
                      std::optional<std::string> place = {});  // none: the room on screen
void AddSubscribersToQueue(const std::string& event);
void CallRoomEventHandlers(const std::string& place);

// Rooms. GetCurrentRoom is the room of the game: it changes as soon as GotoRoom is called, and not
// at all while the player looks at a gallery. The room on screen is room::GetCurrent.
void GotoRoom(const std::string& room, bool no_bookkeeping = false);
std::string GetCurrentRoom();
std::string ExitRoom(const std::string& scene);  // or mini-game; "" of a room

// Close-ups over the room, and over one another. The frame is "over_frame", "under_frame" or
// "not_frame"; without a start the zone grows from the pointer.
void GotoSubRoom(const std::string& zone, const std::string& frame = "over_frame",
                 std::optional<Point> start = {}, Point target = {512, 360},
                 std::optional<Point> close_button = {});
void CloseSubRoom();
void CloseSubRoomAll();
std::string GetCurrentSubRoom();  // the top one, or ""
bool IsInSubRoom();
bool ApplyObj(const std::string& object, const std::string& target);

// The system's windows: common (the message box), gdpr, addprofile, profile, playchoice, gamemode,
// gamemode_custom, options and togglescreen.
void DialogWindowShow(const std::string& id, const std::string& parameter = "",
                      Point at = {512, 384});
void DialogWindowHide(const std::string& id);
bool DialogWindowBack(const std::string& id);  // the phone's back key; false: no such dialog
void ButtonMouseDown(const std::string& id, const std::string& button,
                     const std::string& parameter = "");

// The message box has a text "str_dialog_common_<type>" and up to three buttons.
struct MessageButton {
  std::string text;  // the caption is "str_common_<text>"
  Fn press;
};
struct MessageType {
  std::optional<MessageButton> left, center, right;
};
void AddMessageType(const std::string& type, const MessageType& buttons);
void CloseMessage();
void ResetSecretroom();

// The main menu, and its commands.
bool& is_inmenunow();
void MenuPlay();
void MenuOptions();
void MenuProfile();
void MenuCredits();
void MenuExtra();
void MenuSneakPeak();
void MenuQuit();
void ShowPage(Name page);  // in the browser; the player hears when it does not open
void TermsDown();
void SupportDown();
void PolicyDown();
void button_click_sound();

}  // namespace common

namespace room {

using namespace platform;

std::string GetCurrent();                // the room on screen; "" before the first one
bool IsSwitching();                      // it fades in or out
void Define(const std::string& object);  // parks it among the rooms that are not shown

}  // namespace room

namespace subroom {

using namespace platform;

void Define(const std::string& zone);  // an empty table of hooks
void Open(const std::string& zone, const std::string& frame, Point start, Point target,
          std::optional<Point> close_button);
bool IsAnim();  // a zone is growing or shrinking

}  // namespace subroom
