#include "assets/interface/agents.h"
#include "assets/interface/card.h"

namespace interface {
namespace {

// Says who the player is from now on, and in which time.
class DialogPortrait : public Card {
 public:
  DialogPortrait() : Card("dialog_portrait", {.depth = 22}) {}

  void Init(double z) override {
    Attach(z);
    const Fn close = [this] { Close(); };
    Button("obj_int_dialog_portrait_button", close, {.even = true});
    Button(part_, close, {.cursor = CURSOR_DOWN});
    scene::Set(part_, {.z = -1});
  }

  void Open(const std::string& time, const Fn& closed) {
    if (closed) closed_ = closed;
    const std::string agent = CurrentAgentName();
    const std::string text = "str_int_dialog_portrait_";
    scene::Set("txt_int_dialog_portrait_name", {.text = text + agent});
    scene::Set("txt_int_dialog_portrait_time", {.text = text + time});
    scene::Set("spr_int_dialog_portrait_focus",
               {.res = "assets/interface/resources/dialog_portrait/" + agent});
    DialogTaskMakesWay(root_, true);  // it is still that of who was played before
    Show();
  }

 private:
  void Close() {
    Hide([this] {
      DialogTaskMakesWay(root_, false);
      if (const Fn closed = std::exchange(closed_, {})) closed();  // may open it again
    });
  }

  Fn closed_;
};

DialogPortrait* TheDialogPortrait() { return modules::As<DialogPortrait>("int_dialog_portrait"); }

}  // namespace

void DialogPortraitShow(const std::string& time, const Fn& closed) {
  if (TheDialogPortrait()) TheDialogPortrait()->Open(time, closed);
}

std::unique_ptr<modules::Module> int_dialog_portrait() {
  return std::make_unique<DialogPortrait>();
}

}  // namespace interface
