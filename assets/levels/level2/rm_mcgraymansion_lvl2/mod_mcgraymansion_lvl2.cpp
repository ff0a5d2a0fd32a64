// The family's mansion once more: the tree house still stands, behind a locked door.
#include "assets/shared/audio.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

const Zone houseintree = {
    .word = "houseintree",
    .finished_by = {"use_heirsignet"},
    .here = {Use{.event = "use_heirsignet",
                 .feedback = {"anm_houseintree_ring_hh"},
                 .play = {{"anm_houseintree_ring_use"}},
                 .scene = {OpenGate("gho_mcgraymansion_lvl2_intreehouse"),
                           Show("spr_vodezuzmansion_lvl2_zz_houseintree_open_door")}},
             Tried("familynecklace", "houseintree_use_heirsignet", "houseintree_necklace")}};

}  // namespace

// It sounds as the grounds did in the first chapter.
extern const Room rm_mcgraymansion_lvl2 = {
    .word = "mcgraymansion_lvl2",
    .visit = {.remark = ""},
    .zones = {houseintree},
    .here = {PictureSays("mcgraymansion_lvl2_house"), PictureSays("mcgraymansion_lvl2_wolf"),
             PictureSays("mcgraymansion_lvl2_porch"), PictureSays("mcgraymansion_lvl2_treehouse"),
             MorphItem{12}},
    .hooks = {
        .pre_open = {[] { common::EnvPlay({"level2/env/aud_vodezuzmansion_lvl2_env"}, 0.5); }}}};

}  // namespace story::level2
