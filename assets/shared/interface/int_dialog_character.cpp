#include "assets/rules/dialogues.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/hosting_dialog.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

constexpr char kPanel[] = "obj_int_dialog_character";
constexpr char kSpeech[] = "txt_int_dialog_character";
constexpr char kNextSpeech[] = "obj_int_dialog_character_continue";

// The box with the lines of a talk. The rules of the game lead the talk: they put up each line and
// are told of every press.
class DialogCharacter : public HostingDialog {
 public:
  DialogCharacter() : HostingDialog("dialog_character", {.depth = 9}, "no_skip_dialog") {}

  void Init(double z) override {
    HostingDialog::Init(z);
    scene::Attach("obj_int_dialog_character_blocker", root_);  // between the lines, too
    FrameGridSet(root_, {500, 300, 88, 88, 4, 4});
    scene::SetAll({"obj_int_dialog_character_input", kNextSpeech},
                  {.press = common_impl::DialogCharacterContinueClick});
  }

  // The same speaker goes on with the next line; anyone else begins a new talk.
  void Show(const std::string& talk) {
    const std::string speaker = common::GetObjectName(talk);  // without the room
    TakeInput(false);
    if (hosted() == speaker && state() != Hiding) return Change();
    FitToLabel(kNextSpeech);
    anim::Stop(kPanel, anim::Alpha);
    scene::Set(kPanel, {.alpha = 1});
    scene::Set(kSpeech, {.text = common_impl::answer_text()});
    phone::Analytics(11, speaker);
    Open(speaker, [this] { TakeInput(true); });
  }

 private:
  static constexpr double kHalfChange = 0.4;

  void Change() {
    Fade(kPanel, 0, kHalfChange, 1, [this, text = common_impl::answer_text()] {
      scene::Set(kSpeech, {.text = text});
      Fade(kPanel, 1, kHalfChange, 2, [this] { TakeInput(state() == Shown); });
    });
  }

  // Not while a line fades: a hasty press would skip one unread.
  void TakeInput(bool on) { scene::Set(skin_->root, {.input = on}); }

  void Skipped() override { common_impl::DialogCharacterSkipClick(); }
  void Closing() override { TakeInput(false); }
};

DialogCharacter* TheDialogCharacter() {
  return modules::As<DialogCharacter>("int_dialog_character");
}

}  // namespace

void DialogCharacterShow() {
  if (modules::Find("int_dialog_character")) common_impl::DialogCharacterShow();
  WidgetSetInput(InterfaceWidget_Inventory, false);
}
void DialogCharacterHide() {
  if (TheDialogCharacter()) TheDialogCharacter()->Hide();
  WidgetSetInput(InterfaceWidget_Inventory, true);
}

void DialogCharacterSay(const std::string& talk) {
  if (TheDialogCharacter()) TheDialogCharacter()->Show(talk);
}

std::unique_ptr<modules::Module> int_dialog_character() {
  return std::make_unique<DialogCharacter>();
}

}  // namespace interface
