// The fight against Morpheus. Around the board lie eight pairs of crystals; rays must join each
// pair, and mirrors on the board turn them.
#include <array>
#include <numbers>

#include "assets/rules/galleries.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

const std::string kLayers = "assets/levels/levelext/mg_battlingmorpheusext/layers/";
constexpr int kSize = 6;
constexpr double kBoardX = 480, kBoardY = 126, kApart = 76;
const Names kRayColors = {"blue",    "darkgreen", "green", "lightblue",
                          "magenta", "red",       "white", "yellow"};

// The color of each crystal, counted from 1; 0 is a place for a mirror.
constexpr int kBlock = 99;
constexpr int kLayout[kSize][kSize] = {{kBlock, 4, 6, 3, 8, kBlock}, {8, 0, 0, 0, 0, 5},
                                       {3, 0, 0, 0, 0, 1},           {6, 0, 0, 0, 0, 2},
                                       {4, 0, 0, 0, 0, 7},           {kBlock, 5, 2, 1, 7, kBlock}};

struct Spot {
  bool operator==(const Spot&) const = default;
  int column, row;  // counted from 1

  int Thing() const { return kLayout[row - 1][column - 1]; }
  bool IsCrystal() const { return Thing() > 0 && Thing() != kBlock; }
  bool IsMirror() const { return Thing() == 0; }
  double X() const { return kBoardX + kApart * (column - 1); }
  double Y() const { return kBoardY + kApart * (row - 1); }
};

const std::vector<Spot> kSpots = [] {
  std::vector<Spot> spots;
  for (int column = 1; column <= kSize; ++column)
    for (int row = 1; row <= kSize; ++row) spots.push_back({column, row});
  return spots;
}();

// Each crystal is there twice: dark, and over it as it shines.
std::string Crystal(const Spot& spot, const std::string& look = "add") {
  return "spr_battlingmorpheusext_" + look + "_" + std::to_string(spot.column) + "_" +
         std::to_string(spot.row);
}
std::string Mirror(const Spot& spot) {
  return "spr_battlingmorpheusext_reflect_" + std::to_string(spot.row) + "_" +
         std::to_string(spot.column);
}
std::string Ray(int number) { return "spr_battlingmorpheusext_line" + std::to_string(number); }

void ShowFilm(const std::string& film, bool shown) {
  scene::Set("anm_battlingmorpheusext_" + film, {.active = shown, .alpha = shown, .frame = 0});
}

// Saved: six rows of six. A crystal's place is [row][column], a mirror's [column][row]: 0 none,
// 1 rising to the right, 2 falling.
class Rays : public Board {
 public:
  bool HasRecord() const override {
    const Value rows = saved().value("states", Value());
    const auto is_row = [](const Value& row) {
      return row.is_array() && row.size() == kSize &&
             std::ranges::all_of(row, &Value::is_number_integer);
    };
    return rows.is_array() && rows.size() == kSize && std::ranges::all_of(rows, is_row) &&
           std::ranges::all_of(kSpots, [this](const Spot& spot) {
             return At(spot) >= 0 && At(spot) <= (spot.IsMirror() ? 2 : 1);
           });
  }
  void Default() override {
    saved()["states"] = std::vector<std::vector<int>>(kSize, std::vector<int>(kSize));
  }

  void LogicInit() override {
    for (const Spot& spot : kSpots) {
      if (spot.IsMirror()) {
        scene::Clone("spr_battlingmorpheusext_reflect", Mirror(spot),
                     "obj_battlingmorpheusext_elements");
        scene::Set(Mirror(spot), {.active = true,
                                  .visible = true,
                                  .input = true,
                                  .alpha = 0,
                                  .x = spot.X(),
                                  .y = spot.Y()});
        interface::Button(Mirror(spot), [this, spot] { Turn(spot); });
      } else if (spot.IsCrystal()) {
        const std::string picture = kLayers + "gem_" + kRayColors[spot.Thing() - 1];
        scene::SetAll({Crystal(spot, "gem"), Crystal(spot)},
                      {.x = spot.X(), .y = spot.Y(), .res = picture});
        interface::Button(Crystal(spot), [this, spot] { Light(spot); });
      }
    }
  }

  // A lit crystal whose ray reaches its like lights that one, too.
  void Draw() override {
    for (; rays_ > 0; --rays_) scene::Set(Ray(rays_), {.visible = false, .alpha = 0});
    for (const Spot& spot : kSpots)
      if (spot.IsCrystal() && At(spot) == 1)
        if (const Spot end = Shine(spot); end.Thing() == spot.Thing()) At(end) = 1;
    for (const Spot& spot : kSpots) {
      const int state = At(spot);
      if (spot.IsCrystal()) scene::Set(Crystal(spot), {.alpha = state > 0});
      if (spot.IsMirror())
        scene::Set(Mirror(spot), {.alpha = state > 0, .scale_x = state == 2 ? -1 : 1});
    }
  }

  bool CheckWin() const override {
    return std::ranges::all_of(kSpots, [this](const Spot& spot) {
      return !spot.IsCrystal() || (At(spot) == 1 && Follow(spot).Thing() == spot.Thing());
    });
  }

  // Morpheus wins this time.
  void Reset() override {
    common::PlayAudio("sfx", "levelext/sfx/aud_battlingmorpheusext_lose");
    common::PlayAudio("sfx", "aud_win_mg");
    ShowFilm("morpheus_stat", false);
    ShowFilm("morpheus_win", true);
    ShowFilm("hand_defeat", true);
    anim::Play("anm_battlingmorpheusext_hand_defeat", "hand_defeat");
    anim::Play("anm_battlingmorpheusext_morpheus_win", "morpheus_win", common::Locked([this] {
                 ShowFilm("morpheus_stat", true);
                 ShowFilm("morpheus_win", false);
                 ShowFilm("hand_defeat", false);
                 Default();
                 Update();
               }));
  }

  void Skip() override {
    saved()["states"] = {{0, 1, 1, 1, 1, 0}, {0, 0, 0, 0, 1, 0}, {0, 0, 0, 1, 0, 0},
                         {0, 0, 1, 0, 0, 0}, {0, 1, 0, 0, 1, 0}, {0, 1, 1, 1, 1, 0}};
    Update();
  }

 private:
  Value& At(const Spot& spot) const {
    Value& states = saved()["states"];
    return spot.IsMirror() ? states[spot.column - 1][spot.row - 1]
                           : states[spot.row - 1][spot.column - 1];
  }

  // Along the ray of a crystal to the one where it ends.
  Spot Follow(Spot spot, const std::function<void(const Spot&, const Spot&)>& pass = {}) const {
    int right = spot.column == 1 ? 1 : spot.column == kSize ? -1 : 0;
    int down = right != 0 ? 0 : spot.row == 1 ? 1 : -1;
    do {
      const Spot next = {spot.column + right, spot.row + down};
      if (pass) pass(spot, next);
      spot = next;
      const int mirror = spot.IsMirror() ? int(At(spot)) : 0;
      if (mirror > 0) std::swap(right, down);
      if (mirror == 1) right = -right, down = -down;
    } while (spot.IsMirror());
    return spot;
  }

  Spot Shine(const Spot& crystal) {
    const std::string picture = kLayers + "line_" + kRayColors[crystal.Thing() - 1];
    return Follow(crystal, [&](const Spot& from, const Spot& to) {
      const std::string ray = Ray(++rays_);
      if (!scene::Exists(ray))
        scene::Clone("spr_battlingmorpheusext_line", ray, "obj_battlingmorpheusext_lines");
      scene::Set(ray, {.active = true,
                       .visible = true,
                       .alpha = 1,
                       .x = (from.X() + to.X()) / 2,
                       .y = (from.Y() + to.Y()) / 2,
                       .angle = from.column == to.column ? std::numbers::pi / 2 : 0,
                       .res = picture});
    });
  }

  void Light(const Spot& spot) {
    const int lit = At(spot) == 1 ? 0 : 1;
    if (const Spot end = Follow(spot); end.Thing() == spot.Thing()) At(end) = lit;
    At(spot) = lit;
    common::PlayAudio("sfx", "levelext/sfx/aud_clk_gem_finalbossext");
    Update();
  }

  void Turn(const Spot& spot) {
    At(spot) = (int(At(spot)) + 1) % 3;
    common::PlayAudio("sfx", "levelext/sfx/aud_clk_mirror_finalbossext");
    Update();
  }

  int rays_ = 0;  // shown
};

}  // namespace

extern const MiniGame mg_battlingmorpheusext = {
    .word = "battlingmorpheusext",
    .room = "archivesext",
    .ambience = {"levelext/env/aud_battlingmorpheusext_env"},
    .keeps_gate = true,
    .here = {Puzzle{.event = "win_battlingmorpheusext",
                    .board = New<Rays>,
                    .win = {{.object = "anm_battlingmorpheusext_morpheus_defeat",
                             .tag = "morpheus_defeat",
                             .before = {Hide("anm_battlingmorpheusext_morpheus_stat")},
                             .with = {{"anm_battlingmorpheusext_hand_win", "hand_win"}}}},
                    .sound = "levelext/sfx/aud_mg_battlingmorpheusext_win"},
             CutScene{.event = "see_outro_4",
                      .follows = {"win_battlingmorpheusext"},
                      .hint = "obj_battlingmorpheusext_gates",
                      .video = "vid_battlingmorpheusext_outro",
                      .before = {[] { common_impl::WidgetsSetVisible(false); }},
                      .then = {Set({.r = 0, .g = 0, .b = 0}, "mg_battlingmorpheusext"),
                               [] { common::GotoRoom("rm_credits"); }}}}};

}  // namespace story::levelext
