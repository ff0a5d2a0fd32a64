// How much help the game gives. For a new game the choice begins it.
#include <algorithm>

#include "assets/rules/port.h"
#include "assets/shared/dialogs/dialog.h"

namespace common {
namespace {

std::string Mark(const std::string& mode) { return "obj_dialog_gamemode_" + mode + "_active"; }

class ModeChoice : public Dialog {
 public:
  ModeChoice() : Dialog("gamemode", {740, 540, 85, 85, 85, 85}) {
    Buttons({"left", "center", "right"});
    Checks(gamemode_types);
  }

  void Open(const std::string& form) override {
    over_options_ = form == "options";
    ShowButtons(form == "options" ? Names{"left", "right"} : Names{"center"});
    MarkMode(gamemode_types[GetGameMode()]);
  }

  void ButtonMouseDown(const std::string& button, const std::string& parameter) override {
    if (button == "check") {
      MarkMode(parameter);
      if (parameter == "custom") DialogWindowShow("gamemode_custom", "gamemode");
      return;
    }
    Dialog::Close();
    if (button == "right") return;
    StoreMode();
    if (over_options_) modules::As<Dialog>("dialog_options")->Open("gamemode");
    const std::string reset = resetprogress();
    if (button == "center") StartGame(reset == "std" || reset == "ext" ? reset : currentprogress());
  }

  void Close() override { ButtonMouseDown("", ""); }  // keeps the mode that is marked

 private:
  void MarkMode(const std::string& chosen) {
    for (const std::string& mode : gamemode_types) {
      scene::Set(Mark(mode), {.active = mode == chosen, .visible = mode == chosen});
    }
  }

  void StoreMode() {
    const Names& modes = gamemode_types;
    const auto marked = std::find_if(modes.begin(), modes.end(), [](const std::string& mode) {
      return scene::Get(Mark(mode)).active;
    });
    if (marked == modes.end()) return;
    profiles::profile_global()["gamemode"] = marked - modes.begin();
    UpdateGameMode();
    if (port::inDevices()) phone::Analytics(7, *marked);
  }

  bool over_options_ = false;
};

}  // namespace

std::unique_ptr<modules::Module> dialog_gamemode() { return std::make_unique<ModeChoice>(); }

}  // namespace common
