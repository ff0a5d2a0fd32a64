// On phones: the player agrees to the handling of personal data before the game begins.
#include <algorithm>

#include "assets/rules/port.h"
#include "assets/shared/dialogs/dialog.h"

namespace common {
namespace {

class Consent : public Dialog {
 public:
  Consent() : Dialog("gdpr", {890, 540, 85, 85, 85, 85}) {
    Buttons({"privacypolicy", "termsofuse", "accept"});
  }

  void Open(const std::string& /*form*/) override {
    const double height = std::clamp(scene::Size("txt_dialog_gdpr").y + 150, 540.0, 768.0);
    interface::FrameGridSet("dialog_gdpr", {890, height, 85, 85, 85, 85});
    scene::Set("pnt_dialog_gdpr_bot", {.y = height / 2 + 20});
  }

  void ButtonMouseDown(const std::string& button, const std::string& /*parameter*/) override {
    if (button == "privacypolicy") ShowPage("privacy");
    if (button == "termsofuse") ShowPage("terms");
    if (button == "accept") Accept();
  }

  void Close() override {
    scene::Set("spr_dialog_gdpr_back", {.alpha = 0});
    Dialog::Close();
  }

  void Back() override {}  // there is no way round it

 private:
  void Accept() {
    if (port::inDevices()) phone::SetConsent(true);
    modules::Call("rm_intro", "gdprAcceptNextStep");
    Close();
  }
};

}  // namespace

std::unique_ptr<modules::Module> dialog_gdpr() { return std::make_unique<Consent>(); }

}  // namespace common
