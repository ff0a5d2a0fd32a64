// What has gathered on the ledge above the greenhouse. Two of the things are broken.
#include "assets/story/places.h"

namespace story::levelext {

extern const HiddenScene ho_abovegreenhouseext = {
    .word = "abovegreenhouseext",
    .room = "castlecorridorext",
    .here = {ListSearch{.list = {{"beads"},
                                 {"bell"},
                                 Broken("engraving_all", "spr_abovegreenhouseext_engraving_1",
                                        {.name = "engraving_2",
                                         .place = "engraving_1",
                                         .sound = "levelext/sfx/aud_use_traceryext",
                                         .play = {{"anm_abovegreenhouseext_engraving"}}}),
                                 {.task = "bow", .things = {"bow_1", "bow_2", "bow_3"}},
                                 {"crane"},
                                 {"horseshoe"},
                                 {"mask"},
                                 {"palm"},
                                 {"ring"},
                                 {"padlock"},
                                 {.task = "rose",
                                  .things = {"rose_1", "rose_2", "rose_3"},
                                  .hint_again = {{"spr_abovegreenhouseext_rose_1"},
                                                 {"spr_abovegreenhouseext_rose_2",
                                                  "spr_abovegreenhouseext_rose_3"}}},
                                 Broken("dreamcatcher_all", "spr_abovegreenhouseext_dreamcatcher_1",
                                        {.name = "dreamcatcher_2",
                                         .place = "dreamcatcher_1",
                                         .sound = "levelext/sfx/aud_use_dreamcatcherext",
                                         .play = {{"anm_abovegreenhouseext_dreamcatcher"}}})},
                        .reward = "growthacceleratorext"}}};

}  // namespace story::levelext
