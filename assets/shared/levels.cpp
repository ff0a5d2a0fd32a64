// From one level to the next, and how a saved game comes back: its events are fired again in the
// order of the story, and each room takes its share when the player enters it.
#include <algorithm>

#include "assets/rules/events.h"
#include "assets/rules/secret_room.h"
#include "assets/rules/stopwatches.h"
#include "assets/shared/chapters.h"
#include "assets/shared/core.h"
#include "platform/hooks.h"

namespace common {
namespace {

std::map<int, std::string>& Jumps() {
  struct Levels {
    std::map<int, std::string> levels;
  };
  return modules::State<Levels>().levels;
}

bool IsSet(const Value& entry, const char* flag) { return entry.value(flag, 0) == 1; }

// The developer's jump begins a chapter anew, whatever was played.
void ForgetEvents() {
  progress_common().erase("currentroom");
  for (const ProgressRow& row : game().progress_names_room) {
    progress_entry(row.event) = {{"done", 0}, {"start", 0}};
  }
  if (currentprogress() == "secret") common_impl::ResetSecretroom();
}

void Replay() {
  Value& entries = profiles::profile_global()["progress"][currentprogress()];
  for (const ProgressRow& row : game().progress_names_room) {
    Value& entry = entries[row.event];
    if (entry.is_null()) {
      entry = {{"done", 0}, {"start", 0}};
    } else if (IsSet(entry, "done") || IsSet(entry, "start")) {
      AddSubscribersToQueue(row.event);
    }
  }
}

void Restore(const std::string& level, bool anew) {
  progress_common()["chapter"] = level;
  UpdateGameMode();
  UpdatePerformanceMode();
  interface::WidgetsLoad();
  if (anew) ForgetEvents();
  Replay();
}

// A saved room that the level does not have would be a black screen, and one of the menu's no way
// back into the story. Only the credits count once the story is over: they book the victory.
void GotoStartRoom(const std::string& first_room) {
  const std::string resume = progress_common().value("currentroom", "");
  const Names& rooms = game().room_names;
  const bool goes_on =
      std::ranges::find(rooms, resume) != rooms.end() || (resume == "rm_credits" && IsStoryOver());
  GotoRoom(goes_on ? resume : first_room);
}

constexpr char kTakenUp[] = "taken_up";  // marks a record in which nobody has played its events

Names Done() {
  Names done;
  for (const ProgressRow& row : game().progress_names_room)
    if (IsSet(progress_entry(row.event), "done")) done.push_back(row.event);
  return done;
}

bool& CatchingUp() {
  struct CatchingUp {
    bool on = false;
  };
  return modules::State<CatchingUp>().on;
}

}  // namespace

Chapter& game() { return modules::State<Chapter>(); }

// However a chapter is left, its charges go into the record. What is played again begins with full
// ones, unless the game was closed meanwhile.
void LevelSwitch(const std::string& level, const std::string& parameter) {
  SaveInterfaceTimers();
  if (!is_inmenunow() && currentprogress() == "scr") progress_common()["hinttimer"] = 0;
  const std::string more = parameter.empty() ? "" : "','" + parameter;
  bus::Send("loading_screen_command", {{"visible", true}});
  level::Switch("assets/shared/mod_common", "common.Start('" + level + more + "');");
}

void NextChapter(const std::string& level) {
  progress_common()["chapter"] = level;
  progress_common().erase("currentroom");
  input::Cursor(CURSOR_DEFAULT);
  LevelSwitch(level);
}

bool StartGame(const std::string& type) {
  Value& game = progress_common(type);
  const std::string level = game["chapter"];
  if (!modules::IsOffered("assets/levels/" + level + "/mod_" + level)) {
    DialogWindowShow("common", "notbuilt");
    return false;
  }
  game["gamestart"] = true;
  GoToStory(type);
  input::Cursor(CURSOR_DEFAULT);
  LevelSwitch(level);
  is_inmenunow() = false;
  return true;
}

void InitLevelModules(const std::string& level, const Names& modules) {
  for (const std::string& name : modules) {
    modules::Load("assets/levels/" + level + "/" + name + "/mod_" + GetObjectName(name));
    room::Define(name);
    game().exit_rooms[name];
    modules::Hook(name, "Init");
  }
}

void LevelLoad(const std::string& level, const std::string& type, const std::string& first_room,
               const std::string& key_number, const Names& menu_modules) {
  InitLevelModules(level, game().room_names);
  InitLevelModules("menu", menu_modules);
  // What cannot be read must not be written over: without a record nothing is saved.
  const bool loaded = LoadRecord();
  GoToStory(type);
  if (loaded) {
    Restore(level, !key_number.empty());
  } else {
    log::Line("FATAL ERROR!!! Save doesn't exist!");
  }
  modules::Hook(level + "_inv", "Load");
  for (const std::string& name : game().room_names) modules::Hook(name, "Load");
  input::Cursor(CURSOR_DEFAULT);
  if (loaded) StartAutosave();
  GotoStartRoom(first_room);
  CheaterReset();
  if (progress_common().erase(kTakenUp) > 0) CatchUp(Done());
}

void CheaterReset() {
  if (!device::Developer()) return;
  modules::Load("assets/shared/cheater/mod_cheater");
  modules::Call("cheater", "Init");
}

void SaveInterfaceTimers() {
  if (is_inmenunow()) return;
  common_impl::Stopwatch::StopAll();
  interface::WidgetsSave();
}

bool IsCatchingUp() { return CatchingUp(); }

void TakeUp(const std::string& event, const std::string& room) {
  bool before = true;
  for (const ProgressRow& row : game().progress_names_room) {
    before = before && row.event != event;
    progress_entry(row.event) = {{"done", before ? 1 : 0}, {"start", 0}};
  }
  progress_common().update({{"currentroom", room}, {"skull", false}, {kTakenUp, true}});
  LevelSwitch(progress_common()["chapter"]);
}

void CatchUp(const Names& events) {
  CatchingUp() = true;
  modules::Call(progress_common().value("chapter", ""), "CatchUp", events);
  CatchingUp() = false;
}

void SetCheaterKeyF(int number, const std::string& level) { Jumps()[number] = level; }

// On a fresh machine there is nobody yet whose game it could be.
void BeginAnew(const std::string& level) {
  if (profiles::List().empty()) {
    profiles::Add("Vozo");
    ProfileSetNew("Vozo");
  }
  LevelSwitch(level, "1");
}

void StartDeveloperJump(int key_number) {
  const auto jump = Jumps().find(key_number);
  if (jump != Jumps().end()) BeginAnew(jump->second);
}

}  // namespace common
