#include "assets/levels/common/common_impl.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// How the controls of the system dialogs answer the pointer: a hand, a glow, a lit caption, and a
// click.
namespace common_impl {
namespace {

constexpr double kFadeSeconds = 0.3;

struct Colour {
  double r, g, b;
};
constexpr Colour kLit = {0.7019, 0.396, 0.16};
constexpr Colour kTeal = {0.3215, 0.7019, 0.6274};
constexpr Colour kWhite = {1, 1, 1};

void SetColour(const std::string& text, const Colour& colour) {
  scene::Set(text, {.r = colour.r, .g = colour.g, .b = colour.b});
}

void Glow(const std::string& sprite, bool on, int easing = 0) {
  input::Cursor(on ? CURSOR_HAND : CURSOR_DEFAULT);
  interface::Fade(sprite, on ? 1 : 0, kFadeSeconds, easing);
}

// The game-mode dialog lists three modes with teal captions, and the custom mode with a button.
enum class Check { Switch, Mode, CustomMode };
Check Kind(const std::string& control) {
  const auto holds = [&](const char* part) { return control.find(part) != std::string::npos; };
  if (!holds("gamemode_") || holds("custom_")) return Check::Switch;
  return holds("_custom") ? Check::CustomMode : Check::Mode;
}

void HoverCheck(const std::string& control, bool on) {
  const std::string dialog = "dialog_" + control;
  const Check kind = Kind(control);
  if (kind == Check::CustomMode) {
    Glow("spr_" + dialog + "_button_focus", on);
  } else {
    SetColour("txt_" + dialog, on ? kLit : kind == Check::Mode ? kTeal : kWhite);
  }
  scene::Set("obj_" + dialog + "_focus", {.active = on, .visible = on});
  Glow("spr_" + dialog + "_check_focus", on);
}

void HoverSlider(const std::string& dialog, const std::string& slider, bool on) {
  const std::string name = "dialog_" + dialog + "_" + slider;
  Glow("spr_" + name + "_scroll_slider_focus", on);
  SetColour("txt_" + name + "_header", on ? kLit : kWhite);
  SetColour("txt_" + name, on ? kLit : kWhite);
}

std::string Slot(int slot) { return "spr_dialog_profile_names_" + std::to_string(slot) + "_focus"; }

}  // namespace

void DialogButtonMouseDown(const std::string& dialog, const std::string& button) {
  common::LogTrace("[ EXAMPLE ] Проигран звук клика для диалога < " + dialog + " > по кнопке < " +
                   button + " >.");
  PlayAudio("sfx", "aud_menu_click");
}

void DialogButtonMouseEnter(const std::string& button) { Glow("spr_" + button + "_focus", true); }
void DialogButtonMouseLeave(const std::string& button) { Glow("spr_" + button + "_focus", false); }

void DialogCheckMouseEnter(const std::string& control) { HoverCheck(control, true); }
void DialogCheckMouseLeave(const std::string& control) { HoverCheck(control, false); }

void DialogScrollMouseEnter(const std::string& dialog, const std::string& slider) {
  HoverSlider(dialog, slider, true);
}
void DialogScrollMouseLeave(const std::string& dialog, const std::string& slider) {
  HoverSlider(dialog, slider, false);
}

void DialogProfileMouseEnter(int slot) { Glow(Slot(slot), true, 2); }
void DialogProfileMouseLeave(int slot) { Glow(Slot(slot), false, 1); }

}  // namespace common_impl
