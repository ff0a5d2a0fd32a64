// The toys in the tree house. Pictures in the panel show what to look for, five at a time.
#include "assets/shared/audio.h"
#include "assets/story/picture_strip.h"
#include "assets/story/places.h"

namespace story::level2 {

extern const HiddenScene ho_intreehouse = {
    .word = "intreehouse",
    .room = "mcgraymansion_lvl2",
    .here = {ListSearch{.list = {{"bear"},
                                 {"bird"},
                                 {"cloud"},
                                 {"horse"},
                                 {"lolipop"},
                                 {"mask"},
                                 {"racket"},
                                 {"shell"},
                                 {"shiep"},
                                 {"sphere"},
                                 {"zebra"},
                                 {"tombchestkey"}},
                        .extra = New<PictureStrip>,
                        .panel = "obj_intreehouse_taskpanel",
                        .reward = "tombchestkey"}},
    .hooks = {
        .pre_open = {[] { common::EnvPlay({"level2/env/aud_vodezuzmansion_lvl2_env"}, 0.5); }},
        .open = {Remark("bbt_intreehouse_opn")},
        .pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::level2
