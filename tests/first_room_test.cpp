#include <gtest/gtest.h>

#include <fstream>
#include <sstream>

#include "assets/levels/common/chapter.h"
#include "assets/offer.h"
#include "platform/play/play.h"

using namespace platform;

namespace story::level1 {
extern const Room rm_attic;
}

namespace {

const std::string kFolder = "docs/first_room/";
const std::string kRoom = kFolder + "levels/level1/rm_attic/mod_attic";

std::string Read(const std::string& file) {
  std::ostringstream text;
  text << std::ifstream(file).rdbuf();
  return text.str();
}

// A chapter of one room.
void OfferAttic() {
  static const story::Inventory nothing;
  static const story::Chapter chapter = {.level = "level1",
                                         .inventory = &nothing,
                                         .rooms = {&story::level1::rm_attic},
                                         .tasks = {{"opn_attic"},
                                                   {"get_crank", "rm_attic", {"opn_attic"}},
                                                   {"use_crank", "rm_attic", {"get_crank"}}}};
  OfferGame();
  story::Offer(chapter);
}

TEST(FirstRoom, IsTheOneOnItsPage) {
  const std::string page = Read("docs/first-room.md");
  for (const std::string& file : {kRoom + ".yaml", kRoom + ".cpp", kFolder + "attic.play"})
    EXPECT_NE(page.find("\n" + Read(file) + "```"), std::string::npos) << file;
}

TEST(FirstRoom, CanBePlayedWithAndWithoutHints) {
  for (const bool hints : {false, true}) {
    play::Player player({.assets = {kFolder, "assets"}}, OfferAttic);
    player.Play("tests/play/steps/new_game.play");
    if (hints) {
      player.Do("until done opn_attic");
      for (int step = 0; step < 3; ++step) player.Do("hint");
      player.Do("until done use_crank");
    } else {
      player.Play(kFolder + "attic.play");
    }
  }
}

}  // namespace
