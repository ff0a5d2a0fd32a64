// The ancient records. Four boxes hide the pieces of an amulet, and the amulet opens a fifth.
#include "assets/shared/audio.h"
#include "assets/story/boxes.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

LoosePart AmuletPiece(const std::string& number) {
  return {.sound = "levelext/sfx/aud_tgiangle_ho_ancientrecordsext",
          .sounds = 4,
          .play = {{"anm_ancientrecordsext_use_amulet" + (number == "1" ? "" : number)}}};
}

const Boxes recordboxes = {.word = "ancientrecordsext",
                           .things = {{"cat", "compass", "crest"},
                                      {"elephant", "flower", "letter"},
                                      {"moon", "pawn", "ring"},
                                      {"shiep", "swen", "tube"}},
                           .gap = "triangle",
                           .piece = AmuletPiece,
                           .whole = {.things = {"antihypnosisparchmentext"},
                                     .whole = {{.object = "anm_ancientrecordsext_open_box",
                                                .sound = "levelext/sfx/aud_open_box"}}}};

}  // namespace

extern const HiddenScene ho_ancientrecordsext = {
    .word = "ancientrecordsext",
    .room = "oldarchivesext",
    .here = {InBoxes(recordboxes,
                     {.win = {{.sound = "aud_ho_win"}}, .reward = "antihypnosisparchmentext"})},
    .hooks = {.pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::levelext
