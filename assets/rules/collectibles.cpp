#include "assets/rules/collectibles.h"

#include "assets/rules/achievements.h"
#include "assets/rules/events.h"
#include "assets/rules/found.h"
#include "assets/rules/hooks.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"

// What the game hides beside the story: collectibles and morphing objects, which keep turning into
// something that belongs there and back, and puzzle pieces in rooms and close-ups. What was taken
// is kept in the record of each set; the rooms hear of it again at every start of a level.
namespace common_impl {
namespace {

constexpr double kTurn = 0.8;
constexpr double kStay = 8;

// The things of a room that take each other's place.
struct Turning {
  std::string group, thing, picture, decoy;
};

Turning InRoom(const std::string& kind, const std::string& item) {
  const std::string word = common::GetObjectName(common::GetCurrentRoom());
  return {.group = "obj_" + word + "_" + kind,
          .thing = "obj_" + word + "_collect_" + item,
          .picture = "spr_" + word + "_collect_" + item,
          .decoy = "obj_" + word + "_replace_" + item};
}
Turning CollectItem() { return InRoom("collect", "item"); }
Turning MorphItem() { return InRoom("morph", "morph_item"); }

// Goes on until the group is gone. Each turn looks the room up again: in a room without such a
// thing it ends.
void Turn(Turning (*here)()) {
  const Turning now = here();
  if (!scene::Exists(now.group)) return;
  const double wait = CurrentGame().Random(0, 2) + kTurn;
  scene::Set(now.thing, {.input = true, .alpha = 1});
  scene::Set(now.decoy, {.alpha = 0});
  const auto fade = [&](const std::string& object, double first, const Fn& end = {}) {
    anim::Run(object, anim::Alpha,
              {{0, 0, first},
               {wait, 0, 1 - first},
               {wait + kStay, 0, 1 - first},
               {wait + kStay + kTurn, 3, first},
               {wait + kStay + kTurn + kStay, 3, first}},
              end);
  };
  fade(now.thing, 1, [here] { Turn(here); });
  fade(now.decoy, 0);
}

void Take(const Turning& thing, const Fn& gone) {
  anim::Stop(thing.thing, anim::Alpha);
  anim::Stop(thing.decoy, anim::Alpha);
  scene::Set(thing.picture, {.input = false});
  scene::Set(thing.thing, {.input = false, .alpha = 1});
  scene::Set(thing.decoy, {.alpha = 0});
  PlayEffectHO(thing.picture, gone);
}

// ---- Records

struct Set {
  const char* event;  // and a number
  int count;
  Value& (*record)();
};
const Set kItems = {"get_collect_item_", kCollectibles,
                    []() -> Value& { return profiles::profile_global()["collectibles"]["item"]; }};
const Set kPieces = {"get_collect2_item_", 20,
                     []() -> Value& { return profiles::profile_global()["collectibles2"]; }};
const Set kMorphs = {"get_collect_morph_item_", 30,
                     []() -> Value& { return profiles::profile_global()["morph"]["event"]; }};

std::string EventOf(const Set& set, int number) { return set.event + std::to_string(number); }

bool IsTaken(const Set& set, const std::string& event) {
  return set.record()[event]["done"] == true;
}

void Init(const Set& set, const Value& untouched) {
  for (int number = 1; number <= set.count; ++number) {
    Value& entry = set.record()[EventOf(set, number)];
    if (entry.is_null()) entry = untouched;
  }
}

int CountTaken(const Set& set) {
  int taken = 0;
  for (int number = 1; number <= set.count; ++number) taken += IsTaken(set, EventOf(set, number));
  return taken;
}

void FireTaken(const Set& set) {
  for (int number = 1; number <= set.count; ++number)
    if (IsTaken(set, EventOf(set, number))) common::CallEventHandler(EventOf(set, number));
}

// The counter shows by itself, or in the tab of all counters while that is open.
void ShowCounter(const char* button, int taken) {
  const interface::CollectiblesTab tab = interface::BtnAllCollectiblesGetState();
  if (!tab.open && tab.show) interface::BtnAllCollectiblesHide();
  interface::CounterShow(button, taken, tab.open);
}

// ---- Counters of puzzle pieces show one after the other

constexpr const char* kPieceTimer = "tmr_int_collectibles2_give";
struct Waiting {
  int counters = 0;
};

void ShowNextPiece() {
  int& waiting = modules::State<Waiting>().counters;
  if (waiting == 0) return;
  --waiting;
  ShowCounter("int_button_collectibles2", Collectibles2GetDoneItems());
  common::RunLater(kPieceTimer, 4.8, ShowNextPiece);
}

}  // namespace

void CollectiblesInit() { Init(kItems, {{"done", false}, {"show", false}}); }
void CollectItemMorphing() { Turn(CollectItem); }
void CollectiblesLoad() { FireTaken(kItems); }
int CollectiblesGetDoneItems() { return CountTaken(kItems); }

void GetCollectItem(int number) {
  const std::string event = EventOf(kItems, number);
  common::PlayAudio("sfx", "aud_clk_morphing");
  TutorialFollowUp("tutorial_page_20", "tutorial_page_19");
  kItems.record()[event]["done"] = true;
  Take(CollectItem(), [event] {
    SetEventDone(event);
    common::CallEventHandler(event);
  });
  ShowCounter("int_button_collectibles", CollectiblesGetDoneItems());
}

void Collectibles2Init() { Init(kPieces, {{"done", false}, {"show", false}}); }
bool IsGetCollect2(const std::string& event) { return IsTaken(kPieces, event); }
void Collectibles2Load() { FireTaken(kPieces); }
int Collectibles2GetDoneItems() { return CountTaken(kPieces); }

void GetCollect2Done(const std::string& event) {
  TutorialFollowUp("tutorial_page_23", "tutorial_page_22");
  common::PlayAudio("sfx", "aud_clk_morphing");
  kPieces.record()[event]["done"] = true;
  ++modules::State<Waiting>().counters;
  if (!timer::Running(kPieceTimer)) ShowNextPiece();
}

void MorphInit() { Init(kMorphs, {{"done", false}}); }
void MorphItemMorphing() { Turn(MorphItem); }
void MorphLoad() { FireTaken(kMorphs); }
int MorphGetDoneItems() { return CountTaken(kMorphs); }

void GetMorphItem(const std::string& event) {
  TutorialFollowUp("tutorial_page_26", "tutorial_page_25");
  CountGetMorphCollect();
  SetEventDone(event);
  kMorphs.record()[event]["done"] = true;
  Take(MorphItem(), [event] { common::CallEventHandler(event); });
  common::PlayAudio("sfx", "aud_clk_morphing");
  ShowCounter("int_button_morph", MorphGetDoneItems());
}

}  // namespace common_impl
