// The order's sanctuary. A dome of light guards half of it, and each thing that is set right here
// wakes somebody: first the dome goes, then Morpheus comes, then the armour.
#include "assets/shared/interface/interface.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

const Zone armour = {
    .word = "armour",
    .finished_by = {"get_battleaxe"},
    .frame = Frame::Under,
    .here = {
        Says("armour_body"), Says("armour_torch"),
        Pickup{.event = "get_glowinggem",
               .scene = {Delete("spr_armour_light", "spr_mtsanctuary_zz_armour_glowinggem")}},
        Use{.event = "use_feather",
            .feedback = {"anm_armour_anm_feathers_hh"},
            .play = {{"anm_armour_anm_feathers_use"}},
            .scene = {Uncover("spherekey", "tombchestshard"),
                      Show("anm_mtsanctuary_zz_armour_feather")}},
        Pickup{.event = "get_spherekey"}, Pickup{.event = "get_tombchestshard"},
        Use{.event = "use_ironheart55",
            .feedback = {"anm_armour_anm_hearts_hh"},
            .play = {{"anm_armour_anm_hearts_use"}},
            .scene = {Uncover("battleaxe"), Show("spr_mtsanctuary_zz_armour_heart")}},
        Pickup{.event = "get_battleaxe", .scene = {Delete("spr_mtsanctuary_zz_armour_battleaxe")}},
        PictureSays("armour_battleaxe", "", Undone("use_ironheart55"))}};

const Steps kHums = {Remark("bbt_stoneswithspheres_sphere")};

const Zone stoneswithspheres = {
    .word = "stoneswithspheres",
    .finished_by = {"use_forceshieldsphere"},
    .here = {Says("stoneswithspheres_stones"),
             Pickup{.event = "get_file_lvl3",
                    .scene = {Delete("spr_stoneswithspheres_hacksaw_up_side",
                                     "spr_mtsanctuary_zz_stoneswithspheres_saw")}},
             Pickup{.event = "get_ironheart45",
                    .item = "ironheart55",
                    .picture = "inv_ironheart45",
                    .scene = {Delete("spr_mtsanctuary_zz_stoneswithspheres_heart")}},
             Use{.event = "use_forceshieldsphere",
                 .needs = {"get_ironheart45"},
                 .feedback = {.object = "anm_stoneswithspheres_anm_phole_hh",
                              .instead_of = {"anm_stoneswithspheres_anm_stone_light_phone"}},
                 .play = {{.object = "anm_stoneswithspheres_anm_phole_off",
                           .before = {Hide("anm_stoneswithspheres_anm_stone_light_phone")}}},
                 .scene = {Enable("obj_mtsanctuary_spheres"),
                           Show("spr_mtsanctuary_zz_stoneswithspheres_sphere"),
                           Delete("anm_stoneswithspheres_anm_stone_light_phone")}},
             Press{.object = "spr_stoneswithspheres_sphere_1", .then = kHums},
             Press{.object = "spr_stoneswithspheres_sphere_2", .then = kHums},
             Press{.object = "spr_stoneswithspheres_sphere_3", .then = kHums}}};

// The lid turns up to its decoration, with the crystal in it or without.
const Zone stonetombchest = {
    .word = "stonetombchest",
    .finished_by = {"get_ironheart55"},
    .opened = "opn_stonetombchest",
    .here = {Says("stonetombchest_lid"),
             Use{.event = "use_tombchestshard",
                 .feedback = {"anm_stonetombchest_crystal_hh"},
                 .play = {{"anm_stonetombchest_crystal_use"}},
                 .scene = {Show("spr_mtsanctuary_zz_stonetombchest_stone")}},
             Use{.event = "use_tombchestdecoration",
                 .feedback = {"anm_stonetombchest_element_hh"},
                 .play = {{.object = "anm_stonetombchest_element_without_crystal",
                           .when = Undone("use_tombchestshard")},
                          {.object = "anm_stonetombchest_element_with_crystal",
                           .when = Done("use_tombchestshard"),
                           .before = {Hide("anm_stonetombchest_crystal_use")}}},
                 .scene = {Show("spr_mtsanctuary_zz_stonetombchest_flower")}},
             Together{.events = {"use_tombchestshard", "use_tombchestdecoration"},
                      .play = {{.object = "anm_stonetombchest_tomb_open",
                                .sound = "level3/sfx/aud_open_stone"}},
                      .scene = {Uncover("ironheart55"),
                                Delete("obj_stonetombchest_clk_door", "obj_stonetombchest_lid"),
                                Set({.active = true,
                                     .visible = true,
                                     .alpha = 1,
                                     .tag = "element_with_crystal",
                                     .frame = kLastFrame},
                                    "anm_stonetombchest_element_with_crystal"),
                                Delete("anm_stonetombchest_crystal_use",
                                       "anm_stonetombchest_element_without_crystal")}},
             Says("stonetombchest_clk_door", "stonetombchest_door"),
             Pickup{.event = "get_ironheart55", .picture = "inv_ironheart55"}}};

const Zone tree = {.word = "tree_lvl3",
                   .finished_by = {"use_battleaxe"},
                   .here = {Says("tree_lvl3_trunk", "tree_lvl3_use_battleaxe"),
                            Pickup{.event = "get_bluntsaw",
                                   .scene = {Delete("spr_tree_lvl3_bluntsaw_over",
                                                    "spr_mtsanctuary_zz_tree_lvl3_saw")}},
                            Use{.event = "use_battleaxe",
                                .feedback = {"anm_tree_lvl3_axe_hh"},
                                .play = {{"anm_tree_lvl3_axe_use"}},
                                .scene = {Delete("spr_mtsanctuary_zz_tree_lvl3_branch"),
                                          Show("spr_mtsanctuary_zz_tree_lvl3_door")}}}};

// The dome answers where it was touched.
const Step kTouch = [] {
  const Point at = input::Pointer();
  scene::Set("anm_mtsanctuary_power_dome_hh", {.x = at.x, .y = at.y});
};

// It pushes away whatever is held to it.
WrongUse OntoDome(const std::string& item) {
  const std::string dome = "obj_mtsanctuary_clk_power_dome";
  return {.item = item, .place = dome, .then = {[dome] { Fn(scene::Get(dome).press)(); }}};
}

// What Anna carries lies in it by now, and she is not here.
const Step kHideBar = [] {
  interface::WidgetSetVisible(interface::InterfaceWidget_Inventory, false);
};

constexpr const char* kBattle = "level3/sfx/aud_see_fight_morfeus_knight_loop";
const Condition kTheyFight = Done("see_mtsanctuary_knight_battle");

}  // namespace

extern const Room rm_mtsanctuary = {
    .word = "mtsanctuary",
    .visit = {.then = {Objective("lvl3_task_4")}},
    .zones = {armour, stoneswithspheres, stonetombchest, tree},
    .here = {Press{.object = "obj_mtsanctuary_clk_power_dome",
                   .feedback = {.object = "anm_mtsanctuary_power_dome_hh",
                                .sound = "level3/sfx/aud_clk_shield_mg_sanctuary",
                                .before = {kTouch},
                                .after = {Hide("anm_mtsanctuary_power_dome_hh")}}},
             OntoDome("tombchestshard"), OntoDome("forceshieldsphere"), OntoDome("glowinggem"),
             Says("mtsanctuary_spheres"), Says("mtsanctuary_tomb"),
             Tried("ironheart55", "mtsanctuary_clk_morpheus", "mtsanctuary_heart"),
             CutScene{.event = "see_mtsanctuary_minus_power_dome",
                      .follows = {"use_forceshieldsphere"},
                      .play = {{.object = "anm_mtsanctuary_power_dome_off",
                                .before = {Hide("anm_mtsanctuary_power_dome",
                                                "obj_mtsanctuary_clk_power_dome")}}},
                      .scene = {OpenGate("gzz_mtsanctuary_stonetombchest"),
                                OpenGate("gzz_mtsanctuary_tree_lvl3"),
                                Delete("anm_mtsanctuary_power_dome",
                                       "anm_mtsanctuary_power_dome_hh",
                                       "anm_mtsanctuary_power_dome_off",
                                       "obj_mtsanctuary_clk_power_dome")},
                      .then = {Remark("bbt_mtsanctuary_minus_power_dome"),
                               Objective("lvl3_task_5")}},
             CutScene{.event = "see_mtsanctuary_morpheus_is_free",
                      .follows = {"get_ironheart55"},
                      .video = "vid_mtsanctuary_morpheus_is_free",
                      .scene = {Enable("obj_mtsanctuary_clk_morpheus", "obj_mtsanctuary_tomb"),
                                Show("anm_mtsanctuary_morpheus_static"),
                                Show("spr_mtsanctuary_zz_stonetombchest_open"),
                                Delete("spr_mtsanctuary_zz_stonetombchest_lid")},
                      .then = {Remark("bbt_mtsanctuary_morpheus_is_free")}},
             Press{.object = "obj_mtsanctuary_clk_morpheus",
                   .feedback = {.object = "anm_mtsanctuary_morpheus_hh",
                                .instead_of = {"anm_mtsanctuary_morpheus_static"},
                                .with = {{"anm_mtsanctuary_morpheus_hh_over_all"}},
                                .sound = "level3/sfx/aud_hh_clk_morpheus",
                                .after = {Hide("anm_mtsanctuary_morpheus_hh_over_all")}}},
             CutScene{.event = "see_mtsanctuary_knight_battle",
                      .follows = {"get_battleaxe"},
                      .sound = "level3/sfx/aud_see_fight_morfeus_knight",
                      .play = {{.object = "anm_mtsanctuary_knight_battle",
                                .before = {Hide("obj_mtsanctuary_zz_armour",
                                                "anm_mtsanctuary_morpheus_static",
                                                "obj_mtsanctuary_clk_morpheus")}}},
                      .scene = {Show("anm_mtsanctuary_knight_battle_static"),
                                Enable("obj_mtsanctuary_clk_battle"),
                                Delete("obj_mtsanctuary_zz_armour",
                                       "anm_mtsanctuary_morpheus_static",
                                       "anm_mtsanctuary_knight_battle",
                                       "obj_mtsanctuary_clk_morpheus")},
                      .then = {Remark("bbt_mtsanctuary_knight_battle"), LoopSound(kBattle)}},
             Says("mtsanctuary_clk_battle", "mtsanctuary_battle"),
             CutScene{.event = "see_mtsanctuary_james_outro_lvl3",
                      .follows = {"use_battleaxe"},
                      .sound = "level3/sfx/aud_intro_vozo_3lvl",
                      .voice = "level3/voc/aud_intro_vozo_3lvl_voc",
                      .video = "vid_mtsanctuary_james_outro_lvl3",
                      .anywhere = {CurrentAgent(3), LockMap("throneroom"),
                                   LockMap("unergroundlake"), LockMap("mtsanctuary"),
                                   Gain("annaticket_lvl3"), Gain("flashlight_lvl3"),
                                   Gain("jamesconnector_lvl3")},
                      .then = {kHideBar, GoTo("mg_gettingout")}},
             Collectible{8}, MorphItem{20}},
    .hooks = {.open = {If(kTheyFight, {LoopSound(kBattle)})},
              .close = {If(kTheyFight, {StopSound(kBattle)})}}};

}  // namespace story::level3
