#include "platform/options.h"

#include <gtest/gtest.h>

using namespace platform;

TEST(Options, SetUpTheGame) {
  const Options options =
      ReadOptions({"--width", "1366", "--play", "a.play", "b.play", "--device", "ios", "--seed",
                   "7", "--set", "page.terms=https://example.org/?a=b", "--data", "saves"});
  EXPECT_EQ(options.setup.width, 1366);
  EXPECT_EQ(options.scripts, (Names{"a.play", "b.play"}));
  EXPECT_EQ(options.setup.device, "ios");
  EXPECT_EQ(options.setup.seed, 7u);
  EXPECT_EQ(options.setup.config["page.terms"], "https://example.org/?a=b");
  EXPECT_EQ(options.setup.saves, "saves");
}

TEST(Options, SavedGamesOfScriptsStayApartFromThePlayers) {
  EXPECT_TRUE(ReadOptions({"--play", "a.play"}).setup.saves.empty());
  setenv("XDG_DATA_HOME", "/home/anna/data", 1);
  EXPECT_EQ(ReadOptions({}).setup.saves, "/home/anna/data/mirelock");
}

TEST(Options, WrongOnesAreRefusedInOneLine) {
  const std::vector<Names> wrong = {
      {"--widht", "1100"}, {"--width"},    {"--width", "1023"}, {"--seed", "-1"},
      {"--device", "tv"},  {"--set", "a"}, {"--set", "=b"},     {"a.play"},
      {"--play"},          {"--data"},     {"--data", ""},      {"--play", "--seed", "3"}};
  for (const Names& arguments : wrong) {
    try {
      ReadOptions(arguments);
      ADD_FAILURE() << arguments[0] << " was accepted";
    } catch (const WrongOption& line) {
      EXPECT_EQ(std::string(line.what()).find('\n'), std::string::npos);
    }
  }
}
