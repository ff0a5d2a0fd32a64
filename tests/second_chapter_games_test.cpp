#include <gtest/gtest.h>

#include "assets/shared/common.h"
#include "tests/chapters.h"

using namespace platform;

namespace {

class MiniGame : public chapters::Player {
 public:
  explicit MiniGame(const std::string& word) : MiniGame(word, "mg_" + word) {}
  MiniGame(const std::string& word, const std::string& room)
      : Player("level2", "win_" + word, room), word_(word) {
    Do("until room " + room);
    Do("until free");
  }
  Value& record() const { return common::progress_entry("win_" + word_); }
  void Call(const char* hook) const { modules::Call("mg_" + word_, hook); }

 private:
  const std::string word_;
};

// ---- The cannon

// The lines are stopped by somebody who is 0.1 s late, or at once.
void Shoot(MiniGame& game, bool hit) {
  const auto aims = [](const scene::State& line) {
    return std::abs(line.x) <= 60 && std::abs(line.y) <= 60;
  };
  for (const char* line : {"spr_shootingdoor_line1", "spr_shootingdoor_line2"}) {
    while (hit && !aims(scene::Get(line))) game.Do("wait 0.02");
    if (hit) game.Do("wait 0.1");
    game.Do("press obj_shootingdoor_clk");
  }
  game.Do("until free");
}

TEST(Cannon, BeginsAnewWithoutBallsAndWinsWithTheLast) {
  MiniGame game("shootingdoor");
  for (const bool hit : {true, false, true, false, true, false}) Shoot(game, hit);
  EXPECT_EQ(game.record()["states"], 1);
  EXPECT_EQ(game.record()["bullets"], 6);
  game.Do("expect text txt_int_blackbartext \"last ball\"");
  for (const bool hit : {false, true, true, false, true}) Shoot(game, hit);
  EXPECT_EQ(game.record()["bullets"], 1);
  Shoot(game, true);
  game.Do("until room rm_captainscabin");
}

// ---- The guards

TEST(Searchlights, StopWhenThePlayerLeaves) {
  MiniGame game("searchlights");
  game.Do("wait 2.5");
  game.Do("press spr_searchlights_btn_1_1");
  game.Do("wait 2");
  game.Do("expect sound aud_steps_searchlights");
  common::GotoRoom("rm_mcgraycemetery_lvl2");
  game.Do("wait 20");
  game.Do("expect not sound aud_steps_searchlights");
  game.Do("expect not done win_searchlights");
  EXPECT_EQ(game.record()["states"], 1);
}

TEST(Searchlights, LetHimGoWhoHasCrossed) {
  MiniGame game("searchlights");
  game.Call("PreClose");
  game.record()["states"] = 3;
  game.Call("PreOpen");
  game.Do("wait 5.3");
  game.Do("press spr_searchlights_btn_3_2");
  game.Do("until done win_searchlights");
  EXPECT_LT(scene::Get("obj_searchlights_player").y, 0) << "he stands at the start again";
}

// ---- All of them

TEST(GamesOfTheSecondChapter, CanBeSkipped) {
  const std::pair<const char*, const char*> games[] = {{"vikingkeeper", "rm_frozencaveinpast_lvl2"},
                                                       {"shootingdoor", "rm_captainscabin"},
                                                       {"searchlights", "rm_mcgraycemetery_lvl2"}};
  for (const auto& [word, leads_to] : games) {
    SCOPED_TRACE(word);
    MiniGame game(word);
    game.Do("wait 70");
    game.Do("press obj_int_button_skip_button");
    game.Do(std::string("until room ") + leads_to);
    game.Do(std::string("expect done win_") + word);
  }
  MiniGame tomb("foundertomb", "rm_mcgraytombchest");
  tomb.Do("press gzz_mcgraytombchest_foundertomb");
  tomb.Do("wait 70");
  tomb.Do("press obj_int_button_skip_button");
  tomb.Do("until open spr_foundertomb_mcgraydrawing");
}

TEST(GamesOfTheSecondChapter, BeginAnewFromADamagedRecord) {
  struct {
    const char *word, *field;
    Value damaged, fresh;
  } const cases[] = {{"vikingkeeper", "stage", 3, 1},
                     {"vikingkeeper", "states", {{{1, 0}, {0, 1}}}, {}},
                     {"shootingdoor", "bullets", 0, 6},
                     {"searchlights", "states", 9, 1}};
  for (const auto& [word, field, damaged, fresh] : cases) {
    MiniGame game(word);
    const Value before = game.record()[field];
    game.Call("PreClose");
    game.record()[field] = damaged;
    game.Call("PreOpen");
    EXPECT_EQ(game.record()[field], fresh.is_null() ? before : fresh) << word;
  }
}

}  // namespace
