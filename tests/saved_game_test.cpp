#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/shared/common.h"
#include "assets/story/chapter.h"
#include "platform/play/play.h"
#include "tests/folder.h"

using namespace platform;

namespace story::level1 {
extern const Chapter chapter;
}
namespace story::level2 {
extern const Chapter chapter;
}

namespace {

// A player of the third release has found the captain's cabin. His game, in tests/saves, stays as
// it was then, and goes on in every later release.
TEST(SavedGame, OfAnEarlierReleaseGoesOn) {
  const TemporaryFolder saves;
  std::filesystem::copy("tests/saves", saves.path);
  play::Player player({.saves = saves.path}, OfferGame);
  player.Play("tests/play/steps/come_back.play");
  EXPECT_EQ(room::GetCurrent(), "rm_shipdeck");

  std::set<std::string> known = {"common", "see_tutorial"};
  for (const story::Chapter* const chapter : {&story::level1::chapter, &story::level2::chapter})
    for (const story::Task& task : chapter->tasks) known.insert(task.event);
  for (const auto& [event, entry] : profiles::profile_global()["progress"]["std"].items())
    EXPECT_TRUE(known.contains(event))
        << event << " has another name now: assets/renamed.yaml must tell which";

  player.Play("tests/play/level2/ancientcompass_2.play");
  player.Do("press grm_shipdeck_captainscabin");
  player.Play("tests/play/level2/captainscabin_2.play");
}

}  // namespace
