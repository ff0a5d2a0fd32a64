#include <gtest/gtest.h>

#include "platform/platform.h"
#include "tests/folder.h"

// What players trust us with. Each Start begins the game anew over the same folder, as after a
// power cut; Close ends it as the window's button does.
namespace platform {
namespace {

using profiles::profile_global;

class Profiles : public testing::Test {
 protected:
  Profiles() { Start(); }

  void Start() {
    game.reset();
    game = std::make_unique<Game>(platform::Setup{.saves = folder.path});
  }

  // As the game makes a player: a new record, stored at once.
  void NewPlayer(const std::string& name, int number) {
    ASSERT_TRUE(profiles::Add(name));
    profiles::Select(name);
    profiles::Reset();
    profile_global()["number"] = number;
    ASSERT_TRUE(profiles::Save());
  }

  int Loaded() { return profiles::Load() ? profile_global().value("number", 0) : -1; }

  TemporaryFolder folder;
  std::unique_ptr<Game> game;
};

TEST_F(Profiles, AreThereAgainAfterAStart) {
  EXPECT_EQ(profiles::Current().status, profiles::no_profiles_status);
  EXPECT_FALSE(profiles::Load());
  NewPlayer("Zoe", 1);
  NewPlayer("../../Änne \"x\"", 2);
  Start();
  EXPECT_EQ(profiles::List(), (Names{"Zoe", "../../Änne \"x\""}));
  EXPECT_EQ(profiles::Current().name, "../../Änne \"x\"");
  EXPECT_EQ(Loaded(), 2);
  profiles::Select("Zoe");
  EXPECT_EQ(Loaded(), 1);
}

TEST_F(Profiles, RefuseWhatIsNoNewName) {
  NewPlayer("Zoe", 1);
  for (const std::string& name :
       {std::string(), std::string("Zoe"), std::string("a\nb"), std::string(5000, 'x')}) {
    EXPECT_FALSE(profiles::Add(name)) << name.substr(0, 10);
  }
  profiles::Select("nobody");
  profiles::Select("");
  EXPECT_EQ(profiles::Current().name, "Zoe");
}

TEST_F(Profiles, ARemovedPlayerLeavesNothingBehindAndHarmsNoOther) {
  NewPlayer("Zoe", 1);
  NewPlayer("Max", 2);
  profiles::Remove("Zoe");
  EXPECT_EQ(profiles::Current().name, "Max");
  ASSERT_TRUE(profiles::Save());
  NewPlayer("Ida", 3);
  Start();
  EXPECT_EQ(profiles::List(), (Names{"Max", "Ida"}));
  EXPECT_EQ(Loaded(), 3);
  profiles::Remove("Ida");
  EXPECT_EQ(profiles::Current().name, "Max") << "the others must stay within reach";
  EXPECT_EQ(Loaded(), 2);
}

TEST_F(Profiles, WhoseTheLiveRecordIs) {
  NewPlayer("Zoe", 1);
  NewPlayer("Max", 2);
  const struct {
    const char* what;
    Fn before;
    int saved;    // what Max has after profile_global is written and saved
    int carried;  // and after it is written and the game closed
  } cases[] = {
      {"loaded", [] { profiles::Load(); }, 9, 9},
      {"new", [] { profiles::Reset(); }, 9, 2},
      {"new, after a failed load",
       [this] {
         folder.Write("profile_2.json", "");
         profiles::Reset();
         profiles::Load();
       },
       9, -1},
      {"unreadable",
       [this] {
         profiles::Load();
         folder.Write("profile_2.json", "");
         profiles::Load();
       },
       -1, -1},
      {"another's",
       [] {
         profiles::Select("Zoe");
         profiles::Load();
         profiles::Select("Max");
       },
       2, 2},
      {"from before the first load", [] {}, 2, 2},
  };
  const std::string max = folder.Read("profile_2.json");
  for (const auto& one : cases) {
    for (const bool save : {true, false}) {
      folder.Write("profile_2.json", max);
      Start();
      one.before();
      profile_global()["number"] = 9;
      if (save) {
        EXPECT_TRUE(profiles::Save());
      } else {
        game->Close();
      }
      Start();
      EXPECT_EQ(Loaded(), save ? one.saved : one.carried) << one.what << (save ? ", saved" : "");
    }
  }
}

TEST_F(Profiles, ALevelSwitchCarriesTheRecord) {
  NewPlayer("Zoe", 1);
  Value& entry = profile_global()["progress"];
  profile_global()["another"] = 1;
  entry = 5;  // a puzzle keeps its part of the record
  level::Switch("assets/shared/mod_common", "common.Start('level2');");
  game->Advance(0);
  ASSERT_TRUE(profiles::Load());
  EXPECT_EQ(profile_global()["progress"], 5);
}

// The files as they are after each whole or half step of saving, and every way to break one. It
// costs a player the last save at most.
TEST_F(Profiles, SurviveAnyDamageToOneFile) {
  for (const auto& [name, number] : {std::pair("Zoe", 1), std::pair("Max", 2)}) {
    NewPlayer(name, number + 10);
    profile_global()["number"] = number;
    ASSERT_TRUE(profiles::Save());
  }
  folder.Write("profile_2.json.new", "the power went here");
  for (const std::string file : {"profiles.json", "profile_1.json", "profile_2.json"}) {
    const std::string whole = folder.Read(file);
    Names damaged = {
        "", "null", "[]", "{}", std::string(100'000, '['), std::string(50, '\0') + whole};
    for (size_t at = 0; at < whole.size(); ++at) {
      damaged.push_back(whole.substr(0, at));
      damaged.push_back(whole);
      damaged.back()[at] ^= 1;
    }
    for (const std::string& content : damaged) {
      folder.Write(file, content);
      Start();
      SCOPED_TRACE(file + ": " + content.substr(0, 200));
      const bool list_damaged = profiles::Current().status == profiles::profile_error_status;
      ASSERT_EQ(profiles::List(), (Names{"Zoe", "Max"}));
      ASSERT_FALSE(list_damaged && file != "profiles.json");
      for (const auto& [name, number] : {std::pair("Zoe", 1), std::pair("Max", 2)}) {
        profiles::Select(name);
        ASSERT_EQ(profiles::Current().name, name);
        const int loaded = Loaded();
        ASSERT_TRUE(loaded == number ||
                    (loaded == number + 10 && file == "profile_" + Digits(number) + ".json"))
            << name << " has " << loaded;
      }
    }
    folder.Write(file, whole);
  }
}

// As in a folder on a faulty network: whatever cannot be read at any start is still there later.
TEST_F(Profiles, NothingThatCannotBeReadIsWrittenOver) {
  NewPlayer("Zoe", 1);
  for (const std::string part : {"half", "a", "record"}) {
    folder.Write("profile_1.json", part);
    folder.Write("profile_1.before.json", part + " before");
    Start();
    profiles::Reset();
    EXPECT_FALSE(profiles::Load());
    EXPECT_TRUE(profiles::Save());
  }
  std::set<std::string> kept;
  for (const auto& file : std::filesystem::directory_iterator(folder.path))
    kept.insert(folder.Read(file.path().filename()));
  for (const char* part : {"half", "a", "record", "half before", "a before", "record before"})
    EXPECT_TRUE(kept.contains(part)) << part;
  Start();
  EXPECT_TRUE(profiles::Load());
}

TEST_F(Profiles, GoOnFromTheLastGoodSaveAndSaySo) {
  NewPlayer("Zoe", 1);
  profile_global()["number"] = 2;
  ASSERT_TRUE(profiles::Save());
  folder.Write("profile_1.json", "damaged");
  Start();
  int told = 0;
  bus::Subscribe(
      "went_back_message", [&](const Value&) { ++told; }, bus::Run);
  EXPECT_EQ(Loaded(), 1);
  profile_global()["number"] = 3;
  for (int times = 0; times < 2; ++times) EXPECT_TRUE(profiles::Save());
  EXPECT_EQ(told, 1);
  EXPECT_EQ(folder.Read("profile_1.earlier.json"), "damaged");
  std::filesystem::remove(folder.path / "profile_1.json");  // the power went between two steps
  Start();
  EXPECT_EQ(Loaded(), 3);
}

TEST_F(Profiles, AFullDiskIsReportedAndTheGameGoesOn) {
  NewPlayer("Zoe", 1);
  for (const char* file : {"profiles.json.new", "profile_2.json.new"}) {
    std::filesystem::create_directory(folder.path / file);  // so that nothing can be written
  }
  profiles::Add("Max");
  profiles::Select("Max");
  profiles::Reset();
  EXPECT_FALSE(profiles::Save());
  profile_global()["number"] = 2;
  level::Switch("assets/shared/mod_common", "common.Start('level2');");
  game->Advance(0);
  EXPECT_EQ(Loaded(), 2) << "the next level would begin with an old record";
  Start();
  EXPECT_EQ(Loaded(), 1);
}

TEST(ProfilesWithoutFolder, LiveUntilTheGameEnds) {
  for (int run = 0; run < 2; ++run) {
    Game game;
    EXPECT_EQ(profiles::List(), Names());
    profiles::Add("Zoe");
    profiles::Select("Zoe");
    profiles::Reset();
    profile_global()["number"] = 1;
    EXPECT_TRUE(profiles::Save());
    profile_global()["number"] = 2;
    EXPECT_TRUE(profiles::Load());
    EXPECT_EQ(profile_global()["number"], 1);
  }
}

}  // namespace
}  // namespace platform
