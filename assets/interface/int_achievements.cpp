#include <algorithm>
#include <deque>

#include "assets/interface/badges.h"
#include "assets/interface/drawer.h"
#include "assets/rules/galleries.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/common.h"

namespace interface {
namespace {

constexpr char kTitle[] = "txt_int_achievements_achiev_name";
constexpr char kSparks[] = "pfx_int_achievements_anim";

// Tells of an achievement that was just earned. A press opens the gallery of all of them.
class Achievements : public Drawer {
 public:
  Achievements()
      : Drawer("achievements",
               {.depth = 18, .makes_way = Occasion::Talk, .tall_phone = Placement::SqueezedAndCut},
               -1, 387) {}

  void Init(double z) override {
    Drawer::Init(z);
    const auto press = [this] {
      common_impl::EnterRmWithoutInterface("rm_achievements");
      Hide();
    };
    Button(button_, press, Holds({countdown_}));
  }

  // It waits while a tip is being read.
  void Tell(const std::string& achievement) {
    if (waiting_.empty() && !IsBusy()) return Show(achievement);
    waiting_.push_back(achievement);
    if (waiting_.size() == 1) TellNext();
  }

 private:
  static bool IsBusy() { return scene::Get("int_tutorial_impl").visible; }

  void TellNext() {
    constexpr double kLook = 0.5;
    const bool now = !IsBusy() && state() == Hidden;
    if (now) Show(waiting_.front()), waiting_.pop_front();
    if (!waiting_.empty())
      common::RunLater("tmr_int_achievements_wait", kLook, [this] { TellNext(); });
  }

  void Show(const std::string& achievement) {
    const Badge* const badge = std::ranges::find(kBadges, achievement, &Badge::achievement);
    if (badge == std::end(kBadges)) return;
    common_impl::TutorialFollowUp("tutorial_page_18");
    scene::Set("spr_int_achievements_icon",
               {.res = std::string("assets/interface/resources/achievements/icon/") + badge->icon});
    scene::Create(scene::Text, kTitle, slider_,
                  {.input = false,
                   .x = -82,
                   .y = 8,
                   .z = 1,
                   .text = "str_achievements_name_" + achievement,
                   .font = "assets/fonts/caladea_b",
                   .font_size = 16,
                   .wrap = 116,
                   .outline = 1});
    Widget::Show([this] {
      timer::Run(countdown_, kStay, [this] { Hide(); });
      scene::Set(kSparks, {.active = true, .playing = true});
    });
  }

  // One that is still out goes back first, and comes again with what it has to tell now.
  void ShowAnim(const Fn& end) override {
    const double x = scene::Get(slider_).x;
    const double back = kWholeWay * (x - home_x_) / (OutX() - home_x_);
    timer::Stop(countdown_);
    anim::Run(slider_, anim::X, {{0, 2, x}, {back, 2, home_x_}, {back + kWholeWay, 2, OutX()}},
              end);
  }

  void Hide() {
    Widget::Hide([] {
      scene::Set(kSparks, {.active = false});
      scene::Delete(kTitle);
    });
  }

  std::deque<std::string> waiting_;
};

Achievements* TheAchievements() { return modules::As<Achievements>("int_achievements"); }

}  // namespace

void ShowAchievements(const std::string& achievement) {
  if (TheAchievements()) TheAchievements()->Tell(achievement);
}

std::unique_ptr<modules::Module> int_achievements() { return std::make_unique<Achievements>(); }

}  // namespace interface
