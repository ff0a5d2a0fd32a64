#include "assets/rules/hooks.h"

#include "assets/rules/achievements.h"
#include "assets/rules/collectibles.h"
#include "assets/rules/cursors.h"
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/map.h"
#include "assets/rules/markers.h"
#include "assets/rules/secret_room.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"

// What this game adds where the framework changes rooms, opens zones or switches the game mode.
namespace common_impl {
namespace {

// Every module re-applies what depends on the mode: at once where the player is, elsewhere when he
// comes.
void Broadcast(const std::string& event) {
  for (const std::string& module : common::game().room_names) {
    common::CallEventHandler(event + common::GetObjectName(module));
  }
}

// The light that says of an item in the bar that something can be done inside.
void ShowPlusMarkers(const std::string& views) {
  Names lights;
  Names items = scene::Children(views);
  if (!interface::GetCurrentInv().empty()) items.push_back(interface::GetCurrentInv());
  for (const std::string& view : items) {
    const std::string item = common::GetObjectName(common::GetObjectName(view));
    lights.insert(lights.end(), {"spr_" + item + "_plus", "anm_" + item + "_plus_light"});
  }
  scene::SetAll(lights, {.visible = HelpAllowed("plus_inv")});
}

}  // namespace

// Achievements begin anew with every level, until the player's own record is loaded.
void Init() {
  LoadStandardCursors();
  ProfileInit();
  int key = 0;
  for (const common::LevelRow& level : common::levels)
    if (level.name != "menu" && level.name != "levelscr") common::SetCheaterKeyF(++key, level.name);
}

void ProfileInit() {
  AchievementsInit();
  CollectiblesInit();
  Collectibles2Init();
  MorphInit();
  SecretroomInit();
}

void GotoRoom(const std::string& /*room*/) {
  DeleteHintFx();
  if (!HintDialog().empty()) interface::DialogHintHide();  // the player has chosen his way
  if (is_in_map()) interface::MapClose();                  // or the story leads him
  TutorialPutAway();
  scene::SetAll({"obj_int_slider_root", "obj_int_slider"}, {.input = false});
}

void GotoSubRoom(const std::string& zone, const std::string& frame, Point start, Point target,
                 std::optional<Point> close_button) {
  HideDeployInv();
  DeleteHintFx();
  if (!HintDialog().empty()) interface::DialogHintHide();  // a trip would take the zone along
  subroom::Open(zone, frame, start, target, close_button);
  scene::Set("obj_int_slider_check_zz", {.input = false});
}

void UpdateGameMode() {
  const std::string views = common::progress_common().value("chapter", "") + "_inv_deploy";
  if (!common::game().room_names.empty()) {
    Broadcast("update_game_mode_");
    common::CallEventHandler("update_game_mode_" + views);
  }
  if (scene::Exists(views)) ShowPlusMarkers(views);
}

void UpdatePerformanceMode() { Broadcast("update_performance_mode_"); }

// In the main menu U wins the main game and prepares a fresh bonus chapter.
void CheaterKeyPress(int code) {
  if (code != 'U' || room::GetCurrent() != "rm_menu") return;
  Value& record = profiles::profile_global();
  common::progress_common("std")["gamestart"] = false;
  common::progress_common("std")["gamewin"] = true;
  record["progress"]["ext"] = {{"common",
                                {{"gamestart", false},
                                 {"gamewin", false},
                                 {"chapter", "levelext"},
                                 {"currentroom", "rm_castlecorridorext"},
                                 {"hinttimer", 0},
                                 {"agent", 3},
                                 {"skull", false},
                                 {"currentagent", 1}}}};
  common::GoToStory("ext");
}

}  // namespace common_impl
