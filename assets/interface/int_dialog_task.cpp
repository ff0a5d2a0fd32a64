#include <algorithm>
#include <set>

#include "assets/rules/item_zoom.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// Tells what the player has to do next, until it is pressed. It makes way for a talk, a search and
// the rules of a puzzle, and comes back.
class DialogTask : public Widget {
 public:
  DialogTask() : Widget("dialog_task", {.depth = 20, .makes_way = Occasion::Talk}) {
    part_ = "obj_int_dialog_task_root";
    transition_ = {.object = kBody, .seconds = 0.5};
  }

  void Init(double z) override {
    Attach(z);
    Button(kBody, [this] { Hide(); });
  }

  // A new one takes the place of what is on screen.
  void Show(const std::string& task, const std::string& kind, const Fn& closed) {
    common_impl::HideDeployInv();
    const std::string text = "str_dialog_task_" + task;
    scene::Set("txt_int_dialog_task_header", {.text = "str_dialog_task_header_" + kind});
    scene::Set(kText, {.text = text});
    // A language with longer words has smaller letters, and more of them in a line.
    constexpr double kHigh = 36, kWide = 310;
    double scale = 1;
    scene::Set(kText, {.wrap = kWide});
    while (scale > 0.6 && scene::Size(kText).y * scale > kHigh) {
      scale -= 0.05;
      scene::Set(kText, {.wrap = kWide / scale});
    }
    scene::Set(kText, {.scale_x = scale, .scale_y = scale});
    if (const Fn before = std::exchange(closed_, closed)) before();
    open_ = true;
    if (IsShown()) Widget::Show();
    TakeTurn();
  }

  void MakeWay(const std::string& to, bool aside) {
    aside ? void(in_front_.insert(to)) : void(in_front_.erase(to));
    if (!open_) return;
    if (aside && IsShown()) Widget::Hide();
    TakeTurn();
  }

  void Hide() {
    if (!std::exchange(open_, false)) return;
    const Fn end = [this] {
      if (const Fn closed = std::exchange(closed_, {})) closed();
    };
    IsShown() ? Widget::Hide(end) : end();
  }

  bool IsShown() const { return state() == Showing || state() == Shown; }

 private:
  static constexpr char kBody[] = "obj_int_dialog_task";
  static constexpr char kText[] = "txt_int_dialog_task_description";

  void TakeTurn() {
    if (open_ && in_front_.empty() && !IsShown()) Widget::Show();
  }

  bool open_ = false;  // until it is pressed
  std::set<std::string> in_front_;
  Fn closed_;
};

DialogTask* TheDialogTask() { return modules::As<DialogTask>("int_dialog_task"); }

// The objective is saved with the player; the button on the bar shows it again.
void SetTask(const std::string& task) {
  profiles::profile_global()["task_current"] = task;
  KeyUpdate();
}

}  // namespace

void KeyTaskAdd(const std::string& task, const Fn& end) {
  SetTask(task);
  DialogTaskShow(task, "new_task", end);
}

void KeyTaskDone(bool announce) {
  const std::string task = profiles::profile_global().value("task_current", "none");
  if (announce) DialogTaskShow(task, "done_task");
  SetTask("none");
}

void KeyUpdate() { ButtonTaskUpdate(profiles::profile_global().value("task_current", "none")); }

// The button on the bar puts away what it has shown.
void DialogTaskShow(const std::string& task, const std::string& state, const Fn& end) {
  auto* const dialog = TheDialogTask();
  if (!dialog) return;
  if (common::IsCatchingUp()) return end ? end() : void();
  const bool asked = state == "current_task";
  if (asked && dialog->IsShown()) return DialogTaskHide();
  if (asked) phone::Analytics(18);
  common::PlayAudio("sfx", "aud_new_task");
  dialog->Show(task, state, end);
}

void DialogTaskMakesWay(const std::string& to, bool aside) {
  if (auto* const dialog = TheDialogTask()) dialog->MakeWay(to, aside);
}

void DialogTaskHide() {
  if (auto* const dialog = TheDialogTask()) dialog->Hide();
}

std::unique_ptr<modules::Module> int_dialog_task() { return std::make_unique<DialogTask>(); }

}  // namespace interface
