#include <gtest/gtest.h>

#include <fstream>
#include <sstream>

#include "assets/levels/common/chapter.h"
#include "assets/offer.h"
#include "platform/play/play.h"

using namespace platform;

namespace story::level1 {
extern const Room rm_attic;
extern const HiddenScene ho_trunk;
extern const MiniGame mg_lamps;
}  // namespace story::level1

namespace {

const std::string kFolder = "docs/first_room/";

std::string Read(const std::string& file) {
  std::ostringstream text;
  text << std::ifstream(file).rdbuf();
  return text.str();
}

// A chapter of what the pages show.
void OfferAttic() {
  static const story::Inventory nothing;
  static const story::Chapter chapter = {.level = "level1",
                                         .inventory = &nothing,
                                         .rooms = {&story::level1::rm_attic},
                                         .scenes = {&story::level1::ho_trunk},
                                         .games = {&story::level1::mg_lamps},
                                         .tasks = {{"opn_attic"},
                                                   {"get_crank", "rm_attic", {"opn_attic"}},
                                                   {"use_crank", "rm_attic", {"get_crank"}},
                                                   {"win_trunk", "rm_attic", {"use_crank"}},
                                                   {"win_lamps", "rm_attic", {"win_trunk"}}}};
  OfferGame();
  story::Offer(chapter);
}

TEST(FirstRoom, IsTheOneOnItsPage) {
  for (const char* const drawing : {"rm_attic.py", "zz_chest.py"})
    EXPECT_NE(
        Read("docs/first-room.md").find("\n" + Read(kFolder + "art/level1/" + drawing) + "```"),
        std::string::npos)
        << drawing;
  const std::string level = kFolder + "levels/level1/";
  for (const auto& [name, module, script] :
       {std::tuple("first-room", "rm_attic/mod_attic", "attic"),
        std::tuple("hidden-object-scene", "ho_trunk/mod_trunk", "trunk"),
        std::tuple("puzzle", "mg_lamps/mod_lamps", "lamps")}) {
    const std::string page = Read("docs/" + std::string(name) + ".md");
    for (const std::string& file :
         {level + module + ".yaml", level + module + ".cpp", kFolder + script + ".play"})
      EXPECT_NE(page.find("\n" + Read(file) + "```"), std::string::npos) << file;
  }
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
    player.Play(kFolder + "trunk.play");
    player.Do("until room rm_attic");
    player.Play(kFolder + "lamps.play");
  }
}

}  // namespace
