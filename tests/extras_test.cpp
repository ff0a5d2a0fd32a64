#include <gtest/gtest.h>

#include "assets/shared/audio.h"
#include "assets/shared/core.h"
#include "assets/shared/sounds.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;

namespace {

// A player in a room of the menu, back from a game.
struct MenuRoom {
  explicit MenuRoom(const std::string& room, const Setup& setup = {}) : hall(setup) {
    common::LevelSwitch("menu", "game");
    house::Settle(hall.game);
    Go(room);
  }
  void Go(const std::string& room) {
    common::GotoRoom(room);
    house::Settle(hall.game);
  }
  void Press(const std::string& object) {
    EXPECT_TRUE(hall.game.Click(object)) << object;
    hall.game.Advance(1.5);  // cards and pages move by themselves
    house::Settle(hall.game);
  }
  void Win(const std::string& type) { common::progress_common(type)["gamewin"] = true; }

  house::Visit hall;
};

std::string Message() {
  return scene::Parent("wnd_dialog_common") == "int_window_hub"
             ? scene::Get("txt_dialog_common").text
             : "";
}

struct Replays : modules::Module {};

TEST(Extras, WhatIsLockedSaysSoAndChangesNothing) {
  struct Case {
    std::string section, button;
    Names won;
    std::string message;
  };
  for (const Case& one :
       std::vector<Case>{{"bonus_chapter", "btn_extra_play", {}, "unlockextra"},
                         {"bonus_chapter", "btn_extra_play", {"std"}, "notbuilt"},
                         {"bonus_chapter", "btn_extra_play", {"std", "ext"}, "finishext"},
                         {"replayho", "btn_extra_replayho_button", {"std"}, "unlock_mg_and_ho"},
                         {"replaymg", "btn_extra_replaymg_play", {"std", "ext"}, "notbuilt"},
                         {"music", "btn_extra_secretroom", {"std"}, "unlocksecret"},
                         {"music", "btn_extra_secretroom", {"std", "ext"}, "notbuilt"}}) {
    MenuRoom extras("rm_extra");
    for (const std::string& type : one.won) extras.Win(type);
    for (const std::string& type : common::progress_types)
      common::progress_common(type)["chapter"] = "not written";
    extras.Press("btn_extra_" + one.section);
    const Value before = profiles::profile_global();
    extras.Press(one.button);
    EXPECT_EQ(Message(), "str_dialog_common_" + one.message);
    EXPECT_EQ(profiles::profile_global(), before) << one.button;
  }
}

TEST(Extras, ComeBackFromAReplayWhereItWasChosen) {
  MenuRoom extras("rm_extra");
  modules::Offer("assets/levels/levelscr/mod_levelscr", "levelscr",
                 [] { return std::make_unique<Replays>(); });
  extras.Win("ext");
  extras.Press("btn_extra_replayho");
  for (int i = 1; i < 7; ++i) extras.Press("btn_extra_change_rgt");
  extras.Press("btn_extra_replayho_button");
  EXPECT_TRUE(modules::Find("levelscr"));
  EXPECT_EQ(common::progress_common("scr")["currentroom"], "ho_darkannabelongings_scr");
  common::LevelSwitch("menu", "extra");
  extras.hall.game.Advance(0.1);  // nothing can be seen yet
  EXPECT_EQ(scene::Get("txt_extra_title").text, "str_extra_replayho");
  EXPECT_EQ(scene::Get("txt_extra_play").text, "7/13");
  house::Settle(extras.hall.game);
  extras.Press("btn_extra_replaymg");
  EXPECT_EQ(scene::Get("txt_extra_play").text, "1/13");
  extras.Press("btn_extra_change_lft");
  EXPECT_EQ(scene::Get("txt_extra_play").text, "13/13");
}

// An older game, a damaged disk or a curious player may have written it.
TEST(Extras, OddReturnPointIsForgotten) {
  for (const Value& stored : std::vector<Value>{{{"current", "ho"}, {"ho", 14}, {"mg", 1}},
                                                {{"current", "ho"}, {"ho", 2}},
                                                {{"current", "xx"}, {"ho", 2}, {"mg", 2}},
                                                {{"current", 1}, {"ho", 2}, {"mg", 2}},
                                                "ho"}) {
    MenuRoom extras("rm_menu");
    common::progress_common("scr")["transitions"] = stored;
    extras.Go("rm_extra");
    const Value start = {{"ho", 1}, {"mg", 1}};
    EXPECT_EQ(common::progress_common("scr")["transitions"], start) << stored;
    extras.Press("btn_extra_conceptart");
  }
}

TEST(Extras, PictureThatIsShownIsSaved) {
  const TemporaryFolder home;
  home.Write(".config/user-dirs.dirs", "XDG_DOCUMENTS_DIR=\"$HOME/Documents\"\n");
  setenv("HOME", home.path.c_str(), 1);
  unsetenv("XDG_CONFIG_HOME");
  MenuRoom extras("rm_extra");
  extras.Press("btn_extra_change_lft");
  extras.Press("btn_extra_set");
  extras.Press("dialog_common_button_left");
  EXPECT_TRUE(std::filesystem::exists(home.path / "Documents/12_wallpapers.jpg"));
  EXPECT_EQ(scene::Get("txt_extra_set").text, "str_common_saved");
  extras.Press("btn_extra_conceptart");
  extras.Press("btn_extra_save");
  extras.Press("dialog_common_button_right");
  EXPECT_FALSE(std::filesystem::exists(home.path / "Documents/1_conceptart.jpg"));
}

TEST(Extras, OnePieceOfMusicAtATime) {
  MenuRoom extras("rm_extra");
  extras.Press("btn_extra_music");
  const auto plays = [](const std::string& piece) {
    return common::GetAudio("mus") == Names{"rm_extra_track/aud_track_" + piece};
  };
  extras.Press("btn_extra_music_1");
  EXPECT_TRUE(plays("1"));
  extras.Press("btn_extra_change_lft");
  EXPECT_TRUE(plays("4"));
  extras.Press("btn_extra_music_4");
  EXPECT_TRUE(common::GetAudio("mus").empty());
  extras.Press("btn_extra_change_rgt");
  extras.Press("btn_extra_mainmenu");
  EXPECT_EQ(common::GetAudio("mus"), Names{"aud_main_theme_mus"});
  EXPECT_EQ(scene::Get("spr_extra_music_1").alpha, 1);
}

// Whoever chooses between four pieces of music hears four, recorded or not.
TEST(Extras, SoundsAreToldApartBeforeTheyAreRecorded) {
  const house::Visit hall;
  const auto imitate = SoundStandIns();
  const std::string theme = "aud_main_theme_mus";
  std::set<std::string> tunes = {imitate(sound::Music, theme)};
  for (const char* const number : {"1", "2", "3", "4"})
    tunes.insert(imitate(sound::Music, "rm_extra_track/aud_track_" + std::string(number)));
  EXPECT_EQ(tunes.size(), 5);
  EXPECT_TRUE(tunes.count(imitate(sound::Env, theme)));  // of the credits
  // Whoever sets the volume of the music hears no second piece over the first.
  EXPECT_EQ(imitate(sound::Music, "assets/levels/common/ad_temp_clk"), "");

  // A fight goes on and on: the short knock of a press would be a drill.
  EXPECT_NE(imitate(sound::Sfx, "level3/sfx/aud_see_fight_morfeus_knight_loop"),
            imitate(sound::Sfx, "aud_menu_click"));

  std::set<std::string> deeds;
  for (const char* const thing :
       {"suitcasekey", "bluntsaw", "waterglassext", "book1ext", "stone", "ropeladder", "lever"})
    deeds.insert(imitate(sound::Sfx, "level1/sfx/aud_use_" + std::string(thing) + "_ballroom"));
  EXPECT_EQ(deeds.size(), 7);
  EXPECT_TRUE(imitate(sound::Voice, "level1/voc/aud_ballroom_richard_1_1_voc")
                  .ends_with(" ballroom richard 1 1"));  // that line is not loaded
}

TEST(Sequel, CardsComeRoundAndGoHome) {
  MenuRoom sequel("rm_sequel");
  sequel.Press("spr_sequel_screen_3");
  sequel.Press("btn_sequel_right");
  EXPECT_EQ(scene::Get("spr_sequel_screen_1").scale_x, 1);
  EXPECT_EQ(scene::Get("spr_sequel_screen_3").y, 160);
  sequel.Press("btn_sequel_left");
  EXPECT_EQ(scene::Get("spr_sequel_screen_3").scale_x, 1);
  EXPECT_TRUE(sequel.hall.game.Click("btn_sequel_left"));
  modules::Call("rm_sequel", "ArrowDown", -1);  // one step at a time
  sequel.hall.game.Advance(1.5);
  sequel.Press("spr_sequel_screen_2");
  for (int card = 1; card <= 3; ++card)
    EXPECT_EQ(scene::Get("spr_sequel_screen_" + std::to_string(card)).y, 880 - 240 * card);
  sequel.Press("btn_sequel_back");
  EXPECT_EQ(room::GetCurrent(), "rm_menu");
}

}  // namespace
