// Dark Vozo's bomb, and the end of the story. First four dials must stand on their marks, then its
// keypad takes the right commands.
#include "assets/rules/galleries.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"
#include "assets/story/places.h"

namespace story::level3 {
namespace {

using common::Locked;

constexpr int kDials = 4, kPositions = 8, kKeys = 10;
const std::array<std::vector<int>, kDials> kTurned = {{{3, 4}, {1, 2, 3}, {1, 2}, {2, 3, 4}}};

enum Screen { FirstList = 1, SecondList, Confirmed };

constexpr double kArrowRests = 337;
const std::string kMonitor = "obj_defusingbomb_monitor";
const anim::Keys kFlashes = {{0, 3, 0},   {0.2, 3, 1}, {0.8, 3, 1}, {1, 3, 0},
                             {1.2, 3, 1}, {1.8, 3, 1}, {2, 3, 0},   {2.2, 3, 1}};

std::string Arrow(int dial) { return "spr_defusingbomb_arrow_" + std::to_string(dial); }
double DialAngle(int position) { return -(position - 1) * 2 * std::numbers::pi / kPositions; }
void PlayEffect(const std::string& name) {
  common::PlayAudio("sfx", "level3/sfx/aud_" + name + "_defusingbomb");
}

// Saved: where the dials stand, the stage, and what the monitor shows.
class Bomb : public Board {
 public:
  bool HasRecord() const override {
    const auto is = [](const Value& number, int to) {
      return number.is_number_integer() && number >= 1 && number <= to;
    };
    const Value dials = saved().value("states", Value());
    const Value monitor = saved().value("monitor_state", Value());
    return dials.is_array() && dials.size() == kDials &&
           std::ranges::all_of(dials, [&](const Value& dial) { return is(dial, kPositions); }) &&
           is(saved().value("lvl", Value()), 2) && monitor.is_object() &&
           is(monitor.value("screen", Value()), Confirmed) &&
           monitor.value("arrow_fall", Value()).is_boolean();
  }
  void Default() override { Write({1, 3, 8, 6}, 1, FirstList, false); }

  void LogicInit() override {
    for (int button = 1; button <= kDials; ++button) {
      const std::string number = std::to_string(button);
      interface::Button("obj_defusingbomb_btn_" + number, [this, button] { TurnDials(button); },
                        {.sprite = "spr_defusingbomb_btn_" + number + "_light"});
    }
    for (int key = 1; key <= kKeys; ++key)
      interface::Button("obj_defusingbomb_btn_2_" + std::to_string(key),
                        [this, key] { PressKey(key); });
  }

  void Timers(bool run) override {
    if (run) GoOn();
  }

  void Draw() override {
    for (int dial = 1; dial <= kDials; ++dial) {
      scene::Set(Arrow(dial), {.y = kArrowRests, .angle = DialAngle(Position(dial))});
      scene::Set("spr_defusingbomb_arrow_light_" + std::to_string(dial),
                 {.alpha = Position(dial) == 1});
    }
    const bool keypad = saved()["lvl"] == 2;
    scene::Set("obj_defusingbomb_btns", {.input = !keypad});
    scene::Set("obj_defusingbomb_btns_2", {.input = keypad});
    scene::Set("obj_defusingbomb_arrows", {.alpha = !(keypad && monitor()["arrow_fall"])});
    scene::Set(kMonitor, {.alpha = keypad && monitor()["screen"] != Confirmed});
    for (const int list : {FirstList, SecondList})
      scene::Set("obj_defusingbomb_list_" + std::to_string(list),
                 {.alpha = monitor()["screen"] == list});
  }

  bool CheckWin() const override { return monitor()["screen"] == Confirmed; }

  void Reset() override {
    Type("");
    Board::Reset();
  }
  void Skip() override {
    Write({1, 1, 1, 1}, 2, Confirmed, true);
    Update();
  }

 private:
  void Write(const std::vector<int>& dials, int stage, Screen screen, bool arrows_fell) {
    saved()["states"] = dials;
    saved()["lvl"] = stage;
    saved()["monitor_state"] = {{"screen", int(screen)}, {"arrow_fall", arrows_fell}};
  }
  Value& monitor() const { return saved()["monitor_state"]; }
  int Position(int dial) const { return saved()["states"][dial - 1]; }

  // ---- The dials

  void TurnDials(int button) {
    const std::vector<int>& dials = kTurned[button - 1];
    PlayEffect("clk_btnarrow");
    const Fn turned = Locked([this, &dials] {
      for (const int dial : dials) saved()["states"][dial - 1] = Position(dial) % kPositions + 1;
      Update();
      GoOn();
    });
    for (const int dial : dials)
      anim::Run(Arrow(dial), anim::Angle,
                {{0, 0, DialAngle(Position(dial))}, {0.3, 0, DialAngle(Position(dial) + 1)}},
                dial == dials.front() ? turned : Fn());
  }

  // All on their marks: the monitor comes on.
  void GoOn() {
    if (saved()["lvl"] == 2 || saved()["states"] != Value{1, 1, 1, 1}) return;
    anim::Run(kMonitor, anim::Alpha, kFlashes, Locked([this] {
                saved()["lvl"] = 2;
                Update();
              }));
  }

  // ---- The keypad

  void Type(const std::string& code) {
    code_ = code;
    scene::Set("txt_defusingbomb_code", {.text = "> " + code});
  }

  void PressKey(int key) {
    PlayEffect("clk_numbrbtn");
    anim::Run("obj_defusingbomb_btn_2_" + std::to_string(key), anim::Scale,
              {{0, 0, 1}, {0.05, 0, 0.95}, {0.1, 0, 1}}, Locked([this, key] {
                Type(code_ + std::to_string(key - 1));
                Obey();
              }));
  }

  // Three digits on the first list, four on the second.
  void Obey() {
    const bool first = monitor()["screen"] == FirstList;
    if (code_.size() < (first ? 3 : 4)) return;
    if (!first && code_ == "1911")  // it stands there until the answer is gone
      return Tell("not_confirm", [this] {
        Type("");
        TurnTo(FirstList);
      });
    const std::string code = code_;
    Type("");
    if (first && code == "101")
      Tell("timer_set", [this] { TurnTo(SecondList); });
    else if (first && code == "102" && !monitor()["arrow_fall"])
      DropArrows();
    else if (!first && code == "1957")
      TurnTo(Confirmed);
    else
      Tell("error");
  }

  void TurnTo(Screen screen) {
    monitor()["screen"] = int(screen);
    Update();
  }

  // Three flashes in place of the typed line.
  static void Tell(const std::string& message, const Fn& then = {}) {
    const std::string line = "obj_defusingbomb_command";
    anim::Keys flashes = kFlashes;
    flashes.insert(flashes.end(), {{2.8, 3, 1}, {3, 3, 0}});
    anim::Run("txt_defusingbomb_" + message, anim::Alpha, flashes);
    anim::Run(line, anim::Alpha, {{0, 3, 1}, {0.2, 3, 0}, {3, 3, 0}}, Locked([line, then] {
                anim::Run(line, anim::Alpha, {{0, 3, 0}, {0.2, 3, 1}});
                if (then) then();
              }));
  }

  void DropArrows() {
    Game& game = CurrentGame();
    for (int dial = 1; dial <= kDials; ++dial) {
      const double turns = game.Random(30, 80) / 10.0, angle = scene::Get(Arrow(dial)).angle;
      anim::Run(Arrow(dial), anim::Angle, {{0, 0, angle}, {1, 0, -(angle + turns)}});
      anim::Run(
          Arrow(dial), anim::Y,
          {{0, 0, kArrowRests}, {1, 0, kArrowRests}, {2, 2, kArrowRests + game.Random(600, 800)}});
      PlayEffect("102arrwfall");
    }
    timer::Run("tmr_defusingbomb_fall", 2, Locked([this] {
                 monitor()["arrow_fall"] = true;
                 Update();
               }));
  }

  std::string code_;  // what has been typed; it waits for whoever looks something up
};

}  // namespace

extern const MiniGame mg_defusingbomb = {
    .word = "defusingbomb",
    .room = "darkannaroom",
    .ambience = {"level3/env/aud_defusingbomb_env"},
    .keeps_gate = true,
    .here = {Puzzle{.event = "win_defusingbomb", .board = New<Bomb>},
             CutScene{.event = "see_outro_3",
                      .follows = {"win_defusingbomb"},
                      .hint = "obj_defusingbomb_gates",
                      .video = "vid_defusingbomb_outro_lvl3",
                      .before = {[] { common_impl::WidgetsSetVisible(false); }},
                      .then = {Set({.r = 0, .g = 0, .b = 0}, "mg_defusingbomb"),
                               [] { common::GotoRoom("rm_credits"); }}}}};

}  // namespace story::level3
