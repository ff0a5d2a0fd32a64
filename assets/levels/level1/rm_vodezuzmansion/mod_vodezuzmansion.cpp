// The grounds of the mansion: a drone keeps watch, Brown's connector rings, and the only way in is
// the balcony. What the study holds opens the rest.
#include "assets/levels/level1/rm_vodezuzmansion/treehouse.h"

namespace story::level1 {
namespace {

const Zone balcony = {
    .word = "balcony",
    .finished_by = {"get_mouldingpiece23"},
    .here = {Click{.event = "clk_balcony",
                   .remark = "bbt_balcony_clk_balcony",
                   .start = {Delete("anm_balcony_static")},
                   .play = {{"anm_balcony_goes"}},
                   .scene = {Delete("anm_balcony_goes")}},
             Use{.event = "use_mirror",
                 .needs = {"clk_balcony"},
                 .feedback = {.object = "anm_balcony_lazer_hh",
                              .instead_of = {"anm_balcony_lazer"}},
                 .start = {Delete("anm_balcony_lazer")},
                 .play = {{"anm_balcony_use_mirror"}, {"anm_balcony_use_mirror2", "use_mirror3"}},
                 .scene = {Uncover("mouldingpiece23"), Enable("anm_balcony_use_mirror2"),
                           Show("anm_balcony_lazer_static2", "spr_vodezuzmansion_zz_balcony_open"),
                           Delete("anm_balcony_use_mirror")}},
             Tried("mirror", "balcony_use_mirror", "balcony_use_mirror_wrong"),
             Pickup{.event = "get_mouldingpiece23",
                    .item = "mouldingpiece44",
                    .picture = "inv_mouldingpiece23",
                    .scene = {OpenGate("grm_vodezuzmansion_mcgraystudy")}}},
    // Whoever has taken her call knows that she is not Anna.
    .hooks = {.open = {If(Done("dlg_vodezuzmansion_shade") && Undone("clk_balcony"),
                          {Remark("bbt_balcony_opn")})}}};

const Zone quay = {
    .word = "quay",
    .finished_by = {"get_weigh", "get_mouldingpiece14", "get_collect2_item_2"},
    .frame = Frame::Under,
    .to = {512, 440},
    .here = {
        Use{.event = "use_ancientmcgrayknife",
            .feedback = {"anm_quay_hh_knife"},
            .start = {Show("spr_quay_ropeladder")},
            .play = {{"anm_quay_use_knife"}},
            .scene = {Uncover("ropeladder"), Enable("anm_quay_use_knife")}},
        Pickup{.event = "get_ropeladder", .scene = {Delete("spr_vodezuzmansion_zz_quay_ladder1")}},
        Pickup{.event = "get_mouldingpiece14",
               .item = "mouldingpiece44",
               .picture = "inv_mouldingpiece14",
               .scene = {Delete("spr_vodezuzmansion_zz_quay_mouldingpiece14")}},
        Use{.event = "use_wolfpaw",
            .feedback = {"anm_quay_hh_wolf"},
            .play = {{"anm_quay_wolf"}},
            .scene = {Uncover("weigh"),
                      Show("anm_quay_wolf_2", "spr_vodezuzmansion_zz_quay_weigh",
                           "spr_vodezuzmansion_zz_quay_wolf"),
                      Delete("anm_quay_wolf")}},
        Pickup{.event = "get_weigh", .scene = {Delete("spr_vodezuzmansion_zz_quay_weigh")}},
        PuzzlePiece{2}}};

const Zone cemeterygate = {
    .word = "cemeterygate",
    .finished_by = {"use_cemeterygatechip"},
    .here = {Use{.event = "use_mcgraycane",
                 .feedback = {"anm_cemeterygate_hh_bag"},
                 .start = {Delete("anm_cemeterygate_bag")},
                 .play = {{"anm_cemeterygate_use_cane"}},
                 .scene = {Uncover("mirror", "droneremote"),
                           Set({.input = true, .alpha = 1}, "anm_cemeterygate_frame"),
                           Show("anm_cemeterygate_tree"), Delete("anm_cemeterygate_use_cane")}},
             Pickup{.event = "get_mirror"}, Pickup{.event = "get_droneremote"},
             // The frame that held them falls.
             Together{.events = {"get_mirror", "get_droneremote"},
                      .play = {{.object = "anm_cemeterygate_frame",
                                .property = anim::Y,
                                .keys = {{0, 0, 0}, {0.3, 3, 350}}}},
                      .scene = {Delete("anm_cemeterygate_frame")}},
             Pickup{.event = "get_roboknightglove",
                    .scene = {Delete("spr_vodezuzmansion_zz_gate_hand")}},
             Pickup{.event = "get_droneblade12",
                    .item = "droneblade22",
                    .picture = "inv_droneblade12",
                    .scene = {Delete("spr_vodezuzmansion_zz_gate_blade")}},
             Use{.event = "use_nanoscrewdriver",
                 .feedback = {"vid_cemeterygate_bolt_hh"},
                 .play = {{"vid_cemeterygate_screwdriver"}},
                 .keeps_item = true,
                 .scene = {Delete("vid_cemeterygate_screwdriver")}},
             Tried("ancientmcgrayknife", "cemeterygate_use_nanoscrewdriver",
                   "stairs_use_ancientmcgrayknife_wrong"),
             Says("cemeterygate_clk_gate"),
             Tried("nanoscrewdriverhandle", "cemeterygate_use_nanoscrewdriver",
                   "cemeterygate_use_nanoscrewdriverhandle_wrong"),
             Use{.event = "use_cemeterygatechip",
                 .needs = {"use_nanoscrewdriver"},
                 .feedback = {.object = "anm_cemeterygate_hh_chip",
                              .instead_of = {"anm_cemeterygate_light"},
                              .with = {{"anm_cemeterygate_hh_door"}}},
                 .play = {{"anm_cemeterygate_use_chip"},
                          {.object = "anm_cemeterygate_screen_on",
                           .sound = "level1/sfx/aud_open_switch"}},
                 .scene = {OpenGate("gmg_vodezuzmansion_breakingsecurity")},
                 .then = {GoTo("mg_breakingsecurity")}}}};

// Too dark to see anything in it, until there is a lamp.
const Zone rockingchair = {
    .word = "rockingchair",
    .finished_by = {"get_picture2", "get_knightfigurine"},
    .here = {
        Use{.event = "use_neonlight",
            .play = {{.object = "anm_rockingchair_uselamppart2",
                      .with = {{"anm_rockingchair_uselamppart1"},
                               {"anm_rockingchair_uselamppart"},
                               {"anm_rockingchair_patch"},
                               {.object = "anm_rockingchair_shedow",
                                .keys = {{0, 0, 1}, {1.25, 0, 0}}}}}},
            .scene = {Uncover("brokendrone", "mcgraycane"),
                      Enable("obj_rockingchair_use_ducktape", "obj_rockingchair_use_ancientlatch"),
                      Show("anm_rockingchair_uselamppart3",
                           "obj_vodezuzmansion_zz_rockingchair_light",
                           "anm_vodezuzmansion_2pl_light"),
                      Delete("anm_rockingchair_uselamppart2", "anm_rockingchair_shedow",
                             "anm_rockingchair_patch", "anm_vodezuzmansion_2pl",
                             "obj_vodezuzmansion_zz_rockingchair_dark")}},
        Pickup{.event = "get_brokendrone",
               .scene = {Delete("spr_vodezuzmansion_zz_rockingchair_brokendroneplus_light")}},
        Pickup{.event = "get_mcgraycane",
               .scene = {Delete("spr_vodezuzmansion_zz_rockingchair_mcgraycane_light")}},
        Use{.event = "use_ducktape",
            .needs = {"use_neonlight"},
            .feedback = {"anm_rockingchair_hhtape"},
            .start = {Show("spr_rockingchair_fingerprint")},
            .play = {{.object = "anm_rockingchair_usetapepart2",
                      .with = {{"anm_rockingchair_usetapepart1"}}}},
            .scene = {Uncover("fingerprint"), Delete("anm_rockingchair_usetapepart2")}},
        Pickup{.event = "get_fingerprint"},
        Use{.event = "use_ancientlatch",
            .needs = {"use_neonlight"},
            .feedback = {"anm_rockingchair_hhframe"},
            .play = {{"anm_rockingchair_useframe"}},
            .scene = {Uncover("picture2", "knightfigurine"),
                      Show("spr_vodezuzmansion_zz_rockingchair_frame")}},
        Pickup{.event = "get_picture2"}, Pickup{.event = "get_knightfigurine"}}};

// Scenes show parts of the grounds from nearer by, and always end where they began.
Shot MoveView(const anim::Keys& place, const anim::Keys& scale) {
  const std::string view = "rm_vodezuzmansion";
  return {.object = view,
          .property = anim::Place,
          .keys = place,
          .with = {{.object = view, .property = anim::Scale, .keys = scale}}};
}

const CutScene drone_fly = {
    .event = "see_vodezuzmansion_drone_fly",
    .pressed = "obj_vodezuzmansion_clk_drone_fly",
    .play = {{"anm_vodezuzmansion_drone_edit"},
             MoveView({{0, 0, 0, 0}, {0.5, 3, 70, -308}, {1.5, 3, 70, -308}, {2, 3, 0, 0}},
                      {{0, 0, 1}, {0.5, 3, 1.4}, {1.5, 3, 1.4}, {2, 3, 1}})},
    .scene = {Show("anm_vodezuzmansion_drone_static"),
              Delete("obj_vodezuzmansion_clk_drone_fly", "anm_vodezuzmansion_drone_edit")},
    .then = {Objective("lvl1_task_4"), Remark("bbt_vodezuzmansion_after_see_drone_fly")}};

// Whoever stood there calls on Brown's connector. It rings nowhere else.
const Condition kBrownRings =
    Done("see_vodezuzmansion_drone_and_silhouette") && Undone("clk_brownconnector_on");
const Step kStartBrownsRing = If(kBrownRings, {Show("anm_brownconnector")});
const Step kStopBrownsRing = If(kBrownRings, {Hide("anm_brownconnector")});

const CutScene drone_and_silhouette = {
    .event = "see_vodezuzmansion_drone_and_silhouette",
    .follows = {"use_stone"},
    .play = {{.object = "anm_vodezuzmansion_drone_stone_1",
              .before = {Hide("anm_vodezuzmansion_drone_static")},
              .with = {{"anm_vodezuzmansion_drone_stone_2"}}},
             MoveView({{0, 0, 0, 0}, {0.3, 0, -357, 0}}, {{0, 0, 1}, {0.3, 0, 1.3}}),
             {.before = {Hide("anm_vodezuzmansion_drone_stone_1",
                              "anm_vodezuzmansion_drone_stone_2")},
              .with = {{"anm_vodezuzmansion_silhouette"}}},
             MoveView({{0, 0, -357, 0}, {3, 0, -357, 0}, {3.3, 0, 0, 0}},
                      {{0, 0, 1.3}, {3, 0, 1.3}, {3.3, 0, 1}})},
    .scene = {If(Done("get_connector"), {Enable("obj_vodezuzmansion_gates")}),
              Delete("anm_vodezuzmansion_silhouette", "anm_vodezuzmansion_drone_static")},
    .then = {Remark("bbt_vodezuzmansion_after_see_drone_and_silhouette"), Objective("lvl1_task_4"),
             kStartBrownsRing}};

const CutScene message = {
    .event = "see_vodezuzmansion_message_dark_vozo_2",
    .follows = {"get_connector", "get_brownticket"},
    .hint = "obj_vodezuzmansion_gates",
    .sound = "level1/sfx/aud_see_vodezuzmansion_message_dark_vozo",
    .play = {{"anm_vodezuzmansion_dark_vozo_2", "DoAnim"}},
    .anywhere = {Icon("assets/levels/level1/inv_deploy/inv_brownconnector/inv/inv_brownticket_1",
                      "brownticket")},
    .scene = {Delete("obj_vodezuzmansion_anim_dark_vozo_2")},
    .then = {Remark("bbt_vodezuzmansion_after_see_message_dark_vozo_2")}};

}  // namespace

extern const Room rm_vodezuzmansion = {
    .word = "vodezuzmansion",
    .visit = {.anywhere = {Gain("brownconnector"), SkullWaits(false)}},
    .zones = {balcony, quay, cemeterygate, TreeHouse(), rockingchair},
    .here = {drone_fly, Pickup{.event = "get_stone"},
             Use{.event = "use_stone",
                 .feedback = {.object = "anm_vodezuzmansion_drone_hh",
                              .instead_of = {"anm_vodezuzmansion_drone_static"}},
                 .scene = {If(Undone("get_connector"), {Enable("obj_vodezuzmansion_call")})}},
             drone_and_silhouette, message,
             Use{.event = "use_drone",
                 .needs = {"see_vodezuzmansion_drone_and_silhouette"},
                 .play = {{"vid_vodezuzmansion_use_drone"}},
                 .scene = {OpenGate("gzz_vodezuzmansion_balcony"),
                           Show("anm_vodezuzmansion_stairs"),
                           Delete("vid_vodezuzmansion_use_drone")}},
             CutScene{.event = "see_vodezuzmansion_security",
                      .follows = {"win_breakingsecurity"},
                      .video = "vid_vodezuzmansion_security",
                      .anywhere = {CurrentAgent(2), LockMap("mcgraystudy"),
                                   LockMap("mcgraysecretroom")},
                      .scene = {Enable("spr_vodezuzmansion_change_player"),
                                Disable("obj_vodezuzmansion_gates")},
                      .then = {GoTo("rm_mtcastletower")}},
             // The story goes on with James by itself; he can also be asked for.
             CutScene{.event = "see_game_for_james",
                      .hint = "obj_portrait_james",
                      .anywhere = {PortraitGlows(false), CurrentAgent(2)},
                      .then = {GoTo("rm_mtcastletower")}},
             Says("vodezuzmansion_use_drone", "vodezuzmansion_guarded",
                  Undone("see_vodezuzmansion_drone_and_silhouette")),
             Says("vodezuzmansion_clk_walled_door"), Says("vodezuzmansion_clk_porch"),
             Says("vodezuzmansion_clk_lake"), Says("vodezuzmansion_clk_jetty"),
             Says("vodezuzmansion_clk_window_1"), Says("vodezuzmansion_clk_window_2"),
             Collectible{3}, MorphItem{5}},
    .hooks = {.open = {kStartBrownsRing}, .pre_close = {kStopBrownsRing}}};

}  // namespace story::level1
