#include <gtest/gtest.h>

#include "platform/display.h"
#include "platform/platform.h"
#include "tests/folder.h"

namespace platform {
namespace {

TEST(Settings, HoldAtOnceAndStayOnlyWhenStored) {
  const TemporaryFolder folder;
  const platform::Setup setup = {.saves = folder.path};
  {
    Game game(setup);
    settings::Set({.performance = 1, .gamma = 0.7, .sfx = 0.25, .voice = 7});
    EXPECT_EQ(settings::Get().voice, 1);
    settings::Store();
    settings::Set({.sfx = 0.5});
    EXPECT_EQ(settings::Get().sfx, 0.5);
  }
  Game game(setup);
  EXPECT_EQ(settings::Get().performance, 1);
  EXPECT_EQ(settings::Get().gamma, 0.7);
  EXPECT_EQ(settings::Get().sfx, 0.25);
}

TEST(Settings, AChangeOfTheScreenIsReportedInsideTheCall) {
  Game game({.strict = true});
  Value heard;
  int updates = 0;
  bus::Subscribe("screen_mode_message", [&](const Value& record) {
    heard = record;
    EXPECT_TRUE(settings::Get().widescreen);
  });
  bus::Subscribe("texture_update_message", [&](const Value&) { ++updates; });
  settings::Set({.widescreen = true});
  EXPECT_EQ(heard, (Value{{"togglefullscreen", false}, {"togglewidescreen", true}}));
  EXPECT_EQ(updates, 1);
  EXPECT_EQ(device::Width(), 1366);
  heard = {};
  settings::Set({.widescreen = true, .env = 0.5});
  EXPECT_EQ(heard, nullptr);
}

// An old screen that shows neither.
struct OldScreen : settings::Display {
  OldScreen() { settings::Connect(this); }
  ~OldScreen() override { settings::Connect(nullptr); }
  bool Fullscreen(bool on) override { return !on; }
  std::optional<double> StageWidth(bool widescreen) override {
    return widescreen ? std::nullopt : std::optional(1024.0);
  }
  bool ForcedFullscreen() const override { return false; }
  double FrameRate() const override { return 60; }
  bool OpenPage(const std::string& address) override {
    pages.push_back(address);
    return true;
  }
  Names pages;
};

TEST(Settings, AScreenThatCannotChangeSaysSoAndStaysAsItIs) {
  const OldScreen screen;
  Game game({.strict = true});
  std::vector<Value> heard;
  bus::Subscribe("screen_mode_message", [&](const Value& record) { heard.push_back(record); });
  settings::Set({.fullscreen = true});
  settings::Set({.widescreen = true});
  const Value failed = {{"togglefullscreen", false}, {"togglewidescreen", false}};
  EXPECT_EQ(heard, (std::vector<Value>{failed, failed}));
  EXPECT_FALSE(settings::Get().fullscreen);
  EXPECT_FALSE(settings::Get().widescreen);
}

TEST(Phone, OpensOnlyPagesOfTheWeb) {
  const OldScreen screen;
  const std::string good = "https://mirelock.example/terms?a=1&b=$(ls)";
  Game game({.device = "mac",
             .config = {{"page.terms", "https://mirelock.example"},
                        {"page.terms.mac", good},
                        {"page.support", "file:///etc/passwd"},
                        {"page.privacy", "https://mirelock.example --help"}}});
  for (const Name page : {"terms", "support", "privacy", "forum"}) phone::Page(page);
  EXPECT_EQ(screen.pages, Names{good});
}

TEST(Phone, OpensThePageThatCameWithTheGameWhereThereIsNoAddress) {
  const OldScreen screen;
  const TemporaryFolder assets;
  for (const char* page : {"pages/terms.html", "pages/support.html"}) assets.Write(page, "x");
  Game game({.assets = {assets.path, "assets"}, .config = {{"page.support", "https://help"}}});
  for (const Name page : {"terms", "support", "rate"}) phone::Page(page);
  EXPECT_EQ(screen.pages,
            (Names{"file://" + (assets.path / "pages/terms.html").string(), "https://help"}));
  EXPECT_FALSE(phone::HasPage("rate"));
}

TEST(Settings, ADamagedFileMeansTheDefaults) {
  const TemporaryFolder folder;
  for (const char* content : {"", "{\"record\":{\"gamma\":\"x\",\"sfx\":[],\"fullscreen\":3}}"}) {
    folder.Write("settings.json", content);
    Game game({.saves = folder.path});
    EXPECT_EQ(settings::Get().gamma, 1);
    EXPECT_EQ(settings::Get().sfx, 1);
    EXPECT_FALSE(settings::Get().fullscreen);
  }
}

TEST(Phone, RemembersTheConsentUntilTheDataAreDeleted) {
  const TemporaryFolder folder;
  for (const bool given : {false, true, false}) {
    Game game({.saves = folder.path, .device = "ios"});
    EXPECT_EQ(phone::Consent(), given);
    if (given) {
      phone::DeletePersonalData();
    } else {
      phone::SetConsent(true);
    }
  }
  Game game({.saves = folder.path});
  EXPECT_TRUE(phone::Consent()) << "a desktop never asks";
}

TEST(Config, TheProgramsOwnValuesWinOverTheFile) {
  const TemporaryFolder folder;
  folder.Write("config.yaml",
               "version: 1.10\nhint.casual: 20\nskip: {casual: 30}\nhint.adv: soon\n");
  Game game({.assets = {folder.path}, .config = {{"hint.casual", 5}}});
  EXPECT_EQ(config::Text("version"), "1.10");
  EXPECT_EQ(config::Number("hint.casual", 60), 5);
  EXPECT_EQ(config::Number("skip.casual", 60), 30);
  EXPECT_EQ(config::Number("hint.adv", 60), 60);
  EXPECT_EQ(config::Text("page.terms"), "");
}

TEST(Config, MacsMayHaveAddressesOfTheirOwn) {
  const Value config = {
      {"store.1", "http://all"}, {"store.1.mac", "http://mac"}, {"store.2", "http://2"}};
  for (const auto& [device, first] : std::map<std::string, std::string>{
           {"pc", "http://all"}, {"android", "http://all"}, {"mac", "http://mac"}}) {
    Game game({.device = device, .config = config});
    EXPECT_EQ(config::Address("store.1"), first) << device;
    EXPECT_EQ(config::Address("store.2"), "http://2") << device;
  }
}

TEST(Desktop, CopiesOnlyAssetsAndNeverOverAFile) {
  const TemporaryFolder folder;
  folder.Write("assets/art/3_wallpapers.png", "picture");
  folder.Write("secret.png", "secret");
  folder.Write("home/.config/user-dirs.dirs", "XDG_DOCUMENTS_DIR=\"$HOME/Papers\"\n");
  setenv("HOME", (folder.path / "home").c_str(), 1);
  unsetenv("XDG_CONFIG_HOME");
  Game game({.assets = {folder.path / "assets"}});
  EXPECT_TRUE(desktop::CopyToDocuments("assets/art/3_wallpapers"));
  EXPECT_EQ(folder.Read("home/Papers/3_wallpapers.png"), "picture");
  folder.Write("home/Papers/3_wallpapers.png", "the player's own");
  for (const char* again : {"first", "second"}) {
    EXPECT_TRUE(desktop::CopyToDocuments("assets/art/3_wallpapers")) << again;
    EXPECT_EQ(folder.Read("home/Papers/3_wallpapers.png"), "the player's own");
    EXPECT_EQ(folder.Read("home/Papers/3_wallpapers (2).png"), "picture");
  }
  EXPECT_FALSE(std::filesystem::exists(folder.path / "home/Papers/3_wallpapers (3).png"));
  EXPECT_FALSE(desktop::CopyToDocuments("assets/../secret"));
  EXPECT_FALSE(desktop::CopyToDocuments("assets/art/4_wallpapers"));
}

}  // namespace
}  // namespace platform
