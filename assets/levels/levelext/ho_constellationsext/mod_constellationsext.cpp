// The star map: a book of two pages, and behind it a door.
#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/again.h"
#include "assets/story/picture_strip.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

const Names kFirstPage = {"part5", "part6", "part7", "part8"};
const Names kSecondPage = {"part9", "part10", "part11", "part12"};
constexpr int kConstellations = 31;  // the further ones only light up

class StarMap : public PictureStrip {
 public:
  void Init() override {
    for (int number = 1; number <= kConstellations; ++number) {
      const std::string thing = "part" + std::to_string(number);
      const std::string part = "spr_constellationsext_" + thing;
      scene::Set(part, {.enter =
                            [=] {
                              input::Cursor(CURSOR_HAND);
                              interface::Fade(part + "_f", 1);
                              Shade(part, 0.8);
                            },
                        .leave =
                            [=, this] {
                              input::Cursor(CURSOR_DEFAULT);
                              interface::Fade(part + "_f", 0);
                              if (!IsFound(thing)) Shade(part, 1);
                            }});
    }
  }

 protected:
  // What the second page brings lies open as soon as it is turned.
  bool CanTake(const std::string& thing, bool in_reach) const override {
    if (std::ranges::count(kSecondPage, thing) == 0) return in_reach;
    if (IsAgain(word) && !in_reach) return false;
    return std::ranges::all_of(kFirstPage, [this](auto& part) { return IsFound(part); });
  }

 private:
  static void Shade(const std::string& part, double alpha) {
    anim::Run(part, anim::Alpha, {{0.06, 0, alpha}});
  }
};

std::vector<Find> Parts() {
  std::vector<Find> parts;
  for (int number = 1; number <= 12; ++number) parts.push_back({"part" + std::to_string(number)});
  parts.push_back({"amulet"});
  return parts;
}

const Reveal kTurnPage = {
    .after = kFirstPage,
    .play = {{.object = "anm_constellationsext_next_page",
              .sound = "levelext/sfx/aud_turnpage_starskymapext",
              .before = {Hide("spr_constellationsext_book_first",
                              "obj_constellationsext_layers_2")}}},
    .scene = {Disable("obj_constellationsext_layers_2"), Hide("obj_constellationsext_layers_2"),
              Show("obj_constellationsext_layers_3", "obj_constellationsext_items_2",
                   "spr_constellationsext_book_second", "spr_constellationsext_part9",
                   "spr_constellationsext_part10", "spr_constellationsext_part11",
                   "spr_constellationsext_part12"),
              Enable("obj_constellationsext_layers_3"),
              Delete("spr_constellationsext_book_first")}};

const Reveal kOpenDoor = {
    .after = {"part1", "part2", "part3", "part4", "part5", "part6", "part7", "part8", "part9",
              "part10", "part11", "part12"},
    .tasks = {"amulet"},
    .play = {{.object = "anm_constellationsext_door_open",
              .sound = "levelext/sfx/aud_win_starskymapext",
              .before = {Hide("anm_constellationsext_next_page",
                              "obj_constellationsext_layers_3")}}},
    .scene = {Show("obj_constellationsext_taskpanel_2", "spr_constellationsext_amulet"),
              Enable("anm_constellationsext_door_open", "spr_constellationsext_amulet"),
              Set({.visible = false, .input = false}, "obj_constellationsext_layers_2",
                  "obj_constellationsext_layers_3")}};

}  // namespace

extern const HiddenScene ho_constellationsext = {
    .word = "constellationsext",
    .room = "mtcastletowerext",
    .here = {ListSearch{.list = Parts(),
                        .reveals = {kTurnPage, kOpenDoor},
                        .extra = New<StarMap>,
                        .panel = "obj_constellationsext_taskpanel",
                        .reward = "saturnwithoutringext",
                        .scene = {Delete("spr_mtcastletowerext_zz_telescopeext_book"),
                                  Show("spr_mtcastletowerext_zz_telescopeext_book_after")}}},
    .hooks = {.pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::levelext
