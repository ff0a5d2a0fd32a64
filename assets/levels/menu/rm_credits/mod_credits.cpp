// The credits. They are opened from the main menu, from inside a game, and by the last event of the
// story, which they book as won: once when they open, so that it holds whatever happens meanwhile,
// and again when they lead back to the menu.
#include "assets/levels/menu/buttons.h"
#include "assets/rules/galleries.h"
#include "assets/shared/audio.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/widgets.h"

namespace menu {
namespace {

using namespace platform;

constexpr char kRoom[] = "rm_credits";
constexpr char kPages[] = "obj_credits_screens";
constexpr char kSmallLogo[] = "spr_credits_logo_ce";
constexpr char kMusic[] = "aud_main_theme_mus";
constexpr char kThemeTimer[] = "tmr_credits_musenv";
constexpr char kStopwatch[] = "tmr_int_timer_secret";
constexpr double kLength = 107;    // of the theme, and so of the credits
constexpr double kTitleGone = 13;  // seconds until it has left the top
constexpr Point kStart = {512, 400};
constexpr double kEnd = -3700;

void BookVictory() {
  if (common::IsStoryOver())
    common::progress_common().update({{"gamewin", true}, {"gamestart", false}});
  profiles::Save();
  settings::Store();
}

void PlayTheme() {
  common::StopAllMus();
  common::EnvPlay({kMusic}, 0.5);
  timer::Run(kThemeTimer, kLength, PlayTheme);
}

class Credits : public modules::Module {
 public:
  Credits() {
    ops["Init"] = [this] { Init(); };
    ops["PreOpen"] = [this] { PreOpen(); };
    ops["Open"] = [this] { Open(); };
    ops["PreClose"] = common::StopMusEnv;
    ops["Close"] = [this] { Close(); };
    ops["Exit"] = [this] { Exit(); };
  }

 private:
  void Init() {
    input::Cursor(CURSOR_DEFAULT);
    interface::Button(
        "obj_credits_btn_quit", [this] { Exit(); }, LightWithSound("spr_credits_btn_quit_focus"));
  }

  void PreOpen() {
    left_ = false;
    return_room_ = common::GetCurrentRoom();
    if (common::IsInSubRoom()) scene::Set("subroom", {.input = false});
    if (!return_room_.empty()) HoldGame();
    scene::Set(kSmallLogo, {.visible = true, .alpha = 0});
    common::StopMusEnv();
    PlayTheme();
    const std::string type = common::currentprogress();
    if (type == "std" || type == "ext") BookVictory();
  }

  void Open() {
    scene::Set(kRoom, {.input = true});
    anim::Run(kPages, anim::Y, {{0, 0, kStart.y}, {kLength, 0, kEnd}}, [this] {
      anim::Run(kRoom, anim::Alpha, {{0, 0, 1}, {2, 0, 0}}, [this] { Leave(); });
    });
    // The small one comes when the large one has gone by.
    anim::Run(kSmallLogo, anim::Alpha, {{0, 0, 0}, {kTitleGone, 0, 0}, {kTitleGone + 2, 0, 1}});
  }

  void Exit() {
    scene::Set(kRoom, {.input = false});
    Leave();
    common::PlayAudio("sfx", "common/audio/aud_menu_click");
  }

  // Only once a visit: the back key may be pressed again, or while the last page fades.
  void Leave() {
    if (std::exchange(left_, true)) return;
    common::StopAllMus();
    if (!common::IsStoryOver())
      return common::GotoRoom(return_room_.empty() ? "rm_menu" : return_room_);
    BookVictory();
    input::Cursor(CURSOR_DEFAULT);
    common::LevelSwitch("menu", "game");
  }

  void Close() {
    common::StopAllMus();
    if (!return_room_.empty()) ResumeGame();
    if (common::IsInSubRoom()) scene::Set("subroom", {.input = true});
    timer::Stop(kThemeTimer);
    anim::Stop(kRoom, anim::Alpha);
    anim::Stop(kPages, anim::Y);
    anim::Stop(kSmallLogo, anim::Alpha);
    scene::Set(kPages, {.x = kStart.x, .y = kStart.y});
  }

  void HoldGame() {
    common_impl::WidgetsSetVisible(false);
    stopwatch_ran_ = timer::Running(kStopwatch);
    if (stopwatch_ran_) interface::PauseTimer();
  }

  void ResumeGame() {
    common_impl::WidgetsSetVisible(true);
    if (stopwatch_ran_) interface::StartTimer();
    common::PlayMusEnv();
  }

  std::string return_room_;  // of the game below; "" in the menu
  bool left_ = false;
  bool stopwatch_ran_ = false;
};

}  // namespace

std::unique_ptr<modules::Module> rm_credits() { return std::make_unique<Credits>(); }

}  // namespace menu
