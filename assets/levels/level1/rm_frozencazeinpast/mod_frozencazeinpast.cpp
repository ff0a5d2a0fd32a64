// A cave in the past. The story goes by another way; what is here waits for whoever comes.
#include "assets/story/places.h"

namespace story::level1 {

extern const Room rm_frozencazeinpast = {
    .word = "frozencazeinpast",
    .visit = {.anywhere = {PortraitGlows(true)}},
    .here = {CutScene{.event = "see_game_for_agent",
                      .hint = "obj_portrait_agent",
                      .anywhere = {PortraitGlows(false), CurrentAgent(1)},
                      .then = {HideSkull(), Do("see_frozencazeinpast_brown_in_boat")}},
             CutScene{.event = "see_frozencazeinpast_brown_in_boat",
                      .hint = "obj_frozencazeinpast_clk_brown_in_boat",
                      .video = "vid_frozencazeinpast_brown_in_boat",
                      .anywhere = {LockMap("ballroom"), LockMap("frozenisland"),
                                   LockMap("frozencazeinpast"),
                                   Lose("annaticket", "brownflashlight", "theoneamuletphoto",
                                        "vikingpendant", "vikingletter")},
                      .then = {GoTo("mg_waterfall"), CallAgent("now")}}},
    .hooks = {.open = {If(Done("opn_frozencazeinpast") && Undone("see_game_for_agent"),
                          {Tutorial(41)})}}};

}  // namespace story::level1
