#include "assets/rules/tutorial.h"

#include <gtest/gtest.h>

#include <fstream>

#include "assets/offer.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "platform/play/play.h"
#include "platform/scene_tree.h"
#include "platform/window/fonts.h"
#include "tests/house.h"

using namespace platform;

namespace {

// Chapter 1 with a first page, one that can be skipped, one that is needed, and the one for
// everybody.
struct Tutorial : testing::Test {
  Tutorial() {
    interface::WidgetAdd(interface::InterfaceWidget_Tutorial);
    record = {{"done", 0}, {"start", 0}, {"state", {{"no", 0}, {"currentpage", ""}}}};
    for (const char* page : {"1", "101", "2", "3", "41"}) {
      const bool needed = std::string(page) == "3" || std::string(page) == "41";
      record["state"]["pages"][Name(page)] = {{"shown", 0}, {"noskip", needed}};
    }
  }

  static std::string Name(const std::string& page) { return "tutorial_page_" + page; }
  bool Shows(const std::string& page) {
    const bool shown = common_impl::TutorialShow(Name(page));
    hall.game.Advance(1);
    return shown;
  }
  void Answer(const std::string& button) {
    common_impl::Tutorial_Click(button);
    hall.game.Advance(1);
  }

  house::Visit hall;
  Value& record = common::progress_entry("see_tutorial");
};

TEST_F(Tutorial, GoesOnAsThePlayerAnswered) {
  struct {
    std::string answer;
    bool page_2, page_3;
  } const cases[] = {{"yes", true, true}, {"skipall", false, true}, {"no", false, false}};
  const Value fresh = record;
  for (const auto& [answer, page_2, page_3] : cases) {
    SCOPED_TRACE(answer);
    record = fresh;
    EXPECT_TRUE(Shows("1"));
    Answer("empty");
    EXPECT_EQ(record["state"]["pages"][Name("1")]["shown"], 0) << "it waits for an answer";
    Answer(answer);
    EXPECT_EQ(record["state"]["currentpage"], Name(answer == "yes" ? "101" : "1"));
    if (answer == "yes") Answer("empty");
    EXPECT_FALSE(Shows("1"));
    EXPECT_EQ(Shows("2"), page_2);
    if (page_2) Answer("empty");
    EXPECT_EQ(Shows("3"), page_3);
    if (page_3) Answer("yes");
    EXPECT_TRUE(Shows("41"));
    Answer("yes");
    EXPECT_FALSE(Shows("41"));
  }
}

TEST_F(Tutorial, IsForBeginners) {
  for (const int mode : {1, 2}) {
    profiles::profile_global()["gamemode"] = mode;
    EXPECT_FALSE(Shows("2")) << mode;
  }
  EXPECT_TRUE(Shows("41"));
}

TEST_F(Tutorial, KnowsNoPageThatTheChapterLacks) {
  EXPECT_FALSE(Shows("77"));
  common_impl::TutorialSetShown(Name("77"));
  record = {{"done", 0}, {"start", 0}};  // as chapter 2 makes it
  EXPECT_FALSE(Shows("2"));
}

// A player who takes his time reads each page once, beside what it speaks of.
class Reader {
 public:
  Reader() {
    player_.Play("tests/play/steps/new_game.play");
    bus::Subscribe("Event_Tutorial_Click", [this](const Value&) { Look(); });
  }

  void Play(const std::string& name) {
    std::ifstream script("tests/play/level1/" + name + ".play");
    for (std::string line; std::getline(script, line);) {
      player_.Do(line);
      // A page comes once the remark before it has been read.
      for (int second = 0; second < 8; ++second) {
        player_.Do("wait 1");
        if (scene::Get("int_tutorial_impl").visible)
          player_.Do("press obj_int_tutorial_buttons_left");
      }
    }
  }

  std::set<std::string> read;

 private:
  static Point Middle(const std::string& object) {
    const scene::Node& node = *scene::Find(object);
    const Rect area = node.has_hit ? node.state.hit : scene::PictureArea(node);
    return scene::ToStage(node)({area.x + area.w / 2, area.y + area.h / 2});
  }

  static bool LiesUnder(const std::string& object, const std::string& box) {
    const Point at = scene::FromStage(*scene::Find(box), Middle(object));
    const Rect area = scene::Get(box).hit;
    return at.x > area.x && at.x < area.x + area.w && at.y > area.y && at.y < area.y + area.h;
  }

  void Look() {
    const std::string page = scene::Get("txt_int_tutorial").text;
    const std::string arrow = "spr_int_tutorial_arrow_1";
    SCOPED_TRACE(page);
    EXPECT_TRUE(read.insert(page).second) << "twice";
    if (!scene::Exists(arrow)) return;
    for (const std::string& object : {arrow, scene::Parent(arrow)}) {
      EXPECT_TRUE(scene::IsShown(*scene::Find(object))) << object;
      EXPECT_FALSE(object != "int_tutorial" && LiesUnder(object, "int_tutorial_impl")) << object;
    }
  }

  play::Player player_{{.measure = window::Measure}, OfferGame};
};

TEST(TutorialPages, LieBesideWhatTheySpeakOf) {
  Reader reader;
  for (const char* script :
       {"qvoffice_1", "background", "qvoffice_2", "ballroom_1", "annabag", "jamesconnector_on",
        "warmclothes", "ballroom_2", "frozenisland_1", "jamesconnector_call", "story"})
    reader.Play(script);
  // Of 18, one is put away by the talk that it asks for, and one by leaving the search.
  EXPECT_EQ(reader.read.size(), 16u) << testing::PrintToString(reader.read);
}

TEST_F(Tutorial, APressOnWhatItSpeaksOfCounts) {
  Shows("1");
  Answer("yes");
  hall.game.Press(scene::Position("spr_hall_key"));
  hall.game.Release(scene::Position("spr_hall_key"));
  hall.game.Advance(1);
  EXPECT_FALSE(interface::GetTutorialActive());
  EXPECT_FALSE(scene::Exists("spr_hall_key"));
}

// The button recharges on while the player is elsewhere.
TEST(TutorialPages, SpeakOfTheSkipWhereItCanBePressed) {
  play::Player player({}, OfferGame);
  player.Play("tests/play/steps/new_game.play");
  player.Do("story win_story in mg_story");
  common::progress_entry("see_tutorial")["state"]["no"] = 0;
  player.Do("until room mg_story");
  player.Do("press grm_story_frozenisland");
  player.Do("until room rm_frozenisland");
  const auto waits_for_it = [&] {
    player.Do("wait 70");
    return scene::Get("txt_int_tutorial").text == "str_tutorial_page_9";
  };
  EXPECT_FALSE(waits_for_it());
  player.Do("press gmg_frozenisland_story");
  player.Do("press obj_int_tutorial_buttons_left");
  EXPECT_TRUE(waits_for_it());
}

}  // namespace
