// Where a player goes on: the main game, and the bonus chapter once the main game was won.
#include "assets/rules/port.h"
#include "assets/shared/dialogs/dialog.h"

namespace common {
namespace {

class PlayChoice : public Dialog {
 public:
  PlayChoice() : Dialog("playchoice", {940, 620, 85, 85, 85, 85}) {
    Buttons({"center"});
    for (const char* type : {"std", "ext"}) {
      for (const char* button : {"play", "reset"})
        Button(std::string("dialog_playchoice_") + type + "_" + button, button, type);
    }
  }

  void Open(const std::string& /*form*/) override {
    const bool both = progress_common("std").value("gamewin", false);
    scene::Set("spr_dialog_playchoice_std", {.x = both ? -220 : 0});
    scene::Set("spr_dialog_playchoice_ext", {.visible = both, .input = both, .x = both ? 220 : 0});
    for (const char* type : {"std", "ext"}) ShowPanel(type);
  }

  void ButtonMouseDown(const std::string& button, const std::string& type) override {
    if (button == "play") return Play(type);
    if (button == "center") return Close();
    resetprogress() = type;
    DialogWindowShow("common", "reset");
  }

 private:
  // A picture of the room where the game was left, or of the whole type.
  void ShowPanel(const std::string& type) {
    const Value& game = progress_common(type);
    const bool started = game.value("gamestart", false);
    const std::string chapter = game["chapter"], room = game.value("currentroom", "");
    const std::string panel = "dialog_playchoice_" + type;
    const bool in_sight = started && !room.empty() && room != "rm_chapterend";  // all is dark there
    scene::Set(
        "spr_" + panel + "_miniback",
        {.res = in_sight ? "assets/levels/" + chapter + "/" + room + "/miniback"
                         : "assets/levels/common/playchoice/playchoice_" + type + "_miniback"});
    scene::Set("txt_" + panel + "_chapter", {.text = "str_dialog_playchoice_" + chapter});
    const bool anew = !started && !game.value("gamewin", false);
    scene::Set("txt_" + panel + "_button_play",
               {.text = anew ? "str_dialog_playchoice_play" : "str_dialog_playchoice_continue"});
  }

  void Play(const std::string& type) {
    const Value& game = progress_common(type);
    if (game.value("gamewin", false) && !game.value("gamestart", false)) {
      return DialogWindowShow("common", "finish" + type);
    }
    Close();
    if (port::inDevices()) phone::Analytics(6);
    StartGame(type);
  }
};

}  // namespace

std::unique_ptr<modules::Module> dialog_playchoice() { return std::make_unique<PlayChoice>(); }

}  // namespace common
