/*
 * Compares what is heard in a room when the level opens there with what is heard after coming in
 * from elsewhere. For each chapter the level is started afresh in one room after another, and the
 * sounds found then are the measure. The room is then left and entered again from several others,
 * and must sound the same each time.
 */
#include <gtest/gtest.h>

#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "tests/chapters.h"

using namespace platform;

namespace {

// The air of a place and its tune. Which piece of the playlist it is comes by chance.
struct Heard {
  Names air = common::GetAudio("env");
  Names tunes = common::GetAudio("mus");

  Heard() {
    // A name containing "_track" becomes one common word, so "a_track1" and "a_track2" compare
    // equal; other tunes keep their names.
    for (const std::string& tune : common::GetAudio("mus_env"))
      tunes.push_back(tune.find("_track") == std::string::npos ? tune : "the playlist");
  }
  bool operator==(const Heard&) const = default;
};
void PrintTo(const Heard& heard, std::ostream* out) {
  *out << testing::PrintToString(heard.air) << ", " << testing::PrintToString(heard.tunes);
}

class PlaceSounds : public testing::TestWithParam<chapters::Chapter> {};

// The story is over, so that nobody speaks and no film runs.
TEST_P(PlaceSounds, AreTheSameHoweverOneComes) {
  const std::string& level = GetParam().level;
  const std::vector<chapters::Way>& ways = GetParam().ways;
  chapters::Player player(level, ways[0].begins, ways[0].room);
  for (const common::ProgressRow& row : common::game().progress_names_room)
    common::progress_entry(row.event)["done"] = 1;

  // The loop walks over its own list of names, so the level switches inside it cannot disturb it.
  for (const std::string& place : Names(common::game().room_names)) {
    if (place == "rm_chapterend") continue;  // leads out of the chapter
    common::progress_common()["currentroom"] = place;
    common::LevelSwitch(level);
    player.Do("wait 1");
    player.Do("until room " + place);
    player.Do("until free");
    const Heard taken_up;
    EXPECT_EQ(taken_up.air.size(), 1) << place;
    EXPECT_EQ(taken_up.tunes.size(), 1) << place;

    const std::string door = common::ExitRoom(place);
    // A room without an exit is left for the room where the chapter's first way begins.
    for (const std::string& from :
         Names{door.empty() ? ways[0].room : door, "rm_credits", "rm_achievements",
               "rm_collectibles", "rm_collectibles2"}) {
      common::GotoRoom(from, true);
      player.Do("until room " + from);
      player.Do("until free");
      // Silence is allowed here, but never two tunes at once.
      EXPECT_LE(Heard().tunes.size(), 1) << from;
      common::GotoRoom(place);
      player.Do("until room " + place);
      player.Do("until free");
      EXPECT_EQ(Heard(), taken_up) << place << " from " << from;
    }
  }
}

INSTANTIATE_TEST_SUITE_P(Chapters, PlaceSounds, testing::ValuesIn(chapters::All()),
                         [](const auto& chapter) { return chapter.param.level; });

}  // namespace
