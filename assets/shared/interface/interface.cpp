#include "assets/shared/interface/interface.h"

#include <algorithm>

#include "assets/levels/common/port.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

struct State {
  int count = 0;  // widgets added so far
  std::vector<Widget*> widgets;
};
State& Own() { return modules::State<State>(); }

std::string ModuleName(Name id) { return std::string(id.substr(id.rfind('/') + 1)); }

// One phone is taller than the stage: most widgets are squeezed a little there, and cut off at the
// stage's edges. What fills the screen or hangs on another widget is neither.
void FitTallPhone(const std::string& widget) {
  static const Names kAsTheyAre = {
      "int_dialog_video",  "int_window",          "int_strategy_guide",
      "int_pause",         "int_effects",         "int_map",
      "int_dialog",        "int_dialog_ho",       "int_dialog_character",
      "int_blackbartext",  "int_dialog_story",    "int_frame_subroom",
      "int_deploy_inv",    "int_tutorial",        "int_popup",
      "int_button_lock",   "int_button_task",     "int_button_skull",
      "int_dialog_secret", "int_dialog_task",     "int_slider",
      "int_timer_secret",  "int_morph_secret",    "int_taskpanel_secret",
      "int_dialog_hint",   "int_dialog_portrait", "int_portrait",
      "int_button_mini_ho"};
  static const Names kNotCut = {"int_button_portrait", "int_button_hint", "int_button_skip"};
  if (!port::checkIphoneX() || std::ranges::count(kAsTheyAre, widget)) return;
  scene::Set(widget, {.scale_y = 0.96});
  if (std::ranges::count(kNotCut, widget)) return;
  scene::Set(widget, {.clip = true, .clip_x = 0, .clip_y = 0, .clip_w = 1024, .clip_h = 768});
}

}  // namespace

void Init() {
  scene::Create(scene::Group, "int_top", "interface_layer", {.z = 665});
  bus::Subscribe("texture_update_message", [](const Value&) {
    for (Widget* widget : Own().widgets) widget->WideScreenUpdate();
  });
}

void WidgetAdd(Name id, std::optional<double> depth) {
  const std::string name = ModuleName(id);
  modules::Load(id);
  const int count = ++Own().count;
  auto* const widget = modules::As<Widget>(name);
  if (!widget) return;
  widget->Init(depth.value_or(id == InterfaceWidget_Window ? 664 : count));
  Own().widgets.push_back(widget);
  FitTallPhone(name);
}

void WidgetSetInput(Name id, bool on) { scene::Set(ModuleName(id), {.input = on}); }

void WidgetSetVisible(Name id, bool visible, bool fade) {
  const std::string root = ModuleName(id);
  anim::Stop(root, anim::Alpha);
  if (!fade) return scene::Set(root, {.visible = visible, .alpha = visible});
  scene::Set(root, {.visible = true});
  anim::Run(root, anim::Alpha, {{0.6, 0, double(visible)}},
            [root, visible] { scene::Set(root, {.visible = visible}); });
}

}  // namespace interface
