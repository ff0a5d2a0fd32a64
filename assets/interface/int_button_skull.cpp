#include "assets/rules/cursors.h"
#include "assets/rules/items.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"

namespace interface {
namespace {

constexpr char kIdle[] = "anm_int_button_skull";

// A talking skull in the inventory bar. It gets restless when it has something to say, and says it
// only in the right room.
class ButtonSkull : public Widget {
 public:
  ButtonSkull() : Widget("button_skull", {.depth = 1}) {}

  void Init(double z) override {
    Attach(z, "obj_int_inventory_skull");
    scene::Set(root_, {.active = false, .visible = false, .input = false});
    scene::Set("obj_int_button_skull", {.press = Press,
                                        .enter = [] { common_impl::SetCursor(CURSOR_HAND); },
                                        .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
  }

  void Show() {
    if (shown_) return;
    if (common::IsCatchingUp()) return Update();
    scene::Set(root_, {.active = true, .visible = true, .input = true});
    Play("anm_int_button_skull_on", "skull_on", true);
  }

  void Hide() {
    if (common::IsCatchingUp()) return Update();
    if (shown_) Play("anm_int_button_skull_off", "skul_off", false);
  }

  // The saved record says whether it is there, the rooms whether a talk waits.
  void Update() {
    shown_ = common::progress_common().value("skull", false);
    scene::Set(root_, {.active = shown_, .visible = shown_, .input = shown_});
    scene::Set(kIdle, {.fx = talk_waits_ ? "assets/levels/common/fx/sparkle_effect" : "",
                       .tag = talk_waits_ ? "skull_doit" : "skull_all"});
  }

  void ChangeState(bool talk_waits) {
    talk_waits_ = talk_waits;
    Update();
  }

 private:
  void Play(const std::string& object, const std::string& tag, bool locks) {
    for (const std::string other : {"anm_int_button_skull_on", "anm_int_button_skull_off"}) {
      if (other != object) anim::Stop(other);
      scene::Set(other, {.visible = other == object});
    }
    scene::Set(kIdle, {.visible = false});
    const Fn end = [this, object] {
      scene::Set(kIdle, {.visible = true});
      scene::Set(object, {.visible = false});
      Update();
    };
    anim::Play(object, tag, locks ? common::Locked(end) : end);
  }

  static void Press() {
    if (room::IsSwitching()) return;  // he would go on in the next room
    if (modules::Call(room::GetCurrent(), "SkullClick") != true)
      common_impl::ShowBbt("bbt_wrong_skull");
  }

  bool shown_ = false, talk_waits_ = false;
};

ButtonSkull* TheButtonSkull() { return modules::As<ButtonSkull>("int_button_skull"); }

}  // namespace

void ButtonSkullShow() {
  if (TheButtonSkull()) TheButtonSkull()->Show();
}
void ButtonSkullHide() {
  if (TheButtonSkull()) TheButtonSkull()->Hide();
}
void ButtonSkullState(bool waits) {
  if (TheButtonSkull()) TheButtonSkull()->ChangeState(waits);
}

std::unique_ptr<modules::Module> int_button_skull() { return std::make_unique<ButtonSkull>(); }

}  // namespace interface
