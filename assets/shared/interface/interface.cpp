#include "assets/shared/interface/interface.h"

#include "assets/levels/common/port.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

std::vector<Widget*>& All() { return modules::State<std::vector<Widget*>>(); }  // of the level

std::string ModuleName(Name id) { return std::string(id.substr(id.rfind('/') + 1)); }

void FitTallPhone(const std::string& widget, const Placement& placement) {
  if (!port::checkIphoneX() || placement.tall_phone == Placement::AsItIs) return;
  scene::Set(widget, {.scale_y = 0.96});
  if (placement.tall_phone == Placement::Squeezed) return;
  scene::Set(widget, {.clip = true, .clip_x = 0, .clip_y = 0, .clip_w = 1024, .clip_h = 768});
}

}  // namespace

void Init() {
  scene::Create(scene::Group, "int_top", "interface_layer", {.z = 665});
  bus::Subscribe("texture_update_message", [](const Value&) {
    for (Widget* widget : All()) widget->WideScreenUpdate();
  });
}

void WidgetAdd(Name id, std::optional<double> depth) {
  modules::Load(id);
  const std::string name = ModuleName(id);
  auto* const widget = modules::As<Widget>(name);
  if (!widget) return;
  widget->Init(depth.value_or(widget->placement.depth));
  All().push_back(widget);
  FitTallPhone(name, widget->placement);
}

void WidgetsLoad() {
  for (Widget* const widget : All()) widget->Load();
}
void WidgetsSave() {
  for (Widget* const widget : All()) widget->Save();
}

Names WidgetsInTheWay(Occasion occasion) {
  Names roots;
  for (const Widget* widget : All())
    if (widget->placement.makes_way >= occasion) roots.push_back(widget->root());
  return roots;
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
