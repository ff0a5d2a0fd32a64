#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/rules/dialogues.h"
#include "assets/shared/core.h"
#include "assets/shared/lock.h"
#include "platform/display.h"
#include "platform/play/play.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;

namespace {

constexpr int kBackKey = 27, kF1 = 112;

bool IsOpen(const std::string& id) { return scene::Parent("wnd_dialog_" + id) == "int_window_hub"; }

// The game as the program starts it, up to the main menu.
struct Program {
  explicit Program(Setup setup) : player(house::WithHouse(std::move(setup)), house::Offer) {}
  void PassIntro() {
    player.Play("tests/play/steps/intro.play");
    player.Do("wait 1");
  }
  play::Player player;
};

void SaveGameOf(const std::string& player, const std::filesystem::path& saves) {
  house::Visit hall({.saves = saves});
  profiles::Add(player);
  common::ProfileSetNew(player);
  common::progress_common("std")["gamestart"] = true;
  profiles::Save();
}

TEST(House, IsRebuiltRoomByRoom) {
  const TemporaryFolder saves;
  Program({.saves = saves.path}).player.Play("tests/house/visit.play");
}

TEST(Dialogs, PhonesAskForConsentUntilItIsGiven) {
  const TemporaryFolder saves;
  SaveGameOf("Anna", saves.path);
  Program program({.saves = saves.path, .device = "android"});
  program.player.Do("until open dialog_gdpr_button_accept");
  program.player.game().Key(kBackKey);
  program.player.Do("wait 5");
  EXPECT_TRUE(IsOpen("gdpr"));
  EXPECT_EQ(scene::Get("obj_intro_logo").alpha, 0);
  program.player.Do("press dialog_gdpr_button_accept");
  program.PassIntro();
  program.player.Do("kill");
  program.PassIntro();

  // What the phone has gathered can be deleted, and the player plays on.
  program.player.Do("press menu_but_gear");
  program.player.Do("press menu_but_personaldata");
  program.player.Do("press dialog_common_button_right");
  program.player.Do("press dialog_gdpr_button_accept");
  program.PassIntro();
  EXPECT_EQ(profiles::List(), Names{"Anna"});
}

// A phone knows the word in its own language, also where the game does not speak it.
TEST(Dialogs, OfferANameInThePhonesLanguage) {
  for (const auto& [device, language, name] : {std::tuple("android", "de", "SPIELER"),
                                               {"android", "fr", "JOUEUR"},
                                               {"android", "es", "PLAYER"},
                                               {"pc", "de", "PLAYER"}}) {
    Program program({.device = device, .config = {{"phone.language", language}}});
    if (device == std::string("android")) program.player.Do("press dialog_gdpr_button_accept");
    program.PassIntro();
    program.player.Do("until shown ted_dialog_addprofile");
    EXPECT_EQ(scene::Get("ted_dialog_addprofile").text, name) << device << ' ' << language;
  }
}

TEST(Menu, LeadsToTheStoresThatHaveAnAddress) {
  const TemporaryFolder saves;
  SaveGameOf("Anna", saves.path);
  Program program({.saves = saves.path, .config = {{"store.2", "https://mirelock.example"}}});
  program.PassIntro();
  for (const char* line : {"press menu_but_moregames", "until open btn_moregames_button_game2",
                           "expect not shown btn_moregames_button_game1",
                           "press spr_moregames_button_main_menu", "until room rm_menu"})
    program.player.Do(line);
}

TEST(Dialogs, PhonesWaitForTheirPictures) {
  for (const auto& [state, waits] : std::map<std::string, bool>{
           {"download", true}, {"error", true}, {"ready", false}, {"unknown", false}}) {
    Program program({.device = "android", .config = {{"phone.expansion", state}}});
    EXPECT_EQ(scene::Get("spr_common_loading").visible, waits) << state;
    EXPECT_EQ(modules::Find("menu") == nullptr, waits) << state;
  }
}

// The box about the missing sound lies over an empty record for a while.
TEST(Dialogs, SilentMachineKeepsTheSavedGame) {
  for (const char* way_out : {"restart", "key 27", "press dialog_common_button_center"}) {
    const TemporaryFolder saves;
    SaveGameOf("Anna", saves.path);
    Program program({.saves = saves.path, .device = "android", .config = {{"sound.missing", 1}}});
    program.player.Do("press dialog_gdpr_button_accept");
    program.PassIntro();
    ASSERT_TRUE(IsOpen("common"));
    program.player.Do(way_out);
    program.player.Do("wait 1");
    if (way_out == std::string("restart")) {
      program.PassIntro();
      program.player.Do("press dialog_common_button_center");
    }
    program.player.Do("expect record progress.std.common.gamestart true");
    program.player.Do("press menu_but_play");
    program.player.Do("until open dialog_playchoice_std_play");
  }
}

// A screen that is always full, and too narrow for the wide picture.
struct OnlyFullScreen : settings::Display {
  OnlyFullScreen() { settings::Connect(this); }
  ~OnlyFullScreen() override { settings::Connect(nullptr); }
  bool Fullscreen(bool on) override { return on; }
  std::optional<double> StageWidth(bool widescreen) override {
    return widescreen ? std::nullopt : std::optional(1024.0);
  }
  bool ForcedFullscreen() const override { return true; }
  double FrameRate() const override { return 60; }
  bool OpenPage(const std::string&) override { return false; }
};

TEST(Dialogs, WhatTheMachineCannotDoIsSaidOneAfterTheOther) {
  const OnlyFullScreen screen;
  Program program({.config = {{"sound.missing", 1}}});
  program.PassIntro();
  const auto says = [](const char* text) {
    EXPECT_TRUE(IsOpen("togglescreen"));
    EXPECT_EQ(scene::Get("txt_dialog_togglescreen").text, text);
  };
  says("str_dialog_fullscreen");
  EXPECT_FALSE(IsOpen("common"));
  for (const char* line :
       {"press dialog_togglescreen_button_center", "press dialog_common_button_center",
        "press dialog_addprofile_button_center", "press menu_but_options",
        "press dialog_options_widescreen_check"})
    program.player.Do(line);
  says("str_dialog_widescreen");
  program.player.Do("press dialog_togglescreen_button_center");
  program.player.Do("press dialog_options_button_center");
  program.player.Do("until open menu_but_play");
}

TEST(Dialogs, DamagedListSaysSoAndLetsThePlayerIn) {
  const TemporaryFolder saves;
  SaveGameOf("Ben", saves.path);
  std::ofstream(saves.path / "profiles.json") << "{";
  Program program({.saves = saves.path});
  program.PassIntro();
  EXPECT_TRUE(IsOpen("common"));
  program.player.Do("press dialog_common_button_center");
  program.player.Do("press menu_but_profile");
  program.player.Do("expect text txt_dialog_profile_names_2 Ben");
}

TEST(Dialogs, BackKeyResumesTheGameAsTheButtonDoes) {
  for (const bool key : {true, false}) {
    house::Visit hall({.device = "android"});
    scene::Create(scene::Timer, "tmr_int_timer_secret", "interface_layer");
    bus::Send("Event_ButtonMenu_Click");
    house::Settle(hall.game);
    EXPECT_TRUE(level::Paused());
    EXPECT_FALSE(scene::Get("tmr_int_timer_secret").active);
    key ? hall.game.Key(kBackKey) : (void)hall.game.Click("dialog_options_button_right");
    house::Settle(hall.game);
    EXPECT_FALSE(level::Paused());
    EXPECT_TRUE(scene::Get("tmr_int_timer_secret").active);
    EXPECT_TRUE(hall.game.Click("spr_hall_key"));
  }
}

// A thing that was found just before is gone, and its close-up shuts.
TEST(Dialogs, OptionsCanBeClosedWhateverEndsMeanwhile) {
  house::Visit hall;
  bus::Send("Event_ButtonMenu_Click");
  house::Settle(hall.game);
  common::Hold hold = common::Lock();
  EXPECT_TRUE(hall.game.Click("dialog_options_button_right"));
  house::Settle(hall.game);
  EXPECT_FALSE(level::Paused());
  EXPECT_FALSE(hall.game.Click("spr_hall_key"));
  hold.reset();
  EXPECT_TRUE(hall.game.Click("spr_hall_key"));
}

// The key opens the options in the middle of a talk, which would go on over the credits.
TEST(Dialogs, NoCreditsDuringATalk) {
  house::Visit hall({.device = "android"});
  const auto offered = [&] {
    hall.game.Key(kBackKey);
    house::Settle(hall.game);
    const bool open = house::Open("dialog_options_button_credits");
    EXPECT_TRUE(hall.game.Click("dialog_options_button_right"));
    house::Settle(hall.game);
    return open;
  };
  interface::WidgetAdd(interface::InterfaceWidget_DialogCharacter);
  scene::Create(scene::Group, "dlg_hall_anna", "");
  common_impl::DialogCharacterStart("hall_anna", 3);
  EXPECT_FALSE(offered());
  common_impl::DialogCharacterSkipClick();
  house::Settle(hall.game);
  EXPECT_TRUE(offered());
}

TEST(Dialogs, GameIsLeftAndFoundAgain) {
  house::Visit hall;
  hall.game.Click("grm_hall_garden");
  house::Settle(hall.game);
  bus::Send("Event_ButtonMenu_Click");
  house::Settle(hall.game);
  EXPECT_TRUE(hall.game.Click("dialog_options_button_left"));
  house::Settle(hall.game);
  EXPECT_EQ(room::GetCurrent(), "rm_menu");
  common::progress_common("std")["gamestart"] = true;
  common::MenuPlay();
  house::Settle(hall.game);
  EXPECT_TRUE(hall.game.Click("dialog_playchoice_std_play"));
  house::Settle(hall.game);
  EXPECT_EQ(room::GetCurrent(), "rm_garden");
}

TEST(Dialogs, PlayChoiceOffersWhatCanBePlayed) {
  struct Case {
    bool std_won, std_started, ext_won, ext_started;
    std::string std_caption, ext_caption;
    std::string after_std_play;  // the window that then asks, if any
  };
  const std::string play = "str_dialog_playchoice_play", go_on = "str_dialog_playchoice_continue";
  const Case cases[] = {{false, true, false, false, go_on, play, ""},
                        {true, false, false, false, go_on, play, "common"},
                        {true, true, false, true, go_on, go_on, ""}};
  for (const Case& one : cases) {
    house::Visit hall;
    common::LevelSwitch("menu", "game");
    house::Settle(hall.game);
    common::progress_common("std").update(
        {{"gamewin", one.std_won}, {"gamestart", one.std_started}});
    common::progress_common("ext").update(
        {{"gamewin", one.ext_won}, {"gamestart", one.ext_started}});
    common::DialogWindowShow("playchoice");
    house::Settle(hall.game);
    EXPECT_EQ(scene::Get("spr_dialog_playchoice_ext").visible, one.std_won);
    EXPECT_EQ(scene::Get("txt_dialog_playchoice_std_button_play").text, one.std_caption);
    EXPECT_EQ(scene::Get("txt_dialog_playchoice_ext_button_play").text, one.ext_caption);
    hall.game.Click("dialog_playchoice_std_play");
    house::Settle(hall.game);
    if (one.after_std_play.empty()) {
      EXPECT_EQ(room::GetCurrent(), "rm_hall");
    } else {
      EXPECT_TRUE(IsOpen(one.after_std_play));
      hall.game.Click("dialog_common_button_left");
      house::Settle(hall.game);
      EXPECT_TRUE(hall.game.Click("dialog_gamemode_button_center"));
      house::Settle(hall.game);
      EXPECT_EQ(room::GetCurrent(), "rm_hall");
      EXPECT_EQ(common::progress_common("std")["gamewin"], true);
    }
  }
}

TEST(Dialogs, PlayChoiceForgetsAGameThatBeginsAnew) {
  house::Visit hall({.device = "android"});
  common::progress_common("std")["gamestart"] = true;
  common::LevelSwitch("menu", "game");
  house::Settle(hall.game);
  common::MenuPlay();
  house::Settle(hall.game);
  for (const char* button : {"dialog_playchoice_std_reset", "dialog_common_button_left"}) {
    EXPECT_TRUE(hall.game.Click(button));
    house::Settle(hall.game);
  }
  hall.game.Key(kBackKey);  // the choice of a mode
  house::Settle(hall.game);
  EXPECT_EQ(scene::Get("txt_dialog_playchoice_std_button_play").text, "str_dialog_playchoice_play");
  EXPECT_TRUE(hall.game.Click("dialog_playchoice_std_play"));
}

TEST(Dialogs, LevelThatIsNotThereLeadsBackToTheMenu) {
  house::Visit hall;
  hall.game.Click("spr_hall_key");
  common::progress_common("std")["currentroom"] = "rm_garden";
  common::LevelSwitch("level9");
  house::Settle(hall.game);
  EXPECT_EQ(room::GetCurrent(), "rm_menu");
  EXPECT_EQ(common::progress_common("std")["currentroom"], "rm_garden");
  EXPECT_EQ(common::progress_entry("get_key", "std")["done"], 1);
  EXPECT_TRUE(hall.game.Click("dialog_common_button_center"));
  house::Settle(hall.game);
  EXPECT_TRUE(hall.game.Click("menu_but_options"));
}

TEST(Dialogs, DeveloperKeysBeginAChapterAnew) {
  for (const bool developer : {false, true}) {
    house::Visit hall({.developer = developer});
    hall.game.Click("spr_hall_key");
    hall.game.Click("grm_hall_garden");
    house::Settle(hall.game);
    hall.game.Key(kF1);
    house::Settle(hall.game);
    EXPECT_EQ(room::GetCurrent(), developer ? "rm_hall" : "rm_garden");
    EXPECT_EQ(scene::Exists("spr_hall_key"), developer);
  }
}

TEST(Dialogs, EnterMakesOnePlayerHoweverOftenItIsPressed) {
  house::Visit hall;
  common::DialogWindowShow("addprofile", "add");
  house::Settle(hall.game);
  hall.game.Type("Ben");
  for (int i = 0; i < 3; ++i) hall.game.Key(13);
  house::Settle(hall.game);
  EXPECT_EQ(profiles::List(), (Names{"Anna", "Ben"}));
  EXPECT_FALSE(IsOpen("common"));
}

TEST(Dialogs, WhatIsSetInTheOptionsIsKept) {
  const TemporaryFolder saves;
  {
    house::Visit hall({.saves = saves.path});
    common::DialogWindowShow("options", "menu");
    house::Settle(hall.game);
    const Point knob = scene::Position("dialog_options_mus_scroll_slider");
    hall.game.Press(knob);
    hall.game.Move({knob.x - 85, knob.y});
    hall.game.Release({knob.x - 85, knob.y});
    EXPECT_TRUE(hall.game.Click("dialog_options_button_center"));
    house::Settle(hall.game);
  }
  house::Visit hall({.saves = saves.path});
  EXPECT_NEAR(settings::Get().soundtrack, 0.5, 0.01);
}

TEST(Dialogs, SlidersFollowThePointerAndStayOnTheirLine) {
  house::Visit hall;
  common::DialogWindowShow("gamemode_custom");
  house::Settle(hall.game);
  const Point start =
      scene::Position("spr_dialog_gamemode_custom_hint_line");  // the middle of the line
  const std::pair<double, double> pulls[] = {{0, 52.5}, {300, 90}, {-300, 15}};
  for (const auto& [by, seconds] : pulls) {
    const Point at = scene::Position("dialog_gamemode_custom_hint_scroll_slider");
    hall.game.Press(at);
    hall.game.Move({start.x + by / 2, start.y});
    hall.game.Move({start.x + by, start.y});
    hall.game.Release({start.x + by, start.y});
    EXPECT_EQ(profiles::profile_global()["gamemode_custom"]["hint_value"], seconds);
    EXPECT_EQ(scene::Position("spr_dialog_gamemode_custom_hint_scroll_slider").x,
              scene::Position("dialog_gamemode_custom_hint_scroll_slider").x);
  }
  hall.game.Press(start);  // on the line, away from the knob
  hall.game.Release(start);
  EXPECT_EQ(profiles::profile_global()["gamemode_custom"]["hint_value"], 52.5);
}

}  // namespace
