// In the captain's chest. What lies below its inner lid comes to light when all above it is found.
#include "assets/story/places.h"

namespace story::level2 {
namespace {

// A figure of which a part has come off.
Find Figure(const std::string& name) {
  return Broken(name + "all", "spr_inchest_" + name + "2",
                {.name = name, .sound = "level2/sfx/aud_dragon_figure_ho_inchest"});
}

const Shot lift_cloth = {
    .object = "obj_inchest_patch", .property = anim::Alpha, .keys = {{0, 3, 1}, {0.3, 3, 0}}};
const Shot open_lid = {
    .object = "anm_inchest_open",
    .sound = "level2/sfx/aud_chest_increasing_ho_inchest",
    .with = {
        {.object = "obj_inchest_up", .property = anim::Scale, .keys = {{0, 3, 1}, {1.4, 1, 1.3}}},
        {.object = "obj_inchest_up",
         .property = anim::Alpha,
         .keys = {{0, 3, 1}, {0.7, 0, 1}, {1.4, 0, 0}}}}};

}  // namespace

extern const HiddenScene ho_inchest = {
    .word = "inchest",
    .room = "captainscabin",
    .here = {ListSearch{
        .list = {{"box"},
                 {"crest"},
                 {"cup"},
                 Figure("dragon"),
                 {"foot"},
                 {"fork"},
                 {"horn"},
                 Figure("rider"),
                 {.task = "ring", .things = {"ring1", "ring2", "ring3"}},
                 {.task = "rune", .things = {"rune1", "rune2", "rune3"}},
                 {"spoon"},
                 {"tape"}},
        .reveals = {{.after = {"cup", "dragonall", "foot", "riderall", "spoon", "ring"},
                     .tasks = {"rune", "tape", "fork", "horn", "box", "crest"},
                     .play = {lift_cloth, open_lid},
                     .scene = {Hide("obj_inchest_up"),
                               Set({.visible = true, .input = true, .alpha = 1},
                                   "spr_inchest_rune1", "spr_inchest_rune2", "spr_inchest_rune3",
                                   "spr_inchest_tape", "spr_inchest_fork", "spr_inchest_horn",
                                   "spr_inchest_box", "spr_inchest_crest")}}},
        .reward = "mysteriouscasket",
        .scene = {Show("spr_captainscabin_ho_inchest_1"),
                  Delete("spr_captainscabin_ho_inchest_2")}}}};

}  // namespace story::level2
