// Three lamps in the attic, to be lit at the same time.
#include "assets/shared/interface/interface.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

constexpr int kLamps = 3;

// Saved: for each lamp whether it is lit.
class Lamps : public Board {
  void Default() override { saved()["states"] = std::vector<int>{1, 0, 1}; }

  void LogicInit() override {
    for (int lamp = 0; lamp < kLamps; ++lamp)
      interface::Button("spr_lamps_" + std::to_string(lamp + 1), [this, lamp] { Turn(lamp); });
  }

  void Draw() override {
    for (int lamp = 0; lamp < kLamps; ++lamp)
      scene::Set("spr_lamps_lit_" + std::to_string(lamp + 1), {.alpha = Lit(lamp)});
  }

  bool CheckWin() const override { return saved()["states"] == std::vector<int>(kLamps, 1); }

  void Turn(int pressed) {
    for (int lamp = std::max(pressed - 1, 0); lamp <= std::min(pressed + 1, kLamps - 1); ++lamp)
      saved()["states"][lamp] = 1 - Lit(lamp);
    Update();
  }

  int Lit(int lamp) const { return saved()["states"][lamp]; }
};

}  // namespace

extern const MiniGame mg_lamps = {
    .word = "lamps", .room = "attic", .here = {Puzzle{.event = "win_lamps", .board = New<Lamps>}}};

}  // namespace story::level1
