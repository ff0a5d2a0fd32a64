#include <gtest/gtest.h>

#include "assets/shared/core.h"
#include "assets/shared/letters.h"
#include "platform/letters.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;

namespace {

Value& Record() { return profiles::profile_global(); }

TEST(Record, FreshOneHoldsEveryKindOfProgress) {
  house::Visit hall;
  common::ProfileInit();
  EXPECT_EQ(Record()["gamemode"], 0);
  EXPECT_EQ(Record()["currentprogress"], "std");
  const std::map<std::string, std::string> first_chapters = {
      {"std", "level1"}, {"ext", "levelext"}, {"scr", "levelscr"}, {"secret", "secretroom"}};
  for (const auto& [type, chapter] : first_chapters) {
    const Value& game = Record()["progress"][type];
    EXPECT_EQ(game.size(), 1) << type;
    EXPECT_EQ(game["common"]["chapter"], chapter);
    EXPECT_FALSE(game["common"].contains("currentroom"));
  }
  for (const char* part : {"achievements", "collectibles", "collectibles2", "morph", "secret"}) {
    EXPECT_TRUE(Record()[part].is_object()) << part;
  }
}

TEST(Record, ResetKeepsTheVictoryAlone) {
  house::Visit hall;
  common::progress_common("std") = {
      {"gamewin", true},  {"gamestart", true}, {"chapter", "level3"},           {"agent", 3},
      {"hinttimer", 0.5}, {"skull", true},     {"currentroom", "rm_throneroom"}};
  common::progress_entry("get_key", "std") = {{"done", 1}};
  Record()["task_current"] = "lvl3_task_9";
  common::ProgressReset("ext");
  EXPECT_TRUE(Record().contains("task_current")) << "the other story's";
  common::ProgressReset("std");
  EXPECT_FALSE(Record().contains("task_current"));
  const Value only_won = {{"common",
                           {{"gamewin", true},
                            {"gamestart", false},
                            {"chapter", "level1"},
                            {"agent", 1},
                            {"currentagent", 1},
                            {"hinttimer", 0},
                            {"skull", false}}}};
  EXPECT_EQ(Record()["progress"]["std"], only_won);
}

// Two releases later: the key has had another name since, and the first one means something new.
TEST(Record, OfAnEarlierReleaseGoesOnUnderNewNames) {
  const TemporaryFolder assets;
  assets.Write("renamed.yaml",
               "- {get_key: get_oldkey, rm_shed: rm_garden}\n- {get_oldkey: get_latchkey}\n");
  house::Visit hall({.assets = {assets.path}});
  for (const auto& [version, now] :
       {std::pair(0, "get_latchkey"), {1, "get_key"}, {7, "get_key"}}) {
    common::ProfileInit();
    Record()["version"] = version;
    common::progress_entry("get_key") = {{"done", 1}};
    common::progress_common()["currentroom"] = "rm_shed";
    profiles::Save();
    ASSERT_TRUE(common::LoadRecord());
    EXPECT_EQ(Record()["progress"]["std"][now], (Value{{"done", 1}})) << version;
    EXPECT_EQ(common::progress_common()["currentroom"], version ? "rm_shed" : "rm_garden");
    EXPECT_EQ(Record()["version"], std::max(version, 2));
  }
}

// Whatever a file holds, the game can be played with it, and what is sound in it stays.
TEST(Record, OddOnesAreMended) {
  struct Case {
    std::string at;
    Value stored, loaded;
  };
  const Case cases[] = {
      {"/gamemode", 7, 0},
      {"/gamemode", 2, 2},
      {"/gamemode", "casual", 0},
      {"/gamemode_custom", nullptr, Value()},
      {"/gamemode_custom/hint_value", 1e9, 90},
      {"/gamemode_custom/hint", "yes", true},
      {"/gamemode_custom/hint", false, false},
      {"/inventory_autohide", 3, false},
      {"/currentprogress", "../std", "std"},
      {"/currentprogress", "ext", "ext"},
      {"/progress/std/common/chapter", "../../etc", "level1"},
      {"/progress/std/common/chapter", "level2", "level2"},
      {"/progress/std/common/chapter", "levelext", "level1"},
      {"/progress/std/common/currentroom", "rm_../x", Value()},
      {"/progress/std/common/currentroom", "rm_throneroom", "rm_throneroom"},
      {"/progress/std/common/hinttimer", -4, 0},
      {"/progress/std/common/agent", 99, 1},
      {"/progress/std/get_key", 5, Value::object()},
      {"/progress/std/get_key/done", "1", 0},
      {"/progress/std/get_key/done", 1, 1},
      {"/progress/std/win_story/skiptimer", 3.5, 1},
      {"/progress/std/win_story/time_passing", "soon", 0},
      {"/progress/std/win_story/time_passing", -3, 0},
      {"/progress/std/win_story/hint_clk", "yes", false},
      {"/progress/std/win_story/skip_clk", true, true},
      {"/progress/std/see_tutorial/state", 5, Value()},
      {"/progress/std/see_tutorial/state/no", "yes", Value()},
      {"/progress/std/see_tutorial/state/no", -1, -1},
      {"/progress/std/see_tutorial/state/pages/tutorial_page_1/shown", Value::array(), Value()},
      {"/progress/std/see_tutorial/state/pages/tutorial_page_1/shown", 1, 1},
      {"/progress/std/see_tutorial/state/pages/tutorial_page_1/arrows",
       Value::array({Value{{"ang", "up"}}}), Value()},
      {"/progress/ext", Value::array(), Value()},
      {"/achievements", 1, Value()},
      {"/achievements/ho_one_min", "yes", {{"done", 0}, {"show", 0}}},
      {"/achievements/count/win_ho", 7, 7},
      {"/collectibles/item", Value::array(), Value()},
      {"/collectibles2/get_collect2_item_3/done", 1, false},
      {"/collectibles2/get_collect2_item_3/done", true, true},
      {"/secret/curr_time", -40, 0},
      {"/secret/best_time", 350.5, 350.5},
      {"/task_current", 4, Value()},
      {"/project/version", 4, ""},
  };
  house::Visit hall;
  for (const Case& one : cases) {
    common::ProfileInit();
    const Value::json_pointer at(one.at);
    Record()[at] = one.stored;
    profiles::Save();
    ASSERT_TRUE(common::LoadRecord()) << one.at;
    const Value loaded = Record().contains(at) ? Record()[at] : Value();
    if (!one.loaded.is_null()) {
      EXPECT_EQ(loaded, one.loaded) << one.at << " held " << one.stored;
    } else {
      EXPECT_TRUE(loaded.is_null() || loaded.is_object()) << one.at << " is " << loaded;
    }
    common::UpdateGameMode();
    common::DialogWindowShow("options", "menu");
    common::progress_common("ext")["gamestart"] = true;
  }
}

// It waits where it is until the later release is back.
TEST(Record, OneFromALaterGameIsKeptAsItIs) {
  house::Visit hall;
  Record()["progress"]["std"]["common"].update({{"chapter", "level4"}, {"currentroom", "rm_moon"}});
  profiles::Save();
  const Value later = Record()["progress"]["std"];
  common::LevelSwitch("menu", "game");
  house::Settle(hall.game);
  EXPECT_FALSE(common::StartGame("std"));
  house::Settle(hall.game);
  EXPECT_EQ(scene::Get("txt_dialog_common").text, "str_dialog_common_notbuilt");
  EXPECT_EQ(Record()["progress"]["std"], later);
}

TEST(Record, OneFromAnOlderGameLoads) {
  house::Visit hall;
  Record() = {
      {"progress", {{"std", {{"common", {{"gamestart", true}}}, {"get_key", {{"done", 1}}}}}}}};
  profiles::Save();
  common::LevelSwitch("level1");
  hall.game.Advance(1.2);
  EXPECT_EQ(room::GetCurrent(), "rm_hall");
  EXPECT_FALSE(scene::Exists("spr_hall_key"));
  EXPECT_TRUE(Record()["achievements"].is_object());
  common::SaveInterfaceTimers();
}

TEST(Letters, AreChangedAndTakenWhole) {
  struct Case {
    std::string small, capital;
  };
  for (const Case& one : {Case{"anna", "ANNA"},
                          {"éloïse", "ÉLOÏSE"},
                          {"žofie", "ŽOFIE"},
                          {"łucja ÷ ß", "ŁUCJA ÷ ß"},
                          {"ÿ1 日本", "Ÿ1 日本"}}) {
    EXPECT_EQ(common::Upper(one.small), one.capital);
    EXPECT_EQ(common::Lower(one.capital), one.small);
  }
  std::string name = "aé日";
  for (const char* left : {"aé", "a", "", ""}) {
    letters::RemoveLast(name);
    EXPECT_EQ(name, left);
  }
}

}  // namespace
