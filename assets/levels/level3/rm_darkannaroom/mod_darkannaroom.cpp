// Dark Vozo's cabin: her letters, her suitcase, and a panel that hides what she has built.
#include "assets/story/places.h"

namespace story::level3 {
namespace {

// ---- The wood panel

Use PanelPiece(const std::string& number) {
  return {.event = "use_woodpanelpiece" + number,
          .needs = {"get_marineamulet"},
          .feedback = {.object = "anm_woodpanel_door_hh", .tag = "anm_door_hh", .stays = true},
          .play = {{"anm_woodpanel_panel_part_" + number, "anm_panel_part_" + number}},
          .scene = {Show("spr_darkannaroom_zz_woodpanel_door_part_" + number)}};
}

const Names panel_pieces = {"use_woodpanelpiece1", "use_woodpanelpiece2", "use_woodpanelpiece3"};
const Zone woodpanel = {
    .word = "woodpanel",
    .finished_by = panel_pieces,
    .here = {
        Pickup{.event = "get_marineamulet",
               .scene = {Enable("obj_woodpanel_use_woodpanelpiece1",
                                "obj_woodpanel_use_woodpanelpiece2",
                                "obj_woodpanel_use_woodpanelpiece3"),
                         Delete("spr_darkannaroom_zz_woodpanel_sea_amulet", "obj_woodpanel_gap")}},
        Says("woodpanel_gap"), PanelPiece("1"), PanelPiece("2"), PanelPiece("3"),
        Together{.events = panel_pieces,
                 .play = {{.object = "anm_woodpanel_panel_door_open",
                           .tag = "anm_panel_part_3_door_open1",
                           .sound = "level3/sfx/aud_open_door",
                           .before = {Hide("anm_woodpanel_door_hh")}}},
                 .scene = {OpenGate("gmg_darkannaroom_defusingbomb"),
                           Delete("anm_woodpanel_panel_door_open", "anm_woodpanel_door_hh",
                                  "spr_darkannaroom_zz_woodpanel_door")},
                 .then = {GoTo("mg_defusingbomb")}}}};

// ---- The furniture

const Zone bed = {
    .word = "bed",
    .finished_by = {"use_suitcasekey"},
    .here = {Says("bed_cover"), Says("bed_pillow"),
             Use{.event = "use_flashlight_lvl3",
                 .feedback = {"anm_bed_lamp_hh"},
                 .play = {{"anm_bed_lamp"}},
                 .scene = {Uncover("trident"), Enable("spr_bed_paper"),
                           Show("anm_bed_lamp_1", "spr_darkannaroom_zz_bed_lamp"),
                           Delete("anm_bed_lamp")}},
             Tried("flashlight_lvl3", "bed_dark", "bed_hands"),
             Says("bed_dark", "bed_use_flashlight_lvl3", Undone("use_flashlight_lvl3")),
             Pickup{.event = "get_trident"}, Note{"spr_bed_paper"},
             Use{.event = "use_suitcasekey",
                 .feedback = {"anm_bed_suitcase_hh"},
                 .play = {{"anm_bed_suitcase"}},
                 .scene = {OpenGate("gho_darkannaroom_darkannabelongings"),
                           Show("spr_darkannaroom_ho")}}}};

const Zone bedsidetable = {
    .word = "bedsidetable",
    .finished_by = {"get_darkannafolder", "get_darkannabrooch", "get_collect2_item_14"},
    .here = {
        Says("bedsidetable_bag"), Says("bedsidetable_candles"),
        Pickup{.event = "get_darkannafolder",
               .scene = {Delete("spr_darkannaroom_zz_bedsidetable_bag")}},
        Use{.event = "use_phonesign22",
            .feedback = {"anm_bedsidetable_hh_for_parts"},
            .play = {{"anm_bedsidetable_using_of_parts"}},
            .scene = {Uncover("darkannabrooch"),
                      Show("spr_darkannaroom_zz_bedsidetable_dooropen")}},
        Pickup{.event = "get_darkannabrooch"}, Says("bedsidetable_diary"),
        PuzzlePiece{.number = 14, .scene = {Delete("spr_darkannaroom_zz_bedsidetable_collect2")}}}};

const Zone dressingtable = {
    .word = "dressingtable",
    .finished_by = {"get_captainsignetring", "get_phonesign22", "get_collect2_item_11"},
    .here = {
        Says("dressingtable_bottles"), Says("dressingtable_pearls"),
        // Whoever puts the letter back has read it, and sees what it lay on.
        Note{.picture = "spr_dressingtable_paper", .then = {Do("clk_dressingtable_letter")}},
        CutScene{
            .event = "clk_dressingtable_letter",
            .hint = "spr_dressingtable_paper",
            .play = {{.object = "spr_dressingtable_paper2", .keys = {{0, 0, 0}, {0.3, 0, 1}}}},
            .scene = {Delete("spr_dressingtable_paper", "spr_darkannaroom_zz_dressingtable_paper1"),
                      Uncover("captainsignetring"), Enable("spr_dressingtable_paper2"),
                      Show("spr_dressingtable_paper2",
                           "spr_darkannaroom_zz_dressingtable_paper2")}},
        Note{"spr_dressingtable_paper2"}, Says("dressingtable_drawers"),
        Pickup{.event = "get_captainsignetring",
               .scene = {Delete("spr_darkannaroom_zz_dressingtable_ring")}},
        Use{.event = "use_monogramg",
            .feedback = {"anm_dressingtable_hh_g"},
            .play = {{"anm_dressingtable_use_g"}},
            .scene = {Show("spr_darkannaroom_zz_dressingtable_g")}},
        Use{.event = "use_monograma",
            .feedback = {"anm_dressingtable_hh_a"},
            .play = {{"anm_dressingtable_use_a"}},
            .scene = {Show("spr_darkannaroom_zz_dressingtable_a")}},
        Together{
            .events = {"use_monogramg", "use_monograma"},
            .play = {{.object = "anm_dressingtable_open_box",
                      .sound = "level3/sfx/aud_open_box_AG_darckannaroom",
                      .before = {Hide("anm_dressingtable_use_g", "anm_dressingtable_use_a",
                                      "spr_dressingtable_doorclosed")}}},
            .scene = {Uncover("phonesign22"), Show("spr_darkannaroom_zz_dressingtable_capopen"),
                      Delete("spr_dressingtable_doorclosed", "anm_dressingtable_use_g",
                             "anm_dressingtable_use_a")}},
        Pickup{.event = "get_phonesign22", .picture = "inv_phonesign22"},
        PuzzlePiece{.number = 11,
                    .scene = {Delete("spr_darkannaroom_zz_dressingtable_collect2")}}}};

}  // namespace

extern const Room rm_darkannaroom = {
    .word = "darkannaroom",
    .visit = {.then = {Objective("lvl3_task_10")}},
    .zones = {woodpanel, bed, bedsidetable, dressingtable},
    .here = {CutScene{.event = "see_flashback_1",
                      .pressed = "obj_darkannaroom_see_flashback_1",
                      .video = "vid_darkannaroom_flashback_1",
                      .scene = {Delete("obj_darkannaroom_see_flashback_1")},
                      .then = {Remark("bbt_flashback_1")}},
             CutScene{.event = "see_darkannaroom_picture_down",
                      .follows = {"see_flashback_1"},
                      .sound = "level3/sfx/aud_picturefall_after_flashback",
                      .play = {{.object = "anm_darkannaroom_picture_down",
                                .tag = "anm_picture_down",
                                .before = {Hide("spr_darkannaroom_zz_woodpanel_picture_on")}}},
                      .locks = false,
                      .scene = {Show("spr_darkannaroom_zz_woodpanel_picture_off"),
                                Enable("spr_darkannaroom_zz_woodpanel_picture_off"),
                                Delete("spr_darkannaroom_zz_woodpanel_picture_on",
                                       "anm_darkannaroom_picture_down", "spr_woodpanel_photo")}},
             Says("darkannaroom_mirror"),
             Says("darkannaroom_porthole", "accomodationdeck_porthole"),
             PictureSays("darkannaroom_photo"),
             PictureSays("darkannaroom_zz_woodpanel_picture_off", "darkannaroom_photo_fell"),
             SkullAppears("see_skull_6", {"opn_darkannaroom"}),
             Talk{.event = "dlg_darkannaroom_richard_6",
                  .skull = "see_skull_6",
                  .lines = {{.gesture = {.object = "anm_darkannaroom_richard_6_arm_up",
                                         .tag = "arm_up",
                                         .instead_of = "anm_darkannaroom_richard_6_arm_static_down",
                                         .leaves = "anm_darkannaroom_richard_6_arm_static_up"}}},
                  .scene = {Uncover("monograma")},
                  .then = {Do("get_monograma")}},
             Pickup{.event = "get_monograma"}, MorphItem{23}}};

}  // namespace story::level3
