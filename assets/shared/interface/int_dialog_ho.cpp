#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/hidden_search.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"

namespace interface {
namespace {

// A search is won: the reward pops up, and a press anywhere takes it.
class DialogHo : public Widget {
 public:
  DialogHo() : Widget("dialog_ho", {.depth = 22, .makes_way = Occasion::Gallery}) {}

  void Init(double z) override {
    Widget::Init(z);
    const Fn take = [this] { Take(); };
    Button("obj_int_dialog_ho_button", take, {.even = true});
    Button("obj_int_dialog_ho_exit", take, {.cursor = CURSOR_DOWN});
    Button("obj_int_dialog_ho_focus", take, {.cursor = CURSOR_GET});
  }

  void Show(const std::string& picture, const Fn& taken, const Fn& shown = {}) {
    taken_ = taken;
    scene::Attach(picture, "obj_int_dialog_ho");
    scene::Set(picture, {.active = true, .visible = true, .input = false, .x = 0, .y = 0});
    const bool again = common::currentprogress() == "scr";  // the story has taken it already
    scene::Set("txt_int_dialog_ho_button",
               {.text = again ? "str_int_dialog_ho_back" : "str_int_dialog_ho_button"});
    common::PlayAudio("sfx", "aud_win_ho");
    Widget::Show(shown);
    scene::Set(part_, {.input = true});  // nobody has to wait for the end of the pop-in
  }

 private:
  void Take() {
    common::PlayAudio("sfx", "aud_get_inv_sfx");
    Hide();
    if (const Fn taken = std::exchange(taken_, {})) taken();
  }

  Fn taken_;
};

DialogHo* TheDialogHo() { return modules::As<DialogHo>("int_dialog_ho"); }

}  // namespace

// In a close-up it comes while the player still presses: it would be gone before anyone saw it.
void DialogHoShow(const std::string& picture, const Fn& taken) {
  if (TheDialogHo()) TheDialogHo()->Show(picture, taken, common::Locked());
}

void DialogHoShow(const std::string& scene) {
  if (!TheDialogHo()) return;
  const std::string word = SceneWord(scene);
  TheDialogHo()->Show("spr_" + word + "_win", [word] {
    bus::Send("Event_DialogHo_Hide", {{"ho_name", word}});
  });
}

std::unique_ptr<modules::Module> int_dialog_ho() { return std::make_unique<DialogHo>(); }

}  // namespace interface
