// The family's hidden room once more: a drawer that wants a badge, and the statue that
// misses two ornaments.
#include "assets/levels/level2/lids.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

const Zone chestofdrawers_lvl2 = {
    .word = "chestofdrawers_lvl2",
    .finished_by = {"get_heirsignet", "get_laserswbase", "get_collect2_item_8"},
    .here = {
        Use{.event = "use_chestofdrawersamules22",
            .feedback = {.object = "anm_chestofdrawers_lvl2_hhamulet",
                         .sound = "level1/sfx/aud_hh_use_chestofdrawersamules22"},
            .play = {{.object = "anm_chestofdrawers_lvl2_useamulet",
                      .with = ComesToLight({"spr_chestofdrawers_lvl2_heirsignet",
                                            "spr_chestofdrawers_lvl2_laserswbase"})}},
            .scene = {Uncover("heirsignet", "laserswbase"),
                      Show("spr_mcgraysecretroom_lvl2_zz_chestofdrawers_drawer_open")}},
        Pickup{.event = "get_heirsignet",
               .scene = {Delete("spr_mcgraysecretroom_lvl2_zz_chestofdrawers_ring")}},
        Pickup{.event = "get_laserswbase",
               .scene = {Delete("spr_mcgraysecretroom_lvl2_zz_chestofdrawers_electric_drill")}},
        Says("chestofdrawers_lvl2_cupboard"), PuzzlePiece{8}}};

const Zone statueonhorse = {
    .word = "statueonhorse",
    .finished_by = {"get_lasercrystal", "get_panelpicturepiece23"},
    .here = {PictureSays("statueonhorse_rider"),
             Use{.event = "use_familynecklace",
                 .feedback = {.object = "anm_statueonhorse_knighthh",
                              .sound = "level1/sfx/aud_hh_use_familynecklace"},
                 .play = {{.object = "anm_statueonhorse_knightuse",
                           .with = ComesToLight({"spr_statueonhorse_eternallifesymbol"})}},
                 .scene = {Uncover("eternallifesymbol"),
                           Show("spr_mcgraysecretroom_lvl2_zz_statueonhorse_doors_open"),
                           Delete("spr_mcgraysecretroom_lvl2_zz_statueonhorse_doors_closed")}},
             Pickup{.event = "get_eternallifesymbol",
                    .scene = {Delete("spr_mcgraysecretroom_lvl2_zz_statueonhorse_anch")}},
             Use{.event = "use_harnessingsdecoration",
                 .feedback = {.object = "anm_statueonhorse_horsehh",
                              .sound = "level1/sfx/aud_hh_use_harnessingsdecoration"},
                 .play = {{.object = "anm_statueonhorse_horseuse",
                           .with = ComesToLight({"anm_statueonhorse_objects_lf",
                                                 "spr_statueonhorse_lasercrystal",
                                                 "spr_statueonhorse_panelpicturepiece23"})}},
                 .scene = {Uncover("lasercrystal", "panelpicturepiece23"),
                           Show("anm_statueonhorse_objects_lf", "anm_statueonhorse_horself",
                                "spr_mcgraysecretroom_lvl2_zz_statueonhorse_doors_mouthopen",
                                "spr_mcgraysecretroom_lvl2_zz_statueonhorse_horsedecor"),
                           Delete("anm_statueonhorse_horseuse",
                                  "spr_mcgraysecretroom_lvl2_zz_statueonhorse_doors_mouthclosed")}},
             Pickup{.event = "get_lasercrystal",
                    .scene = {Delete("spr_mcgraysecretroom_lvl2_zz_statueonhorse_gem")}},
             Pickup{.event = "get_panelpicturepiece23",
                    .item = "panelpicturepiece33",
                    .picture = "inv_panelpicturepiece23",
                    .scene = {Delete("spr_mcgraysecretroom_lvl2_zz_statueonhorse_panno")}}}};

}  // namespace

extern const Room rm_mcgraysecretroom_lvl2 = {
    .word = "mcgraysecretroom_lvl2",
    .visit = {.remark = ""},
    .zones = {chestofdrawers_lvl2, statueonhorse},
    .here = {PictureSays("mcgraysecretroom_lvl2_tree"), PictureSays("mcgraysecretroom_lvl2_chest"),
             PictureSays("mcgraysecretroom_lvl2_cabinet"),
             PictureSays("mcgraysecretroom_lvl2_statue"), MorphItem{14}}};

}  // namespace story::level2
