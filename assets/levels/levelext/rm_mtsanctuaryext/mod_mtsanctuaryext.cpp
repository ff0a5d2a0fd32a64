// The sanctuary of the past. Its four corners each ask for things from elsewhere, and the wall with
// the writings opens last.
#include "assets/shared/audio.h"
#include "assets/shared/lock.h"
#include "assets/story/director.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

// Magister and archivist seal the tomb together. `sign` is the letter on the stamp.
Use Seal(const std::string& owner, const std::string& sign) {
  const std::string animation = "anm_emptytombext_stamp_" + sign;
  return {.event = "use_" + owner + "sealext",
          .feedback = {animation + "_hh", "stamp_" + sign + "_hh"},
          .play = {{animation + "_use", "stamp_" + sign + "_use"}},
          .scene = {Show("spr_mtsanctuaryext_zz_emptytombext_seal_" + sign)}};
}

const Zone emptytomb = {
    .word = "emptytombext",
    .finished_by = {"get_book3ext", "get_goldenkeyext", "get_scrollext"},
    .here = {
        Says("emptytombext_flowers"),
        Pickup{.event = "get_scrollext",
               .scene = {Delete("spr_mtsanctuaryext_zz_emptytombext_scroll")}},
        Says("emptytombext_candles"), Seal("magister", "m"), Seal("archivists", "a"),
        Together{
            .events = {"use_magistersealext", "use_archivistssealext"},
            .play = {{.object = "anm_emptytombext_gate",
                      .tag = "gate",
                      .sound = "levelext/sfx/aud_open_stone",
                      .before = {Hide("anm_emptytombext_door_static",
                                      "anm_emptytombext_stamp_a_use",
                                      "anm_emptytombext_stamp_m_use")}}},
            .scene = {Enable("obj_emptytombext_use_experimentalconductorext"),
                      Show("anm_emptytombext_wire_hh", "spr_mtsanctuaryext_zz_emptytombext_wires"),
                      Delete("anm_emptytombext_stamp_a_use", "anm_emptytombext_stamp_m_use",
                             "anm_emptytombext_door_static", "anm_emptytombext_gate")}},
        Use{.event = "use_experimentalconductorext",
            .needs = {"use_magistersealext", "use_archivistssealext"},
            .feedback = {"anm_emptytombext_wire_hh", "wire_hh"},
            .play = {{"anm_emptytombext_wire_use", "wire_use"}},
            .scene = {Enable("obj_emptytombext_use_matchesext_2"),
                      Show("anm_emptytombext_match_hh", "spr_mtsanctuaryext_zz_emptytombext_coil"),
                      Delete("anm_emptytombext_wire_use")}},
        Use{.event = "use_matchesext_2",
            .item = "matchesext",
            .needs = {"use_experimentalconductorext"},
            .feedback = {.object = "anm_emptytombext_match_hh",
                         .tag = "match_hh",
                         .sound = "levelext/sfx/aud_hh_use_matches2ext"},
            .sound = "levelext/sfx/aud_use_matchesext_mtsanctuaryext",
            .play = {{"anm_emptytombext_match_use", "match_use"}},
            .scene = {Uncover("book3ext", "goldenkeyext"),
                      Show("spr_mtsanctuaryext_zz_emptytombext_open",
                           "spr_mtsanctuaryext_zz_emptytombext_book",
                           "spr_mtsanctuaryext_zz_emptytombext_key")}},
        Pickup{.event = "get_book3ext",
               .item = "book1ext",
               .picture = "inv_book3ext",
               .scene = {Delete("spr_mtsanctuaryext_zz_emptytombext_book")}},
        Pickup{.event = "get_goldenkeyext",
               .scene = {Delete("spr_mtsanctuaryext_zz_emptytombext_key")}}}};

const Zone tree = {
    .word = "treeext",
    .finished_by = {"get_treebloodext", "get_shovelext", "get_collect2_item_18"},
    .here = {Says("treeext_candles_1", "emptytombext_candles"),
             Says("treeext_candles_2", "emptytombext_candles"), Says("treeext_cuts"),
             Pickup{.event = "get_shovelext",
                    .scene = {Delete("spr_treeext_shovel_patch",
                                     "spr_mtsanctuaryext_zz_treeext_shovel")}},
             Use{.event = "use_cupext",
                 .play = {{"anm_treeext_goblet_use", "goblet_use"}},
                 .scene = {Enable("obj_treeext_use_ritualdaggerext"),
                           Show("spr_mtsanctuaryext_zz_treeext_cup")}},
             Use{.event = "use_ritualdaggerext",
                 .needs = {"use_cupext"},
                 .feedback = {.sound = ""},
                 .play = {{"anm_treeext_knife_use", "knife_use"},
                          {.object = "anm_treeext_tree_blood",
                           .tag = "tree_blood",
                           .sound = "levelext/sfx/aud_open_water",
                           .before = {Hide("anm_treeext_knife_use", "anm_treeext_goblet_use")}}},
                 .anywhere = {If(Done("use_ritualdaggerext_2"), {Lose("ritualdaggerext")})},
                 .keeps_item = true,
                 .scene = {Uncover("treebloodext"), Show("spr_mtsanctuaryext_zz_treeext_blood"),
                           Delete("anm_treeext_knife_use", "anm_treeext_goblet_use",
                                  "anm_treeext_tree_blood", "spr_mtsanctuaryext_zz_treeext_cup")},
                 .then = {Do("get_treebloodext")}},
             // Glass will not do, though it cuts.
             WrongUse{.item = "mirrorshardext",
                      .place = "obj_treeext_use_ritualdaggerext",
                      .then = {[](Director& director) {
                        common::PlayAudio(
                            "sfx", "levelext/sfx/aud_use_ritualdaggerext_mtsanctuaryext_wrong");
                        director.Play(
                            {{"anm_treeext_shard_use", "shard_use"}}, common::Locked([&director] {
                              director.Run({Hide("anm_treeext_shard_use"),
                                            Remark("bbt_treeext_use_mirrorshardext_wrong")});
                            }));
                      }}},
             Pickup{.event = "get_treebloodext"},
             PuzzlePiece{.number = 18, .scene = {Delete("spr_mtsanctuaryext_collect2_2")}}}};

const Zone knight = {
    .word = "knightmortalremainsext",
    .finished_by = {"get_intricatehiltext", "get_mtknightsignetext", "get_collect2_item_19"},
    .here = {
        Says("knightmortalremainsext_candles", "emptytombext_candles"),
        Says("knightmortalremainsext_body"),
        Says("knightmortalremainsext_body", "knightmortalremainsext_off_duty",
             Done("get_intricatehiltext")),
        Use{.event = "use_waxext",
            .feedback = {"anm_knightmortalremainsext_xx_ring", "xx_ring"},
            .play = {{"anm_knightmortalremainsext_ring", "ring"}},
            .scene = {Uncover("mtknightsignetext"),
                      Delete("spr_mtsanctuaryext_zz_knightmortalremainsext_fist"),
                      Show("spr_mtsanctuaryext_zz_knightmortalremainsext_hand",
                           "spr_mtsanctuaryext_ring_2")}},
        Pickup{.event = "get_mtknightsignetext", .scene = {Delete("spr_mtsanctuaryext_ring_2")}},
        Use{.event = "use_fileext",
            .feedback = {"anm_knightmortalremainsext_xx_fesa", "xx_fesa"},
            .play = {{"anm_knightmortalremainsext_fesa", "fesa"}},
            .scene = {Uncover("intricatehiltext")}},
        Tried("mechanicalpincersext", "knightmortalremainsext_use_fileext",
              "knightmortalremainsext_pincers"),
        Pickup{.event = "get_intricatehiltext", .scene = {Delete("spr_mtsanctuaryext_fesa_2")}},
        PuzzlePiece{.number = 19, .scene = {Delete("spr_mtsanctuaryext_collect2_1")}}}};

const Zone wall = {
    .word = "wallwithwritingsext",
    .finished_by = {"get_emptyritualcupext", "get_daggerhandleext"},
    .here = {Says("wallwithwritingsext_candles", "emptytombext_candles"),
             Says("wallwithwritingsext_letters"), Says("wallwithwritingsext_picture"),
             Pickup{.event = "get_daggerhandleext",
                    .scene = {Delete("spr_mtsanctuaryext_handle_zz_wall")}},
             Use{.event = "use_treebloodext",
                 .feedback = {"anm_wallwithwritingsext_hh_water", "hh_water"},
                 .play = {{"vid_wallwithwritingsext_goblet"},
                          {.object = "anm_wallwithwritingsext_symbols",
                           .tag = "symbols",
                           .sound = "levelext/sfx/aud_open_rune"}},
                 .scene = {Uncover("emptyritualcupext"), Delete("obj_wallwithwritingsext_letters",
                                                                "vid_wallwithwritingsext_goblet",
                                                                "anm_wallwithwritingsext_symbols")},
                 .then = {Do("get_emptyritualcupext")}},
             Pickup{.event = "get_emptyritualcupext"}}};

}  // namespace

extern const Room rm_mtsanctuaryext = {
    .word = "mtsanctuaryext",
    .visit = {.remark = ""},
    .zones = {emptytomb, tree, knight, wall},
    .here = {
        SaysAfter(emptytomb.finished_by, "mtsanctuaryext_done_emptytomb", "done"),
        SaysAfter(knight.finished_by, "mtsanctuaryext_done_knight", "done"),
        SaysAfter(tree.finished_by, "mtsanctuaryext_done_tree", "done"),
        SkullAppears("see_skull_8", {"opn_mtsanctuaryext"}),
        Talk{.event = "dlg_mtsanctuaryext_richardext_2",
             .skull = "see_skull_8",
             .lines = {{.gesture = {.object = "anm_mtsanctuaryext_richardext_2_arm_up",
                                    .tag = "arm_up",
                                    .instead_of = "anm_mtsanctuaryext_richardext_2_arm_static_down",
                                    .leaves = "anm_mtsanctuaryext_richardext_2_arm_static_up"}}},
             .scene = {Show("spr_mtsanctuaryext_cupext"), Uncover("cupext"),
                       Delete("obj_mtsanctuaryext_clk_richardext_2")},
             .then = {Do("get_cupext"), Remark("bbt_mtsanctuaryext_dlg_richardext_2")}},
        Pickup{.event = "get_cupext"},
        CutScene{
            .event = "see_mtsanctuaryext_manifestation",
            .follows = {"get_emptyritualcupext"},
            .sound = "levelext/sfx/aud_see_mtsanctuaryext_manifestation",
            .scene = {OpenGate("gho_mtsanctuaryext_writingsext"), Show("obj_mtsanctuaryext_ho")},
            .then = {Remark("bbt_mtsanctuaryext_see_manifestation")}},
        Says("mtsanctuaryext_banner"), Says("mtsanctuaryext_wall"), MorphItem{4}}};

}  // namespace story::levelext
