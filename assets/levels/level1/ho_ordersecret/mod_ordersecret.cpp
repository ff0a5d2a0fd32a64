// The order's secret, in the castle tower: half of what is wanted lies there in pieces.
#include "assets/levels/common/places.h"

namespace story::level1 {
namespace {

// A thing that lacks one piece.
Find Broken(const std::string& thing, const std::string& piece, const std::string& whole,
            const std::string& sound) {
  return {.task = whole,
          .unfinished = {"spr_ordersecret_" + thing},
          .parts = {{.name = piece, .sound = "level1/sfx/aud_use_" + sound + "_ordersecret"}}};
}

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
                                 Broken("horseshoe", "horseshoe_2", "horseshoe_all", "horseshoe"),
                                 Broken("mirror", "mirror_part", "mirror_all", "mirror"),
                                 Broken("mushrooms", "mushroom", "mushrooms_all", "mushroom"),
                                 Broken("paw", "paw_part", "paw_all", "pawfinger"),
                                 {.task = "thread_all",
                                  .unfinished = {"spr_ordersecret_thread"},
                                  .parts = {Piece("needle_1", "needle_1_1", "thread_all_1",
                                                  "needle_ordersecret1"),
                                            Piece("needle_2", "needle_1_2", "thread_all_2",
                                                  "needle_ordersecret2")}}},
                        .reward = "palm",
                        .then = {Objective("lvl1_task_9")}}}};

}  // namespace story::level1
