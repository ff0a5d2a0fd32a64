#pragma once
#include "assets/shared/core.h"

namespace common {

// One of the system's own windows, wnd_dialog_<id>, with its scene data beside it.
//
// All controls report to ButtonMouseDown. They glow under the pointer; what belongs to a control is
// found by its name.
class Dialog : public modules::Module {
 public:
  Dialog(const std::string& id, const interface::grid_params& frame);

  virtual void Open(const std::string& form) = 0;
  virtual void ButtonMouseDown(const std::string& button, const std::string& parameter) = 0;
  virtual void Close() { DialogWindowHide(id_); }
  virtual void Back() { Close(); }  // the phone's back key

 protected:
  void Buttons(const Names& buttons);  // dialog_<id>_button_<button>
  void Checks(const Names& checks);    // dialog_<id>_<check>_check
  void Press(const std::string& object, const std::string& button,
             const std::string& parameter = "");
  void ShowButtons(const Names& shown);  // of left, center and right

  const std::string id_;
};

// A knob that is dragged along a line: dialog_<name>_scroll_slider takes hold of the pointer,
// spr_dialog_<name>_scroll_slider stays on the line.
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

  const std::string handle_, knob_;
  const double travel_;
  const Set set_;
  Fn pressed_, dragged_, dropped_;
  std::optional<double> grip_;  // from the handle to the pointer
};

}  // namespace common
