// The secret room: a bonus game of four rooms and a stopwatch. Its rules are common_impl's.
#include "assets/levels/common/chapter.h"
#include "assets/levels/common/rules/secret_room.h"
#include "assets/levels/common/rules/tutorial.h"
#include "assets/offer.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace {

using namespace platform;

const std::string kPages = "_secret";  // how the names of its tutorial pages end
const std::vector<story::Page> kTutorial = {
    {.number = 1, .at = {512, 200}, .noskip = true},
    {.number = 2, .at = {650, 200}, .arrows = {{{350, 200}, 1.47}}},
    {.number = 3, .at = {450, 450}, .arrows = {{{220, 600}, 2.1}}},
    {.number = 4, .at = {512, 384}, .arrows = {{{350, 600}, 2.9}, {{650, 600}, -2.9}}},
    {.number = 5, .at = {650, 200}, .arrows = {{{350, 200}, 1.47}}},
    {.number = 6, .at = {512, 384}, .arrows = {{{512, 600}, 3.14}}}};

struct Place {
  std::string room;
  std::string ambience;
};
const std::vector<Place> kPlaces = {
    {"rm_vodezuzmansion_secret", "level2/env/aud_mcgraymansion_lvl2_env"},
    {"rm_mcgraycemetery_lvl2_secret", "level2/env/aud_mcgraycemetery_lvl2_env"},
    {"rm_mcgraystudy_secret", "level2/env/aud_mcgraystudy_lvl2_env"},
    {"rm_mcgraytombchest_secret", "level2/env/aud_mcgraytombchest_env"}};

void AddWidgets() {
  using namespace interface;
  for (const Name widget :
       {InterfaceWidget_Pause, InterfaceWidget_BtnMenu, InterfaceWidget_BtnHint,
        InterfaceWidget_BtnSkip, InterfaceWidget_BtnLock, InterfaceWidget_Lock,
        InterfaceWidget_BlackBarText, InterfaceWidget_Dialog, InterfaceWidget_Window,
        InterfaceWidget_Tutorial, InterfaceWidget_Dialog_Hint, InterfaceWidget_TaskpanelSecret,
        InterfaceWidget_MorphSecret, InterfaceWidget_TimerSecret, InterfaceWidget_DialogSecret,
        InterfaceWidget_achievements})
    WidgetAdd(widget);
}

class SecretRoom : public modules::Module {
 public:
  SecretRoom() { ops["Start"] = Start; }

 private:
  static void Start(const std::string& key_number) {
    AddWidgets();
    common::Chapter& game = common::game();
    for (const Place& place : kPlaces) {
      game.room_names.push_back(place.room);
      game.progress_names_room.push_back({"opn_" + common::GetObjectName(place.room)});
    }
    for (const char* kind :
         {"boat", "richardskull", "vikingsymbol", "coatofarms", "timesymb", "tree"})
      game.progress_names_room.push_back({"get_" + std::string(kind) + "_secret"});
    common::LevelLoad("secretroom", "secret", kPlaces[0].room, key_number,
                      {"rm_credits", "rm_collectibles2", "rm_collectibles", "rm_achievements"});

    common_impl::MorphingSecretLoad();
    Value& records = profiles::profile_global()["progress"]["secret"];
    if (!records.contains("see_tutorial_secret"))
      records["see_tutorial_secret"] = story::NewTutorial(kTutorial, kPages);
    common::PlayMusEnv();
    modules::Call("int_timer_secret", "SetTimer");
    modules::Call("int_taskpanel_secret", "UpdateAchievpanel");
    profiles::profile_global()["secret"]["game"] = false;
  }
};

class HauntedRoom : public modules::Module {
 public:
  explicit HauntedRoom(const Place& place) {
    ops["Init"] = [room = place.room] { common_impl::SecretroomhAddObj(room); };
    ops["PreOpen"] = [ambience = place.ambience] { common::EnvPlay({ambience}, 2.5); };
    ops["Open"] = [] {
      if (!common_impl::TutorialShow("tutorial_page_1" + kPages)) common_impl::StartMorhpTask();
    };
  }
};

}  // namespace

void OfferSecretRoom() {
  const std::string folder = "assets/levels/secretroom/";
  modules::Offer(folder + "mod_secretroom", "secretroom",
                 [] { return std::make_unique<SecretRoom>(); });
  for (const Place& place : kPlaces)
    modules::Offer(folder + place.room + "/mod_" + common::GetObjectName(place.room), place.room,
                   [&place] { return std::make_unique<HauntedRoom>(place); });
}
