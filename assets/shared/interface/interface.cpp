/*
 * Holds the table of widgets and the calls that treat them as a group. OfferWidgets registers the
 * makers under their ids; WidgetsAdd then picks the rows for a level, and WidgetAdd loads each,
 * initialises it and enters it in the list behind All. Loading, saving, screen updates and the
 * search for widgets in the way all walk that list, so a widget that was never added is not
 * reached by them. Input and visibility are set by module name instead, directly on the scene
 * object.
 */
#include "assets/shared/interface/interface.h"

#include "assets/offer.h"
#include "assets/rules/port.h"
#include "assets/shared/interface/around.h"
#include "assets/shared/interface/widget.h"

namespace interface {

// Each stands at the end of the file that is called like it, or in plain_buttons.cpp.
using Maker = std::unique_ptr<modules::Module>();
// Maker is a function type, so these are declarations of functions without parameters, not
// variables. A new widget needs its name here and a row in the table.
Maker int_achievements, int_blackbartext, int_button_all_collectibles, int_button_collectibles,
    int_button_collectibles2, int_button_guide, int_button_hint, int_button_info, int_button_lock,
    int_button_map, int_button_menu, int_button_mini_ho, int_button_morph, int_button_portrait,
    int_button_reset, int_button_skip, int_button_skull, int_button_task, int_deploy_inv,
    int_dialog, int_dialog_character, int_dialog_hint, int_dialog_ho, int_dialog_portrait,
    int_dialog_secret, int_dialog_story, int_dialog_task, int_dialog_video, int_effects,
    int_frame_subroom, int_inventory, int_itempanel, int_lock, int_map, int_morph_secret,
    int_panel_notification, int_pause, int_popup, int_portrait, int_slider, int_strategy_guide,
    int_taskheader, int_taskpanel, int_taskpanel_secret, int_timer_secret, int_tutorial, int_window;

namespace {

// All widgets, in the order in which they are added: who makes each, and which levels have it.
constexpr struct {
  // A path whose part after the last slash is the module's name.
  Name id;
  Maker* make;
  // One letter for each kind of level: "CR" matches C and R, but not M or S. An empty string
  // matches none, so such a widget comes in only through a direct WidgetAdd.
  Name levels;
} kWidgets[] = {
    {InterfaceWidget_Pause, int_pause, "CRMS"},
    {InterfaceWidget_BtnMenu, int_button_menu, "CRS"},
    {InterfaceWidget_BtnGuide, int_button_guide, "C"},
    {InterfaceWidget_BtnHint, int_button_hint, "CRS"},
    {InterfaceWidget_BtnSkip, int_button_skip, "CRS"},
    {InterfaceWidget_BtnInfo, int_button_info, "CR"},
    {InterfaceWidget_BtnReset, int_button_reset, "CR"},
    {InterfaceWidget_Inventory, int_inventory, "CR"},
    {InterfaceWidget_TaskPanel, int_taskpanel, "CR"},
    {InterfaceWidget_Effects, int_effects, "CRM"},
    {InterfaceWidget_BtnMap, int_button_map, "C"},
    {InterfaceWidget_DialogHo, int_dialog_ho, "CR"},
    {InterfaceWidget_BtnLock, int_button_lock, "CS"},
    {InterfaceWidget_Lock, int_lock, "CRMS"},
    {InterfaceWidget_FrameSubroom, int_frame_subroom, "CRM"},
    {InterfaceWidget_ItemPanel, int_itempanel, "CR"},
    {InterfaceWidget_Popup, int_popup, "CRM"},
    {InterfaceWidget_BlackBarText, int_blackbartext, "CRMS"},
    {InterfaceWidget_Dialog, int_dialog, "CRS"},
    {InterfaceWidget_DialogVideo, int_dialog_video, "CRM"},
    {InterfaceWidget_DialogStory, int_dialog_story, "CR"},
    {InterfaceWidget_DialogCharacter, int_dialog_character, "CR"},
    {InterfaceWidget_StrategyGuide, int_strategy_guide, "CM"},
    {InterfaceWidget_Window, int_window, "CRMS"},
    {InterfaceWidget_Tutorial, int_tutorial, "CRS"},
    {InterfaceWidget_Map, int_map, "C"},
    {InterfaceWidget_PanelNotification, int_panel_notification, "CR"},
    {InterfaceWidget_Deploy_Inv, int_deploy_inv, "CR"},
    {InterfaceWidget_Dialog_Hint, int_dialog_hint, "CS"},
    {InterfaceWidget_Button_Task, int_button_task, "C"},
    {InterfaceWidget_Button_Skull, int_button_skull, "C"},
    {InterfaceWidget_Dialog_Task, int_dialog_task, "C"},
    {InterfaceWidget_MiniHO, int_button_mini_ho, "C"},
    {InterfaceWidget_Button_Portrait, int_button_portrait, "C"},
    {InterfaceWidget_Portrait, int_portrait, "C"},
    {InterfaceWidget_Dialog_Portrait, int_dialog_portrait, "C"},
    {InterfaceWidget_all_collectibles, int_button_all_collectibles, "C"},
    {InterfaceWidget_collectibles2, int_button_collectibles2, "CR"},
    {InterfaceWidget_collectibles, int_button_collectibles, "CR"},
    {InterfaceWidget_achievements, int_achievements, "CRS"},
    {InterfaceWidget_morph, int_button_morph, "C"},
    {InterfaceWidget_TaskpanelSecret, int_taskpanel_secret, "S"},
    {InterfaceWidget_MorphSecret, int_morph_secret, "S"},
    {InterfaceWidget_TimerSecret, int_timer_secret, "S"},
    {InterfaceWidget_DialogSecret, int_dialog_secret, "S"},
    {InterfaceWidget_TaskHeader, int_taskheader, ""},
    {InterfaceWidget_Slider, int_slider, ""},
};

std::vector<Widget*>& All() { return modules::State<std::vector<Widget*>>(); }  // of the level

// An id without a slash comes back whole, because npos + 1 wraps round to 0.
std::string ModuleName(Name id) { return std::string(id.substr(id.rfind('/') + 1)); }

// Acts in steps: AsItIs changes nothing, Squeezed sets the height to 0.96, and any other placement
// is also clipped to 1024 by 768.
void FitTallPhone(const std::string& widget, const Placement& placement) {
  if (!port::checkIphoneX() || placement.tall_phone == Placement::AsItIs) return;
  scene::Set(widget, {.scale_y = 0.96});
  if (placement.tall_phone == Placement::Squeezed) return;
  scene::Set(widget, {.clip = true, .clip_x = 0, .clip_y = 0, .clip_w = 1024, .clip_h = 768});
}

}  // namespace

void Init() {
  // One above 664, the depth the window stack asks for by default.
  scene::Create(scene::Group, "int_top", "interface_layer", {.z = 665});
  // The list is fetched anew for each message, so widgets added after this subscription are
  // updated too.
  bus::Subscribe("texture_update_message", [](const Value&) {
    for (Widget* widget : All()) widget->WideScreenUpdate();
  });
}

// `depth` overrides the widget's own: without it the tutorial gets 27. Add an id once for a level,
// as nothing here drops a repeat and the widget would then be loaded, saved and updated twice.
void WidgetAdd(Name id, std::optional<double> depth) {
  modules::Load(id);
  const std::string name = ModuleName(id);
  auto* const widget = modules::As<Widget>(name);
  // A module that is missing or is no Widget is passed over, and never enters the list.
  if (!widget) return;
  widget->Init(depth.value_or(widget->placement.depth));
  All().push_back(widget);
  FitTallPhone(name, widget->placement);
}

// Follows the order of the table, so moving a row changes when its widget is initialised and its
// place in every later walk. The value of `level` must be the letter used in the table.
void WidgetsAdd(Around level) {
  for (const auto& widget : kWidgets)
    if (widget.levels.find(char(level)) != Name::npos) WidgetAdd(widget.id);
}

void WidgetsLoad() {
  for (Widget* const widget : All()) widget->Load();
}
void WidgetsSave() {
  for (Widget* const widget : All()) widget->Save();
}

Names WidgetsInTheWay(Occasion occasion) {
  Names roots;
  // Compares by rank, so a widget that makes way for one occasion does so for all that rank lower.
  // The order of the enumerators in Occasion therefore matters.
  for (const Widget* widget : All())
    if (widget->placement.makes_way >= occasion) roots.push_back(widget->root());
  return roots;
}

void WidgetSetInput(Name id, bool on) {
  // Does nothing if the module is not there, so callers may name a widget that this level lacks.
  if (modules::Find(ModuleName(id))) scene::Set(ModuleName(id), {.input = on});
}

void WidgetSetVisible(Name id, bool visible, bool fade) {
  const std::string root = ModuleName(id);
  // A fade still under way would otherwise go on changing the alpha set below.
  anim::Stop(root, anim::Alpha);
  // The bool doubles as the alpha: true gives 1, false gives 0.
  if (!fade) return scene::Set(root, {.visible = visible, .alpha = visible});
  // Shown even when it is about to fade out, or the fade could not be seen; the end of the
  // animation sets the final state.
  scene::Set(root, {.visible = true});
  anim::Run(root, anim::Alpha, {{0.6, 0, double(visible)}},
            [root, visible] { scene::Set(root, {.visible = visible}); });
}

}  // namespace interface

void OfferWidgets() {
  using namespace interface;
  // The name comes from the same function that WidgetAdd uses, so the widget is offered and looked
  // up under one name, such as "int_taskpanel".
  for (const auto& widget : kWidgets) modules::Offer(widget.id, ModuleName(widget.id), widget.make);
}
