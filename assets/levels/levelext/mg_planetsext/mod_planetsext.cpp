// Five rings with planets. Each turns another one against itself, and all planets must stand at the
// arrow.
#include <array>
#include <numbers>

#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::levelext {
namespace {

constexpr int kRings = 5, kPlaces = 12;
constexpr double kTurn = 2 * std::numbers::pi, kStep = kTurn / kPlaces;
constexpr std::array<int, kRings> kDriven = {4, 1, 2, 3, 1};  // by each ring, counted from 1
constexpr std::array<int, kRings> kStart = {3, 8, 7, 11, 7};  // in steps
constexpr char kRatchet[] = "levelext/sfx/aud_ratchetloop_planetsext";

std::string Ring(int ring) { return "obj_planetsext_planet_" + std::to_string(ring); }

int Places(double angle) { return std::lround(angle / kStep); }
double Angle(int places) { return ((places % kPlaces + kPlaces) % kPlaces) * kStep; }

// Saved: the angle of each ring, a twelfth of a turn apart.
class Planets : public Board {
 public:
  bool HasRecord() const override {
    const Value rings = saved().value("states", Value());
    const auto is_place = [](const Value& angle) {
      return angle.is_number() && angle >= 0 && Places(angle) < kPlaces &&
             std::abs(double(angle) - Places(angle) * kStep) < 0.001;
    };
    return rings.is_array() && rings.size() == kRings && std::ranges::all_of(rings, is_place);
  }
  void Default() override {
    Value rings = Value::array();
    for (const int places : kStart) rings.push_back(Angle(places));
    saved()["states"] = rings;
  }

  void LogicInit() override {
    for (int ring = 1; ring <= kRings; ++ring) {
      const std::string handle = Ring(ring) + "_b";
      interface::Hover(handle);
      scene::Set(handle, {.drag = true,
                          .lift = [=, this] { Lift(); },
                          .carry = [=, this] { Carry(ring); },
                          .drop = [=, this] { Drop(ring); }});
    }
  }

  void Draw() override {
    for (int ring = 1; ring <= kRings; ++ring)
      for (const std::string& object : {Ring(ring), Ring(ring) + "_b"})
        scene::Set(object, {.angle = At(ring)});
  }

  bool CheckWin() const override {
    return std::ranges::all_of(saved()["states"],
                               [](const Value& angle) { return Places(angle) == 0; });
  }

 private:
  Value& At(int ring) const { return saved()["states"][ring - 1]; }

  // From the middle of the rings to the pointer.
  static double Direction() {
    const Point middle = scene::Position("obj_planetsext_planet"), pointer = input::Pointer();
    return std::atan2(pointer.x - middle.x, pointer.y - middle.y);
  }

  void Lift() {
    turned_ = 0;
    direction_ = Direction();
    scene::Set("anm_planetsext_gears", {.active = true});
    common::PlayAudio("sfx", kRatchet, true);
    common::PlayAudio("sfx", "levelext/sfx/aud_clk_up_planetsext");
  }

  void Carry(int ring) {
    const double direction = Direction();
    turned_ += std::remainder(direction - direction_, kTurn);
    direction_ = direction;
    scene::Set(Ring(ring), {.angle = double(At(ring)) + turned_});
    const int driven = kDriven[ring - 1];
    scene::Set(Ring(driven), {.angle = double(At(driven)) - turned_});
  }

  // Both come to rest as many places away, or the rings could never meet again.
  void Drop(int ring) {
    const int driven = kDriven[ring - 1], places = Places(turned_);
    scene::Set("anm_planetsext_gears", {.active = false});
    common::StopAudio("sfx", kRatchet, 0.5);
    common::PlayAudio("sfx", "levelext/sfx/aud_clk_dwn_planetsext");
    Settle(driven, -places);
    Settle(ring, places, common::Locked([this] { Update(); }));
  }

  void Settle(int ring, int places, const Fn& end = {}) {
    const double from = At(ring);
    anim::Run(Ring(ring), anim::Angle, {{0.1, 0, from + places * kStep}}, end);
    At(ring) = Angle(Places(from) + places);
  }

  double turned_ = 0, direction_ = 0;
};

}  // namespace

extern const MiniGame mg_planetsext = {
    .word = "planetsext",
    .room = "mtcastletowerext",
    .ambience = {"levelext/env/aud_planetsext_env"},
    .ambience_again = {"levelext/env/aud_planetsext_scr_env"},
    .keeps_gate = true,
    .dragged = true,
    .here = {Puzzle{.event = "win_planetsext",
                    .board = New<Planets>,
                    .win = {{"anm_planetsext_gears_win", "anm_gears_win"}},
                    .sound = "levelext/sfx/aud_win_mg_planetsext",
                    .scene = {Uncover("vialwithacidext"),
                              Set({.input = false}, "obj_planetsext_planet")}},
             Pickup{.event = "get_vialwithacidext", .then = {GoTo("rm_mtcastletowerext")}}}};

}  // namespace story::levelext
