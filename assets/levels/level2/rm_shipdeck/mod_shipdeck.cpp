// The deck of the viking ship. The cabin has no key: the cannon opens it.
#include "assets/levels/level2/lids.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

const Zone storage = {
    .word = "storage",
    .finished_by = {"get_wiper", "get_ancientcompass"},
    .here = {Use{.event = "use_pickaxe",
                 .feedback = {"anm_storage_lattice_hh"},
                 .play = {{"anm_storage_use_pick"}},
                 .scene = {Show("spr_shipdeck_zz_storage_debris", "spr_storage_pickaxe"),
                           Enable("obj_storage_ho", "obj_storage_use_canonsymbol"),
                           Delete("anm_storage_use_pick", "spr_shipdeck_zz_storage_cap",
                                  "obj_storage_chest")}},
             OrderedSearch{.event = "win_storage",
                           .starts_after = {"use_pickaxe"},
                           .targets = {"bag", "fish", "glass", "spoon", "telescope", "compas"},
                           .slides = 182,
                           .reward = "get_ancientcompass",
                           .scene = {Delete("obj_storage_ho"), Enable("obj_storage_heap")}},
             Pickup{.event = "get_ancientcompass", .from = "spr_storage_win"},
             Use{.event = "use_canonsymbol",
                 .needs = {"use_pickaxe"},
                 .feedback = {"anm_storage_cap_hh"},
                 .play = {{.object = "anm_storage_use_amulet",
                           .with = ComesToLight({"spr_storage_wiper"}, 1.5)}},
                 .scene = {Uncover("wiper"), Delete("spr_shipdeck_zz_storage_cap2")}},
             Pickup{.event = "get_wiper", .scene = {Delete("spr_shipdeck_zz_storage_brush")}},
             Says("storage_chest", "storage_use_canonsymbol"), Says("storage_heap"),
             Press{.object = "spr_storage_pickaxe",
                   .after = {"use_pickaxe"},
                   .then = {Remark("bbt_storage_pickaxe")}}}};

const Zone shrouds = {.word = "shrouds",
                      .finished_by = {"use_chainplate"},
                      .here = {Pickup{.event = "get_cloth_lvl2",
                                      .scene = {Delete("spr_shrouds_cloth_lvl2_hh",
                                                       "spr_shipdeck_zz_shrouds_torch_part")}},
                               Says("shrouds_ropes", "shrouds_use_chainplate"),
                               Use{.event = "use_chainplate",
                                   .feedback = {.object = "anm_shrouds_werwes_hh",
                                                .tag = "anm_werwes_hh",
                                                .instead_of = {"anm_shrouds_werwes"}},
                                   .start = {Delete("anm_shrouds_werwes")},
                                   .play = {{"anm_shrouds_werwes_on", "anm_werwes_on"}},
                                   .scene = {OpenGate("gzz_shipdeck_crowsnest"),
                                             Enable("spr_shipdeck_zz_shrouds_ropestairs")}}}};

const Zone pillar = {
    .word = "pillar",
    .finished_by = {"get_burningtorch", "get_canonsymbol"},
    .frame = Frame::Under,
    .here = {Use{.event = "use_torch_lvl2",
                 .feedback = {"anm_pillar_hh_torch", "anm_hh_torch"},
                 .play = {{"vid_pillar_start_torch"}},
                 .scene = {Uncover("burningtorch"), Delete("vid_pillar_start_torch")},
                 .then = {Do("get_burningtorch")}},
             Press{.object = "obj_pillar_use_torch_lvl2",
                   .when = Done("use_oil"),
                   .feedback = {.object = "anm_pillar_hh_torch",
                                .tag = "anm_hh_torch",
                                .remark = "bbt_pillar_torch"}},
             Tried("oil", "pillar_use_torch_lvl2", "vikingscamp_oil"),
             Pickup{.event = "get_burningtorch"},
             Pickup{.event = "get_canonsymbol",
                    .scene = {Delete("spr_shipdeck_zz_pillar_cannon_amulet")}}}};

const Zone door = {
    .word = "door_lvl2",
    .finished_by = {"get_oldtorch"},
    .frame = Frame::None,
    .from = Point{734, 442},
    .to = {512, 384},
    .close_button = Point{182, -166},
    .here = {
        Use{.event = "use_vikingscoin",
            .feedback = {.object = "anm_door_lvl2_hh_for_coin",
                         .instead_of = {"spr_door_lvl2_oldtorch", "spr_door_lvl2_bolt",
                                        "vid_door_lvl2_coin"},
                         .with = {{"vid_door_lvl2_bolt_hh"}},
                         .after = {Hide("vid_door_lvl2_bolt_hh")}},
            .start = {Delete("spr_door_lvl2_bolt")},
            .play = {{"vid_door_lvl2_coin"}},
            .scene = {Uncover("oldtorch"), Show("spr_door_lvl2_coin_last_frame"),
                      Delete("vid_door_lvl2_coin", "spr_shipdeck_zz_door_lvl2_bolt")}},
        Pickup{.event = "get_oldtorch", .scene = {Delete("spr_shipdeck_door_torch")}},
        PictureSays("door_lvl2_wood"),
        PictureSays("door_lvl2_wood", "door_lvl2_use_vikingscoin", Undone("use_vikingscoin"))}};

const Zone crowsnest = {
    .word = "crowsnest",
    .finished_by = {"get_crystaleye", "get_collect2_item_10"},
    .here = {
        Use{.event = "use_navigationamulet",
            .feedback = {"anm_crowsnest_hh_bag"},
            .play = {{.object = "anm_crowsnest_use_star",
                      .with = ComesToLight(
                          {"spr_crowsnest_locationscale", "spr_crowsnest_vikingsbracelet"}, 1.5)}},
            .scene = {Uncover("locationscale", "vikingsbracelet"),
                      Show("spr_shipdeck_zz_crowsnest_star", "spr_shipdeck_zz_crowsnest_scale",
                           "spr_shipdeck_zz_crowsnest_bracelet")}},
        Pickup{.event = "get_locationscale", .scene = {Delete("spr_shipdeck_zz_crowsnest_scale")}},
        Pickup{.event = "get_vikingsbracelet",
               .scene = {Delete("spr_shipdeck_zz_crowsnest_bracelet")}},
        Use{.event = "use_fang",
            .feedback = {"anm_crowsnest_hh_eye"},
            .play = {{"anm_crowsnest_get_eye"}},
            .scene = {Show("spr_crowsnest_crystaleye", "spr_crowsnest_fang"),
                      Uncover("crystaleye")},
            .then = {Do("get_crystaleye")}},
        Pickup{.event = "get_crystaleye",
               .scene = {Delete("anm_crowsnest_get_eye", "spr_shipdeck_zz_crowsnest_eye")}},
        Says("crowsnest_bag"), PuzzlePiece{10}}};

// The ring on the mast waits for a torch, but the cannon needs its fire first.
WrongUse HangsUp(const std::string& torch) {
  return {.item = torch, .place = "spr_shipdeck_ring", .then = {Remark("bbt_shipdeck_ring_later")}};
}

}  // namespace

extern const Room rm_shipdeck = {
    .word = "shipdeck",
    .visit = {.then = {Objective("lvl2_task_1")}},
    .zones = {storage, shrouds, pillar, door, crowsnest},
    .here = {Use{.event = "use_wiper",
                 .feedback = {"anm_shipdeck_hh_cannon"},
                 .play = {{.object = "anm_shipdeck_use_brush",
                           .with = {{.object = "obj_shipdeck_clk_cannonball",
                                     .keys = {{0, 0, 1}, {0.5, 0, 1}, {0.6, 0, 0}}}}}},
                 .scene = {Show("anm_shipdeck_hh_torch"), Enable("obj_shipdeck_use_burningtorch"),
                           Delete("obj_shipdeck_clk_cannonball")}},
             HangsUp("oldtorch"),
             HangsUp("torch_lvl2"),
             HangsUp("burningtorch"),
             Use{.event = "use_burningtorch",
                 .needs = {"use_wiper"},
                 .feedback = {"anm_shipdeck_hh_torch"},
                 .play = {{"vid_shipdeck_use_torch"}},
                 .scene = {OpenGate("gmg_shipdeck_shootingdoor"),
                           Show("vid_shipdeck_sparks_cycle", "spr_shipdeck_torch"),
                           Set({.input = false}, "spr_shipdeck_mg_shootingdoor_door"),
                           Delete("vid_shipdeck_use_torch")},
                 .then = {GoTo("mg_shootingdoor")}},
             PictureSays("shipdeck_mg_shootingdoor_door", "shipdeck_door"),
             PictureSays("shipdeck_nest", "shipdeck_nest_done"),
             PictureSays("shipdeck_nest", "", Undone("use_chainplate")),
             PictureSays("shipdeck_mast"),
             PictureSays("shipdeck_ring", "shipdeck_ring_done"),
             PictureSays("shipdeck_ring", "", Undone("use_burningtorch")),
             PictureSays("shipdeck_barrels"),
             PictureSays("shipdeck_crate"),
             Says("shipdeck_hold", "storage_use_pickaxe"),
             Says("shipdeck_hold", "", Done("use_pickaxe")),
             PictureSays("shipdeck_chest"),
             PictureSays("shipdeck_locker"),
             PictureSays("shipdeck_zz_shrouds_ropestairs", "shipdeck_shrouds"),
             Says("shipdeck_fire"),
             Says("shipdeck_cannon"),
             Collectible{5},
             MorphItem{10}}};

}  // namespace story::level2
