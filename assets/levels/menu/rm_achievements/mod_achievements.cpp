/*
 * Shows the badges as pairs of pictures laid over each other, a medallion and its shadow, and
 * fades between them by alpha. Init ties the hover window to the medallions once; PreOpen runs for
 * each visit, puts every badge back to its shadow and then reads the global profile to see which
 * are earned. An earned badge either stands there at once or is revealed with a fade, which then
 * marks it as shown in the profile. One window serves all badges, so its texts and place are set
 * anew whenever the pointer enters a medallion.
 */
#include "assets/interface/badges.h"
#include "assets/levels/menu/gallery.h"

namespace menu {
namespace {

constexpr char kWindow[] = "obj_achievements_window";
constexpr interface::grid_params kFrame = {568, 284, 283, 141, 2, 2};
constexpr int kLastFrame = 500;

std::string Medallion(const interface::Badge& badge) {
  return std::string("spr_achievements_") + badge.badge;
}
std::string ShadowOf(const interface::Badge& badge) {
  return "spr_achievements_" + common::GetObjectName(badge.badge);
}

// All achievements. What is not earned yet is a shadow, but tells how to earn it. Some bring a
// character with them.
class Achievements : public Gallery {
 public:
  Achievements() : Gallery("achievements") {}

 private:
  void Init() override {
    Gallery::Init();
    interface::FrameGridSet("achievements_window", kFrame);
    for (const interface::Badge& badge : interface::kBadges) {
      // The handler keeps a reference to the element of kBadges itself, not to something local to
      // the loop, so it stays valid long after Init has returned.
      scene::Set(Medallion(badge), {.enter = [&badge] { ShowWindow(badge); }, .leave = HideWindow});
    }
  }

  void PreOpen() override {
    Gallery::PreOpen();
    // A fade left over from the last visit would go on changing the alpha of the window after it
    // was reset.
    anim::Stop(kWindow, anim::Alpha);
    scene::Set(kWindow, {.active = false, .visible = false});
    for (const interface::Badge& badge : interface::kBadges) {
      Reset(badge);
      const Value& entry = profiles::profile_global()["achievements"][badge.achievement];
      // Three cases: not done stays the shadow that Reset left, done and shown appears at once,
      // done but not yet shown is revealed.
      if (entry["done"] == 1) entry["show"] == 1 ? Show(badge) : Reveal(badge);
    }
  }

  static std::string CharacterOf(const interface::Badge& badge) {
    // A badge without a character has an empty C string here, not a null pointer: the first char
    // is read without a check.
    return *badge.character ? std::string("anm_achievements_") + badge.character : "";
  }

  static void Reset(const interface::Badge& badge) {
    // Both pictures start from known values, medallion 0 and shadow 1. The fades are stopped
    // first, or they would write over them.
    for (const auto& [picture, alpha] : {std::pair(Medallion(badge), 0), {ShadowOf(badge), 1}}) {
      anim::Stop(picture, anim::Alpha);
      scene::Set(picture, {.alpha = alpha});
    }
    scene::Set(CharacterOf(badge), {.alpha = 0, .frame = 0});
  }

  static void Show(const interface::Badge& badge) {
    scene::Set(Medallion(badge), {.alpha = 1});
    scene::Set(ShadowOf(badge), {.alpha = 0});
    scene::Set(CharacterOf(badge), {.alpha = 1, .frame = kLastFrame});
  }

  static void Reveal(const interface::Badge& badge) {
    constexpr double kSeconds = 0.3;
    // The badge counts as shown only when the medallion has faded in, so that the next PreOpen
    // takes the way through Show.
    anim::Run(Medallion(badge), anim::Alpha, {{0, 1, 0}, {kSeconds, 1, 1}}, [&badge] {
      profiles::profile_global()["achievements"][badge.achievement]["show"] = 1;
    });
    anim::Run(ShadowOf(badge), anim::Alpha, {{0, 1, 1}, {kSeconds, 1, 0}});
    if (!*badge.character) return;
    scene::Set(CharacterOf(badge), {.alpha = 1});
    anim::Play(CharacterOf(badge), badge.character);
  }

  static void ShowWindow(const interface::Badge& badge) {
    input::Cursor(CURSOR_LOUPE);
    scene::Set("txt_achievements_window_title",
               {.text = std::string("pop_achievements_") + badge.badge});
    scene::Set("txt_achievements_window",
               {.text = std::string("str_achievements_description_") + badge.achievement});
    const Point at = BesidePointer();
    scene::Set(kWindow, {.active = true, .visible = true, .x = at.x, .y = at.y});
    anim::Run(kWindow, anim::Alpha, {{0, 2, 0}, {0.3, 2, 1}});
  }

  static void HideWindow() {
    input::Cursor(CURSOR_DEFAULT);
    // The window stays active while it fades and is switched off by the callback at the end;
    // switched off at once, it would vanish without a fade.
    anim::Run(kWindow, anim::Alpha, {{0, 2, 1}, {0.3, 2, 0}},
              [] { scene::Set(kWindow, {.active = false, .visible = false}); });
  }

  // Above the pointer, or below it where there is no room, so that it covers no word; and nowhere
  // cut off by the edge of the stage.
  static Point BesidePointer() {
    const Point pointer = input::Pointer();
    double x = pointer.x;
    // On narrow stages the window also moves sideways near the edges: x = 900 becomes 720, and x =
    // 150 becomes 340.
    if (device::Width() <= 1024) x += x >= 840 ? -180 : x <= 200 ? 190 : 0;
    const double free = (device::Width() - kFrame.grid_w) / 2;
    const double half = kFrame.grid_h / 2;
    constexpr double kPointer = 40;
    const bool above = pointer.y >= kFrame.grid_h;
    // The point is the middle of the window. With 512 as the middle of the stage, the clamp lets
    // its side just touch the edge. Above the pointer, the top lies at pointer.y - grid_h, which
    // the test keeps from going below 0; otherwise the window begins 40 under the pointer.
    return {std::clamp(x, 512 - free, 512 + free), pointer.y + (above ? -half : kPointer + half)};
  }
};

}  // namespace

std::unique_ptr<modules::Module> rm_achievements() { return std::make_unique<Achievements>(); }

}  // namespace menu
