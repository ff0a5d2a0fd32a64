#pragma once
#include "assets/shared/core.h"

namespace common {

// A knob that is dragged along a line: dialog_<name>_scroll_slider takes hold of the pointer,
// spr_dialog_<name>_scroll_slider stays on the line, and spr_dialog_<name>_full fills it so far.
class Slider {
 public:
  using Set = std::function<void(double x)>;
  // `name` is the window's id and the slider's own word.
  Slider(const std::string& window, const std::string& word, double travel, Set set);

  void Put(double x);
  void Listen(Fn pressed, Fn dragged, Fn dropped);

 private:
  void Down();
  void Drag();
  void Drop();
  void Move(double x);
  void Show(double x);

  const std::string handle_, knob_, full_;
  const double travel_;
  const Set set_;
  Fn pressed_, dragged_, dropped_;
  std::optional<double> grip_;  // from the handle to the pointer
};

}  // namespace common
