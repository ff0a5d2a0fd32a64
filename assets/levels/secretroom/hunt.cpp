#include "assets/levels/secretroom/hunt.h"

#include "assets/rules/achievements.h"
#include "assets/rules/events.h"
#include "assets/rules/found.h"
#include "assets/rules/hints.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/secret_room.h"

// A copy shows for a moment, then hides behind its twin again. In the last stage there is a single
// one. The widgets keep the clock and show how far the player has come.
namespace secret {
namespace {

const std::string kLastKind = "tree";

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

std::string CurrentKind() { return Record().value("curren_task", ""); }

Value& Found(const Copy& copy) {
  return Record()["location"][copy.room][copy.kind][copy.number - 1];
}

std::vector<Copy> Copies(const std::string& kind, bool found) {
  const auto entry = std::ranges::find(kKinds, kind, &Kind::name);
  std::vector<Copy> copies;
  if (entry == std::end(kKinds)) return copies;
  for (const Room& room : kRooms) {
    for (int number = 1; number <= entry->in_each_room; ++number) {
      const Copy copy = {room.name, kind, number};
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
  common_impl::hint()[Event(kind)] = {
      .type = common_impl::HintType::GetSecret, .room = target.room, .get_obj = target.Picture()};
}

void ShowProgress(const std::string& kind) {
  interface::UpdateTaskIcon(kind);
  interface::SetTaskCount(kind);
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

std::string Written(double time) {
  const Clock clock = ReadClock(time);
  std::string text;
  for (const int part : {clock.hours, clock.minutes, clock.seconds}) {
    text += (text.empty() ? "" : ":") + std::string(part < 10 ? "0" : "") + std::to_string(part);
  }
  return text;
}

void WinSecretRoom() {
  Value& record = Record();
  for (const char* badge : kBadges) {
    if (record["achiev"][badge] != true) record["achiev"][badge] = record["achiev_temp"][badge];
  }
  const double time = record.value("curr_time", 0.0);
  const double best = record.value("best_time", 0.0);
  if (best == 0 || time < best) record["best_time"] = time;
  interface::PauseTimer();
  interface::MorphSecretHide();
  common_impl::CheckGiveCustomAchiev("getsecretroom");
  common::progress_common()["gamewin"] = true;
  common::progress_common()["gamestart"] = false;
  profiles::Save();  // no room is entered before the player has answered
  common::DialogWindowShow("common", "winsecrteroom");
  scene::Set("txt_dialog_common",
             {.param0 = Written(time), .param1 = Written(record.value("best_time", 0.0))});
}

void EndFind(const Copy& copy) {
  Found(copy) = true;
  TakeAway(copy);
  ShowProgress(copy.kind);
  const bool stage_done = Copies(copy.kind, false).empty();
  if (stage_done) common_impl::SetEventDone(Event(copy.kind));
  interface::UpdateProgressPanel();
  if (!stage_done) return MakeSecretHint(copy.kind);
  copy.kind == kLastKind ? WinSecretRoom() : ChangeStage();
}

void GetSecretMorph(const Copy& copy) {
  common_impl::TutorialShow(TutorialPage(5));
  anim::Stop(copy.Picture(), anim::Alpha);
  anim::Stop(copy.Twin(), anim::Alpha);
  common_impl::PlayEffectHO(copy.Picture(), [copy] { EndFind(copy); });
}

// One of the eight trees, by luck: the others count as found.
void StartLastStage() {
  const std::vector<Copy> trees = Copies(kLastKind, false);
  const int chosen = CurrentGame().Random(0, static_cast<int>(trees.size()) - 1);
  for (const Copy& tree : trees) Found(tree) = &tree != &trees[chosen];
}

}  // namespace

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
    if (common_impl::IsEventDone(Event(kind.name))) continue;
    Record()["curren_task"] = kind.name;
    break;
  }
  const bool last = CurrentKind() == kLastKind;
  if (last && Copies(kLastKind, true).empty()) StartLastStage();
  scene::Set("txt_int_morph_secret_counter", {.alpha = last ? 0 : 1});
}

// Whenever a room is entered. A new stage begins with its dialog, whose end leads back here.
void StartMorhpTask() {
  if (room::IsSwitching()) return;  // the next room asks for it, too
  const std::string kind = CurrentKind();
  if (!common_impl::IsEventStart(Event(kind))) {
    interface::DialogSecretShow(kind);
    return;
  }
  MakeSecretHint(kind);
  ShowProgress(kind);
  for (const Copy& copy : Copies(kind, false)) {
    if (copy.room == room::GetCurrent()) Flicker(copy);
  }
  if (Record().value("game", false)) return;
  Record()["game"] = true;
  interface::StartTimer();
  interface::MorphSecretShow();
  interface::UpdateProgressPanel();
}

void ChangeStage() {
  if (!common_impl::IsEventDone("see_tutorial_secret") &&
      common_impl::TutorialShow(TutorialPage(6)))
    return;
  MorphingSecretLoad();
  StartMorhpTask();
}

// The answer to a page of the tutorial. Pages 1 to 4 lead to one another and then to the hunt, 5
// interrupts it, 6 ends a stage.
void TutorialGoesOn(const std::string& page, bool explain) {
  const auto is = [&](int number) { return page == TutorialPage(number); };
  if (is(5)) {
    interface::StartTimer();
    return;
  }
  if (is(6)) return ChangeStage();
  if (explain && is(1)) interface::MorphSecretShow();
  for (int number = 1; explain && number < 4; ++number) {
    if (is(number) && common_impl::TutorialShow(TutorialPage(number + 1))) return;
  }
  StartMorhpTask();
}

}  // namespace secret
