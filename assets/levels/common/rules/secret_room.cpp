#include "assets/levels/common/rules/secret_room.h"

#include "assets/levels/common/rules/achievements.h"
#include "assets/levels/common/rules/events.h"
#include "assets/levels/common/rules/found.h"
#include "assets/levels/common/rules/hints.h"
#include "assets/levels/common/rules/tutorial.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"

// The secret room: in each of six stages the player finds all copies of one thing in four rooms,
// the last time a single one. A copy shows for a moment, then hides behind its twin again. The
// widgets of the game keep the clock and show how far it has come.
namespace common_impl {
namespace {

struct Kind {
  std::string name;
  int in_each_room;
};
const std::vector<Kind> kKinds = {{"boat", 1},       {"richardskull", 2}, {"vikingsymbol", 3},
                                  {"coatofarms", 4}, {"timesymb", 5},     {"tree", 2}};
const std::string kLastKind = "tree";

const Names kRooms = {"rm_vodezuzmansion_secret", "rm_mcgraycemetery_lvl2_secret",
                      "rm_mcgraystudy_secret", "rm_mcgraytombchest_secret"};
const Names kAchievements = {"win_secret", "less_12minutes", "less_6minutes", "no_hint"};

struct Copy {
  std::string room, kind;
  int number;

  std::string Name(const std::string& prefix) const {
    const std::string word = common::GetObjectName(room);
    return prefix + "_" + word + "_" + kind + "_" + std::to_string(number);
  }
  std::string Picture() const { return Name("spr"); }
  std::string Twin() const { return Picture() + "_morph"; }
};

Value& Record() { return profiles::profile_global()["secret"]; }

std::string CurrentKind() { return Record().value("curren_task", ""); }

std::string Event(const std::string& kind) { return "get_" + kind + "_secret"; }

Value& Found(const Copy& copy) {
  return Record()["location"][copy.room][copy.kind][copy.number - 1];
}

std::vector<Copy> Copies(const std::string& kind, bool found) {
  const auto entry = std::find_if(kKinds.begin(), kKinds.end(),
                                  [&](const Kind& each) { return each.name == kind; });
  std::vector<Copy> copies;
  if (entry == kKinds.end()) return copies;
  for (const std::string& room : kRooms) {
    for (int number = 1; number <= entry->in_each_room; ++number) {
      const Copy copy = {room, kind, number};
      if ((Found(copy) == true) == found) copies.push_back(copy);
    }
  }
  return copies;
}

// The places of the last stage stay as they are, found or not.
void TakeAway(const Copy& copy) {
  if (copy.kind == kLastKind) return;
  for (const std::string& object : {copy.Name("obj"), copy.Picture(), copy.Twin()}) {
    scene::Delete(object);
  }
}

// A hint shows a copy in this room, if there is one.
void MakeSecretHint(const std::string& kind) {
  const std::vector<Copy> left = Copies(kind, false);
  if (left.empty()) return;
  const auto here = std::find_if(left.begin(), left.end(),
                                 [](const Copy& copy) { return copy.room == room::GetCurrent(); });
  const Copy& target = here == left.end() ? left.front() : *here;
  hint()[Event(kind)] = {
      .type = HintType::GetSecret, .room = target.room, .get_obj = target.Picture()};
}

void ShowProgress(const std::string& kind) {
  modules::Call("int_morph_secret", "UpdateTaskIcon", kind);
  modules::Call("int_morph_secret", "SetTaskCount", kind);
}

// Only while it is shown can a copy be pressed.
void Flicker(const Copy& copy) {
  if (!scene::Exists(copy.Picture())) return;
  constexpr double kFade = 0.5;
  const auto moment = [] { return CurrentGame().Random(15, 30) / 10.0; };
  const auto move = [copy](const anim::Keys& keys, const Fn& end) {
    anim::Keys twin = keys;
    for (anim::Key& key : twin) key.a = 1 - key.a;
    anim::Run(copy.Picture(), anim::Alpha, keys);
    anim::Run(copy.Twin(), anim::Alpha, twin, end);
  };
  const double hidden = moment();
  scene::Set(copy.Picture(), {.input = false});
  move({{0, 0, 0}, {hidden, 0, 0}, {hidden + kFade, 0, 1}}, [=] {
    scene::Set(copy.Picture(), {.input = true});
    move({{0, 0, 1}, {moment(), 0, 1}}, [=] {
      scene::Set(copy.Picture(), {.input = false});
      move({{0, 0, 1}, {kFade, 0, 0}}, [=] { Flicker(copy); });
    });
  });
}

std::string Clock(double time) {
  const int seconds = static_cast<int>(time);
  std::string text;
  for (const int part : {seconds / 3600, seconds / 60 % 60, seconds % 60}) {
    text += (text.empty() ? "" : ":") + std::string(part < 10 ? "0" : "") + std::to_string(part);
  }
  return text;
}

void WinSecretRoom() {
  Value& record = Record();
  for (const std::string& id : kAchievements) {
    if (record["achiev"][id] != true) record["achiev"][id] = record["achiev_temp"][id];
  }
  const double time = record.value("curr_time", 0.0);
  const double best = record.value("best_time", 0.0);
  if (best == 0 || time < best) record["best_time"] = time;
  modules::Call("int_timer_secret", "PauseTimer");
  modules::Call("int_morph_secret", "Hide");
  CheckGiveCustomAchiev("getsecretroom");
  common::progress_common()["gamewin"] = true;
  common::progress_common()["gamestart"] = false;
  common::DialogWindowShow("common", "winsecrteroom");
  scene::Set("txt_dialog_common",
             {.param0 = Clock(time), .param1 = Clock(record.value("best_time", 0.0))});
}

void EndFind(const Copy& copy) {
  Found(copy) = true;
  TakeAway(copy);
  ShowProgress(copy.kind);
  const bool stage_done = Copies(copy.kind, false).empty();
  if (stage_done) SetEventDone(Event(copy.kind));
  modules::Call("int_taskpanel_secret", "UpdateProgressPanel");
  if (!stage_done) return MakeSecretHint(copy.kind);
  copy.kind == kLastKind ? WinSecretRoom() : ChangeStage();
}

void GetSecretMorph(const Copy& copy) {
  TutorialShow("tutorial_page_5_secret");
  anim::Stop(copy.Picture(), anim::Alpha);
  anim::Stop(copy.Twin(), anim::Alpha);
  PlayEffectHO(copy.Picture(), [copy] { EndFind(copy); });
}

// One of the eight trees, by luck: the others count as found.
void StartLastStage() {
  const std::vector<Copy> trees = Copies(kLastKind, false);
  const int chosen = CurrentGame().Random(0, static_cast<int>(trees.size()) - 1);
  for (const Copy& tree : trees) Found(tree) = &tree != &trees[chosen];
}

}  // namespace

void SecretroomInit() {
  if (profiles::profile_global().contains("secret")) return;
  Value& record = Record();
  record = {{"game", false}, {"best_time", 0}};
  for (const std::string& id : kAchievements) record["achiev"][id] = false;
  ResetSecretroom();
}

void ResetSecretroom() {
  Value& record = Record();
  record["curr_time"] = 0;
  record["curren_task"] = "";
  for (const std::string& id : kAchievements) record["achiev_temp"][id] = true;
  for (const std::string& room : kRooms) {
    for (const Kind& kind : kKinds) {
      record["location"][room][kind.name] = std::vector<bool>(kind.in_each_room);
    }
  }
}

void SecretroomhAddObj(const std::string& room) {
  for (const Kind& kind : kKinds) {
    for (int number = 1; number <= kind.in_each_room; ++number) {
      const Copy copy = {room, kind.name, number};
      scene::Set(copy.Picture(), {.input = false,
                                  .alpha = 0,
                                  .press = [copy] { GetSecretMorph(copy); },
                                  .enter = [] { input::Cursor(CURSOR_GET); },
                                  .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
    }
  }
}

// The first stage that is not done becomes the current one; what was found so far is gone.
void MorphingSecretLoad() {
  for (const Kind& kind : kKinds) {
    for (const Copy& copy : Copies(kind.name, true)) TakeAway(copy);
    if (IsEventDone(Event(kind.name))) continue;
    Record()["curren_task"] = kind.name;
    break;
  }
  const bool last = CurrentKind() == kLastKind;
  if (last && Copies(kLastKind, true).empty()) StartLastStage();
  scene::Set("txt_int_morph_secret_counter", {.alpha = last ? 0 : 1});
}

// Whenever a room is entered. A new stage begins with its dialog, whose end leads back here.
void StartMorhpTask() {
  const std::string kind = CurrentKind();
  if (!IsEventStart(Event(kind))) {
    modules::Call("int_dialog_secret", "ShowAnim", kind);
    return;
  }
  MakeSecretHint(kind);
  ShowProgress(kind);
  for (const Copy& copy : Copies(kind, false)) {
    if (copy.room == room::GetCurrent()) Flicker(copy);
  }
  if (Record().value("game", false)) return;
  Record()["game"] = true;
  modules::Call("int_timer_secret", "StartTimer");
  modules::Call("int_morph_secret", "Show");
  modules::Call("int_taskpanel_secret", "UpdateProgressPanel");
}

void ChangeStage() {
  if (!IsEventDone("see_tutorial_secret") && TutorialShow("tutorial_page_6_secret")) return;
  MorphingSecretLoad();
  StartMorhpTask();
}

}  // namespace common_impl
