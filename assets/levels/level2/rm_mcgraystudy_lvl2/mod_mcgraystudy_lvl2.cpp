// The study once more. Whoever completes the globe opens what it hides.
#include "assets/levels/level2/lids.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

// One of three things that the globe has lost. `sign` shows it there, seen from the room.
Use Insert(const std::string& event, const std::string& waiting, const std::string& use,
           const std::string& sign) {
  return {.event = event,
          .feedback = {.object = waiting, .sound = "level1/sfx/aud_hh_" + event},
          .play = {{use}},
          .scene = {Show(sign)}};
}

const Zone globe_lvl2 = {
    .word = "globe_lvl2",
    .finished_by = {"get_tombtile", "get_harnessingsdecoration"},
    .here = {
        PictureSays("globe_lvl2_sphere"),
        Insert("use_greenland", "anm_globe_lvl2_hh_for_greenland",
               "anm_globe_lvl2_using_of_greenland", "spr_mcgraystudy_lvl2_zz_globe_sign1"),
        Insert("use_ireland", "anm_globe_lvl2_hh_for_ireland", "anm_globe_lvl2_using_of_ireland",
               "spr_mcgraystudy_lvl2_zz_globe_sign3"),
        Insert("use_mcgrayflag", "anm_globe_lvl2_hh_for_flag", "anm_globe_lvl2_using_of_flag",
               "spr_mcgraystudy_lvl2_zz_globe_sign2"),
        Together{.events = {"use_greenland", "use_ireland", "use_mcgrayflag"},
                 .play = {{.object = "anm_globe_lvl2_opening_of_cache2",
                           .sound = "level2/sfx/aud_open_globe_mcgraystudy_lvl2",
                           .with = ComesToLight(
                               {"spr_globe_lvl2_tombtile", "spr_globe_lvl2_harnessingsdecoration"},
                               1.5)}},
                 .scene = {Uncover("tombtile", "harnessingsdecoration"),
                           Delete("spr_mcgraystudy_lvl2_zz_globe_cover")}},
        Pickup{.event = "get_tombtile", .scene = {Delete("spr_mcgraystudy_lvl2_zz_globe_tile")}},
        Pickup{.event = "get_harnessingsdecoration",
               .scene = {Delete("spr_mcgraystudy_lvl2_zz_globe_horse_amulet")}}}};

}  // namespace

extern const Room rm_mcgraystudy_lvl2 = {
    .word = "mcgraystudy_lvl2",
    .visit = {.remark = ""},
    .zones = {globe_lvl2},
    .here = {PictureSays("mcgraystudy_lvl2_desk"), PictureSays("mcgraystudy_lvl2_portraits"),
             PictureSays("mcgraystudy_lvl2_floor"), PictureSays("mcgraystudy_lvl2_globe"),
             PictureSays("mcgraystudy_lvl2_figures"), MorphItem{13}}};

}  // namespace story::level2
