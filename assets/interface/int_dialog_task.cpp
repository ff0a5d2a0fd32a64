#include "assets/levels/common/common_impl.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Tells what the player has to do next, until it is pressed.
class DialogTask : public Widget {
 public:
  DialogTask() : Widget("dialog_task") { part_ = "obj_int_dialog_task_root"; }

  void Init(double z) override {
    Attach(z);
    Button(kBody, [this] { Hide(); });
  }

  void Show(const std::string& task, const std::string& kind, const Fn& closed) {
    common_impl::HideDeployInv();
    scene::Set("txt_int_dialog_task_header", {.text = "str_dialog_task_header_" + kind});
    scene::Set("txt_int_dialog_task_description", {.text = "str_dialog_task_" + task});
    closed_ = closed;
    Widget::Show();
  }

  void Hide() {
    Widget::Hide([this] {
      if (const Fn closed = std::exchange(closed_, {})) closed();
    });
  }

  bool IsShown() const { return state() == Shown || state() == Hiding; }

 private:
  static constexpr char kBody[] = "obj_int_dialog_task";

  void ShowAnim(const Fn& end) override { FadeBody(0, 1, end); }
  void HideAnim(const Fn& end) override { FadeBody(1, 0, end); }
  static void FadeBody(double from, double to, const Fn& end) {
    anim::Run(kBody, anim::Alpha, {{0, 3, from}, {0.5, 3, to}}, common_impl::Locked(end));
  }

  Fn closed_;
};

DialogTask* Own() { return modules::As<DialogTask>("int_dialog_task"); }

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

void KeyUpdate() {
  modules::Call("int_button_task", "Update",
                profiles::profile_global().value("task_current", "none"));
}

// While one is shown, the next call only puts it away.
void DialogTaskShow(const std::string& task, const std::string& state, const Fn& end) {
  auto* const dialog = Own();
  if (!dialog) return;
  if (dialog->IsShown()) return DialogTaskHide();
  if (state == "current_task") phone::Analytics(18);
  common_impl::PlayAudio("sfx", "aud_new_task");
  dialog->Show(task, state, end);
}

void DialogTaskHide() {
  auto* const dialog = Own();
  if (dialog && dialog->IsShown()) dialog->Hide();
}

std::unique_ptr<modules::Module> int_dialog_task() { return std::make_unique<DialogTask>(); }

}  // namespace interface
