// The main menu.
#include "assets/levels/menu/buttons.h"
#include "assets/rules/port.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace menu {
namespace {

using namespace platform;

constexpr char kGear[] = "spr_menu_but_gear";
constexpr char kGearMenu[] = "menu_port_hub_sub_menu";
constexpr char kTheme[] = "aud_main_theme_mus";
constexpr char kAmbience[] = "aud_mainmenu_env";
constexpr double kGearStep = 3.14 / 4;

void Click() { common::PlayAudio("sfx", "aud_menu_click"); }

// The button swells; further taps are ignored until its work is done.
void Swell(const std::string& button, const Fn& then) {
  scene::Set(button, {.scale_x = 1.1, .scale_y = 1.1});
  port::TapDownTimer(0.5, [button, then] {
    scene::Set(button, {.scale_x = 1, .scale_y = 1});
    then();
  });
}

bool IsJustWon(const std::string& type) {
  const Value& game = common::progress_common(type);
  return game.value("gamewin", false) && !game.value("gamestart", false);
}

// What has opened by a victory is told once.
bool Tell(const std::string& type, const std::string& message) {
  Value& record = profiles::profile_global();
  if (!IsJustWon(type) || record.value(message, false)) return false;
  common::DialogWindowShow("common", message);
  record[message] = true;
  profiles::Save();
  return true;
}

// A page of the shop lists them all; else a room of our own has a button for each.
void ShowMoreGames() {
  if (phone::HasPage("moregames"))
    common::ShowPage("moregames");
  else
    common::GotoRoom("rm_moregames");
}

bool HasMoreGames() {
  const std::initializer_list<Name> games = {"store.1", "store.2", "store.3", "store.4"};
  return phone::HasPage("moregames") ||
         std::ranges::any_of(games, [](Name game) { return !config::Address(game).empty(); });
}

void Open() { Tell("std", "bonusunlock") || Tell("ext", "secretunlock"); }

void SailShip() {
  video::Play("vid_menu_sheap");
  timer::Run("tmr_menu_ship", CurrentGame().Random(5, 20), SailShip);
  common::PlayAudio("sfx", "level1/sfx/aud_morph_shiep");
}

void TurnGear();
void RestGear() { timer::Run("tmr_gear", 0.5, TurnGear); }
void TurnGear() {
  const double angle = scene::Get(kGear).angle;
  anim::Run(kGear, anim::Angle, {{0, 0, angle}, {1, 0, angle + kGearStep}}, RestGear);
}

void PutGearIntoCorner(const Value& = {}) {
  scene::Set("menu_but_gear", {.x = 74 - interface::WideScreenOffset()});
}

void PreClose() {
  anim::Stop(kGear, anim::Angle);
  timer::Stop("tmr_gear");
}

void GDPRDeleteData() {
  common::StopAudio("mus", kTheme, 1);
  common::StopAudio("env", kAmbience, 1);
}

class MainMenu : public modules::Module {
 public:
  MainMenu() {
    ops["Init"] = [this] { Init(); };
    ops["PreOpen"] = [this] { PreOpen(); };
    ops["Open"] = Open;
    ops["PreClose"] = PreClose;
    ops["GDPRDeleteData"] = GDPRDeleteData;
    ops["sub_menu_active"] = [this] { return sub_menu_active_; };
    ops["closeGearSubMenu"] = [this] { CloseGearMenu(); };
  }

 private:
  void Init() {
    BindButtons();
    Offer("menu_but_moregames", HasMoreGames());
    PutGearIntoCorner();
    bus::Subscribe("texture_update_message", PutGearIntoCorner);
    ShowGearMenu(false);
    const std::string title = strings::Get("window_title_ce");
    scene::Set("txt_menu_sub_menu_version_txt", {.param0 = config::Text("version")});
    for (const char* text : {"txt_menu_sub_menu_info_txt", "txt_menu_but_sequel"})
      scene::Set(text, {.param0 = title});
  }

  static void Bind(const std::string& button, const Fn& press) {
    interface::Button(button, press, {.even = true});
  }

  void BindButtons() {
    Bind("menu_but_play", [] {
      Click();
      Swell("menu_but_play", common::MenuPlay);
    });
    Bind("menu_but_extra", [] {
      Click();
      Swell("menu_but_extra", common::MenuExtra);
    });
    Bind("menu_but_credits", common::MenuCredits);
    Bind("menu_but_support", common::SupportDown);
    Bind("menu_but_terms", common::TermsDown);
    Bind("menu_but_privacy", common::PolicyDown);
    Bind("menu_but_guide", [] { bus::Send("Event_ButtonGuide_Click", Value::object()); });
    Bind("menu_but_gear", [this] { OpenGearMenu(); });
    Bind("spr_menu_but_back_button", [this] { CloseGearMenu(); });
    const std::map<std::string, Fn> plain = {
        {"menu_but_options", common::MenuOptions},
        {"menu_but_profile", common::MenuProfile},
        {"menu_but_sequel", common::MenuSneakPeak},
        {"menu_but_quit", common::MenuQuit},
        {"menu_but_moregames", ShowMoreGames},
        {"menu_but_personaldata", [] { common::DialogWindowShow("common", "personaldata"); }}};
    for (const auto& [button, command] : plain) {
      Bind(button, [command = command] {
        Click();
        command();
      });
    }
  }

  void PreOpen() {
    scene::Set("obj_menu_ce_buttons_left", {.input = true});
    scene::Set("spr_menu_but_extra_active", {.visible = true, .alpha = 1});
    scene::Set("obj_menu_ce_buttons_right", {.active = true, .visible = true, .input = true});
    scene::Set("spr_menu_logo_ce", {.visible = true});
    common::EnvPlay({kAmbience});
    common::PlayAudio("mus", kTheme, true);
    SailShip();
    ShowGearMenu(false);
    TurnGear();
    const bool desktop = !port::inDevices();
    scene::Set("menu_but_quit", {.active = desktop, .visible = desktop, .input = desktop});
    if (device::Platform() == "pc") {
      scene::Set("menu_but_sequel", {.active = true, .visible = true, .input = true, .alpha = 1});
    }
    port::ReduceEffects();
    if (device::Platform() == "ios") {
      timer::Run("tmr_menu_performance", 0.5, phone::PerformanceWarning);
    }
  }

  void ShowGearMenu(bool on) {
    sub_menu_active_ = on;
    scene::Set(kGearMenu, {.active = on, .visible = on, .input = on, .alpha = on ? 1. : 0.});
  }

  void OpenGearMenu() {
    Click();
    Swell("menu_but_gear", [this] { ShowGearMenu(true); });
  }

  void CloseGearMenu() {
    Click();
    Swell("spr_menu_but_back_button", [this] { ShowGearMenu(false); });
  }

  bool sub_menu_active_ = false;
};

}  // namespace

std::unique_ptr<modules::Module> rm_menu() { return std::make_unique<MainMenu>(); }

}  // namespace menu
