// A frozen cave, long ago: what the vikings have left there moves the crane that bars the way to
// their ship.
#include "assets/levels/level2/lids.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

const Zone wallwithfresco = {
    .word = "wallwithfresco",
    .finished_by = {"get_ship22", "get_chainplate"},
    .here = {
        Pickup{.event = "get_leverpiece13",
               .item = "leverpiece33",
               .picture = "inv_leverpiece13",
               .scene = {Delete("spr_frozencaveinpast_lvl2_leverpiece_3")}},
        Use{.event = "use_frescofigurine",
            .feedback = {"anm_wallwithfresco_frescofigurine_hh"},
            .play = {{"anm_wallwithfresco_frescofigurine_use"}},
            .scene = {Uncover("oil"), Show("spr_frozencaveinpast_lvl2_frescofigurine1"),
                      Delete("spr_frozencaveinpast_lvl2_bear_cache")}},
        PictureSays("wallwithfresco_fresco"),
        Pickup{.event = "get_oil", .scene = {Delete("spr_frozencaveinpast_lvl2_oil")}},
        // The bear lies on all the rest, and goes when it has been fed.
        Use{.event = "use_jerkedmeat",
            .feedback = {.object = "anm_wallwithfresco_polar_bear_hh",
                         .instead_of = {"anm_wallwithfresco_polar_bear_static"}},
            .start = {Delete("anm_wallwithfresco_polar_bear_static")},
            .play = {{"anm_wallwithfresco_polar_bear_meat_use"}},
            .scene = {Uncover("tongshalf"), Enable("obj_wallwithfresco_use_bearamulet"),
                      Delete("anm_wallwithfresco_polar_bear_meat_use",
                             "anm_frozencaveinpast_lvl2_polar_bear")}},
        Pickup{.event = "get_tongshalf", .scene = {Delete("spr_frozencaveinpast_lvl2_tongshalf")}},
        Use{.event = "use_bearamulet",
            .needs = {"use_jerkedmeat"},
            .feedback = {"anm_wallwithfresco_bearamulet_hh"},
            .play = {{.object = "anm_wallwithfresco_bearamulet_use",
                      .with = ComesToLight(
                          {"spr_wallwithfresco_ship22", "spr_wallwithfresco_chainplate"})}},
            .scene = {Uncover("ship22", "chainplate"),
                      Show("spr_frozencaveinpast_lvl2_chest_cap_2",
                           "spr_frozencaveinpast_lvl2_zz_wallwithfresco_ship22",
                           "spr_frozencaveinpast_lvl2_zz_wallwithfresco_chainplate"),
                      Delete("spr_frozencaveinpast_lvl2_chest_cap_1")}},
        Pickup{.event = "get_ship22",
               .picture = "inv_ship22",
               .scene = {Delete("spr_frozencaveinpast_lvl2_zz_wallwithfresco_ship22")}},
        Pickup{.event = "get_chainplate",
               .scene = {Delete("spr_frozencaveinpast_lvl2_zz_wallwithfresco_chainplate")}}}};

const Zone gangplank = {
    .word = "gangplank",
    .finished_by = {"use_leverpiece33", "use_hoisttongs"},
    .here = {
        Pickup{.event = "get_pickaxe",
               .scene = {Delete("spr_frozencaveinpast_lvl2_pickaxe"),
                         Enable("obj_gangplank_use_leverpiece33")}},
        Use{.event = "use_leverpiece33",
            .needs = {"get_pickaxe"},
            .feedback = {.object = "vid_gangplank_leverpieces_hh",
                         .instead_of = {"spr_path_gangplank_leverpieces_hh"}},
            .play = {{"vid_gangplank_use_leverpieces"}},
            .scene = {Show("spr_gangplank_leverpieces", "spr_frozencaveinpast_lvl2_levers"),
                      Delete("vid_gangplank_use_leverpieces")}},
        Use{.event = "use_hoisttongs",
            .feedback = {"anm_gangplank_pliers_hh"},
            .play = {{"anm_gangplank_pliers_use"}},
            .scene = {Show("spr_frozencaveinpast_lvl2_pliers_before")}},
        // With a lever and a grip the crane lifts the cargo off the way to the ship.
        Together{.events = {"use_leverpiece33", "use_hoisttongs"},
                 .play = {{.object = "vid_gangplank_use_crane",
                           .sound = "level2/sfx/aud_move_cargo_gangplank",
                           .before = {Hide("spr_gangplank_box1", "spr_gangplank_box_shadow",
                                           "anm_gangplank_pliers_use", "spr_gangplank_leverpieces",
                                           "vid_gangplank_use_leverpieces")}}},
                 .scene = {Show("spr_frozencaveinpast_lvl2_boxes_after",
                                "spr_frozencaveinpast_lvl2_hook_pliers_after"),
                           OpenGate("grm_frozencaveinpast_lvl2_shipdeck"),
                           Delete("spr_gangplank_box1", "spr_gangplank_box_shadow",
                                  "anm_gangplank_pliers_use", "spr_gangplank_leverpieces",
                                  "spr_frozencaveinpast_lvl2_hook_before",
                                  "spr_frozencaveinpast_lvl2_boxes_before")}},
        PictureSays("gangplank_crane"),
        PictureSays("gangplank_crane", "gangplank_lever", Done("use_leverpiece33")),
        PictureSays("gangplank_box1", "gangplank_box"),
        WrongUse{
            .item = "oil", .place = "spr_gangplank_crane", .then = {Remark("bbt_gangplank_oil")}}}};

WrongUse OilOn(const std::string& fire) {
  return {.item = "oil", .place = fire, .then = {Remark("bbt_vikingscamp_oil")}};
}

const Zone vikingscamp = {
    .word = "vikingscamp",
    .finished_by = {"get_jerkedmeat", "get_leverpiece23", "get_brokenhoisttongs"},
    .here = {Use{.event = "use_bonedagger",
                 .feedback = {"anm_vikingscamp_hh_for_knife"},
                 .play = {{"anm_vikingscamp_using_of_knife"}},
                 .scene = {Show("spr_vikingscamp_jerkedmeat", "spr_frozencaveinpast_lvl2_meat"),
                           Uncover("jerkedmeat")},
                 .then = {Do("get_jerkedmeat")}},
             Pickup{.event = "get_jerkedmeat"},
             Pickup{.event = "get_leverpiece23",
                    .item = "leverpiece33",
                    .picture = "inv_leverpiece23",
                    .scene = {Delete("spr_frozencaveinpast_lvl2_lever")}},
             Pickup{.event = "get_brokenhoisttongs",
                    .scene = {Delete("spr_frozencaveinpast_lvl2_pliers")}},
             PictureSays("vikingscamp_tent"),
             WrongUse{.item = "brownflashlight_lvl2",
                      .place = "spr_vikingscamp_tent",
                      .then = {Remark("bbt_vikingscamp_tent")}},
             Says("vikingscamp_fire"), OilOn("obj_vikingscamp_fire")}};

const Zone conflict = {
    .word = "conflict",
    .finished_by = {"get_leverpiece33", "get_frescofigurine", "get_bonedagger",
                    "get_collect2_item_7"},
    .here = {
        Pickup{.event = "get_leverpiece33",
               .picture = "inv_leverpiece33",
               .scene = {Delete("spr_frozencaveinpast_lvl2_lever1")}},
        Pickup{.event = "get_frescofigurine",
               .scene = {Delete("spr_frozencaveinpast_lvl2_zz_conflict_frescofigurine")}},
        Use{.event = "use_vikinglocket",
            .feedback = {"anm_conflict_amulet_hh"},
            .play = {{.object = "anm_conflict_amulet_use",
                      .with = ComesToLight({"spr_conflict_bonedagger"}, 1.5)}},
            .scene = {Uncover("bonedagger"),
                      Show("spr_conflict_medallion", "spr_frozencaveinpast_lvl2_open_case",
                           "spr_frozencaveinpast_lvl2_knife")}},
        Pickup{.event = "get_bonedagger", .scene = {Delete("spr_frozencaveinpast_lvl2_knife")}},
        PictureSays("conflict_viking"),
        WrongUse{.item = "pickaxe",
                 .place = "spr_conflict_viking",
                 .then = {Remark("bbt_conflict_pickaxe")}},
        PuzzlePiece{7}}};

}  // namespace

extern const Room rm_frozencaveinpast_lvl2 = {
    .word = "frozencaveinpast_lvl2",
    .intro = {.event = "see_intro_2",
              .video = "vid_frozencaveinpast_lvl2_intro_2",
              .then = {GoTo("mg_vikingkeeper"),
                       CallAgent("past",
                                 {Objective("lvl2_task_0"), Remark("bbt_vikingkeeper_fon")})}},
    .visit = {.anywhere = {Agents(3), CurrentAgent(3), LockMap("frozencaveinpast_lvl2"),
                           HideSkull()},
              .remark = ""},
    .zones = {wallwithfresco, gangplank, vikingscamp, conflict},
    .here = {CutScene{.event = "beg_level2",
                      .anywhere = {Gain("annaticket_lvl2"), Gain("brownflashlight_lvl2"),
                                   Gain("theoneamuletphoto_lvl2"), Gain("vikinglocket")}},
             PictureSays("frozencaveinpast_lvl2_tent"),
             PictureSays("frozencaveinpast_lvl2_rack", "frozencaveinpast_lvl2_tent"),
             PictureSays("frozencaveinpast_lvl2_fire", "vikingscamp_fire"),
             OilOn("spr_frozencaveinpast_lvl2_fire"),
             PictureSays("frozencaveinpast_lvl2_fresco", "wallwithfresco_fresco"),
             PictureSays("frozencaveinpast_lvl2_chest"), PictureSays("frozencaveinpast_lvl2_crane"),
             Says("frozencaveinpast_lvl2_quarrel", "conflict_viking"),
             Tried("pickaxe", "frozencaveinpast_lvl2_quarrel", "conflict_pickaxe"),
             PictureSays("frozencaveinpast_lvl2_vikingship"),
             Press{.object = "spr_frozencaveinpast_lvl2_vikingship",
                   .when = Done("use_leverpiece33", "use_hoisttongs"),
                   .then = {GoTo("rm_shipdeck")}},
             MorphItem{9}},
    .hooks = {.pre_open = {Do("beg_level2")}}};

}  // namespace story::level2
