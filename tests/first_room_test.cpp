#include <gtest/gtest.h>

#include <fstream>
#include <sstream>

#include "assets/offer.h"
#include "assets/story/chapter.h"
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
                                                   {"opn_trunk"},
                                                   {"win_trunk", "rm_attic", {"use_crank"}},
                                                   {"win_lamps", "rm_attic", {"win_trunk"}}}};
  OfferGame();
  story::Offer(chapter);
}

TEST(FirstRoom, IsTheOneOnItsPage) {
  for (const auto& [page, drawing] :
       {std::pair("first-room", "rm_attic"), std::pair("first-room", "zz_chest"),
        std::pair("hidden-object-scene", "ho_trunk"), std::pair("puzzle", "mg_lamps")}) {
    const std::string script = Read(kFolder + "art/level1/" + drawing + ".py");
    EXPECT_NE(Read("docs/" + std::string(page) + ".md").find("\n" + script + "```"),
              std::string::npos)
        << drawing;
  }
  const std::string level = kFolder + "levels/level1/";
  for (const auto& [name, module, script] :
       {std::tuple("first-room", "rm_attic/mod_attic", "attic"),
        std::tuple("hidden-object-scene", "ho_trunk/mod_trunk", "trunk"),
        std::tuple("puzzle", "mg_lamps/mod_lamps", "lamps")}) {
    const std::string page = Read("docs/" + std::string(name) + ".md");
    for (const std::string& file :
         {level + module + ".yaml", level + module + ".cpp", kFolder + script + ".play"}) {
      std::string text = Read(file);
      for (const std::string later : {"  gho_attic_trunk:\n", "  gmg_attic_lamps:\n"})
        if (const size_t at = text.find(later); at != std::string::npos)
          text.erase(at, later.size());
      EXPECT_NE(page.find("\n" + text + "```"), std::string::npos) << file;
    }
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
