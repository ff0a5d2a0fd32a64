// What the player carries through chapter 1, and what can be done with it.
#include "assets/levels/level1/inv_deploy/items.h"
#include "assets/story/director.h"

namespace story::level1 {
namespace {

// A thing in the bag comes near to be looked at, or goes back. After a load it is where it belongs.
Shot Zoom(const std::string& thing, bool near) {
  const std::string small = "spr_deploy_inv_annabag_" + thing;
  const std::string large = "anm_deploy_inv_annabag_" + thing + "_open";
  const Step fly = [=](Director& director) {
    if (!director.open) return;
    const anim::Key there = {0, 3, scene::Get(small).x, scene::Get(small).y};
    const anim::Key here = {0, 3, -683, -384};
    anim::Keys keys = {near ? there : here, near ? here : there};
    keys.back().time = 0.3;
    anim::Run(large, anim::Place, keys);
  };
  const double from = near ? 0 : 1, to = near ? 1 : 0;
  return {.object = large,
          .property = anim::Scale,
          .keys = {{0, 3, from}, {0.3, 3, to}},
          .before = {Show(large), fly},
          .with = {{.object = small, .keys = {{0, 0, to}, {0.3, 0, from}}}}};
}

const ItemView annabag = {
    .item = "annabag",
    .finished_by = {"get_annaticket", "get_nailscissors"},
    .here = {Click{.event = "clk_annabag1",
                   .play = {{"anm_deploy_inv_annabag_bag_open"}},
                   .anywhere = {Icon("inv_annabag_1")},
                   .scene = {Enable("obj_deploy_inv_annabag_clk_annabag2")}},
             Click{.event = "clk_annabag2",
                   .remark = "bbt_annabag_clk_purse",
                   .play = {Zoom("purse", true), {"anm_deploy_inv_annabag_purse_open"}},
                   .anywhere = {Icon("inv_annabag_2")},
                   .scene = {Set({.x = -94}, "spr_deploy_inv_annabag_purse"),
                             Enable("obj_deploy_inv_annabag_clk_annabag3",
                                    "anm_deploy_inv_annabag_purse_open")}},
             Click{.event = "clk_annabag3",
                   .play = {Zoom("purse", false)},
                   .anywhere = {Icon("inv_annabag_3")},
                   .scene = {Enable("obj_deploy_inv_annabag_clk_annabag4"),
                             Set({.tag = "animtag_purse_state2"}, "spr_deploy_inv_annabag_purse"),
                             Delete("anm_deploy_inv_annabag_purse_open")}},
             Click{.event = "clk_annabag4",
                   .remark = "bbt_annabag_clk_device",
                   .play = {Zoom("device", true), {"anm_deploy_inv_annabag_device_open"}},
                   .anywhere = {Icon("inv_annabag_4")},
                   .scene = {Enable("obj_deploy_inv_annabag_clk_annabag5",
                                    "anm_deploy_inv_annabag_device_open")}},
             Click{.event = "clk_annabag5",
                   .play = {Zoom("device", false)},
                   .anywhere = {Icon("inv_annabag_3")},
                   .scene = {Uncover("annaticket"),
                             Set({.tag = "animtag_device_state2"}, "spr_deploy_inv_annabag_device"),
                             Delete("anm_deploy_inv_annabag_device_open")}},
             Pickup{.event = "get_annaticket", .scene = {Uncover("nailscissors")}},
             Pickup{.event = "get_nailscissors"}}};

const ItemView warmclothes = {
    .item = "warmclothes",
    .finished_by = {"get_climbinghook"},
    .here = {Use{.event = "use_nailscissors",
                 .feedback = {"anm_deploy_inv_warmclothes_scissors_hh"},
                 .play = {{"anm_deploy_inv_warmclothes_scissors_use"}},
                 .anywhere = {Icon("inv_climbinghook_2")},
                 .scene = {Uncover("climbinghook")}},
             Pickup{.event = "get_climbinghook",
                    .scene = {Delete("spr_deploy_inv_warmclothes_hook_shadow")}}}};

// Read is what was opened and closed again.
const ItemView vikingletter = {
    .item = "vikingletter",
    .here = {CutScene{.event = "opn_vikingletter",
                      .hint = "obj_deploy_inv_vikingletter_letter_close"}},
    .hooks = {.pre_close = {Do("opn_vikingletter")}}};

// A part of the drone, held to where another one belongs.
WrongUse Misplaced(const std::string& part, const std::string& other) {
  return Tried(part, "deploy_inv_brokendrone_use_" + other, "deploy_inv_brokendrone_misplaced");
}

const ItemView brokendrone = {
    .item = "brokendrone",
    .becomes = "drone",
    .here = {Use{.event = "use_ropeladder",
                 .feedback = {.object = "anm_deploy_inv_brokendrone_ladder_hh", .stays = true},
                 .play = {{"anm_deploy_inv_brokendrone_ladder_use"}},
                 .anywhere = {Show("spr_brokendrone_drone_4")}},
             Use{.event = "use_droneremote",
                 .feedback = {"anm_deploy_inv_brokendrone_controller_hh"},
                 .play = {{"anm_deploy_inv_brokendrone_contoller_use"}},
                 .anywhere = {Show("spr_brokendrone_drone_2")}},
             Use{.event = "use_droneblade22",
                 .feedback = {"anm_deploy_inv_brokendrone_blades_hh"},
                 .play = {{"anm_deploy_inv_brokendrone_blades_use"}},
                 .anywhere = {Show("spr_brokendrone_drone_3")}},
             Misplaced("droneblade22", "droneremote"), Misplaced("droneblade22", "ropeladder"),
             Misplaced("droneremote", "droneblade22"), Misplaced("droneremote", "ropeladder"),
             Misplaced("ropeladder", "droneblade22"), Misplaced("ropeladder", "droneremote"),
             Together{.events = {"use_ropeladder", "use_droneremote", "use_droneblade22"},
                      .scene = {Uncover("drone")}},
             Pickup{.event = "get_drone"}}};

// The shield's icon shows what it holds.
Steps ShieldIcon(const std::string& alone, const std::string& other) {
  return {If(Undone(other), {Icon(alone)}), If(Done(other), {Icon("inv_mtshield3")})};
}

const ItemView emptyshield = {
    .item = "emptyshield",
    .becomes = "mtshield",
    .here = {Use{.event = "use_crystal33",
                 .feedback = {"anm_deploy_inv_emptyshield_crystal_hh"},
                 .play = {{"anm_deploy_inv_emptyshield_crystal"}},
                 .anywhere = ShieldIcon("inv_mtshield1", "use_helmet")},
             Use{.event = "use_helmet",
                 .feedback = {"anm_deploy_inv_emptyshield_helmet_hh"},
                 .play = {{"anm_deploy_inv_emptyshield_helmet"}},
                 .anywhere = ShieldIcon("inv_mtshield2", "use_crystal33")},
             Together{.events = {"use_crystal33", "use_helmet"}, .scene = {Uncover("mtshield")}},
             Pickup{.event = "get_mtshield"}}};

const ItemView sword = {.item = "sword",
                        .becomes = "enhancedsword",
                        .here = {Use{.event = "use_powerglobe",
                                     .feedback = {"anm_deploy_inv_sword_hh"},
                                     .play = {{"anm_deploy_inv_sword_ball"}},
                                     .anywhere = {Icon("inv_enhancedsword")},
                                     .scene = {Uncover("eye", "enhancedsword")}},
                                 Pickup{.event = "get_eye"}, Pickup{.event = "get_enhancedsword"},
                                 // Nobody leaves the eye behind.
                                 Press{.object = "spr_deploy_inv_sword_enhancedsword",
                                       .when = Undone("get_eye"),
                                       .then = {Do("get_eye"), Do("get_enhancedsword")}}}};

}  // namespace

extern const Inventory level1_inv = {
    .scenes = {"connectors", "heirdiary"},
    .views = {annabag, warmclothes, vikingletter, BrownConnector(), brokendrone, HeirDiary(),
              emptyshield, sword, JamesConnector()},
    .in_pieces = {
        {"vikingsymbolhalf1",
         {{"get_vikingsymbolhalf1", "spr_vikingsymbolhalf1"},
          {"get_vikingsymbolhalf2", "spr_vikingsymbolhalf2"}}},
        {"droneblade22",
         {{"get_droneblade12", "spr_droneblade12"}, {"get_droneblade22", "spr_droneblade22"}}},
        {"mouldingpiece44",
         {{"get_mouldingpiece14", "spr_mouldingpiece1"},
          {"get_mouldingpiece23", "spr_mouldingpiece2"},
          {"get_mouldingpiece34", "spr_mouldingpiece3"},
          {"get_mouldingpiece44", "spr_mouldingpiece4"}}},
        {"crystal33",
         {{"get_crystal13", "spr_crystal1"},
          {"get_crystal23", "spr_crystal2"},
          {"get_crystal33", "spr_crystal3"}}}}};

}  // namespace story::level1
