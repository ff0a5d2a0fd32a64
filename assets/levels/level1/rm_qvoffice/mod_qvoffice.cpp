// The agency office, where the game begins.
#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/story/director.h"

namespace story::level1 {
namespace {

// An agent presents himself: voice, text and lip-sync video.
void Present(const std::string& agent, const Fn& end) {
  common::PlayAudio("voc", "level1/voc/aud_int_qvoffice_" + agent);
  common_impl::ShowBbt("str_qvoffice_" + agent + "_int");
  video::Play("vid_qvoffice_" + agent + "_int", end);
}

// The first press on either agent after a load presents both, James first.
Step Greet(const std::string& agent) {
  return [agent](Director& director) {
    if (director.flags.count("presented")) return common_impl::ShowBbt("bbt_qvoffice_clk_" + agent);
    const Names agents = {"obj_qvoffice_clk_brown", "obj_qvoffice_clk_james"};
    scene::SetAll({"vid_qvoffice_brown_int", "vid_qvoffice_james_int"},
                  {.visible = true, .alpha = 1});
    scene::SetAll(agents, {.input = false});
    Present("james", [&director, agents] {
      Present("brown", [&director, agents] {
        director.flags.insert("presented");
        scene::SetAll(agents, {.input = true});
      });
    });
  };
}

// A card on the scanner. The press answers alike for all three.
Use Card(const std::string& owner, const std::string& swipe) {
  return {.event = "use_" + owner + "accesscard",
          .feedback = {.object = "anm_qvoffice_scaner_hh",
                       .instead_of = {"anm_qvoffice_scaner_background"},
                       .remark = "bbt_qvoffice_use_" + swipe + "accesscard",
                       .sound = "level1/sfx/aud_hh_use_annaaccesscard",
                       .stays = true},
          .play = {{"anm_qvoffice_use_cart_" + swipe}}};
}

WrongUse OnComputer(const std::string& card) {
  return Tried(card, "qvoffice_clk_computer", "qvoffice_card_wrong");
}

const Steps kTutorial = {
    Tutorial(101),
    If(Done("dlg_qvoffice_james_and_brown") && Undone("clk_book"), {Tutorial(2)}),
    If(Done("clk_book") && Undone("get_qvamulet"), {Tutorial(3)}),
    If(Done("get_annaaccesscard", "get_jamesaccesscard") && Undone("use_annaaccesscard"),
       {Tutorial(4)}),
    If(Done("get_qvamulet") && Undone("use_qvamulet"), {Tutorial(5)}),
    If(Done("use_annaaccesscard", "use_brownaccesscard", "use_jamesaccesscard") &&
           Undone("opn_background"),
       {Tutorial(6)}),
    If(Done("see_zirnelreport"), {Tutorial(7)})};

}  // namespace

extern const Room rm_qvoffice = {
    .word = "qvoffice",
    .intro = {.event = "see_intro_1",
              .sound = "level1/sfx/aud_change_character",
              .video = "vid_qvoffice_intro",
              .then = {CallAgent("now", {Remark("bbt_qvoffice_see_intro_1"),
                                         Objective("lvl1_task_0"), Tutorial(1)})}},
    .visit = {.anywhere = {Agents(3), CurrentAgent(3), SkullWaits(false)},
              .remark = "",
              .then = {HideSkull()}},
    .here = {Talk{.event = "dlg_qvoffice_james_and_brown",
                  .pressed = {"obj_qvoffice_clk_james_and_brown",
                              "obj_qvoffice_clk_james_and_brown_focus"},
                  .hint = "obj_qvoffice_clk_james_and_brown_focus",
                  .lines = {{.icon = "assets/levels/level1/rm_qvoffice/layers/james_portret"},
                            {.gesture = {.object = "anm_qvoffice_james_dg",
                                         .instead_of = "anm_qvoffice_james_background",
                                         .leaves = "anm_qvoffice_james_background",
                                         .locks = false}},
                            {.icon = "assets/levels/level1/rm_qvoffice/layers/brown_portret",
                             .gesture = {.object = "anm_qvoffice_brown_cart",
                                         .instead_of = "anm_qvoffice_brown_stat",
                                         .locks = false}}},
                  .scene = {Delete("obj_qvoffice_clk_james_and_brown", "anm_qvoffice_brown_stat"),
                            Enable("spr_qvoffice_brownaccesscard", "obj_qvoffice_layers_info"),
                            ShowEnd("anm_qvoffice_brown_cart")},
                  .then = {Do("get_brownaccesscard"),
                           Remark("bbt_qvoffice_after_dlg_james_and_brown"),
                           Objective("lvl1_task_1"), Tutorial(2)}},
             Press{.object = "obj_qvoffice_clk_brown", .then = {Greet("brown")}},
             Press{.object = "obj_qvoffice_clk_james", .then = {Greet("james")}},
             Pickup{.event = "get_brownaccesscard",
                    .scene = {Show("anm_qvoffice_brown_stat2"), Delete("anm_qvoffice_brown_cart")}},

             Click{.event = "clk_book",
                   .play = {{"anm_qvoffice_turning_pages"}},
                   .scene = {Uncover("annaaccesscard", "qvamulet")},
                   .then = {Remark("bbt_qvoffice_clk_book"), Tutorial(3)}},
             Pickup{.event = "get_annaaccesscard"},
             Pickup{.event = "get_qvamulet", .then = {Tutorial(5)}},
             Use{.event = "use_qvamulet",
                 .feedback = {"anm_qvoffice_box_hh"},
                 .play = {{"anm_qvoffice_use_amulet"}},
                 .scene = {Uncover("jamesaccesscard", "inkpot")}},
             Pickup{.event = "get_jamesaccesscard", .then = {Tutorial(4)}},
             Pickup{.event = "get_inkpot"},

             Card("brown", "brown"),
             Card("anna", "vozo"),
             Card("james", "james"),
             OnComputer("brownaccesscard"),
             OnComputer("annaaccesscard"),
             OnComputer("jamesaccesscard"),
             Together{.events = {"use_brownaccesscard", "use_annaaccesscard",
                                 "use_jamesaccesscard"},
                      .play = {{.object = "anm_qvoffice_scanning",
                                .sound = "level1/sfx/aud_use_scaner_qvoffice",
                                .before = {Hide("anm_qvoffice_scaner_background")}},
                               {.object = "anm_qvoffice_ho_activation",
                                .sound = "level1/sfx/aud_open_switch",
                                .before = {Hide("anm_qvoffice_ho_back")}}},
                      .scene = {Show("anm_qvoffice_scaner_background2"),
                                OpenGate("gho_qvoffice_background"),
                                Delete("anm_qvoffice_use_cart_brown", "anm_qvoffice_use_cart_vozo",
                                       "anm_qvoffice_use_cart_james", "anm_qvoffice_scaner_hh",
                                       "anm_qvoffice_scanning", "anm_qvoffice_scaner_background")},
                      .then = {Tutorial(6)}},

             CutScene{.event = "see_zirnelreport",
                      .follows = {"win_background"},
                      .remark = "bbt_qvoffice_see_zirnelreport",
                      .play = {{"anm_qvoffice_vozo_hand"}},
                      .scene = {Delete("anm_qvoffice_vozo_hand")},
                      .then = {Tutorial(7)}},
             Use{.event = "use_inkpot",
                 .feedback = {"anm_qvoffice_pen_hh"},
                 .play = {{"anm_qvoffice_use_inkwell"}},
                 .scene = {Enable("obj_qvoffice_use_zirnelreport"), Show("anm_qvoffice_use_pen"),
                           Delete("spr_qvoffice_pen")}},
             Use{.event = "use_zirnelreport",
                 .needs = {"use_inkpot"},
                 .feedback = {.sound = ""},
                 .play = {{"anm_qvoffice_use_report"}, {"anm_qvoffice_use_pen"}}},
             Tried("zirnelreport", "qvoffice_clk_james", "qvoffice_report_wrong"),
             Tried("zirnelreport", "qvoffice_clk_brown", "qvoffice_report_wrong"),
             CutScene{.event = "see_qvoffice_meeting_and_cruise",
                      .follows = {"use_zirnelreport"},
                      .video = "vid_qvoffice_meeting_and_cruise",
                      .then = {GoTo("rm_ballroom")}},
             Says("qvoffice_clk_window"),
             Says("qvoffice_clk_photo"),
             Says("qvoffice_clk_books"),
             Says("qvoffice_clk_bags"),
             Says("qvoffice_clk_map"),
             Says("qvoffice_clk_clock"),
             Says("qvoffice_clk_computer"),
             Says("qvoffice_clk_computer", "qvoffice_clk_printed", Done("win_background")),
             Says("qvoffice_clk_lighthouse"),
             Says("qvoffice_clk_bottle"),
             Says("qvoffice_clk_fire"),
             Says("qvoffice_clk_mug"),
             Says("qvoffice_clk_lamp"),
             Says("qvoffice_clk_pen"),
             Says("qvoffice_clk_blotter"),
             Says("qvoffice_clk_scanner"),
             Says("qvoffice_clk_drawers"),
             Says("qvoffice_clk_desk"),
             Says("qvoffice_clk_strongbox"),
             Says("qvoffice_clk_pages"),
             MorphItem{1}},
    // Whoever comes back reads where he was. The first page must be answered before any other.
    .hooks = {.open = {If(Done("see_intro_1") && !Started("see_tutorial"), {Tutorial(1)}),
                       If(Started("see_tutorial"), kTutorial)}}};

}  // namespace story::level1
