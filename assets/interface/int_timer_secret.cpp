/*
 * Runs the clock of the secret room as five rolling strips of digits. SetTimer places them by the
 * saved time; StartTimer counts on from that time and begins a chain in which Tick rolls the
 * strips and the end of the last one's animation saves the time and calls Tick again. The chain
 * ends when the clock is stopped. The record holds the time between visits, and the badges for
 * speed are withdrawn there as their limits pass.
 */
#include "assets/shared/audio.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/secret_room.h"

namespace interface {
namespace {

constexpr char kClock[] = "tmr_int_timer_secret";
constexpr double kRoll = 0.3, kTick = 1;
constexpr double kStep = 24;  // from one digit of a strip to the next

// A strip of digits behind a window. It has a 0 at both ends, so that it always rolls upwards.
struct Strip {
  const char* object;
  int digits;  // before it begins again
  double top;  // where it shows its first 0

  // Digit 0 is shown by the second 0, at the far end. On a strip of 10 with top 103, 9 stands at
  // -113 and 0 at -137, so 9 to 0 goes on in the same direction.
  double At(int digit) const { return top - kStep * (digit == 0 ? digits : digit); }
};
constexpr Strip kStrips[] = {{"spr_int_timer_scr_digit_1", 10, 103},
                             {"spr_int_timer_scr_digit_2", 6, 54},
                             {"spr_int_timer_scr_digit_3", 10, 103},
                             {"spr_int_timer_scr_digit_4", 6, 54},
                             {"spr_int_timer_scr_digit_5", 10, 103}};

// One digit of hours, then two each of minutes and seconds: 1, 23 and 45 give 1 2 3 4 5. The order
// must match kStrips. Ten hours show as 0.
std::array<int, 5> Digits(double time) {
  const auto [hours, minutes, seconds] = secret::ReadClock(time);
  return {hours % 10, minutes / 10, minutes % 10, seconds / 10, seconds % 10};
}

// How long the player has been in the secret room. The time is saved at every tick.
class TimerSecret : public Widget {
 public:
  TimerSecret() : Widget("timer_secret", {.depth = 5, .makes_way = Occasion::Gallery}) {}

  void Init(double z) override {
    Attach(z);
    scene::Set("obj_timer_start", {.press = StartTimer});
    WideScreenUpdate();
  }

  void WideScreenUpdate() override {
    scene::Set(root_, {.x = WideScreenOffset() > 0 ? -10 : 66});
    scene::Set("int_button_hint", {.y = 30});
  }

  static void SetTimer() {
    const auto digits = Digits(secret::Record().value("curr_time", 0.0));
    for (size_t i = 0; i < digits.size(); ++i)
      scene::Set(kStrips[i].object, {.y = kStrips[i].At(digits[i])});
  }

  static void StartTimer() {
    // A second start would set another chain of ticks going beside the first.
    if (timer::Running(kClock)) return;
    common::PlayAudio("sfx", "secretroom/sfx/aud_bell_timer");
    timer::Count(kClock, secret::Record().value("curr_time", 0.0));
    Tick();
  }

  static void PauseTimer() {
    // The time must be kept before the stop, because KeepTime does nothing once the clock is not
    // running.
    KeepTime();
    timer::Stop(kClock);
  }

 private:
  static void Tick() {
    const auto digits = Digits(timer::Time(kClock));
    for (size_t i = 0; i < digits.size(); ++i) {
      const Strip& strip = kStrips[i];
      double from = scene::Get(strip.object).y;
      const double to = strip.At(digits[i]);
      // From the far 0 the strip first jumps to the one at its top, which looks the same. So 0 to
      // 1 rolls from 103 to 79 and not all the way back from -137.
      if (digits[i] == 1 && from == strip.At(0)) from = strip.top;
      // Strip 3 shows the tens of seconds, so the sound comes when that digit changes.
      if (i == 3 && from != to) common::PlayAudio("sfx", "secretroom/sfx/aud_timer1");
      // All strips roll for 0.3 seconds, but the last then rests until a full second is over; its
      // end paces the clock.
      const bool last = i + 1 == digits.size();
      anim::Run(strip.object, anim::Y,
                {{0, 0, from}, {kRoll, 0, to}, {last ? kTick : kRoll, 0, to}},
                last ? Fn(EndTick) : Fn());
    }
  }

  static void EndTick() {
    // The clock may have been stopped during the second that the animation took.
    if (!timer::Running(kClock)) return;
    KeepTime();
    Tick();
  }

  // Two of the badges are for those who are quick.
  static void KeepTime() {
    if (!timer::Running(kClock)) return;
    Value& record = secret::Record();
    const double time = timer::Time(kClock);
    record["curr_time"] = time;
    // At 400 seconds the first badge is gone and the second still open; reaching the limit exactly
    // is already too late. A badge that is no longer true is skipped, so the panel is redrawn only
    // when one is lost.
    for (const auto& [limit, badge] :
         {std::pair(360, "less_6minutes"), std::pair(720, "less_12minutes")}) {
      Value& can_be_won = record["achiev_temp"][badge];
      if (time < limit || can_be_won != true) continue;
      can_be_won = false;
      UpdateAchievpanel();
    }
  }
};

bool HasClock() { return modules::Find("int_timer_secret"); }

}  // namespace

void SetTimer() {
  if (HasClock()) TimerSecret::SetTimer();
}
void StartTimer() {
  if (HasClock()) TimerSecret::StartTimer();
}
void PauseTimer() {
  if (HasClock()) TimerSecret::PauseTimer();
}

std::unique_ptr<modules::Module> int_timer_secret() { return std::make_unique<TimerSecret>(); }

}  // namespace interface
