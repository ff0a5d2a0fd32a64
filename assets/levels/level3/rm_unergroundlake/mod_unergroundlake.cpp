// The lake under the throne room. Its waterfall hides the way on, and has to freeze first; the well
// gives up what lies in it once there is light, and something to pull with.
#include "assets/shared/audio.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

// There are letters under the moss.
WrongUse Scratch(const std::string& item) {
  return Tried(item, "monument_use_magnifyingglass_lvl3", "monument_scratch");
}

const Zone monument = {
    .word = "monument",
    .finished_by = {"use_magnifyingglass_lvl3"},
    .here = {Pickup{.event = "get_crowndecoration",
                    .scene = {Delete("spr_unergroundlake_zz_monument_crown")}},
             Pickup{.event = "get_nut", .scene = {Delete("spr_unergroundlake_zz_monument_nut")}},
             Together{.events = {"get_crowndecoration", "get_nut"},
                      .scene = {Enable("obj_monument_use_monumenttoad")}},
             Scratch("ringwrench_lvl3"), Scratch("spear"), Says("monument_moss"),
             Says("monument_seat", "monument_use_monumenttoad"),
             Use{.event = "use_monumenttoad",
                 .needs = {"get_crowndecoration", "get_nut"},
                 .feedback = {"anm_monument_hh_frog"},
                 .play = {{"anm_monument_use_frog"}},
                 .scene = {Enable("obj_monument_use_magnifyingglass_lvl3"),
                           Show("spr_unergroundlake_zz_monument_frog"),
                           Delete("obj_monument_moss", "obj_monument_seat")}},
             Use{.event = "use_magnifyingglass_lvl3",
                 .needs = {"use_monumenttoad"},
                 .feedback = {.object = "anm_monument_moss_hh",
                              .instead_of = {"anm_monument_moss_ststic"}},
                 .play = {{.object = "vid_monument_magnifier",
                           .before = {Hide("anm_monument_moss_ststic")}}},
                 .scene = {OpenGate("gho_unergroundlake_onmonument"),
                           Delete("anm_monument_moss_ststic", "vid_monument_magnifier",
                                  "spr_unergroundlake_zz_monument_moss")}},
             Tried("magnifyingglass_lvl3", "monument_use_magnifyingglass_lvl3", "monument_moss")}};

const Zone lilies = {
    .word = "lilies",
    .finished_by = {"get_tombchestdecoration"},
    .frame = Frame::Under,
    .here = {Says("lilies_pads"),
             Pickup{.event = "get_bucket_lvl3",
                    .scene = {Delete("spr_unergroundlake_zz_lilies_bucket")}},
             Tried("bucket_lvl3", "lilies_clk_water", "lilies_water"),
             // The snail follows the grass and leaves its glue behind.
             Use{.event = "use_snailgrass",
                 .feedback = {.object = "anm_lilies_anm_snail_hh",
                              .instead_of = {"anm_lilies_anm_snail_static"}},
                 .play = {{.object = "anm_lilies_anm_grass_use",
                           .before = {Hide("anm_lilies_anm_snail_static")}}},
                 .scene = {Enable("obj_lilies_use_spoon"),
                           Show("anm_lilies_anm_spoon_hh", "anm_lilies_anm_grass_use_after",
                                "spr_unergroundlake_zz_lilies_trail"),
                           Set({.x = 640, .y = 526}, "spr_unergroundlake_zz_lilies_snail"),
                           Delete("anm_lilies_anm_snail_static", "anm_lilies_anm_grass_use")}},
             Use{.event = "use_spoon",
                 .needs = {"use_snailgrass"},
                 .feedback = {"anm_lilies_anm_spoon_hh"},
                 .play = {{"anm_lilies_anm_spoon_use"}},
                 .scene = {Uncover("snailglue"), Delete("anm_lilies_anm_spoon_use",
                                                        "spr_unergroundlake_zz_lilies_trail")},
                 .then = {Do("get_snailglue")}},
             Pickup{.event = "get_snailglue"},
             Tried("dirtyspoon", "lilies_use_spoon", "lilies_dirtyspoon"),
             Tried("dirtyspoon", "lilies_clk_water", "lilies_wash"),
             Tried("spear", "lilies_use_bluntsaw", "lilies_spear"),
             Tried("file_lvl3", "lilies_use_bluntsaw", "lilies_file"),
             Use{.event = "use_bluntsaw",
                 .feedback = {"anm_lilies_anm_saw_use_hh"},
                 .play = {{"anm_lilies_anm_saw_use"}},
                 .scene = {Uncover("tombchestdecoration"),
                           Show("spr_unergroundlake_zz_lilies_flower_off",
                                "spr_unergroundlake_zz_lilies_ornament"),
                           Delete("spr_unergroundlake_zz_lilies_flower_on")}},
             Pickup{.event = "get_tombchestdecoration",
                    .scene = {Delete("spr_unergroundlake_zz_lilies_ornament")}}}};

// The water roars in the room and, louder, in its close-up, until it freezes.
const std::string kFarWater = "level3/env/aud_unergroundlakewaterfall_env";
const std::string kNearWater = "level3/env/aud_zz_waterfall_env";
const Condition kFlows = Undone("use_freezingsphere");

Step Roar(const std::string& water) {
  return If(kFlows, {[water] { common::PlayAudio("env", water, true, 1); }});
}
Step Hush(const std::string& water) {
  return If(kFlows, {[water] { common::StopAudio("env", water, 1); }});
}
const Step kHushForGood = [] {
  common::StopAudio("env", kNearWater, 1.5);
  common::StopAudio("env", kFarWater, 1);
};

const Zone waterfall = {
    .word = "waterfall",
    .finished_by = {"use_spear"},
    .here = {Says("waterfall_fall", "waterfall_use_freezingsphere"),
             Tried("dirtyspoon", "waterfall_fall", "waterfall_tears"),
             Tried("bucket_lvl3", "waterfall_fall", "waterfall_tears"),
             Use{.event = "use_dirtyspoon",
                 .play = {{"vid_waterfall_spoon"}},
                 .scene = {Uncover("spoon"), Enable("obj_waterfall_use_freezingsphere"),
                           Delete("vid_waterfall_spoon")},
                 .then = {Do("get_spoon")}},
             Pickup{.event = "get_spoon"},
             Use{.event = "use_bucket_lvl3",
                 .play = {{"vid_waterfall_use_bucket"}},
                 .scene = {Show("vid_waterfall_use_stavesacre"),
                           Enable("obj_waterfall_use_stavesacre"),
                           Delete("vid_waterfall_use_bucket")}},
             Use{.event = "use_stavesacre",
                 .needs = {"use_bucket_lvl3"},
                 .play = {{"vid_waterfall_use_stavesacre"}},
                 .scene = {Uncover("buckerofwaterwithstavesacre"),
                           Delete("vid_waterfall_use_stavesacre")},
                 .then = {Do("get_buckerofwaterwithstavesacre")}},
             Pickup{.event = "get_buckerofwaterwithstavesacre"},
             Use{.event = "use_freezingsphere",
                 .feedback = {"anm_waterfall_anm_sphere_hh"},
                 .play = {{.object = "vid_waterfall_use_sphere",
                           .before = {kHushForGood, Hide("vid_waterfall_water_loop")}}},
                 .scene = {Enable("obj_waterfall_use_spear"),
                           Show("spr_waterfall_ice", "anm_waterfall_anm_hh_spear",
                                "spr_unergroundlake_zz_waterfall_back",
                                "vid_unergroundlake_ice_water"),
                           Delete("vid_waterfall_water_loop", "vid_waterfall_use_sphere",
                                  "vid_unergroundlake_waterfall")},
                 .then = {Remark("bbt_waterfall_freezingsphere_after")}},
             Use{.event = "use_spear",
                 .needs = {"use_freezingsphere"},
                 .feedback = {"anm_waterfall_anm_hh_spear"},
                 .play = {{"anm_waterfall_anm_use_spear"}},
                 .scene = {OpenGate("grm_unergroundlake_mtsanctuary"),
                           ShowEnd("spr_unergroundlake_zz_waterfall_spear")}}},
    .hooks = {.open = {Roar(kNearWater)}, .pre_close = {Hush(kNearWater)}}};

// The winch takes three parts, one after the other. Each is set where the last one lies.
Use Winch(const std::string& item, const std::string& part, const Steps& then_there) {
  return {.event = "use_" + item,
          .feedback = {.object = "anm_well_anm_nut_hh", .tag = "anm_nut_hh", .stays = true},
          .play = {{.object = "vid_well_" + part, .before = {Hide("spr_vid_well_" + part)}}},
          .scene = then_there + Steps{Delete("vid_well_" + part, "spr_vid_well_" + part)}};
}

Use Nut() {
  Use row =
      Winch("nut", "nut", {Show("spr_vid_well_wrench"), Enable("obj_well_use_ringwrench_lvl3")});
  row.needs = {"use_chainwithhook"};
  row.feedback.sound = "level3/sfx/aud_hh_use_hut";
  row.sound = "level3/sfx/aud_use_hut_unergroundlake";
  return row;
}
Use Wrench() {
  Use row = Winch("ringwrench_lvl3", "wrench", {Show("spr_well_ringwrench_lvl3_done")});
  row.needs = {"use_nut"};
  return row;
}

const Zone well = {
    .word = "well",
    .finished_by = {"get_closedsphere", "get_feather"},
    .here = {
        Pickup{.event = "get_snailgrass",
               .scene = {Delete("spr_unergroundlake_zz_well_nailgrass")}},
        Use{.event = "use_buckerofwaterwithstavesacre",
            .feedback = {"anm_well_crowngem_hh", "anm_nut_hh"},
            .play = {{.object = "vid_well_bucket",
                      .with = {{.object = "anm_well_anm_insects",
                                .keys = {{0, 0, 1}, {3, 0, 0}}}}}},
            .scene = {Uncover("crowngem"), Enable("spr_well_bucket"),
                      Show("spr_well_bucket", "spr_unergroundlake_zz_well_bucket"),
                      Delete("vid_well_bucket", "anm_well_anm_insects")}},
        PictureSays("well_bucket"), Tried("bucket_lvl3", "well_use_glowinggem", "well_deep"),
        Pickup{.event = "get_crowngem",
               .scene = {Delete("spr_unergroundlake_zz_well_crowngem_up_side")}},
        Winch("chainwithhook", "chain",
              {Show("spr_vid_well_nut", "spr_unergroundlake_zz_well_chain"),
               Enable("obj_well_use_nut")}),
        Nut(), Wrench(),
        Says("well_clk_winch", "well_use_chainwithhook", Undone("use_chainwithhook")),
        Says("well_clk_winch", "well_use_nut", Done("use_chainwithhook") && Undone("use_nut")),
        Says("well_clk_winch", "well_use_ringwrench_lvl3",
             Done("use_nut") && Undone("use_ringwrench_lvl3")),
        Says("well_clk_winch", "", Done("use_ringwrench_lvl3") && Undone("use_glowinggem")),
        Use{.event = "use_glowinggem",
            .feedback = {"anm_well_anm_water_hh"},
            .play = {{.object = "vid_well_lightstone", .before = {Hide("vid_well_darkwater")}}},
            .scene = {Show("vid_well_lightwater", "spr_unergroundlake_zz_well_light"),
                      Delete("vid_well_darkwater", "vid_well_lightstone",
                             "anm_well_anm_light_stone")}},
        Says("well_things", "", Done("use_glowinggem") && Undone("clk_bucket_water")),
        Together{.events = {"use_glowinggem", "use_ringwrench_lvl3"},
                 .scene = {Enable("obj_well_clk_bucket_water"),
                           Set({.input = false}, "spr_well_bucket")}},
        Click{.event = "clk_bucket_water",
              .play = {{.object = "vid_well_bucket_water",
                        .before = {Hide("vid_well_lightwater", "spr_well_bucket",
                                        "spr_well_ringwrench_lvl3_done")}}},
              .scene = {Uncover("closedsphere", "feather"),
                        Show("spr_well_bucket_without_objects",
                             "vid_well_lightwater_without_objects"),
                        Delete("vid_well_lightwater", "spr_well_bucket",
                               "spr_well_ringwrench_lvl3_done", "vid_well_bucket_water")},
              .then = {Do("get_closedsphere"), Do("get_feather")}},
        Pickup{.event = "get_closedsphere"}, Pickup{.event = "get_feather"}}};

}  // namespace

extern const Room rm_unergroundlake = {
    .word = "unergroundlake",
    .zones = {monument, lilies, waterfall, well},
    .here = {Tried("bucket_lvl3", "unergroundlake_clk_water", "lilies_water"),
             Tried("dirtyspoon", "unergroundlake_clk_water", "lilies_wash"),
             SaysAfter({"win_onmonument"}, "unergroundlake_niche"),
             SaysAfter({"get_closedsphere", "get_feather"}, "unergroundlake_light"), Collectible{9},
             MorphItem{19}},
    .hooks = {.pre_open = {Roar(kFarWater)}, .close = {Hush(kFarWater)}}};

}  // namespace story::level3
