// Where every call of the platform enters the game: the start of the program and of each level.
#include "assets/rules/hooks.h"
#include "assets/shared/core.h"

namespace common {
namespace {

constexpr char kTimers[] = "cmn_timers";

// On phones the pictures may still have to be fetched. Until they are there nothing starts.
bool PicturesAreMissing() {
  if (device::Platform() != "android") return false;
  const std::string state = phone::Expansion();
  log::Line("public.Start need_download_obb = " + state);
  if (state == "ready") {
    scene::Set("spr_common_loading",
               {.active = false, .visible = false, .input = false, .alpha = 0});
  }
  if (state != "download" && state != "error") return false;
  scene::Attach("spr_common_loading", "level_layer");
  scene::Set("spr_common_loading", {.active = true, .visible = true, .input = true, .alpha = 1});
  bus::Send("level_loaded_command");  // it can be seen now
  if (state == "download") {
    input::MultiTouch(false);
    bus::Send("set_zoom_command", {{"zoom", false}});
  }
  return true;
}

void LoadDialogs() {
  for (const char* id : {"common", "gdpr", "addprofile", "profile", "playchoice", "gamemode",
                         "gamemode_custom", "options", "togglescreen"}) {
    modules::Load(std::string("assets/shared/dialogs/dialog_") + id);
  }
}

bool LoadLevel(const std::string& level) {
  modules::Load("assets/levels/" + level + "/mod_" + level);
  return modules::Find(level) != nullptr;
}

// Without arguments at launch, with a level's name ever after.
void Start(const std::string& level, const std::string& parameter) {
  strings::Translate("assets/strings_" + phone::Language());
  strings::Load("assets/strings");
  strings::Load("assets/strings_ce");
  if (PicturesAreMissing()) return;
  if (level.empty()) SubscribeEvents();
  interface::Init();
  modules::Load("assets/levels/common/mod_common_impl");
  common_impl::Init();
  LoadDialogs();
  scene::Create(scene::Group, kTimers, "level_layer");

  const std::string wanted = level.empty() ? "menu" : level;
  if (LoadLevel(wanted)) {
    modules::Call(wanted, "Start", parameter);
    return;
  }
  // The way on must never end in the dark: back to the menu, with the game as it was saved.
  log::Line("There is no level < " + wanted + " > yet.");
  LoadLevel("menu");
  modules::Call("menu", "Start", "game");
  DialogWindowShow("common", "notbuilt");
}

struct Common : modules::Module {
  Common() {
    ops = {{"Start", Start},
           {"ButtonMouseDown", ButtonMouseDown},
           {"MenuPlay", MenuPlay},
           {"MenuOptions", MenuOptions},
           {"MenuProfile", MenuProfile},
           {"MenuCredits", MenuCredits},
           {"MenuExtra", MenuExtra},
           {"MenuSneakPeak", MenuSneakPeak},
           {"MenuQuit", MenuQuit}};
  }
};

}  // namespace

std::unique_ptr<modules::Module> mod_common() { return std::make_unique<Common>(); }

std::string GetObjectPrefix(Name name) {
  const size_t underscore = name.find('_');
  return underscore == Name::npos ? "" : std::string(name.substr(0, underscore));
}

std::string GetObjectName(Name name) {
  const size_t underscore = name.find('_');
  return underscore == Name::npos ? "" : std::string(name.substr(underscore + 1));
}

void RunLater(const std::string& timer, double seconds, const Fn& then) {
  if (!scene::Exists(timer)) scene::Create(scene::Timer, timer, kTimers);
  timer::Run(timer, seconds, then);
}

void LogTrace(const std::string& text, int level) {
  static const std::map<int, const char*> prefixes = {{1, "[ cmn.UNKNOWN ]"},
                                                      {3, "[ cmn.MESSAGE ]"},
                                                      {4, "[ cmn.WARNING ]"},
                                                      {5, "[ cmn.ERROR ]  "}};
  const auto prefix = prefixes.find(level);
  if (prefix != prefixes.end()) log::Trace(std::string(prefix->second) + " || " + text);
}

void UpdateGameMode() {
  const int mode = GetGameMode();
  common_impl::UpdateGameMode();
  bus::Send("game_mode_message", {{"mode", mode == kCustom ? 0 : mode}, {"realmode", mode}});
}

void UpdatePerformanceMode() { common_impl::UpdatePerformanceMode(); }

}  // namespace common
