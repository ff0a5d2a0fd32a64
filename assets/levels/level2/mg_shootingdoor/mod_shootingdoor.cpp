// The cannon on the deck is aimed at the door of the captain's cabin. Four hits open it, and there
// are six balls. The lines grow fast, so the target is large.
#include "assets/rules/items.h"
#include "assets/shared/lock.h"
#include "assets/story/aiming.h"
#include "assets/story/places.h"

namespace story::level2 {
namespace {

constexpr int kBalls = 6;

std::string Numbered(const std::string& object, int number) {
  return "spr_shootingdoor_" + object + std::to_string(number);
}

// Saved besides the turn: the balls that are left.
class Cannon : public AimingGame {
 public:
  Cannon()
      : AimingGame(
            {{"spr_shootingdoor_line1", anim::X, -300, 300, "level2/sfx/aud_vert_mg_shootingdoor"},
             {"spr_shootingdoor_line2", anim::Y, -200, 200,
              "level2/sfx/aud_horiz_mg_shootingdoor"}},
            {2.5, 2.0, 1.5, 1.0}, "spr_shootingdoor_target") {}

  bool HasRecord() const override {
    const Value balls = saved().value("bullets", Value());
    return AimingGame::HasRecord() && balls.is_number_integer() && balls >= 1 && balls <= kBalls;
  }
  void Default() override {
    AimingGame::Default();
    saved()["bullets"] = kBalls;
  }

  void Draw() override {
    const std::string lamp = "assets/levels/level2/mg_shootingdoor/layers/hit_";
    for (int hit = 1; hit <= Turns(); ++hit) {
      const bool made = hit < Turn();
      scene::Set(Numbered("hit_", hit), {.res = lamp + (made ? "green" : "red")});
      scene::Set(Numbered("chip_door", hit), {.alpha = !made});
      ShowFilm(Film(hit), hit == Turn());
    }
    for (int ball = 1; ball <= kBalls; ++ball)
      scene::Set(Numbered("kernel_", ball), {.alpha = ball <= Balls()});
    scene::Set("obj_shootingdoor_door", {.alpha = 0});
    ShowFilm(kImpact, false);
    ShowFilm(kMiss, false);
    ShowFilm(kFuse, true);
  }

  void Shoot(bool hit, const Fn& end) override {
    for (const char* line : {"spr_shootingdoor_line1", "spr_shootingdoor_line2"})
      scene::Set(line, {.alpha = 0});
    ShowFilm(kFuse, false);
    // Where the lines crossed.
    const std::string ball = hit ? kImpact : kMiss;
    const scene::State& aim = scene::Get("obj_shootingdoor_check");
    scene::Set(ball, {.x = aim.x, .y = aim.y});
    ShowFilm(ball, true);
    if (hit) {
      video::Play(kImpact);
    } else {
      ShowFilm(Film(Turn()), false);
      scene::Set("obj_shootingdoor_door", {.alpha = 1});
    }
    PlayOneOf(hit ? "level2/sfx/aud_shot_mg_shootingdoor" : "level2/sfx/aud_miss_mg_shootingdoor",
              3);
    video::Play(hit ? Film(Turn()) : kMiss, common::Locked([this, end] {
                  saved()["bullets"] = Balls() - 1;
                  const bool was_last = IsLost();
                  end();
                  if (was_last && !CheckWin()) common_impl::ShowBbt("bbt_shootingdoor_lost");
                }));
  }

  bool IsLost() const override { return Balls() == 0; }

 private:
  inline static const std::string kFuse = "vid_shootingdoor_wick";
  inline static const std::string kMiss = "vid_shootingdoor_miss";
  inline static const std::string kImpact = "vid_shootingdoor_impact";
  static std::string Film(int hit) { return "vid_shootingdoor_shot_" + std::to_string(hit); }
  static void ShowFilm(const std::string& film, bool shown) {
    scene::Set(film, {.active = shown, .alpha = shown});
    if (film != kFuse) scene::Set(film, {.frame = 0});
  }

  int Balls() const { return saved()["bullets"]; }
};

}  // namespace

extern const MiniGame mg_shootingdoor = {
    .word = "shootingdoor",
    .room = "shipdeck",
    .ambience = {"level2/env/aud_shootingdoor_env"},
    .here = {Puzzle{
        .event = "win_shootingdoor",
        .board = New<Cannon>,
        .anywhere = {Delete("spr_shipdeck_mg_shootingdoor_door", "vid_shipdeck_sparks_cycle"),
                     OpenGate("grm_shipdeck_captainscabin")},
        .then = {GoTo("rm_captainscabin"), Remark("bbt_shootingdoor_win")}}}};

}  // namespace story::level2
