// Scenes and puzzles of the story, played once more from the extras.
#include "assets/offer.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/around.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "assets/story/script.h"

namespace story {
namespace level1 {
extern const HiddenScene ho_background, ho_mcgraydesk, ho_ordersecret;
extern const MiniGame mg_breakingsecurity, mg_story, mg_waterfall;
}  // namespace level1
namespace level2 {
extern const HiddenScene ho_inchest, ho_intotem, ho_intreehouse;
extern const MiniGame mg_searchlights, mg_shootingdoor, mg_vikingkeeper;
}  // namespace level2
namespace level3 {
extern const HiddenScene ho_darkannabelongings, ho_onmonument, ho_thefalloftitan;
extern const MiniGame mg_defusingbomb, mg_fighttheknight, mg_gettingout;
}  // namespace level3
namespace levelext {
extern const HiddenScene ho_abovegreenhouseext, ho_constellationsext, ho_writingsext,
    ho_ancientrecordsext;
extern const MiniGame mg_againstjamesext, mg_battlingmorpheusext, mg_paintingext, mg_planetsext;
}  // namespace levelext

namespace {

struct Replay {
  std::string chapter;
  std::variant<const HiddenScene*, const MiniGame*> played;
};

// In the order of the story.
const std::vector<Replay>& Replays() {
  static const std::vector<Replay> replays = {
      {"level1", &level1::mg_breakingsecurity},
      {"level1", &level1::mg_story},
      {"level1", &level1::mg_waterfall},
      {"level1", &level1::ho_background},
      {"level1", &level1::ho_mcgraydesk},
      {"level1", &level1::ho_ordersecret},
      {"level2", &level2::mg_searchlights},
      {"level2", &level2::mg_shootingdoor},
      {"level2", &level2::mg_vikingkeeper},
      {"level2", &level2::ho_inchest},
      {"level2", &level2::ho_intotem},
      {"level2", &level2::ho_intreehouse},
      {"level3", &level3::mg_defusingbomb},
      {"level3", &level3::mg_fighttheknight},
      {"level3", &level3::mg_gettingout},
      {"level3", &level3::ho_darkannabelongings},
      {"level3", &level3::ho_onmonument},
      {"level3", &level3::ho_thefalloftitan},
      {"levelext", &levelext::mg_againstjamesext},
      {"levelext", &levelext::mg_battlingmorpheusext},
      {"levelext", &levelext::mg_paintingext},
      {"levelext", &levelext::mg_planetsext},
      {"levelext", &levelext::ho_abovegreenhouseext},
      {"levelext", &levelext::ho_constellationsext},
      {"levelext", &levelext::ho_writingsext},
      {"levelext", &levelext::ho_ancientrecordsext},
  };
  return replays;
}

constexpr char kLevel[] = "levelscr";

void AddWidgets() {
  using namespace interface;
  WidgetsAdd(Around::Replay);
  // Nothing can be skipped here, and there is nothing to carry.
  for (const Name widget : {InterfaceWidget_BtnSkip, InterfaceWidget_Inventory}) {
    WidgetSetVisible(widget, false, false);
    WidgetSetInput(widget, false);
  }
}

class ReplayLevel : public modules::Module {
 public:
  ReplayLevel() {
    ops["Start"] = Start;
    ops["ExitMG"] = [] { common::LevelSwitch("menu", "extra"); };
  }

 private:
  static void Start(const std::string& key_number) {
    AddWidgets();
    common::Chapter& game = common::game();
    const auto add = [&](const std::string& kind, const std::string& word, const Names& events) {
      game.room_names.push_back(kind + word + "_scr");
      for (const std::string& event : events)
        game.progress_names_room.push_back({event + word + "_scr"});
    };
    for (const Replay& replay : Replays())
      if (const auto* const scene = std::get_if<const HiddenScene*>(&replay.played))
        add("ho_", (*scene)->word, {"opn_", "win_"});
      else
        add("mg_", std::get<const MiniGame*>(replay.played)->word, {"win_"});

    // Called when all places are there and the player is in none.
    modules::Define(std::string(kLevel) + "_inv").ops["Load"] = [] {
      CheckNames({.level = kLevel});
    };
    common::LevelLoad(kLevel, "scr", game.room_names.front(), key_number);
    common::PlayMusEnv();  // in place of what a scene of the story has
  }
};

}  // namespace
}  // namespace story

void OfferReplays() {
  using namespace story;
  for (const Replay& replay : Replays())
    std::visit([&](const auto* played) { OfferAgain(*played, replay.chapter); }, replay.played);
  platform::modules::Offer("assets/levels/levelscr/mod_levelscr", kLevel,
                           [] { return std::make_unique<ReplayLevel>(); });
}
