#include <gtest/gtest.h>

#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "platform/pictures.h"
#include "platform/scene_tree.h"
#include "tests/chapters.h"
#include "tests/visit.h"

using namespace platform;

namespace {

// ---- The alarm

const std::string kAlarm = "aud_breakingsecurity_alarm_error",
                  kSilence = "aud_breakingsecurity_win_mg";

std::string Strip(int set, int strip) {
  return "spr_breakingsecurity_panel_" + std::to_string(set) + "_" + std::to_string(strip);
}

bool StaysSilent() {
  scene::Get("obj_breakingsecurity_win").press();
  return common::GetAudio("sfx").back().ends_with(kSilence);
}

// What a player sees when the sets have met: on each strip up to three plates, with a thin rod
// between them.
bool SteelCoversEveryGap() {
  std::set<std::pair<long, long>> covered;
  for (int set = 1; set <= 2; ++set)
    for (int strip = 1; strip <= 4; ++strip)
      for (const double along : {-96, -32, 32, 96}) {
        const scene::Node& node = *scene::Find(Strip(set, strip));
        const Rect area = scene::PictureArea(node);
        const Point plate = set == 1 ? Point{along, 0} : Point{0, along};
        const Point beside_rod = {plate.x + 18 - area.x, plate.y + 18 - area.y};
        if (!pictures::Covers(*node.source, beside_rod)) continue;
        const Point at = scene::Position(node.name);
        covered.emplace(std::lround(at.x + plate.x + (set == 1 ? 256 : 0)),
                        std::lround(at.y + plate.y + (set == 2 ? 256 : 0)));
      }
  return covered.size() == 16;
}

TEST(Alarm, StaysSilentWhenSteelCoversEveryGap) {
  MiniGame visit("breakingsecurity");
  std::vector<int> lying = {1, 2, 3, 4}, standing = lying;
  int silent = 0;
  do {
    do {
      visit.record()["states1"] = lying;
      visit.record()["states2"] = standing;
      visit.ComeAgain();
      const bool covered = SteelCoversEveryGap();
      EXPECT_EQ(StaysSilent(), covered) << visit.record();
      silent += covered;
    } while (std::ranges::next_permutation(standing).found);
  } while (std::ranges::next_permutation(lying).found);
  EXPECT_EQ(silent, 2);
}

// Along its set: the pointer's way with a strip, and the order that it leaves.
struct Drag {
  const char* what;
  int set, strip;
  std::vector<double> way;
  double pause;
  std::vector<int> order;
};
const Drag kDrags[] = {
    {"slowly past two strips", 1, 1, {343, 400, 460}, 0.3, {2, 3, 1, 4}},
    {"in one jump", 1, 1, {343, 460}, 0.3, {3, 2, 1, 4}},
    {"within its own place", 1, 1, {343, 368}, 0.3, {1, 2, 3, 4}},
    {"just out of it", 1, 1, {343, 369}, 0.3, {2, 1, 3, 4}},
    {"to the last point of a place", 1, 4, {535, 439}, 0.3, {1, 4, 3, 2}},
    {"of the other set", 2, 4, {719, 624}, 0.3, {1, 4, 3, 2}},
    {"far beyond its set", 2, 2, {591, 1000}, 0.3, {1, 4, 3, 2}},
    {"too fast for the others to make room", 2, 1, {527, 580, 650, 700}, 0.01, {2, 4, 3, 1}},
};

TEST(Alarm, StripsChangePlacesUnderThePointer) {
  MiniGame visit("breakingsecurity");
  for (const Drag& drag : kDrags) {
    SCOPED_TRACE(drag.what);
    visit.Do("press obj_int_button_reset");
    const auto point = [&](double along) {
      return drag.set == 1 ? Point{367, along} : Point{along, 183};
    };
    visit.game().Move(point(drag.way[0]));
    visit.game().Press(point(drag.way[0]));
    for (const double along : drag.way) {
      visit.game().Move(point(along));
      visit.game().Advance(drag.pause);
    }
    visit.game().Release(point(drag.way.back()));
    visit.game().Advance(0.3);
    EXPECT_EQ(visit.record()["states" + std::to_string(drag.set)], Value(drag.order));
    for (int slot = 0; slot < 4; ++slot) {
      const scene::State& strip = scene::Get(Strip(drag.set, drag.order[slot]));
      EXPECT_EQ(drag.set == 1 ? strip.y - 343 : strip.x - 527, 64 * slot) << slot;
    }
  }
}

TEST(Alarm, CanBeSolvedFromEveryOrder) {
  const std::vector<int> solved[] = {{3, 4, 1, 2}, {1, 3, 4, 2}};
  MiniGame visit("breakingsecurity");
  std::vector<int> start = {1, 2, 3, 4};
  do {
    visit.record()["states1"] = visit.record()["states2"] = start;
    visit.ComeAgain();
    for (int set = 1; set <= 2; ++set)
      for (int slot = 0; slot < 4; ++slot) {
        const Value& order = visit.record()["states" + std::to_string(set)];
        const int strip = solved[set - 1][slot];
        const long way =
            64 * (slot - (std::find(order.begin(), order.end(), strip) - order.begin()));
        if (way == 0) continue;
        visit.Do("drag " + Strip(set, strip) + " by " +
                 (set == 1 ? "0 " + std::to_string(way) : std::to_string(way) + " 0") + " in 1");
      }
    EXPECT_TRUE(StaysSilent()) << Value(start) << " became " << visit.record();
  } while (std::ranges::next_permutation(start).found);
}

// Impatient players press on, and reach for the strips while they move.
TEST(Alarm, PutsEveryStripBack) {
  MiniGame visit("breakingsecurity");
  visit.Do("press obj_breakingsecurity_win");
  visit.Do("wait 0.3");
  visit.Do("press obj_breakingsecurity_win");
  visit.Do("drag spr_breakingsecurity_panel_1_1 by 0 10 in 1.5");
  visit.Do("wait 2");
  for (int strip = 1; strip <= 4; ++strip) {
    EXPECT_EQ(scene::Get(Strip(1, strip)).x, 367) << strip;
    EXPECT_EQ(scene::Get(Strip(2, strip)).y, 183) << strip;
  }
}

// ---- The boat ride

// Keeps clear of everything for that long. The finish sets out after 38 seconds.
void Ride(Visit& visit, double seconds) {
  const std::pair<double, const char*> lanes[] = {{10.5, "5"}, {14.3, "3"}, {22.3, "5"},
                                                  {26.3, "3"}, {31.3, "2"}, {36.1, "3"},
                                                  {39.5, "5"}, {48, ""}};
  visit.Do("press spr_waterfall_btn_go");
  double now = 0;
  for (const auto& [when, lane] : lanes) {
    visit.Do("wait " + std::to_string(std::min(when, seconds) - now));
    now = std::min(when, seconds);
    if (when >= seconds) return;
    visit.Do(std::string("press spr_waterfall_button_") + lane);
  }
}

TEST(BoatRide, IsOverWhenThePlayerLeaves) {
  MiniGame visit("waterfall");
  Ride(visit, 46);
  visit.GoTo("rm_qvoffice");
  visit.Do("wait 20");
  visit.GoTo("mg_waterfall");
  visit.Do("wait 20");
  visit.Do("expect not done win_waterfall");
  visit.Do("expect open spr_waterfall_btn_go");
  visit.Do("expect not sound aud_waterfall_env");
  EXPECT_EQ(scene::Get("spr_waterfall_boat").y, 510);
}

TEST(BoatRide, CanBeSkippedAtAnyTime) {
  for (const double seconds : {0, 20, 46}) {
    SCOPED_TRACE(seconds);
    MiniGame visit("waterfall");
    visit.Do("wait 70");
    if (seconds > 0) Ride(visit, seconds);
    visit.Do("press obj_int_button_skip_button");
    visit.Do("wait 3");
    if (seconds > 0) visit.Do("expect sound aud_waterfall_env");
    visit.Do("until done win_waterfall within 4");
    visit.Do("until free");
    visit.Do("expect not sound aud_waterfall_env");
  }
}

// ---- All of them

// The ways to choose from can be seen where Brown will walk.
TEST(Crossing, FootprintsBeginAtHisFeet) {
  chapters::Player player("level2", "win_searchlights", "mg_searchlights");
  const Point first = scene::Position("spr_searchlights_footprint_1"),
              feet = scene::Position("obj_searchlights_player");
  EXPECT_EQ(std::pair(first.x, first.y), std::pair(feet.x, feet.y));
}

TEST(MiniGames, BeginAnewFromADamagedRecord) {
  struct {
    const char *word, *field;
    Value damaged, fresh;
  } const cases[] = {{"breakingsecurity", "states2", {1, 2, 2, 9}, {1, 2, 3, 4}},
                     {"waterfall", "states", 0, 3},
                     {"story", "states", 4, 1},
                     {"story", "next_states", {1}, {0, 0, 0}},
                     {"story", "game1_revert_list", {"ver_99"}, Value::array()},
                     {"story", "game2_states", 7, {0, 0, 0, 0, 0, 0, 0}},
                     {"story",
                      "game3_states",
                      {{1, 1, 1, 1, 1, 1}, {1, 2, 3, 4, 5, 6, 7, 8}},
                      {{4, 2, 1, 5, 3, 6}, {8, 5, 4, 6, 7, 2, 3, 1}}}};
  for (const auto& [word, field, damaged, fresh] : cases) {
    MiniGame visit(word);
    visit.record()[field] = damaged;
    visit.ComeAgain();
    EXPECT_EQ(visit.record()[field], fresh) << word;
  }
}

TEST(MiniGames, OfLaterChaptersBeginAnewFromADamagedRecord) {
  const struct {
    std::string level, word, field, damaged;
  } cases[] = {
      {"level2", "vikingkeeper", "states", "[[[1, 1], [0, 0]], [[1]]]"},
      {"level2", "searchlights", "states", "9"},
      {"level2", "shootingdoor", "states", "0"},
      {"level3", "defusingbomb", "states", "[1, 3, 8, 99]"},
      {"level3", "gettingout", "rotate", "[1]"},
      {"level3", "fighttheknight", "states", "[[0]]"},
      {"levelext", "againstjamesext", "states", "6"},
      {"levelext", "paintingext", "states", "[1, 2, 3]"},
      {"levelext", "planetsext", "states", "[0, 0.1, 0, 0, 0]"},
      // A mirror can lie in two ways, but a crystal is only lit or not.
      {"levelext", "battlingmorpheusext", "states",
       "[[0,2,0,0,0,0],[0,0,0,0,0,0],[0,0,0,0,0,0],[0,0,0,0,0,0],[0,0,0,0,0,0],[0,0,0,0,0,0]]"}};
  for (const auto& [level, word, field, damaged] : cases) {
    SCOPED_TRACE(word);
    chapters::Player player(level, "win_" + word, "mg_" + word);
    player.Do("until free");
    const Value fresh = player.Record()["win_" + word][field];
    ASSERT_FALSE(fresh.is_null());
    common::progress_entry("win_" + word)[field] = Value::parse(damaged);
    player.ComeBack();
    player.Do("expect room mg_" + word);
    EXPECT_EQ(player.Record()["win_" + word][field], fresh);
  }
}

TEST(MiniGames, GoOnWhereTheyWereLeft) {
  MiniGame visit("breakingsecurity");
  visit.Do("drag spr_breakingsecurity_panel_1_1 by 0 64 in 1");
  visit.Do("wait 20");
  const Value before = visit.record();
  const double charge = interface::ButtonSkipGetTime();
  const double time = timer::Time("tmr_achiev_breakingsecurity");
  visit.Do("include tests/play/steps/come_back.play");
  EXPECT_EQ(visit.record()["states1"], before["states1"]);
  EXPECT_NEAR(interface::ButtonSkipGetTime(), charge, 0.05);
  EXPECT_NEAR(timer::Time("tmr_achiev_breakingsecurity"), time, 2);
}

// The game is closed while a close-up plays its win. That plays when the close-up has opened again,
// and the player can do nothing before its end.
TEST(CloseUps, PlayTheWinThatWasCutOff) {
  struct {
    std::string level, room, word;
    Names presses;
  } const cases[] = {
      {"level2", "mcgraytombchest", "foundertomb", {"obj_int_button_skip_button"}},
      {"levelext",
       "thronehallext",
       "throneext",
       {"spr_throneext_ho_object_1", "spr_throneext_ho_object_2", "spr_throneext_ho_object_3",
        "spr_throneext_ho_object_4", "spr_throneext_ho_object_5", "spr_throneext_ho_object_6",
        "spr_throneext_ho_object_7"}}};
  for (const auto& [level, room, word, presses] : cases) {
    SCOPED_TRACE(word);
    chapters::Player player(level, "win_" + word, "rm_" + room);
    const std::string gate = "gzz_" + room + "_" + word;
    player.Do("press " + gate);
    player.Do("wait 70");  // until it can be skipped
    for (const std::string& object : presses) player.Do("press " + object);
    player.ComeBack();
    player.Do("expect not done win_" + word);
    player.Do("press " + gate);
    player.Do("until free");
    player.Do("expect done win_" + word);
  }
}

// Its view opens over the room behind, from where a gate leads back.
TEST(MiniGames, GiveWayToAnItemThatOpens) {
  MiniGame visit("breakingsecurity");
  visit.Do("drag spr_breakingsecurity_panel_1_1 by 0 64 in 1");
  interface::InventoryItemAdd("inv_heirdiary");
  visit.Do("press inv_heirdiary");
  visit.Do("until room rm_vodezuzmansion");
  visit.Do("until free");
  visit.Do("expect view deploy_inv_heirdiary");
  visit.Do("press inv_heirdiary");
  visit.Do("press gmg_vodezuzmansion_breakingsecurity");
  visit.Do("until room mg_breakingsecurity");
  EXPECT_EQ(visit.record()["states1"], Value({2, 1, 3, 4}));
}

TEST(MiniGames, TheWayToTheKnightStaysWithItsSparkle) {
  const TemporaryFolder folder;
  play::Player player({.saves = folder.path}, OfferGame);
  player.Do("begin level3");
  player.Do("story use_brokensword in rm_throneroom");
  EXPECT_FALSE(scene::Get("gmg_throneroom_fighttheknight").fx.empty());
}

}  // namespace
