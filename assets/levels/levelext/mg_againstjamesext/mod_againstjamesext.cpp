// The duel with James. The ring must be stopped over him, four times, and each time it is faster.
// He is hit from hand to hand, or the last ring would be too quick for anybody.
#include "assets/shared/audio.h"
#include "assets/shared/lock.h"
#include "assets/story/aiming.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

constexpr char kWaits[] = "anm_againstjamesext_static", kMisses[] = "anm_againstjamesext_lose";

class Duel : public AimingGame {
 public:
  Duel()
      : AimingGame({{"spr_againstjamesext_circle", anim::X, -280, 320}}, {2, 1.5, 1, 0.5},
                   "obj_againstjamesext_target") {}

  void Draw() override {
    for (int hit = 1; hit <= Turns(); ++hit)
      scene::Set("spr_againstjamesext_bar_" + std::to_string(hit), {.alpha = hit < Turn()});
    ShowFilm(kWaits, true);
    ShowFilm(kMisses, false);
  }

  void Shoot(bool hit, const Fn& end) override {
    common::PlayAudio("sfx", hit ? "levelext/sfx/aud_score_againstjamesext"
                                 : "levelext/sfx/aud_miss_againstjamesext");
    if (hit) {
      anim::Run(
          "spr_againstjamesext_addcirclegreen", anim::Alpha,
          {{0, 3, 0}, {0.2, 3, 1}, {0.6, 3, 1}, {0.8, 3, 0}, {1, 3, 1}, {1.4, 3, 1}, {1.6, 3, 0}},
          common::Locked(end));
      return;
    }
    ShowFilm(kWaits, false);
    ShowFilm(kMisses, true);
    anim::Play(kMisses, "lose", common::Locked(end));
  }

  void Skip() override {
    saved()["states"] = Turns() + 1;
    Update();
  }

 private:
  static void ShowFilm(const std::string& film, bool shown) {
    scene::Set(film, {.active = shown, .alpha = shown, .frame = 0});
  }
};

}  // namespace

extern const MiniGame mg_againstjamesext = {
    .word = "againstjamesext",
    .room = "greenhouseext",
    .ambience = {"levelext/env/aud_mg_againstjamesext_env"},
    .ambience_again = {"levelext/env/aud_againstjamesext_env"},
    .here = {Puzzle{.event = "win_againstjamesext",
                    .board = New<Duel>,
                    .win = {{.object = "anm_againstjamesext_win",
                             .sound = "levelext/sfx/aud_win_againstjamesext",
                             .before = {Hide(kWaits)}}}}}};

}  // namespace story::levelext
