// What the player carries through the bonus chapter, and what can be done with it.
#include "assets/levels/levelext/inv_deploy/items.h"
#include "assets/rules/item_zoom.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/lock.h"
#include "assets/story/contacts.h"
#include "assets/story/director.h"

namespace story::levelext {
namespace {

const ItemView archivistsbrokenfigurine = {
    .item = "archivistsbrokenfigurineext",
    .folder = "inv_iparchivistsbrokenfigurineext",
    .becomes = "archivistext",
    .here = {
        Use{.event = "use_figurineshards1ext",
            .feedback = {.object = "anm_deploy_inv_archivistsbrokenfigurineext_hh_for_pieces",
                         .tag = "hh_for_pieces",
                         .stays = true},
            .sound = "levelext/sfx/aud_use_figurineshards1ext_iparchivistsbrokenfigurineext",
            .play = {{"anm_deploy_inv_archivistsbrokenfigurineext_using_of_pieces",
                      "using_of_pieces"}},
            .anywhere = {Icon("inv_archivistext_1")},
            .scene = {Enable("obj_deploy_inv_archivistsbrokenfigurineext_use_glueext"),
                      Delete("spr_deploy_inv_archivistsbrokenfigurineext_body")}},
        Use{.event = "use_glueext",
            .needs = {"use_figurineshards1ext"},
            .feedback = {.sound = ""},
            .sound = "levelext/sfx/aud_use_glueext_iparchivistsbrokenfigurineext",
            .play = {{"anm_deploy_inv_archivistsbrokenfigurineext_using_of_glue", "using_of_glue"},
                     {.object = "anm_deploy_inv_archivistsbrokenfigurineext_glued_pieces",
                      .tag = "glued_pieces",
                      .before = {Hide("anm_deploy_inv_archivistsbrokenfigurineext_using_of_glue",
                                      "anm_deploy_inv_archivistsbrokenfigurineext_using_of_pieces",
                                      "anm_deploy_inv_archivistsbrokenfigurineext_hh_for_pieces"),
                                 Show("spr_deploy_inv_archivistsbrokenfigurineext_archivistext")}}},
            .scene = {Show("spr_deploy_inv_archivistsbrokenfigurineext_archivistext"),
                      Uncover("archivistext"),
                      Delete("anm_deploy_inv_archivistsbrokenfigurineext_using_of_pieces",
                             "anm_deploy_inv_archivistsbrokenfigurineext_using_of_glue",
                             "anm_deploy_inv_archivistsbrokenfigurineext_hh_for_pieces")}},
        Pickup{.event = "get_archivistext"}}};

// Once it is unrolled and put away again, the vision comes in the greenhouse. There the letters
// swim away from whoever reads them, and it closes by itself.
const Condition kInGreenhouse = {{}, [] { return common::GetCurrentRoom() == "rm_greenhouseext"; }};
const Action kLettersSwim = {{"anm_deploy_inv_scrollpieceext_letters", "swim"}};

const ItemView scrollpiece = {
    .item = "scrollpieceext",
    .here = {Click{.event = "clk_scrollpieceext",
                   .sound = "levelext/sfx/aud_clk_scrollpieceext_scrollpieceext",
                   .play = {{.object = "spr_deploy_inv_scrollpieceext_scroll",
                             .keys = {{0, 0, 1}, {0.3, 0, 0}},
                             .with = {{.object = "spr_deploy_inv_scrollpieceext_paper",
                                       .keys = {{0, 0, 0}, {0.3, 0, 1}}}}}},
                   .scene = {Delete("spr_deploy_inv_scrollpieceext_scroll")}},
             SaysAfter({"clk_scrollpieceext"}, "deploy_inv_scrollpieceext_letters",
                       "deploy_inv_scrollpieceext_elsewhere"),
             Press{.object = "obj_deploy_inv_scrollpieceext_letters",
                   .when = kInGreenhouse,
                   .then = {Remark("bbt_deploy_inv_scrollpieceext_letters"),
                            Disable("obj_deploy_inv_scrollpieceext_letters"), [](Director& view) {
                              view.Play(kLettersSwim, common_impl::HideDeployInv);
                            }}}}};

const ItemView saturnwithoutring = {
    .item = "saturnwithoutringext",
    .folder = "inv_ipsaturnwithoutringext",
    .becomes = "saturnext",
    .here = {
        Use{.event = "use_saturnsext",
            .feedback = {.object = "anm_deploy_inv_saturnwithoutringext_hh_use_ring",
                         .tag = "hh_use_ring",
                         .sound = "levelext/sfx/aud_hh_use_saturnringext"},
            .sound = "levelext/sfx/aud_use_saturnringext_ipsaturnwithoutringext",
            .play = {{"anm_deploy_inv_saturnwithoutringext_use_ring_open_cache",
                      "use_ring_open_cache"}},
            .anywhere = {Icon("inv_saturnext_2")},
            .scene = {Uncover("cagedecoration2ext")}},
        Pickup{
            .event = "get_cagedecoration2ext",
            .play = {{.object = "anm_deploy_inv_saturnwithoutringext_close_cache",
                      .tag = "close_cache",
                      .before = {Hide("anm_deploy_inv_saturnwithoutringext_use_ring_open_cache")}}},
            .anywhere = {Icon("inv_saturnext")},
            .scene = {Show("spr_deploy_inv_saturnwithoutringext_saturnext"), Uncover("saturnext"),
                      Delete("anm_deploy_inv_saturnwithoutringext_use_ring_open_cache")}},
        Pickup{.event = "get_saturnext"}}};

// One paint after the other is the same movement three times.
Shot Paint(const std::string& color, const std::string& ending = "") {
  return {.object = "anm_deploy_inv_paintingminiatureext_" + color + ending,
          .tag = "anm_paint_" + color + ending};
}

const ItemView paintingminiature = {
    .item = "paintingminiatureext",
    .becomes = "miniatureandpaintsext",
    .here = {Use{.event = "use_paint1ext",
                 .feedback = {.object = "anm_deploy_inv_paintingminiatureext_white_hh",
                              .tag = "anm_paint_white_hh",
                              .with = {Paint("yellow", "_hh"), Paint("green", "_hh")},
                              .remark = "bbt_deploy_inv_paintingminiatureext_use_use_paint1ext"},
                 .start = {Delete("anm_deploy_inv_paintingminiatureext_yellow_hh",
                                  "anm_deploy_inv_paintingminiatureext_green_hh")},
                 .sound = "levelext/sfx/aud_use_paint1ext_paintingminiatureext",
                 .play = {{.object = "anm_deploy_inv_paintingminiatureext_yellow",
                           .tag = "anm_paint_yellow",
                           .with = {Paint("white"), Paint("green")}}},
                 .anywhere = {Icon("inv_paintingminiatureext_2")},
                 .scene = {Uncover("miniatureandpaintsext")}},
             Pickup{.event = "get_miniatureandpaintsext"}}};

const ItemView scroll = {
    .item = "scrollext",
    .finished_by = {"get_treeamuletext", "get_silverkeyext"},
    .here = {
        Use{.event = "use_mtknightsignetext",
            .feedback = {"anm_deploy_inv_scrollext_hh_use_ring", "hh_use_ring"},
            .start = {Delete("spr_deploy_inv_scrollext_body")},
            .sound = "levelext/sfx/aud_use_mtknightsignetext_ipscrollext",
            .play = {{"anm_deploy_inv_scrollext_use_ring_open_scroll", "use_ring_open_scroll"}},
            .anywhere = {Icon("inv_scrollext_2")},
            .scene = {Uncover("treeamuletext", "silverkeyext")}},
        Pickup{.event = "get_treeamuletext"}, Pickup{.event = "get_silverkeyext"}}};

constexpr char kRituals[] = "anm_deploy_inv_jamessconnectorext_rituals";
constexpr char kRitual[] = "levelext/sfx/aud_anim_ritual_connectorext";

// The device has two faces. The third contact leads from the first to the second, and there to the
// recipe, as often as it is chosen.
void ShowContact(Director& view, int contact) {
  for (const char* stage : {"1", "2"})
    for (int number = 1; number <= 3; ++number)
      scene::Set("spr_deploy_inv_jamesconnectorext_" + std::string(stage) + "_" +
                     std::to_string(number) + "_f",
                 {.alpha = number == contact});
  if (contact != 3 || !Done("clk_connectorwithhintext2")()) return;
  common::PlayAudio("sfx", kRitual);
  view.Play({{.object = kRituals, .tag = "rituals"}}, common::Locked());
}

ItemView JamesConnector() {
  const Contacts contacts = {
      .item = "jamessconnectorext",
      .buttons = "jamesconnectorext",
      .sound = "levelext/sfx/aud_clk_connectorext",
      .arrows = {"anm_deploy_inv_jamessconnectorext_button_up_add", ""},
      .shown = ShowContact,
      .leads_to = {"clk_connectorwithhintext1", "clk_connectorwithhintext2"}};
  return {.item = "jamessconnectorext",
          .becomes = "connectorwithhintext",
          .here = {ContactUp(contacts), ContactDown(contacts),
                   CutScene{.event = "clk_connectorwithhintext1",
                            .hint = "obj_deploy_inv_jamesconnectorext_call_hint",
                            .sound = "levelext/sfx/aud_clk_connectorwithhintext1",
                            .voice = "",
                            .scene = {Show("obj_deploy_inv_jamesconnectorext_2"),
                                      Delete("obj_deploy_inv_jamesconnectorext_1")},
                            .then = {Remark(
                                "bbt_deploy_inv_connectorwithhintext_clk_connectorwithhintext1")}},
                   CutScene{.event = "clk_connectorwithhintext2",
                            .hint = "obj_deploy_inv_jamesconnectorext_call_hint",
                            .sound = kRitual,
                            .voice = "",
                            .play = {{kRituals, "rituals"}},
                            .scene = {Uncover("connectorwithhintext"),
                                      Delete("obj_deploy_inv_jamesconnectorext_search",
                                             "obj_deploy_inv_jamesconnectorext_use")},
                            .then = {Remark(
                                "bbt_deploy_inv_connectorwithhintext_clk_connectorwithhintext2")}},
                   Pickup{.event = "get_connectorwithhintext",
                          .anywhere = {StopSound("level1/sfx/aud_ringconnector_inv")}}}};
}

}  // namespace

extern const Inventory levelext_inv = {
    .scenes = {"mechanismbaseext"},
    .views = {archivistsbrokenfigurine, MechanismBase(), scrollpiece, saturnwithoutring,
              paintingminiature, scroll, JamesConnector()},
    .in_pieces = {{"figurineshards1ext",
                   {{"get_figurineshards1ext", "spr_figurineshards1ext"},
                    {"get_figurineshards2ext", "spr_figurineshards2ext"},
                    {"get_figurineshards3ext", "spr_figurineshards3ext"}}},
                  {"gears1ext",
                   {{"get_gears1ext", "spr_gears1ext"},
                    {"get_gears2ext", "spr_gears2ext"},
                    {"get_gears3ext", "spr_gears3ext"},
                    {"get_gears4ext", "spr_gears4ext"}}},
                  {"berries1ext",
                   {{"get_berries1ext", "spr_berries1ext"},
                    {"get_berries2ext", "spr_berries2ext"},
                    {"get_berry3ext", "spr_berries3ext"}}},
                  {"fleurdelis1ext",
                   {{"get_fleurdelis1ext", "spr_fleurdelis1ext"},
                    {"get_fleurdelis2ext", "spr_fleurdelis2ext"}}},
                  {"paint1ext",
                   {{"get_paint1ext", "spr_paint1ext"},
                    {"get_paint2ext", "spr_paint2ext"},
                    {"get_paint3ext", "spr_paint3ext"}}},
                  {"book1ext",
                   {{"get_book1ext", "spr_book1ext"},
                    {"get_book2ext", "spr_book2ext"},
                    {"get_book3ext", "spr_book3ext"}}}}};

}  // namespace story::levelext
