#include "assets/shared/interface/hidden_search.h"

#include "assets/rules/events.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widgets.h"

namespace interface {

std::string SceneWord(const std::string& scene) {
  return common::GetObjectName(scene.empty() ? room::GetCurrent() : scene);
}

void CompleteSearch(const std::string& scene_word) {
  common_impl::SetEventDone("win_" + scene_word);
  const std::string scene = "ho_" + scene_word;
  if (const std::string exit = common::ExitRoom(scene); !exit.empty())
    common::progress_common()["currentroom"] = exit;
  modules::Call(modules::Find(scene) ? scene : "zz_" + scene_word, "HoComplete");
}

void SetInventoryAside(bool aside) {
  DialogTaskMakesWay("search", aside);
  WidgetSetInput(InterfaceWidget_Inventory, !aside);
  bus::Send("set_zoom_command", {{"zoom", aside}});
  if (!modules::Find("int_taskheader")) WidgetSetVisible(InterfaceWidget_Inventory, !aside, true);
}

}  // namespace interface
