// The player's settings. They hold at once and are kept when the window closes. Opened from a game
// it holds the game meanwhile.
#include <set>

#include "assets/rules/port.h"
#include "assets/shared/audio.h"
#include "assets/shared/dialogs/dialog.h"
#include "assets/shared/dialogs/slider.h"
#include "assets/shared/interface/widgets.h"

namespace common {
namespace {

using Changes = settings::Fields<std::optional>;

constexpr double kVolumeTravel = 170, kGammaTravel = 210;
const Names kChecks = {"fullscreen", "widescreen", "cursor", "perfmode"};
const Names kHeld = {"int_button_hint", "int_button_skip", "int_achievements",
                     "tmr_int_timer_secret"};

struct Volume {
  std::string word;
  sound::Channel channel;
  std::optional<double> Changes::*change;
  double settings::Fields<scene::Plain>::*value;
};
const std::vector<Volume>& Volumes() {
  using Now = settings::Fields<scene::Plain>;
  static const std::vector<Volume> volumes = {
      {"sfx", sound::Sfx, &Changes::sfx, &Now::sfx},
      {"env", sound::Env, &Changes::env, &Now::env},
      {"mus", sound::Music, &Changes::soundtrack, &Now::soundtrack},
      {"voc", sound::Voice, &Changes::voice, &Now::voice}};
  return volumes;
}

bool IsOn(const std::string& check) {
  const auto& now = settings::Get();
  if (check == "fullscreen") return now.fullscreen;
  if (check == "widescreen") return now.widescreen;
  if (check == "cursor") return !now.system_cursor;
  return now.performance == 0;
}

void Toggle(const std::string& check) {
  const bool on = !IsOn(check);
  if (check == "fullscreen") settings::Set({.fullscreen = on});
  if (check == "widescreen") settings::Set({.widescreen = on});
  if (check == "cursor") settings::Set({.system_cursor = !on});
  if (check == "perfmode") settings::Set({.performance = on ? 0 : 1});
}

// Voices, items in flight and a cut-scene wait while the window is open.
void Hold(bool on) {
  for (const std::string& path : GetAudio("voc")) {
    sound::Pause("assets/audio/" + path, on);
  }
  bus::Send("transporter_pause_command", {{"pause", on ? 1 : 0}});
  const std::string video = interface::GetDialogVideoActive();
  if (!video.empty()) video::Pause(video, on);
  sound::PauseAll(on && !video.empty());  // it may be over before the window closes
}

std::string VersionLine() {
  const std::string version = config::Text("version");
  if (port::inDevices()) return version + " " + phone::Build();
  const Value project = profiles::profile_global().value("project", Value::object());
  return device::Version() + "/" + project.value("version", version);
}

class Options : public Dialog {
 public:
  Options() : Dialog("options", {860, 580, 85, 85, 85, 85}) {
    Buttons({"left", "center", "right", "gamemode", "credits"});
    Checks(kChecks);
    for (const Volume& volume : Volumes()) MakeVolume(volume);
    sliders_.try_emplace("gamma", id_, "gamma", kGammaTravel,
                         [](double x) { settings::Set({.gamma = x / kGammaTravel + 0.5}); });
  }

  // "menu", "game", or "gamemode" when the player comes back from choosing one.
  void Open(const std::string& form) override {
    LogTrace("[ - ] Вызов окна опций из [ " + form + " ].");
    Hold(true);
    scene::Set("txt_dialog_options_info", {.visible = true, .text = VersionLine(), .raw = true});
    scene::Set("txt_dialog_options_button_gamemode_mode",
               {.text = "str_dialog_" + gamemode_types[GetGameMode()]});
    if (form != "gamemode") ShowAll(form);
    port::Scale(false);
    const bool talk = !scene::Children("obj_int_dialog_character_scene").empty();
    OfferCredits(interface::GetDialogVideoActive().empty() && !talk);
  }

  void ButtonMouseDown(const std::string& button, const std::string& parameter) override {
    if (button == "check") {
      changing = parameter;
      Toggle(parameter);
      changing.clear();
      return ShowLights({parameter});
    }
    if (button == "gamemode") return DialogWindowShow("gamemode", "options");
    if (button != "credits") return CloseWith(button);
    MenuCredits();
    common::ButtonMouseDown(id_, "right");
  }

  void Close() override { CloseWith(form_ == "game" ? "right" : ""); }

  void ShowLights(const Names& checks) {
    for (const std::string& check : checks) {
      scene::Set("spr_dialog_options_" + check + "_check_light", {.alpha = IsOn(check) ? 1. : 0.});
    }
  }

  std::string changing;  // the check box whose change is being tried

 private:
  // A sample of the channel plays while its volume is dragged.
  void MakeVolume(const Volume& volume) {
    const auto slider = sliders_.try_emplace(volume.word, id_, volume.word, kVolumeTravel,
                                             [change = volume.change](double x) {
                                               Changes volumes;
                                               volumes.*change = x / kVolumeTravel;
                                               settings::Set(volumes);
                                             });
    const std::string sample = "assets/levels/common/ad_temp_" + volume.word;
    const auto channel = volume.channel;
    const Fn stop = [this, sample] {
      samples_.erase(sample);
      sound::Stop(sample);
    };
    const Fn play = [this, sample, channel, stop] {
      if (samples_.insert(sample).second) sound::Play(channel, sample, false, 0, stop);
    };
    slider.first->second.Listen(
        [channel] { sound::Play(channel, "assets/levels/common/ad_temp_clk"); }, play, stop);
  }

  void ShowAll(const std::string& form) {
    form_ = form;
    ShowButtons(form == "game" ? Names{"left", "right"} : Names{"center"});
    scene::Set("txt_dialog_options_button_left",
               {.text = LeadsToExtras() ? "str_dialog_options_extras" : "str_dialog_options_left"});
    for (const Volume& volume : Volumes()) {
      sliders_.at(volume.word).Put(settings::Get().*volume.value * kVolumeTravel);
    }
    sliders_.at("gamma").Put((settings::Get().gamma - 0.5) * kGammaTravel);
    ShowLights(kChecks);
    if (form != "game") return;
    scene::SetAll(kHeld, {.active = false});
    level::Pause(true);
  }

  static bool LeadsToExtras() { return currentprogress() == "secret"; }

  // A cut-scene or a talk would go on over them.
  static void OfferCredits(bool on) {
    scene::Set("dialog_options_button_credits",
               {.active = on, .visible = on, .input = on, .alpha = on ? 1. : 0.});
  }

  void CloseWith(const std::string& button) {
    LogTrace("[ - ] Закрытие окна опций: сохранение настроек.");
    Hold(false);
    profiles::Save();
    settings::Store();
    UpdatePerformanceMode();
    Dialog::Close();
    if (button == "left") LeaveGame();
    if (button == "right") {
      scene::SetAll(kHeld, {.active = true});
      level::Pause(false);
    }
    port::Scale(true);
  }

  void LeaveGame() {
    input::Cursor(CURSOR_DEFAULT);
    LevelSwitch("menu", LeadsToExtras() ? "extra" : "game");
  }

  std::string form_;
  std::map<std::string, Slider> sliders_;
  std::set<std::string> samples_;  // playing now
};

}  // namespace

std::unique_ptr<modules::Module> dialog_options() { return std::make_unique<Options>(); }

void ScreenModeChanged(bool done) {
  LogTrace("[ ! ] Изменение режима экрана: ширина = " + Digits(device::Width()) + ".");
  Options* const options = modules::As<Options>("dialog_options");
  if (!done && is_enabled_show_window()) {
    LogTrace("[ ! ] Изменение режима экрана: невозможно.");
    return DialogWindowShow("togglescreen", options->changing == "widescreen" ? "wide" : "full");
  }
  LogTrace("[ ! ] Изменение режима экрана: установка опций.");
  options->ShowLights({"fullscreen", "widescreen"});
}

void ShowPage(Name page) {
  if (!phone::Page(page)) DialogWindowShow("common", "nopage");
}

void TermsDown() {
  button_click_sound();
  ShowPage("terms");
}

void SupportDown() {
  button_click_sound();
  ShowPage("support");
}

void PolicyDown() {
  button_click_sound();
  ShowPage("privacy");
}

}  // namespace common
