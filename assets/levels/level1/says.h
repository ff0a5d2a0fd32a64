#pragma once
#include "assets/levels/common/rows.h"

namespace story::level1 {

// Nothing can be done there, or nothing any more, but a press gets an answer: obj_hall_clk_lamp
// says the text bbt_hall_clk_lamp.
inline Press Says(const std::string& object) {
  return {.object = object, .then = {Remark("bbt" + object.substr(3))}};
}

}  // namespace story::level1
