// The last stage. The photo was torn; its pieces are put together again.
#include "assets/levels/common/rules/items.h"
#include "assets/levels/level1/mg_story/stages.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"

namespace story::level1 {
namespace {

constexpr int kPieces = 7;
constexpr const char* kPhoto = "obj_story_mg2";

std::string Piece(int piece) { return "spr_mg_story_part_" + std::to_string(piece) + "_3"; }
std::string PlaceOf(int piece) { return "obj_mg_story_place_" + std::to_string(piece); }

void Join(int piece) {
  scene::Attach(Piece(piece), PlaceOf(piece));
  scene::Set(Piece(piece), {.input = false, .x = 0, .y = 0});
}

// Saved: for each piece whether it lies in its place.
class Pieces : public Board {
 public:
  bool HasRecord() const override {
    const Value joined = saved().value("game2_states", Value());
    return joined.is_array() && joined.size() == kPieces;
  }
  void Default() override { saved()["game2_states"] = Value(kPieces, 0); }

  void LogicInit() override {
    for (int piece = 1; piece <= kPieces; ++piece) {
      const scene::State& first = scene::Get(Piece(piece));
      start_.push_back({first.x, first.y});
      interface::Button(Piece(piece), {});
      scene::Set(Piece(piece),
                 {.lift = [piece] { Lift(piece); }, .drop = [=, this] { Drop(piece); }});
    }
  }

  void Draw() override {
    for (int piece = 1; piece <= kPieces; ++piece) {
      if (Joined(piece) == 1) {
        Join(piece);
        continue;
      }
      const Point start = start_[piece - 1];
      scene::Attach(Piece(piece), kPhoto);
      scene::Set(Piece(piece), {.input = true, .x = start.x, .y = start.y});
    }
  }

  bool CheckWin() const override { return saved()["game2_states"] == Value(kPieces, 1); }

  // They fly.
  void Skip() override {
    Fn end = common::Locked([this] {
      saved()["game2_states"] = Value(kPieces, 1);
      Update();
    });
    for (int piece = 1; piece <= kPieces; ++piece) {
      if (Joined(piece) == 1) continue;
      const Point place = scene::Position(PlaceOf(piece), kPhoto);
      anim::Run(Piece(piece), anim::Place, {{0.8, 0, place.x, place.y}}, std::exchange(end, {}));
    }
  }

 private:
  Value& Joined(int piece) const { return saved()["game2_states"][piece - 1]; }

  // In front of the others.
  static void Lift(int piece) {
    common::PlayAudio("sfx", "level1/sfx/aud_mg_story_game2_clk_up");
    scene::Attach(Piece(piece), "obj_story_mg2_drag_parent");
  }

  void Drop(int piece) {
    common::PlayAudio("sfx", "level1/sfx/aud_mg_story_game2_clk_dwn");
    if (common_impl::ApplyObj(Piece(piece), PlaceOf(piece))) Joined(piece) = 1;
    Update();
  }

  std::vector<Point> start_;
};

}  // namespace

std::unique_ptr<Board> TornPieces() { return std::make_unique<Pieces>(); }

void JoinTornPieces() {
  for (int piece = 1; piece <= kPieces; ++piece) Join(piece);
}

}  // namespace story::level1
