#include "assets/shared/dialogs/slider.h"

#include <algorithm>

#include "assets/rules/dialog_controls.h"

namespace common {

Slider::Slider(const std::string& window, const std::string& word, double travel, Set set)
    : handle_("dialog_" + window + "_" + word + "_scroll_slider"),
      knob_("spr_" + handle_),
      full_("spr_dialog_" + window + "_" + word + "_full"),
      travel_(travel),
      set_(std::move(set)) {
  scene::Set(handle_, {.press = [this] { Down(); },
                       .release = [this] { Drop(); },
                       .carry = [this] { Drag(); },
                       .drop = [this] { Drop(); }});
  scene::Set("spr_dialog_" + window + "_" + word + "_line", {.press = [this] { Down(); }});
  interface::Hover(handle_, {.even = true,
                             .enter = [=] { common_impl::DialogScrollMouseEnter(window, word); },
                             .leave = [=] { common_impl::DialogScrollMouseLeave(window, word); }});
}

void Slider::Listen(Fn pressed, Fn dragged, Fn dropped) {
  pressed_ = std::move(pressed);
  dragged_ = std::move(dragged);
  dropped_ = std::move(dropped);
}

void Slider::Put(double x) {
  scene::Set(handle_, {.x = x});
  Show(x);
}

void Slider::Move(double x) {
  Show(x);
  set_(x);
}

// The line is bright up to the knob.
void Slider::Show(double x) {
  scene::Set(knob_, {.x = x});
  const Point size = scene::Size(full_);
  const double left = -size.x / 2, to = x - scene::Get(full_).x;
  scene::Set(full_, {.clip = true,
                     .clip_x = left,
                     .clip_y = -size.y / 2,
                     .clip_w = std::max(to - left, 0.0),
                     .clip_h = size.y});
}

// The knob jumps under the pointer.
void Slider::Down() {
  const double offset = input::Pointer().x - scene::Position(knob_).x;
  const double x = std::clamp(scene::Get(knob_).x + offset, 0.0, travel_);
  scene::Set(handle_, {.x = x});
  Move(x);
  if (pressed_) pressed_();
}

void Slider::Drag() {
  input::Cursor(CURSOR_HAND);
  const double pointer = input::Pointer().x;
  if (!grip_) grip_ = pointer - scene::Get(handle_).x;
  Move(std::clamp(pointer - *grip_, 0.0, travel_));
  if (dragged_) dragged_();
}

void Slider::Drop() {
  grip_.reset();
  const scene::State& knob = scene::Get(knob_);
  scene::Set(handle_, {.x = knob.x, .y = knob.y});
  set_(knob.x);
  if (dropped_) dropped_();
}

}  // namespace common
