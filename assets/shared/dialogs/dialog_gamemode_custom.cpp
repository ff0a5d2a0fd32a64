// The custom mode: each help by itself, and how long hints and skips take to come back. Everything
// is kept at once.
#include "assets/shared/dialogs/dialog.h"
#include "assets/shared/dialogs/slider.h"

namespace common {
namespace {

constexpr double kTravel = 218;
constexpr double kShortest = 15, kLongest = 90;  // seconds

Value& Custom() { return profiles::profile_global()["gamemode_custom"]; }

class CustomMode : public Dialog {
 public:
  CustomMode() : Dialog("gamemode_custom", {860, 580, 85, 85, 85, 85}) {
    Buttons({"center"});
    Checks(switches_);
    for (const char* word : {"hint", "skip"}) {
      sliders_.try_emplace(word, id_, word, kTravel, [word](double x) {
        Custom()[std::string(word) + "_value"] = kShortest + (kLongest - kShortest) * x / kTravel;
        ShowSeconds(word);
      });
    }
  }

  void Open(const std::string& /*form*/) override {
    ShowButtons({"center"});
    for (const std::string& name : switches_) ShowLight(name);
    for (auto& [word, slider] : sliders_) {
      slider.Put((Seconds(word) - kShortest) * kTravel / (kLongest - kShortest));
      ShowSeconds(word);
    }
  }

  void ButtonMouseDown(const std::string& button, const std::string& name) override {
    if (button != "check") return Close();
    Custom()[name] = !Custom().value(name, false);
    ShowLight(name);
  }

  void Close() override {
    Dialog::Close();
    UpdateGameMode();
  }

 private:
  static double Seconds(const std::string& word) { return Custom().value(word + "_value", 60.0); }

  static void ShowSeconds(const std::string& word) {
    scene::Set("txt_dialog_gamemode_custom_" + word + "_header",
               {.param0 = std::to_string(std::lround(Seconds(word)))});
  }

  void ShowLight(const std::string& name) {
    scene::Set("spr_dialog_gamemode_custom_" + name + "_check_light",
               {.visible = Custom().value(name, false)});
  }

  const Names switches_ = {"skip",     "hint",  "cursor", "plus_inv",  "sparkle_area",
                           "tutorial", "tasks", "text",   "sparkle_ho"};
  std::map<std::string, Slider> sliders_;
};

}  // namespace

std::unique_ptr<modules::Module> dialog_gamemode_custom() { return std::make_unique<CustomMode>(); }

}  // namespace common
