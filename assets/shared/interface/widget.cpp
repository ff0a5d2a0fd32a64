#include "assets/shared/interface/widget.h"

#include <cmath>

#include "assets/shared/audio.h"
#include "assets/shared/cursors.h"
#include "assets/shared/lock.h"

namespace interface {

double WideScreenOffset() { return (device::Width() - 1024) / 2; }

void Fade(const std::string& object, double alpha, double seconds, int easing, const Fn& end) {
  const double now = scene::Get(object).alpha;
  anim::Run(object, anim::Alpha,
            {{0, easing, now}, {seconds * std::abs(alpha - now), easing, alpha}}, end);
}

static std::string LightOf(const std::string& object) {
  const std::string whole = "spr_" + object + "_focus";
  return scene::Exists(whole) ? whole : "spr" + object.substr(object.find('_')) + "_focus";
}

void Hover(const std::string& object, const Glow& glow) {
  const std::string sprite = glow.sprite.empty() ? LightOf(object) : glow.sprite;
  const auto turn = [=](int cursor, double alpha, int easing, const Fn& more) {
    input::Cursor(cursor);
    if (scene::Exists(sprite)) Fade(sprite, alpha, glow.seconds, glow.even ? 0 : easing);
    if (more) more();
  };
  scene::Set(object, {.enter =
                          [=] {
                            if (!glow.sound.empty()) common::PlayAudio("sfx", glow.sound);
                            turn(glow.cursor, 1, 2, glow.enter);
                          },
                      .leave = [=] { turn(CURSOR_DEFAULT, 0, 1, glow.leave); }});
}

void Button(const std::string& object, const Fn& press, const Glow& glow) {
  scene::Set(object, {.press = press});
  Hover(object, glow);
}

bool IsReplayed() {
  return bus::Request("level_loading_request").value("loading", 0) == 1 ||
         modules::Call("cheater", "is_progress_executing_now") == true;
}

void Transition::Come(const Fn& end) const { Run(hidden, shown, coming, end); }
void Transition::Go(const Fn& end) const { Run(shown, hidden, going, end); }

void Transition::Run(double from, double to, int easing, const Fn& end) const {
  if (object.empty()) return end();
  anim::Run(object, property, {{0, easing, from}, {seconds, easing, to}},
            locks ? common::Locked(end) : end);
}

Skin::Skin(const std::string& x, int side, const Transition& transition)
    : root("int_" + x + "_impl"), side(side), transition_(transition) {}

Widget::Widget(const std::string& x, const Placement& placement)
    : placement(placement), root_("int_" + x), part_("obj_int_" + x + "_impl_root") {
  if (!scene::Exists(root_)) scene::Create(scene::Group, root_);
}

void Widget::Init(double z) {
  LoadImplementation();
  Attach(z);
}

void Widget::LoadImplementation(const std::string& file) {
  const std::string skin = root_ + "_impl";
  modules::Load("assets/interface/" + (file.empty() ? skin : file));
  skin_ = modules::As<Skin>(skin);
  scene::Attach(skin, root_);
  if (skin_) skin_->Init();
  WideScreenUpdate();
}

void Widget::Attach(double z, const std::string& parent) {
  scene::Attach(root_, parent);
  scene::Set(root_, {.z = z});
}

void Widget::WideScreenUpdate() {
  if (!skin_) return;
  if (skin_->side != 0) scene::Set(root_, {.x = skin_->side * WideScreenOffset()});
  skin_->WideScreenUpdate();
}

void Widget::Show(const Fn& then) {
  scene::Set(part_, {.active = true, .visible = true});
  state_ = Showing;
  const auto end = [this, then, turn = ++turn_] {
    if (turn != turn_) return;
    state_ = Shown;
    scene::Set(part_, {.input = true});
    if (then) then();
  };
  ShowAnim(end);
}

void Widget::Hide(const Fn& then) {
  scene::Set(part_, {.input = false});
  state_ = Hiding;
  const auto end = [this, then, turn = ++turn_] {
    if (turn != turn_) return;
    state_ = Hidden;
    scene::Set(part_, {.active = false, .visible = false});
    if (then) then();
  };
  HideAnim(end);
}

}  // namespace interface
