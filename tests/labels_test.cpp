#include "assets/shared/labels.h"

#include <gtest/gtest.h>

#include <fstream>
#include <set>

#include "assets/offer.h"
#include "assets/shared/object_names.h"
#include "platform/files.h"
#include "platform/play/play.h"
#include "platform/window/things.h"
#include "tests/folder.h"

using namespace platform;

namespace {

TEST(Things, CanBeDrawn) {
  const Game game({.assets = {"."}});
  const Value things = files::Yaml("assets/shared/things.yaml");
  window::Sketch sketch(10, 10, 1);
  for (const auto& [words, drawing] : things.items())
    EXPECT_TRUE(window::DrawThing(sketch, drawing, {5, 5}, 10)) << words << ": " << drawing;
}

struct Looks : testing::Test {
  TemporaryFolder folder;
  play::Player player{{.saves = folder.path}, OfferGame};
};

// Else its subtitles would lie over the bar.
TEST_F(Looks, AFilmThatComesAtHalfItsSizeFillsTheScreen) {
  player.Do("begin level1");
  EXPECT_EQ(looks::Of(*scene::Find("vid_qvoffice_intro")).shape, looks::Shape::Film);
}

// A tower has a drawing, and what is searched for goes without a name. The door is not.
TEST_F(Looks, ADoorOutOfASearchSaysWhereItLeads) {
  player.Do("begin level1");
  EXPECT_EQ(labels::Of(*scene::Find("grm_ordersecret_mtcastletower")).caption, "The castle tower");
}

TEST_F(Looks, ACloseUpHasAButtonToCloseIt) {
  player.Do("begin level2");
  player.Do("story use_burningtorch in rm_shipdeck");
  player.Do("press gzz_shipdeck_shrouds");
  player.Do("until open obj_int_frame_subroom_button_zz_shrouds");
  std::set<looks::Shape> shapes;
  for (const scene::Node* part : scene::Find("obj_int_frame_subroom_button_zz_shrouds")->children)
    shapes.insert(looks::Of(*part).shape);
  EXPECT_TRUE(shapes.contains(looks::Shape::Button));
}

TEST_F(Looks, APlaceFramesWhatTheSceneShowsAlready) {
  player.Do("begin level2");
  player.Do("story use_burningtorch in rm_shipdeck");
  const scene::Node& place = *scene::Find("obj_shipdeck_use_burningtorch");
  EXPECT_EQ(labels::Of(place).drawing, "");
  for (const scene::Node* const picture : names::PicturesBeneath(place))
    scene::Set(picture->name, {.visible = false});
  EXPECT_NE(labels::Of(place).drawing, "");
}

TEST_F(Looks, APlaceThatIsPressedInVainKeepsItsDrawing) {
  player.Do("begin level3");
  player.Do("story use_suitcasekey in rm_darkannaroom");
  player.Do("press gzz_darkannaroom_bed");
  player.Do("press obj_bed_use_suitcasekey");
  EXPECT_NE(labels::Of(*scene::Find("obj_bed_use_suitcasekey")).drawing, "");
}

TEST_F(Looks, ARoomIsPaintedAlikeWhereverItIsSeen) {
  player.Do("begin level2");
  player.Do("story use_greenland in rm_mcgraystudy_lvl2");
  const std::string room = labels::SubjectOf(*scene::Find("rm_mcgraystudy_lvl2"));
  EXPECT_EQ(labels::SubjectOf(*scene::Find("zz_globe_lvl2")), "zz_globe_lvl2 " + room);
  EXPECT_EQ(labels::SubjectOf(*scene::Find("spr_map_screen_2_mcgraystudy_lvl2")), room);
}

TEST_F(Looks, APageShowsTheWordsThatItsRemarkQuotes) {
  player.Do("begin level3");
  const scene::Node& letter = *scene::Find("spr_dressingtable_paper_big");
  EXPECT_EQ(labels::Of(letter).caption, "I have been you for so long that nobody will miss you.");
}

class Reader {
 public:
  // Every line of a play script, and a look at the screen after each.
  void Follow(const std::filesystem::path& script) {
    std::ifstream file(script);
    ASSERT_TRUE(file) << script;
    for (std::string line; std::getline(file, line);) {
      if (line.starts_with("include ")) {
        Follow(script.parent_path() / line.substr(8));
      } else {
        player_.Do(line);
        Look(scene::Root());
      }
    }
  }

  std::set<std::string> nameless;
  std::set<std::string> unseen;

 private:
  // A drawing needs room, and where it has none only a name is left.
  static bool IsLostOn(const scene::Node& node) {
    const looks::Label label = labels::Of(node);
    const double size = std::min(node.picture.x, node.picture.y);
    return !label.drawing.empty() && label.caption.empty() && size > 1 && size < 26;
  }

  void Look(const scene::Node& node) {
    if (!node.state.visible || node.state.alpha <= 0) return;
    const bool painted = node.source || !files::AssetOfAnyKind(node.state.res).empty();
    const scene::Node* const place = names::PlaceOf(node);
    const looks::Look look = looks::Of(node);
    const bool written = !painted && look.named &&
                         (node.kind == scene::Group || node.picture.x > 1) &&
                         look.shape != looks::Shape::Nothing && !labels::Of(node).caption.empty();
    if (written && place && !place->name.starts_with("mg_") && labels::NameOf(node).empty())
      nameless.insert(node.name);
    if (!painted && look.shape == looks::Shape::Plate && IsLostOn(node)) unseen.insert(node.name);
    for (const scene::Node* child : node.children) Look(*child);
  }

  TemporaryFolder folder_;
  play::Player player_{{.saves = folder_.path}, OfferGame};
};

// The pictures stand under names, which must not be those of files.
class Labels : public testing::TestWithParam<const char*> {};

TEST_P(Labels, AreWordsThatPlayersKnow) {
  Reader reader;
  reader.Follow("tests/play/" + std::string(GetParam()) + ".play");
  for (const std::string& object : reader.nameless) ADD_FAILURE() << object << " has no name";
  for (const std::string& object : reader.unseen)
    ADD_FAILURE() << object << " is too small for its drawing, and cannot be seen";
}

INSTANTIATE_TEST_SUITE_P(Chapters, Labels,
                         testing::Values("level1", "level2", "level3", "levelext"),
                         [](const auto& chapter) { return chapter.param; });

}  // namespace
