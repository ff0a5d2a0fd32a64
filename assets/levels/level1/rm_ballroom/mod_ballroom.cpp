// The ship's ballroom, stranded on an iceberg: the skull speaks, and the way out is a rope.
#include "assets/levels/common/places.h"
#include "assets/levels/level1/says.h"

namespace story::level1 {
namespace {

const Zone stairs = {
    .word = "stairs",
    .finished_by = {"get_planks"},
    .here = {
        Pickup{.event = "get_brownflashlight",
               .scene = {Delete("spr_stairs_brownflashlight_over", "spr_ballroom_zz_stairs_totch"),
                         Uncover("jamesconnector")}},
        Pickup{.event = "get_jamesconnector",
               .picture = "inv_jamesconnector",
               .scene = {Delete("spr_ballroom_zz_stairs_fone"),
                         Enable("obj_stairs_use_chainwithanchor")},
               .then = {Remark("bbt_stairs_get_jamesconnector")}},
        Use{.event = "use_chainwithanchor",
            .needs = {"get_brownflashlight", "get_jamesconnector"},
            .feedback = {"anm_stairs_hhanchor"},
            .play = {{"anm_stairs_useanchorpart1"}},
            .scene = {Show("spr_stairs_serviceroomkey", "spr_ballroom_zz_stairs_key"),
                      Uncover("serviceroomkey"), Delete("anm_stairs_useanchorpart1")}},
        WrongUse{.item = "nailscissors",
                 .place = "obj_stairs_use_chainwithanchor",
                 .then = {Remark("bbt_stairs_use_nailscissors_wrong")}},
        Pickup{.event = "get_serviceroomkey", .scene = {Delete("spr_ballroom_zz_stairs_key")}},
        Use{.event = "use_oldvikingaxe",
            .feedback = {.object = "anm_stairs_hhax",
                         .with = {{.object = "anm_stairs_hhax_2", .tag = "hhax2"}}},
            .start = {Delete("anm_stairs_hhax_2")},
            .play = {{"anm_stairs_useaxpart1"}},
            .scene = {Show("spr_stairs_planks", "spr_ballroom_zz_stairs_log2"), Uncover("planks"),
                      Delete("anm_stairs_useaxpart1", "spr_ballroom_zz_stairs_log")}},
        WrongUse{.item = "hammer",
                 .place = "obj_stairs_use_oldvikingaxe",
                 .then = {Remark("bbt_stairs_use_hammer_wrong")}},
        Pickup{.event = "get_planks", .scene = {Delete("spr_ballroom_zz_stairs_log2")}}}};

const Zone iceberg = {
    .word = "iceberg",
    .finished_by = {"use_drapetie"},
    .here = {
        Pickup{.event = "get_fireextinguisher",
               .scene = {Enable("obj_iceberg_use_climbinghook", "obj_iceberg_warmclothes"),
                         Delete("spr_ballroom_zz_iceberg_fireextinguisher")}},
        Press{.object = "obj_iceberg_warmclothes", .then = {Remark("bbt_iceberg_warmclothes")}},
        Use{.event = "use_climbinghook",
            .needs = {"get_fireextinguisher"},
            .feedback = {"anm_iceberg_hook_use_hh", "anm_hook_use_hh"},
            .play = {{"anm_iceberg_hook_use", "anm_hook_use"}},
            .scene = {Show("anm_iceberg_verve_hh", "spr_ballroom_zz_iceberg_hook"),
                      Enable("obj_iceberg_use_drapetie"), Delete("anm_iceberg_hook_use")}},
        WrongUse{.item = "chainwithanchor",
                 .place = "obj_iceberg_use_climbinghook",
                 .then = {Remark("bbt_iceberg_use_chainwithanchor_wrong")}},
        WrongUse{.item = "hammer",
                 .place = "obj_iceberg_use_climbinghook",
                 .then = {Remark("bbt_iceberg_use_hammer_wrong")}},
        Use{.event = "use_drapetie",
            .needs = {"use_climbinghook"},
            .feedback = {"anm_iceberg_verve_hh", "anm_verve_hh"},
            .play = {{"anm_iceberg_verve_use", "anm_verve_use"}},
            .scene = {OpenGate("grm_ballroom_frozenisland"),
                      Show("spr_ballroom_zz_iceberg_rope")}}}};

// The open bag would hide it.
const Step kTakeHammer = If(Done("clk_serviceroom") && Undone("get_hammer"), {Do("get_hammer")});

const Zone serviceroom =
    {.word = "serviceroom",
     .finished_by = {"get_hammer", "get_warmclothes"},
     .here =
         {// Taking the tie opens the curtain, if the player has not done so.
          Pickup{.event = "get_drapetie",
                 .scene = {Delete("spr_ballroom_zz_serviceroom_rope"),
                           Enable("obj_serviceroom_clk_curtain")},
                 .then = {Do("clk_curtain")}},
          Click{.event = "clk_curtain",
                .play = {{.object = "anm_serviceroom_curtain1",
                          .with = {{"anm_serviceroom_curtain"}}}},
                .scene = {Delete("anm_serviceroom_curtain", "anm_serviceroom_curtain1",
                                 "spr_ballroom_zz_serviceroom_curtain1",
                                 "spr_ballroom_zz_serviceroom_curtain2"),
                          Enable("obj_serviceroom_use_serviceroomkey")}},
          Use{.event = "use_serviceroomkey",
              .needs = {"get_drapetie"},
              .feedback = {"anm_serviceroom_hh_door"},
              .play = {{"anm_serviceroom_open_door"}},
              .scene = {Uncover("hammer"), Enable("obj_serviceroom_clk_serviceroom"),
                        Show("spr_ballroom_zz_serviceroom_open_door"),
                        Delete("spr_serviceroom_door", "spr_ballroom_zz_serviceroom_close_door")}},
          Pickup{.event = "get_hammer"},
          Click{.event = "clk_serviceroom",
                .play = {{"anm_serviceroom_open_bag"}},
                .scene = {Enable("obj_serviceroom_ho"),
                          Show("spr_ballroom_zz_serviceroom_open_ho")},
                .then = {kTakeHammer, Tutorial(43)}},
          OrderedSearch{
              .event = "win_serviceroom",
              .starts_after = {"clk_serviceroom"},
              .targets = {"beads", "cameo", "clock", "month", "ribbon", "sun", "warmclothesplus"},
              .reward = "get_warmclothes",
              .scene = {Delete("spr_serviceroom_ho", "grd_serviceroom_ho_over")}},
          Pickup{.event = "get_warmclothes", .from = "spr_serviceroom_win"}},
     .hooks = {.open = {kTakeHammer,
                        If(Done("clk_serviceroom") && Undone("win_serviceroom"), {Tutorial(43)})}}};

const Zone servedtable = {
    .word = "servedtable",
    .finished_by = {"get_lampad"},
    .frame = Frame::Under,
    .to = {512, 440},
    .here = {
        Use{.event = "use_fireextinguisher",
            .feedback = {.sound = ""},
            .start = {Delete("vid_servedtable_fire")},
            .play = {{"vid_servedtable_extinguisher"}},
            .scene = {Uncover("chainwithanchor"), Enable("obj_servedtable_use_arrowhead"),
                      Delete("vid_servedtable_extinguisher", "vid_ballroom_zz_servedtable_fire")}},
        Pickup{.event = "get_chainwithanchor",
               .scene = {Delete("spr_ballroom_zz_servedtable_chainwithanchor")}},
        Use{.event = "use_arrowhead",
            .needs = {"use_fireextinguisher"},
            .play = {{"vid_servedtable_arrow"}},
            .scene = {Uncover("lampad"), Delete("vid_servedtable_arrow")}},
        Pickup{.event = "get_lampad",
               .picture = "inv_lampad",
               .scene = {Delete("spr_ballroom_zz_servedtable_lampad")}},
        Press{.object = "obj_servedtable_clk_cover",
              .feedback = {.object = "anm_servedtable_cover",
                           .remark = "bbt_servedtable_clk_cover"}}}};

}  // namespace

extern const Room rm_ballroom = {
    .word = "ballroom",
    .visit = {.anywhere = {LockMap("qvoffice")}},
    .zones = {stairs, iceberg, serviceroom, servedtable},
    .here = {SkullAppears("see_skull_1", {"opn_ballroom"}, {Tutorial(42)}),
             Talk{.event = "dlg_ballroom_richard_1",
                  .skull = "see_skull_1",
                  .lines = {{},
                            {},
                            {.gesture = {.object = "anm_ballroom_richard_1_arm_up",
                                         .tag = "arm_up",
                                         .instead_of = "anm_ballroom_richard_1_arm_static_down",
                                         .leaves = "anm_ballroom_richard_1_arm_static_up"}}},
                  .scene = {Enable("spr_ballroom_annabag"), Delete("obj_ballroom_clk_bag")},
                  .then = {Do("get_annabag"), Remark("bbt_servedtable_after_dlg_richard_1"),
                           Objective("lvl1_task_2")}},
             Pickup{.event = "get_annabag", .then = {Tutorial(10)}},
             CutScene{.event = "see_ballroom_message_dark_vozo",
                      .follows = {"get_annaticket", "get_nailscissors"},
                      .hint = "obj_ballroom_gates",
                      .play = {{"anm_ballroom_message", "DoAnim"}},
                      .anywhere = {Set({.res = "assets/levels/level1/inv_annaticket_1"},
                                       "inv_annaticket")},
                      .scene = {Delete("anm_ballroom_message")},
                      .then = {Remark("bbt_servedtable_after_see_message_dark_vozo")}},
             CutScene{.event = "see_ballroom_dressing_up_vozo",
                      .follows = {"get_climbinghook"},
                      .sound = "level1/sfx/aud_ballroom_dressing_up_vozo",
                      .voice = "",
                      .video = "vid_ballroom_dressing_up_vozo",
                      .scene = {Delete("obj_iceberg_warmclothes")},
                      .then = {Remark("bbt_servedtable_after_see_dressing_up_vozo")}},
             Says("obj_ballroom_clk_stairs"), Says("obj_ballroom_clk_closet"),
             Says("obj_ballroom_clk_table"), Says("obj_ballroom_clk_mirror"),
             Says("obj_ballroom_clk_painting"), Says("obj_ballroom_clk_palm"),
             Says("obj_ballroom_clk_chandelier"), Says("obj_ballroom_clk_door"),
             Says("obj_ballroom_clk_bag"), Collectible{2}, MorphItem{2}},
    .hooks = {
        .open = {If(Done("get_annabag"), {Tutorial(10)}),
                 If(Done("see_skull_1") && Undone("dlg_ballroom_richard_1"), {Tutorial(42)})}}};

}  // namespace story::level1
