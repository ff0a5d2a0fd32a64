#include "assets/shared/interface/hosting_dialog.h"

namespace interface {
namespace {

constexpr char kStory[] = "txt_int_dialog_story";
constexpr char kNextStory[] = "obj_int_dialog_story_continue";

// A picture with a line of text, page after page. No chapter tells its story this way; the dialog
// is there for those that will.
class DialogStory : public HostingDialog {
 public:
  DialogStory() : HostingDialog("dialog_story", {.depth = 21}, "") {}

  void Init(double z) override {
    HostingDialog::Init(z);
    const auto next = [this] {
      if (const Fn click = on_click_) click();
    };
    scene::SetAll({"obj_int_dialog_story_input", kNextStory}, {.press = next});
  }

  // On the same picture only the text changes.
  void Show(const std::string& picture, const std::string& text, const Fn& click, const Fn& skip,
            double skip_after) {
    Fade(kStory, 0, kHalfChange, 1, [text] {
      scene::Set(kStory, {.text = text});
      Fade(kStory, 1, kHalfChange, 2);
    });
    if (hosted() == picture && state() != Hiding) return;
    on_click_ = click;
    on_skip_ = skip;
    scene::Set(skip_, {.visible = skip_after <= 0, .input = false, .alpha = 1});
    scene::Set(kNextStory, {.input = false});
    FitToLabel(kNextStory);
    phone::Analytics(11, picture);
    Open(picture, [this, skip_after] {
      scene::Set(kNextStory, {.input = true});
      OfferSkip(skip_after);
    });
  }

 private:
  static constexpr double kHalfChange = 0.15;

  void Skipped() override {
    if (const Fn skip = on_skip_) skip();
  }
  void Closing() override { scene::SetAll({skip_, kNextStory}, {.input = false}); }
  void Closed() override { on_click_ = on_skip_ = {}; }

  Fn on_click_, on_skip_;
};

DialogStory* TheDialogStory() { return modules::As<DialogStory>("int_dialog_story"); }

}  // namespace

void DialogStoryShow(const std::string& picture, const std::string& text, const Fn& click,
                     const Fn& skip, double skip_after) {
  WidgetSetInput(InterfaceWidget_Inventory, false);
  if (TheDialogStory()) TheDialogStory()->Show(picture, text, click, skip, skip_after);
}
void DialogStoryHide() {
  WidgetSetInput(InterfaceWidget_Inventory, true);
  if (TheDialogStory()) TheDialogStory()->Hide();
}

std::unique_ptr<modules::Module> int_dialog_story() { return std::make_unique<DialogStory>(); }

}  // namespace interface
