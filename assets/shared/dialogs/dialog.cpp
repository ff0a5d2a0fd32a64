#include "assets/shared/dialogs/dialog.h"

#include <algorithm>

#include "assets/rules/dialog_controls.h"

namespace common {
namespace {

Dialog* Find(const std::string& id) { return modules::As<Dialog>("dialog_" + id); }
std::string Window(const std::string& id) { return "wnd_dialog_" + id; }

}  // namespace

void DialogWindowShow(const std::string& id, const std::string& parameter, Point at) {
  const Fn open = [id, parameter] {
    if (Dialog* const dialog = Find(id)) dialog->Open(parameter);
  };
  interface::WindowShow("assets/shared/dialogs/dialog_" + id, "dialog_" + id, Window(id), open, at,
                        at);
}

void DialogWindowHide(const std::string& id) { interface::WindowHide(Window(id)); }

bool DialogWindowBack(const std::string& id) {
  Dialog* const dialog = Find(id);
  if (dialog) dialog->Back();
  return dialog != nullptr;
}

void ButtonMouseDown(const std::string& id, const std::string& button,
                     const std::string& parameter) {
  common_impl::DialogButtonMouseDown(id, button);
  if (Dialog* const dialog = Find(id)) dialog->ButtonMouseDown(button, parameter);
}

Dialog::Dialog(const std::string& id, const interface::grid_params& frame) : id_(id) {
  interface::FrameGridSet("dialog_" + id, frame);
}

Fn Dialog::Pressed(const std::string& button, const std::string& parameter) const {
  return [id = id_, button, parameter] { common::ButtonMouseDown(id, button, parameter); };
}

void Dialog::Button(const std::string& object, const std::string& button,
                    const std::string& parameter) {
  interface::Button(object, Pressed(button, parameter), {.even = true});
}

void Dialog::Buttons(const Names& buttons) {
  for (const std::string& button : buttons) Button("dialog_" + id_ + "_button_" + button, button);
}

void Dialog::Checks(const Names& checks) {
  for (const std::string& check : checks) {
    const std::string control = id_ + "_" + check;
    interface::Button("dialog_" + control + "_check", Pressed("check", check),
                      {.even = true,
                       .enter = [control] { common_impl::DialogCheckMouseEnter(control); },
                       .leave = [control] { common_impl::DialogCheckMouseLeave(control); }});
  }
}

void Dialog::ShowButtons(const Names& shown) {
  for (const char* button : {"left", "center", "right"}) {
    const bool on = std::find(shown.begin(), shown.end(), button) != shown.end();
    scene::Set("dialog_" + id_ + "_button_" + button, {.active = on, .visible = on, .input = on});
  }
}

}  // namespace common
