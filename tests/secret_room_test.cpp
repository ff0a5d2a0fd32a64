#include <gtest/gtest.h>

#include "assets/levels/common/common_impl.h"
#include "assets/shared/common.h"
#include "tests/house.h"

using namespace platform;

namespace {

const Names kRooms = {"rm_vodezuzmansion_secret", "rm_mcgraycemetery_lvl2_secret",
                      "rm_mcgraystudy_secret", "rm_mcgraytombchest_secret"};
const std::vector<std::pair<std::string, int>> kKinds = {{"boat", 1},         {"richardskull", 2},
                                                         {"vikingsymbol", 3}, {"coatofarms", 4},
                                                         {"timesymb", 5},     {"tree", 2}};

std::string Event(const std::string& kind) { return "get_" + kind + "_secret"; }

// Its four rooms, and a new-stage dialog that the player closes at once.
struct SecretRoom : testing::Test {
  SecretRoom() {
    profiles::profile_global()["currentprogress"] = prg::current() = "secret";
    for (const auto& [kind, count] : kKinds) {
      common::progress_entry(Event(kind)) = {{"done", 0}, {"start", 0}};
      common::game().progress_names_room.push_back({Event(kind)});
    }
    for (const std::string& room : kRooms) MakeRoom(room);
    modules::Define("int_dialog_secret").ops["ShowAnim"] = [this](const Value& arguments) {
      stages.push_back(arguments[0]);
      cmn::SetEventStart(Event(stages.back()));
      Record()["game"] = false;
      cmn::StartMorhpTask();
      return Value();
    };
  }

  static Value& Record() { return profiles::profile_global()["secret"]; }

  void MakeRoom(const std::string& room) {
    scene::Create(scene::Group, room, "room_hub");
    modules::Define(room).ops["Open"] = [](const Value&) {
      cmn::StartMorhpTask();
      return Value();
    };
    double x = 50;
    for (const auto& [kind, count] : kKinds) {
      for (int i = 1; i <= count; ++i, x += 50) {
        const std::string copy = "spr_" + room.substr(3) + "_" + kind + "_" + std::to_string(i);
        scene::Create(scene::Group, copy, room, {.x = x, .y = 300, .hit = Rect{-20, -20, 40, 40}});
        scene::Create(scene::Group, copy + "_morph", room, {.input = false, .x = x, .y = 300});
      }
      cmn::SecretroomhAddObj(room, kind, count);
    }
  }

  // Takes what the hint points at, as soon as it shows.
  bool FindNext() {
    const common_impl::HintRecord target = common_impl::hint()[Event(stages.back())];
    if (room::GetCurrent() != target.room) cmn::GotoRoom(target.room);
    for (int tenth = 0; tenth < 100; ++tenth) {
      hall.game.Advance(0.1);
      if (!hall.game.Click(target.get_obj)) continue;
      hall.game.Advance(0.5);
      return true;
    }
    return false;
  }

  house::Visit hall;
  Names stages;
};

TEST_F(SecretRoom, IsPlayedInSixStages) {
  cmn::MorphingSecretLoad();
  cmn::GotoRoom(kRooms[0]);
  hall.game.Advance(2);
  Record()["curr_time"] = 65.9;
  Record()["achiev_temp"]["no_hint"] = false;
  int found = 0;
  while (!common::progress_common().value("gamewin", false)) {
    ASSERT_TRUE(FindNext()) << "in stage " << stages.back() << " after " << found;
    ++found;
  }
  EXPECT_EQ(found, 4 + 8 + 12 + 16 + 20 + 1);
  EXPECT_EQ(stages.size(), kKinds.size());
  EXPECT_EQ(Record()["best_time"], 65.9);
  EXPECT_EQ(scene::Get("txt_dialog_common").param0, "00:01:05");
  EXPECT_EQ(Record()["achiev"], (Value{{"win_secret", true},
                                       {"less_12minutes", true},
                                       {"less_6minutes", true},
                                       {"no_hint", false}}));
}

// What was found before the game was left is gone when it goes on, and a last stage that was
// begun keeps its one tree.
TEST_F(SecretRoom, GoesOnWhereItWasLeft) {
  Record()["location"][kRooms[1]]["boat"][0] = true;
  cmn::MorphingSecretLoad();
  EXPECT_FALSE(scene::Exists("spr_mcgraycemetery_lvl2_secret_boat_1"));
  EXPECT_EQ(Record()["curren_task"], "boat");

  for (const auto& [kind, count] : kKinds) {
    if (kind != "tree") cmn::SetEventDone(Event(kind));
  }
  cmn::MorphingSecretLoad();
  const Value trees = Record()["location"];
  cmn::MorphingSecretLoad();
  EXPECT_EQ(Record()["location"], trees);
  int left = 0;
  for (const std::string& room : kRooms) {
    for (const Value& tree : trees[room]["tree"]) left += tree == false;
  }
  EXPECT_EQ(left, 1);
}

}  // namespace
