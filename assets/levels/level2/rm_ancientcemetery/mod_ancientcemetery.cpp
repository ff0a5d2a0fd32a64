// The burial ground behind the old tree. What rises from its pond ends the chapter.
#include "assets/shared/common.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

const Zone pond = {
    .word = "pond",
    .finished_by = {"clk_artifact"},
    .here = {Pickup{.event = "get_witchstaff",
                    .scene = {Delete("spr_ancientcemetery_zz_pond_witchstaff")}},
             Use{.event = "use_witchwater",
                 .feedback = {"anm_pond_water_hh", "anm_water_hh"},
                 .start = {Delete("vid_pond_darkwater")},
                 .play = {{"vid_pond_witchwater"}},
                 .scene = {Enable("obj_pond_clk_artifact"),
                           Set({.active = true, .visible = true, .playing = true},
                               "vid_pond_cleanwater"),
                           Delete("vid_pond_witchwater", "spr_ancientcemetery_zz_pond_dark")}},
             Click{.event = "clk_artifact",
                   .sound = "",
                   .scene = {Delete("spr_ancientcemetery_zz_pond_artifact")}}}};

const Zone brokentombstone = {
    .word = "brokentombstone",
    .finished_by = {"get_symboloflife", "get_collect2_item_9"},
    .frame = Frame::Under,
    .to = {512, 420},
    .here = {Pickup{.event = "get_totempiece",
                    .scene = {Delete("spr_ancientcemetery_zz_brokentombstone_totempiece")}},
             Use{.event = "use_reparativestaff",
                 .feedback = {"anm_brokentombstone_anm_stone_hh", "anm_stone_hh"},
                 .play = {{"anm_brokentombstone_anm_stone_fixe", "anm_stone_fixe"}},
                 .scene = {Uncover("symboloflife"),
                           Show("spr_ancientcemetery_zz_brokentombstone_stonepart"),
                           Delete("spr_ancientcemetery_zz_brokentombstone_stonepart_on")}},
             Pickup{.event = "get_symboloflife",
                    .scene = {Delete("spr_ancientcemetery_zz_brokentombstone_symboloflife")}},
             PuzzlePiece{9}}};

const Zone totem = {
    .word = "totem",
    .finished_by = {"use_timesymbol", "use_symboloflife"},
    .here = {Says("totem_faces"),
             Use{.event = "use_totempiece",
                 .feedback = {"anm_totem_door_1_hh"},
                 .play = {{"anm_totem_door_1_open"}},
                 .scene = {Uncover("silverswindingupkey"), Enable("spr_totem_paper"),
                           Show("spr_ancientcemetery_zz_totem_simvol_1",
                                "spr_ancientcemetery_zz_totem_thing_4",
                                "spr_ancientcemetery_zz_totem_key")}},
             Pickup{.event = "get_silverswindingupkey",
                    .scene = {Delete("spr_ancientcemetery_zz_totem_key")}},
             Note{"spr_totem_paper"},
             Use{.event = "use_timesymbol",
                 .feedback = {.object = "anm_totem_door_hh", .stays = true},
                 .play = {{"anm_totem_door_1"}},
                 .scene = {Show("spr_ancientcemetery_zz_totem_simvol_3")}},
             Use{.event = "use_symboloflife",
                 .feedback = {.object = "anm_totem_door_hh", .stays = true},
                 .play = {{"anm_totem_door_2"}},
                 .scene = {Show("spr_ancientcemetery_zz_totem_simvol_2")}},
             Together{.events = {"use_timesymbol", "use_symboloflife"},
                      .play = {{.object = "anm_totem_door",
                                .sound = "level2/sfx/aud_open_plate_totem",
                                .before = {Hide("anm_totem_door_hh")}}},
                      .scene = {OpenGate("gho_ancientcemetery_intotem"),
                                Delete("anm_totem_door_hh", "spr_ancientcemetery_zz_totem_door_2",
                                       "spr_ancientcemetery_zz_totem_simvol_2",
                                       "spr_ancientcemetery_zz_totem_simvol_3")}}}};

}  // namespace

extern const Room rm_ancientcemetery = {
    .word = "ancientcemetery",
    .visit = {.then = {Objective("lvl2_task_6")}},
    .zones = {pond, brokentombstone, totem},
    .here = {PictureSays("ancientcemetery_stones"), PictureSays("ancientcemetery_mended"),
             PictureSays("ancientcemetery_old_one"),
             CutScene{.event = "see_outro_2",
                      .follows = {"clk_artifact"},
                      .sound = "level2/sfx/aud_outro_lvl2",
                      .voice = "level2/voc/aud_outro_lvl2_voc",
                      .video = "vid_ancientcemetery_outro_2",
                      .then = {[] { common::NextChapter("level3"); }}},
             MorphItem{17}},
    // A game that was closed during the outro goes on with it as the room appears.
    .hooks = {
        .pre_open = {If(Done("clk_artifact") && Undone("see_outro_2"), {Do("see_outro_2")})}}};

}  // namespace story::level2
