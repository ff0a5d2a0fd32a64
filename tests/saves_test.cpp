/*
 * Stops, damages and blocks the saving of games, and then checks what a new start finds in the
 * same folder. Each test has a temporary folder that outlives the games played in it, so one house
 * after another can open what the last one left. Some faults are put into the files themselves,
 * others are made by occupying the name that a save is first written under.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <random>
#include <thread>

#include "assets/shared/core.h"
#include "platform/display.h"
#include "tests/folder.h"
#include "tests/house.h"

using namespace platform;
namespace fs = std::filesystem;

namespace {

struct SavedGames : testing::Test {
  const TemporaryFolder saves;
  const fs::path& folder = saves.path;

  static bool Has(const char* event) {
    const Value& entry = common::progress_entry(event, "std");
    // The entry may be missing, and value() can only be asked of an object.
    return entry.is_object() && entry.value("done", 0) == 1;
  }
};

// A power cut at any moment loses at most what happened since the last change of rooms.
TEST_F(SavedGames, SurvivePowerCuts) {
  // A fixed seed, so every run makes the same choices and a failure can be repeated.
  std::mt19937 random(7);
  // What was done at the last change of rooms, and so must be there after a cut. More may have
  // been kept, but not less.
  bool key = false, lid = false;
  for (int cut = 0; cut < 40; ++cut) {
    house::Visit hall({.saves = folder});
    ASSERT_EQ(profiles::List(), Names{"Anna"});
    ASSERT_TRUE(!key || Has("get_key")) << "at cut " << cut;
    ASSERT_TRUE(!lid || Has("clk_lid")) << "at cut " << cut;
    if (room::GetCurrent() == "rm_hall") {
      // Scene and record must agree: a key that was saved as taken may not lie in the hall again,
      // nor may one be gone that was never saved.
      ASSERT_EQ(scene::Exists("spr_hall_key"), !Has("get_key"));
    }
    const int steps = std::uniform_int_distribution(0, 12)(random);
    for (int step = 0; step < steps; ++step) {
      Names presses = {"spr_hall_key", "gzz_hall_chest", "obj_chest_clk_lid", "grm_hall_garden",
                       "grm_garden_hall"};
      std::ranges::shuffle(presses, random);
      // Stops at the first press that is accepted, so a step does one thing at most.
      std::ranges::any_of(presses, [&](const std::string& one) { return hall.game.Click(one); });
      if (random() % 3 == 0) common::CloseSubRoom();
      const std::string before = room::GetCurrent();
      // Often shorter than a fade, so that cuts also fall in the middle of one.
      hall.game.Advance(std::uniform_real_distribution(0.0, 0.9)(random));
      if (room::GetCurrent() == before) continue;
      key = Has("get_key");  // the way has just led through black
      lid = Has("clk_lid");
    }
  }
  // Without this the test would pass even if no press had ever counted.
  EXPECT_TRUE(key && lid) << "the cuts never let anything be done";
}

// Anna's record, Ben's and the list of players are cut short and garbled. Neither player is stuck,
// and only the one whose own file was damaged has to begin again.
TEST_F(SavedGames, DamagedFilesHarmNobodyElse) {
  {
    house::Visit hall({.saves = folder});
    for (const char* player : {"Ben", "Anna"}) {
      // Anna is there already from the visit. Adding her again must not make a third player, since
      // two are counted below.
      profiles::Add(player);
      common::ProfileSetNew(player);
      common::progress_entry("get_key", "std") = {{"done", 1}};
      profiles::Save();
    }
  }
  const TemporaryFolder whole;
  const fs::path& copy = whole.path;
  fs::copy(folder, copy);
  const auto damage = [&](const std::string& file, int kind) {
    std::string text = whole.Read(file);
    // Kinds 0 to 2 keep none, one third and two thirds: of 300 bytes, 0, 100 and 200 remain. Kind
    // 3 changes one bit in the middle and leaves the length as it was; kind 4 is JSON that never
    // closes.
    if (kind < 3) text.resize(text.size() * kind / 3);
    if (kind == 3) text[text.size() / 2] ^= 1;
    if (kind == 4) text = "{\"profiles\":[[[[{}";
    saves.Write(file, text);
  };
  for (const auto& entry : fs::directory_iterator(copy)) {
    const std::string file = entry.path().filename();
    for (int kind = 0; kind < 5; ++kind) {
      // Starts again from the whole copy, so that one file is damaged at a time and nothing mended
      // in the last round helps this one.
      fs::remove_all(folder);
      fs::copy(copy, folder);
      damage(file, kind);
      house::Visit hall({.saves = folder});
      const Names players = profiles::List();
      int safe = 0;
      for (const std::string& player : players) {
        common::ProfileSet(player);
        safe += Has("get_key");
      }
      // With one record damaged the other player must still have the key. Both names are expected
      // even when the list itself was hit.
      EXPECT_GE(safe, 1) << file << " damaged by " << kind;
      EXPECT_EQ(players.size(), 2) << file << " damaged by " << kind;
      common::LevelSwitch("level1");
      house::Settle(hall.game);
      EXPECT_EQ(room::GetCurrent(), "rm_hall");
    }
  }
}

TEST_F(SavedGames, ThatCannotBeReadAreNotWrittenOver) {
  house::Visit hall({.saves = folder});
  hall.game.Click("spr_hall_key");
  profiles::Save();
  const std::string good = saves.Read("profile_1.json");
  for (const char* file : {"profile_1.json", "profile_1.before.json"})
    saves.Write(file, "");  // unreadable for a moment
  EXPECT_FALSE(profiles::Load());
  common::LevelSwitch("level1");
  house::Settle(hall.game);
  // The good file is back while the game is running without it. Neither the change of rooms nor
  // closing may now put the newer, emptier record in its place.
  saves.Write("profile_1.json", good);
  hall.game.Click("grm_hall_garden");
  house::Settle(hall.game);
  EXPECT_EQ(room::GetCurrent(), "rm_garden") << "the player goes on";
  hall.game.Close();
  EXPECT_EQ(saves.Read("profile_1.json"), good);
}

// The player hears of it once, and everything is kept when there is room again.
TEST_F(SavedGames, WaitForRoomOnAFullDisk) {
  house::Visit hall({.saves = folder});
  hall.game.Click("spr_hall_key");
  // A save goes to this name first. A directory there makes the writing fail, as a full disk
  // would.
  const fs::path in_the_way = folder / "profile_1.json.new";
  fs::create_directory(in_the_way);
  const auto go = [&](const char* gate) {
    EXPECT_TRUE(hall.game.Click(gate));
    house::Settle(hall.game);
  };
  go("grm_hall_garden");
  EXPECT_TRUE(hall.game.Click("dialog_common_button_center"));
  house::Settle(hall.game);
  // Saving fails here as well, but a second dialog would cover the gate that is clicked next.
  go("grm_garden_hall");
  fs::remove(in_the_way);
  go("grm_hall_garden");
  EXPECT_NE(saves.Read("profile_1.json").find("\"get_key\":{\"done\":1"), std::string::npos);
}

// In a window no frame waits for the disk. All is kept nevertheless, and a full disk is told of.
TEST_F(SavedGames, AreWrittenWhileThePlayerGoesOn) {
  // Connects itself for as long as it lives. It is declared before the houses and so outlives
  // them.
  struct Watched : settings::Display {
    Watched() { settings::Connect(this); }
    ~Watched() override { settings::Connect(nullptr); }
    bool Fullscreen(bool) override { return false; }
    std::optional<double> StageWidth(bool) override { return 1024; }
    bool ForcedFullscreen() const override { return false; }
    double FrameRate() const override { return 60; }
    bool OpenPage(const std::string&) override { return false; }
  } const screen;
  const fs::path in_the_way = folder / "profile_1.json.new";
  int lost = 0;
  {
    house::Visit hall({.saves = folder});
    bus::Subscribe("not_saved_message", [&](const Value&) { ++lost; });
    // Creating the directory fails while the writer has its own file there, so the loop tries
    // until the name is free.
    std::error_code taken;  // while the game's beginning is written
    while (!fs::create_directory(in_the_way, taken)) std::this_thread::yield();
    hall.game.Click("spr_hall_key");
    // True although the disk will refuse: the writing happens later, and its failure is told by
    // the message.
    EXPECT_TRUE(profiles::Save());
    for (int i = 0; i < 1000 && !lost; ++i) {
      // Frames give the message a chance to be delivered, and the sleep gives the writer real
      // time.
      hall.game.Advance(0.001);
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    EXPECT_EQ(lost, 1);
    EXPECT_TRUE(profiles::Load()) << "the game has what the disk has not";
    fs::remove(in_the_way);
    // Saves come faster than they may be written. The last must win, and leaving the block must
    // not lose it: times is 49 at the next start.
    for (int i = 0; i < 50; ++i) {
      common::progress_entry("clk_lid", "std") = {{"done", 1}, {"times", i}};
      profiles::Save();
    }
  }
  const house::Visit later({.saves = folder});
  EXPECT_TRUE(Has("get_key"));
  EXPECT_EQ(common::progress_entry("clk_lid", "std").value("times", 0), 49);
  EXPECT_EQ(lost, 1);
}

}  // namespace
