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
  void Button(const std::string& object, const std::string& button,
              const std::string& parameter = "");
  void Checks(const Names& checks);  // dialog_<id>_<check>_check
  Fn Pressed(const std::string& button, const std::string& parameter = "") const;
  void ShowButtons(const Names& shown);  // of left, center and right

  const std::string id_;
};

}  // namespace common
