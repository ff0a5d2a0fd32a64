// The hidden room behind the study: a chest of drawers, and a family tree with something to hide.
#include "assets/story/places.h"

namespace story::level1 {
namespace {

const Zone chestofdrawers = {
    .word = "chestofdrawers",
    .here = {Pickup{.event = "get_mouldingpiece44",
                    .picture = "inv_mouldingpiece44",
                    .scene = {Delete("spr_mcgraysecretroom_zz_chestofdrawers_ornament")}},
             Use{.event = "use_chestofdrawerskey",
                 .feedback = {"anm_chestofdrawers_hhkey"},
                 .play = {{"anm_chestofdrawers_usekey"}},
                 .scene = {Uncover("nanoscrewdriverhandle", "stunningdevice"),
                           Show("spr_mcgraysecretroom_zz_chestofdrawers_dooropen"),
                           Delete("spr_mcgraysecretroom_zz_chestofdrawers_doorclosed")}},
             Pickup{.event = "get_nanoscrewdriverhandle",
                    .scene = {Delete("spr_mcgraysecretroom_zz_chestofdrawers_screwdriver")}},
             Pickup{.event = "get_stunningdevice",
                    .scene = {Delete("spr_mcgraysecretroom_zz_chestofdrawers_taser")}},
             Says("chestofdrawers_clk_drawers"),
             Says("chestofdrawers_clk_drawers", "chestofdrawers_clk_opened",
                  Done("use_chestofdrawerskey")),
             // What belongs here and on the statue is found in another time.
             Press{.object = "obj_chestofdrawers_use_chestofdrawersamules22",
                   .feedback = {.object = "anm_chestofdrawers_hhamulet",
                                .remark = "bbt_chestofdrawers_lvl2_use_chestofdrawersamules22"}}}};

const Zone familytree = {
    .word = "familytree",
    .finished_by = {"get_mcgrayfounderphoto", "get_heircameo"},
    .here = {
        Use{.event = "use_mouldingpiece44",
            .feedback = {"anm_familytree_hh_mouldingpiece"},
            .play = {{"anm_familytree_use_mouldingpiece"}},
            .scene = {Enable("obj_familytree_use_connector"),
                      Show("obj_mcgraysecretroom_zz_familytree")}},
        Use{.event = "use_connector",
            .needs = {"use_mouldingpiece44"},
            .feedback = {"anm_familytree_hh_brownconnector"},
            .play = {{"anm_familytree_use_brownconnector"}},
            .scene = {Show("spr_mcgraysecretroom_zz_familytree_plug", "spr_chestofdrawers_cable",
                           "spr_familytree_mcgrayfounderphoto"),
                      Uncover("mcgrayfounderphoto", "heircameo"),
                      Delete("anm_familytree_use_brownconnector", "obj_familytree_clk_founder")},
            .then = {Do("get_mcgrayfounderphoto"), Do("clk_heircameo")}},
        Pickup{.event = "get_mcgrayfounderphoto", .then = {Objective("lvl1_task_7")}},
        Click{.event = "clk_heircameo",
              .pressed = "obj_mcgraysecretroom_clk_heircameo",
              .hint = "spr_familytree_heircameo",
              .play = {{"anm_familytree_heircameo_path"}},
              .scene = {Uncover("heircameo")}},
        Pickup{.event = "get_heircameo", .scene = {Delete("anm_familytree_heircameo_path")}},
        Says("familytree_clk_ancestors"), Says("familytree_clk_founder"),
        // A quick hand takes the cameo while it still slides out; or the game was closed then.
        Press{.object = "spr_familytree_heircameo",
              .when = Undone("clk_heircameo"),
              .then = {Mark("clk_heircameo"), Do("get_heircameo")}}}};

const Zone statueonhorse_lvl1 = {
    .word = "statueonhorse_lvl1",
    .here = {Press{.object = "obj_statueonhorse_lvl1_use_harnessingsdecoration",
                   .feedback = {.object = "anm_statueonhorse_lvl1_horsehh",
                                .remark = "bbt_statueonhorse_use_harnessingsdecoration"}},
             Press{.object = "obj_statueonhorse_lvl1_use_familynecklace",
                   .feedback = {.object = "anm_statueonhorse_lvl1_knighthh",
                                .remark = "bbt_statueonhorse_use_familynecklace"}}}};

}  // namespace

extern const Room rm_mcgraysecretroom = {
    .word = "mcgraysecretroom",
    .visit = {.then = {Objective("lvl1_task_6")}},
    .zones = {chestofdrawers, familytree, statueonhorse_lvl1},
    .here = {Says("mcgraysecretroom_clk_tree"), Says("mcgraysecretroom_clk_banner"),
             Says("mcgraysecretroom_clk_books"), MorphItem{7}}};

}  // namespace story::level1
