#pragma once
#include "assets/story/rows.h"

// A search whose panel shows boxes in place of the list: three things each, and behind them a piece
// of something torn. A box opens when its things are found; its piece is then dragged to its gap in
// the scene. Once all pieces lie there, the last thing is found by itself.
//
// In the scene file: obj_int_taskpanel_<scene> with the pieces spr_<scene>_photo_panel_<number>,
// the lids spr_<scene>_shadowbox<number>, and a mark for each thing: a silhouette
// spr_<scene>_<thing>_shadow that fades when it is found, or a text txt_<scene>_<thing> that turns
// dark.
namespace story {

struct Boxes {
  std::string word;           // of the scene
  std::vector<Names> things;  // of each box
  std::string gap;            // obj_<scene>_use_<gap>_<number>; a press says bbt_<scene>_<gap>
  LoosePart (*piece)(const std::string& number);  // what is heard and seen as it is placed
  Find whole;                                     // the last thing
};
ListSearch InBoxes(const Boxes&, ListSearch rest);  // `rest`: its reward and what follows

}  // namespace story
