// The panel itself: its buttons and keys, and what it shows of the game.
#include <cstdio>

#include "assets/shared/cheater/cheater.h"
#include "assets/shared/common.h"

namespace cheater {
namespace {

void ShowFrameRate() {
  char text[40];
  std::snprintf(text, sizeof text, "fps: %.1f", device::FrameRate());
  scene::Set("txt_cheater_current_fps", {.text = text});
  if (panel().shows_frame_rate) common::RunLater("tmr_cheater_fps", 0.2, ShowFrameRate);
}

void ButDown() {
  const std::string version = config::Text("version");
  scene::Set("txt_cheater_current_version", {.text = "ver: " + device::Version() + " / " +
                                                     (version.empty() ? "unknown" : version)});
  panel().shows_frame_rate = !panel().shows_frame_rate;
  ShowFrameRate();
  const bool in_game = !common::is_inmenunow();
  scene::SetAll({"cheater_room", "cheater_progress"}, {.visible = in_game, .input = in_game});
}

void UpdateRoom(const std::string& room) {
  if (!room.empty()) panel().currentroom = room;
  scene::Set("txt_cheater_current_room", {.text = panel().currentroom});
  scene::Set("txt_cheater_current_subroom", {.text = ""});
}

// The panel may be hidden, and what is hidden stands still: the timer is the game's.
void StartUpdateSubroom(const std::string& zone) {
  common::RunLater("tmr_cheater_subroom", 0.625,
                   [zone] { scene::Set("txt_cheater_current_subroom", {.text = zone}); });
}

void SetHeight() {
  const double h = panel().tall ? 30 : 10;
  double down = 24;
  for (const std::string list : {"room", "progress", "execute", "music"}) {
    scene::Set("cheater_" + list, {.y = std::exchange(down, down + 2 * h + 4)});
    scene::Set("spr_cheater_" + list + "_back", {.scale_y = h});
    scene::Set("cheater_" + list + "_back", {.y = h});
    scene::Set("cheater_" + list + "_list", {.y = h + 10});
  }
  for (const std::string tool : {"progress_check", "console_clear", "console_keyboard"}) {
    scene::Set("spr_cheater_" + tool, {.scale_y = h});
    scene::Set("cheater_" + tool, {.y = -h - 10});
  }
  scene::Set("spr_cheater_but", {.y = h, .scale_y = h});
  for (const std::string other : {"sound", "skip", "mode"})
    for (const std::string& part :
         {"spr_cheater_" + other + "_back", "txt_cheater_" + other + "_name"})
      scene::Set(part, {.y = down + 10 + 24 * (other == "skip") + 48 * (other == "mode")});
  scene::Set("cheater_close", {.y = down + 92});
}

void ChangeMode() {
  panel().tall = !panel().tall;
  SetHeight();
}

void SoundOnOff() { sound::Mute(!sound::Muted()); }

void SkipVideo() { modules::Call("int_dialog_video", "SkipClick"); }

void ProgressCheckDown() {
  const bool shows = panel().is_show_done = !panel().is_show_done;
  scene::Set("txt_cheater_progress_check", {.text = shows ? "hide done" : "show done"});
  Show("progress");
}

void Grow() { ScaleMark(0.1); }
void Shrink() { ScaleMark(-0.1); }

void HotKey(int code) {
  constexpr int kPause = 19, kF12 = 123, kLeftOfOne = 192;
  constexpr int kPlus = 187, kMinus = 189, kKeypadPlus = 107, kKeypadMinus = 109;
  static const std::map<int, void (*)()> kKeys = {
      {kLeftOfOne, BotKey}, {'Q', ProgressStep}, {'S', SkipVideo},      {'1', LogNextEvent},
      {'3', LogNextUse},    {kPause, ReviewKey}, {kF12, ReviewKey},     {kPlus, Grow},
      {kKeypadPlus, Grow},  {kMinus, Shrink},    {kKeypadMinus, Shrink}};
  const auto key = kKeys.find(code);
  const bool plays = code == 'Q' || code == 'S';
  if (key != kKeys.end() && !(plays && IsInReview())) key->second();
}

void Bind(const std::string& sprite, const Fn& press, double rest) {
  scene::Set(sprite, {.press = press});
  Glow(sprite, rest);
}

void BindButtons() {
  scene::Set("spr_cheater_but", {.press = ButDown,
                                 .enter = [] { input::Cursor(CURSOR_HAND); },
                                 .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
  scene::Set("cheater_close", {.press = Close});
  for (const std::string list : {"room", "progress", "music"}) {
    Bind(
        "spr_cheater_" + list + "_back", [list] { ButtonDown(list); }, 0.9);
    for (const int by : {-1, 1}) {
      scene::Set("obj_cheater_" + list + "_arrow_" + (by < 0 ? "left" : "right"),
                 {.press = [=] { Show(list, panel().column[list] + by); },
                  .enter = [] { input::Cursor(CURSOR_LEFT); },
                  .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
    }
  }
  Bind(
      "spr_cheater_execute_back", [] { ButtonDown("execute"); }, 0.9);
  InitConsole();
  Bind("spr_cheater_progress_step", ProgressStep, 1);
  Bind("spr_cheater_progress_check_back", ProgressCheckDown, 0.9);
  Bind("spr_cheater_sound_back", SoundOnOff, 0.9);
  Bind("spr_cheater_skip_back", SkipVideo, 0.9);
  Bind("spr_cheater_mode_back", ChangeMode, 0.9);
}

void Init() {
  scene::Set("cheater", {.active = false, .visible = false, .input = false, .z = 13});
  scene::Attach("cheater", "origin_root");
  panel().currentroom = room::GetCurrent();
  BindButtons();
  InitReview();
  SetHeight();
  ButDown();
  UpdateRoom("");
  bus::Subscribe("alt_f1_message", [](const Value&) { HandleAltF1(); });
  bus::Subscribe("panel_key_message", [](const Value& record) { HotKey(record.value("key", 0)); });
  BotInit();
}

struct Cheater : modules::Module {
  Cheater() {
    ops = {{"Init", Init},
           {"HintMade", HintMade},
           {"UpdateRoom", UpdateRoom},
           {"StartUpdateSubroom", StartUpdateSubroom},
           {"UpdateLock", [](bool on) { scene::Set("spr_cheater_current_lock", {.visible = on}); }},
           {"is_progress_executing_now", [] { return panel().executing; }}};
  }
};

}  // namespace

void HandleAltF1() {
  const bool on = panel().on_screen = !panel().on_screen;
  scene::Set("cheater", {.active = on, .visible = on, .input = on});
}

Panel& panel() { return modules::State<Panel>(); }

void Glow(const std::string& sprite, double rest) {
  scene::Set(sprite, {.enter =
                          [sprite] {
                            input::Cursor(CURSOR_HAND);
                            scene::Set(sprite, {.r = 0});
                          },
                      .leave =
                          [sprite, rest] {
                            input::Cursor(CURSOR_DEFAULT);
                            scene::Set(sprite, {.r = rest});
                          }});
}

std::unique_ptr<modules::Module> mod_cheater() { return std::make_unique<Cheater>(); }

}  // namespace cheater
