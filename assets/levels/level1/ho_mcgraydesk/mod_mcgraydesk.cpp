// The desk in the study: a torn photograph, its pieces in four boxes.
#include "assets/shared/audio.h"
#include "assets/story/boxes.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

LoosePart Piece(const std::string& number) {
  return {.sound = "level1/sfx/aud_use_photo" + number + "_ho",
          .play = {{"anm_mcgraydesk_photo" + number}},
          .placed = "spr_mcgraydesk_photo" + number + "_" + number};
}

const Boxes boxes = {.word = "mcgraydesk",
                     .things = {{"triangle", "spoon", "clamp"},
                                {"origami", "wineglass", "cake"},
                                {"stamp", "crystal", "floppydisk"},
                                {"airplane", "magnifier", "totem"}},
                     .gap = "photo",
                     .piece = Piece,
                     .whole = {.things = {"photo"}}};

}  // namespace

extern const HiddenScene ho_mcgraydesk = {
    .word = "mcgraydesk",
    .room = "mcgraystudy",
    .gate = "gho_mcgraystudy_desk",
    .here = {Note{"spr_mcgraydesk_letter"}, Note{"spr_mcgraydesk_photo_boy"},
             Note{"spr_mcgraydesk_scroll"}, Note{"spr_mcgraydesk_tapestry"},
             InBoxes(boxes, {.reward = "picture1", .scene = {Delete("obj_mcgraystudy_ho")}})},
    .hooks = {.pre_close = {[] { common::PlayMusEnv(); }}}};

}  // namespace story::level1
