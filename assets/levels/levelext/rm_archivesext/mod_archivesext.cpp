// The archives. Behind the racks waits Morpheus, and here the story ends.
#include "assets/story/places.h"

namespace story::levelext {
namespace {

const Condition kJamesPlays = Done("see_greenhouseext_handshake");

constexpr char kRinging[] = "level1/sfx/aud_ringconnector_inv";

// The connector rings from the bar, whenever the racks are open, until it is set.
const Steps kRing = {
    If(Undone("use_connectorext"),
       {Set({.active = true, .visible = true}, "anm_connectorext"), LoopSound(kRinging)})};
const Steps kFallSilent = {
    If(Undone("use_connectorext"),
       {Set({.active = false, .visible = false}, "anm_connectorext"), StopSound(kRinging)})};

const Zone racks = {
    .word = "racksext",
    .finished_by = {"use_leverext"},
    .here = {Says("racksext_books", "archivesext_shelves"),
             Says("racksext_gap", "racksext_use_connectorext"),
             Pickup{.event = "get_silkglovesext",
                    .scene = {Delete("spr_archivesext_zz_racksext_glove")}},
             Pickup{.event = "get_gears2ext",
                    .item = "gears1ext",
                    .picture = "inv_gears2ext",
                    .scene = {Delete("spr_archivesext_zz_racksext_gear")}},
             Together{.events = {"get_silkglovesext", "get_gears2ext"},
                      .scene = {Enable("obj_racksext_use_connectorext")}},
             Use{.event = "use_connectorext",
                 .needs = {"get_silkglovesext", "get_gears2ext"},
                 .start = kFallSilent,
                 .play = {{"anm_racksext_connector_use", "connector_use"}},
                 .scene = {Enable("obj_racksext_use_racksmechanismext"),
                           Show("spr_archivesext_zz_racksext_books_after"),
                           Delete("obj_racksext_gap")}},
             Press{.object = "anm_racksext_connector_use",
                   .then = {Remark("bbt_racksext_connector")}},
             Use{.event = "use_racksmechanismext",
                 .needs = {"use_connectorext"},
                 .feedback = {.object = "anm_racksext_mechanism_hh",
                              .tag = "mechanism_hh",
                              .sound = ""},
                 .play = {{"vid_racksext_use_mechanism"}},
                 .scene = {Enable("obj_racksext_use_screwdriverext_2"),
                           Show("vid_racksext_screwdriver_hh",
                                "spr_archivesext_zz_racksext_mechanism_before"),
                           Delete("vid_racksext_use_mechanism")}},
             Use{.event = "use_screwdriverext_2",
                 .item = "screwdriverext",
                 .needs = {"use_racksmechanismext"},
                 .feedback = {.object = "vid_racksext_screwdriver_hh",
                              .sound = "levelext/sfx/aud_hh_use_screwdriverext2"},
                 .sound = "levelext/sfx/aud_use_screwdriverext_archivesext",
                 .play = {{"vid_racksext_use_screwdriver"}},
                 .scene = {Enable("obj_racksext_use_leverext"),
                           Show("spr_racksext_mechanism2",
                                "spr_archivesext_zz_racksext_mechanism_after"),
                           Delete("vid_racksext_use_screwdriver",
                                  "spr_archivesext_zz_racksext_mechanism_before")}},
             Use{.event = "use_leverext",
                 .needs = {"use_screwdriverext_2"},
                 .feedback = {"anm_racksext_lever_hh", "lever_hh"},
                 .play = {{"anm_racksext_lever_use", "lever_use"}}}},
    .hooks = {.open = kRing, .close = kFallSilent}};

const Zone clock = {
    .word = "clockext",
    .finished_by = {"get_benthandsext"},
    .here = {Says("clockext_books_1", "archivesext_shelves"),
             Says("clockext_books_2", "archivesext_shelves"),
             Says("clockext_face", "clockext_use_clockweightext"),
             Click{.event = "clk_clockext",
                   .sound = "levelext/sfx/aud_clk_clockext",
                   .play = {{"anm_clockext_open_door_2", "open_door_2"}},
                   .scene = {Enable("obj_clockext_use_clockweightext"),
                             Uncover("strawdollext", "mechanismbaseext"),
                             Show("spr_archivesext_zz_clockext_glass_door_open"),
                             Delete("spr_archivesext_zz_clockext_glass_door_closed")}},
             Pickup{.event = "get_strawdollext",
                    .play = {{.object = "anm_clockext_move_dolls_kettlebel",
                              .tag = "move_dolls_kettlebel",
                              .sound = "levelext/sfx/aud_use_banishingdaggerext_archivesext"}},
                    .scene = {Show("anm_clockext_free_kettlebel_static"),
                              Delete("anm_clockext_move_dolls_kettlebel",
                                     "spr_archivesext_zz_clockext_doll")}},
             Pickup{.event = "get_mechanismbaseext",
                    .scene = {Delete("spr_archivesext_zz_clockext_base_machanic")}},
             Use{.event = "use_clockweightext",
                 .needs = {"clk_clockext", "get_mechanismbaseext"},
                 .feedback = {"anm_clockext_hh_use_kettlebel", "hh_use_kettlebel"},
                 .play = {{"anm_clockext_use_kettlebel_get_clock_hands",
                           "use_kettlebel_get_clock_hands"}},
                 .scene = {Show("spr_clockext_benthandsext",
                                "spr_archivesext_zz_clockext_kettlebel_use"),
                           Uncover("benthandsext"), Delete("obj_clockext_face")},
                 .then = {Do("get_benthandsext")}},
             Pickup{.event = "get_benthandsext",
                    .scene = {Delete("spr_archivesext_zz_clockext_clock_hands")}}}};

// Close up to the detail, and back.
const Shot kGoCloser = {.object = "rm_archivesext",
                        .property = anim::Scale,
                        .keys = {{0, 3, 1}, {0.5, 3, 1}, {1, 3, 1.2}},
                        .with = {{.object = "rm_archivesext",
                                  .property = anim::Place,
                                  .keys = {{0, 3, 0}, {0.5, 3, 0}, {1, 3, -162, -86}}}}};
const Shot kStepBack = {.object = "rm_archivesext",
                        .property = anim::Scale,
                        .keys = {{0, 3, 1.2}, {0.5, 3, 1}},
                        .with = {{.object = "rm_archivesext",
                                  .property = anim::Place,
                                  .keys = {{0, 3, -162, -86}, {0.5, 3, 0}}}}};

// Mirror shard and dagger wait for the end of the fight, and each leaves Morpheus weaker.
Use Strike(const std::string& event, const std::string& item, const std::string& picture,
           const std::string& sound) {
  const std::string animation = "anm_archivesext_" + picture;
  return {.event = event,
          .item = item,
          .needs = {"see_archivesext_boss_fight"},
          .feedback = {.object = "anm_archivesext_morpheus_hh",
                       .tag = "morpheus_hh",
                       .instead_of = {"anm_archivesext_morpheus_static"},
                       .with = {{"anm_archivesext_morpheus_hh_over_all", "morpheus_hh_over_all"}},
                       .sound = "levelext/sfx/aud_hh_use_" + sound,
                       .after = {Hide("anm_archivesext_morpheus_hh",
                                      "anm_archivesext_morpheus_hh_over_all")},
                       .stays = true},
          .sound = "levelext/sfx/aud_use_" + item + "_archivesext",
          .play = {{animation + "_use", picture + "_use"}},
          .scene = {Show(animation + "_static"), Delete(animation + "_use")}};
}

}  // namespace

extern const Room rm_archivesext = {
    .word = "archivesext",
    .visit = {.remark = ""},
    .zones = {racks, clock},
    .here = {
        SaysAfter(clock.finished_by, "archivesext_done_clock", "done"),
        Says("archivesext_wall", "archivesext_see_wrong", Undone("see_archivesext_morfeus")),
        Says("archivesext_wall", "archivesext_wall", Done("see_archivesext_morfeus")),
        Says("archivesext_shelves_1", "archivesext_shelves"),
        Says("archivesext_shelves_2", "archivesext_shelves"),
        CutScene{
            .event = "see_archivesext_wrong",
            .pressed = "obj_archivesext_see_wrong",
            .sound = "levelext/sfx/aud_see_archivesext_wrong",
            .voice = "",
            .play = {kGoCloser, {"anm_archivesext_something_wrong", "something_wrong"}, kStepBack},
            .scene = {Delete("obj_archivesext_see_wrong", "anm_archivesext_something_wrong")},
            .then = {Remark("bbt_archivesext_see_wrong")}},
        CutScene{
            .event = "see_archivesext_morfeus",
            .follows = {"use_racksmechanismext", "use_screwdriverext_2", "use_leverext"},
            .video = "vid_archivesext_morfeus",
            .anywhere = {Agents(3), CurrentAgent(3)},
            .scene = {Delete("spr_archivesext_zz_racksext",
                             "spr_archivesext_zz_racksext_books_after",
                             "spr_archivesext_zz_racksext_mechanism_after"),
                      Enable("obj_archivesext_use_fireextinguisherext"),
                      Show("vid_archivesext_smoke", "anm_archivesext_brown_static")},
            // Whoever has never looked at the wall sees now what was behind it.
            .then = {If(Undone("see_archivesext_wrong"), {Mark("see_archivesext_wrong")}),
                     GoTo("rm_greenhouseext"), CallAgent("not", {Objective("lvlext_task_5")})}},
        Use{.event = "use_fireextinguisherext",
            .needs = {"see_archivesext_morfeus"},
            .sound = "levelext/sfx/aud_use_fireextinguisherext_archivesext"},
        CutScene{
            .event = "see_archivesext_boss_fight",
            .follows = {"use_fireextinguisherext"},
            .video = "vid_archivesext_boss_fight",
            .scene = {Enable("obj_archivesext_use_mirrorshardext_2",
                             "obj_archivesext_use_banishingdaggerext"),
                      Show("anm_archivesext_vozo_brown_static", "anm_archivesext_morpheus_static"),
                      Delete("vid_archivesext_smoke", "anm_archivesext_brown_static")},
            .then = {Remark("bbt_archivesext_see_boss_fight")}},
        Strike("use_mirrorshardext_2", "mirrorshardext", "mirrorshardext", "mirrorshard2ext"),
        Strike("use_banishingdaggerext", "banishingdaggerext", "ritualdaggerext",
               "banishingdaggerext"),
        Together{.events = {"use_mirrorshardext_2", "use_banishingdaggerext"},
                 .scene = {OpenGate("gmg_archivesext_battlingmorpheusext")},
                 .then = {GoTo("mg_battlingmorpheusext")}},
        Says("archivesext_ladder"),
        // At the end it is James himself who reads them.
        Says("archivesext_book"), Says("archivesext_book", "archivesext_book_james", kJamesPlays),
        Says("archivesext_sheets_1", "archivesext_sheets"),
        Says("archivesext_sheets_1", "archivesext_sheets_james", kJamesPlays),
        Says("archivesext_sheets_2", "archivesext_sheets"),
        Says("archivesext_sheets_2", "archivesext_sheets_james", kJamesPlays),
        Press{.object = "anm_archivesext_brown_static", .then = {Remark("bbt_archivesext_brown")}},
        Press{.object = "anm_archivesext_vozo_brown_static",
              .then = {Remark("bbt_archivesext_vozo_brown")}},
        Collectible{13}, MorphItem{25}}};

}  // namespace story::levelext
