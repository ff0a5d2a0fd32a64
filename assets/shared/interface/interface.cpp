#include "assets/shared/interface/interface.h"

#include "assets/rules/port.h"
#include "assets/shared/interface/around.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// All widgets, in the order in which they are added, and the levels that have them.
constexpr struct {
  Name widget, levels;
} kWidgets[] = {
    {InterfaceWidget_Pause, "CRMS"},
    {InterfaceWidget_BtnMenu, "CRS"},
    {InterfaceWidget_BtnGuide, "C"},
    {InterfaceWidget_BtnHint, "CRS"},
    {InterfaceWidget_BtnSkip, "CRS"},
    {InterfaceWidget_BtnInfo, "CR"},
    {InterfaceWidget_BtnReset, "CR"},
    {InterfaceWidget_Inventory, "CR"},
    {InterfaceWidget_TaskPanel, "CR"},
    {InterfaceWidget_Effects, "CRM"},
    {InterfaceWidget_BtnMap, "C"},
    {InterfaceWidget_DialogHo, "CR"},
    {InterfaceWidget_BtnLock, "CS"},
    {InterfaceWidget_Lock, "CRMS"},
    {InterfaceWidget_FrameSubroom, "CRM"},
    {InterfaceWidget_ItemPanel, "CR"},
    {InterfaceWidget_Popup, "CRM"},
    {InterfaceWidget_BlackBarText, "CRMS"},
    {InterfaceWidget_Dialog, "CRS"},
    {InterfaceWidget_DialogVideo, "CRM"},
    {InterfaceWidget_DialogStory, "CR"},
    {InterfaceWidget_DialogCharacter, "CR"},
    {InterfaceWidget_StrategyGuide, "CM"},
    {InterfaceWidget_Window, "CRMS"},
    {InterfaceWidget_Tutorial, "CRS"},
    {InterfaceWidget_Map, "C"},
    {InterfaceWidget_PanelNotification, "CR"},
    {InterfaceWidget_Deploy_Inv, "CR"},
    {InterfaceWidget_Dialog_Hint, "CS"},
    {InterfaceWidget_Button_Task, "C"},
    {InterfaceWidget_Button_Skull, "C"},
    {InterfaceWidget_Dialog_Task, "C"},
    {InterfaceWidget_MiniHO, "C"},
    {InterfaceWidget_Button_Portrait, "C"},
    {InterfaceWidget_Portrait, "C"},
    {InterfaceWidget_Dialog_Portrait, "C"},
    {InterfaceWidget_all_collectibles, "C"},
    {InterfaceWidget_collectibles2, "CR"},
    {InterfaceWidget_collectibles, "CR"},
    {InterfaceWidget_achievements, "CRS"},
    {InterfaceWidget_morph, "C"},
    {InterfaceWidget_TaskpanelSecret, "S"},
    {InterfaceWidget_MorphSecret, "S"},
    {InterfaceWidget_TimerSecret, "S"},
    {InterfaceWidget_DialogSecret, "S"},
};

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

void WidgetsAdd(Around level) {
  for (const auto& [widget, levels] : kWidgets)
    if (levels.find(char(level)) != Name::npos) WidgetAdd(widget);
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

void WidgetSetInput(Name id, bool on) {
  if (modules::Find(ModuleName(id))) scene::Set(ModuleName(id), {.input = on});
}

void WidgetSetVisible(Name id, bool visible, bool fade) {
  const std::string root = ModuleName(id);
  anim::Stop(root, anim::Alpha);
  if (!fade) return scene::Set(root, {.visible = visible, .alpha = visible});
  scene::Set(root, {.visible = true});
  anim::Run(root, anim::Alpha, {{0.6, 0, double(visible)}},
            [root, visible] { scene::Set(root, {.visible = visible}); });
}

}  // namespace interface
