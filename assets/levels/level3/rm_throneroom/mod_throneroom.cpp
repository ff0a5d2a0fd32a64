// The throne room, in which a knight waits. Its hatch leads down to a lake, and what is found there
// opens the rest of the throne.
#include "assets/story/places.h"

namespace story::level3 {
namespace {

const Zone throne = {
    .word = "throne",
    .finished_by = {"get_brokentoad", "get_shieldemblem", "get_collect2_item_13"},
    .here = {Pickup{.event = "get_monsterhorn", .scene = {Delete("spr_throneroom_zz_throne_horn")}},
             PuzzlePiece{.number = 13, .scene = {Delete("spr_throneroom_zz_throne_collect2")}},
             // Two figurines open one half of the throne.
             Use{.event = "use_thronefigurine1",
                 .needs = {"get_monsterhorn"},
                 .feedback = {"anm_throne_hhpeaks1"},
                 .play = {{"anm_throne_usepeaks1"}},
                 .scene = {Show("spr_throneroom_zz_throne_peaks1")}},
             Use{.event = "use_thronefigurine2",
                 .feedback = {"anm_throne_hhpeaks2"},
                 .play = {{"anm_throne_usepeaks2"}},
                 .scene = {Show("spr_throneroom_zz_throne_peaks2")}},
             Together{.events = {"use_thronefigurine1", "use_thronefigurine2"},
                      .play = {{.object = "anm_throne_dooropen1",
                                .sound = "level3/sfx/aud_open_throne_throneroom",
                                .before = {Hide("spr_throne_door1closed")}}},
                      .scene = {Uncover("mtsignet"), Show("spr_throneroom_zz_throne_door1open"),
                                Delete("spr_throne_door1closed")}},
             Pickup{.event = "get_mtsignet", .scene = {Delete("spr_throneroom_zz_throne_ring")}},
             PictureSays("throne_door1closed", "throne_door"),
             PictureSays("throne_door2closed", "throne_door"),
             // What its crown has lost opens the other.
             Use{.event = "use_crowngem",
                 .feedback = {"anm_throne_hhcristal"},
                 .play = {{"anm_throne_usecristal"}},
                 .scene = {Show("spr_throneroom_zz_throne_gem")}},
             Use{.event = "use_crowndecoration",
                 .feedback = {"anm_throne_hhornament"},
                 .play = {{"anm_throne_useornament"}},
                 .scene = {Show("spr_throneroom_zz_throne_crown")}},
             Together{.events = {"use_crowngem", "use_crowndecoration"},
                      .play = {{.object = "anm_throne_dooropen2",
                                .sound = "level3/sfx/aud_open_door",
                                .before = {Hide("spr_throne_door2closed", "anm_throne_useornament",
                                                "anm_throne_usecristal")}}},
                      .scene = {Uncover("brokentoad", "shieldemblem"),
                                Show("spr_throneroom_zz_throne_door2open"),
                                Delete("spr_throne_door2closed", "anm_throne_useornament",
                                       "anm_throne_usecristal")}},
             Pickup{.event = "get_brokentoad", .scene = {Delete("spr_throneroom_zz_throne_toad")}},
             Pickup{.event = "get_shieldemblem",
                    .scene = {Delete("spr_throneroom_zz_throne_shieldemblem")}}}};

const Zone trainingdummies = {
    .word = "trainingdummies",
    .finished_by = {"get_chainwithhook"},
    .here = {
        Pickup{.event = "get_ironheart25",
               .item = "ironheart55",
               .picture = "inv_ironheart25",
               .scene = {Enable("obj_trainingdummies_use_brokensword"),
                         Delete("spr_throneroom_zz_trainingdummies_heart",
                                "obj_trainingdummies_carpet")}},
        // Each place takes its item when its turn has come. A press on what is drawn there is
        // answered before that, too.
        Says("trainingdummies_carpet", "trainingdummies_use_brokensword"),
        Says("trainingdummies_shield", "trainingdummies_use_shieldemblem"),
        Says("trainingdummies_chain", "trainingdummies_use_file_lvl3"),
        Use{.event = "use_brokensword",
            .needs = {"get_ironheart25"},
            .feedback = {.object = "anm_trainingdummies_hhsword",
                         .instead_of = {"anm_trainingdummies_carpetstaticclosed"}},
            .start = {Delete("anm_trainingdummies_carpetstaticclosed")},
            .play = {{"anm_trainingdummies_usesword"}},
            .scene = {Uncover("thronefigurine2", "tapestrycanvas"),
                      Enable("obj_trainingdummies_use_shieldemblem"),
                      Show("anm_trainingdummies_carpetstaticopen", "anm_throneroom_carpetopen"),
                      Delete("anm_trainingdummies_usesword", "anm_throneroom_carpetclosed",
                             "obj_trainingdummies_shield")}},
        Pickup{.event = "get_thronefigurine2",
               .scene = {Enable("obj_trainingdummies_use_file_lvl3"),
                         Delete("spr_throneroom_zz_trainingdummies_peak",
                                "obj_trainingdummies_chain")}},
        Pickup{.event = "get_tapestrycanvas",
               .scene = {Delete("spr_throneroom_zz_trainingdummies_canvas")}},
        Use{.event = "use_shieldemblem",
            .needs = {"use_brokensword"},
            .feedback = {.object = "anm_trainingdummies_hhamulet1",
                         .with = {{"anm_trainingdummies_hhamulet2"}}},
            .start = {Delete("anm_trainingdummies_hhamulet2")},
            .play = {{"anm_trainingdummies_useamulet"}},
            .scene = {Uncover("dirtyspoon", "spear"),
                      Show("spr_throneroom_zz_trainingdummies_amuletuse",
                           "spr_throneroom_zz_trainingdummies_spear2"),
                      Delete("spr_throneroom_zz_trainingdummies_spear1")}},
        Pickup{.event = "get_dirtyspoon",
               .scene = {Delete("spr_throneroom_zz_trainingdummies_spun")}},
        Pickup{.event = "get_spear", .scene = {Delete("spr_throneroom_zz_trainingdummies_spear2")}},
        PictureSays("trainingdummies_spear", "", Undone("use_shieldemblem")),
        Use{.event = "use_file_lvl3",
            .needs = {"get_thronefigurine2"},
            .feedback = {.object = "anm_trainingdummies_hhhacksaw",
                         .instead_of = {"anm_trainingdummies_hacksawstatic"}},
            .start = {Delete("anm_trainingdummies_hacksawstatic")},
            .play = {{"anm_trainingdummies_usehacksaw"}},
            .scene = {Uncover("chainwithhook")},
            .then = {Do("get_chainwithhook")}},
        Pickup{.event = "get_chainwithhook",
               .scene = {Delete("spr_throneroom_zz_trainingdummies_chain")}}}};

const Zone chest = {
    .word = "chest_lvl3",
    .finished_by = {"get_thronefigurine1", "get_ropeladder_lvl3", "get_scroll",
                    "get_collect2_item_15"},
    .here = {
        Says("chest_lvl3_candles"),
        PuzzlePiece{.number = 15, .scene = {Delete("spr_throneroom_zz_chest_lvl3_collect2")}},
        Use{.event = "use_monsterhorn",
            .feedback = {"anm_chest_lvl3_hh_for_horn"},
            .play = {{"anm_chest_lvl3_using_of_horn"}},
            .scene = {Uncover("thronefigurine1"), Show("spr_throneroom_zz_chest_lvl3_horn")}},
        Pickup{.event = "get_thronefigurine1"},
        Use{.event = "use_chestkey",
            .feedback = {"anm_chest_lvl3_hh_for_key"},
            .play = {{.object = "anm_chest_lvl3_using_of_key",
                      .before = {Hide("spr_chest_lvl3_lid")}}},
            .scene = {Uncover("ropeladder", "scroll"),
                      Show("spr_throneroom_zz_chest_lvl3_opened_cap"),
                      Delete("spr_chest_lvl3_lid", "spr_throneroom_zz_chest_lvl3_cap_closed")}},
        Pickup{
            .event = "get_ropeladder_lvl3",
            .pressed = "spr_chest_lvl3_ropeladder",
            .scene = {Delete("gfx_chest_lvl3_ropeladder", "spr_throneroom_zz_chest_lvl3_ladder")}},
        Pickup{.event = "get_scroll", .scene = {Delete("spr_throneroom_zz_chest_lvl3_scroll")}}}};

// Eight pictures are woven into the canvas. With the last of them a flap comes loose.
const Names kPictures = {"flowers", "hors", "sun", "moon", "butterfly", "berd", "fruit", "cat"};

const Zone tapestry = {
    .word = "tapestry",
    .here = {
        Use{.event = "use_tapestrycanvas",
            .feedback = {.object = "anm_tapestry_hhrag1",
                         .instead_of = {"anm_tapestry_ropestatic"}},
            .play = {{.object = "anm_tapestry_userag1",
                      .before = {Hide("anm_tapestry_ropestatic")}}},
            .scene = {Show("obj_tapestry_carpet_part1", "anm_throneroom_tapesty_closed"),
                      Enable("obj_tapestry_ho_part1", "obj_tapestry_ho_part2"),
                      Delete("anm_tapestry_ropestatic", "anm_tapestry_userag1",
                             "anm_throneroom_tapesty_one")}},
        ListSearch{
            .starts_after = {"use_tapestrycanvas"},
            .list = {{"flowers"},
                     {"hors"},
                     {"sun"},
                     {"moon"},
                     {"butterfly"},
                     {"berd"},
                     {"fruit"},
                     {"cat"},
                     {"key"}},
            .reveals = {{.after = kPictures,
                         .tasks = {"key"},
                         .play = {{.object = "anm_tapestry_rag2open",
                                   .sound = "level3/sfx/aud_win_ho_tapestrycanvas",
                                   .before = {Hide("obj_tapestry_carpet_part2")}}},
                         .scene = {Show("anm_tapestry_rag2openstatic"), Enable("spr_tapestry_key"),
                                   Delete("obj_tapestry_carpet_part2", "anm_tapestry_rag2open")}}},
            .reward = "chestkey",
            .scene = {Show("anm_throneroom_tapesty_open"),
                      Delete("anm_throneroom_tapesty_closed")}}}};

const Zone hatchinfloor = {
    .word = "hatchinfloor",
    .finished_by = {"use_ropeladder_lvl3"},
    .frame = Frame::None,
    .from = Point{773, 596},
    .to = {512, 384},
    .close_button = Point{182, -166},
    .here = {Pickup{.event = "get_ironheart35",
                    .item = "ironheart55",
                    .picture = "inv_ironheart35",
                    .scene = {Delete("spr_throneroom_zz_hatchinfloor_heart")}},
             Use{.event = "use_ropeladder_lvl3",
                 .needs = {"get_ironheart35"},
                 .feedback = {.object = "anm_hatchinfloor_hh_for_ladder",
                              .sound = "level3/sfx/aud_hh_use_ropeladder2"},
                 .sound = "level3/sfx/aud_use_ropeladder_throneroom",
                 .play = {{.object = "anm_hatchinfloor_using_of_ladder1",
                           .with = {{"anm_hatchinfloor_using_of_ladder2"}}}},
                 .scene = {OpenGate("grm_throneroom_unergroundlake"),
                           Show("spr_throneroom_zz_hatchinfloor_ladder")}}}};

// The drawing flies into the frame from where it was let go, and hangs there.
const Step kFlyIntoFrame = [] {
  const Point at = input::Pointer();
  anim::Run("spr_throneroom_throneroomdrawing", anim::Place,
            {{0, 3, at.x, at.y}, {0.3, 3, 701, 224}});
};

}  // namespace

extern const Room rm_throneroom = {
    .word = "throneroom",
    .intro = {.event = "see_intro_3",
              .video = "vid_throneroom_intro_3",
              .then = {GoTo("mg_fighttheknight"),
                       CallAgent("past", {Objective("lvl3_task_1"),
                                          Remark("bbt_throneroom_see_intro_3")})}},
    // The way back opens on the map when the knight's spoils are taken.
    .visit = {.anywhere = {Agents(3), CurrentAgent(2), LockMap("throneroom")},
              .remark = "",
              .then = {HideSkull()}},
    .zones = {throne, trainingdummies, chest, tapestry, hatchinfloor},
    .here = {CutScene{.event = "beg_level3",
                      .anywhere = {Gain("magnifyingglass_lvl3"), Gain("ringwrench_lvl3")}},
             Use{.event = "use_throneroomdrawing",
                 .feedback = {.remark = "", .sound = ""},
                 .sound = "",
                 .play = {{.object = "spr_throneroom_throneroomdrawing",
                           .keys = {{0, 0, 1}, {0.5, 0, 1}, {0.8, 0, 0}},
                           .before = {kFlyIntoFrame},
                           .with = {{.object = "spr_throneroom_hung",
                                     .keys = {{0, 0, 0}, {0.3, 0, 0}, {0.5, 0, 1}}}}},
                          {.object = "anm_throneroom_hatchinfloor",
                           .tag = "DoAnim",
                           .sound = "level3/sfx/aud_use_throneroomdrawing_throneroom"}},
                 .scene = {OpenGate("gzz_throneroom_hatchinfloor"), Show("spr_throneroom_hung")}},
             PictureSays("throneroom_frame", "", Undone("use_throneroomdrawing")),
             Says("throneroom_chain", "throneroom_frame", Undone("use_throneroomdrawing")),
             Says("throneroom_torch"),
             WrongUse{.item = "ironheart55",
                      .place = "gmg_throneroom_fighttheknight",
                      .then = {Remark("bbt_throneroom_heart")}},
             Collectible{10}, MorphItem{18}},
    .hooks = {.pre_open = {Do("beg_level3"),
                           If(Done("win_fighttheknight"), {Delete("spr_throneroom_awake")})}}};

}  // namespace story::level3
