// The last stage. The photo was torn; its pieces are put together again.
#include "assets/levels/level1/mg_story/stages.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/pieces.h"

namespace story::level1 {
namespace {

constexpr int kTorn = 7;
constexpr const char* kPhoto = "obj_story_mg2";

std::string Named(int piece) { return "spr_mg_story_part_" + std::to_string(piece) + "_3"; }
std::string PlaceOf(int piece) { return "obj_mg_story_place_" + std::to_string(piece); }

void Join(int piece) {
  scene::Attach(Named(piece), PlaceOf(piece));
  scene::Set(Named(piece), {.input = false, .x = 0, .y = 0});
}

// Saved: for each piece whether it lies in its place.
class Pieces : public Board {
 public:
  bool HasRecord() const override {
    const Value joined = saved().value("game2_states", Value());
    return joined.is_array() && joined.size() == kTorn;
  }
  void Default() override { saved()["game2_states"] = Value(kTorn, 0); }

  void LogicInit() override {
    for (int piece = 1; piece <= kTorn; ++piece) {
      const scene::State& first = scene::Get(Named(piece));
      start_.push_back({first.x, first.y});
      OnDrag({.object = Named(piece),
              .place = PlaceOf(piece),
              .lifted = "level1/sfx/aud_mg_story_game2_clk_up",
              .dropped = "level1/sfx/aud_mg_story_game2_clk_dwn",
              .hand = "obj_story_mg2_drag_parent"},
             [=, this](bool there) {
               if (there) Joined(piece) = 1;
               Update();
             });
    }
  }

  void Draw() override {
    for (int piece = 1; piece <= kTorn; ++piece) {
      if (Joined(piece) == 1) {
        Join(piece);
        continue;
      }
      const Point start = start_[piece - 1];
      scene::Attach(Named(piece), kPhoto);
      scene::Set(Named(piece), {.input = true, .x = start.x, .y = start.y});
    }
  }

  bool CheckWin() const override { return saved()["game2_states"] == Value(kTorn, 1); }

  // They fly.
  void Skip() override {
    Fn end = common::Locked([this] {
      saved()["game2_states"] = Value(kTorn, 1);
      Update();
    });
    for (int piece = 1; piece <= kTorn; ++piece) {
      if (Joined(piece) == 1) continue;
      const Point place = scene::Position(PlaceOf(piece), kPhoto);
      anim::Run(Named(piece), anim::Place, {{0.8, 0, place.x, place.y}}, std::exchange(end, {}));
    }
  }

 private:
  Value& Joined(int piece) const { return saved()["game2_states"][piece - 1]; }

  std::vector<Point> start_;
};

}  // namespace

std::unique_ptr<Board> TornPieces() { return std::make_unique<Pieces>(); }

void JoinTornPieces() {
  for (int piece = 1; piece <= kTorn; ++piece) Join(piece);
}

}  // namespace story::level1
