#include "tests/workshop.h"

#include "assets/levels/common/common_impl.h"
#include "assets/offer.h"
#include "assets/shared/core.h"

using namespace platform;
using namespace interface;

namespace {

struct Bench : modules::Module {
  Bench() {
    ops["Init"] = [] {
      for (const std::string item : {"nail", "glue"}) {
        modules::Find("rm_bench")->ops["use_" + item] = [item] {
          const bool used = common::ApplyObj("inv_" + item, "obj_bench_use_" + item);
          if (used) InventoryItemRemove("inv_" + item);
          return used;
        };
      }
      modules::Define("zz_box");
    };
  }
};

std::vector<Name>& More() {
  static std::vector<Name> more;
  return more;
}

struct Chapter : modules::Module {
  Chapter() {
    ops["Start"] = [] {
      for (const Name widget : More()) WidgetAdd(widget, 9);
      const std::pair<Name, double> widgets[] = {
          {InterfaceWidget_Pause, 1e7},      {InterfaceWidget_BtnMenu, 20},
          {InterfaceWidget_BtnGuide, 20},    {InterfaceWidget_BtnHint, 20},
          {InterfaceWidget_BtnSkip, 20},     {InterfaceWidget_BtnInfo, 9},
          {InterfaceWidget_BtnReset, 9},     {InterfaceWidget_Inventory, 9},
          {InterfaceWidget_TaskPanel, 10},   {InterfaceWidget_Effects, 11},
          {InterfaceWidget_BtnMap, 18},      {InterfaceWidget_DialogHo, 22},
          {InterfaceWidget_BtnLock, 0},      {InterfaceWidget_Lock, 1501},
          {InterfaceWidget_FrameSubroom, 8}, {InterfaceWidget_ItemPanel, 16},
          {InterfaceWidget_Deploy_Inv, 9},   {InterfaceWidget_Dialog_Hint, 0},
          {InterfaceWidget_Button_Task, 1},  {InterfaceWidget_Dialog_Task, 20},
          {InterfaceWidget_MiniHO, 18},      {InterfaceWidget_PanelNotification, 0}};
      for (const auto& [widget, depth] : widgets) WidgetAdd(widget, depth);
      common::game().room_names = {"rm_bench", "ho_shelf"};
      common::game().progress_names_room = {
          {"win_shelf"}, {"win_story"}, {"win_purse"}, {"get_screw"}};
      common::LevelLoad("level1", "std", "rm_bench");
      common::game().exit_rooms["ho_shelf"] = "rm_bench";
    };
  }
};

template <class T>
std::unique_ptr<modules::Module> Make() {
  return std::make_unique<T>();
}

Setup WithWorkshop(Setup setup) {
  setup.assets = {"tests/workshop", "assets"};
  setup.strict = true;
  return setup;
}

Point Middle(const std::string& object) { return scene::Position(object); }

}  // namespace

Workshop::Workshop(const Setup& setup, const std::vector<Name>& more) : game(WithWorkshop(setup)) {
  More() = more;
  OfferGame();
  modules::Offer("assets/levels/level1/mod_level1", "level1", Make<Chapter>);
  modules::Offer("assets/levels/level1/rm_bench/mod_bench", "rm_bench", Make<Bench>);
  modules::Offer("assets/levels/level1/ho_shelf/mod_shelf", "ho_shelf", Make<modules::Module>);
  game.Start();
  profiles::Add("Anna");
  common::ProfileSetNew("Anna");
  common::LevelSwitch("level1");
  game.Advance(1);
}

void Workshop::Drag(const std::string& object, const std::string& to) {
  game.Press(Middle(object));
  game.Move(Middle(to));
  game.Release(Middle(to));
}

Listener::Listener(const std::string& message) {
  bus::Subscribe(message, [this](const Value& record) { heard.push_back(record); });
}
