// The family's cemetery is guarded. Brown crosses it in three stages, each on one of three ways,
// and begins the stage again if he comes into a guard's light.
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/again.h"
#include "assets/story/places.h"
#include "assets/story/walks.h"

namespace story::level2 {
namespace {

constexpr double kPace = 0.005;

struct Guard {
  Way way;
  double pace = kPace;
};
struct Ground {
  std::vector<Guard> guards;
  std::vector<Way> ways;  // for Brown
};

const std::vector<Ground> kGrounds = {
    {.guards = {{{{829, 175, 0, 1},
                  {32, 175, 0, 1},
                  {829, 175, 0, -1},
                  {829, 411, 11, -1},
                  {829, 175, 11, -1}}}},
     .ways = {{{432, 574, 11, 1},
               {432, 411, 11, 1},
               {32, 411, 11, -1},
               {32, 175, 0, 1},
               {512, 175, 0, 1},
               {512, -49, 0, 1}},
              {{512, 574, 11, 1},
               {512, 411, 11, 1},
               {192, 411, 11, -1},
               {192, 175, 0, 1},
               {512, 175, 0, 1},
               {512, -49, 0, 1}},
              {{592, 574, 11, 1},
               {592, 411, 11, 1},
               {830, 411, 11, 1},
               {830, 175, 0, 1},
               {592, 175, 0, -1},
               {592, -49, 0, -1}}}},
    {.guards = {{{{110, 201, 0, -1}, {988, 201, 0, -1}, {110, 201, 0, 1}}},
                {{{827, 438, 10, 1}, {32, 438, 10, 1}, {827, 438, 10, -1}}}},
     .ways = {{{432, 594, 11, 1},
               {432, 437, 11, 1},
               {191, 437, 11, -1},
               {191, 123, 11, 1},
               {351, 123, 11, 1},
               {351, 199, 0, 1},
               {509, 199, 0, 1},
               {509, 123, 0, 1},
               {750, 123, 0, 1},
               {750, 199, 0, 1},
               {910, 199, 0, 1},
               {910, -49, 0, 1}},
              {{513, 594, 11, 1},
               {513, 437, 11, 1},
               {670, 437, 0, 1},
               {670, 282, 0, 1},
               {513, 282, 0, -1},
               {513, 123, 0, -1},
               {750, 123, 0, 1},
               {750, 199, 0, 1},
               {910, 199, 0, 1},
               {910, -49, 0, 1}},
              {{593, 594, 11, 1},
               {751, 594, 11, 1},
               {751, 438, 11, 1},
               {670, 438, 11, -1},
               {670, 123, 11, -1},
               {750, 123, 0, 1},
               {750, 199, 0, 1},
               {910, 199, 0, 1},
               {910, -49, 0, 1}}}},
    {.guards = {{{{908, 211, 0, 1}, {36, 211, 0, 1}, {908, 211, 0, -1}}},
                {{{-48, 444, 10, 1},
                  {431, 444, 10, -1},
                  {431, 288, 10, -1},
                  {431, 444, 10, -1},
                  {-48, 444, 10, 1}}},
                {{{908, 443, 10, 1}, {592, 443, 10, 1}, {908, 443, 10, -1}}, 0.01}},
     .ways = {{{749, 603, 11, -1},
               {749, 525, 11, -1},
               {272, 525, 11, -1},
               {272, 289, 0, 1},
               {429, 289, 0, 1},
               {429, -49, 0, 1}},
              {{749, 603, 11, 1},
               {749, 447, 11, 1},
               {512, 447, 11, -1},
               {512, 290, 0, 1},
               {432, 290, 0, -1},
               {432, -49, 0, 1}},
              {{911, 601, 11, 1}, {911, 286, 11, 1}, {431, 286, 0, -1}, {431, -49, 0, 1}}}}};

const std::string kBrown = "obj_searchlights_player";
const std::string kLegs = "anm_searchlights_brawn";
const std::string kWatch = "tmr_searchlights_damage";
const std::string kSteps = "level2/sfx/aud_steps_searchlights";

std::string Named(const std::string& object, size_t stage) {
  return object + std::to_string(stage + 1);
}
std::string Named(const std::string& object, size_t stage, size_t number) {
  return Named(object, stage) + "_" + std::to_string(number + 1);
}
std::string GuardOf(size_t stage, size_t guard) {
  return Named("obj_searchlights_mob_", stage, guard);
}

void Stand(const std::string& object, const Waypoint& at) {
  Halt(object);
  scene::Set(object, {.x = at.x, .y = at.y, .z = at.z, .scale_x = at.facing});
}

// Footprints in the colour of its number show where a way leads.
void MarkWay(const std::string& parent, const std::string& soles, const Way& way, int& prints) {
  constexpr double kStep = 40;
  for (size_t i = 0; i + 1 < way.size(); ++i) {
    const Waypoint &a = way[i], &b = way[i + 1];
    const double length = std::hypot(b.x - a.x, b.y - a.y);
    for (double at = 0; at < length; at += kStep) {
      const std::string print = "spr_searchlights_footprint_" + std::to_string(++prints);
      scene::Clone(soles, print, parent);
      scene::Set(print, {.visible = true,
                         .x = a.x + (b.x - a.x) * at / length,
                         .y = a.y + (b.y - a.y) * at / length,
                         .angle = std::atan2(a.x - b.x, a.y - b.y)});
    }
  }
}

// Saved: the stage in play, from 1.
class Crossing : public Board {
 public:
  bool HasRecord() const override {
    const Value stage = saved().value("states", Value());
    return stage.is_number_integer() && stage >= 1 && stage <= kGrounds.size();
  }
  void Default() override { saved()["states"] = 1; }

  void LogicInit() override {
    int prints = 0;
    for (size_t stage = 0; stage < kGrounds.size(); ++stage) {
      const Ground& ground = kGrounds[stage];
      for (size_t guard = 0; guard < ground.guards.size(); ++guard)
        Stand(GuardOf(stage, guard), ground.guards[guard].way.front());
      for (size_t way = 0; way < ground.ways.size(); ++way) {
        MarkWay("anm_searchlights_" + Marked(stage, way),
                "spr_searchlights_soles_" + std::to_string(way + 1), WayOf(stage, way), prints);
        interface::Button(
            Named("spr_searchlights_btn_", stage, way), [=, this] { Cross(way); },
            {.enter = [=] { ShowWay(stage, way); }, .leave = [=] { HideWays(stage); }});
      }
    }
  }

  // The guards set out when the player has read who he is now.
  Fn Intro(const Fn& begin) override {
    return [begin] { BeginAfterTheCall(begin); };
  }

  void Draw() override {
    for (size_t stage = 0; stage < kGrounds.size(); ++stage) {
      const bool shown = stage == Stage();
      scene::Set(Named("obj_searchlights_lvl_", stage),
                 {.active = shown, .visible = shown, .input = shown, .alpha = shown});
    }
    scene::Attach(kBrown, Named("obj_searchlights_lvl_", Stage()));
    WaitAtTheStart();
  }

  void Timers(bool run) override {
    if (run) return SendGuards();
    timer::Stop(kWatch);
    for (size_t guard = 0; guard < Here().guards.size(); ++guard) Halt(GuardOf(Stage(), guard));
    // Whoever has crossed is gone, and must not stand there again while the picture fades.
    Halt(kBrown);
    StopLegs();
  }

  // Somebody has seen him, or the player has had enough.
  void Reset() override {
    SendGuards();
    WaitAtTheStart();
  }

 private:
  static void BeginAfterTheCall(const Fn& begin) {
    if (!scene::Get("obj_int_dialog_portrait_impl_root").active) return begin();
    common::RunLater("tmr_searchlights_begin", 0.1, [begin] { BeginAfterTheCall(begin); });
  }

  size_t Stage() const { return saved()["states"].get<size_t>() - 1; }
  const Ground& Here() const { return kGrounds[Stage()]; }

  // Played again, one of the last three begins further to the right.
  Way WayOf(size_t stage, size_t number) const {
    Way way = kGrounds[stage].ways[number];
    if (IsAgain(event) && stage == 2 && number == 1) way[0].x = way[1].x = 830;
    return way;
  }

  static std::string Marked(size_t stage, size_t way) {
    return Named("back", stage) + "_path" + std::to_string(way + 1);
  }
  static void ShowWay(size_t stage, size_t way) {
    const std::string marks = "anm_searchlights_" + Marked(stage, way);
    scene::Set(marks, {.active = true, .alpha = 1});
    anim::Play(marks, Marked(stage, way));
    common::PlayAudio("sfx", "level2/sfx/aud_ways_searchlights");
  }
  static void HideWays(size_t stage) {
    for (size_t way = 0; way < kGrounds[stage].ways.size(); ++way) {
      const std::string marks = "anm_searchlights_" + Marked(stage, way);
      anim::Stop(marks);
      scene::Set(marks, {.active = false, .alpha = kFaint, .frame = 0});
    }
    common::StopAudio("sfx", "level2/sfx/aud_ways_searchlights");
  }

  void SendGuards() {
    Names lights;
    for (size_t i = 0; i < Here().guards.size(); ++i) {
      const Guard& guard = Here().guards[i];
      Patrol(GuardOf(Stage(), i), guard.way, guard.pace);
      lights.push_back(GuardOf(Stage(), i) + "_zone");
    }
    Watch(kWatch, "obj_searchlights_player_zone", lights, [this] { Reset(); });
  }

  void WaitAtTheStart() {
    Stand(kBrown, Here().ways.front().front());
    StopLegs();
  }
  static void StopLegs() {
    scene::Set(kLegs, {.active = false, .frame = 0, .playing = false});
    common::StopAudio("sfx", kSteps, 0.2);
  }

  void Cross(size_t way) {
    scene::Set(kLegs, {.active = true, .playing = true});
    common::PlayAudio("sfx", kSteps, true);
    Walk(kBrown, WayOf(Stage(), way), kPace, common::Locked([this] { Crossed(); }));
  }

  void Crossed() {
    Timers(false);
    const size_t next = Stage() + 2;
    if (next > kGrounds.size()) Win();  // which still halts this stage
    saved()["states"] = next;
    if (next > kGrounds.size()) return;
    Update();
    SendGuards();
  }

  static constexpr double kFaint = 0.24;
};

}  // namespace

extern const MiniGame mg_searchlights = {
    .word = "searchlights",
    .room = "mcgraycemetery_lvl2",
    .ambience = {"level2/env/aud_searchlights_env"},
    .here = {Puzzle{.event = "win_searchlights", .board = New<Crossing>}}};

}  // namespace story::level2
