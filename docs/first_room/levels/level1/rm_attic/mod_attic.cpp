// The attic: the crank beside the chest opens the window.
#include "assets/story/places.h"

namespace story::level1 {
namespace {

const Zone chest = {
    .word = "chest", .finished_by = {"get_crank"}, .here = {Pickup{.event = "get_crank"}}};

}  // namespace

extern const Room rm_attic = {.word = "attic",
                              .zones = {chest},
                              .here = {Use{.event = "use_crank", .play = {{"anm_attic_window"}}}}};

}  // namespace story::level1
