// The deck below: a ghost of a kraken guards three ways, and a statue of the sea waits for gifts.
#include "assets/story/places.h"

namespace story::level3 {
namespace {

// ---- The statue

const Names gifts = {"use_marinecrown", "use_trident", "use_marineamulet"};

Feedback EmptyHand(const std::string& part) {
  return {.object = "anm_statue_lvl3_" + part + "_hh",
          .tag = "anm_" + part + "_hh",
          .with = {{"anm_statue_lvl3_hand_hh", "anm_hand_hh"}}};
}

Action Given(const std::string& part) {
  return {{"anm_statue_lvl3_" + part + "_use", "anm_" + part + "_use"}};
}

// Three gifts open its hand. The ship's symbol turns it into a door, which opens in three steps.
const Zone statue = {
    .word = "statue_lvl3",
    .finished_by = {"get_woodpanelpiece3"},
    .frame = Frame::Under,
    .here = {
        Says("statue_lvl3_king"), Says("statue_lvl3_fist"),
        Pickup{.event = "get_unloadedharpoon",
               .scene = {Delete("spr_accomodationdeck_zz_statue_unloadedharpoon")}},
        Use{.event = "use_marinecrown",
            .feedback = EmptyHand("crown"),
            .play = Given("crown"),
            .scene = {Show("spr_accomodationdeck_zz_statue_lvl3_crown")}},
        Use{.event = "use_trident",
            .feedback = EmptyHand("trident"),
            .play = Given("trident"),
            .scene = {Show("spr_accomodationdeck_zz_statue_lvl3_hand2"),
                      Delete("spr_accomodationdeck_zz_statue_lvl3_hand")}},
        Use{.event = "use_marineamulet",
            .needs = {"get_unloadedharpoon"},
            .feedback = EmptyHand("seamulet"),
            .play = Given("seamulet"),
            .scene = {Show("spr_accomodationdeck_zz_statue_lvl3_sea_amulet")}},
        Together{.events = gifts,
                 .play = {{.object = "anm_statue_lvl3_hand_given",
                           .tag = "anm_hand_given",
                           .sound = "level3/sfx/aud_open_stone",
                           .before = {Hide("anm_statue_lvl3_hand_hh")}}},
                 .scene = {Uncover("monogramg", "phonesign12"),
                           Enable("obj_statue_lvl3_use_shipsymbol"), Hide("spr_statue_lvl3_door"),
                           Show("anm_statue_lvl3_door_hh",
                                "spr_accomodationdeck_zz_statue_lvl3_hand_open_1"),
                           Delete("obj_statue_lvl3_fist", "anm_statue_lvl3_trident_use",
                                  "spr_accomodationdeck_zz_statue_lvl3_hand_closed_1",
                                  "spr_accomodationdeck_zz_statue_lvl3_monogramg",
                                  "spr_accomodationdeck_zz_statue_lvl3_phonesign12")},
                 .then = {Do("get_phonesign12"), Do("get_monogramg")}},
        Pickup{.event = "get_phonesign12", .item = "phonesign22", .picture = "inv_phonesign12"},
        Pickup{.event = "get_monogramg"},
        Use{.event = "use_shipsymbol",
            .needs = {"get_phonesign12", "get_monogramg"},
            .feedback = {"anm_statue_lvl3_door_hh", "anm_door_hh"},
            .start = {Delete("obj_statue_lvl3_king", "spr_statue_lvl3_statue",
                             "anm_statue_lvl3_trident_use", "anm_statue_lvl3_crown_use",
                             "anm_statue_lvl3_seamulet_use", "anm_statue_lvl3_hand_given"),
                      Show("spr_statue_lvl3_door")},
            .play = {{"anm_statue_lvl3_door_open_1_click", "anm_door_open_1_click"}},
            .scene = {Show("anm_statue_lvl3_door_open_2_click"),
                      Enable("obj_statue_lvl3_clk_statue_1"),
                      Delete("anm_statue_lvl3_door_open_1_click")}},
        Click{.event = "clk_statue_1",
              .pressed = "obj_statue_lvl3_clk_statue_1",
              .play = {{"anm_statue_lvl3_door_open_2_click", "anm_door_open_2_click"}},
              .scene = {Enable("obj_statue_lvl3_clk_statue_2"),
                        Show("anm_statue_lvl3_door_open_3_click"),
                        Delete("anm_statue_lvl3_door_open_2_click", "spr_statue_lvl3_door")}},
        Click{.event = "clk_statue_2",
              .pressed = "obj_statue_lvl3_clk_statue_2",
              .play = {{"anm_statue_lvl3_door_open_3_click", "anm_door_open_3_click"}},
              .scene = {Uncover("woodpanelpiece3"),
                        Show("spr_accomodationdeck_zz_statue_lvl3_statue_part_1"),
                        Delete("spr_accomodationdeck_zz_statue_lvl3_hand2")}},
        Pickup{.event = "get_woodpanelpiece3"},
        Says("statue_lvl3_ship", "statue_lvl3_use_shipsymbol", Undone("use_shipsymbol"))}};

// ---- What else stands in the hall

const Zone picture = {
    .word = "picture_lvl3",
    .finished_by = {"use_scrub"},
    .here = {Pickup{.event = "get_acid",
                    .scene = {Delete("spr_accomodationdeck_zz_picture_lvl3_bottle")}},
             Tried("acid", "picture_lvl3_use_scrub", "picture_lvl3_acid"),
             Use{.event = "use_scrub",
                 .needs = {"get_acid"},
                 .feedback = {"anm_picture_lvl3_hh"},
                 .play = {{"anm_picture_lvl3_use_brush"}},
                 .scene = {OpenGate("gho_accomodationdeck_thefalloftitan"),
                           Delete("spr_accomodationdeck_zz_picture_lvl3_coralls")}}}};

const Zone chandelier = {
    .word = "chandelier",
    .finished_by = {"get_krakententacle34", "get_captaincap"},
    .opened = "opn_chandelier",
    .here = {Says("chandelier_hole"),
             Pickup{.event = "get_krakententacle34",
                    .item = "krakententacle44",
                    .picture = "inv_krakententacle34",
                    .scene = {Delete("spr_accomodationdeck_zz_chandelier_obeckt")}},
             Pickup{.event = "get_captaincap",
                    .scene = {Delete("spr_accomodationdeck_zz_chandelier_hat")}}}};

const Names door_parts = {"use_goldknob", "use_krakententacle44"};
const Zone cabindoor = {
    .word = "darkannaroomdoor",
    .finished_by = door_parts,
    .here = {
        Says("darkannaroomdoor_leaf"),
        Pickup{.event = "get_scrub",
               .scene = {Delete("spr_accomodationdeck_zz_darkannaroomdoor_hardbrush")}},
        Use{.event = "use_goldknob",
            .feedback = {"anm_darkannaroomdoor_hanle_hh", "anm_hanle_hh"},
            .play = {{"anm_darkannaroomdoor_handle", "anm_handle"}},
            .scene = {Show("spr_accomodationdeck_zz_darkannaroomdoor_handle")}},
        Use{.event = "use_krakententacle44",
            .feedback = {"anm_darkannaroomdoor_octopus_hh", "anm_octopus_hh"},
            .play = {{"anm_darkannaroomdoor_tentacles", "anm_tentacles"}},
            .scene = {Show("spr_accomodationdeck_zz_darkannaroomdoor_lock_part_1",
                           "spr_accomodationdeck_zz_darkannaroomdoor_lock_part_2",
                           "spr_accomodationdeck_zz_darkannaroomdoor_lock_part_4")}},
        Together{
            .events = door_parts,
            .play = {{.object = "anm_darkannaroomdoor_door_open",
                      .tag = "anm_door_open",
                      .sound = "level3/sfx/aud_open_door",
                      .before = {Hide("spr_darkannaroomdoor_door", "anm_darkannaroomdoor_handle",
                                      "anm_darkannaroomdoor_tentacles")}}},
            .scene = {OpenGate("grm_accomodationdeck_darkannaroom"),
                      Show("spr_darkannaroomdoor_door_open"),
                      Delete("spr_darkannaroomdoor_door", "anm_darkannaroomdoor_tentacles",
                             "anm_darkannaroomdoor_handle",
                             "spr_accomodationdeck_zz_darkannaroomdoor_door")}}}};

const Zone armchair = {
    .word = "armchair",
    .finished_by = {"get_woodpanelpiece1"},
    .here = {Says("armchair_straw"),
             Use{.event = "use_captaincap",
                 .feedback = {"anm_armchair_hat_hh"},
                 .play = {{"anm_armchair_hat_use"}},
                 .scene = {Uncover("krakententacle44", "chessfigurine"),
                           Show("spr_accomodationdeck_zz_armchair_hat",
                                "spr_accomodationdeck_zz_armchair_head_after",
                                "spr_accomodationdeck_zz_armchair_kraken_part",
                                "spr_accomodationdeck_zz_armchair_chess_figure")},
                 .then = {Do("get_chessfigurine"), Do("get_krakententacle44")}},
             Pickup{.event = "get_chessfigurine",
                    .scene = {Delete("spr_accomodationdeck_zz_armchair_chess_figure")}},
             Pickup{.event = "get_krakententacle44",
                    .picture = "inv_krakententacle44",
                    .scene = {Delete("spr_accomodationdeck_zz_armchair_kraken_part")}},
             Use{.event = "use_captainsignetring",
                 .feedback = {"anm_armchair_ring_hh"},
                 .play = {{"anm_armchair_ring_use"}},
                 .scene = {Uncover("woodpanelpiece1"),
                           Show("spr_accomodationdeck_zz_armchair_hand_after",
                                "spr_accomodationdeck_zz_armchair_door_part")}},
             Pickup{.event = "get_woodpanelpiece1",
                    .scene = {Delete("spr_accomodationdeck_zz_armchair_door_part")}},
             Note{"spr_armchair_photo"}}};

}  // namespace

extern const Room rm_accomodationdeck = {
    .word = "accomodationdeck",
    .visit = {.remark = ""},
    .zones = {statue, picture, chandelier, cabindoor, armchair},
    .here = {CutScene{.event = "see_accomodationdeck_ghost_kraken",
                      .follows = {"opn_accomodationdeck"},
                      .play = {{"vid_accomodationdeck_craken_start"}},
                      .scene = {Show("vid_accomodationdeck_craken_idle"),
                                Enable("obj_accomodationdeck_use_net"),
                                Delete("vid_accomodationdeck_craken_start")},
                      .then = {Remark("bbt_accomodationdeck_opn"), Objective("lvl3_task_8")}},
             Use{.event = "use_net",
                 .feedback = {.object = "vid_accomodationdeck_craken_hh",
                              .instead_of = {"vid_accomodationdeck_craken_idle"}},
                 .start = {Delete("vid_accomodationdeck_craken_idle")},
                 .play = {{"vid_accomodationdeck_craken_use_net"}},
                 .scene = {Enable("obj_accomodationdeck_use_harpoon"),
                           Show("vid_accomodationdeck_craken_net_idle"),
                           Delete("vid_accomodationdeck_craken_use_net")},
                 .then = {Remark("bbt_accomodationdeck_net_after")}},
             Use{.event = "use_harpoon",
                 .needs = {"use_net"},
                 .feedback = {.object = "vid_accomodationdeck_craken_net_hh",
                              .instead_of = {"vid_accomodationdeck_craken_net_idle"}},
                 .start = {Delete("anm_accomodationdeck_candelier", "obj_accomodationdeck_captain",
                                  "vid_accomodationdeck_craken_net_idle")},
                 .play = {{"vid_accomodationdeck_craken_dead"}},
                 .scene = {OpenGate("gzz_accomodationdeck_chandelier"),
                           OpenGate("gzz_accomodationdeck_darkannaroomdoor"),
                           OpenGate("gzz_accomodationdeck_armchair"),
                           Show("obj_accomodationdeck_zz_chandelier"),
                           Delete("vid_accomodationdeck_craken_dead")},
                 .then = {Remark("bbt_accomodationdeck_harpoon_after"), Objective("lvl3_task_9")}},
             Tried("acid", "accomodationdeck_use_net", "accomodationdeck_acid"),
             Tried("acid", "accomodationdeck_use_harpoon", "accomodationdeck_acid"),
             Says("accomodationdeck_captain"), Says("accomodationdeck_photo"),
             Says("accomodationdeck_niche"), Says("accomodationdeck_porthole"), MorphItem{22}}};

}  // namespace story::level3
