// The magisters' library: a barrier, what it guards, and the way back to the present.
#include "assets/story/places.h"

namespace story::levelext {
namespace {

// Carp and file are long gone when the amulet comes: it cannot be had without them.
const Zone statue = {
    .word = "wisemanstatueext",
    .finished_by = {"use_bookamuletext"},
    .here = {Says("wisemanstatueext_sage"),
             Pickup{.event = "get_whitecarpext",
                    .scene = {Delete("spr_oldarchivesext_zz_wisemanstatueext_white_fish")}},
             Pickup{.event = "get_fileext",
                    .scene = {Delete("spr_oldarchivesext_zz_wisemanstatueext_file_tool")}},
             Use{.event = "use_bookamuletext",
                 .feedback = {"anm_wisemanstatueext_book_hh", "book_hh"},
                 .play = {{"anm_wisemanstatueext_book_use", "book_use"}},
                 .scene = {Show("spr_oldarchivesext_zz_wisemanstatueext_book")}}}};

const Zone bookcase = {
    .word = "bookcaseext",
    .finished_by = {"get_bronzekeyext", "get_magistersealext"},
    .here = {
        OrderedSearch{.event = "win_bookcaseext",
                      .targets = {"bell", "cup", "glasses", "lens", "palm"},
                      .slides = 162,
                      .reward = "get_magistersealext",
                      .scene = {Delete("obj_bookcaseext_ho")}},
        Pickup{.event = "get_magistersealext", .from = "spr_bookcaseext_win"},
        Use{.event = "use_book1ext",
            .needs = {"see_oldarchivesext_protection_falls"},
            .feedback = {"anm_bookcaseext_boor_hh", "boor_hh"},
            .play = {{"anm_bookcaseext_use_book", "use_book"}},
            .scene = {Uncover("bronzekeyext"),
                      Show("spr_bookcaseext_bronzekeyext", "spr_oldarchivesext_zz_bookcaseext_key",
                           "spr_oldarchivesext_zz_bookcaseext_book")}},
        Pickup{.event = "get_bronzekeyext",
               .scene = {Delete("spr_oldarchivesext_zz_bookcaseext_key")}}}};

// Each drawer holds a part of the records, and they can only be read together.
Use Key(const std::string& key, const std::string& metal) {
  const std::string animation = "anm_scrollcardindexext_" + metal;
  return {.event = "use_" + key + "keyext",
          .needs = {"see_oldarchivesext_protection_falls"},
          .feedback = {animation + "_hh", metal + "_hh"},
          .play = {{animation + "_open", metal + "_open"}},
          .scene = {Show("spr_oldarchivesext_zz_scrollcardindexext_" + metal)}};
}

const Zone cardindex = {
    .word = "scrollcardindexext",
    .finished_by = {"use_goldenkeyext", "use_bronzekeyext", "use_silverkeyext",
                    "get_archivistssealext"},
    .here = {
        Says("scrollcardindexext_lantern"), Says("scrollcardindexext_scrolls"),
        Pickup{.event = "get_archivistssealext",
               .scene = {Delete("spr_oldarchivesext_zz_scrollcardindexext_seal")}},
        Key("golden", "gold"), Key("bronze", "bronze"), Key("silver", "silver"),
        SaysAfter({"use_goldenkeyext"}, "scrollcardindexext_gold", "scrollcardindexext_drawer"),
        SaysAfter({"use_silverkeyext"}, "scrollcardindexext_silver", "scrollcardindexext_drawer"),
        SaysAfter({"use_bronzekeyext"}, "scrollcardindexext_bronze", "scrollcardindexext_drawer"),
        Together{.events = {"use_goldenkeyext", "use_bronzekeyext", "use_silverkeyext"},
                 .scene = {OpenGate("gho_oldarchivesext_ancientrecordsext"),
                           Show("spr_oldarchivesext_ancientrecords_ho")}}}};

}  // namespace

extern const Room rm_oldarchivesext = {
    .word = "oldarchivesext",
    .visit = {.remark = ""},
    .zones = {statue, bookcase, cardindex},
    .here = {
        SaysAfter(bookcase.finished_by, "oldarchivesext_done_bookcase", "done"),
        SaysAfter(cardindex.finished_by, "oldarchivesext_done_cardindex", "done"),
        CutScene{.event = "see_oldarchivesext_protection",
                 .pressed = "obj_oldarchivesext_see_protection",
                 .sound = "levelext/sfx/aud_see_oldarchivesext_protection",
                 .voice = "",
                 .play = {{"vid_oldarchivesext_barrier_start"}},
                 .scene = {Show("vid_oldarchivesext_barrier_cycle"),
                           Set({.input = true}, "obj_oldarchivesext_barrier"),
                           Delete("obj_oldarchivesext_see_protection",
                                  "vid_oldarchivesext_barrier_start")},
                 .then = {Remark("bbt_oldarchivesext_see_protection"), Objective("lvlext_task_9")}},
        // It can fall before anybody has seen it rise; then it never does.
        CutScene{.event = "see_oldarchivesext_protection_falls",
                 .follows = {"use_bookamuletext"},
                 .sound = "levelext/sfx/aud_see_oldarchivesext_protection_fall",
                 .voice = "",
                 .play = {{.object = "vid_oldarchivesext_barrier_neutralization",
                           .before = {Hide("vid_oldarchivesext_barrier_cycle")}}},
                 .scene = {OpenGate("gzz_oldarchivesext_bookcaseext"),
                           OpenGate("gzz_oldarchivesext_scrollcardindexext"),
                           Delete("obj_oldarchivesext_see_protection", "obj_oldarchivesext_barrier",
                                  "vid_oldarchivesext_barrier_cycle",
                                  "vid_oldarchivesext_barrier_neutralization")},
                 .then = {If(Undone("see_oldarchivesext_protection"),
                             {Mark("see_oldarchivesext_protection")}),
                          Remark("bbt_oldarchivesext_see_protection_falls")}},
        // The present opens again, and the past closes.
        CutScene{.event = "see_oldarchivesext_return_to_present",
                 .follows = {"win_ancientrecordsext"},
                 .sound = "levelext/sfx/aud_oldarchivesext_return_to_present",
                 .voice = "levelext/voc/aud_oldarchivesext_return_to_present_voc",
                 .video = "vid_oldarchivesext_return_to_present",
                 .anywhere = {LockMap("castlecorridorext", false), LockMap("archivesext", false),
                              LockMap("greenhouseext", false), LockMap("mtcastletowerext"),
                              LockMap("thronehallext"), LockMap("oldarchivesext"),
                              LockMap("undergroundlakeext"), LockMap("mtsanctuaryext")},
                 .then = {Remark("bbt_oldarchivesext_see_return_to_present"),
                          GoTo("rm_greenhouseext"), Objective("lvlext_task_10")}},
        Says("oldarchivesext_shelves_1", "oldarchivesext_shelves"),
        Says("oldarchivesext_shelves_2", "oldarchivesext_shelves"),
        Says("oldarchivesext_banner_1", "oldarchivesext_banner"),
        Says("oldarchivesext_banner_2", "oldarchivesext_banner"), Says("oldarchivesext_lectern"),
        Says("oldarchivesext_barrier"), SaysAfter({"use_bookamuletext"}, "oldarchivesext_sage"),
        Says("oldarchivesext_table"), Collectible{12}, MorphItem{29}}};

}  // namespace story::levelext
