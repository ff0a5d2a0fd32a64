/*
 * Tries the chapters' real content in a running game. Single tests bring a player or a Visit to
 * one spot and look at the scene there, while those of WholeChapter run once for each chapter in
 * chapters::All(). The latter begin the chapter by a script line, then compare its progress with
 * the events it is known to leave undone, or walk through the rooms' nodes and measure where they
 * lie. Scene, progress and inventory are reached through free functions, so a game has to be
 * running first, and the answers hold for the moment at which they are asked.
 */
#include "assets/story/chapter.h"

#include <gtest/gtest.h>

#include "assets/offer.h"
#include "assets/rules/events.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"
#include "platform/play/play.h"
#include "platform/scene_data.h"
#include "platform/scene_tree.h"
#include "tests/chapters.h"
#include "tests/visit.h"

using namespace platform;

namespace {

// Chapters 1 to 3 share a record: what was done in one would be done in the next.
TEST(Chapter, MayNotHaveAnEventOfAnotherOne) {
  static const story::Inventory nothing;
  static const story::Chapter second = {
      .level = "level2", .inventory = &nothing, .tasks = {{"clk_book"}}};
  // Differs from the chapter above in nothing but its level, so the level alone decides whether
  // clk_book clashes with what OfferGame has offered before.
  static const story::Chapter bonus = {
      .level = "levelext", .inventory = &nothing, .tasks = {{"clk_book"}}};
  Game game({.strict = true});
  OfferGame();
  EXPECT_THROW(story::Offer(second), std::runtime_error);
  EXPECT_NO_THROW(story::Offer(bonus));
}

TEST(Chapter, TipsSayAndPointAtSomething) {
  play::Player player({}, OfferGame);
  player.Play("tests/play/steps/new_game.play");
  const Value pages = common::progress_entry("see_tutorial")["state"]["pages"];
  // Without this, a record with no pages would pass, as the loop would have nothing to check.
  EXPECT_GT(pages.size(), 20u);
  for (const auto& [page, entry] : pages.items()) {
    EXPECT_NE(strings::Get("str_" + page), "") << page;
    // A page's posy is its middle and 123 half its height, so it may lie from 208 (85 + 123) to
    // 522 (645 - 123).
    constexpr double kHalf = 123, kRemark = 85, kObjective = 645;
    EXPECT_GE(entry["posy"], kRemark + kHalf) << page << " covers a remark";
    EXPECT_LE(entry["posy"], kObjective - kHalf) << page << " covers the objective";
    for (const Value& arrow : entry["arrows"]) {
      const std::string target = arrow["target"];
      // An arrow may have an empty target; any other has to be a name that the scene data
      // mentions.
      EXPECT_TRUE(target.empty() || scene_data::Mentions(target)) << page << ": " << target;
    }
  }
}

TEST(Chapter, WaterStandsStillWithoutLightEffects) {
  play::Player player({}, OfferGame);
  player.Do("begin levelext");
  player.Do("story get_badgerknobext in rm_undergroundlakeext");
  player.Do("until room rm_undergroundlakeext");
  // The presses that end a pass prepare the next: the first pass sees the water move as the game
  // comes, then switches the option that the second one looks at. The order of the two values
  // therefore matters.
  for (const bool moves : {true, false}) {
    player.Do("until free");
    const int before = scene::Get("vid_undergroundlakeext_water_cycle").frame;
    player.Do("wait 0.5");
    EXPECT_EQ(scene::Get("vid_undergroundlakeext_water_cycle").frame != before, moves);
    player.Do("press obj_int_button_menu");
    player.Do("press dialog_options_perfmode_check");
    player.Do("press dialog_options_button_right");
  }
}

// All that is left in the snow is the skull's, and the boat's locker wants a claw.
TEST(Chapter, NothingSparklesWhereNothingCanBeDone) {
  Visit island("see_skull_2", "rm_frozenisland");
  const auto sparkles = [](const std::string& zone) {
    // Any effect on the gate counts as a sparkle, whichever it is.
    return !scene::Get("gzz_frozenisland_" + zone).fx.empty();
  };
  for (const char* const zone : {"snowpile", "abandonedboat", "drownedpath"})
    EXPECT_TRUE(sparkles(zone)) << zone;
  // The order counts: a gate is pressed before the things behind it, and the last press is on the
  // frame of the boat's close-up, so that the wait for no zone can end.
  for (const char* const thing :
       {"gzz_frozenisland_snowpile", "obj_snowpile_clk_snowpile", "spr_snowpile_nails",
        "spr_snowpile_collect2_item_1", "gzz_frozenisland_abandonedboat",
        "spr_abandonedboat_paddles", "obj_int_frame_subroom_button_zz_abandonedboat"})
    island.Do(std::string("press ") + thing);
  island.Do("until zone none");
  EXPECT_FALSE(sparkles("snowpile"));
  EXPECT_FALSE(sparkles("abandonedboat"));
  // The claw is given by hand, so both the item and its event are set, and Refresh comes before
  // the zone is asked again.
  interface::InventoryItemAdd("inv_claw");
  common_impl::SetEventDone("get_claw");
  story::Refresh();
  EXPECT_TRUE(sparkles("abandonedboat"));
}

TEST(Chapter, TheSkullKnowsWhatHasBeenFound) {
  for (const bool found : {false, true}) {
    Visit island("dlg_frozenisland_richard_2", "rm_frozenisland");
    // Set before the skull is pressed, since its answer depends on this event.
    if (found) common_impl::SetEventDone("get_vikingsymbolhalf2");
    island.Do("press obj_int_button_skull");
    island.Do("press obj_int_dialog_character_input");
    island.Do(std::string("until text txt_int_dialog_character ") +
              (found ? "\"you have found the other one\"" : "\"lies in the old boat\""));
  }
}

// Keeps nothing between tests: it only hands them a chapter, and each starts a player of its own.
class WholeChapter : public testing::TestWithParam<chapters::Chapter> {};

// All but what belongs to a place that the story does not lead to. Nothing that content names is
// missing, or the chapter would not start.
TEST_P(WholeChapter, Happens) {
  const chapters::Chapter& chapter = GetParam();
  play::Player player({.strict = true}, OfferGame);
  player.Do("begin " + chapter.level);
  // Rows and type are copied while the chapter is the current one; the restart and the script that
  // follow may change what the globals hold.
  const std::vector<common::ProgressRow> events = common::game().progress_names_room;
  const std::string type = common::currentprogress();
  player.Do("restart");
  player.Play("tests/play/" + chapter.level + ".play");
  Names missed;
  // An event whose entry has no "done" counts as undone.
  for (const common::ProgressRow& row : events)
    if (common::progress_entry(row.event, type).value("done", 0) == 0) missed.push_back(row.event);
  // The lists must be equal in order too, so `never` follows the order of the chapter's own
  // events. An event that gets done after all fails this just as a newly missed one does.
  EXPECT_EQ(missed, chapter.never)
      << "The first list is what tests/play/" << chapter.level << ".play leaves undone.";
}

// Whatever the pointer is on, its name stands low in the middle of the stage.
TEST_P(WholeChapter, HasNoWayOnUnderItsCaptions) {
  constexpr Rect kCaption = {460, 545, 104, 80};
  play::Player player({.strict = true}, OfferGame);
  player.Do("begin " + GetParam().level);
  for (const std::string& room : common::game().room_names) {
    if (!room.starts_with("rm_")) continue;
    for (const std::string& gate : scene::Children(room)) {
      // Gates are told by their names: a g, two more characters and an underscore, as in gzz_. The
      // prefix gfx_ has the same form and is left out.
      if (gate.find("_") != 3 || gate.starts_with("gfx_") || !gate.starts_with("g")) continue;
      const scene::Node& node = *scene::Find(gate);
      const Rect area = scene::PictureArea(node);
      const Point at = {node.state.x + area.x, node.state.y + area.y};
      // Boxes overlap only if they do so on both axes, and edges that just touch pass: a gate at x
      // 400 with a width of 60 ends at 460, and 460 < 460 is false.
      EXPECT_FALSE(at.x < kCaption.x + kCaption.w && kCaption.x < at.x + area.w &&
                   at.y < kCaption.y + kCaption.h && kCaption.y < at.y + area.h)
          << gate;
    }
  }
}

// What part of an object lies under the objective when its room or close-up stands at `at`.
double Covered(const scene::Node& node, const scene::Node& place, Point at, const Rect& area) {
  // Each corner goes to the stage and back into the place's own coordinates, then moves by `at`,
  // so a close-up is measured where it will stand. The extremes start the wrong way round for the
  // first corner to replace them. All four corners are needed, because a turned object is measured
  // by the upright box around it.
  Point least = {1e9, 1e9}, most = {-1e9, -1e9};
  for (const double x : {area.x, area.x + area.w}) {
    for (const double y : {area.y, area.y + area.h}) {
      const Point corner = scene::FromStage(place, scene::ToStage(node)({x, y}));
      least = {std::min(least.x, corner.x + at.x), std::min(least.y, corner.y + at.y)};
      most = {std::max(most.x, corner.x + at.x), std::max(most.y, corner.y + at.y)};
    }
  }
  const Point middle = scene::Position("obj_int_dialog_task");
  const Rect box = scene::Get("obj_int_dialog_task").hit;
  const double left = middle.x + box.x, top = middle.y + box.y;
  const double w = std::min(most.x, left + box.w) - std::max(least.x, left);
  const double h = std::min(most.y, top + box.h) - std::max(least.y, top);
  // The result is a share from 0 to 1: of an object of 100 by 50 with 40 by 50 covered, 2000 /
  // 5000 = 0.4. Asking for w and h first keeps two negative sides from making a positive area, and
  // an object without any size from dividing by zero.
  return w <= 0 || h <= 0 ? 0 : w * h / ((most.x - least.x) * (most.y - least.y));
}

// It stays until it is pressed.
TEST_P(WholeChapter, HasNothingToTakeOrReadUnderItsObjective) {
  play::Player player({.strict = true}, OfferGame);
  player.Do("begin " + GetParam().level);
  const auto look = [](const std::string& name, Point at) {
    const scene::Node* const place = scene::Find(name);
    // A std::function, because it has to call itself for the children.
    const std::function<void(const scene::Node&)> check = [&](const scene::Node& node) {
      const bool is_text = node.kind == scene::Text;
      if (is_text || node.state.press || node.state.drag) {
        const Rect area = is_text ? scene::PictureArea(node) : scene::HitArea(node);
        EXPECT_LT(Covered(node, *place, at, area), 0.2) << name << ": " << node.name;
      }
      for (const scene::Node* child : node.children) check(*child);
    };
    // A gate without a close-up of that name is passed over.
    if (place) check(*place);
  };
  for (const std::string& room : common::game().room_names) {
    if (room.starts_with("ho_")) continue;  // for a search it makes way
    look(room, {0, 0});
    // The close-up's name is what follows the room's: gzz_frozenisland_snowpile leads to
    // zz_snowpile, which is measured as standing at 512, 360.
    for (const std::string& gate : scene::Children(room))
      if (gate.starts_with("gzz_")) look("zz_" + gate.substr(gate.find('_', 4) + 1), {512, 360});
  }
}

// Or a press on what is seen there does nothing, and the game seems dead.
TEST_P(WholeChapter, ShowsNothingOfACloseUpWithoutItsGate) {
  play::Player player({.strict = true}, OfferGame);
  player.Do("begin " + GetParam().level);
  const std::function<void(const std::string&)> look = [&](const std::string& object) {
    const bool is_part = object.starts_with("spr_") && object.find("_zz_") != std::string::npos;
    // The name alone makes an object a part of a close-up, and its part_of must then exist in the
    // scene. The walk goes on to the children in either case.
    EXPECT_TRUE(!is_part || scene::Exists(scene::Get(object).part_of)) << object;
    for (const std::string& child : scene::Children(object)) look(child);
  };
  for (const std::string& room : common::game().room_names) look(room);
}

INSTANTIATE_TEST_SUITE_P(Chapters, WholeChapter, testing::ValuesIn(chapters::All()),
                         [](const auto& chapter) { return chapter.param.level; });

// Nothing is set by hand between the first logo and the last credits.
TEST(Story, IsOneGame) {
  play::Player player({.strict = true}, OfferGame);
  player.Play("tests/play/story.play");
}

}  // namespace
