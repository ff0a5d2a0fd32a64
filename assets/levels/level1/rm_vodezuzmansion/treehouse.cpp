// The tree house, overgrown with thorns. A robot knight's glove runs along the branches and cuts
// the thorn wherever it comes to; but thorns grow back.
#include "assets/levels/level1/rm_vodezuzmansion/treehouse.h"

#include <cmath>
#include <numbers>

#include "assets/rules/events.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"

namespace story::level1 {
namespace {

constexpr const char* kBoard = "obj_treehouse_mmg";
constexpr const char* kGlove = "obj_treehouse_hand_mmg";
constexpr const char* kRegrowth = "tmr_treehouse_timer";
constexpr double kRegrowthSeconds = 5;
constexpr int kNodes = 20;

// Where branches lead to from each node, the first of which is 1. They are drawn so.
const std::array<std::vector<int>, kNodes> kBranches = {
    {{2, 7},           {1, 3, 5, 9},      {2, 4, 6},       {3, 6, 10},       {2, 7, 8},
     {3, 4, 9, 10},    {1, 5, 8, 12, 13}, {5, 7, 9, 11},   {2, 6, 8, 11},    {4, 6, 14, 15},
     {8, 9, 13, 14},   {7, 16},           {7, 11, 16, 17}, {10, 11, 15, 17}, {10, 14, 20},
     {12, 13, 18, 19}, {13, 14, 19},      {16, 19},        {16, 17, 18, 20}, {15, 19}}};

std::string Button(int node) { return "obj_treehouse_btn_" + std::to_string(node); }
std::string Thorn(int node) { return "spr_treehouse_thorn_" + std::to_string(node); }
std::string Light(int node) { return Thorn(node) + "_light"; }

Point PlaceOf(const std::string& object) {
  const scene::State& state = scene::Get(object);
  return {state.x, state.y};
}

double Direction(Point from, Point to) { return -std::atan2(to.y - from.y, to.x - from.x); }

// Saved: for each node whether a thorn grows there, and the node that the glove is on.
class Thorns : public Board {
 public:
  bool HasRecord() const override {
    const Value states = saved().value("states", Value()),
                glove = saved().value("cur_pos", Value());
    return states.is_array() && states.size() == kNodes && glove.is_number_integer() &&
           glove >= 1 && glove <= kNodes &&
           std::ranges::all_of(states, [](const Value& one) { return one == 0 || one == 1; });
  }
  void Default() override {
    saved()["states"] = {1, 1, 0, 1, 1, 1, 1, 0, 1, 1, 1, 1, 0, 0, 1, 1, 1, 0, 1, 1};
    saved()["cur_pos"] = 18;
  }

  void LogicInit() override {
    for (int node = 1; node <= kNodes; ++node) {
      interface::Button(Button(node), [this, node] { Go(node); });
      anim::Loop(Light(node), anim::Alpha, {{0, 0, 1}, {0.3, 3, 0.2}, {0.6, 3, 1}});
    }
  }

  // The ends of the branches that lead on from the glove light up.
  void Draw() override {
    const bool can_go = common_impl::IsEventDone("use_roboknightglove");
    const std::vector<int>& near = kBranches[Glove() - 1];
    for (int node = 1; node <= kNodes; ++node) {
      const bool open = can_go && std::ranges::count(near, node) > 0;
      anim::Stop(Thorn(node), anim::Alpha);
      scene::Set(Thorn(node), {.alpha = Grows(node)});
      scene::Set(Button(node), {.input = open});
      scene::Set(Light(node), {.active = open, .visible = open});
    }
    const Point at = PlaceOf(Button(Glove()));
    scene::Set(kGlove, {.x = at.x, .y = at.y});
  }

  bool CheckWin() const override {
    const Value& states = saved()["states"];
    return std::count(states.begin(), states.end(), 1) == 0;
  }

  void Timers(bool run) override {
    if (run)
      timer::Run(kRegrowth, kRegrowthSeconds, [this] { GrowBack(); });
    else
      timer::Stop(kRegrowth);
  }

  void Skip() override {
    CountAsWon();
    anim::Run(kBoard, anim::Alpha, {{0, 0, 1}, {0.5, 0, 0}}, common::Locked([this] { Win(); }));
  }

 private:
  int Glove() const { return saved()["cur_pos"]; }
  int Grows(int node) const { return saved()["states"][node - 1]; }

  // It turns the short way, then it sets out.
  void Go(int node) {
    constexpr double kPi = std::numbers::pi;
    const Point from = PlaceOf(kGlove), to = PlaceOf(Button(node));
    const double ahead = Direction(from, to);
    double angle = scene::Get(kGlove).angle;
    if (ahead - angle > kPi) angle += 2 * kPi;
    if (angle - ahead > kPi) angle -= 2 * kPi;

    PlayOneOf("level1/sfx/aud_move_glove_zz_treehouse", 3);
    anim::Run(kGlove, anim::Angle, {{0, 0, angle}, {0.1, 0, ahead}});
    anim::Run(kGlove, anim::Place,
              {{0, 0, from.x, from.y}, {0.2, 0, from.x, from.y}, {0.4, 0, to.x, to.y}},
              common::Locked([this, node] {
                saved()["cur_pos"] = node;
                saved()["states"][node - 1] = 0;
                Update();
              }));
  }

  void GrowBack() {
    Timers(true);
    std::vector<int> clear;
    for (int node = 1; node <= kNodes; ++node)
      if (!Grows(node) && node != Glove()) clear.push_back(node);
    if (clear.empty()) return;
    const int node = clear[CurrentGame().Random(0, static_cast<int>(clear.size()) - 1)];
    saved()["states"][node - 1] = 1;
    anim::Run(Thorn(node), anim::Alpha, {{0, 0, 0}, {0.2, 0, 1}});
  }
};

}  // namespace

Zone TreeHouse() {
  return {.word = "treehouse",
          .finished_by = {"get_ancientmcgrayknife", "get_droneblade22"},
          .here = {Pickup{.event = "get_neonlight",
                          .picture = "inv_neonlight_anims/inv_neonlight",
                          .scene = {Enable("obj_treehouse_use_roboknightglove"),
                                    Delete("spr_vodezuzmansion_zz_treehouse_lamp")}},
                   Use{.event = "use_roboknightglove",
                       .needs = {"get_neonlight"},
                       .feedback = {"anm_treehouse_hand_hh"},
                       .play = {{"anm_treehouse_hand_use"}},
                       .scene = {Delete("anm_treehouse_hand_use")}},
                   Puzzle{.event = "win_treehouse",
                          .unlocked_by = {"use_roboknightglove"},
                          .board = New<Thorns>,
                          .unlocked = {Enable(kBoard), Show("spr_treehouse_glove")},
                          .win = {{.object = kBoard, .keys = {{0, 0, 1}, {0.5, 0, 0}}}},
                          .scene = {Uncover("ancientmcgrayknife", "droneblade22"),
                                    Delete(kBoard, "spr_vodezuzmansion_zz_treehouse_thorns")}},
                   Pickup{.event = "get_ancientmcgrayknife"},
                   Pickup{.event = "get_droneblade22", .picture = "inv_droneblade22"}}};
}

}  // namespace story::level1
