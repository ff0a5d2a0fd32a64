#include <gtest/gtest.h>

#include "tests/walker.h"

using namespace platform;

namespace {

// A piece of the chapter.
struct Way {
  const char* begins;  // event
  const char* room;
  const char* ends;
};
void PrintTo(const Way& way, std::ostream* out) { *out << way.begins; }

class Walk : public testing::TestWithParam<Way> {
 protected:
  static void Play(unsigned seed) {
    try {
      Walker player(GetParam().begins, GetParam().room);
      player.WalkTo(GetParam().ends, seed);
    } catch (const play::Failure& failure) {
      ADD_FAILURE() << "seed " << seed << ": " << failure.what();
    }
  }
};

TEST_P(Walk, NeedsNothingButHints) { Play(0); }

// Whatever a player tries, and however the game ends: it can still be won.
TEST_P(Walk, SurvivesEveryPlayer) {
  for (unsigned seed = 1; seed <= 2; ++seed) Play(seed);
}

INSTANTIATE_TEST_SUITE_P(
    Level1, Walk,
    testing::Values(Way{"see_intro_1", "rm_qvoffice", "use_eye"},
                    Way{"opn_mcgraydesk", "rm_mcgraystudy", "win_mcgraydesk"},
                    Way{"see_skull_1", "rm_ballroom", "opn_frozenisland"},
                    Way{"opn_frozenisland", "rm_frozenisland", "opn_vodezuzmansion"},
                    Way{"opn_vodezuzmansion", "rm_vodezuzmansion", "opn_mcgraystudy"},
                    Way{"use_archerfigurine", "rm_mcgraystudy", "get_nanoscrewdriver"},
                    Way{"win_waterfall", "mg_waterfall", "win_waterfall"},
                    Way{"win_breakingsecurity", "mg_breakingsecurity", "win_breakingsecurity"},
                    Way{"opn_mtcastletower", "rm_mtcastletower", "use_eye"}),
    [](const auto& way) { return std::string(way.param.begins); });

}  // namespace
