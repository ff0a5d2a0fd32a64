// The secret room: a bonus game of four rooms and a stopwatch.
#include "assets/levels/secretroom/hunt.h"
#include "assets/offer.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/around.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/secret_room.h"
#include "assets/story/chapter.h"

namespace {

using namespace platform;

// Counter and clock keep to the edge of a wide picture, and their arrows go with them.
const story::Arrow kToTheCounter = {{393, 50}, 1.47, "obj_int_morph_secret_root"};
const std::vector<story::Page> kTutorial = {
    {.number = 1, .at = {512, 200}, .noskip = true},
    {.number = 2, .at = {650, 200}, .arrows = {kToTheCounter}},
    {.number = 3, .at = {450, 450}, .arrows = {{{154, -72}, 2.1, "int_timer_secret"}}},
    {.number = 4, .at = {512, 384}, .arrows = {{{350, 600}, 2.9}, {{650, 600}, -2.9}}},
    {.number = 5, .at = {650, 200}, .arrows = {kToTheCounter}},
    {.number = 6, .at = {512, 384}, .arrows = {{{512, 600}, 3.14}}}};

class SecretRoom : public modules::Module {
 public:
  SecretRoom() {
    ops["Start"] = Start;
    ops["StartMorhpTask"] = secret::StartMorhpTask;
    ops["TutorialGoesOn"] = secret::TutorialGoesOn;
  }

 private:
  static void Start(const std::string& key_number) {
    interface::WidgetsAdd(interface::Around::SecretRoom);
    common::Chapter& game = common::game();
    for (const secret::Room& room : secret::kRooms) {
      game.room_names.push_back(room.name);
      game.progress_names_room.push_back({"opn_" + common::GetObjectName(room.name)});
    }
    for (const secret::Kind& kind : secret::kKinds)
      game.progress_names_room.push_back({secret::Event(kind.name)});
    common::LevelLoad("secretroom", "secret", secret::kRooms[0].name, key_number,
                      {"rm_credits", "rm_collectibles2", "rm_collectibles", "rm_achievements"});

    secret::MorphingSecretLoad();
    Value& records = profiles::profile_global()["progress"]["secret"];
    if (!records.contains("see_tutorial_secret"))
      records["see_tutorial_secret"] = story::NewTutorial(kTutorial, secret::kPages);
    common::PlayMusEnv();
    interface::SetTimer();
    interface::UpdateAchievpanel();
    secret::Record()["game"] = false;
  }
};

class HauntedRoom : public modules::Module {
 public:
  explicit HauntedRoom(const secret::Room& room) {
    ops["Init"] = [&room] { secret::SecretroomhAddObj(room.name); };
    ops["PreOpen"] = [&room] { common::EnvPlay({room.ambience}, 2.5); };
    ops["Open"] = [] {
      if (!common_impl::TutorialShow(secret::TutorialPage(1))) secret::StartMorhpTask();
    };
  }
};

}  // namespace

void OfferSecretRoom() {
  const std::string folder = "assets/levels/secretroom/";
  modules::Offer(folder + "mod_secretroom", "secretroom",
                 [] { return std::make_unique<SecretRoom>(); });
  for (const secret::Room& room : secret::kRooms)
    modules::Offer(folder + room.name + "/mod_" + common::GetObjectName(room.name), room.name,
                   [&room] { return std::make_unique<HauntedRoom>(room); });
}
