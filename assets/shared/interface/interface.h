#pragma once
#include "assets/shared/cursors.h"
#include "platform/platform.h"

// All that rooms, rules and the framework may ask of what stands on the screen around the game.
//
// Each operation is defined in the file of the widget that it asks. Where the running level has no
// such widget it does nothing, so the same room can be played in any level. A scene or zone that is
// not named is the one on screen.
namespace interface {

using namespace platform;

// The widgets. An id is the path of the module; the module and the widget's root object are called
// like its last part. Chapters have them all but the slider, the task header and the secret room's;
// no story has needed ItemPanel, MiniHO, PanelNotification or DialogStory so far.
inline constexpr Name InterfaceWidget_FrameSubroom = "assets/shared/interface/int_frame_subroom";
inline constexpr Name InterfaceWidget_Inventory = "assets/shared/interface/int_inventory";
inline constexpr Name InterfaceWidget_TaskPanel = "assets/shared/interface/int_taskpanel";
inline constexpr Name InterfaceWidget_TaskHeader = "assets/shared/interface/int_taskheader";
inline constexpr Name InterfaceWidget_ItemPanel = "assets/shared/interface/int_itempanel";
inline constexpr Name InterfaceWidget_BtnHint = "assets/shared/interface/int_button_hint";
inline constexpr Name InterfaceWidget_BtnSkip = "assets/shared/interface/int_button_skip";
inline constexpr Name InterfaceWidget_BtnInfo = "assets/shared/interface/int_button_info";
inline constexpr Name InterfaceWidget_BtnReset = "assets/shared/interface/int_button_reset";
inline constexpr Name InterfaceWidget_BtnGuide = "assets/shared/interface/int_button_guide";
inline constexpr Name InterfaceWidget_Map = "assets/shared/interface/int_map";
inline constexpr Name InterfaceWidget_BtnMap = "assets/shared/interface/int_button_map";
inline constexpr Name InterfaceWidget_BtnMenu = "assets/shared/interface/int_button_menu";
inline constexpr Name InterfaceWidget_BtnLock = "assets/shared/interface/int_button_lock";
inline constexpr Name InterfaceWidget_DialogHo = "assets/shared/interface/int_dialog_ho";
inline constexpr Name InterfaceWidget_Dialog = "assets/shared/interface/int_dialog";
inline constexpr Name InterfaceWidget_Tutorial = "assets/shared/interface/int_tutorial";
inline constexpr Name InterfaceWidget_BlackBarText = "assets/shared/interface/int_blackbartext";
inline constexpr Name InterfaceWidget_DialogVideo = "assets/shared/interface/int_dialog_video";
inline constexpr Name InterfaceWidget_DialogStory = "assets/shared/interface/int_dialog_story";
inline constexpr Name InterfaceWidget_DialogCharacter =
    "assets/shared/interface/int_dialog_character";
inline constexpr Name InterfaceWidget_Window = "assets/shared/interface/int_window";
inline constexpr Name InterfaceWidget_Popup = "assets/shared/interface/int_popup";
inline constexpr Name InterfaceWidget_Effects = "assets/shared/interface/int_effects";
inline constexpr Name InterfaceWidget_Pause = "assets/shared/interface/int_pause";
inline constexpr Name InterfaceWidget_StrategyGuide = "assets/shared/interface/int_strategy_guide";
inline constexpr Name InterfaceWidget_PanelNotification =
    "assets/shared/interface/int_panel_notification";

inline constexpr Name InterfaceWidget_Lock = "assets/interface/int_lock";
inline constexpr Name InterfaceWidget_Deploy_Inv = "assets/interface/int_deploy_inv";
inline constexpr Name InterfaceWidget_Dialog_Hint = "assets/interface/int_dialog_hint";
inline constexpr Name InterfaceWidget_Button_Task = "assets/interface/int_button_task";
inline constexpr Name InterfaceWidget_Dialog_Task = "assets/interface/int_dialog_task";
inline constexpr Name InterfaceWidget_Button_Portrait = "assets/interface/int_button_portrait";
inline constexpr Name InterfaceWidget_Portrait = "assets/interface/int_portrait";
inline constexpr Name InterfaceWidget_Dialog_Portrait = "assets/interface/int_dialog_portrait";
inline constexpr Name InterfaceWidget_Button_Skull = "assets/interface/int_button_skull";
inline constexpr Name InterfaceWidget_MiniHO = "assets/interface/int_button_mini_ho";
inline constexpr Name InterfaceWidget_Slider = "assets/interface/int_slider";
inline constexpr Name InterfaceWidget_achievements = "assets/interface/int_achievements";
inline constexpr Name InterfaceWidget_all_collectibles =
    "assets/interface/int_button_all_collectibles";
inline constexpr Name InterfaceWidget_collectibles = "assets/interface/int_button_collectibles";
inline constexpr Name InterfaceWidget_collectibles2 = "assets/interface/int_button_collectibles2";
inline constexpr Name InterfaceWidget_morph = "assets/interface/int_button_morph";
inline constexpr Name InterfaceWidget_TaskpanelSecret = "assets/interface/int_taskpanel_secret";
inline constexpr Name InterfaceWidget_MorphSecret = "assets/interface/int_morph_secret";
inline constexpr Name InterfaceWidget_TimerSecret = "assets/interface/int_timer_secret";
inline constexpr Name InterfaceWidget_DialogSecret = "assets/interface/int_dialog_secret";

// Set-up at every level start. Then the level adds its widgets. Each knows its own depth; larger
// ones lie in front.
void Init();
void WidgetAdd(Name id, std::optional<double> depth = {});
void WidgetsLoad();  // from the player's record, and into it
void WidgetsSave();
void WidgetSetInput(Name id, bool on);
void WidgetSetVisible(Name id, bool visible, bool fade = false);

// What the widgets around the game make way for. One that does so in a film also does in a talk,
// and in a gallery they all do.
enum class Occasion { Gallery, Talk, Film };
Names WidgetsInTheWay(Occasion);

// From the present opacity, so a fade that is turned back half-way takes half the time.
void Fade(const std::string& object, double alpha, double seconds = 0.3, int easing = 0,
          const Fn& end = {});

// What a press and the pointer do on an object. Under the pointer it changes the cursor and fades
// its light in, if it has one, and later out again.
struct Glow {
  std::string sprite = {};  // by default spr_<object>_focus, with or without its prefix
  int cursor = CURSOR_HAND;
  double seconds = 0.3;
  bool even = false;  // as fast at its beginning as at its end
  std::string sound = {};
  Fn enter = {}, leave = {};  // what else happens then
};
void Hover(const std::string& object, const Glow& glow = {});
void Button(const std::string& object, const Fn& press, const Glow& glow = {});

// The inventory bar. Items are objects inv_<x>. An item that comes from an object of the scene
// flies into the bar, with a picture of its own if one is named.
void InventoryItemAdd(const std::string& item, const std::string& from = "",
                      const std::string& picture = "", const Fn& arrived = {});
void InventoryItemRemove(const std::string& item);  // however often it was added
bool InventoryHas(const std::string& item);
void InventoryShowObject(const std::string& item);  // scrolls to it
void InventoryOpen();
void InventoryClose();
void InventoryAutoHideSet(bool autohide, bool force = false);
bool InventoryAutoHideGet();

// The zoomed view of an item.
std::string GetCurrentInv();  // deploy_inv_<x> while one is on screen, or ""
void DeployInvShow(const std::string& item);
void DeployInvHide();

// The list of a hidden-object scene, or of a search inside a zone.
struct ho_task {
  std::string name;         // a short word, as in the saved record
  int count = 1;            // how many are still to be found
  bool marked = false;      // it cannot be found before something else was done
  std::vector<Names> hint;  // a hint shows what can be pressed in the first group that has any
  bool hint_whole = false;  // or, in some scenes, a group of which all can be pressed
};
void TaskPanelShow(std::vector<ho_task> tasks, const std::string& scene = "");
void TaskPanelHide();
void TaskPanelTaskComplete(const std::string& scene, const std::string& task,
                           const std::string& object, bool no_anim = false, bool no_sound = false);
void TaskPanelTaskUnmark(const std::string& scene_word, const std::string& task);
void TaskPanelHoHintShow();
std::string TaskPanelGetTaskId(const std::string& scene_word, const std::string& task);

// The won pop-up: of a hidden-object scene, or with any picture. A press anywhere takes the reward.
void DialogHoShow(const std::string& scene = "");
void DialogHoShow(const std::string& picture, const Fn& taken);

// Pictures itm_<scene>_<item> to be dragged onto their places obj_<scene>_<item> in a scene.
void ItemPanelItemAdd(Names& pictures, const std::string& item);  // unless it was found already
void ItemPanelShow(const Names& pictures);
void ItemPanelHide();
void ItemPanelItemRemove(const std::string& picture);
void ItemShowObject(const std::string& picture);  // scrolls to it
void ItemPanelHoHintShow();

// A small search inside a zone: a panel at the zone's edge shows what is sought, and counts.
struct mini_ho_search {
  std::string task;  // the event that it completes; its record keeps what was found
  std::string ho;    // the word of the zone
  int count = 0;
  std::string picture;  // an object whose picture the panel shows
  Names objects;        // to be found, in the order in which hints show them
  double height = -60;  // where the panel is cut off
  bool noDialog = false;
};
void MiniHoShow(const mini_ho_search& search);
void MiniHoTaskFind(const std::string& object, const std::string& picture_part = "");

// Hint and skip recharge. Their time is the part of a full charge that is still to come, 0 to 1.
void ButtonHintShow();
void ButtonHintHide();
void ButtonHintReload(double rest);
double ButtonHintGetTime();
void ButtonSkipShow();
void ButtonSkipHide();
void ButtonSkipReload(double rest);
double ButtonSkipGetTime();
void DialogHintShow(const std::string& room);  // offers the trip to a room
void DialogHintHide();

// The buttons of an open puzzle.
void ButtonInfoShow(const std::string& mg_name = "");
void ButtonInfoHide();
void ButtonResetShow();
void ButtonResetHide();

// The player's objective, kept in the saved record.
void KeyTaskAdd(const std::string& task, const Fn& end = {});
void KeyTaskDone(bool announce = false);
void KeyUpdate();
void DialogTaskShow(const std::string& task, const std::string& state, const Fn& end = {});
void DialogTaskHide();

// The frame around a zoom zone, in the order of the zone's opening. Kinds are "over_frame",
// "under_frame" and "not_frame".
void ShowFrameSubroom(const std::string& zone, const std::string& kind = "over_frame");
void ConstructFrameSubroom(double width = 0, double height = 0,
                           std::optional<Point> close_button = {});
void HideFrameSubroom(const std::string& zone);

// The input lock. The last call wins.
void LockShow();
void LockHide();

// Remarks, dialogs and captions. While a dialog fills the screen the inventory bar is deaf.
void BBTShow(const std::string& text);
bool BBTIsShown();
void DialogShow(const std::string& text, double x = 512, double y = 384);
void DialogHide();
void DialogVideoShow(const std::string& video, const Fn& skip = {}, bool blocks = true,
                     double skip_after = 3);
void DialogVideoHide();
void DialogCharacterShow();  // the next line of the running talk
void DialogCharacterHide();
void DialogStoryShow(const std::string& picture, const std::string& text, const Fn& click = {},
                     const Fn& skip = {}, double skip_after = 0);
void DialogStoryHide();
void PopupShow(const std::string& text, const Names& parameters = {});
void PopupHide();

// One page of the tutorial; it waits until the one before has closed.
struct tutorial_arrow {
  Point at;  // from the target, or on the stage
  double angle = 0;
  std::string target = {};
};
void TutorialShow(const std::string& text, bool blocks = false, Point at = {512, 384},
                  const std::vector<tutorial_arrow>& arrows = {});
void TutorialHide();

// Windows stack over everything else. The module is loaded when its window is first shown.
void WindowShow(const std::string& module_path, const std::string& module,
                const std::string& window, const Fn& shown = {}, Point begin = {512, 384},
                Point end = {512, 384});
void WindowHide(const std::string& window);

void StrategyGuideShow(std::optional<int> page = {});  // by default where it was left; -1 contents
void MapShow();

// Agents and the skull.
void PortraitUpdate();
void PortraitState(bool call_waits);
void PortraitShow();  // again: closes the chooser
void DialogPortraitShow(const std::string& time = "now", const Fn& closed = {});
void ButtonSkullShow();
void ButtonSkullHide();
void ButtonSkullState(bool waits);

// Achievements and collections.
struct CollectiblesTab {
  bool show = false, open = false;
};
void ShowAchievements(const std::string& achievement);
void BtnAllCollectiblesOpen();
void BtnAllCollectiblesClose();
CollectiblesTab BtnAllCollectiblesGetState();
void PanelNotificationShow(const std::string& type, const scene::Props& text = {});
void PanelNotificationHide();

// A frame x: the grid grd_<x>, whose corners keep their size while edges and middle stretch, and
// the points pnt_<x>_... at its middle, edges and corners.
struct grid_params {
  double grid_w = 0, grid_h = 0;
  double corner_w = 0, corner_h = 0;
  double mid_w = 0, mid_h = 0;  // of the smallest frame
};
void FrameGridSet(const std::string& x, const grid_params& size);

}  // namespace interface
