// The order's secret, in the castle tower: half of what is wanted lies there in pieces.
#include "assets/story/places.h"

namespace story::level1 {
namespace {

// One piece of several, of which each leaves a picture of its own.
LoosePart Piece(const std::string& name, const std::string& placed, const std::string& task,
                const std::string& sound) {
  return {.name = name,
          .sound = "level1/sfx/aud_use_" + sound,
          .placed = "spr_ordersecret_" + placed,
          .task = task};
}

}  // namespace

extern const HiddenScene ho_ordersecret = {
    .word = "ordersecret",
    .room = "mtcastletower",
    .here = {Note{"spr_ordersecret_scroll"},
             ListSearch{.list = {{"clew"},
                                 {"face"},
                                 {"garlic"},
                                 {"palm"},
                                 {"green_bottle"},
                                 {"tube"},
                                 {.task = "hand_all",
                                  .unfinished = {"spr_ordersecret_hand_broken"},
                                  .parts = {Piece("hand_part_3", "hand_part_1_3", "hand_all_3",
                                                  "sceletonfiingers_ordersecret3"),
                                            Piece("hand_part_2", "hand_part_1_2", "hand_all_2",
                                                  "sceletonfiingers_ordersecret2"),
                                            Piece("hand_part_1", "hand_part_1_1", "hand_all_1",
                                                  "sceletonfiingers_ordersecret1")}},
                                 Broken("horseshoe_all", "spr_ordersecret_horseshoe",
                                        {.name = "horseshoe_2",
                                         .sound = "level1/sfx/aud_use_horseshoe_ordersecret"}),
                                 Broken("mirror_all", "spr_ordersecret_mirror",
                                        {.name = "mirror_part",
                                         .sound = "level1/sfx/aud_use_mirror_ordersecret"}),
                                 Broken("mushrooms_all", "spr_ordersecret_mushrooms",
                                        {.name = "mushroom",
                                         .sound = "level1/sfx/aud_use_mushroom_ordersecret"}),
                                 Broken("paw_all", "spr_ordersecret_paw",
                                        {.name = "paw_part",
                                         .sound = "level1/sfx/aud_use_pawfinger_ordersecret"}),
                                 {.task = "thread_all",
                                  .unfinished = {"spr_ordersecret_thread"},
                                  .parts = {Piece("needle_1", "needle_1_1", "thread_all_1",
                                                  "needle_ordersecret1"),
                                            Piece("needle_2", "needle_1_2", "thread_all_2",
                                                  "needle_ordersecret2")}}},
                        .reward = "palm",
                        .then = {Objective("lvl1_task_9")}}}};

}  // namespace story::level1
