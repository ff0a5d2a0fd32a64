// How the story goes on: what is done is marked and fired, its place changes, and what waited for
// it follows. After a load the same steps put every place back.
#include "assets/rules/collectibles.h"
#include "assets/rules/events.h"
#include "assets/rules/items.h"
#include "assets/rules/remarks.h"
#include "assets/shared/common.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"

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
  common::RunLater("tmr_follow_up", 0.001, [] {
    if (!script().playing.empty() || script().on_hold || subroom::IsAnim()) return;
    const std::string front = common_impl::PlaceInFront();
    if (front == room::GetCurrent() && room::IsSwitching()) return;
    const auto director = script().directors.find(front);
    if (director != script().directors.end()) director->second->FollowUp();
  });
}

void Director::Recall(const std::string& event, const Fn& put_back, const std::string& where) {
  common::AddSubscriber(
      event,
      [event, put_back] {
        if (!script().playing.contains(event) && IsDone(event)) put_back();
      },
      where);
}

void Director::Remember(const Deed& deed) {
  for (const Steps* steps : {&deed.bar, &deed.start, &deed.anywhere, &deed.scene, &deed.then})
    Need(*steps);
  Need(deed.play);
  Need(Mention::Event, deed.event);
  script().follows[deed.event].push_back([this, then = deed.then] { Run(then); });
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
std::vector<std::pair<Director*, Together>> Completed(const std::string& event) {
  std::vector<std::pair<Director*, Together>> completed;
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

void CatchUp(const Names& events) {
  for (const std::string& event : events) {
    for (const Fn& follow : script().follows[event]) follow();
    for (const auto& [director, row] : Completed(event)) director->Run(row.then);
  }
  Refresh();
  FollowUp();
}

bool Director::Begin(const Deed& deed) {
  if (IsDone(deed.event) || !script().playing.insert(deed.event).second) return false;
  if (const auto answer = script().answers.extract(deed.event))
    common_impl::HideBbt(answer.mapped());
  if (deed.counts_at_once) common_impl::SetEventDone(deed.event);
  Run(deed.bar);
  Run(deed.start);
  return true;
}

void Director::Perform(const Deed& deed) {
  if (!Begin(deed)) return;

  Action play = deed.play;
  for (const auto& [director, row] : Completed(deed.event))
    play.insert(play.end(), row.play.begin(), row.play.end());
  if (deed.sounds) deed.sounds();
  if (play.empty()) return Complete(deed);
  const Fn complete = [this, deed] {
    if (acting_.erase(deed.event)) Complete(deed);
  };
  const Fn end = deed.locks ? common::Locked(complete) : complete;
  acting_[deed.event] = [=, this] {
    Settle(play);
    end();
  };
  Play(play, end);
}

// Nothing moves in a place that is closed. A phone's back key leaves it in the middle of an action,
// which is over when the player comes back.
void Director::EndActions() {
  while (!acting_.empty()) Fn(acting_.begin()->second)();
}

void Director::Complete(const Deed& deed) {
  if (!script().playing.contains(deed.event)) return;  // overtaken
  const auto completed = Completed(deed.event);
  if (!deed.counts_at_once) common_impl::SetEventDone(deed.event);
  Run(deed.anywhere);
  Run(deed.scene);
  for (const auto& [director, row] : completed) director->Run(row.scene);

  Fire(deed.event);
  script().playing.erase(deed.event);

  Run(deed.then);
  for (const auto& [director, row] : completed) director->Run(row.then);
  Refresh();
  story::FollowUp();
}

// Others wait for the event: its zone closes, another room changes.
void Director::Fire(const std::string& event) {
  if (place_.kind == Place::InView) {
    common::CallEventHandler(event, place_.scope);
    common::CallRoomEventHandlers(room::GetCurrent());
  } else {
    common::CallEventHandler(event);
  }
}

void Director::Elsewhere(const std::string& event, const Steps& steps, const std::string& where) {
  Need(steps);
  Need(Mention::Event, event);
  Need(Mention::Room, where);
  common::AddSubscriber(
      event,
      [this, event, steps] {
        if (IsDone(event)) Run(steps);
      },
      where);
}

void Director::Starts(const std::string& event, const Fn& play) {
  script().starts[event] = play;
  module_.ops[event] = [play] { play(); };
}

void Director::Follows(const std::string& event, const Names& after, const Fn& play) {
  if (!after.empty()) followers_.push_back({event, after, play});
  Need(Mention::Event, after);
}

void Director::FollowUp() {
  for (const Follower& follower : followers_)
    if (!IsDone(follower.event) && Done(follower.after)()) return Fn(follower.play)();
}

}  // namespace story
