#include <gtest/gtest.h>

#include "assets/rules/dialogues.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;
using house::Open;

namespace {

constexpr char kVideoSkip[] = "obj_int_dialog_video_skip";
constexpr char kNextLine[] = "obj_int_dialog_character_input";
constexpr char kTalkSkip[] = "obj_int_dialog_character_skip";

struct Hall : house::Visit {
  explicit Hall(const Setup& setup = {}) : Visit(setup) {
    interface::WidgetAdd(interface::InterfaceWidget_DialogVideo, 26);
    interface::WidgetAdd(interface::InterfaceWidget_DialogCharacter, 9);
    scene::Create(scene::Video, "vid_hall_dream", "rm_hall");
    scene::Create(scene::Group, "dlg_hall_ghost");
  }
};

TEST(CutScene, CoversTheGameAndOffersASkipAfterAWhile) {
  for (const double wait : {0.0, 3.0}) {
    Hall hall;
    int skips = 0;
    interface::DialogVideoShow(
        "vid_hall_dream", [&] { ++skips; }, true, wait);
    EXPECT_FALSE(Open("spr_hall_key"));
    const double live = wait == 0 ? 0.6 : 0.6 + wait + 0.3;
    hall.game.Advance(live - 0.05);
    EXPECT_FALSE(Open(kVideoSkip)) << wait;
    hall.game.Advance(0.1);
    EXPECT_TRUE(hall.game.Click(kVideoSkip)) << wait;
    EXPECT_TRUE(hall.game.Click(kVideoSkip)) << wait;
    EXPECT_EQ(skips, 1);

    interface::DialogVideoHide();
    hall.game.Advance(0.5);
    EXPECT_FALSE(Open("spr_hall_key")) << "while it fades";
    EXPECT_EQ(interface::GetDialogVideoActive(), "vid_hall_dream");
    hall.game.Advance(0.2);
    EXPECT_TRUE(Open("spr_hall_key"));
    EXPECT_EQ(interface::GetDialogVideoActive(), "");
  }
}

// The room's sounds make way for a video and come back, however it ends, and it ends once.
TEST(CutScene, EndsOnce) {
  Hall hall;
  common::EnvPlay({"wind", "clock"});
  for (const bool skipped : {false, true}) {
    std::vector<bool> ends;
    common_impl::PlayDialogVideo("vid_hall_dream", [&](bool skip) { ends.push_back(skip); });
    EXPECT_EQ(common::GetAudio("env"), Names{});
    if (skipped) modules::Call("int_dialog_video", "SkipClick");
    hall.game.Advance(60);
    EXPECT_EQ(ends, std::vector<bool>{skipped});
    EXPECT_EQ(common::GetAudio("env"), (Names{"wind", "clock"}));
    EXPECT_EQ(common::GetAudio("mus_env").size(), 1u);
  }
}

// The skip button must not come up in the middle of the fade, or in the next cut-scene, and the
// last words must not stand under that.
TEST(CutScene, ThatEndsBeforeItsSkipComesLeavesNothingBehind) {
  Hall hall;
  interface::DialogVideoShow("vid_hall_dream", {}, true, 3);
  bus::Send("subtitle_message", {{"show", 1}, {"text_id", "str_hall_dream"}});
  hall.game.Advance(3.5);
  interface::DialogVideoHide();
  hall.game.Advance(0.3);
  EXPECT_FALSE(scene::Get(kVideoSkip).visible);
  hall.game.Advance(0.5);
  interface::DialogVideoShow("vid_hall_dream", {}, true, 3);
  EXPECT_FALSE(scene::Get("txt_int_dialog_video_subtitle").alpha > 0);
  hall.game.Advance(2);
  EXPECT_FALSE(scene::Get(kVideoSkip).visible);
}

TEST(Talk, GoesOnLineByLineAndASkipEndsIt) {
  for (const bool skipped : {false, true}) {
    Hall hall;
    int ends = 0;
    common_impl::DialogCharacterStart("hall_ghost", 4, [&] { ++ends; });
    Names lines;
    for (int line = 1; line <= 3; ++line) {
      hall.game.Advance(1);
      lines.push_back(scene::Get("txt_int_dialog_character").text);
      if (skipped) break;
      EXPECT_TRUE(hall.game.Click(kNextLine));
      EXPECT_FALSE(hall.game.Click(kNextLine)) << "the next line is not there yet";
      EXPECT_FALSE(Open("spr_hall_key"));
    }
    if (skipped) {
      EXPECT_TRUE(hall.game.Click(kTalkSkip));
    } else {
      EXPECT_EQ(lines, (Names{"str_hall_ghost_1", "str_hall_ghost_2", "str_hall_ghost_3"}));
    }
    hall.game.Advance(1);
    EXPECT_EQ(ends, 1);
    EXPECT_TRUE(Open("spr_hall_key"));
  }
}

TEST(Talk, IsReportedByAPhoneAndAFilmOnlyWhenItIsOver) {
  const TemporaryFolder folder;
  Hall hall({.saves = folder.path, .device = "android"});
  common_impl::PlayDialogVideo("vid_hall_dream", [](bool) {});
  hall.game.Advance(60);
  common_impl::DialogCharacterStart("hall_ghost", 2);
  hall.game.Advance(1);
  const std::string log = folder.Read("log.txt");
  EXPECT_EQ(log.find("analytics 11 vid"), std::string::npos);
  EXPECT_NE(log.find("analytics 12 vid_hall_dream no"), std::string::npos);
  EXPECT_NE(log.find("analytics 11 ghost"), std::string::npos);
}

// The end of one talk may begin the next one, while the box of the first still fades.
TEST(Talk, LeadsToAnotherWithTheSameSpeaker) {
  Hall hall;
  common_impl::DialogCharacterStart("hall_ghost", 2,
                                    [] { common_impl::DialogCharacterStart("hall_ghost", 3); });
  hall.game.Advance(1);
  EXPECT_TRUE(hall.game.Click(kNextLine));
  hall.game.Advance(2);
  EXPECT_EQ(scene::Get("txt_int_dialog_character").text, "str_hall_ghost_1");
  EXPECT_TRUE(hall.game.Click(kNextLine));
  hall.game.Advance(1);
  EXPECT_EQ(scene::Get("txt_int_dialog_character").text, "str_hall_ghost_2");
}

}  // namespace
