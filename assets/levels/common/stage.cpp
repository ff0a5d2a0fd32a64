#include "assets/levels/common/stage.h"

#include "assets/levels/common/common_impl.h"
#include "assets/levels/common/script.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

namespace story {

bool IsDone(const std::string& event) {
  return event.starts_with("get_collect2_") ? common_impl::IsGetCollect2(event)
                                            : common_impl::IsEventDone(event);
}

void Start(const std::string& event) {
  const auto found = script().starts.find(event);
  if (found != script().starts.end()) Fn(found->second)();
}

void Refresh() {
  for (const Fn& part : std::vector<Fn>(script().refresh)) part();
}

// Only the place in front goes on by itself: the open view, else the top zone, else the room. A
// moment later, so that what just closed is out of the way.
void FollowUp() {
  constexpr const char* kTimer = "tmr_follow_up";
  if (!scene::Exists(kTimer)) scene::Create(scene::Timer, kTimer, "cmn_timers");
  timer::Run(kTimer, 0.001, [] {
    if (!script().playing.empty() || script().on_hold || subroom::IsAnim()) return;
    std::string front = interface::GetCurrentInv();
    if (front.empty()) front = common::GetCurrentSubRoom();
    if (front.empty() && !room::IsSwitching()) front = room::GetCurrent();
    const auto stage = script().stages.find(front);
    if (stage != script().stages.end()) stage->second->FollowUp();
  });
}

Stage::Stage(Place place, modules::Module& module, modules::Module& hooks)
    : hooks(hooks), place_(std::move(place)), module_(module) {
  script().stages[place_.object] = this;
}

void Stage::SetUp(const Rows& rows, const Hooks& steps) {
  On("PreOpen", [this] { open = true; });
  for (const Row& row : rows) std::visit([this](const auto& one) { Bind(*this, one); }, row);
  const std::pair<const char*, const Steps*> all[] = {{"PreOpen", &steps.pre_open},
                                                      {"Open", &steps.open},
                                                      {"PreClose", &steps.pre_close},
                                                      {"Close", &steps.close}};
  for (const auto& [hook, own] : all) {
    Need(*own);
    On(hook, [this, own = own] { Run(*own); });
  }
  On("PreClose", [this] { open = false; });
  On("Open", story::FollowUp);
  On("Close", [this] { EndActions(); });
  On("Close", story::FollowUp);
}

Stage& Stage::Inside(const Place& place, const std::string& hooks) {
  inside_.push_back(std::make_unique<Stage>(place, module_, modules::Define(hooks)));
  return *inside_.back();
}

std::string Stage::Named(const std::string& kind, const std::string& thing) const {
  return kind + "_" + place_.word + "_" + thing;
}

std::string Stage::Picture(const std::string& file) const {
  return file.empty() || file.find('/') != std::string::npos ? file : place_.folder + "inv/" + file;
}

void Stage::Run(const Steps& steps) {
  for (const Step& step : steps) step.run(*this);
}

// ---- What is played

std::string Stage::Tag(const Shot& shot) const {
  if (!shot.tag.empty()) return shot.tag;
  const std::string place = "anm_" + place_.word + "_";
  return shot.object.starts_with(place) ? shot.object.substr(place.size())
                                        : common::GetObjectName(common::GetObjectName(shot.object));
}

void Stage::PlayShot(const Shot& shot, const Fn& end) {
  Run(shot.before);
  for (const Shot& beside : shot.with)
    if (beside.when()) PlayShot(beside, {});
  if (!shot.sound.empty()) common_impl::PlayAudio("sfx", shot.sound);
  if (shot.object.empty()) {
    if (end) end();
    return;
  }
  scene::Set(shot.object, {.active = true, .visible = true});
  if (!shot.keys.empty()) {
    anim::Run(shot.object, shot.property, shot.keys, end);
    return;
  }
  scene::Set(shot.object, {.alpha = 1});
  if (shot.object.starts_with("vid_"))
    video::Play(shot.object, end);
  else
    anim::Play(shot.object, Tag(shot), end);
}

void Stage::PlayFrom(const std::shared_ptr<const Action>& action, size_t shot, const Fn& end) {
  while (shot < action->size() && !(*action)[shot].when()) ++shot;
  if (shot < action->size())
    PlayShot((*action)[shot], [=, this] { PlayFrom(action, shot + 1, end); });
  else if (end)
    end();
}

void Stage::Play(const Action& action, const Fn& end) {
  PlayFrom(std::make_shared<const Action>(action), 0, end);
}

void Stage::Settle(const Action& action) {
  for (const Shot& shot : action) {
    if (!shot.when()) continue;
    Run(shot.before);
    Settle(shot.with);
    if (shot.object.empty()) continue;
    scene::Set(shot.object, {.active = true, .visible = true});
    if (shot.keys.empty()) {
      scene::Props end = {.alpha = 1, .frame = kLastFrame};
      if (shot.object.starts_with("anm_")) end.tag = Tag(shot);
      scene::Set(shot.object, end);
    } else {
      anim::Key last = shot.keys.back();
      last.time = 0;
      anim::Run(shot.object, shot.property, {last});
    }
  }
}

// ---- Deeds

void Stage::Recall(const std::string& event, const Fn& put_back, const std::string& where) {
  common::AddSubscriber(
      event,
      [event, put_back] {
        if (!script().playing.contains(event) && IsDone(event)) put_back();
      },
      where);
}

void Stage::Remember(const Deed& deed) {
  for (const Steps* steps : {&deed.bar, &deed.start, &deed.anywhere, &deed.scene, &deed.then})
    Need(*steps);
  Need(deed.play);
  Need(Mention::Event, deed.event);
  Recall(
      deed.event,
      [this, bar = deed.bar, anywhere = deed.anywhere] {
        Run(bar);
        Run(anywhere);
      },
      "instant");
  Recall(
      deed.event,
      [this, deed] {
        Run(deed.start);
        Settle(deed.play);
        Run(deed.scene);
      },
      place_.scope);
}

namespace {

// The rows that this event is the last of, of all that achieve something together.
std::vector<std::pair<Stage*, Together>> Completed(const std::string& event) {
  std::vector<std::pair<Stage*, Together>> completed;
  for (const auto& row : script().together) {
    const Names& events = row.second.events;
    const bool last = std::all_of(events.begin(), events.end(), [&](const std::string& other) {
      return other == event || IsDone(other);
    });
    if (last && std::find(events.begin(), events.end(), event) != events.end())
      completed.push_back(row);
  }
  return completed;
}

}  // namespace

bool Stage::Begin(const Deed& deed) {
  if (IsDone(deed.event) || !script().playing.insert(deed.event).second) return false;
  if (deed.counts_at_once) common_impl::SetEventDone(deed.event);
  Run(deed.bar);
  Run(deed.start);
  return true;
}

void Stage::Perform(const Deed& deed) {
  if (!Begin(deed)) return;

  Action play = deed.play;
  for (const auto& [stage, row] : Completed(deed.event))
    play.insert(play.end(), row.play.begin(), row.play.end());
  if (!play.empty()) common_impl::Lock(true);
  if (deed.sounds) deed.sounds();
  if (play.empty()) return Complete(deed);
  const Fn end = [this, deed] {
    if (!acting_.erase(deed.event)) return;
    common_impl::Lock(false);
    Complete(deed);
  };
  acting_[deed.event] = [=, this] {
    Settle(play);
    end();
  };
  Play(play, end);
}

// Nothing moves in a place that is closed. A phone's back key leaves it in the middle of an action,
// which is over when the player comes back.
void Stage::EndActions() {
  while (!acting_.empty()) Fn(acting_.begin()->second)();
}

void Stage::Complete(const Deed& deed) {
  if (!script().playing.contains(deed.event)) return;  // overtaken
  const auto completed = Completed(deed.event);
  common_impl::SetEventDone(deed.event);
  Run(deed.anywhere);
  Run(deed.scene);
  for (const auto& [stage, row] : completed) stage->Run(row.scene);

  Fire(deed.event);
  script().playing.erase(deed.event);

  Run(deed.then);
  for (const auto& [stage, row] : completed) stage->Run(row.then);
  Refresh();
  story::FollowUp();
}

// Others wait for the event: its zone closes, another room changes.
void Stage::Fire(const std::string& event) {
  if (place_.kind == Place::InView) {
    common::CallEventHandler(event, place_.scope);
    common::CallRoomEventHandlers(room::GetCurrent());
  } else {
    common::CallEventHandler(event);
  }
}

void Stage::Elsewhere(const std::string& event, const Steps& steps, const std::string& where) {
  Need(steps);
  common::AddSubscriber(
      event,
      [this, event, steps] {
        if (IsDone(event)) Run(steps);
      },
      where);
}

void Stage::Starts(const std::string& event, const Fn& play) {
  script().starts[event] = play;
  module_.ops[event] = [play] { play(); };
}

void Stage::Follows(const std::string& event, const Names& after, const Fn& play) {
  if (!after.empty()) followers_.push_back({event, after, play});
}

void Stage::FollowUp() {
  for (const Follower& follower : followers_)
    if (!IsDone(follower.event) && AllDone(follower.after)()) return Fn(follower.play)();
}

void Stage::On(const std::string& hook, const Fn& then) {
  modules::Op& op = hooks.ops[hook];
  op = [then, before = op](const Value& arguments) {
    if (before) before(arguments);
    then();
  };
}

void Stage::Hint(const std::string& event, common_impl::HintRecord record) const {
  record.room = place_.room;
  if (place_.kind != Place::InRoom) {
    record.zz = place_.object;
    record.zz_gate = place_.gate;
  }
  common_impl::hint()[event] = record;
}

// ---- Presses and drops

void Stage::OnPress(const std::string& object, const Fn& press, int cursor) {
  Need(Mention::Object, object);
  scene::Set(object, {.press = press,
                      .enter = [cursor] { input::Cursor(cursor); },
                      .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
}

void Stage::OnDrop(const std::string& item, const std::string& place, const Condition& when,
                   const Fn& use) {
  const auto dropped = [=, this] {
    if (place_.kind != Place::InView) return common_impl::ApplyObj(item, place);
    return interface::GetCurrentInv() == place_.object &&
           (scene::Overlap(item, place, place_.object) ||
            scene::OriginOn(item, place, place_.object));
  };
  modules::Op& op = module_.ops["use_" + item.substr(std::string("inv_").size())];
  op = [=, this, before = op](const Value& arguments) -> Value {
    if (before && before(arguments) == true) return true;
    if (!when() || !dropped()) return false;
    use();
    return true;
  };
}

void Stage::Answer(const std::string& event, const Feedback& feedback) {
  const std::string remark = feedback.remark.value_or("bbt_" + place_.word + "_" + event);
  const std::string sound = feedback.sound.value_or(place_.chapter + "/sfx/aud_hh_" + event);
  if (!remark.empty()) common_impl::ShowBbt(remark);
  if (!sound.empty()) common_impl::PlayAudio("sfx", sound);
  if (feedback.object.empty()) {
    Run(feedback.before);
    Run(feedback.after);
    return;
  }
  common_impl::Lock(true);
  for (const std::string& other : feedback.instead_of) scene::Set(other, {.alpha = 0});
  // Nothing has changed, so all stands there again as before.
  for (const Shot& beside : feedback.with)
    if (beside.when())
      PlayShot(beside, [object = beside.object] { scene::Set(object, {.frame = 0}); });
  PlayShot({.object = feedback.object, .tag = feedback.tag, .before = feedback.before},
           [this, feedback] {
             common_impl::Lock(false);
             scene::Set(feedback.object, {.frame = 0});
             if (!feedback.instead_of.empty()) scene::Set(feedback.object, {.alpha = 0});
             scene::SetAll(feedback.instead_of, {.alpha = 1, .frame = 0});
             Run(feedback.after);
           });
}

}  // namespace story
