#include <gtest/gtest.h>

#include <regex>

#include "assets/offer.h"
#include "assets/story/chapter.h"
#include "platform/play/play.h"
#include "tests/folder.h"

using namespace platform;

namespace {

using namespace story;

// A name that nothing has.
class Slips {
 public:
  std::string operator()() { return planted_.emplace_back("slip_" + std::to_string(Count())); }
  int Count() const { return static_cast<int>(planted_.size()); }

 private:
  Names planted_;
};

struct Idle : Board {
  void Default() override {}
  void LogicInit() override {}
  void Draw() override {}
};

// The room of docs/first-room.md, written by somebody who mistypes every name.
TEST(Names, ThatLeadNowhereStopADevelopersBuildAllAtOnce) {
  Slips slip;
  const Feedback feedback = {
      .object = slip(), .instead_of = {slip()}, .with = {{slip()}}, .remark = slip()};
  const Room attic = {
      .word = "attic",
      .visit = {.anywhere = {LockMap(slip()), Uncover(slip()), Icon("", slip())},
                .then = {GoTo(slip()), Do(slip()), Forget(slip())}},
      .zones = {{.word = "chest", .finished_by = {slip()}, .closed_by = {slip()}}},
      .here = {
          Use{.event = "use_crank", .needs = {slip()}, .feedback = feedback},
          WrongUse{.item = slip(), .place = slip()},
          Click{.event = slip(), .pressed = "rm_attic", .needs = {slip()}, .hint = slip()},
          Together{.events = {slip()}},
          CutScene{.event = "get_crank", .follows = {slip()}, .hint = slip()},
          Talk{.event = "get_crank", .follows = {slip()}, .skull = slip(), .fades = slip()},
          Puzzle{.event = "get_crank", .unlocked_by = {slip()}, .board = New<Idle>},
          OrderedSearch{.event = "get_crank", .starts_after = {slip()}, .reward = slip()},
          Press{.object = slip(), .after = {slip()}, .when = !Done(slip()) || Started(slip())}}};
  const HiddenScene trunk = {.word = "trunk", .room = slip()};
  const Inventory inventory = {
      .views = {{.item = "crank", .finished_by = {slip()}}, {.item = "hammer", .becomes = slip()}},
      .in_pieces = {{.item = "crank", .pieces = {{slip(), slip()}}}}};
  const Chapter chapter = {.level = "level1",
                           .inventory = &inventory,
                           .rooms = {&attic},
                           .scenes = {&trunk},
                           .more = {slip()},
                           .tasks = {{"use_crank"}, {"get_crank", slip(), {slip()}}},
                           .tutorial = {{.number = 1, .arrows = {{.target = slip()}}}}};
  const TemporaryFolder translation;
  translation.Write("strings_en.yaml", slip() + ": The attic\n");
  const platform::Setup setup = {.assets = {translation.path, "docs/first_room/", "assets"},
                                 .developer = true,
                                 .strict = true};
  play::Player player(setup, [&] {
    OfferGame();
    Offer(chapter);
  });

  std::string message;
  try {
    player.Play("tests/play/steps/new_game.play");
  } catch (const std::exception& error) {
    message = error.what();
  }
  for (int i = 0; i < slip.Count(); ++i)
    EXPECT_TRUE(std::regex_search(message, std::regex("slip_" + std::to_string(i) + "\\b")))
        << "nobody looked up slip_" << i;
  for (const std::string where : {"rm_attic, use_crank", "ho_trunk"}) {
    const std::string line = where + ": the chapter's list has no event";
    EXPECT_NE(message.find(line), std::string::npos) << message;
  }
}

}  // namespace
