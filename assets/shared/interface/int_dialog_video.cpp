#include "assets/shared/audio.h"
#include "assets/shared/interface/hosting_dialog.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

constexpr char kSubtitle[] = "txt_int_dialog_video_subtitle";

// Holds a cut-scene over the game, with a skip after a while and with subtitles. Whoever shows it
// plays the video, and closes the dialog at its end or when it is skipped.
class DialogVideo : public HostingDialog {
 public:
  DialogVideo() : HostingDialog("dialog_video", {.depth = 26}, "no_skip_vid") {}

  void Init(double z) override {
    HostingDialog::Init(z);
    bus::Subscribe("subtitle_message", [](const Value& message) {
      const bool show = message.value("show", 0) == 1;
      if (show) scene::Set(kSubtitle, {.text = message.value("text_id", "")});
      Fade(kSubtitle, show, 0.3, 3);
    });
  }

  void Show(const std::string& video, const Fn& skip, bool blocks, double skip_after) {
    if (!hosted().empty()) return;
    on_skip_ = skip;
    anim::Stop(kSubtitle, anim::Alpha);  // the last words of a film that was skipped
    scene::Set(kSubtitle, {.alpha = 0});
    scene::Set("obj_int_dialog_video_input", {.input = blocks});
    scene::Set(skip_, {.visible = skip_after <= 0, .input = false, .alpha = 1});
    Open(video, [this, skip_after] { OfferSkip(skip_after); });
    common::PlayAudio("mus_env", Music(), true);
  }
  std::string film() const { return hosted(); }

 private:
  std::string Music() const { return "films/" + hosted(); }

  void Skipped() override {
    if (const Fn skip = std::exchange(on_skip_, {})) skip();
  }
  void Closing() override {
    common::StopAudio("mus_env", Music(), 0.5);
    on_skip_ = {};
    scene::Set(skip_, {.input = false});
  }
  void Closed() override { phone::KeepAwake(false); }

  Fn on_skip_;
};

DialogVideo* TheDialogVideo() { return modules::As<DialogVideo>("int_dialog_video"); }

}  // namespace

void DialogVideoShow(const std::string& video, const Fn& skip, bool blocks, double skip_after) {
  WidgetSetInput(InterfaceWidget_Inventory, false);
  if (TheDialogVideo()) TheDialogVideo()->Show(video, skip, blocks, skip_after);
}
void DialogVideoHide() {
  WidgetSetInput(InterfaceWidget_Inventory, true);
  if (TheDialogVideo()) TheDialogVideo()->Hide();
}

std::string GetDialogVideoActive() { return TheDialogVideo() ? TheDialogVideo()->film() : ""; }

std::unique_ptr<modules::Module> int_dialog_video() { return std::make_unique<DialogVideo>(); }

}  // namespace interface
