/*
 * Writes small scene files, loads them into a fresh game and looks at the objects that come out.
 * Kinds, input, places and calls follow from the objects' names unless the file says otherwise,
 * and the tests pin down both the rules and the exceptions. The fixture holds the folder and the
 * one game. Loading again replaces that game, so nothing from the previous file remains.
 */
#include <gtest/gtest.h>

#include "assets/shared/cursors.h"
#include "assets/shared/scene_names.h"
#include "platform/anim.h"
#include "platform/input.h"
#include "platform/modules.h"
#include "platform/scene_tree.h"
#include "platform/strings.h"
#include "tests/folder.h"

using namespace platform;

namespace {

// A game with one scene file.
class SceneData : public testing::Test {
 protected:
  // The old game is destroyed before the new one is made, because the scene functions take no game
  // as an argument and two must not be alive together. The naming rules are handed over before
  // Load, which applies them. In strict mode a fault in the file comes out of here as an
  // exception.
  void Begin(const std::string& yaml, bool strict = true) {
    game_.reset();
    folder_.Write("mod_attic.yaml", yaml);
    // Files are known by their time of writing, and tests are quicker than that.
    std::filesystem::last_write_time(
        folder_.path / "mod_attic.yaml",
        std::filesystem::file_time_type() + std::chrono::seconds(++written_));
    game_ = std::make_unique<Game>(platform::Setup{.assets = {folder_.path}, .strict = strict});
    scene_data::Use(CompleteScene);
    scene_data::Load("assets/mod_attic");
  }

  // Carries two opposite corners through the object's transform. That suits objects that are moved
  // or scaled; for a turned one two corners would not be enough. The object must exist.
  static Rect OnStage(const std::string& object) {
    const scene::Node& node = *scene::Find(object);
    const Rect area = scene::HitArea(node);
    const scene::Transform stage = scene::ToStage(node);
    const Point corner = stage({area.x, area.y}), other = stage({area.x + area.w, area.y + area.h});
    return {corner.x, corner.y, other.x - corner.x, other.y - corner.y};
  }

  const TemporaryFolder folder_;
  // Declared after the folder and so destroyed before it.
  std::unique_ptr<Game> game_;
  int written_ = 0;
};

TEST_F(SceneData, NamesGiveKindsAndInput) {
  Begin(R"(
rm_attic:
  spr_attic_{hat,coat}:
  btn_attic_ring:
  ted_attic_name:
  anm_attic_moth:
  vid_attic_film: {size: stage}
  txt_attic_label: {text: hello}
  tmr_attic_clock:
  grd_attic_frame:
  gfx_attic_hat:
  obj_attic_use_key:
  obj_attic_clk_door: {input: no}
  obj_attic_group: {spr_attic_inside: }
  obj_attic_shelf: {hit: [-20, -20, 40, 40]}
  gzz_attic_chest:
  spr_attic_hat_focus:
  spr_attic_secret: {away: yes}
)");
  struct Case {
    const char* object;
    scene::Kind kind;
    bool input, has_area;
  };
  // The first part of a name decides kind and input: spr, btn, ted, obj, grm and gzz can be
  // pressed, while films, texts, timers and the like cannot. What the file says wins, as for the
  // door with input: no. A gzz also brings a _focus object that the file does not list. Groups
  // named use or clk get an area by themselves; another group needs a hit, or it has none.
  const Case cases[] = {
      {"rm_attic", scene::Sprite, true, true},
      {"spr_attic_hat", scene::Sprite, true, true},
      {"spr_attic_coat", scene::Sprite, true, true},
      {"btn_attic_ring", scene::Sprite, true, true},
      {"ted_attic_name", scene::Field, true, true},
      {"anm_attic_moth", scene::Animation, false, true},
      {"vid_attic_film", scene::Video, false, true},
      {"txt_attic_label", scene::Text, false, true},
      {"tmr_attic_clock", scene::Timer, false, false},
      {"grd_attic_frame", scene::Grid, false, true},
      {"gfx_attic_hat", scene::Particles, false, true},
      {"obj_attic_use_key", scene::Group, true, true},
      {"obj_attic_clk_door", scene::Group, false, true},
      {"obj_attic_group", scene::Group, true, false},
      {"obj_attic_shelf", scene::Group, true, true},
      {"gzz_attic_chest", scene::Sprite, true, true},
      {"gzz_attic_chest_focus", scene::Sprite, false, true},
      {"spr_attic_hat_focus", scene::Sprite, false, true},
      {"spr_attic_secret", scene::Sprite, false, true},
  };
  for (const Case& one : cases) {
    SCOPED_TRACE(one.object);
    const scene::Node* const node = scene::Find(one.object);
    ASSERT_TRUE(node);
    EXPECT_EQ(node->kind, one.kind);
    EXPECT_EQ(node->state.input, one.input);
    EXPECT_EQ(scene::HitArea(*node).w > 0, one.has_area);
  }
  // A focus starts transparent and is there to be faded in. With away: yes a thing exists but is
  // neither active nor visible.
  EXPECT_EQ(scene::Get("spr_attic_hat_focus").alpha, 0);
  EXPECT_FALSE(scene::Get("spr_attic_secret").active);
  EXPECT_FALSE(scene::Get("spr_attic_secret").visible);
}

// Before anything is drawn a room can be played: each thing can be pressed.
TEST_F(SceneData, WhatNobodyHasDrawnKeepsClearOfTheOthers) {
  Begin("rm_attic:\n  spr_attic_{1..40}:\n  gfx_attic_1:\nzz_chest:\n  spr_chest_{1..28}:\n");
  for (const std::string place : {"attic", "chest"}) {
    std::vector<Rect> areas;
    // The numbers run without a gap, so the first name that does not exist ends the loop. Each
    // area is held against all before it. Two are apart when one ends where the other begins or
    // earlier, on either axis, so touching edges are allowed.
    for (int i = 1; scene::Exists("spr_" + place + "_" + std::to_string(i)); ++i) {
      const Rect a = OnStage("spr_" + place + "_" + std::to_string(i));
      for (const Rect& b : areas)
        EXPECT_TRUE(a.x >= b.x + b.w || b.x >= a.x + a.w || a.y >= b.y + b.h || b.y >= a.y + a.h)
            << place << " " << i;
      areas.push_back(a);
    }
    // Objects fill a place from the top, so the last one shows whether all have found room: 40 in
    // the attic, 28 in the chest.
    EXPECT_LE(areas.back().y + areas.back().h, place == "attic" ? 648 : 260);
  }
  // Particles are tied to the sprite that shares the rest of their name.
  EXPECT_EQ(scene::Get("gfx_attic_1").mask, "spr_attic_1");
}

TEST_F(SceneData, PlacesHaveTheirOwnSpace) {
  Begin(R"(
rm_attic:
  vid_attic_film: {size: stage}
zz_chest:
  spr_chest_{key,coin}:
level1_inv_deploy:
  deploy_inv_bag:
    spr_deploy_inv_bag_comb:
    spr_deploy_inv_bag_ring: {at: [200, 60], input: no, obj_deploy_inv_bag_ring: {hit: [-60, -60, 120, 120]}}
level1_inv_hub:
  inv_bag: {spr_bag_plus: }
int_clock:
  obj_int_clock: {at: [10, 20], hit: [-44, -30, 88, 60], txt_int_clock: {text: "12"}}
int_lock: {obj_int_lock: {hit: stage, input: no}}
)");
  // A film of stage size has its middle at (512, 384). The stage is 1366 wide, so it reaches from
  // 512 - 683 = -171 to 1195.
  const Point film = scene::Position("vid_attic_film");
  EXPECT_EQ(film.x, 512);
  EXPECT_EQ(film.y, 384);
  // Things in a zone hang below a crop object that is made from the zone's name. Where no place is
  // given they are laid out in the order of the file, so the key is left of the coin.
  EXPECT_EQ(scene::Parent("spr_chest_key"), "obj_chest_crop");
  EXPECT_EQ(scene::Size("zz_chest").x, 760);
  EXPECT_LT(scene::Get("spr_chest_key").x, scene::Get("spr_chest_coin").x);
  EXPECT_EQ(scene::Size("deploy_inv_bag").x, 640);
  // A child without a place of its own lies on its parent, so the hit area of the ring follows the
  // picture at (200, 60).
  EXPECT_EQ(scene::Position("obj_deploy_inv_bag_ring").x,
            scene::Position("spr_deploy_inv_bag_ring").x);
  EXPECT_EQ(scene::Position("obj_deploy_inv_bag_ring").y,
            scene::Position("spr_deploy_inv_bag_ring").y);
  // The plus takes the size of the item it lies on, and no input, which leaves presses to the
  // item.
  EXPECT_EQ(scene::Size("spr_bag_plus").x, scene::Size("inv_bag").x);
  EXPECT_FALSE(scene::Get("spr_bag_plus").input);
  EXPECT_EQ(scene::Get("txt_int_clock").x, 0);
  EXPECT_EQ(scene::Get("obj_int_lock").hit.w, 1366);
}

TEST_F(SceneData, PropertiesAreThoseOfTheFile) {
  Begin(R"(
stage:
  btn_a: {at: [5, 6], scale: 0.5, color: [0.1, 0.2, 0.3], offset: [7, 8], clip: [1, 2, 3, 4],
          angle: 1.5, z: 9, drag: yes, moves: x, hit: [1, 2, 30, 40]}
  anm_a: {length: 2.5, tags: {skull_on: 0.8}, loop: yes}
  txt_a: {text: str_a, font: 18, wrap: 200}
tmr_b: {in: stage}
texts: {str_a: "An old attic"}
)");
  const scene::State& button = scene::Get("btn_a");
  EXPECT_EQ(button.x, 5);
  // One number for scale counts for both axes.
  EXPECT_EQ(button.scale_y, 0.5);
  EXPECT_EQ(button.g, 0.2);
  EXPECT_EQ(button.drawoff_y, 8);
  EXPECT_TRUE(button.clip && button.clip_h == 4);
  EXPECT_EQ(button.angle, 1.5);
  EXPECT_EQ(button.z, 9);
  EXPECT_TRUE(button.drag);
  EXPECT_EQ(button.moves, scene::AlongX);
  EXPECT_EQ(button.hit.h, 40);
  EXPECT_TRUE(anim::Has("anm_a", "skull_on"));
  EXPECT_FALSE(anim::Has("anm_a", "skull_off"));
  EXPECT_EQ(scene::Find("anm_a")->reel.length, 2.5);
  // An object written outside its parent joins it through in:, just as if it were nested there.
  EXPECT_EQ(scene::Parent("tmr_b"), "stage");
  EXPECT_EQ(strings::Get("str_a"), "An old attic");
}

// The file says how it looks on screen, whatever the film's own size.
TEST_F(SceneData, FilmsOfHalfTheirSizeAreShownAtTwiceTheirOwn) {
  Begin(R"(
stage:
  vid_sea: {at: [400, 300], size: [200, 100], scale: 1.5, offset: [20, 10], half: yes}
  vid_sky: {size: stage, half: yes}
)");
  // The size in the file is the size on screen: 200 times 1.5 is 300. The film itself is only 100
  // wide, so its scale is doubled to 3. The offset still grows by 1.5 and not by 3, which puts the
  // left edge at 400 + 30 - 150 = 280 and the upper one at 300 + 15 - 75 = 240.
  const Rect sea = OnStage("vid_sea");
  EXPECT_EQ(sea.x, 400 + 1.5 * 20 - 150);
  EXPECT_EQ(sea.y, 300 + 1.5 * 10 - 75);
  EXPECT_EQ(sea.w, 300);
  EXPECT_EQ(scene::Get("vid_sea").scale_x, 3);
  EXPECT_EQ(OnStage("vid_sky").w, 1366);
}

// What objects call, and with which constants.
TEST_F(SceneData, ObjectsCallWhatTheyAreBoundTo) {
  Begin(R"(
rm_attic:
  btn_attic_bell: {press: [bell.Ring, 2, loud, CURSOR_HAND]}
  gzz_attic_old_chest: {cursor: CURSOR_GET}
  grm_attic_cellar:
deploy_inv_bag:
inv_{bag,key}:
)");
  Names calls;
  // Defines a module whose operations only note their name and arguments. This happens after the
  // file was loaded, so a binding has to find its operation when it is used, not when it is read.
  const auto offer = [&](const std::string& module, const Names& operations) {
    modules::Module& made = modules::Define(module);
    for (const std::string& operation : operations)
      made.ops[operation] = [&calls, operation](const Value& arguments) {
        calls.push_back(operation + arguments.dump());
      };
  };
  offer("bell", {"Ring"});
  offer("common_impl", {"GotoZz", "GotoRm", "GateMouseEnter", "GateMouseLeave", "ShowDeployInv"});
  offer("attic", {"use_key"});
  for (const char* object :
       {"btn_attic_bell", "gzz_attic_old_chest", "grm_attic_cellar", "inv_bag"})
    scene::Get(object).press();
  scene::Get("gzz_attic_old_chest").enter();
  scene::Get("inv_key").drop();
  // A list names the operation first and its arguments after it: numbers stay numbers, unknown
  // words become strings, and cursor names turn into their constants, here 5 and 3. Gates pass the
  // rest of their name, so gzz_attic_old_chest opens old_chest. Dropping the key reaches use_key
  // of the attic module.
  EXPECT_EQ(calls, (Names{R"(Ring[2,"loud",5])", R"(GotoZz["old_chest"])", R"(GotoRm["cellar"])",
                          R"(ShowDeployInv["inv_bag"])",
                          R"(GateMouseEnter[3,"old_chest","gzz_attic_old_chest"])", "use_key[]"}));
  // The bag can be pressed because deploy_inv_bag exists. The key has no such panel, so it can
  // only be dropped on things.
  EXPECT_FALSE(scene::Get("inv_key").press);
}

TEST_F(SceneData, FaultsNameFileAndLine) {
  const std::pair<const char*, const char*> cases[] = {
      {"rm_attic:\n  spr_a: {aplha: 1}\n  spr_b:\n",
       "mod_attic.yaml:2: there is no property 'aplha'"},
      {"rm_attic:\n  spr_a: {at: 5}\n  spr_b:\n", "mod_attic.yaml:2: expected a list of 2 numbers"},
      {"rm_attic:\n  spr_a: {input: perhaps}\n  spr_b:\n", "mod_attic.yaml:2: 'perhaps' cannot"},
      {"rm_attic:\n  spr_a: {press: ring}\n  spr_b:\n",
       "mod_attic.yaml:2: expected module.Operation"},
      {"rm_attic:\n  spr_a: hat\n  spr_b:\n", "mod_attic.yaml:2: spr_a"},
      {"rm_attic:\n  spr_{one..two}:\n  spr_b:\n", "mod_attic.yaml:2"},
  };
  // Each fault stands on the second line, with a sound object after it. Strict loading must name
  // that line; otherwise the fault is passed over and spr_b must still be made.
  for (const auto& [yaml, message] : cases) {
    SCOPED_TRACE(message);
    try {
      Begin(yaml);
      ADD_FAILURE() << "nothing was found";
    } catch (const std::exception& fault) {
      EXPECT_NE(std::string(fault.what()).find(message), std::string::npos) << fault.what();
    }
    Begin(yaml, false);
    EXPECT_TRUE(scene::Exists("spr_b")) << "a player must get what can be read";
  }
  // Here the file as a whole cannot be used: one has a brace too many, the other is a list where
  // names are expected. Without strict, loading must merely return.
  for (const char* broken : {"rm_attic: {spr_a: }}\n", "- rm_attic\n"}) {
    EXPECT_ANY_THROW(Begin(broken));
    Begin(broken, false);
  }
}

}  // namespace
