// The frozen island: a path to mend, a connector that rings, and a door that a viking locked.
#include "assets/story/contacts.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

// Somebody calls until the player answers.
const Condition kRings = Done("see_frozenisland_snowstorm") && Undone("dlg_frozenisland_shade");

const Step kStartRinging = If(kRings, {Show("anm_jamesconnector"), LoopSound(kRing)});
const Step kStopRinging = If(kRings, {Hide("anm_jamesconnector"), StopSound(kRing)});

const Condition kSkullWaits = Done("see_skull_2") && Undone("dlg_frozenisland_richard_2");

// A blow would jam the locker for good.
WrongUse Forced(const std::string& item) {
  return Tried(item, "abandonedboat_use_claw", "abandonedboat_use_force_wrong");
}

const Zone abandonedboat = {
    .word = "abandonedboat",
    .frame = Frame::Under,
    .here = {Pickup{.event = "get_paddles",
                    .scene = {Delete("spr_frozenisland_zz_abandonedboat_oar_1")}},
             Use{.event = "use_claw",
                 .feedback = {"anm_abandonedboat_door_hh1", "anm_door_hh1"},
                 .play = {{"anm_abandonedboat_door_open", "anm_door_open"}},
                 .scene = {Uncover("vikingsymbolhalf2"), Enable("spr_abandonedboat_paper"),
                           Show("spr_frozenisland_zz_abandonedboat_amulet_door",
                                "spr_frozenisland_zz_abandonedboat_viking_amulet_2"),
                           Enable("obj_abandonedboat_clk_locker"),
                           // It hangs down from its hinges.
                           Set({.x = 386, .y = 542, .scale_y = 0.4},
                               "spr_frozenisland_zz_abandonedboat_box_door")}},
             Forced("oldvikingaxe"), Forced("hammer"),
             Tried("arrowhead", "abandonedboat_use_claw", "abandonedboat_use_arrowhead_wrong"),
             Pickup{.event = "get_vikingsymbolhalf2",
                    .item = "vikingsymbolhalf1",
                    .picture = "inv_vikingsymbolhalf2",
                    .scene = {Delete("spr_frozenisland_zz_abandonedboat_viking_amulet_2")}},
             Note{"spr_abandonedboat_paper"}, Says("abandonedboat_clk_bench"),
             Says("abandonedboat_clk_snow"), Says("abandonedboat_clk_locker")}};

const Zone drownedpath = {
    .word = "drownedpath",
    .finished_by = {"use_hammer"},
    .frame = Frame::Under,
    .here = {
        Pickup{.event = "get_oldvikingaxe",
               .scene = {Delete("spr_frozenisland_zz_drownedpath_axe")},
               .then = {Tutorial(12)}},
        Use{.event = "use_paddles",
            .feedback = {"anm_drownedpath_oars_hh", "anm_oars_hh"},
            .play = {{"anm_drownedpath_use_oars", "anm_use_oars"}},
            .scene = {Enable("obj_drownedpath_use_planks"),
                      Show("anm_drownedpath_stairs_hh", "spr_frozenisland_zz_drownedpath_oars"),
                      Delete("anm_drownedpath_use_oars")}},
        Use{.event = "use_planks",
            .needs = {"use_paddles"},
            .feedback = {.object = "anm_drownedpath_stairs_hh",
                         .tag = "anm_stairs_hh",
                         .stays = true},
            .play = {{"anm_drownedpath_use_stairs", "anm_use_stairs"}},
            .scene = {Enable("obj_drownedpath_use_nails"),
                      Show("anm_drownedpath_nails_hh", "spr_frozenisland_zz_drownedpath_woods"),
                      Hide("anm_drownedpath_stairs_hh"), Delete("anm_drownedpath_use_stairs")}},
        Use{.event = "use_nails",
            .needs = {"use_planks"},
            .feedback = {.object = "anm_drownedpath_nails_hh",
                         .tag = "anm_nails_hh",
                         .stays = true},
            .play = {{"anm_drownedpath_use_nails", "anm_use_nails"}},
            .scene = {Enable("obj_drownedpath_use_hammer"), Show("anm_drownedpath_hummer_hh"),
                      Delete("anm_drownedpath_use_nails")}},
        Use{.event = "use_hammer",
            .needs = {"use_nails"},
            .feedback = {"anm_drownedpath_hummer_hh", "anm_hummer_hh"},
            .start = {Delete("anm_drownedpath_nails_hh"), Show("anm_drownedpath_stairs_hh")},
            .play = {{"anm_drownedpath_hummer_hh1", "anm_hummer_hh1"}},
            .scene = {OpenGate("gzz_frozenisland_cavedoor")}}}};

const Zone snowpile = {
    .word = "snowpile",
    .finished_by = {"get_nails", "get_vikingsymbolhalf1", "get_collect2_item_1"},
    .closed_by = {"get_nails", "get_collect2_item_1"},
    .opened = "opn_zz_snowpile",
    .frame = Frame::Under,
    .here = {Click{.event = "clk_snowpile",
                   .play = {{"anm_snowpile_johnsnow_uncover", "anm_johnsnow_uncover"}},
                   .scene = {Uncover("nails"), Delete("anm_snowpile_johnsnow_uncover",
                                                      "spr_frozenisland_zz_snowpile_snow")}},
             Pickup{.event = "get_nails", .scene = {Delete("spr_frozenisland_zz_snowpile_nails")}},
             Pickup{.event = "get_vikingsymbolhalf1", .picture = "inv_vikingsymbolhalf1"},
             PuzzlePiece{.number = 1, .scene = {Delete("spr_frozenisland_zz_snowpile_puzzle")}},
             Says("snowpile_clk_shovel"), Says("snowpile_clk_hole", "", Done("get_nails"))}};

const Zone cavedoor = {
    .word = "cavedoor",
    .finished_by = {"get_vikingletter"},
    .opened = "opn_zz_cavedoor",
    .frame = Frame::Under,
    .here = {
        Pickup{
            .event = "get_arrowhead",
            .scene = {Delete("spr_cavedoor_arrow_up_side", "spr_frozenisland_zz_cavedoor_arrow")}},
        Pickup{.event = "get_claw", .scene = {Delete("spr_frozenisland_zz_cavedoor_claw")}},
        Use{.event = "use_lampad",
            .feedback = {"anm_cavedoor_viking_amulet_hh", "anm_viking_amulet_hh"},
            .start = {Show("spr_cavedoor_vikingpendant")},
            .play = {{"vid_cavedoor_ice"}},
            .scene = {Delete("vid_cavedoor_ice", "spr_frozenisland_zz_cavedoor_ice"),
                      Uncover("vikingpendant")}},
        Tried("arrowhead", "cavedoor_use_lampad", "cavedoor_use_arrowhead_wrong"),
        Says("cavedoor_clk_ice"),
        // With it goes its frost, and the hollow in the door is free.
        Pickup{.event = "get_vikingpendant",
               .scene = {Delete("spr_cavedoor_frost", "obj_cavedoor_clk_ice",
                                "spr_frozenisland_zz_cavedoor_frost")}},
        Use{.event = "use_vikingsymbolhalf1",
            .needs = {"get_vikingpendant"},
            .feedback = {"anm_cavedoor_bagdoor_hh", "anm_bagdoor_hh"},
            .play = {{"anm_cavedoor_bagdoor_open", "anm_bagdoor_open"}},
            .scene = {Uncover("vikingletter"), Show("spr_frozenisland_zz_cavedoor_doors_opened"),
                      Delete("spr_frozenisland_zz_cavedoor_doors_closed")}},
        Pickup{.event = "get_vikingletter",
               .scene = {Delete("spr_frozenisland_zz_cavedoor_viking_later_small")}}}};

}  // namespace

extern const Room rm_frozenisland = {
    .word = "frozenisland",
    // Whoever has come so far does not run away from the call.
    .visit = {.anywhere = {LockMap("ballroom")}, .then = {Objective("lvl1_task_21")}},
    .zones = {abandonedboat, drownedpath, snowpile, cavedoor},
    .here = {CutScene{.event = "see_frozenisland_snowstorm",
                      .pressed = "obj_frozenisland_see_snowstorm",
                      .remark = "str_frozenisland_before_see_snowstorm",
                      .play = {{.object = "anm_frozenisland_snowstorm_click",
                                .tag = "click",
                                .before = {Hide("anm_frozenisland_snowstorm")}}},
                      .scene = {Delete("obj_frozenisland_see_snowstorm",
                                       "anm_frozenisland_snowstorm",
                                       "anm_frozenisland_snowstorm_click"),
                                Enable("obj_frozenisland_bbt_clk_connector",
                                       "obj_frozenisland_clk_shade")},
                      .then = {If(Undone("dlg_frozenisland_shade"),
                                  {Remark("bbt_frozenisland_after_see_snowstorm")}),
                               // Whoever has called before knows her voice.
                               If(Done("dlg_frozenisland_shade"),
                                  {Remark("bbt_frozenisland_after_see_snowstorm_2")}),
                               kStartRinging}},
             SkullAppears("see_skull_2", {"get_theoneamuletphoto"}),
             Talk{.event = "dlg_frozenisland_richard_2",
                  .skull = "see_skull_2",
                  .lines = {{},
                            {.gesture = {.object = "anm_frozenisland_richard_2_arm_up",
                                         .tag = "arm_up",
                                         .instead_of = "anm_frozenisland_richard_2_arm_static_down",
                                         .leaves = "anm_frozenisland_richard_2_arm_static_up"},
                             .otherwise = Done("get_vikingsymbolhalf2")}},
                  .scene = {Enable("spr_snowpile_vikingsymbolhalf1")},
                  .then = {Do("get_vikingsymbolhalf1")}},
             // The letter may be read elsewhere; the island is left from here.
             CutScene{.event = "see_frozenisland_moving_to_the_past_1",
                      .follows = {"opn_vikingletter"},
                      .hint = "obj_frozenisland_gates",
                      .sound = "level1/sfx/aud_see_frozenisland_moving_to_the_past_vozo",
                      .voice = "level1/voc/aud_see_frozenisland_moving_to_the_past_vozo_voc",
                      .video = "vid_frozenisland_moving_to_the_past_1",
                      .anywhere = {CurrentAgent(1), LockMap("ballroom"), LockMap("frozenisland"),
                                   LockMap("frozencazeinpast"),
                                   Lose("annaticket", "brownflashlight", "theoneamuletphoto",
                                        "vikingpendant", "vikingletter"),
                                   Forget("see_frozenisland_snowstorm")},
                      .then = {GoTo("mg_waterfall"),
                               CallAgent("future", {Remark("bbt_waterfall_opn")})}},
             Says("frozenisland_bbt_clk_connector", "frozenisland_clk_connector"),
             Says("frozenisland_clk_shade"), Says("frozenisland_clk_crate"),
             PictureSays("frozenisland_liner"), Says("frozenisland_clk_post"),
             Says("frozenisland_clk_path", "", Done("use_hammer")),
             Says("frozenisland_clk_path", "frozenisland_clk_door", Undone("use_hammer")),
             Tried("oldvikingaxe", "frozenisland_clk_crate", "frozenisland_use_oldvikingaxe_wrong"),
             Says("frozenisland_clk_shovel"), Says("frozenisland_clk_pile"),
             Says("frozenisland_clk_door", "", Undone("use_hammer")), Collectible{1}, MorphItem{3}},
    .hooks = {.open = {kStartRinging, If(kSkullWaits, {SkullWaits(true)})},
              .close = {kStopRinging, If(kSkullWaits, {SkullWaits(false)})}}};

}  // namespace story::level1
