#include "assets/rules/dialog_controls.h"

#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"

// What the controls of the system dialogs do besides the light that all buttons have: a click, and
// captions that light up.
namespace common_impl {
namespace {

struct Colour {
  double r, g, b;
};
constexpr Colour kLit = {1, 0.82, 0.45};
constexpr Colour kTeal = {0.3215, 0.7019, 0.6274};
constexpr Colour kWhite = {1, 1, 1};

void SetColour(const std::string& text, const Colour& colour) {
  scene::Set(text, {.r = colour.r, .g = colour.g, .b = colour.b});
}

// The game-mode dialog lists three modes with teal captions, and the custom mode with a button.
enum class Check { Switch, Mode, CustomMode };
Check Kind(const std::string& control) {
  const auto holds = [&](const char* part) { return control.find(part) != std::string::npos; };
  if (!holds("gamemode_") || holds("custom_")) return Check::Switch;
  return holds("_custom") ? Check::CustomMode : Check::Mode;
}

void LightCheck(const std::string& control, bool on) {
  const std::string dialog = "dialog_" + control;
  const Check kind = Kind(control);
  if (kind == Check::CustomMode) {
    interface::Fade("spr_" + dialog + "_button_focus", on);
  } else {
    SetColour("txt_" + dialog, on ? kLit : kind == Check::Mode ? kTeal : kWhite);
  }
}

void LightSlider(const std::string& dialog, const std::string& slider, bool on) {
  const std::string name = "txt_dialog_" + dialog + "_" + slider;
  for (const std::string& text : {name + "_header", name}) SetColour(text, on ? kLit : kWhite);
}

}  // namespace

void DialogButtonMouseDown(const std::string& dialog, const std::string& button) {
  common::LogTrace("[ EXAMPLE ] Проигран звук клика для диалога < " + dialog + " > по кнопке < " +
                   button + " >.");
  common::PlayAudio("sfx", "aud_menu_click");
}

void DialogCheckMouseEnter(const std::string& control) { LightCheck(control, true); }
void DialogCheckMouseLeave(const std::string& control) { LightCheck(control, false); }

void DialogScrollMouseEnter(const std::string& dialog, const std::string& slider) {
  LightSlider(dialog, slider, true);
}
void DialogScrollMouseLeave(const std::string& dialog, const std::string& slider) {
  LightSlider(dialog, slider, false);
}

}  // namespace common_impl
