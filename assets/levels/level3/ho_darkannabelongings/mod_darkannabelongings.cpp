// The suitcase of Dark Vozo. What is wanted lies in pictures in the panel.
#include "assets/shared/audio.h"
#include "assets/story/picture_strip.h"
#include "assets/story/places.h"

namespace story::level3 {

extern const HiddenScene ho_darkannabelongings = {
    .word = "darkannabelongings",
    .room = "darkannaroom",
    .here = {Note{"spr_darkannabelongings_newspaper"}, Note{"spr_darkannabelongings_book"},
             ListSearch{.list = {{"subjects_1"},
                                 {"subjects_2"},
                                 {"subjects_3"},
                                 {"subjects_4"},
                                 {"subjects_5"},
                                 {"subjects_6"},
                                 {"subjects_7"},
                                 {"subjects_8"},
                                 {"subjects_9"},
                                 {"subjects_10"},
                                 {"subjects_11"},
                                 {"subjects_12"}},
                        .extra = New<PictureStrip>,
                        .panel = "obj_darkannabelongings_taskpanel",
                        .reward = "woodpanelpiece2",
                        .then = {Objective("lvl3_task_11")}}},
    .hooks = {.pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::level3
