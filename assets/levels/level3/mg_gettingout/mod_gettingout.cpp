// Tied up, and the water rises. Seven locks turn in quarters, and a rune slides into each that
// stands right: three free the hands, four the legs, and all that within a minute.
#include "assets/rules/items.h"
#include "assets/rules/remarks.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/again.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

using common::Locked;

// Locks and runes share the numbers 1 to 7: those up to 3 belong to the first board, 4 to 7 to the
// second.
constexpr int kSeconds = 65, kRunes = 7, kOnFirstBoard = 3;
constexpr double kFull = 117;  // where the water stands at their chins

// What a button turns: this lock, if it stands at one of these quarters and another one at one of
// those.
struct Turn {
  int lock;
  // The digits of the quarters from which the lock can turn: "012" leaves it stuck once it stands
  // at 3.
  std::string from;
  int other = 0;
  std::string where = {};
};
// The first two buttons turn the locks of the first board, the others those of the second. From
// the opening quarters 0, 2, 1 the first button brings locks 1 to 3 to 1, 3, 2. Pressed again it
// turns lock 1 alone, since lock 2 wants lock 1 at 0 or 2 and is now held.
const std::array<std::vector<Turn>, 4> kTurns = {
    {{{1, "012"}, {2, "012", 1, "02"}, {3, "012", 2, "02"}},
     {{3, "023"}, {2, "023", 3, "02"}, {1, "023", 2, "02"}},
     {{4, "023"}, {5, "013", 4, "23"}, {6, "013"}, {7, "013", 6, "13"}},
     {{4, "123", 5, "13"}, {5, "123"}, {6, "123", 7, "01"}, {7, "012"}}}};

// What a button slides, all or none: each rune with the quarter at which its lock takes it.
struct Slide {
  int rune, quarter;
};
const std::array<std::vector<Slide>, 5> kSlides = {
    {{{2, 0}, {3, 0}}, {{1, 2}}, {{4, 3}}, {{5, 1}, {6, 3}}, {{7, 1}}}};

struct Way {
  Point from, to;
};
constexpr std::array<Way, kRunes> kWays = {{{{495, 238}, {589, 238}},
                                            {{496, 333}, {421, 332}},
                                            {{495, 429}, {421, 425}},
                                            {{599, 177}, {599, 97}},
                                            {{497, 177}, {495, 253}},
                                            {{495, 491}, {495, 410}},
                                            {{393, 491}, {391, 566}}}};

const std::string kBoards = "obj_gettingout_mmg";
const std::string kLayers = "assets/levels/level3/mg_gettingout/layers/";
const std::string kClock = "tmr_gettingout_time", kPause = "tmr_gettingout_pause";

std::string Film(const std::string& film) { return "anm_gettingout_" + film; }
std::string LockAt(int lock) { return "spr_gettingout_rotate_" + std::to_string(lock); }
std::string Rune(int rune) { return "spr_gettingout_rune_" + std::to_string(rune); }
// Takes 4 as well: a turn that starts at 3 ends on the full circle instead of running back to 0.
double Angle(int quarter) { return quarter * std::numbers::pi / 2; }

void Place(const std::string& film, bool there, double alpha = 1) {
  scene::Set(film, {.active = there, .visible = there, .alpha = alpha});
}

// Saved: the board, the time left, the quarter of each lock and whether each rune has slid.
class Escape : public Board {
 public:
  bool HasRecord() const override {
    const auto is = [](const Value& number, int from, int to) {
      return number.is_number_integer() && number >= from && number <= to;
    };
    const auto are = [&](const std::string& field, int to) {
      const Value all = saved().value(field, Value());
      return all.is_array() && all.size() == kRunes &&
             std::ranges::all_of(all, [&](const Value& one) { return is(one, 0, to); });
    };
    // The lists need seven entries because locks and runes are looked up by their number less one,
    // and the quarters must be 0 to 3 to match the digits in kTurns. A time of 0 is accepted:
    // GoOn() then leads to Lose().
    return is(saved().value("stage", Value()), 1, 2) &&
           is(saved().value("timer", Value()), 0, kSeconds) && are("rotate", 3) && are("rune", 1);
  }
  void Default() override {
    saved()["stage"] = 1;
    saved()["timer"] = kSeconds;
    TurnBack();
  }

  void LogicInit() override {
    for (size_t i = 0; i < kTurns.size(); ++i) {
      const auto light = [this, i](bool on) {
        return [this, i, on] {
          pointed_ = on ? kTurns[i] : std::vector<Turn>();
          LightLocks();
        };
      };
      interface::Button("obj_gettingout_button_rotate_" + std::to_string(i + 1),
                        [this, i] { TurnLocks(kTurns[i]); },
                        {.enter = light(true), .leave = light(false)});
    }
    for (size_t i = 0; i < kSlides.size(); ++i)
      interface::Button("obj_gettingout_button_rune_" + std::to_string(i + 1),
                        [this, i] { SlideRunes(kSlides[i]); });
  }

  // Whoever is tied up has no hand free for the bar.
  Fn Intro(const Fn& begin) override {
    // Until ShowBoards() clears this, Draw() keeps the boards and the films of hands and legs at
    // alpha 0.
    waiting_ = true;
    ShowBar(false);
    if (IsAgain(event)) return [this, begin] { begin(), TieUp(); };
    return [this, begin] {
      interface::DialogPortraitShow("now", [this, begin] {
        common_impl::ShowBbt("bbt_mtsanctuary_james_outro_lvl3");
        interface::KeyTaskDone();
        interface::KeyTaskAdd("lvl3_task_6");
        begin();
        TieUp();
      });
    };
  }

  void Timers(bool run) override {
    ShowBar(!run);
    // Forgets every movement, so that GoOn() can take up what the record calls for: no time left
    // means Lose(), three slid runes on the first board mean FreeHands().
    Halt();
    if (!run) return;
    RunClock();
    GoOn();
  }

  void Draw() override {
    const bool first = OnFirstBoard();
    scene::Set(kBoards, {.alpha = !waiting_});
    scene::Set(kBoards + "_1", {.input = first, .alpha = first});
    scene::Set(kBoards + "_2", {.input = !first, .alpha = !first});
    Place(Film("hands"), first, !waiting_);
    Place(Film("legs"), !first, !waiting_);
    scene::Set(Film("start_legs"), {.alpha = first});
    for (int i = 1; i <= kRunes; ++i) {
      const auto& [from, to] = kWays[i - 1];
      // A rune is saved as slid when it sets out, a lock as turned only when it arrives. Drawn in
      // mid-course, the rune therefore stands at its end and the lock at its old quarter.
      const Point at = Slid(i) ? to : from;
      scene::Set(LockAt(i), {.angle = Angle(Quarter(i))});
      scene::Set(Rune(i), {.x = at.x, .y = at.y});
    }
    LightLocks();
    ShowClock();
  }

  // Asks for runes 4 to 7 only, because Reset() on the second board takes back the first three as
  // well.
  bool CheckWin() const override { return AllSlid(kOnFirstBoard + 1, kRunes); }

  // The board stays, and the clock runs on.
  void Reset() override {
    StandStill();
    TurnBack();
    Draw();
    GoOn();
  }

 private:
  bool OnFirstBoard() const { return saved()["stage"] == 1; }
  int Quarter(int lock) const { return saved()["rotate"][lock - 1]; }
  bool Slid(int rune) const { return saved()["rune"][rune - 1] == 1; }
  bool AllSlid(int from, int to) const {
    while (from <= to && Slid(from)) ++from;
    return from > to;
  }

  // Puts back the locks and runes of both boards but leaves stage and time alone, which is what
  // Reset() relies on. On the second board the loss of runes 1 to 3 changes nothing, as GoOn()
  // asks for them only on the first.
  void TurnBack() {
    saved()["rotate"] = {0, 2, 1, 1, 1, 3, 3};
    saved()["rune"] = std::vector<int>(kRunes, 0);
  }

  void ShowBar(bool shown) const {
    if (IsAgain(event)) return;  // there is none
    interface::WidgetSetVisible(interface::InterfaceWidget_Inventory, shown, true);
    interface::WidgetSetInput(interface::InterfaceWidget_Inventory, shown);
  }

  void Sound(const std::string& file) const {
    if (!IsAgain(event)) common::PlayAudio("sfx", file);
  }

  // ---- One thing after the other: what moves is counted, and the last to stand still goes on

  void Halt() {
    for (const std::string& clock : {kClock, kPause}) timer::Stop(clock);
    StandStill();
  }

  void StandStill() {
    moving_ = 0;
    for (int i = 1; i <= kRunes; ++i) {
      anim::Stop(Rune(i), anim::Place);
      anim::Stop(LockAt(i), anim::Angle);
    }
  }

  void Stands() {
    // Whatever moves adds to moving_ and gives it back here. Two runes together make 2, then 1,
    // and at 0 the game goes on once. An end that still comes after StandStill() finds 0 and is
    // ignored.
    if (moving_ == 0 || --moving_ > 0) return;
    Update();
    GoOn();
  }

  void GoOn() {
    // The order settles what happens at the last moment: the last rune wins even with no time
    // left, but three runes on the first board no longer free the hands then.
    if (CheckWin()) return;
    if (saved()["timer"] == 0) return Lose();
    if (OnFirstBoard() && AllSlid(1, kOnFirstBoard)) FreeHands();
  }

  // ---- The clock

  void RunClock() {
    if (saved()["timer"] == 0) return;
    timer::Run(kClock, 1, [this] {
      saved()["timer"] = saved()["timer"].get<int>() - 1;
      ShowClock();
      RunClock();
      // While something moves, the check is left to Stands(), so a rune that set out in the last
      // second still counts.
      if (moving_ == 0) GoOn();
    });
  }

  void ShowClock() const {
    const int left = saved()["timer"];
    const auto show = [](const std::string& digit, int number) {
      scene::Set("spr_gettingout_timer_" + digit,
                 {.res = kLayers + "digit" + std::to_string(number)});
    };
    // 65 shows as 1, 0 and 5. The last digit needs no % 60, as 60 is a multiple of 10.
    show("m", left / 60);
    show("s10", left % 60 / 10);
    show("s", left % 10);
    // One step for each second: 182 with 65 left, 117 with none.
    anim::Run("spr_gettingout_flood", anim::Y, {{0.5, 0, kFull + left}});
  }

  // ---- Buttons

  // All look at the locks as they stood. On the first board a lock that is held also holds those
  // behind it.
  std::vector<int> Turning(const std::vector<Turn>& turns) const {
    const auto stands_at = [this](int lock, const std::string& quarters) {
      return quarters.find(std::to_string(Quarter(lock))) != std::string::npos;
    };
    std::vector<int> turning;
    for (const Turn& turn : turns) {
      const bool held = turn.other > 0 && !stands_at(turn.other, turn.where);
      // A held lock ends the list here, while one that merely stands at a wrong quarter is passed
      // over. The second board goes on in both cases: from the opening quarters 1, 1, 3, 3 the
      // third button turns locks 6 and 7, although 4 is stuck and 5 is held by it.
      if (held && OnFirstBoard()) break;
      if (!held && stands_at(turn.lock, turn.from)) turning.push_back(turn.lock);
    }
    return turning;
  }

  // Those that the button under the pointer turns now.
  void LightLocks() const {
    const std::vector<int> turning = Turning(pointed_);
    // No lock is named twice under one button, so the count is 0 or 1 and serves as alpha.
    for (int i = 1; i <= kRunes; ++i)
      scene::Set(LockAt(i) + "_focus", {.alpha = std::ranges::count(turning, i)});
  }

  void TurnLocks(const std::vector<Turn>& turns) {
    const std::vector<int> turning = Turning(turns);
    if (turning.empty()) return;
    Sound("level3/sfx/aud_rotate_locker_mg_gettingcut");
    // The whole group counts as one movement, and only its last lock calls the end. SlideRunes()
    // counts each rune instead.
    ++moving_;
    const Fn turned = Locked([this, turning] {
      // From 3 the saved quarter goes back to 0, which looks the same as the angle of 4 where the
      // turn ends.
      for (const int lock : turning) saved()["rotate"][lock - 1] = (Quarter(lock) + 1) % 4;
      Stands();
    });
    for (const int lock : turning) {
      const int quarter = Quarter(lock);
      anim::Run(LockAt(lock), anim::Angle, {{0, 0, Angle(quarter)}, {0.3, 3, Angle(quarter + 1)}},
                lock == turning.back() ? turned : Fn());
    }
  }

  bool CanSlide(const std::vector<Slide>& slides) const {
    // One rune that does not fit stops them all. Refusing those that have slid keeps a second
    // press from starting the same movement again.
    return std::ranges::all_of(slides, [this](const Slide& slide) {
      return Quarter(slide.rune) == slide.quarter && !Slid(slide.rune);
    });
  }

  void SlideRunes(const std::vector<Slide>& slides) {
    if (!CanSlide(slides)) return;
    Sound("level3/sfx/aud_clk_arow_mg_gettingcut");
    for (const Slide& slide : slides) {
      saved()["rune"][slide.rune - 1] = 1;
      ++moving_;
      const auto& [from, to] = kWays[slide.rune - 1];
      anim::Run(Rune(slide.rune), anim::Place, {{0, 0, from.x, from.y}, {0.3, 3, to.x, to.y}},
                [this] { Stands(); });
    }
  }

  // ---- What happens to the prisoners

  void TieUp() {
    // Stands() gives this back at the end of ShowBoards(). Until then the clock may tick, but it
    // does not call GoOn().
    ++moving_;
    Place(Film("start_hands"), true);
    anim::Play(Film("start_hands"), "start_hands", Locked([this] {
                 Place(Film("start_hands"), false);
                 ShowBoards();
               }));
  }

  void ShowBoards() {
    waiting_ = false;
    Draw();
    anim::Run(kBoards, anim::Alpha, {{0, 0, 0}, {0.3, 0, 1}}, Locked([this] { Stands(); }));
  }

  void FreeHands() {
    // Saved before the films run, so that GoOn() cannot free the hands twice and whoever leaves
    // meanwhile comes back to the second board.
    saved()["stage"] = 2;
    ++moving_;
    anim::Run(kBoards, anim::Alpha, {{0, 0, 1}, {0.3, 0, 0}}, Locked([this] {
                Place(Film("hands"), false);
                Place(Film("hands_letgo"), true);
                anim::Play(Film("hands_letgo"), "hands_letgo", Locked([this] {
                             anim::Play(Film("start_legs"), "start_legs",
                                        Locked([this] { ShowBoards(); }));
                           }));
              }));
  }

  // The clock is set back at once, and runs while they are tied up again.
  void Lose() {
    waiting_ = true;
    ++moving_;
    timer::Stop(kClock);
    Sound("level3/sfx/aud_lose_mg_gettingcut");
    common_impl::ShowBbt("bbt_gettingout_late");
    const std::string loss = Film("oops_final");
    scene::Set(kBoards, {.alpha = 0});
    Place(loss, true);
    anim::Play(loss, "oops_final");
    // The saved time stays 0 during these two seconds, so Timers(true) in between goes through the
    // loss again.
    timer::Run(kPause, 2, Locked([this, loss] {
                 Default();
                 Draw();
                 RunClock();
                 // FreeHands() has left this film in sight if the time ran out on the second
                 // board.
                 scene::Set(Film("hands_letgo"), {.alpha = 0});
                 anim::Run(loss, anim::Alpha, {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}});
                 timer::Run(kPause, 1, Locked([this] {
                              // Drops the count that Lose() added, since TieUp() adds its own and
                              // ShowBoards() gives back just one.
                              moving_ = 0;
                              TieUp();
                            }));
               }));
  }

  std::vector<Turn> pointed_;  // what the button under the pointer turns
  int moving_ = 0;
  bool waiting_ = false;  // the boards are not there yet
};

const std::string kVoice = "level3/voc/aud_intro_vozo_3lvl_voc9";

}  // namespace

// The last step of the win holds alpha at 1 from its first key to its last, so it only gives the
// remark and the voice 4.5 seconds. The voice is then stopped before the change of room, in case
// it is still running.
extern const MiniGame mg_gettingout = {
    .word = "gettingout",
    .room = "mtsanctuary",
    .ambience = {"level3/env/aud_gettingout_env"},
    .no_gate = true,
    .here = {
        Puzzle{.event = "win_gettingout",
               .board = New<Escape>,
               .win = {{.sound = "level3/sfx/aud_win1_mg_gettingcut",
                        .when = InStory(),
                        .before = {Remark("bbt_gettingout_left")}},
                       {.object = kBoards,
                        .property = anim::Alpha,
                        .keys = {{0, 0, 1}, {0.3, 0, 0}},
                        .before = {Hide(Film("hands"), Film("start_legs"))}},
                       {.object = Film("legs_letgo"),
                        .before = {Set({.active = false, .visible = false}, Film("legs"))}},
                       {.object = Film("boys_final"), .before = {Hide(Film("boys_all"))}},
                       {.object = Film("boys_final_all"),
                        .property = anim::Alpha,
                        .keys = {{0, 0, 1}, {4.5, 0, 1}},
                        .when = InStory(),
                        .before = {Hide(Film("boys_final")), Show("spr_gettingout_brown_portret"),
                                   [] { common_impl::HideBbt("bbt_gettingout_left"); },
                                   Remark("bbt_gettingout_brown"),
                                   [] { common::PlayAudio("voc", kVoice); }}}},
               .anywhere = {LockMap("linerdeck", false)},
               .then = {[] { common::StopAudio("voc", kVoice, 0.2); }, GoTo("rm_linerdeck")}}}};

}  // namespace story::level3
