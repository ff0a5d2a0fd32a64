// The fall of the titan: a statue in twelve parts. Once they are found, a door opens behind them.
#include "assets/shared/audio.h"
#include "assets/story/picture_strip.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

const Names kParts = {"part1", "part2", "part3", "part4",  "part5",  "part6",
                      "part7", "part8", "part9", "part10", "part11", "part12"};

std::vector<Find> PartsAndAmulet() {
  std::vector<Find> list(kParts.begin(), kParts.end());
  list.push_back({"amulet"});
  return list;
}

}  // namespace

extern const HiddenScene ho_thefalloftitan = {
    .word = "thefalloftitan",
    .room = "accomodationdeck",
    .here = {ListSearch{
        .list = PartsAndAmulet(),
        .reveals = {{.after = kParts,
                     .tasks = {"amulet"},
                     .play = {{.object = "anm_thefalloftitan_open_door",
                               .sound = "level3/sfx/aud_ho_see_thefalloftitan_open",
                               .before = {Hide("spr_thefalloftitan_door")}}},
                     .scene = {Show("obj_thefalloftitan_taskpanel_2", "spr_thefalloftitan_amulet"),
                               Hide("obj_thefalloftitan_taskpanel_1"),
                               Enable("spr_thefalloftitan_amulet")}}},
        .extra = New<PictureStrip>,
        .panel = "obj_thefalloftitan_taskpanel",
        .reward = "artistamulet"}},
    .hooks = {.pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::level3
