#include <fstream>
#include <sstream>

#include "assets/levels/common/rules/puzzles.h"
#include "platform/renaming.h"
#include "tests/visit.h"

using namespace platform;

namespace {

// Somebody in the extras who has won everything.
class Winner : public Guest {
 public:
  Winner() : Guest("new_player.play") {
    Do("begin levelscr");
    before_ = Story();
    Do("press obj_int_button_menu");
    Do("until room rm_extra");
  }

  void Start(const std::string& list) {
    Do("press btn_extra_replay" + list + "_button");
    Do("until level levelscr");
    Do("until free");
  }

  // What the chapter's script does to the scene or the puzzle. What is not there belongs to the
  // rest of the chapter.
  void PlayAsIn(const std::string& script) {
    std::ifstream lines("tests/play/" + script);
    ASSERT_TRUE(lines) << script;
    for (std::string line; std::getline(lines, line) && !IsWon();) {
      std::istringstream words(line);
      std::string command, object;
      words >> command >> object;
      const bool acts = (command == "press" || command == "drag") && scene::Exists(object) &&
                        object != "obj_int_dialog_video_skip";
      const bool waits =
          command == "wait" || (command == "until" && (object == "free" || object == "shown"));
      if (acts) Do("until free");
      if ((acts && !IsWon()) || waits) Do(line);
    }
  }

  static bool IsWon() {
    if (!modules::Find("levelscr")) return true;
    return room::GetCurrent().starts_with("mg_") && common_impl::GetCurrentMgName().empty();
  }

  bool StoryIsUntouched() const { return Story() == before_; }

 private:
  static Value Story() {
    const Value& all = profiles::profile_global();
    return {all["progress"]["std"], all["progress"]["ext"], all["achievements"]};
  }

  Value before_;
};

TEST(Replays, ObjectsGoBySecondNamesUntilTheLevelEnds) {
  const Game game;
  scene::Create(scene::Group, "int_dialog_story");
  scene::Rename("story", "story_scr");
  scene::Rename("order", "order_scr");
  const std::pair<const char*, const char*> names[] = {
      {"spr_story_lamp", "spr_story_scr_lamp"},     {"mg_story", "mg_story_scr"},
      {"win_story_scr", "win_story_scr"},           {"spr_mg_order_1", "spr_mg_order_scr_1"},
      {"spr_order_scroll", "spr_order_scr_scroll"}, {"spr_orders_story2", "spr_orders_story2"}};
  for (const auto& [name, second] : names) {
    scene::Create(scene::Group, name, "level_layer");
    EXPECT_EQ(scene::Children("level_layer").back(), second);
    EXPECT_TRUE(scene::Exists(name) && scene::Exists(second)) << name;
  }
  scene::Set("int_dialog_story", {.x = 7});  // what exists as it is comes first
  EXPECT_EQ(scene::Get("int_dialog_story").x, 7);
  EXPECT_FALSE(scene::Exists("int_dialog_story_scr"));
}

struct Replay {
  std::string name;
  std::string script;
};

void PlayAll(const std::string& list, const std::vector<Replay>& replays) {
  Winner player;
  player.Do("press btn_extra_replay" + list);
  for (size_t i = 0; i < replays.size(); ++i) {
    const Replay& replay = replays[i];
    SCOPED_TRACE(replay.name);
    if (i > 0) player.Do("press btn_extra_change_rgt");
    player.Do("until text txt_extra_play " + std::to_string(i + 1) + "/13");
    player.Start(list);
    EXPECT_EQ(room::GetCurrent(), list + "_" + replay.name + "_scr");
    player.PlayAsIn(replay.script);
    player.Do("until room rm_extra");
    const Value& won = common::progress_entry("win_" + replay.name + "_scr", "scr");
    EXPECT_EQ(won, list == "ho" ? Value::object() : won);
    EXPECT_EQ(won.value("done", 0), list == "mg");
    if (testing::Test::HasFailure()) return;
  }
  EXPECT_TRUE(player.StoryIsUntouched());
}

TEST(Replays, EachSceneCanBePlayedToItsEnd) {
  PlayAll("ho", {{"background", "level1/background.play"},
                 {"mcgraydesk", "level1/mcgraydesk.play"},
                 {"ordersecret", "level1/ordersecret.play"},
                 {"inchest", "level2/inchest.play"},
                 {"intotem", "level2/intotem.play"},
                 {"intreehouse", "level2/intreehouse.play"},
                 {"darkannabelongings", "level3/darkannabelongings.play"},
                 {"onmonument", "level3/onmonument.play"},
                 {"thefalloftitan", "level3/thefalloftitan.play"},
                 {"abovegreenhouseext", "levelext/abovegreenhouseext.play"},
                 {"ancientrecordsext", "levelext/ancientrecordsext.play"},
                 {"constellationsext", "levelext/constellationsext.play"},
                 {"writingsext", "levelext/writingsext.play"}});
}

TEST(Replays, EachPuzzleCanBePlayedToItsEnd) {
  PlayAll("mg", {{"breakingsecurity", "level1/breakingsecurity.play"},
                 {"story", "level1/story.play"},
                 {"waterfall", "level1/waterfall.play"},
                 {"searchlights", "steps/searchlights.play"},
                 {"shootingdoor", "level2/shootingdoor.play"},
                 {"vikingkeeper", "level2/vikingkeeper.play"},
                 {"defusingbomb", "level3/defusingbomb.play"},
                 {"fighttheknight", "level3/fighttheknight.play"},
                 {"gettingout", "level3/gettingout.play"},
                 {"againstjamesext", "levelext/againstjamesext.play"},
                 {"battlingmorpheusext", "levelext/battlingmorpheus.play"},
                 {"paintingext", "levelext/paintingext.play"},
                 {"planetsext", "levelext/planetsext.play"}});
}

}  // namespace
