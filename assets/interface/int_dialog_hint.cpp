#include "assets/rules/hints.h"
#include "assets/rules/markers.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// The next step of the story lies in another room: shows it, and takes the player there.
class DialogHint : public Widget {
 public:
  DialogHint() : Widget("dialog_hint", {.depth = 0, .makes_way = Occasion::Gallery}) {
    part_ = "obj_int_dialog_hint_root";
    transition_ = {.object = part_, .coming = 2, .going = 2};
  }

  void Init(double z) override {
    Attach(z);
    Hover("obj_int_dialog_hint_teleport_frame");
    Hover("obj_int_dialog_hint_teleport");
    Button("obj_int_dialog_hint_teleport_close", [this] { Hide(); });
  }

  void Show(const std::string& room) {
    const std::string chapter = common::progress_common().value("chapter", "");
    const std::string ending = common::currentprogress() == "std" ? "" : "_ce";
    scene::Set("spr_int_dialog_hint",
               {.res = "assets/levels/" + chapter + "/" + room + "/miniback"});
    scene::Set("txt_int_dialog_hint_room_name",
               {.text = "pop_" + common::GetObjectName(room) + ending});
    scene::SetAll({"obj_int_dialog_hint_teleport", "obj_int_dialog_hint_teleport_frame"},
                  {.press = [this, room] { GoTo(room); }});
    Widget::Show();
  }

  void Hide() {
    Widget::Hide([] {
      common_impl::HintDialog().clear();
      common_impl::DeleteHintFx();
    });
  }

 private:
  void ShowAnim(const Fn& end) override {
    scene::Set(part_, {.input = true});
    Widget::ShowAnim(end);
  }

  void GoTo(const std::string& room) {
    common::GotoRoom(room);
    Hide();
    common_impl::HintDialog().clear();
    common::PlayAudio("sfx", "aud_clk_teleport");
  }
};

DialogHint* TheDialogHint() { return modules::As<DialogHint>("int_dialog_hint"); }

}  // namespace

void DialogHintShow(const std::string& room) {
  if (TheDialogHint()) TheDialogHint()->Show(room);
}

void DialogHintHide() {
  if (TheDialogHint()) TheDialogHint()->Hide();
}

std::unique_ptr<modules::Module> int_dialog_hint() { return std::make_unique<DialogHint>(); }

}  // namespace interface
