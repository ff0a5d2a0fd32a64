// The castle tower, long ago: the vision ends here. What is gathered in the later rooms of the past
// comes back to it.
#include "assets/shared/common.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

// A planet for the model. With both in place the game of the planets begins.
Use Planet(const std::string& item, const std::string& name, const std::string& picture) {
  const std::string animation = "anm_systemmockupext_planet_" + name;
  return {.event = "use_" + item,
          .feedback = {.object = animation + "_hh", .tag = "anm_planet_" + name + "_hh"},
          .play = {{animation + "_use", "anm_planet_" + name + "_use"}},
          .scene = {Show("spr_mtcastletowerext_zz_systemmockupext_" + picture)}};
}

const Zone systemmockup = {
    .word = "systemmockupext",
    .finished_by = {"use_saturnext", "use_earthandmoonext"},
    .frame = Frame::Under,
    .to = {512, 420},
    .here = {Says("systemmockupext_notes"), Says("systemmockupext_model"),
             Says("systemmockupext_banner_1", "telescopeext_banner"),
             Says("systemmockupext_banner_2", "telescopeext_banner"),
             Pickup{.event = "get_berries1ext",
                    .picture = "inv_berries1ext",
                    .scene = {Delete("spr_mtcastletowerext_zz_systemmockupext_berries")}},
             Pickup{.event = "get_cagedecorationext",
                    .scene = {Delete("spr_mtcastletowerext_zz_systemmockupext_moon")}},
             Planet("saturnext", "saturn", "saturn"),
             Planet("earthandmoonext", "earth", "planet_3"),
             Together{.events = {"use_saturnext", "use_earthandmoonext"},
                      .scene = {OpenGate("gmg_mtcastletowerext_planetsext")},
                      .then = {GoTo("mg_planetsext")}}}};

// A part of the telescope; the book with the map is one, too.
Use TelescopePart(const std::string& item, const std::string& part, const Names& needs = {}) {
  const std::string animation = "anm_telescopeext_" + part;
  return {.event = "use_" + item,
          .needs = needs,
          .feedback = {.object = animation + "_hh", .tag = part + "_hh"},
          .play = {{animation + "_use", part + "_use"}},
          .scene = {Show("spr_mtcastletowerext_zz_telescopeext_" + part)}};
}

const Zone telescope = {
    .word = "telescopeext",
    .finished_by = {"use_starskymapext", "use_lensext", "use_spinnerext"},
    .here = {
        Says("telescopeext_lantern"),
        Pickup{.event = "get_berries2ext",
               .item = "berries1ext",
               .picture = "inv_berries2ext",
               .scene = {Delete("spr_mtcastletowerext_zz_telescopeext_berries")}},
        Pickup{.event = "get_saturnsext",
               .scene = {Delete("spr_mtcastletowerext_zz_telescopeext_ring")}},
        Says("telescopeext_tube"), Says("telescopeext_banner"), Says("telescopeext_scrolls"),
        Says("telescopeext_stand", "telescopeext_use_starskymapext"),
        SaysAfter({"use_starskymapext"}, "telescopeext_map"),
        Says("telescopeext_tube", "telescopeext_no_map", Done("use_lensext", "use_spinnerext")),
        Together{.events = {"get_berries2ext", "get_saturnsext"},
                 .scene = {Enable("obj_telescopeext_use_starskymapext")}},
        TelescopePart("starskymapext", "book", {"get_berries2ext", "get_saturnsext"}),
        TelescopePart("lensext", "lens"), TelescopePart("spinnerext", "valve"),
        Together{.events = {"use_starskymapext", "use_lensext", "use_spinnerext"},
                 .scene = {OpenGate("gho_mtcastletowerext_constellationsext")}}}};

const Zone blockeddoor = {
    .word = "blockeddoorext",
    .finished_by = {"use_vialwithacidext"},
    .here = {
        Says("blockeddoorext_logs"),
        Pickup{.event = "get_spinnerext",
               .scene = {Delete("spr_mtcastletowerext_zz_blockeddoorext_wheel")}},
        Says("blockeddoorext_torch"), Says("blockeddoorext_banner", "telescopeext_banner"),
        Use{.event = "use_vialwithacidext",
            .feedback = {"anm_blockeddoorext_hh_door", "hh_door"},
            .play = {{.object = "vid_blockeddoorext_acid",
                      .before = {Show("anm_blockeddoorext_open_door")}},
                     {.object = "anm_blockeddoorext_open_door",
                      .tag = "open_door",
                      .sound = "levelext/sfx/aud_open_door"}},
            .scene = {OpenGate("grm_mtcastletowerext_thronehallext"),
                      Delete("vid_blockeddoorext_acid", "spr_mtcastletowerext_zz_blokendoor_door")},
            .then = {Objective("lvlext_task_8")}}}};

Use Decoration(const std::string& number, const std::string& item, const std::string& name) {
  const std::string animation = "anm_cageext_cagedecoration" + number;
  return {.event = "use_" + item,
          .feedback = {.object = animation + "_hh",
                       .tag = "cagedecoration" + number + "_hh",
                       .with = {{"anm_cageext_cagedoor_hh", "cagedoor_hh"}},
                       .sound = "levelext/sfx/aud_hh_use_cagedecoration2ext"},
          .sound = "levelext/sfx/aud_use_cagedecoration" + number + "ext_mtcastletowerext",
          .play = {{animation + "_use", "cagedecoration" + number + "_use"}},
          .scene = {Show("spr_mtcastletowerext_zz_cageext_" + name)}};
}

const Zone cage = {
    .word = "cageext",
    .finished_by = {"get_cageext"},
    .here = {
        Says("cageext_feather"), Says("cageext_bars"),
        Together{.events = {"use_vialwithacidext"}, .scene = {Delete("spr_cageext_barred")}},
        Use{.event = "use_berries1ext",
            .feedback = {.object = "anm_cageext_bird_hh",
                         .tag = "bird_hh",
                         .instead_of = {"anm_cageext_bird_static"},
                         .after = {Hide("anm_cageext_bird_hh")}},
            .start = {Delete("anm_cageext_bird_static")},
            .play = {{"anm_cageext_bird_use_berries", "bird_use_berries"}},
            .scene = {Show("spr_cageext_lensext", "anm_cageext_bird_static_2",
                           "anm_mtcastletowerext_zz_cageext_bird_up",
                           "anm_mtcastletowerext_zz_cageext_lens"),
                      Uncover("lensext"),
                      Delete("anm_cageext_bird_use_berries",
                             "anm_mtcastletowerext_zz_cageext_bird")}},
        Pickup{.event = "get_lensext", .scene = {Delete("anm_mtcastletowerext_zz_cageext_lens")}},
        Pickup{.event = "get_vintagekeyext",
               .scene = {Delete("anm_mtcastletowerext_zz_cageext_key")}},
        Decoration("1", "cagedecorationext", "moon"), Decoration("2", "cagedecoration2ext", "sun"),
        // The close-up makes way for the bird, and can be opened again for the cage.
        Together{.events = {"use_cagedecorationext", "use_cagedecoration2ext"},
                 .play = {{.object = "anm_cageext_bird_fly_away",
                           .tag = "bird_fly_away",
                           .sound = "levelext/sfx/aud_opencage_mtcastletowerext",
                           .before = {Hide("anm_cageext_bird_static_2", "anm_cageext_cagedoor_hh")},
                           .with = {{"anm_cageext_cagedoor_open", "cagedoor_open"}}}},
                 .scene = {Uncover("cageext"),
                           Delete("obj_cageext_bars", "anm_cageext_bird_static_2",
                                  "anm_cageext_cagedoor_hh", "anm_cageext_bird_fly_away",
                                  "anm_mtcastletowerext_zz_cageext_bird_up")},
                 .then = {[] { common::CloseSubRoom(); }}},
        Pickup{.event = "get_cageext",
               .scene = {Delete("anm_mtcastletowerext_zz_cageext_cage",
                                "anm_mtcastletowerext_zz_cageext_plate")}}}};

// Half a second into the note's fire the candle goes out, and what the wax held shows.
Shot GoesOut(const std::string& object) {
  return {.object = object, .keys = {{0, 0, 1}, {0.5, 0, 1}, {0.5, 0, 0}}};
}
Shot ComesOut(const std::string& object) {
  return {.object = object, .keys = {{0, 0, 0}, {0.5, 0, 0}, {0.5, 0, 1}}};
}

// The leader's note burns in the candle; what the wax held lies there then.
const Zone window = {
    .word = "windowext",
    .finished_by = {"get_hallhintext", "get_fleurdelis2ext", "get_waxext", "get_earthandmoonext",
                    "get_berry3ext"},
    .here = {
        Says("windowext_marks"), Says("windowext_burnt"),
        SaysAfter({"use_vintagekeyext"}, "windowext_view"),
        Pickup{.event = "get_earthandmoonext",
               .scene = {Delete("spr_mtcastletowerext_zz_windowext_planets")}},
        Use{.event = "use_vintagekeyext",
            .feedback = {"anm_windowext_window_hh", "window_hh"},
            .play = {{"anm_windowext_use_key", "use_key"}},
            .scene = {Uncover("berry3ext"), Show("spr_mtcastletowerext_zz_windowext_berry"),
                      Delete("spr_mtcastletowerext_zz_windowext_door")}},
        Pickup{.event = "get_berry3ext",
               .item = "berries1ext",
               .picture = "inv_berries3ext",
               .scene = {Delete("spr_mtcastletowerext_zz_windowext_berry")}},
        Use{.event = "use_matchesext",
            .feedback = {"vid_windowext_candle_hh"},
            .play = {{"vid_windowext_matches"}},
            .keeps_item = true,
            .scene = {Enable("obj_windowext_use_leadersnoteext"),
                      Show("vid_windowext_candle_loop", "spr_mtcastletowerext_zz_windowext_flame"),
                      Delete("vid_windowext_matches")}},
        Use{.event = "use_leadersnoteext",
            .needs = {"use_matchesext"},
            .play = {{.object = "anm_windowext_use_note",
                      .tag = "use_note",
                      .with = {GoesOut("vid_windowext_candle_loop"),
                               GoesOut("spr_windowext_candle1"), ComesOut("spr_windowext_waxext"),
                               ComesOut("spr_windowext_fleurdelis2ext")}}},
            .scene = {Show("spr_windowext_fleurdelis2ext", "spr_windowext_waxext"),
                      Uncover("hallhintext", "fleurdelis2ext", "waxext"),
                      Delete("spr_windowext_candle1", "vid_windowext_candle_loop",
                             "anm_windowext_use_note")},
            .then = {Do("get_hallhintext")}},
        Pickup{.event = "get_hallhintext",
               .scene = {Show("spr_mtcastletowerext_zz_windowext_candle2",
                              "spr_mtcastletowerext_zz_windowext_lily"),
                         Delete("spr_mtcastletowerext_zz_windowext_candle",
                                "spr_mtcastletowerext_zz_windowext_flame")},
               .then = {Remark("bbt_get_hallhintext")}},
        Pickup{.event = "get_fleurdelis2ext",
               .item = "fleurdelis1ext",
               .picture = "inv_fleurdelis2ext",
               .scene = {Delete("spr_mtcastletowerext_zz_windowext_lily")}},
        Pickup{.event = "get_waxext",
               .scene = {Delete("spr_mtcastletowerext_zz_windowext_candle2")}}}};

// Carp and conductor lie behind all else that is here.
const Zone behindshield = {
    .word = "behindshieldext",
    .finished_by = {"get_blackcarpext", "get_experimentalconductorext"},
    .here = {Says("behindshieldext_bricks"),
             Pickup{.event = "get_fleurdelis1ext",
                    .picture = "inv_fleurdelis1ext",
                    .scene = {Delete("spr_mtcastletowerext_zz_behindshield_lily")}},
             Use{.event = "use_mtruneext",
                 .feedback = {"anm_behindshieldext_hh_box", "hh_box"},
                 .play = {{"anm_behindshieldext_open_box", "open_box"}},
                 .scene = {Uncover("paint2ext", "earthstoneext"),
                           Show("spr_mtcastletowerext_zz_behindshield_cap_open"),
                           Delete("spr_mtcastletowerext_zz_behindshield_cap")}},
             Pickup{.event = "get_paint2ext",
                    .item = "paint1ext",
                    .picture = "inv_paint2ext",
                    .scene = {Delete("spr_mtcastletowerext_zz_behindshield_paint")}},
             Pickup{.event = "get_earthstoneext",
                    .scene = {Delete("spr_mtcastletowerext_zz_behindshield_stone")}},
             SaysAfter({"get_paint2ext", "get_earthstoneext"}, "behindshieldext_done_box", "done"),
             Use{.event = "use_daggerhandleext",
                 .feedback = {"anm_behindshieldext_hh_blade", "hh_blade"},
                 .play = {{"anm_behindshieldext_get_blade", "get_blade"}},
                 .scene = {Uncover("ritualdaggerext"), Delete("anm_behindshieldext_get_blade")},
                 .then = {Do("get_ritualdaggerext")}},
             Pickup{.event = "get_ritualdaggerext",
                    .scene = {Delete("spr_mtcastletowerext_zz_behindshield_blade")}},
             Use{.event = "use_intricatehiltext",
                 .feedback = {"anm_behindshieldext_hh_door", "hh_door"},
                 .play = {{"anm_behindshieldext_open_door", "open_door"}},
                 .scene = {Uncover("blackcarpext", "experimentalconductorext"),
                           Enable("spr_behindshieldext_paper"),
                           Show("spr_mtcastletowerext_zz_behindshield_cupboard"),
                           Delete("anm_behindshieldext_open_door",
                                  "spr_mtcastletowerext_zz_behindshield_board")}},
             Tried("ritualdaggerext", "behindshieldext_use_intricatehiltext",
                   "behindshieldext_blade_in_door"),
             Note{"spr_behindshieldext_paper"},
             Pickup{.event = "get_blackcarpext",
                    .scene = {Delete("spr_mtcastletowerext_zz_behindshield_fish")}},
             Pickup{.event = "get_experimentalconductorext",
                    .scene = {Delete("spr_mtcastletowerext_zz_behindshield_wire")}}}};

}  // namespace

extern const Room rm_mtcastletowerext = {
    .word = "mtcastletowerext",
    // The present is out of reach until the library leads back.
    .visit = {.anywhere = {LockMap("castlecorridorext"), LockMap("archivesext"),
                           LockMap("greenhouseext"), Forget("see_archivesext_wrong")},
              .remark = ""},
    .zones = {systemmockup, telescope, blockeddoor, cage, window, behindshield},
    .here = {
        SaysAfter({"win_constellationsext"}, "mtcastletowerext_done_telescope", "done"),
        SaysAfter({"get_vialwithacidext"}, "mtcastletowerext_done_systemmockup", "done"),
        // The hollow closes with the last thing taken, whether its letter has been read or not.
        Note{"spr_mtcastletowerext_letter"},
        Together{
            .events = behindshield.finished_by,
            .scene = {Show("spr_mtcastletowerext_hollow"), Enable("spr_mtcastletowerext_letter")},
            .then = {Remark("bbt_mtcastletowerext_letter_left")}},
        SaysAfter(window.finished_by, "mtcastletowerext_done_window", "done"),
        SkullAppears("see_skull_7", {"opn_mtcastletowerext"}),
        Talk{.event = "dlg_mtcastletowerext_richardext_1",
             .skull = "see_skull_7",
             .lines = {{.gesture = {.object = "anm_mtcastletowerext_richardext_1_arm_up",
                                    .tag = "arm_up",
                                    .instead_of =
                                        "anm_mtcastletowerext_richardext_1_arm_static_down",
                                    .leaves = "anm_mtcastletowerext_richardext_1_arm_static_up"}}},
             .scene = {Show("spr_mtcastletowerext_starskymapext"), Uncover("starskymapext"),
                       Delete("obj_mtcastletowerext_clk_richardext_1")},
             .then = {Do("get_starskymapext"), Remark("bbt_mtcastletowerext_dlg_richardext_1"),
                      Objective("lvlext_task_7")}},
        Pickup{.event = "get_starskymapext"},
        CutScene{.event = "see_mtcastletowerext_bird_fly",
                 .follows = {"use_cagedecorationext", "use_cagedecoration2ext"},
                 .play = {{"anm_mtcastletowerext_fly", "DoAnim"}},
                 .scene = {Show("spr_windowext_earthandmoonext",
                                "spr_mtcastletowerext_zz_windowext_planets"),
                           Enable("spr_windowext_earthandmoonext"),
                           Set({.active = true}, "gfx_windowext_earthandmoonext"),
                           Delete("anm_mtcastletowerext_fly")},
                 .then = {Remark("bbt_mtcastletowerext_see_bird_fly")}},
        CutScene{.event = "see_mtcastletowerext_shield",
                 .follows = {"win_planetsext", "get_vialwithacidext"},
                 .play = {{"anm_mtcastletowerext_open_zz", "open_zz"}},
                 .scene = {OpenGate("gzz_mtcastletowerext_behindshieldext"),
                           Set({.input = false}, "anm_mtcastletowerext_open_zz")},
                 .then = {Remark("bbt_mtcastletowerext_see_shield")}},
        Says("mtcastletowerext_books"), Says("mtcastletowerext_view"),
        Says("mtcastletowerext_worlds_1", "mtcastletowerext_worlds"),
        Says("mtcastletowerext_worlds_2", "mtcastletowerext_worlds"),
        Says("mtcastletowerext_worlds_3", "mtcastletowerext_worlds"),
        Says("mtcastletowerext_worlds_4", "mtcastletowerext_worlds"),
        Says("mtcastletowerext_chart"),
        SaysAfter({"get_cageext"}, "mtcastletowerext_done_cage", "done"),
        SaysAfter({"see_mtcastletowerext_shield"}, "mtcastletowerext_done_shield"),
        Press{.object = "anm_mtcastletowerext_open_zz",
              .then = {Remark("bbt_mtcastletowerext_shield")}},
        Together{.events = {"get_vialwithacidext"},
                 .scene = {Delete("gmg_mtcastletowerext_planetsext")}},
        MorphItem{27}}};

}  // namespace story::levelext
