#include "assets/rules/port.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Taps, the captions that they show, and pinch zoom.
namespace port {
namespace {

constexpr const char* kCatcher = "obj_port_tap_down";  // over the whole screen
constexpr const char* kCaption = "tmr_port_show_popup";

struct Touch {
  bool skip_mg = false;
  bool caption = false;  // one that was shown by a tap is still there
};
Touch& touch() { return modules::State<Touch>(); }

void After(double seconds, const Fn& then) {
  std::string name;
  do name = "port_timer_" + std::to_string(CurrentGame().Random(10, 9000));
  while (scene::Exists(name));
  scene::Create(scene::Timer, name, "level_root");
  timer::Run(name, seconds, [name, then] {
    scene::Delete(name);
    if (then) then();
  });
}

void CatchTaps(bool on) { scene::Set(kCatcher, {.input = on}); }

}  // namespace

bool inDevices() { return device::IsPhone(); }

void ReduceEffects() {
  if (device::Platform() != "android") return;
  settings::Set({.performance = 1});
  log::Line("The effects are reduced on this device.");
}

// The desktop edition on "pc" counts as French.
std::string ios_lang() {
  if (device::Platform() == "pc") return "fr";
  const std::string language = inDevices() ? phone::Language() : "en";
  return language == "de" || language == "fr" ? language : "en";
}

void TapDown(double seconds) { TapDownTimer(seconds, {}); }

void TapDownTimer(double seconds, const Fn& then) {
  CatchTaps(true);
  After(seconds, [then] {
    CatchTaps(false);
    if (then) then();
  });
}

// A tap shows what hovering shows, then does what it did before. Only a mouse can hover.
void InventoryPopupInit(const std::string& container) {
  const bool hovers = !inDevices();
  for (const std::string& item : scene::Children(container)) {
    const Fn enter = scene::Get(item).enter, leave = scene::Get(item).leave;
    const Fn press = scene::Get(item).press;
    const auto go = [leave] {
      HidePopUp();  // the next item's name has its own two seconds
      if (leave) leave();
    };
    const auto tell = [enter, press] {
      if (enter) enter();
      if (press) press();
    };
    // A mouse has been told the name before it presses.
    scene::Set(item, {.press = hovers ? press : Fn(tell),
                      .enter = hovers ? enter : Fn(),
                      .leave = hovers ? Fn(go) : Fn()});
  }
}

void ShowPopUp() {
  if (std::exchange(touch().caption, true)) return;
  timer::Run(kCaption, 2, HidePopUp);
}

void HidePopUp() {
  if (std::exchange(touch().caption, false)) interface::PopupHide();
}

bool& skip_mg() { return touch().skip_mg; }

void Scale(bool enable, const std::string& room) {
  const std::string place = room.empty() ? common::GetCurrentRoom() : room;
  const bool zoom = enable && common::GetObjectPrefix(place) == "ho";
  input::MultiTouch(zoom);
  bus::Send("set_zoom_command", {{"zoom", zoom}});
}

bool checkIphoneX() { return device::Platform() == "ios" && phone::Model() == "iPhone X"; }

void fixUI() {
  constexpr const char* kBar = "spr_bottom_background_ui";
  if (!checkIphoneX() || scene::Exists(kBar)) return;
  scene::Create(scene::Sprite, kBar, "interface_layer",
                {.input = false,
                 .x = 512,
                 .y = 775.28,
                 .res = "assets/interface/resources/bottom_background"});
}

void ShowBottomBar(bool shown) {
  if (checkIphoneX()) scene::Set("spr_bottom_background_ui", {.visible = shown});
}

}  // namespace port
