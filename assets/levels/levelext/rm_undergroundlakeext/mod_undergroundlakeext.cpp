// The underground lake of the past. It is visited again and again: what it needs lies in the other
// rooms, and three stones open the way to the sanctuary.
#include "assets/story/places.h"
#include "assets/story/wheels.h"

namespace story::levelext {
namespace {

const Zone thicket = {
    .word = "thicketext",
    .finished_by = {"get_owlamuletext", "get_book1ext", "get_collect2_item_20", "get_badgerknobext",
                    "get_improvisedbrushext"},
    .here = {Says("thicketext_shoots"),
             Pickup{.event = "get_badgerknobext",
                    .scene = {Delete("spr_undergroundlakeext_zz_thicketext_badger")}},
             Use{.event = "use_tarredsplinterext",
                 .feedback = {"anm_thicketext_hh_brush", "hh_brush"},
                 .play = {{"anm_thicketext_use_brush", "use_brush"}},
                 .scene = {Enable("obj_thicketext_use_mirrorshardext"),
                           Show("anm_thicketext_hh_glass"), Delete("anm_thicketext_use_brush")}},
             Tried("waxext", "thicketext_use_tarredsplinterext", "thicketext_wax_on_twigs"),
             // The archives of the present need the shard once more.
             Use{.event = "use_mirrorshardext",
                 .needs = {"use_tarredsplinterext"},
                 .feedback = {"anm_thicketext_hh_glass", "hh_glass"},
                 .play = {{"anm_thicketext_use_glass", "use_glass"}},
                 .keeps_item = true,
                 .scene = {Show("spr_thicketext_improvisedbrushext", "anm_thicketext_use_glass2"),
                           Uncover("improvisedbrushext"), Delete("anm_thicketext_use_glass")}},
             Pickup{.event = "get_improvisedbrushext"},
             Use{.event = "use_shovelext",
                 .feedback = {"anm_thicketext_hh_shovel", "hh_shovel"},
                 .play = {{"anm_thicketext_use_shovel", "use_shovel"}},
                 .scene = {Uncover("owlamuletext", "book1ext"),
                           Show("spr_undergroundlakeext_zz_thicketext_pit")}},
             Pickup{.event = "get_owlamuletext",
                    .scene = {Delete("spr_undergroundlakeext_zz_thicketext_owl")}},
             Pickup{.event = "get_book1ext",
                    .picture = "inv_book1ext",
                    .scene = {Delete("spr_undergroundlakeext_zz_thicketext_book")}},
             PuzzlePiece{20}}};

Use Carp(const std::string& color) {
  const std::string carp = color + "_carp";
  return {.event = "use_" + color + "carpext",
          .feedback = {"anm_boatext_hh_use_" + carp, "hh_use_" + carp},
          .play = {{"anm_boatext_use_" + carp, "use_" + carp}},
          .scene = {Show("spr_undergroundlakeext_zz_boatext_carp_" + color)}};
}

const Zone boat = {
    .word = "boatext",
    .finished_by = {"get_toadknobext", "get_book2ext", "get_collect2_item_17",
                    "get_tarredsplinterext"},
    .here = {Says("boatext_hull"), Says("boatext_rope"),
             Pickup{.event = "get_tarredsplinterext",
                    .scene = {Delete("spr_undergroundlakeext_zz_boatext_splinter")}},
             Carp("black"), Carp("white"),
             Together{.events = {"use_blackcarpext", "use_whitecarpext"},
                      .play = {{.object = "anm_boatext_open_basket",
                                .tag = "open_basket",
                                .sound = "levelext/sfx/aud_open_box_ zz_boatext",
                                .before = {Hide("anm_boatext_use_black_carp",
                                                "anm_boatext_use_white_carp",
                                                "anm_boatext_cap_closed")}}},
                      .scene = {Uncover("toadknobext", "book2ext"),
                                Show("spr_undergroundlakeext_zz_boatext_cap_opened"),
                                Delete("anm_boatext_use_white_carp", "anm_boatext_use_black_carp",
                                       "anm_boatext_cap_closed", "obj_boatext_chest",
                                       "spr_undergroundlakeext_zz_boatext_carp_black",
                                       "spr_undergroundlakeext_zz_boatext_carp_white",
                                       "spr_undergroundlakeext_zz_boatext_cap_closed")}},
             Pickup{.event = "get_toadknobext",
                    .scene = {Delete("spr_undergroundlakeext_zz_boatext_frog")}},
             Pickup{.event = "get_book2ext",
                    .item = "book1ext",
                    .picture = "inv_book2ext",
                    .scene = {Delete("spr_undergroundlakeext_zz_boatext_book_3")}},
             Says("boatext_chest"), PuzzlePiece{17}}};

const Wheels kLock = {.event = "win_stonecupext",
                      .areas = "obj_stonecupext_mmg_clk_",
                      .signs = "spr_stonecupext_simbols_red_",
                      .hint = "obj_stonecupext_hint",
                      .sound = "levelext/sfx/aud_clk_btn_zz_stonecupext",
                      .heights = {130, 68, 6, -56, -118},
                      .start = {3, 4, 4, 2},
                      .right = {2, 4, 1, 3},
                      .with = {{"anm_stonecupext_button1", "button1"},
                               {"anm_stonecupext_button2", "button4"},
                               {"anm_stonecupext_button3", "button2"},
                               {"anm_stonecupext_button4", "button3"}}};

const Zone stonecup = {
    .word = "stonecupext",
    .finished_by = {"get_snakeamuletext", "get_waterstoneext"},
    .here = {Use{.event = "use_lavacrystalext",
                 .feedback = {.object = "anm_stonecupext_hh_lavastone",
                              .tag = "hh_lavastone",
                              .stays = true},
                 .play = {{"vid_stonecupext_lavastone"}},
                 .scene = {Uncover("waterstoneext"),
                           Show("vid_stonecupext_water_cycle",
                                "spr_undergroundlakeext_stone_zz_stonecupext"),
                           Delete("vid_stonecupext_lavastone",
                                  "spr_undergroundlakeext_ice_zz_stonecupext")}},
             Tried("matchesext", "stonecupext_use_lavacrystalext", "stonecupext_matches"),
             Pickup{.event = "get_waterstoneext",
                    .scene = {Delete("spr_undergroundlakeext_stone_zz_stonecupext")}},
             Use{.event = "use_wallpictureext",
                 .feedback = {.object = "anm_stonecupext_hh_door", .tag = "hh_door", .stays = true},
                 .play = {{"anm_stonecupext_use_device", "use_device"}},
                 .scene = {Set({.input = true}, "obj_stonecupext_mmg"),
                           Show("anm_stonecupext_device_static", "obj_stonecupext_mmg",
                                "spr_undergroundlakeext_lock_zz_stonecupext"),
                           Delete("anm_stonecupext_use_device")}},
             Says("stonecupext_bowl"), Wheel(kLock, 1), Wheel(kLock, 2), Wheel(kLock, 3),
             Wheel(kLock, 4),
             CutScene{.event = "win_stonecupext",
                      .hint = "obj_stonecupext_hint",
                      .sound = "levelext/sfx/aud_win_mg_zz_stonecupext",
                      .voice = "",
                      .play = {{.object = "anm_stonecupext_use_device_removed",
                                .tag = "use_device_removed",
                                .before = {Hide("anm_stonecupext_device_static",
                                                "obj_stonecupext_mmg")},
                                .with = {{.object = "obj_stonecupext_win",
                                          .keys = {{0, 3, 0}, {0.6, 3, 1}}}}},
                               {.object = "anm_stonecupext_dooropen",
                                .tag = "dooropen",
                                .sound = "levelext/sfx/aud_open_stone",
                                .before = {Hide("anm_stonecupext_hh_door")}}},
                      .scene = {Set({.input = false, .alpha = 0}, "obj_stonecupext_mmg"),
                                Uncover("snakeamuletext"),
                                Show("spr_undergroundlakeext_light_green_zz_stonecupext"),
                                Delete("anm_stonecupext_device_static",
                                       "anm_stonecupext_use_device_removed",
                                       "anm_stonecupext_hh_door",
                                       "spr_undergroundlakeext_lock_zz_stonecupext",
                                       "spr_undergroundlakeext_light_red_zz_stonecupext",
                                       "spr_undergroundlakeext_door_zz_stonecupext")}},
             Pickup{.event = "get_snakeamuletext",
                    .scene = {Delete("spr_undergroundlakeext_snake_zz_stonecupext")}}},
    .hooks = {.pre_open = {If(Undone("win_stonecupext"), {ShowWheels(kLock)})}}};

// A stone for the arch; `number` is its light, seen from the room.
Use Stone(const std::string& item, const std::string& part, const std::string& number) {
  return {.event = "use_" + item,
          .feedback = {"anm_archofelementsext_hh_" + part, "hh_" + part},
          .play = {{"anm_archofelementsext_use_" + part, "use_" + part}},
          .scene = {Show("spr_undergroundlakeext_" + number + "_zz_archofelementsext")}};
}

const Zone arch = {
    .word = "archofelementsext",
    .finished_by = {"use_earthstoneext", "use_firestoneext", "use_waterstoneext"},
    .here = {Says("archofelementsext_lightning"),
             Pickup{.event = "get_mtruneext",
                    .scene = {Delete("spr_undergroundlakeext_runa_zz_archofelementsext")}},
             Use{.event = "use_mechanicalpincersext",
                 .feedback = {.sound = ""},
                 .play = {{"anm_archofelementsext_use_pliers", "use_pliers"}},
                 .anywhere = {If(Done("use_mechanicalpincersext_2", "use_mechanicalpincersext_3"),
                                 {Lose("mechanicalpincersext")})},
                 .keeps_item = true,
                 .scene = {Set({.active = true}, "gfx_archofelementsext_lavacrystalext"),
                           Delete("anm_archofelementsext_use_pliers")},
                 .then = {Do("get_lavacrystalext")}},
             Pickup{.event = "get_lavacrystalext",
                    .scene = {Delete("spr_undergroundlakeext_lava_zz_archofelementsext")}},
             SaysAfter({"get_lavacrystalext"}, "archofelementsext_glow"),
             Stone("earthstoneext", "sheet", "2"), Stone("firestoneext", "fire", "1"),
             Stone("waterstoneext", "woter", "3"),
             Together{.events = {"use_earthstoneext", "use_firestoneext", "use_waterstoneext"},
                      .play = {{.object = "vid_archofelementsext_lightning",
                                .keys = {{0, 3, 1}, {1, 3, 0}},
                                .sound = "levelext/sfx/aud_lightning_stones_undergroundlakeext",
                                .with = {{"anm_archofelementsext_light_stone", "light_stone"}}}},
                      .scene = {OpenGate("grm_undergroundlakeext_mtsanctuaryext"),
                                Show("spr_undergroundlakeext_lights_zz_archofelementsext"),
                                Delete("vid_archofelementsext_lightning",
                                       "vid_undergroundlakeext_lightning")}}}};

}  // namespace

extern const Room rm_undergroundlakeext = {
    .word = "undergroundlakeext",
    .zones = {thicket, boat, stonecup, arch},
    .here = {SaysAfter(thicket.finished_by, "undergroundlakeext_done_thicket", "done"),
             SaysAfter(boat.finished_by, "undergroundlakeext_done_boat", "done"),
             SaysAfter(stonecup.finished_by, "undergroundlakeext_done_stonecup", "done"),
             SaysAfter(arch.finished_by, "undergroundlakeext_done_arch", "done"), Collectible{11},
             MorphItem{30}}};

}  // namespace story::levelext
