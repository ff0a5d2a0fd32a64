#include <gtest/gtest.h>

#include "assets/shared/audio.h"
#include "assets/shared/core.h"
#include "tests/house.h"

using namespace platform;

namespace {

constexpr int kBackKey = 27;

// After the last event of the story, the credits make a victory of it.
TEST(Credits, StoryThatIsOverIsWon) {
  struct Case {
    std::string type, last_event;
    bool won;
    std::string message;  // in the main menu afterwards
  };
  for (const Case& one : std::vector<Case>{{"std", "see_outro_3", true, "bonusunlock"},
                                           {"ext", "see_outro_4", true, "secretunlock"},
                                           {"std", "see_outro_2", false, ""},
                                           {"secret", "see_outro_3", false, ""}}) {
    house::Visit hall;
    common::LevelSwitch("menu", "game");
    house::Settle(hall.game);
    profiles::profile_global()["currentprogress"] = one.type;
    common::progress_common(one.type)["gamestart"] = true;
    common::progress_entry(one.last_event, one.type) = {{"done", 1}, {"start", 0}};
    ASSERT_TRUE(hall.game.Click("menu_but_credits"));
    house::Settle(hall.game);
    EXPECT_EQ(common::progress_common(one.type)["gamewin"], one.won) << one.last_event;
    EXPECT_EQ(common::progress_common(one.type)["gamestart"], !one.won);
    EXPECT_TRUE(hall.game.Click("obj_credits_btn_quit"));
    house::Settle(hall.game);
    EXPECT_EQ(room::GetCurrent(), "rm_menu");
    EXPECT_EQ(scene::Get("txt_dialog_common").text,
              one.message.empty() ? "" : "str_dialog_common_" + one.message);
  }
}

// A game that was closed in the credits goes on in its chapter. Only after the story's last event
// it comes back to them: it may have been closed before they could book the victory.
TEST(Credits, AreWhereAGameGoesOnOnlyOnceItIsOver) {
  for (const bool over : {false, true}) {
    house::Visit hall;
    common::progress_common()["currentroom"] = "rm_credits";
    common::progress_entry("see_outro_3") = {{"done", int(over)}, {"start", 0}};
    profiles::Save();
    common::LevelSwitch("level1");
    house::Settle(hall.game);
    EXPECT_EQ(room::GetCurrent(), over ? "rm_credits" : "rm_hall");
    EXPECT_EQ(common::progress_common()["gamewin"], over);
  }
}

// The last page fades for two seconds, and the key of a phone can be pressed at any time.
TEST(Credits, AreLeftOnce) {
  house::Visit hall({.device = "android"});
  common::LevelSwitch("menu", "game");
  house::Settle(hall.game);
  common::MenuCredits();
  hall.game.Advance(1.2 + 107);
  hall.game.Key(kBackKey);
  hall.game.Advance(0.6);
  common::MenuCredits();
  hall.game.Advance(20);
  EXPECT_EQ(room::GetCurrent(), "rm_credits");
}

TEST(Credits, MusicOfTheGameComesBack) {
  house::Visit hall;
  common::PlayMusEnv();
  common::MenuCredits();
  hall.game.Advance(3);
  EXPECT_TRUE(common::GetAudio("mus_env").empty());
  EXPECT_EQ(common::GetAudio("env"), Names{"aud_main_theme_mus"});
  EXPECT_TRUE(hall.game.Click("obj_credits_btn_quit"));
  hall.game.Advance(3);
  EXPECT_EQ(room::GetCurrent(), "rm_hall");
  EXPECT_EQ(common::GetAudio("mus_env").size(), 1u);
}

}  // namespace
