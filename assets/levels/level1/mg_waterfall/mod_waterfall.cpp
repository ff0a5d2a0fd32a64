// A boat ride home, to our own time. The river carries floes and driftwood towards the boat, and
// both keep to five lanes. Whoever runs into something begins again.
#include <array>

#include "assets/rules/items.h"
#include "assets/rules/remarks.h"
#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"
#include "assets/story/walks.h"

namespace story::level1 {
namespace {

constexpr std::array<double, 5> kLanes = {150, 240, 330, 420, 510};
constexpr int kMiddleLane = 3;

// What drifts along each lane; every two seconds the next column sets out. Dots are open water, z
// is the finish.
constexpr std::array<std::string_view, 5> kDrift = {{".....bf.......l.....",  //
                                                     ".d.....e...h....f.cm",  //
                                                     "...g.....a....d....z",  //
                                                     "n.....a..b...k...k..",  //
                                                     ".....h......f......."}};
constexpr int kRiverWidth = kDrift[0].size();
constexpr double kColumnTime = 2;

constexpr double kCurrent = 170;  // pixels a second
constexpr double kThingsCome = 1400, kThingsGone = -300;
constexpr double kBanksCome = 1195, kBanksHere = -171, kBanksGone = -1537;

const std::string kBoat = "spr_waterfall_boat";
const std::string kRiver = "obj_waterfall_elements";
const std::string kFinish = "spr_waterfall_elements_z";
const std::string kAhead = "obj_waterfall_win_parent";  // lies before the river
const std::string kWreck = "anm_waterfall_losing";
const std::string kNextColumn = "tmr_waterfall_move";
const std::string kNextLook = "tmr_waterfall_damage";

struct Thing {
  std::string name;
  std::string like;  // of which it is one
  double y;
  int column;
};
std::vector<Thing> AllThings() {
  const std::string thing = "spr_waterfall_elements_";
  std::vector<Thing> things;
  for (size_t lane = 0; lane < kLanes.size(); ++lane)
    for (int column = 0; column < kRiverWidth; ++column)
      if (const char kind = kDrift[lane][column]; kind != '.')
        things.push_back({thing + std::to_string(lane + 1) + "_" + std::to_string(column + 1),
                          thing + kind, kLanes[lane], column});
  return things;
}

void Place(const std::string& object, bool there) {
  scene::Set(object, {.active = there, .visible = there});
}

// With the current.
void Drift(const std::string& object, double from, double to, const Fn& end = {}) {
  Place(object, true);
  anim::Run(object, anim::X, {{0, 0, from}, {(from - to) / kCurrent, 0, to}}, end);
}

void PlayRiver() { common::PlayAudio("env", "level1/env/aud_waterfall_env", true, 2.5); }
// What drifts by must not hide behind them. Played again, from the extras, there are none.
void ShowPortraits(bool shown) {
  if (InStory()()) interface::WidgetSetVisible(interface::InterfaceWidget_Button_Portrait, shown);
}

void StopRiver() { common::StopAudio("env", "level1/env/aud_waterfall_env", 1); }

// Both banks are long pictures that follow one another: after the first one two take turns.
class Banks {
 public:
  void GoBack() {
    leaving_ = "begin";
    coming_ = "2";
    for (const char* part : {"begin", "1", "2"})
      for (const std::string& bank : Both(part)) {
        Place(bank, part == leaving_);
        scene::Set(bank, {.x = kBanksHere});
      }
  }

  // On from where they are.
  void Move() {
    const Names leaving = Both(leaving_);
    const double x = scene::Get(leaving[0]).x;
    for (const std::string& bank : Both(coming_))
      Drift(bank, x + kBanksCome - kBanksHere, kBanksHere);
    Drift(leaving[0], x, kBanksGone);
    Drift(leaving[1], x, kBanksGone, [this, leaving] {
      for (const std::string& bank : leaving) Place(bank, false);
      leaving_ = std::exchange(coming_, coming_ == "2" ? "1" : "2");
      Move();
    });
  }

  void Stop() const {
    for (const std::string& part : {leaving_, coming_})
      for (const std::string& bank : Both(part)) anim::Stop(bank, anim::X);
  }

 private:
  static Names Both(const std::string& part) {
    return {"anm_waterfall_trees_up_" + part, "anm_waterfall_trees_bottom_" + part};
  }

  std::string leaving_, coming_;
};

// Saved: the lane of the boat. A ride is not: whoever leaves begins it anew.
class Ride : public Board {
 public:
  bool HasRecord() const override {
    const Value lane = saved().value("states", Value());
    return lane.is_number_integer() && lane >= 1 && lane <= kLanes.size();
  }
  void Default() override { saved()["states"] = kMiddleLane; }

  void LogicInit() override {
    for (size_t i = 0; i < kLanes.size(); ++i) {
      const int lane = static_cast<int>(i) + 1;
      scene::Set(Area(lane),
                 {.input = true, .alpha = 0, .y = kLanes[i], .press = [=, this] { Steer(lane); }});
    }
    interface::Button("spr_waterfall_btn_go", [this] { Start(); });
    for (const Thing& thing : things_) scene::Clone(thing.like, thing.name, kRiver);
  }

  // The boat waits for the start.
  void Draw() override {
    scene::Set(kBoat, {.visible = true, .y = kLanes[Lane() - 1]});
    scene::Set("anm_waterfall_boat", {.active = false, .frame = 0, .playing = false});
    for (const Thing& thing : things_) {
      Place(thing.name, false);
      scene::Set(thing.name, {.x = kThingsCome, .y = thing.y});
    }
    banks_.GoBack();
    ShowProgress(0);
    ShowGo(true);
  }

  void Timers(bool run) override {
    if (!run) Halt();
  }

  // The boat is wrecked, also by the player's own wish.
  void Reset() override {
    Halt();
    StopRiver();
    scene::Set(kRiver, {.active = false});
    const scene::State& boat = scene::Get(kBoat);
    scene::Set(kWreck, {.x = boat.x, .y = boat.y});
    scene::Set(kBoat, {.visible = false});
    Place(kWreck, true);
    common::PlayAudio("sfx", "level1/sfx/aud_wreck_boat_mg_waterfall");
    anim::Play(kWreck, "losing", common::Locked([this] {
                 Place(kWreck, false);
                 scene::Set(kRiver, {.active = true});
                 Default();
                 Draw();
               }));
  }

  // The river is cleared, and the finish comes at once.
  void Skip() override {
    CountAsWon();
    Halt();
    SetOff();
    for (const std::string& object : {kBoat, kFinish}) scene::Attach(object, kAhead);
    common::PlayAudio("sfx", "level1/sfx/aud_skip_mg_waterfall");
    anim::Run(kRiver, anim::Alpha, {{0, 0, 1}, {0.3, 0, 0}});
    Place(kFinish, true);
    anim::Run(kFinish, anim::X, {{0, 0, 400}, {3.33, 0, kThingsGone}},
              common::Locked([this] { Win(); }));
  }

 private:
  static std::string Area(int lane) { return "spr_waterfall_button_" + std::to_string(lane); }
  int Lane() const { return saved()["states"]; }

  void Start() {
    common_impl::HideBbt("bbt_waterfall_wreck");
    ShowPortraits(false);
    column_ = 0;
    Watch(kNextLook, kBoat, Drifting(), [this] {
      Reset();
      common_impl::ShowBbt("bbt_waterfall_wreck");
    });
    SendColumn();
    SetOff();
    PlayRiver();
  }

  void SetOff() {
    ShowGo(false);
    scene::Set("anm_waterfall_boat", {.active = true, .playing = true});
    banks_.Move();
  }

  // Nothing moves any more, and no end comes later.
  void Halt() {
    for (const std::string& clock : {kNextColumn, kNextLook}) timer::Stop(clock);
    for (const Thing& thing : things_) anim::Stop(thing.name, anim::X);
    anim::Stop(kBoat, anim::Y);
    banks_.Stop();
  }

  void SendColumn() {
    for (const Thing& thing : things_)
      if (thing.column == column_)
        Drift(thing.name, kThingsCome, kThingsGone, [this, &thing] {
          if (thing.like == kFinish) return Win();
          Place(thing.name, false);
        });
    ShowProgress(static_cast<double>(column_) / kRiverWidth);
    if (++column_ < kRiverWidth) timer::Run(kNextColumn, kColumnTime, [this] { SendColumn(); });
  }

  Names Drifting() const {
    Names names;
    for (const Thing& thing : things_) names.push_back(thing.name);
    return names;
  }

  void Steer(int lane) {
    if (!timer::Running(kNextLook)) Start();
    const int lanes = std::abs(lane - Lane());
    if (lanes == 0) return;
    LightUp(Area(lane));
    common::PlayAudio("sfx", "level1/sfx/aud_move_mg_waterfall");
    anim::Run(kBoat, anim::Y, {{0.4 * lanes, 3, kLanes[lane - 1]}},
              common::Locked([this, lane] { saved()["states"] = lane; }));
  }

  static void LightUp(const std::string& area) {
    input::Cursor(CURSOR_HAND);
    anim::Run(area, anim::Alpha, {{0, 0, 0.2}, {0.5, 0, 0.2}}, [area] {
      input::Cursor(CURSOR_DEFAULT);
      scene::Set(area, {.alpha = 0});
    });
  }

  static void ShowGo(bool shown) {
    const std::string light = "spr_waterfall_btn_go_light";
    scene::Set("spr_waterfall_btn_go", {.active = shown, .visible = shown, .input = shown});
    if (shown)
      anim::Loop(light, anim::Alpha, {{0, 3, 1}, {0.3, 3, 0}, {0.6, 3, 1}});
    else
      anim::Stop(light, anim::Alpha);
  }

  // What is left of the way lies in the shadow.
  static void ShowProgress(double part) {
    scene::Set("spr_waterfall_plate_runner", {.x = -109 + part * 224});
    scene::Set("spr_waterfall_plate_shadow", {.scale_x = (1 - part) * 112});
  }

  const std::vector<Thing> things_ = AllThings();
  Banks banks_;
  int column_ = 0;  // the next one to set out
};

}  // namespace

extern const MiniGame mg_waterfall = {
    .word = "waterfall",
    .room = "vodezuzmansion",
    .ambience = {"level1/env/aud_frozenisland_env"},  // where it sets off
    .keeps_gate = true,
    .here = {Puzzle{.event = "win_waterfall",
                    .board = New<Ride>,
                    .win = {{.object = kBoat,
                             .property = anim::X,
                             .keys = {{3, 0, 850}},
                             .with = {{"anm_waterfall_winnings"}}}},
                    .sound = "level1/sfx/aud_win_mg_waterfall",
                    .scene = {Attach(kBoat, kAhead), Attach(kFinish, kAhead),
                              Set({.active = true, .visible = true, .x = kThingsGone}, kFinish),
                              Set({.input = false}, "obj_waterfall_buttons"),
                              Delete(kRiver, "obj_waterfall_plate")}}},
    .hooks = {.pre_close = {StopRiver, [] { ShowPortraits(true); }}}};

}  // namespace story::level1
