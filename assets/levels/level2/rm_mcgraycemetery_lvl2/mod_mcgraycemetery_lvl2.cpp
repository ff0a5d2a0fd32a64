// The family's cemetery, in our own time: from here the ways lead to the mansion, into the
// founder's tomb, and through the old tree to those who lay here before the McGrays.
#include "assets/levels/level2/rm_mcgraycemetery_lvl2/ancient_tree.h"

namespace story::level2 {
namespace {

const Zone angelstatue = {
    .word = "angelstatue",
    .finished_by = {"get_greenland", "get_chestofdrawersamules22", "get_familynecklace"},
    .here = {Use{.event = "use_artificialflowers",
                 .feedback = {"anm_angelstatue_flowers_hh"},
                 .play = {{"anm_angelstatue_flowers_use"}},
                 .scene = {Uncover("greenland", "chestofdrawersamules22"),
                           Show("spr_mcgraycemetery_lvl2_zz_angelstatue_flowers"),
                           Delete("spr_mcgraycemetery_lvl2_zz_angelstatue_patch_before")}},
             Pickup{.event = "get_greenland",
                    .scene = {Delete("spr_mcgraycemetery_lvl2_zz_angelstatue_greenland")}},
             Pickup{.event = "get_chestofdrawersamules22",
                    .picture = "inv_chestofdrawersamules22",
                    .scene = {Delete("spr_mcgraycemetery_lvl2_zz_angelstatue_wolf")}},
             Says("angelstatue_figure"),
             Says("angelstatue_plinth", "", Undone("use_artificialflowers")),
             Pickup{.event = "get_familynecklace",
                    .scene = {Delete("spr_mcgraycemetery_lvl2_zz_angelstatue_amulet")}}}};

const Zone tomb = {
    .word = "tomb",
    .finished_by = {"use_tombchestkey"},
    .here = {Pickup{.event = "get_angelfigurine",
                    .scene = {Delete("spr_mcgraycemetery_lvl2_zz_tomb_angel")}},
             Pickup{.event = "get_paletteknife",
                    .scene = {Delete("spr_mcgraycemetery_lvl2_zz_tomb_knife")}},
             Use{.event = "use_stunningdevice_lvl2",
                 .needs = {"get_angelfigurine"},
                 .feedback = {"anm_tomb_shocker_hh"},
                 .play = {{"anm_tomb_shocker_use"}},
                 .scene = {Show("spr_tomb_brokenstunningdevice"), Uncover("brokenstunningdevice"),
                           Enable("obj_tomb_use_eternallifesymbol", "obj_tomb_guard"),
                           Delete("anm_tomb_shocker_use", "obj_tomb_watched",
                                  "spr_mcgraycemetery_lvl2_zz_tomb_addrays")},
                 .then = {Do("get_brokenstunningdevice")}},
             Press{.object = "obj_tomb_use_stunningdevice_lvl2",
                   .when = Done("get_angelfigurine"),
                   .feedback = {.object = "anm_tomb_shocker_hh", .remark = "bbt_tomb_guard_alone"}},
             Says("tomb_guard"), Tried("nanoscredriver_lvl2", "tomb_guard", "tomb_guard_screws"),
             Pickup{.event = "get_brokenstunningdevice"}, Says("tomb_watched"),
             Says("tomb_keyhole"),
             Use{.event = "use_eternallifesymbol",
                 .needs = {"use_stunningdevice_lvl2"},
                 .feedback = {"anm_tomb_ankh_hh"},
                 .play = {{"anm_tomb_ankh_use"}},
                 .scene = {Enable("obj_tomb_use_tombchestkey"),
                           Show("anm_tomb_key_hh", "spr_mcgraycemetery_lvl2_zz_tomb_anch"),
                           Delete("anm_tomb_ankh_use")}},
             Use{.event = "use_tombchestkey",
                 .needs = {"use_eternallifesymbol"},
                 .feedback = {"anm_tomb_key_hh"},
                 .play = {{"anm_tomb_key_use"}},
                 .scene = {OpenGate("grm_mcgraycemetery_lvl2_mcgraytombchest"),
                           Show("spr_mcgraycemetery_lvl2_zz_tomb_dooropen"),
                           Delete("spr_mcgraycemetery_lvl2_zz_tomb_anch")}},
             // Too early they hear what stands in their way.
             Tried("eternallifesymbol", "tomb_use_eternallifesymbol", "tomb_watched"),
             Tried("tombchestkey", "tomb_use_tombchestkey", "tomb_keyhole")}};

const Zone clockmonument = {
    .word = "clockmonument",
    .finished_by = {"get_timesymbol", "get_reparativestone"},
    .frame = Frame::Under,
    .here = {
        Says("clockmonument_doors"),
        Says("clockmonument_doors", "clockmonument_doors_open",
             Done("use_owlwings", "use_silverswindingupkey")),
        Says("clockmonument_box"),
        Says("clockmonument_box", "clockmonument_box_open", Done("use_memorialtablet")),
        Says("clockmonument_tablet"),
        Pickup{.event = "get_artificialflowers",
               .scene = {Delete("spr_mcgraycemetery_lvl2_zz_clockmonument_flowers")}},
        Use{.event = "use_memorialtablet",
            .feedback = {"anm_clockmonument_hhplate"},
            .play = {{"anm_clockmonument_useplate"}},
            .scene = {Uncover("switch", "ancientlatch_lvl2"),
                      Show("spr_mcgraycemetery_lvl2_zz_clockmonument_plate",
                           "spr_mcgraycemetery_lvl2_zz_clockmonument_clock2"),
                      Delete("spr_mcgraycemetery_lvl2_zz_clockmonument_clock1")}},
        Pickup{.event = "get_switch",
               .scene = {Delete("spr_mcgraycemetery_lvl2_zz_clockmonument_tumbler")}},
        Pickup{.event = "get_ancientlatch_lvl2",
               .scene = {Delete("spr_mcgraycemetery_lvl2_zz_clockmonument_oldkey")}},
        Use{.event = "use_owlwings",
            .feedback = {"anm_clockmonument_hhwing"},
            .play = {{"anm_clockmonument_usewing"}},
            .scene = {Show("spr_mcgraycemetery_lvl2_zz_clockmonument_wings")}},
        Use{.event = "use_silverswindingupkey",
            .feedback = {"anm_clockmonument_hhkey"},
            .play = {{"anm_clockmonument_usekey1"}},
            .scene = {Show("spr_mcgraycemetery_lvl2_zz_clockmonumentkey")}},
        Tried("tombchestkey", "clockmonument_use_silverswindingupkey", "clockmonument_door_key"),
        // An owl with wings and a key wound up: the monument opens.
        Together{
            .events = {"use_owlwings", "use_silverswindingupkey"},
            .play = {{.object = "anm_clockmonument_usekey",
                      .sound = "level2/sfx/aud_open_plate_clockmonument",
                      .before = {Hide("anm_clockmonument_usewing", "anm_clockmonument_usekey1")}}},
            .scene = {Uncover("timesymbol", "reparativestone"),
                      Delete("anm_clockmonument_usewing", "anm_clockmonument_usekey1",
                             "spr_mcgraycemetery_lvl2_zz_clockmonument_door")}},
        Pickup{.event = "get_timesymbol",
               .scene = {Delete("spr_mcgraycemetery_lvl2_zz_clockmonument_symbol")}},
        Pickup{.event = "get_reparativestone",
               .scene = {Delete("spr_mcgraycemetery_lvl2_zz_clockmonument_crystal")}}}};

}  // namespace

extern const Room rm_mcgraycemetery_lvl2 = {
    .word = "mcgraycemetery_lvl2",
    .visit = {.remark = "bbt_mcgraycemetery_opn", .then = {Objective("lvl2_task_4")}},
    .zones = {angelstatue, tomb, AncientTree(), clockmonument},
    .here = {PictureSays("mcgraycemetery_lvl2_graves"), PictureSays("mcgraycemetery_lvl2_guards"),
             PictureSays("mcgraycemetery_lvl2_tree"), PictureSays("mcgraycemetery_lvl2_angel"),
             PictureSays("mcgraycemetery_lvl2_vault"), PictureSays("mcgraycemetery_lvl2_clock"),
             MorphItem{15}}};

}  // namespace story::level2
