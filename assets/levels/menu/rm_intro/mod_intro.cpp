// Three logos and a video lead to the main menu. On phones they wait until the game may start and
// the player has agreed to the handling of personal data.
#include "assets/rules/port.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"

namespace menu {
namespace {

using namespace platform;

constexpr char kFolder[] = "assets/levels/menu/rm_intro/";
constexpr char kLogo[] = "obj_intro_logo";
constexpr char kAnimations[] = "obj_intro_anims";
constexpr char kVideo[] = "vid_intro_video";
constexpr double kFade = 0.8, kHold = 2.5;

struct Logo {
  std::string key;
  Point back;  // size of the picture that is stretched over the stage
};
const std::vector<Logo> kLogos = {{"vmx", {1366, 768}}, {"wq", {2, 2}}, {"sound", {1024, 768}}};

class Intro : public modules::Module {
 public:
  Intro() {
    ops["Init"] = [this] { Init(); };
    ops["Open"] = [this] { Open(); };
    ops["Close"] = [this] { Close(); };
    ops["gdprAcceptNextStep"] = [this] { ConsentGiven(); };
  }

 private:
  void Init() {
    width_ = port::checkIphoneX() ? 1140 : 1024;
    scene::Set(kLogo, {.hit = Rect{-width_ / 2, -384, width_, 768}});
    port::ReduceEffects();
    // Nobody sees it, but it keeps the last picture of the video at hand.
    scene::Create(scene::Sprite, "empty_obj", "interface_layer",
                  {.input = false, .alpha = 0, .y = -50, .res = kFolder + std::string("ce")});
    scene::Create(scene::Timer, "tmr_intro_gamecanstart", "rm_intro");
    Prepare(0);
    bus::Send("level_loaded_command");
  }

  void Open() {
    if (!port::inDevices()) return Show();
    if (!phone::MayStart()) {
      WaitForPermission();
    } else if (phone::Consent()) {
      Show();
    } else {
      scene::Set("spr_dialog_gdpr_back", {.alpha = 1, .y = 50});
      common::DialogWindowShow("gdpr", "", {512, 334});
    }
    phone::Analytics(2);
  }

  void WaitForPermission() {
    timer::Run("tmr_intro_gamecanstart", 0.5,
               [this] { phone::MayStart() ? Open() : WaitForPermission(); });
  }

  void ConsentGiven() {
    if (device::Platform() == "android") interface::PauseHide();
    Show();
  }

  void Prepare(size_t number) {
    number_ = number;
    const Logo& logo = kLogos[number];
    scene::Set("spr_intro_logo_back", {.scale_x = width_ / logo.back.x,
                                       .scale_y = 768 / logo.back.y,
                                       .res = kFolder + ("back_" + logo.key)});
    scene::Set("spr_intro_logo", {.res = kFolder + ("logo_" + logo.key)});
    scene::Set("txt_intro_logo", {.text = "str_intro_logo_" + logo.key});
    scene::Set(kLogo, {.active = true, .input = false, .alpha = 0, .press = [this] { Hide(); }});
  }

  bool IsLast() const { return number_ + 1 == kLogos.size(); }

  void Show() {
    if (IsLast()) {
      common::PlayAudio("sfx", "aud_picture");
      scene::Set(kAnimations, {.visible = true});
    }
    anim::Run(kLogo, anim::Alpha, {{0, 0, 0}, {kFade, 0, 1}}, [this] { Hold(); });
  }

  void Hold() {
    if (IsLast()) scene::Set(kAnimations, {.active = true});
    scene::Set(kLogo, {.input = true});
    anim::Run(kLogo, anim::Alpha, {{0, 0, 1}, {kHold, 0, 1}}, [this] { Hide(); });
  }

  void Hide() {
    scene::Set(kLogo, {.input = false});
    anim::Run(kLogo, anim::Alpha, {{0, 0, 1}, {kFade, 0, 0}}, [this] {
      if (IsLast()) return PlayVideo();
      Prepare(number_ + 1);
      Show();
    });
  }

  void PlayVideo() {
    playing_ = true;
    interface::DialogVideoShow(
        "obj_intro_video", [this] { EndVideo(true); }, true, 0);
    video::Play(kVideo, [this] { EndVideo(false); });
    common::PlayAudio("sfx", "aud_preintro");
    common::PlayAudio("voc", "aud_preintro_voc");
    anim::Run("spr_intro_video_ce", anim::Alpha,
              {{0, 0, 0}, {35.2, 0, 0}, {35.5, 0, 1}, {36.9, 0, 1}, {37, 0, 0}});
  }

  void EndVideo(bool skipped) {
    if (!std::exchange(playing_, false)) return;
    interface::DialogVideoHide();
    if (skipped) {
      video::Stop(kVideo);
      common::StopAudio("sfx", "aud_preintro", 0.2);
    }
    if (port::inDevices()) phone::Analytics(3, skipped ? "yes" : "no");
    common::StopAudio("voc", "aud_preintro_voc", 0.2);
    // It must run on while the room changes.
    scene::Attach("tmr_intro_videoend", "cmn_timers");
    timer::Run("tmr_intro_videoend", 0.6, [] { common::GotoRoom("rm_menu"); });
    if (port::inDevices()) bus::Send("loading_screen_command");
  }

  void Close() {
    scene::Set(kAnimations, {.active = false, .visible = false});
    Prepare(0);
  }

  double width_ = 1024;
  size_t number_ = 0;  // of the logo that is shown or comes next
  bool playing_ = false;
};

}  // namespace

std::unique_ptr<modules::Module> rm_intro() { return std::make_unique<Intro>(); }

}  // namespace menu
