// Says that the screen could not be switched, or that it was switched at the start.
#include "assets/shared/dialogs/dialog.h"

namespace common {
namespace {

class ScreenMode : public Dialog {
 public:
  ScreenMode() : Dialog("togglescreen", {518, 246, 258, 122, 2, 2}) { Buttons({"center"}); }

  void Open(const std::string& kind) override {
    scene::Set("txt_dialog_togglescreen",
               {.text = kind == "wide" ? "str_dialog_widescreen" : "str_dialog_fullscreen"});
  }

  void ButtonMouseDown(const std::string& /*button*/, const std::string& /*parameter*/) override {
    Close();
  }

  void Close() override {
    Dialog::Close();
    GoOnWithStartChecks();
  }
};

}  // namespace

std::unique_ptr<modules::Module> dialog_togglescreen() { return std::make_unique<ScreenMode>(); }

}  // namespace common
