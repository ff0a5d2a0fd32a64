#include "tests/house.h"

#include "assets/offer.h"
#include "assets/rules/events.h"
#include "assets/shared/core.h"
#include "assets/shared/interface/interface.h"
#include "platform/play/conditions.h"
#include "platform/scene_tree.h"

namespace house {
namespace {

void TellJournal(const std::string& place, modules::Module& module) {
  for (const char* hook : {"PreOpen", "Open", "PreClose", "Close"}) {
    module.ops[hook] = [entry = place + "." + hook] { Journal().push_back(entry); };
  }
}

void Happens(const std::string& event) {
  common_impl::SetEventDone(event);
  common::CallEventHandler(event);
}

struct Hall : modules::Module {
  Hall() {
    TellJournal("rm_hall", *this);
    ops["Init"] = [] {
      for (const char* zone : {"zz_chest", "zz_drawer"}) {
        subroom::Define(zone);
        TellJournal(zone, *modules::Find(zone));
        room::Define(zone);
      }
      scene::Set("spr_hall_key", {.press = [] { Happens("get_key"); }});
      scene::Set("obj_chest_clk_lid", {.press = [] { Happens("clk_lid"); }});
      common::AddSubscriber(
          "get_key", [] { scene::Delete("spr_hall_key"); }, "rm_hall");
      common::AddSubscriber(
          "clk_lid", [] { scene::Delete("spr_chest_lid"); }, "rm_hall");
    };
  }
};

struct Garden : modules::Module {
  Garden() {
    TellJournal("rm_garden", *this);
    ops["Init"] = [] {
      common::AddSubscriber(
          "get_key", [] { scene::Delete("spr_garden_gate"); }, "rm_garden");
    };
  }
};

struct Chapter : modules::Module {
  Chapter() {
    ops["Start"] = [](const std::string& key_number) {
      using namespace interface;
      WidgetAdd(InterfaceWidget_Window);
      WidgetAdd(InterfaceWidget_FrameSubroom);
      WidgetAdd(InterfaceWidget_BtnMenu);
      WidgetAdd(InterfaceWidget_Lock, 1501);
      common::game().room_names = {"rm_hall", "rm_garden"};
      common::game().progress_names_room = {{"get_key"}, {"clk_lid"}};
      common::LevelLoad("level1", "std", "rm_hall", key_number, {"rm_credits"});
    };
  }
};

template <class T>
std::unique_ptr<modules::Module> Make() {
  return std::make_unique<T>();
}

}  // namespace

Names& Journal() {
  static Names journal;
  return journal;
}

Setup WithHouse(Setup setup) {
  setup.assets.insert(setup.assets.begin(), "tests/house");
  setup.strict = true;
  return setup;
}

void Offer() {
  OfferGame();
  modules::Offer("assets/levels/level1/mod_level1", "level1", Make<Chapter>);
  modules::Offer("assets/levels/level1/rm_hall/mod_hall", "rm_hall", Make<Hall>);
  modules::Offer("assets/levels/level1/rm_garden/mod_garden", "rm_garden", Make<Garden>);
}

Visit::Visit(const Setup& setup) : game(WithHouse(setup)) {
  Offer();
  game.Start();
  if (profiles::List().empty()) {
    profiles::Add("Anna");
    common::ProfileSetNew("Anna");
  }
  common::LevelSwitch("level1");
  Settle(game);
  Journal().clear();
}

Visit::~Visit() = default;

bool Open(const std::string& object) {
  const scene::Node* const found = scene::Find(object);
  return found && scene::OpenPoint(*found);
}

void Settle(Game& game) {
  constexpr double kLook = 0.1, kPatience = 20;
  double free = 0;  // for so long: between two places there is a moment
  for (double waited = 0; free < 3 * kLook && waited < kPatience; waited += kLook) {
    game.Advance(kLook);
    free = play::Holds({"free"}) ? free + kLook : 0;
  }
}

}  // namespace house
