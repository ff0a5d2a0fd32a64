// The captain's cabin: table and trophies lead into his chest, and what lies there leads home.
#include "assets/levels/level2/lids.h"
#include "assets/story/places.h"
#include "assets/story/wheels.h"

namespace story::level2 {
namespace {

// Paper and pencil copy the signs, too, once there are any.
Press Writes(const std::string& object) {
  const Condition signs = Done("use_ship22", "use_compass");
  return {.object = object,
          .then = {If(signs && Undone("clk_cipher"), {Do("clk_cipher")}),
                   If(!signs, {Remark("bbt_table_lvl2_paper")})}};
}

const Zone table = {
    .word = "table_lvl2",
    .finished_by = {"get_cipher", "get_collect2_item_6"},
    .here = {Pickup{.event = "get_navigationamulet",
                    .scene = {Delete("spr_captainscabin_zz_table_lvl2_navigation_amulet")}},
             Use{.event = "use_ship22",
                 .feedback = {.object = "anm_table_lvl2_amulet_1_hh",
                              .tag = "anm_amulet_1_hh",
                              .with = {{"anm_table_lvl2_amulet_2_hh", "anm_amulet_2_hh"}}},
                 .start = {Delete("anm_table_lvl2_amulet_2_hh")},
                 .play = {{.object = "anm_table_lvl2_amulet_1",
                           .tag = "anm_amulet_1",
                           .with = {{"anm_table_lvl2_amulet_2", "anm_amulet_2"}}}},
                 .scene = {Show("spr_captainscabin_zz_table_lvl2_runner_1",
                                "spr_captainscabin_zz_table_lvl2_runner_2")}},
             Use{.event = "use_compass",
                 .feedback = {"anm_table_lvl2_compass_hh", "anm_compass_hh"},
                 .play = {{"anm_table_lvl2_compass", "anm_compass"}},
                 .scene = {Show("spr_captainscabin_zz_table_lvl2_compass")}},
             // Both on the chart, and signs begin to glow on it.
             Together{.events = {"use_ship22", "use_compass"},
                      .play = {{.object = "anm_table_lvl2_symbols",
                                .tag = "anm_symbols",
                                .sound = "level2/sfx/aud_rune_captainscabin"}},
                      .scene = {Enable("obj_table_lvl2_clk_cipher"),
                                Show("spr_captainscabin_zz_table_lvl2_signs")}},
             Click{.event = "clk_cipher",
                   .start = {Hide("spr_table_lvl2_pencil")},
                   .play = {{.object = "anm_table_lvl2_get_code",
                             .tag = "anm_get_code",
                             .before = {Set({.z = 15}, "anm_table_lvl2_get_code")}}},
                   .scene = {Uncover("cipher"), Show("spr_table_lvl2_pencil"),
                             Delete("anm_table_lvl2_get_code")},
                   .then = {Do("get_cipher")}},
             Writes("spr_table_lvl2_paper"), Writes("spr_table_lvl2_pencil"),
             PictureSays("table_lvl2_chart"), Says("table_lvl2_mug"),
             Pickup{.event = "get_cipher",
                    .scene = {Delete("spr_captainscabin_zz_table_lvl2_paper_off")}},
             PuzzlePiece{.number = 6, .pressed = "spr_table_lvl2_lvl2_collect2_item_6"}}};

// Either half of the amulet may be the first.
Steps HalfSays(const std::string& other) {
  return {If(Undone("get_halfofamulet" + other), {Remark("bbt_captainscabin_half")}),
          If(Done("get_halfofamulet" + other), {Remark("bbt_captainscabin_halves")})};
}

// Once the second half of the amulet is taken nothing is left to do on the ship.
const Zone shelfwithtrophies = {
    .word = "shelfwithtrophies",
    .finished_by = {"get_halfofamulet2"},
    .here = {Pickup{.event = "get_ship12",
                    .item = "ship22",
                    .picture = "inv_ship12",
                    .scene = {Delete("spr_captainscabin_zz_shelfwithtrophies_board")}},
             Pickup{.event = "get_compassarow",
                    .scene = {Delete("spr_captainscabin_zz_shelfwithtrophies_arrow")}},
             Use{.event = "use_hookneedle",
                 .feedback = {"anm_shelfwithtrophies_hhamulet"},
                 .play = {{"anm_shelfwithtrophies_use_needlehook1", "use_needlehook1"}},
                 .scene = {Show("spr_shelfwithtrophies_halfofamulet2",
                                "spr_captainscabin_zz_shelfwithtrophies_amulet"),
                           Uncover("halfofamulet2"),
                           Delete("anm_shelfwithtrophies_use_needlehook1",
                                  "spr_captainscabin_zz_shelfwithtrophies_seam")}},
             Tried("fang", "shelfwithtrophies_use_hookneedle", "shelfwithtrophies_fang"),
             Says("shelfwithtrophies_souvenirs"),
             Pickup{.event = "get_halfofamulet2",
                    .scene = {Delete("grm_captainscabin_shipdeck",
                                     "spr_captainscabin_zz_shelfwithtrophies_amulet")},
                    .then = HalfSays("1")}}};

const Zone beardummy = {
    .word = "beardummy",
    .finished_by = {"get_hookneedle", "get_halfofamulet1"},
    .frame = Frame::Under,
    .here = {
        Pickup{.event = "get_bearamulet",
               .scene = {Delete("spr_captainscabin_zz_beardummy_amulet")}},
        Use{.event = "use_vikingsbracelet",
            .feedback = {"anm_beardummy_hand_hh", "anm_hand_hh"},
            .play = {{.object = "anm_beardummy_hand_open",
                      .tag = "anm_hand_open",
                      .with = ComesToLight({"spr_beardummy_bonekey", "spr_beardummy_halfofamulet1"},
                                           1.5)}},
            .scene = {Uncover("bonekey", "halfofamulet1"),
                      Show("spr_captainscabin_zz_beardummy_hand_opened",
                           "spr_captainscabin_zz_beardummy_key",
                           "spr_captainscabin_zz_beardummy_half"),
                      Delete("spr_captainscabin_zz_beardummy_hand_closed")}},
        Pickup{.event = "get_bonekey", .scene = {Delete("spr_captainscabin_zz_beardummy_key")}},
        Pickup{.event = "get_halfofamulet1",
               .scene = {Delete("spr_captainscabin_zz_beardummy_half")},
               .then = HalfSays("2")},
        Use{.event = "use_crystaleye",
            .feedback = {"anm_beardummy_eye_hh", "anm_eye_hh"},
            .play = {{"anm_beardummy_eye", "anm_eye"}},
            .scene = {Uncover("hookneedle"), Show("spr_captainscabin_zz_beardummy_eye",
                                                  "spr_captainscabin_zz_beardummy_needle")}},
        Pickup{.event = "get_hookneedle",
               .scene = {Delete("spr_captainscabin_zz_beardummy_needle")}},
        PictureSays("beardummy_bear"),
        PictureSays("beardummy_bear", "beardummy_fist_open", Done("use_vikingsbracelet")),
        Says("beardummy_paw", "beardummy_fist_open"),
        Says("beardummy_paw", "beardummy_use_vikingsbracelet", Undone("use_vikingsbracelet"))}};

const Wheels wheels = {.event = "win_chest_lvl2",
                       .areas = "obj_chest_lvl2_mmg_line_",
                       .signs = "spr_chest_lvl2_mmg_line_",
                       .hint = "obj_chest_lvl2_hint",
                       .sound = "level2/sfx/aud_clk_cipher_chest",
                       .heights = {140, 82, 23, -34, -86, -141, -199},
                       .start = {1, 3, 5},
                       .right = {6, 2, 4}};

const Zone chest = {
    .word = "chest_lvl2",
    .finished_by = {"use_bonekey"},
    .frame = Frame::None,
    .from = Point{150, 440},
    .to = {512, 384},
    .close_button = Point{296, -196},
    .here = {Use{.event = "use_cipher",
                 .feedback = {"anm_chest_lvl2_hh_for_cipher"},
                 .start = {Show("anm_chest_lvl2_unlock")},
                 .play = {{"anm_chest_lvl2_using_of_cipher"}},
                 .scene = {Enable("obj_chest_lvl2_mmg"), ShowWheels(wheels),
                           Show("spr_captainscabin_zz_chest_lvl2_cipher")}},
             PictureSays("chest_lvl2_front", "chest_lvl2_use_cipher", Undone("use_cipher")),
             PictureSays("chest_lvl2_front", "chest_lvl2_frame",
                         Done("use_cipher") && Undone("win_chest_lvl2")),
             PictureSays("chest_lvl2_front", "chest_lvl2_use_bonekey", Done("win_chest_lvl2")),
             Wheel(wheels, 1), Wheel(wheels, 2), Wheel(wheels, 3),
             CutScene{.event = "win_chest_lvl2",
                      .hint = "obj_chest_lvl2_hint",
                      .sound = "level2/sfx/aud_win_cipher_chest",
                      .play = {{"anm_chest_lvl2_unlock"}},
                      .scene = {Enable("obj_chest_lvl2_use_bonekey"),
                                Delete("obj_chest_lvl2_mmg", "spr_chest_mmg_patch",
                                       "spr_captainscabin_zz_chest_lvl2_closed",
                                       "spr_captainscabin_zz_chest_lvl2_cipher")}},
             Use{.event = "use_bonekey",
                 .needs = {"win_chest_lvl2"},
                 .feedback = {"anm_chest_lvl2_hh_for_key"},
                 .play = {{"anm_chest_lvl2_using_of_key"},
                          {.object = "anm_chest_lvl2_cap_opening",
                           .sound = "level2/sfx/aud_open_chest"}},
                 .scene = {OpenGate("gho_captainscabin_inchest"),
                           Show("spr_captainscabin_ho_inchest_2",
                                "spr_captainscabin_zz_chest_lvl2_key")}}},
    .hooks = {.pre_open = {If(Done("use_cipher"), {ShowWheels(wheels)})}}};

}  // namespace

extern const Room rm_captainscabin = {
    .word = "captainscabin",
    .visit = {.then = {Objective("lvl2_task_2")}},
    .zones = {table, shelfwithtrophies, beardummy, chest},
    .here = {
        CutScene{.event = "see_captainscabin_amulet_one_lvl2",
                 .follows = {"win_mysteriouscasket"},
                 .hint = "obj_captainscabin_gates",
                 .video = "vid_captainscabin_amulet_one_lvl2"},
        // The amulet is whole and takes Anna home. Brown goes on, in our own time.
        CutScene{
            .event = "see_captainscabin_brown_intro_lvl2",
            .follows = {"see_captainscabin_amulet_one_lvl2"},
            .anywhere = {CurrentAgent(1), LockMap("frozencaveinpast_lvl2"), LockMap("shipdeck"),
                         LockMap("captainscabin"), Lose("annaticket_lvl2", "brownflashlight_lvl2"),
                         Gain("brownticket_lvl2"), Gain("stunningdevice_lvl2"),
                         Gain("mcgrayfounderphoto_lvl2"), Gain("nanoscredriver_lvl2")},
            .then = {GoTo("mg_searchlights"), CallAgent("future", {Objective("lvl2_task_3")})}},
        PictureSays("captainscabin_shields"), PictureSays("captainscabin_stores"),
        PictureSays("captainscabin_trophies"), PictureSays("captainscabin_table"),
        PictureSays("captainscabin_bear"), PictureSays("captainscabin_chest"),
        PictureSays("captainscabin_chest", "captainscabin_chest_full", Undone("win_inchest")),
        Collectible{7}, MorphItem{11}}};

}  // namespace story::level2
