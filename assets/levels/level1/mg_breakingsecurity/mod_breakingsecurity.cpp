// The alarm of the cemetery gate. Two sets of punched strips, four lying and four standing, slide
// over each other when its button is pressed: it stays silent if no gap meets another.
#include <array>

#include "assets/shared/audio.h"
#include "assets/shared/interface/widget.h"
#include "assets/story/again.h"
#include "assets/story/places.h"

namespace story::level1 {
namespace {

constexpr int kStrips = 4;
constexpr double kSlotWidth = 64;

// Lying strips are ordered from above and slide to the right, standing ones from the left and slide
// down.
struct StripSet {
  std::string number;
  bool lying;
  double first_slot;
  std::array<double, kStrips - 1> edges;         // up to which the pointer is over a slot
  std::array<std::string_view, kStrips> strips;  // dots are gaps, from the left or from below
  double rest = 0;                               // where the scene data has them on the other axis

  anim::Property Along() const { return lying ? anim::Y : anim::X; }
  anim::Property Aside() const { return lying ? anim::X : anim::Y; }
  std::string Name(int strip) const {
    return "spr_breakingsecurity_panel_" + number + "_" + std::to_string(strip);
  }
  double Place(int slot) const { return first_slot + slot * kSlotWidth; }
  int SlotAtPointer() const {
    const double at = lying ? input::Pointer().y : input::Pointer().x;
    return std::ranges::count_if(edges, [at](double edge) { return at > edge; });
  }
  void Lay(int strip, int slot) const {
    const double place = Place(slot);
    scene::Set(Name(strip), {.x = lying ? rest : place, .y = lying ? place : rest});
  }
};

// Saved: for each set the strips in the order of their slots.
class Alarm : public Board {
 public:
  bool HasRecord() const override {
    const Value all = {1, 2, 3, 4};
    return std::ranges::all_of(sets_, [&](const StripSet& set) {
      const Value order = saved().value("states" + set.number, Value());
      return order.is_array() &&
             std::is_permutation(order.begin(), order.end(), all.begin(), all.end());
    });
  }
  void Default() override { saved()["states1"] = saved()["states2"] = {1, 2, 3, 4}; }

  void LogicInit() override {
    for (StripSet& set : sets_) {
      const scene::State& first = scene::Get(set.Name(1));
      set.rest = set.lying ? first.x : first.y;
      for (int strip = 1; strip <= kStrips; ++strip) {
        if (!IsAgain(event)) interface::Hover(set.Name(strip), {.even = true});
        scene::Set(set.Name(strip), {.lift = [=, this, &set] { Lift(set, strip); },
                                     .carry = [=, this, &set] { Carry(set, strip); },
                                     .drop = [=, this, &set] { Drop(set, strip); }});
      }
    }
    interface::Button("obj_breakingsecurity_win", [this] { Check(); },
                      {.sprite = "spr_breakingsecurity_alarm_on_focus", .even = true});
  }

  void Draw() override {
    checking_ = false;
    for (const StripSet& set : sets_)
      for (int slot = 0; slot < kStrips; ++slot) {
        const int strip = Order(set)[slot];
        anim::Stop(set.Name(strip), set.Along());
        anim::Stop(set.Name(strip), set.Aside());
        set.Lay(strip, slot);
      }
  }

  void Skip() override {
    saved()["states1"] = {3, 4, 1, 2};
    saved()["states2"] = {1, 3, 4, 2};
    Draw();
    Check();
  }

 private:
  Value& Order(const StripSet& set) const { return saved()["states" + set.number]; }
  int SlotOf(const StripSet& set, int strip) const {
    const Value& order = Order(set);
    return std::find(order.begin(), order.end(), strip) - order.begin();
  }

  // ---- Dragging

  void Lift(const StripSet& set, int strip) {
    makes_room_ = false;
    anim::Stop(set.Name(strip), set.Along());
    scene::Set(set.Name(strip), {.z = 10});
    common::PlayAudio("sfx", "level1/sfx/aud_breakingsecurity_element_up");
  }

  // The strip under the pointer changes places with the one in the hand. One at a time.
  void Carry(const StripSet& set, int strip) {
    Value& order = Order(set);
    const int from = SlotOf(set, strip), to = set.SlotAtPointer();
    if (makes_room_ || to == from) return;
    makes_room_ = true;
    anim::Run(set.Name(order[to]), set.Along(), {{0, 0, set.Place(to)}, {0.2, 3, set.Place(from)}},
              [this] { makes_room_ = false; });
    std::swap(order[to], order[from]);
  }

  // A quick hand has gone on while another strip was still making room.
  void Drop(const StripSet& set, int strip) {
    makes_room_ = false;
    Carry(set, strip);
    set.Lay(strip, SlotOf(set, strip));
    scene::Set(set.Name(strip), {.z = 0});
    common::PlayAudio("sfx", "level1/sfx/aud_breakingsecurity_element_dwn");
  }

  // ---- The alarm

  bool IsClosed() const {
    const auto& [lying, standing] = sets_;
    for (int row = 0; row < kStrips; ++row)
      for (int column = 0; column < kStrips; ++column) {
        const int across = Order(lying)[row], upright = Order(standing)[column];
        if (lying.strips[across - 1][column] == '.' &&
            standing.strips[upright - 1][kStrips - 1 - row] == '.')
          return false;
      }
    return true;
  }

  // The sets meet, and part again if the alarm goes off.
  void Check() {
    if (checking_) return;
    checking_ = true;
    const bool closed = IsClosed();
    common::PlayAudio("sfx", closed ? "level1/sfx/aud_breakingsecurity_win_mg"
                                    : "level1/sfx/aud_breakingsecurity_alarm_error");
    constexpr double kWay = 256;
    anim::Keys way = {{0.5, 3, kWay}};
    if (!closed) way.insert(way.end(), {{0.7, 3, kWay}, {1.2, 3, 0}});
    const Fn met = [this, closed] {
      checking_ = false;
      if (closed) Win();
    };
    for (const StripSet& set : sets_)
      for (int strip = 1; strip <= kStrips; ++strip) {
        const bool last = &set == &sets_.back() && strip == kStrips;
        anim::Shift(set.Name(strip), set.Aside(), way, last ? met : Fn());
      }
  }

  std::array<StripSet, 2> sets_ = {
      {{"1", true, 343, {368, 439, 503}, {"...#", ".##.", "#.#.", "##.#"}},
       {"2", false, 527, {560, 624, 688}, {"##..", "#..#", ".#.#", ".##."}}}};
  bool makes_room_ = false;
  bool checking_ = false;
};

const anim::Keys kGoesOut = {{0, 0, 1}, {0.3, 0, 0}};
const anim::Keys kLightsUp = {{0, 0, 0}, {0.3, 0, 1}};

}  // namespace

extern const MiniGame mg_breakingsecurity = {
    .word = "breakingsecurity",
    .room = "vodezuzmansion",
    .ambience = {"level1/env/aud_breakingsecurity_env"},
    .dragged = true,
    .here = {Puzzle{
        .event = "win_breakingsecurity",
        .board = New<Alarm>,
        .win = {
            {.object = "spr_breakingsecurity_alarm_on",
             .keys = kGoesOut,
             .with = {{.object = "spr_breakingsecurity_lamp_light_red", .keys = kGoesOut},
                      {.object = "spr_breakingsecurity_alarm_off", .keys = kLightsUp},
                      {.object = "spr_breakingsecurity_lamp_light_green", .keys = kLightsUp}}}}}}};

}  // namespace story::level1
