// What the player carries through chapter 3, and what can be done with it.
#include "assets/story/contacts.h"
#include "assets/story/director.h"

namespace story::level3 {
namespace {

// The sheet slides on behind the opened scroll, one piece further with each press.
constexpr double kPieceOfSheet = 460;

Click Unroll(int number) {
  const std::string press = "clk_scroll" + std::to_string(number);
  const std::string next = number < 3
                               ? "obj_deploy_inv_scroll_clk_scroll" + std::to_string(number + 1)
                               : "spr_deploy_inv_scroll_throneroomdrawing";
  Click row = {
      .event = press,
      .sound = "level3/sfx/aud_clk_scroll",
      .play = {{.object = "obj_deploy_inv_scroll_list",
                .property = anim::X,
                .keys = {{0, 0, (1 - number) * kPieceOfSheet}, {0.5, 3, -number * kPieceOfSheet}}}},
      .anywhere = {Icon("inv_scroll" + std::to_string(number + 2))},
      .scene = {Enable(next)},
      .then = {Remark("bbt_deploy_inv_scroll_" + std::to_string(number + 1))}};
  if (number == 3) {
    row.anywhere.push_back(Show("spr_scroll_paper"));
    row.scene.push_back(Uncover("throneroomdrawing"));
  }
  return row;
}

Shot Widen(const std::string& object, anim::Property property, double from, double to,
           const std::vector<Shot>& with = {}) {
  return {.object = object,
          .property = property,
          .keys = {{0, 0, from}, {0.5, 3, to}},
          .before = {Show("obj_deploy_inv_scroll_list")},
          .with = with};
}

const ItemView scroll = {
    .item = "scroll",
    .finished_by = {"get_throneroomdrawing"},
    .here = {Use{.event = "use_mtsignet",
                 .feedback = {"anm_deploy_inv_scroll_hh"},
                 .start = {Show("spr_deploy_inv_scroll_1", "spr_deploy_inv_scroll_2")},
                 .play = {{"anm_deploy_inv_scroll_open"},
                          Widen("spr_deploy_inv_scroll_1", anim::X, -45, -305,
                                {Widen("spr_deploy_inv_scroll_2", anim::X, 40, 232),
                                 Widen("obj_deploy_inv_scroll", anim::ClipW, 70, 500),
                                 Widen("obj_deploy_inv_scroll", anim::ClipX, -35, -288)})},
                 .anywhere = {Icon("inv_scroll1"), Show("spr_scroll_bag")},
                 .scene = {Uncover("stavesacre"),
                           Delete("spr_deploy_inv_scroll_slot", "anm_deploy_inv_scroll_open")},
                 .then = {Remark("bbt_deploy_inv_scroll_1")}},
             Pickup{.event = "get_stavesacre",
                    .anywhere = {Delete("spr_scroll_bag")},
                    .scene = {Enable("obj_deploy_inv_scroll_clk_scroll1")}},
             Unroll(1), Unroll(2), Unroll(3),
             Pickup{.event = "get_throneroomdrawing",
                    .anywhere = {Delete("spr_scroll_paper")},
                    .then = {Objective("lvl3_task_3")}}}};

const ItemView brokentoad = {.item = "brokentoad",
                             .becomes = "monumenttoad",
                             .here = {Use{.event = "use_snailglue",
                                          .feedback = {"anm_deploy_inv_brokentoad_hh"},
                                          .play = {{"anm_deploy_inv_brokentoad_using_of_glue"}},
                                          .scene = {Show("spr_deploy_inv_brokentoad_monumenttoad"),
                                                    Uncover("monumenttoad")}},
                                      Pickup{.event = "get_monumenttoad"}}};

// The key wakes its signs, and whoever presses them in the right order wakes the sphere.
const ItemView closedsphere = {
    .item = "closedsphere",
    .becomes = "forceshieldsphere",
    .here = {Use{.event = "use_spherekey",
                 .feedback = {"anm_deploy_inv_closedsphere_hh_use_key"},
                 .play = {{"anm_deploy_inv_closedsphere_use_key_open_sphere"}},
                 .anywhere = {Icon("inv_closedsphere1")},
                 .scene = {Show("anm_deploy_inv_closedsphere_mini_ho_symbols_statics"),
                           Delete("anm_deploy_inv_closedsphere_use_key_open_sphere")}},
             OrderedSearch{
                 .event = "win_closedsphere",
                 .starts_after = {"use_spherekey"},
                 .targets = {"item1", "item2", "item3", "item4", "item5", "item6"},
                 .win = {{.object = "anm_deploy_inv_closedsphere_sphere_on",
                          .sound = "level3/sfx/aud_win_ho_closedsphere",
                          .before = {Hide("anm_deploy_inv_closedsphere_mini_ho_symbols_statics")}}},
                 .scene = {Show("spr_deploy_inv_closedsphere_forceshieldsphere",
                                "anm_deploy_inv_closedsphere_sphere_activated_statics"),
                           Uncover("forceshieldsphere"),
                           Delete("anm_deploy_inv_closedsphere_mini_ho_symbols_statics",
                                  "anm_deploy_inv_closedsphere_sphere_on",
                                  "obj_deploy_inv_closedsphere_ho")}},
             Pickup{.event = "get_forceshieldsphere", .picture = "inv_forceshieldsphere"}}};

const ItemView fishingnet = {
    .item = "fishingnet",
    .becomes = "net",
    .here = {OrderedSearch{.event = "win_fishingnet",
                           .targets = {"item1", "item2", "item3", "item4", "item5", "item6",
                                       "item7", "item8"},
                           .reward = "get_liftmansymbol",
                           .scene = {Uncover("net"), Delete("obj_deploy_inv_fishingnet_ho")}},
             Pickup{.event = "get_liftmansymbol", .pressed = "spr_fishingnet_win"},
             Pickup{.event = "get_net", .scene = {Delete("spr_deploy_inv_fishingnet_light")}}}};

// Arrow and yarn come in any order; the second one loads the harpoon.
const Shot kLoading = {.object = "anm_deploy_inv_unloadedharpoon_use_arrow",
                       .sound = "level3/sfx/aud_use_loading_harpoon",
                       .before = {Hide("anm_deploy_inv_unloadedharpoon_use_rope",
                                       "anm_deploy_inv_unloadedharpoon_use_arrow_first",
                                       "spr_deploy_inv_unloadedharpoon")}};

ItemView UnloadedHarpoon() {
  return {.item = "unloadedharpoon",
          .becomes = "harpoon",
          .here = {
              Use{.event = "use_harpoonarrow",
                  .feedback = {"anm_deploy_inv_unloadedharpoon_hh_arrow"},
                  .play = {{.object = "anm_deploy_inv_unloadedharpoon_use_arrow_first",
                            .when = Undone("use_yarn")}},
                  .anywhere = {Show("spr_unloadedharpoon_2")}},
              Use{.event = "use_yarn",
                  .feedback = {"anm_deploy_inv_unloadedharpoon_hh_rope"},
                  .play = {{"anm_deploy_inv_unloadedharpoon_use_rope"}},
                  .anywhere = {Show("spr_unloadedharpoon_1")}},
              Together{.events = {"use_harpoonarrow", "use_yarn"},
                       .play = {kLoading},
                       .scene = {Show("spr_deploy_inv_unloadedharpoon_harpoon"), Uncover("harpoon"),
                                 Delete("anm_deploy_inv_unloadedharpoon_use_arrow_first",
                                        "anm_deploy_inv_unloadedharpoon_use_rope",
                                        "anm_deploy_inv_unloadedharpoon_use_arrow",
                                        "spr_deploy_inv_unloadedharpoon")}},
              Pickup{.event = "get_harpoon"}}};
}

Press Look(const std::string& thing) {
  return {.object = "obj_deploy_inv_darkannafolder_" + thing,
          .then = {Remark("bbt_deploy_inv_darkannafolder_" + thing)}};
}

const ItemView darkannafolder = {
    .item = "darkannafolder",
    .finished_by = {"get_suitcasekey", "get_newspapercutting"},
    .here = {
        Use{.event = "use_darkannabrooch",
            .feedback = {"anm_deploy_inv_darkannafolder_hh_for_amulet"},
            .play = {{"anm_deploy_inv_darkannafolder_using_of_brooch"}},
            .anywhere = {Icon("inv_darkannafolder1"),
                         Show("spr_darkannafolder_key", "spr_darkannafolder_paper")},
            .scene = {Enable("obj_deploy_inv_darkannafolder_see_flashback_2",
                             "obj_deploy_inv_darkannafolder_artifact",
                             "obj_deploy_inv_darkannafolder_report",
                             "obj_deploy_inv_darkannafolder_photo"),
                      Show("anm_deploy_inv_darkannafolder_right_side_with_key_and_paper",
                           "anm_deploy_inv_darkannafolder_folder_without_right_side",
                           "obj_deploy_inv_darkannafolder_artifact",
                           "obj_deploy_inv_darkannafolder_report",
                           "obj_deploy_inv_darkannafolder_photo"),
                      Delete("anm_deploy_inv_darkannafolder_using_of_brooch")}},
        Look("artifact"), Look("report"), Look("photo"), Look("diary"),
        CutScene{.event = "see_flashback_2",
                 .pressed = "obj_deploy_inv_darkannafolder_see_flashback_2",
                 .video = "vid_darkannafolder_flashback_2",
                 .scene = {Delete("obj_deploy_inv_darkannafolder_see_flashback_2"),
                           Show("spr_deploy_inv_darkannafolder_suitcasekey",
                                "spr_deploy_inv_darkannafolder_paper1"),
                           Enable("spr_deploy_inv_darkannafolder_paper1",
                                  "obj_deploy_inv_darkannafolder_diary"),
                           Uncover("suitcasekey"),
                           Set({.active = true}, "gfx_deploy_inv_darkannafolder_newspapercutting")},
                 .then = {Remark("bbt_flashback_2")}},
        Pickup{.event = "get_suitcasekey", .anywhere = {Delete("spr_darkannafolder_key")}},
        Pickup{.event = "get_newspapercutting",
               .note = "spr_deploy_inv_darkannafolder_paper1",
               .anywhere = {Delete("spr_darkannafolder_paper")}}}};

// The newspaper names a ship's officer, and the device finds his photograph among its contacts.
ItemView JamesConnector() {
  const Contacts contacts = {.item = "jamesconnector_lvl3",
                             .sound = "level3/sfx/aud_clk_connector_dwn_lvl3",
                             .arrows = {"anm_deploy_inv_jamesconnector_lvl3_button_up_add",
                                        "anm_deploy_inv_jamesconnector_lvl3_button_down_add"},
                             .list = "spr_deploy_inv_jamesconnector_lvl3_search_1",
                             .height = 60,
                             .leads_to = {"clk_jamesconnector_lvl3"}};
  const std::string search = "obj_deploy_inv_jamesconnector_lvl3_search";
  const std::string photo = "spr_deploy_inv_jamesconnector_lvl3_titan_photo";
  const std::string device = "spr_deploy_inv_jamesconnector_lvl3_connectorwithhint";
  const std::string cutting = "spr_deploy_inv_jamesconnector_lvl3_newspaper";
  const std::string laid_in = "anm_deploy_inv_jamesconnector_lvl3_after_newspaper_use";
  const std::string still = "anm_deploy_inv_jamesconnector_lvl3_static";
  return {
      .item = "jamesconnector_lvl3",
      .becomes = "connectorwithhint",
      .here =
          {CutScene{
               .event = "opn_jamesconnector_lvl3",
               .hint = "obj_deploy_inv_jamesconnector_lvl3_use_newspapercutting",
               .sound = "level3/sfx/aud_open_connector",
               .play = {{"anm_deploy_inv_jamesconnector_lvl3_connector_open"}},
               .anywhere = {Delete("anm_jamesconnector_lvl3"), Show("anm_jamesconnector_lvl3_1")},
               .scene = {Show(still), Delete("anm_deploy_inv_jamesconnector_lvl3_connector_open")}},
           Says("deploy_inv_jamesconnector_lvl3_panel",
                "deploy_inv_jamesconnector_lvl3_use_newspapercutting"),
           Use{.event = "use_newspapercutting",
               .needs = {"opn_jamesconnector_lvl3"},
               .feedback = {.object = "", .sound = ""},
               .play = {{.object = device,
                         .property = anim::X,
                         .keys = {{0, 0, -34}, {0.2, 3, -186}},
                         .with = {{.object = cutting, .keys = {{0, 0, 0}, {0.09, 0, 1}}},
                                  {.object = cutting,
                                   .property = anim::Scale,
                                   .keys = {{0, 2, 1.25}, {0.3, 2, 1}}}}},
                        {.object = laid_in, .before = {Hide(still)}},
                        {.object = search, .keys = {{0, 0, 0}, {0.3, 0, 1}}}},
               .anywhere = {Set({.res = "assets/levels/level3/inv_jamesconnector_lvl3_2"},
                                "anm_jamesconnector_lvl3_1")},
               .scene = {Delete("obj_deploy_inv_jamesconnector_lvl3_panel"),
                         Enable("obj_deploy_inv_jamesconnector_lvl3_up",
                                "obj_deploy_inv_jamesconnector_lvl3_down"),
                         Show("anm_deploy_inv_jamesconnector_lvl3_button_down_add")},
               .then = {Remark("bbt_deploy_inv_jamesconnector_lvl3_topic")}},
           ContactUp(contacts), ContactDown(contacts),
           CutScene{.event = "clk_jamesconnector_lvl3",
                    .hint = "obj_deploy_inv_jamesconnector_lvl3_call_hint",
                    .sound = "level3/sfx/aud_clk_jamesconnector_lvl3",
                    .play = {{.object = photo,
                              .keys = {{0, 0, 0}, {0.4, 0, 0}, {0.7, 0, 1}},
                              .with = {{.object =
                                            "spr_deploy_inv_jamesconnector_lvl3_search_3_active",
                                        .keys = {{0, 0, 0}, {0.2, 0, 0}, {0.4, 0, 1}}},
                                       {.object = laid_in,
                                        .keys = {{0, 0, 1}, {0.4, 0, 1}, {0.7, 0, 0}}},
                                       {.object = search,
                                        .keys = {{0, 0, 1}, {0.4, 0, 1}, {0.7, 0, 0}}}}}},
                    .scene = {Uncover("connectorwithhint"),
                              Show("spr_deploy_inv_jamesconnector_lvl3_hint"),
                              Delete(laid_in, search, "obj_deploy_inv_jamesconnector_lvl3_use",
                                     "obj_deploy_inv_jamesconnector_lvl3_up",
                                     "obj_deploy_inv_jamesconnector_lvl3_down",
                                     "anm_deploy_inv_jamesconnector_lvl3_up_press",
                                     "anm_deploy_inv_jamesconnector_lvl3_down_press",
                                     "anm_deploy_inv_jamesconnector_lvl3_button_up_add",
                                     "anm_deploy_inv_jamesconnector_lvl3_button_down_add")},
                    .then = {Remark("bbt_deploy_inv_jamesconnector_lvl3_photo")}},
           Pickup{.event = "get_connectorwithhint"}},
      .hooks = {.open = {If(Undone("opn_jamesconnector_lvl3"), {Do("opn_jamesconnector_lvl3")})}}};
}

}  // namespace

extern const Inventory level3_inv = {
    .views = {scroll, brokentoad, closedsphere, fishingnet, UnloadedHarpoon(), darkannafolder,
              JamesConnector()},
    .in_pieces = {
        {"ironheart55",
         {{"get_ironheart15", "spr_ironheart15"},
          {"get_ironheart25", "spr_ironheart25"},
          {"get_ironheart35", "spr_ironheart35"},
          {"get_ironheart45", "spr_ironheart45"},
          {"get_ironheart55", "spr_ironheart55"}}},
        {"krakententacle44",
         {{"get_krakententacle14", "spr_krakententacle14"},
          {"get_krakententacle24", "spr_krakententacle24"},
          {"get_krakententacle34", "spr_krakententacle34"},
          {"get_krakententacle44", "spr_krakententacle44"}}},
        {"phonesign22",
         {{"get_phonesign12", "spr_phonesign12"}, {"get_phonesign22", "spr_phonesign22"}}}}};

}  // namespace story::level3
