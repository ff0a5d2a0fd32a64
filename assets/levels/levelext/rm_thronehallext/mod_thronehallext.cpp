// The throne hall of the past, with ways on to the library and to the lake below.
#include "assets/shared/common.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

const Zone mirror = {
    .word = "threepiecemirrorext",
    .finished_by = {"get_bookamuletext", "get_matchesext", "get_paintingminiatureext",
                    "get_mirrorshardext", "get_mechanicalpincersext", "get_paint3ext"},
    .here = {Says("threepiecemirrorext_frame"), Says("threepiecemirrorext_beads"),
             Pickup{.event = "get_matchesext",
                    .scene = {Delete("spr_thronehallext_matches_zz_threepiecemirrorext")}},
             Pickup{.event = "get_paintingminiatureext",
                    .scene = {Delete("spr_thronehallext_picture_zz_threepiecemirrorext")}},
             Use{.event = "use_handkerchiefext",
                 .feedback = {"anm_threepiecemirrorext_hh_mirror", "hh_mirror"},
                 .play = {{"anm_threepiecemirrorext_get_mirror", "get_mirror"}},
                 .scene = {Uncover("mirrorshardext"),
                           Delete("anm_threepiecemirrorext_get_mirror",
                                  "spr_thronehallext_shard_zz_threepiecemirrorext")},
                 .then = {Do("get_mirrorshardext")}},
             Pickup{.event = "get_mirrorshardext"},
             Use{.event = "use_badgerknobext",
                 .feedback = {"anm_threepiecemirrorext_hh_door", "hh_door"},
                 .play = {{"anm_threepiecemirrorext_open_door", "open_door"}},
                 .scene = {Uncover("mechanicalpincersext", "paint3ext"),
                           Show("spr_thronehallext_pincers_zz_threepiecemirrorext",
                                "spr_thronehallext_paint_zz_threepiecemirrorext"),
                           Delete("spr_thronehallext_door_zz_threepiecemirrorext")}},
             Pickup{.event = "get_mechanicalpincersext",
                    .scene = {Delete("spr_thronehallext_pincers_zz_threepiecemirrorext")}},
             Pickup{.event = "get_paint3ext",
                    .item = "paint1ext",
                    .picture = "inv_paint3ext",
                    .scene = {Delete("spr_thronehallext_paint_zz_threepiecemirrorext")}},
             Use{.event = "use_toadknobext",
                 .feedback = {"anm_threepiecemirrorext_hh_door_frog", "hh_door_frog"},
                 .play = {{"anm_threepiecemirrorext_open_door_frog", "open_door_frog"}},
                 .scene = {Uncover("bookamuletext"),
                           Show("spr_thronehallext_amulet_zz_threepiecemirrorext"),
                           Delete("spr_thronehallext_door2_zz_threepiecemirrorext")}},
             Pickup{.event = "get_bookamuletext",
                    .scene = {Delete("spr_thronehallext_amulet_zz_threepiecemirrorext")}},
             Note{"spr_threepiecemirrorext_paper"}, Note{"spr_threepiecemirrorext_paper2"}}};

// The note shows a mark for each sign that was found. The fourth and the fifth share one.
const Step kMarkNote = [] {
  const Value states = common::progress_entry("win_throneext").value("states", Value::object());
  bool one_of_the_pair = false;
  for (const std::string found : states.value("object", Value::array())) {
    const char number = found.back();
    const bool pair = number == '4' || number == '5';
    if (!pair)
      scene::Set("spr_throneext_note_" + std::string(1, number), {.alpha = 1});
    else if (!std::exchange(one_of_the_pair, true))
      scene::Set("spr_throneext_note_ho_2", {.alpha = 0});
    else
      scene::Set("spr_throneext_note_4", {.alpha = 1});
  }
};

// The paint lies in the same close-up as the search, and who overlooked it must be able to return.
const Zone throne = {
    .word = "throneext",
    .finished_by = {"get_battleaxext", "get_paint1ext"},
    .here = {Says("throneext_seat"),
             Pickup{.event = "get_leadersnoteext",
                    .scene = {Delete("spr_thronehallext_zz_throne_paper")},
                    .then = {Remark("bbt_get_leadersnoteext")}},
             Pickup{.event = "get_paint1ext",
                    .picture = "inv_paint1ext",
                    .scene = {Delete("spr_thronehallext_zz_throne_painttube")}},
             Use{.event = "use_hallhintext",
                 .feedback = {.object = "anm_throneext_hh_ho", .tag = "hh_ho", .stays = true},
                 .play = {{"anm_throneext_note", "note"}},
                 .scene = {Show("spr_throneext_note_ho", "spr_thronehallext_zz_throne_note"),
                           Delete("anm_throneext_note")}},
             Use{.event = "use_fleurdelis1ext",
                 .feedback = {"anm_throneext_hh_lis", "hh_lis"},
                 .play = {{"anm_throneext_lis", "lis"}},
                 .scene = {Show("spr_thronehallext_zz_throne_lilies")}},
             Together{.events = {"use_hallhintext", "use_fleurdelis1ext"},
                      .scene = {Enable("obj_throneext_ho", "spr_throneext_ho_object_7"),
                                Delete("obj_throneext_signs_left", "obj_throneext_signs_right")}},
             Says("throneext_signs_left", "throneext_signs"),
             Says("throneext_signs_right", "throneext_signs"),
             PictureSays("throneext_battleaxeext_cover", "throneext_axe"),
             OrderedSearch{.event = "win_throneext",
                           .starts_after = {"use_hallhintext", "use_fleurdelis1ext"},
                           .targets = {"object"},
                           .of_each = 7,
                           .drawn = {kMarkNote},
                           .win = {{.object = "anm_throneext_lis_indentation",
                                    .tag = "lis_indentation",
                                    .sound = "levelext/sfx/aud_win_ho_zz_thronehallext",
                                    .before = {Hide("anm_throneext_hh_ho", "anm_throneext_lis")}}},
                           .reward = "get_battleaxext",
                           .reward_sound = "aud_win_ho",
                           .scene = {kMarkNote,
                                     Delete("obj_throneext_ho", "spr_throneext_ho_object_7",
                                            "spr_throneext_battleaxeext_cover", "anm_throneext_lis",
                                            "spr_thronehallext_zz_throne_miniho",
                                            "spr_thronehallext_zz_throne_halberd",
                                            "spr_thronehallext_zz_throne_halberdcover")}},
             Pickup{.event = "get_battleaxext",
                    .from = "spr_throneext_win",
                    .scene = {Delete("spr_throneext_battleaxext")}}}};

const Zone painting = {
    .word = "paintingext",
    .finished_by = {"use_miniatureandpaintsext", "use_improvisedbrushext"},
    .here = {Says("paintingext_canvases"),
             Pickup{.event = "get_handkerchiefext",
                    .scene = {Delete("spr_thronehallext_zz_paintingext_handkerchief")}},
             Use{.event = "use_miniatureandpaintsext",
                 .needs = {"get_handkerchiefext"},
                 .feedback = {.object = "anm_paintingext_anm_door_hh",
                              .tag = "anm_door_hh",
                              .stays = true},
                 .play = {{"anm_paintingext_anm_paints_use", "anm_paints_use"}},
                 .scene = {Show("spr_thronehallext_zz_paintingext_paint")}},
             SaysAfter({"use_miniatureandpaintsext"}, "paintingext_easel"),
             Tried("improvisedbrushext", "paintingext_easel", "paintingext_brush_on_easel"),
             Use{.event = "use_improvisedbrushext",
                 .needs = {"get_handkerchiefext"},
                 .feedback = {.object = "anm_paintingext_anm_door_hh",
                              .tag = "anm_door_hh",
                              .stays = true},
                 .play = {{"anm_paintingext_anm_brush_use", "anm_brush_use"}},
                 .scene = {Show("spr_thronehallext_zz_paintingext_brash")}},
             Together{.events = {"use_miniatureandpaintsext", "use_improvisedbrushext"},
                      .scene = {OpenGate("gmg_thronehallext_paintingext")},
                      .then = {GoTo("mg_paintingext")}}}};

Use Amulet(const std::string& animal) {
  const std::string animation = "anm_oldarchivedoorext_" + animal;
  return {.event = "use_" + animal + "amuletext",
          .feedback = {animation + "_hh", animal + "_hh"},
          .play = {{animation + "_use", animal + "_use"}},
          .scene = {Show("spr_thronehallext_zz_oldarchivedoorext_" + animal)}};
}

const Zone oldarchivedoor = {
    .word = "oldarchivedoorext",
    .finished_by = {"use_owlamuletext", "use_snakeamuletext", "use_treeamuletext"},
    .here = {Says("oldarchivedoorext_leaf"), Says("oldarchivedoorext_books"),
             Says("oldarchivedoorext_open_book", "oldarchivedoorext_books"), Amulet("owl"),
             Amulet("snake"), Amulet("tree"),
             Together{.events = {"use_owlamuletext", "use_snakeamuletext", "use_treeamuletext"},
                      .play = {{.object = "anm_oldarchivedoorext_door_open",
                                .tag = "door_open",
                                .sound = "levelext/sfx/aud_open_door_zz_oldarchivedoorext",
                                .before = {Hide("anm_oldarchivedoorext_door",
                                                "anm_oldarchivedoorext_snake_use",
                                                "anm_oldarchivedoorext_tree_use",
                                                "anm_oldarchivedoorext_owl_use")}}},
                      .scene = {OpenGate("grm_thronehallext_oldarchivesext"),
                                Show("spr_thronehallext_zz_oldarchivedoorext_open_door"),
                                Delete("obj_thronehallext_zz_oldarchivedoorext_close")}}}};

}  // namespace

extern const Room rm_thronehallext = {
    .word = "thronehallext",
    .zones = {mirror, throne, painting, oldarchivedoor},
    .here = {
        SaysAfter(mirror.finished_by, "thronehallext_done_mirror"),
        SaysAfter(throne.finished_by, "thronehallext_done_throne", "done"),
        SaysAfter({"get_winduphandleext", "get_firestoneext"}, "thronehallext_done_painting",
                  "done"),
        Says("thronehallext_windows_1", "thronehallext_windows"),
        Says("thronehallext_windows_2", "thronehallext_windows"),
        Says("thronehallext_grating", "thronehallext_use_battleaxext"),
        Use{.event = "use_cageext",
            .feedback = {"anm_thronehallext_az_hh_cell", "az_hh_cell"},
            .play = {{"anm_thronehallext_az_use_cell", "az_use_cell"}},
            .scene = {Enable("obj_thronehallext_use_battleaxext"),
                      Show("anm_thronehallext_az_hh_halberd"),
                      Delete("anm_thronehallext_az_use_cell")}},
        SaysAfter({"use_cageext"}, "thronehallext_crow"),
        Tried("battleaxext", "thronehallext_use_cageext", "thronehallext_axe_and_crow"),
        Tried("mirrorshardext", "thronehallext_use_battleaxext", "thronehallext_shard_on_rope"),
        Use{.event = "use_battleaxext",
            .needs = {"use_cageext"},
            .feedback = {"anm_thronehallext_az_hh_halberd", "az_hh_halberd"},
            .play = {{"anm_thronehallext_az_use_halberd", "az_use_halberd"}},
            .scene = {OpenGate("grm_thronehallext_undergroundlakeext"),
                      Delete("obj_thronehallext_grating")}},
        Together{.events = {"win_paintingext"},
                 .scene = {Show("spr_thronehallext_zz_paintingext_cap_open"),
                           Delete("spr_thronehallext_zz_paintingext_brash")}},
        Together{.events = {"get_winduphandleext"},
                 .scene = {Delete("spr_thronehallext_zz_paintingext_handle")}},
        Together{.events = {"get_firestoneext"},
                 .scene = {Delete("spr_thronehallext_zz_paintingext_fire")}},
        Together{.events = {"get_winduphandleext", "get_firestoneext"},
                 .scene = {Delete("gmg_thronehallext_paintingext")}},
        MorphItem{28}}};

}  // namespace story::levelext
