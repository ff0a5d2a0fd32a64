/*
 * Sets up a small chapter for tests, under the module names of the first level. The constructor
 * offers the modules, starts the game, makes a profile and switches to the level; Chapter then
 * puts up the widgets and loads the bench room, whose ops answer the items. Drag and Listener
 * serve the tests afterwards, the one as input, the other as a record of messages.
 */
#include "tests/workshop.h"

#include "assets/offer.h"
#include "assets/shared/core.h"

using namespace platform;
using namespace interface;

namespace {

struct Bench : modules::Module {
  Bench() {
    ops["Init"] = [] {
      for (const std::string item : {"nail", "glue"}) {
        // The op keeps its own copy of item, since it is called long after the loop's variable is
        // gone.
        modules::Find("rm_bench")->ops["use_" + item] = [item] {
          const bool used = common::ApplyObj("inv_" + item, "obj_bench_use_" + item);
          // The item leaves the inventory only if it was accepted; a drop in the wrong place keeps
          // it.
          if (used) InventoryItemRemove("inv_" + item);
          return used;
        };
      }
      modules::Define("zz_box");
    };
  }
};

// Carries the constructor's list to Chapter, which is made without arguments. Each Workshop
// overwrites it, so nothing stays from the test before.
std::vector<Name>& More() {
  static std::vector<Name> more;
  return more;
}

struct Chapter : modules::Module {
  Chapter() {
    ops["Start"] = [] {
      for (const Name widget : More()) WidgetAdd(widget);
      for (const Name widget : {InterfaceWidget_Pause,        InterfaceWidget_BtnMenu,
                                InterfaceWidget_BtnGuide,     InterfaceWidget_BtnHint,
                                InterfaceWidget_BtnSkip,      InterfaceWidget_BtnInfo,
                                InterfaceWidget_BtnReset,     InterfaceWidget_Inventory,
                                InterfaceWidget_TaskPanel,    InterfaceWidget_Effects,
                                InterfaceWidget_BtnMap,       InterfaceWidget_DialogHo,
                                InterfaceWidget_BtnLock,      InterfaceWidget_Lock,
                                InterfaceWidget_FrameSubroom, InterfaceWidget_ItemPanel,
                                InterfaceWidget_Deploy_Inv,   InterfaceWidget_Dialog_Hint,
                                InterfaceWidget_Button_Task,  InterfaceWidget_Dialog_Task,
                                InterfaceWidget_MiniHO,       InterfaceWidget_PanelNotification})
        WidgetAdd(widget);
      common::game().room_names = {"rm_bench", "ho_shelf"};
      common::game().progress_names_room = {
          {"win_shelf"}, {"win_story"}, {"win_purse"}, {"get_screw"}};
      common::LevelLoad("level1", "std", "rm_bench");
      common::game().exit_rooms["ho_shelf"] = "rm_bench";
    };
  }
};

// Makes a new module at each call, so ops set on one instance don't reach the next.
template <class T>
std::unique_ptr<modules::Module> Make() {
  return std::make_unique<T>();
}

// Assets and strict are set whatever the caller chose; the other settings pass through.
Setup WithWorkshop(Setup setup) {
  setup.assets = {"tests/workshop", "assets"};
  setup.strict = true;
  return setup;
}

// Takes the object's position for its middle, so the area to press has to cover that point.
Point Middle(const std::string& object) { return scene::Position(object); }

}  // namespace

Workshop::Workshop(const Setup& setup, const std::vector<Name>& more) : game(WithWorkshop(setup)) {
  // Has to come before LevelSwitch, as Chapter reads the list when it starts.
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
  // The handler holds this listener's address, so the listener must stay in place as long as such
  // messages are sent. Records are kept in the order of sending.
  bus::Subscribe(message, [this](const Value& record) { heard.push_back(record); });
}
