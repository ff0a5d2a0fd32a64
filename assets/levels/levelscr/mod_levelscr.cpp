// Scenes and puzzles of the story, played once more from the extras.
#include "assets/levels/common/script.h"
#include "assets/offer.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"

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
MiniGame With(MiniGame game, const std::string& ambience) {
  game.ambience = {ambience};
  return game;
}

// It is over as soon as all are free, and nobody says a word.
MiniGame Escape() {
  MiniGame again = level3::mg_gettingout;
  auto& puzzle = std::get<Puzzle>(again.here.front());
  puzzle.sound.clear();
  puzzle.win.pop_back();
  const auto speaks = [](const Mention& one) {
    return one.kind == Mention::Remark || one.name.ends_with("_portret");
  };
  for (Shot& shot : puzzle.win)
    std::erase_if(shot.before,
                  [&](const Step& step) { return std::ranges::any_of(step.mentions, speaks); });
  return again;
}

// A hint shows the last two roses together.
HiddenScene Ledge() {
  HiddenScene again = levelext::ho_abovegreenhouseext;
  const std::string rose = "spr_abovegreenhouseext_rose_";
  for (Find& find : std::get<ListSearch>(again.here.front()).list)
    if (find.task == "rose") find.hint = {{rose + "1"}, {rose + "2", rose + "3"}};
  return again;
}

// In the order of the story. What differs from its chapter is a changed copy, made at the first
// question: constants of other files are not ready before.
const std::vector<Replay>& Replays() {
  static const MiniGame escape = Escape();
  static const MiniGame duel =
      With(levelext::mg_againstjamesext, "levelext/env/aud_againstjamesext_env");
  static const MiniGame planets =
      With(levelext::mg_planetsext, "levelext/env/aud_planetsext_scr_env");
  static const HiddenScene ledge = Ledge();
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
      {"level3", &escape},
      {"level3", &level3::ho_darkannabelongings},
      {"level3", &level3::ho_onmonument},
      {"level3", &level3::ho_thefalloftitan},
      {"levelext", &duel},
      {"levelext", &levelext::mg_battlingmorpheusext},
      {"levelext", &levelext::mg_paintingext},
      {"levelext", &planets},
      {"levelext", &ledge},
      {"levelext", &levelext::ho_constellationsext},
      {"levelext", &levelext::ho_writingsext},
      {"levelext", &levelext::ho_ancientrecordsext},
  };
  return replays;
}

constexpr char kLevel[] = "levelscr";

void AddWidgets() {
  using namespace interface;
  for (const Name widget : {InterfaceWidget_Pause,
                            InterfaceWidget_BtnMenu,
                            InterfaceWidget_BtnHint,
                            InterfaceWidget_BtnSkip,
                            InterfaceWidget_BtnInfo,
                            InterfaceWidget_BtnReset,
                            InterfaceWidget_Inventory,
                            InterfaceWidget_TaskPanel,
                            InterfaceWidget_Effects,
                            InterfaceWidget_DialogHo,
                            InterfaceWidget_Lock,
                            InterfaceWidget_FrameSubroom,
                            InterfaceWidget_ItemPanel,
                            InterfaceWidget_Popup,
                            InterfaceWidget_BlackBarText,
                            InterfaceWidget_Dialog,
                            InterfaceWidget_DialogVideo,
                            InterfaceWidget_DialogStory,
                            InterfaceWidget_DialogCharacter,
                            InterfaceWidget_Tutorial,
                            InterfaceWidget_Window,
                            InterfaceWidget_PanelNotification,
                            InterfaceWidget_Deploy_Inv,
                            InterfaceWidget_collectibles2,
                            InterfaceWidget_collectibles,
                            InterfaceWidget_achievements})
    WidgetAdd(widget);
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
    common::PlayMusEnv();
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
