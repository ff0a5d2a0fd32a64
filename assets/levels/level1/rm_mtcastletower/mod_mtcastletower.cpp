// The castle tower of a past that should have stayed there. Everything in it serves one door, and
// beyond the door the chapter ends.
#include "assets/shared/audio.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

const Zone mtcastleminiature = {
    .word = "mtcastleminiature",
    .finished_by = {"get_crystal13"},
    .here = {Pickup{.event = "get_wheelhandle",
                    .scene = {Delete("spr_mtcastletower_zz_mtcastleminiature_wheelhandle",
                                     "obj_mtcastleminiature_lock"),
                              Enable("obj_mtcastleminiature_use_ordersignet")}},
             Use{.event = "use_ordersignet",
                 .needs = {"get_wheelhandle"},
                 .feedback = {"anm_mtcastleminiature_hh_ring"},
                 .play = {{"anm_mtcastleminiature_use_ring"}},
                 .scene = {Delete("spr_mtcastletower_zz_mtcastleminiature_box",
                                  "obj_mtcastleminiature_clk_soldiers"),
                           Enable("obj_mtcastleminiature_ho")}},
             Says("mtcastleminiature_clk_towers"), Says("mtcastleminiature_clk_soldiers"),
             Says("mtcastleminiature_lock", "mtcastleminiature_use_ordersignet"),
             OrderedSearch{.event = "win_mtcastleminiature",
                           .starts_after = {"use_ordersignet"},
                           .targets = {"dog", "gnome", "rapier", "shamrock", "truck", "crystal13"},
                           .reward = "get_crystal13"},
             Pickup{.event = "get_crystal13",
                    .item = "crystal33",
                    .from = "spr_mtcastleminiature_win",
                    .picture = "inv_crystal13"}}};

const Zone window = {
    .word = "window",
    .finished_by = {"get_bucketofwater", "get_mutagenicfruit", "get_ringwrench"},
    .here = {Pickup{.event = "get_bucketofwater",
                    .scene = {Delete("spr_mtcastletower_zz_window_bucket")}},
             Pickup{.event = "get_emptyshield",
                    .scene = {Delete("spr_mtcastletower_zz_window_shield", "obj_window_shutters"),
                              Enable("obj_window_use_wire")}},
             Use{.event = "use_wire",
                 .needs = {"get_emptyshield"},
                 .feedback = {"anm_window_hh_doors", "anm_hh_doors"},
                 .play = {{"anm_window_use_wire", "anm_use_wire"}},
                 .scene = {Delete("spr_mtcastletower_zz_window_closed", "spr_window_window_2"),
                           Show("spr_mtcastletower_zz_window_opened", "anm_window_tree_hh"),
                           Enable("obj_window_use_fruitcollector")}},
             Use{.event = "use_fruitcollector",
                 .needs = {"use_wire"},
                 .feedback = {"anm_window_tree_hh", "anm_tree_hh"},
                 .play = {{.object = "anm_window_use_plodosbornik",
                           .tag = "anm_use_plodosbornik",
                           .before = {Hide("anm_window_use_wire")}}},
                 .scene = {Delete("anm_window_use_wire"), Uncover("mutagenicfruit", "ringwrench")},
                 .then = {Do("get_mutagenicfruit"), Do("get_ringwrench")}},
             Pickup{.event = "get_mutagenicfruit"}, Pickup{.event = "get_ringwrench"},
             Says("window_shutters", "window_use_wire")}};

// The machine's flaps for water and fruit rattle together until one of them has been served.
Press AloneAfter(const std::string& other, const std::string& item, const std::string& flap) {
  return {.object = "obj_steammachine_use_" + item,
          .when = Done("use_" + other),
          .feedback = {"anm_steammachine_hh_" + flap}};
}

const Zone steammachine = {
    .word = "steammachine",
    .finished_by = {"get_magnifyingglass", "get_crystal33", "get_powerglobe",
                    "get_collect2_item_5"},
    .here = {
        Says("steammachine_clk_fire"), Says("steammachine_clk_cups"),
        Pickup{.event = "get_wire", .scene = {Delete("spr_mtcastletower_zz_steammachine_wire")}},
        Pickup{.event = "get_magnifyingglass",
               .scene = {Delete("spr_mtcastletower_zz_steammachine_magnifier")}},
        PuzzlePiece{.number = 5},
        Use{.event = "use_wheelhandle",
            .feedback = {"vid_steammachine_wheel_hh"},
            .play = {{.object = "vid_steammachine_handle",
                      .before = {Hide("vid_steammachine_handle_hh")}}},
            .scene = {Delete("vid_steammachine_handle"),
                      Show("vid_steammachine_handle_hh",
                           "spr_mtcastletower_zz_steammachine_handle"),
                      Enable("obj_steammachine_clk_steammachine_handle")}},
        Use{.event = "use_bucketofwater",
            .feedback = {.object = "anm_steammachine_hh_all", .stays = true},
            .play = {{.object = "vid_steammachine_water",
                      .before = {Hide("anm_steammachine_hh_bucket")}},
                     {.object = "anm_steammachine_woter",
                      .before = {Hide("vid_steammachine_water")}},
                     {"anm_steammachine_check_1", "check"}},
            .scene = {Delete("vid_steammachine_water", "anm_steammachine_hh_bucket",
                             "anm_steammachine_woter"),
                      Show("spr_mtcastletower_zz_steammachine_water")}},
        AloneAfter("mutagenicfruit", "bucketofwater", "bucket"),
        Use{.event = "use_mutagenicfruit",
            .feedback = {.object = "anm_steammachine_hh_all", .stays = true},
            .play = {{.object = "anm_steammachine_use_fruit",
                      .before = {Hide("anm_steammachine_hh_fruit")}},
                     {"anm_steammachine_check_2", "check"}},
            .scene = {Delete("anm_steammachine_hh_fruit"),
                      Show("spr_mtcastletower_zz_steammachine_fruit")}},
        AloneAfter("bucketofwater", "mutagenicfruit", "fruit"),
        Together{.events = {"use_bucketofwater", "use_mutagenicfruit"},
                 .scene = {Delete("anm_steammachine_hh_all"),
                           Show("spr_mtcastletower_zz_steammachine_hot")}},
        Click{.event = "clk_steammachine_handle",
              .needs = {"use_bucketofwater", "use_mutagenicfruit"},
              .feedback = {"vid_steammachine_handle_hh"},
              .sound = "level1/sfx/aud_clk_wheelhandle_mtcastletower",
              .play = {{"vid_steammachine_wheel"},
                       {.object = "anm_steammachine_mechanism_part1",
                        .sound = "level1/sfx/aud_open_mechanism"}},
              .scene = {Delete("anm_steammachine_mechanism_part1"),
                        Uncover("crystal33", "powerglobe"),
                        Show("anm_steammachine_mechanism_part2", "anm_steammachine_mechanism_part3",
                             "spr_mtcastletower_zz_steammachine_crystal",
                             "spr_mtcastletower_zz_steammachine_ball")}},
        Pickup{.event = "get_crystal33",
               .picture = "inv_crystal33",
               .scene = {Delete("anm_steammachine_mechanism_part2",
                                "spr_mtcastletower_zz_steammachine_crystal")}},
        Pickup{.event = "get_powerglobe",
               .scene = {Delete("anm_steammachine_mechanism_part3",
                                "spr_mtcastletower_zz_steammachine_ball")}}}};

const Zone mtemblem = {
    .word = "mtemblem",
    .finished_by = {"get_sword"},
    .here = {
        Pickup{.event = "get_fruitcollector",
               .scene = {Delete("spr_mtcastletower_zz_mtemblem_fruitpicker", "obj_mtemblem_emblem"),
                         Enable("obj_mtemblem_use_mtshield")}},
        Use{.event = "use_mtshield",
            .needs = {"get_fruitcollector"},
            .feedback = {"anm_mtemblem_hh"},
            .start = {Delete("spr_mtcastletower_zz_mtemblem_panel1")},
            .play = {{"anm_mtemblem_use"}},
            .scene = {Uncover("sword"), Show("spr_mtcastletower_zz_mtemblem_panel2")}},
        Pickup{.event = "get_sword",
               .scene = {Delete("spr_mtcastletower_zz_mtemblem_sword"),
                         OpenGate("gho_mtcastletower_ordersecret"),
                         Show("spr_mtcastletower_zz_mtemblem_ho")}},
        Says("mtemblem_emblem", "mtemblem_use_mtshield")}};

// Palm and eye belong into the same door.
Use Lock(const std::string& part) {
  const std::string place = "anm_ancientdoor_" + part;
  return {.event = "use_" + part,
          .feedback = {.object = place + "_hh", .with = {{"anm_ancientdoor_door_hh"}}},
          .play = {{place + "_use"}},
          .scene = {Show("spr_mtcastletower_zz_ancientdoor_" + part)}};
}

const Zone ancientdoor = {
    .word = "ancientdoor",
    .finished_by = {"use_palm", "use_eye"},
    .here = {
        Pickup{.event = "get_ordersignet",
               .scene = {Delete("spr_mtcastletower_zz_ancientdoor_ordersignet")}},
        Use{.event = "use_ringwrench",
            .feedback = {"vid_ancientdoor_bolts_hh"},
            .play = {{"vid_ancientdoor_ringwrench"}},
            .keeps_item = true,
            .scene = {Show("spr_ancientdoor_helmet", "spr_ancientdoor_crystal23"),
                      Uncover("helmet", "crystal23"), Delete("vid_ancientdoor_ringwrench")},
            .then = {Do("get_helmet")}},
        Pickup{.event = "get_helmet", .scene = {Delete("spr_mtcastletower_zz_ancientdoor_helmet")}},
        Pickup{.event = "get_crystal23",
               .item = "crystal33",
               .picture = "inv_crystal23",
               .scene = {Delete("spr_mtcastletower_zz_ancientdoor_crystal")}},
        Lock("palm"), Lock("eye")}};

const std::string kTicketVoice = "level1/voc/aud_see_mtcastletower_ticket_and_door_voc";

const Step kHushTicket = [] {
  common::StopAudio("sfx", "level1/sfx/aud_see_mtcastletower_ticket_and_door", 0.2);
  common::StopAudio("voc", kTicketVoice, 0.2);
};

}  // namespace

extern const Room rm_mtcastletower = {
    .word = "mtcastletower",
    // Nobody comes back from here, and what belonged to the other time stays in it.
    .visit = {.anywhere = {LockMap("vodezuzmansion"), Forget("get_stunningdevice"),
                           Lose("brownticket", "mcgrayfounderphoto", "stunningdevice",
                                "nanoscrewdriver")},
              .remark = ""},
    .zones = {mtcastleminiature, window, steammachine, mtemblem, ancientdoor},
    .here = {CutScene{.event = "see_mtcastletower_play_james",
                      .follows = {"opn_mtcastletower"},
                      .sound = "level1/sfx/aud_wakeupjames_mtcastletower",
                      .play = {{"anm_mtcastletower_play_james"}},
                      .scene = {Delete("anm_mtcastletower_play_james")},
                      .then = {CallAgent("past", {Remark("bbt_mtcastletower_opn")})}},
             CutScene{.event = "see_mtcastletower_ticket_and_door",
                      .pressed = "obj_mtcastletower_clk_ticket_and_door",
                      .remark = "bbt_mtcastletower_ticket_and_door",
                      .voice = kTicketVoice,
                      .play = {{.object = "anm_mtcastletower_ticket_and_door_1",
                                .with = {{"anm_mtcastletower_ticket_and_door_2"}}}},
                      .scene = {Delete("obj_mtcastletower_clk_ticket_and_door",
                                       "anm_mtcastletower_ticket_and_door_1",
                                       "anm_mtcastletower_ticket_and_door_2"),
                                Uncover("jamesticket")},
                      .then = {kHushTicket, Do("get_jamesticket"),
                               Remark("bbt_mtcastletower_after_see_ticket_and_door"),
                               Objective("lvl1_task_8")}},
             Pickup{.event = "get_jamesticket"},
             CutScene{.event = "see_outro_1",
                      .follows = {"use_palm", "use_eye"},
                      .video = "vid_mtcastletower_outro_1",
                      .then = {GoTo("rm_chapterend")}},
             Says("mtcastletower_clk_relief", "", Undone("get_sword")),
             Says("mtcastletower_clk_relief", "mtcastletower_clk_hiding_place",
                  Done("win_ordersecret")),
             Says("mtcastletower_clk_emblem"), Says("mtcastletower_clk_window"),
             Says("mtcastletower_clk_castle"), Says("mtcastletower_clk_machine"),
             Says("mtcastletower_clk_banner"), Collectible{4}, MorphItem{8}},
    // A game that was closed during the outro goes on with it, before the room can be seen.
    .hooks = {.pre_open = {
                  If(Done("use_palm", "use_eye") && Undone("see_outro_1"), {Do("see_outro_1")})}}};

}  // namespace story::level1
