#include <cmath>

#include "assets/interface/int_portrait.h"
#include "assets/rules/items.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"

namespace interface {
namespace {

// The agents' small portraits: who has joined, and in front of them whom the player is now.
class ButtonPortrait : public Widget {
 public:
  ButtonPortrait()
      : Widget("button_portrait",
               {.depth = 11, .makes_way = Occasion::Film, .tall_phone = Placement::Squeezed}) {}

  void Init(double z) override {
    Attach(z);
    Button("obj_int_button_portrait", Press,
           {.enter = [] { Fan(52, -7, 1.05); }, .leave = [] { Fan(45, 0, 1); }});
    WideScreenUpdate();
  }

  void WideScreenUpdate() override { scene::Set(root_, {.x = 920 + WideScreenOffset()}); }

  void Update() const {
    for (size_t i = 1; i <= agents_all.size(); ++i) {
      const std::string own = "int_button_portrait_" + agents_all[i - 1];
      const bool current = int(i) == CurrentAgent();
      scene::Set("spr_" + own, {.res = AgentPicture("button_portrait/small_", i)});
      scene::Set("spr_" + own + "_shadow", {.visible = !current});
      scene::Set("obj_" + own, {.z = current ? 10 : 0});
    }
    scene::Set("vid_int_button_portrait_focus", {.active = call_waits_, .visible = call_waits_});
  }

  void ChangeState(bool call_waits) {
    call_waits_ = call_waits;
    scene::Set("obj_int_button_portrait_focus", {.visible = call_waits});
  }

 private:
  static void Press() {
    const auto* const chooser = modules::As<Portrait>("int_portrait");
    const portrait_event* const choice = chooser ? chooser->Pending() : nullptr;
    if (!choice || choice->room != room::GetCurrent())
      return common_impl::ShowBbt("bbt_wrong_button_portrait");
    common::PlayAudio("sfx", "aud_vantors1");
    PortraitShow();
  }

  // Turned back half-way, the portraits go on at the same pace.
  static void Move(const std::string& object, anim::Property property, double now, double to,
                   double whole_way) {
    anim::Run(object, property, {{0, 3, now}, {0.3 * std::abs(to - now) / whole_way, 3, to}});
  }

  static void Fan(double apart, double y, double scale) {
    for (size_t i = 0; i < agents_all.size(); ++i) {
      const std::string portrait = "obj_int_button_portrait_" + agents_all[i];
      for (const std::string& object : {portrait, portrait + "_focus"}) {
        const scene::State now = scene::Get(object);
        Move(object, anim::Scale, now.scale_x, scale, 0.05);
        Move(object, anim::Y, now.y, y, 7);
        if (i != 1) Move(object, anim::X, now.x, (int(i) - 1) * apart, 7);
      }
    }
  }

  bool call_waits_ = false;
};

ButtonPortrait* TheButtonPortrait() { return modules::As<ButtonPortrait>("int_button_portrait"); }

}  // namespace

void PortraitUpdate() {
  if (TheButtonPortrait()) TheButtonPortrait()->Update();
}
void PortraitState(bool call_waits) {
  if (TheButtonPortrait()) TheButtonPortrait()->ChangeState(call_waits);
}

std::unique_ptr<modules::Module> int_button_portrait() {
  return std::make_unique<ButtonPortrait>();
}

}  // namespace interface
