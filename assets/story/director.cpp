#include "assets/story/director.h"

#include "assets/rules/hints.h"
#include "assets/rules/items.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/interface.h"
#include "assets/shared/lock.h"
#include "assets/story/script.h"
#include "platform/pictures.h"

namespace story {

namespace {

// Again come the search or the puzzle itself, and what only shows something. What could be taken is
// gone.
struct IsPlayedAgain {
  bool operator()(const Press& row) const {
    const auto is_story = [](const Mention& mention) {
      return mention.kind == Mention::Event || mention.kind == Mention::Start ||
             mention.kind == Mention::Item || mention.kind == Mention::Room;
    };
    return row.after.empty() && std::ranges::none_of(row.then, [&](const Step& step) {
             return std::ranges::any_of(step.mentions, is_story);
           });
  }
  template <OneOf<ListSearch, Puzzle, Note, Pickup> Row>
  bool operator()(const Row&) const {
    return true;
  }
  template <OneOf<Use, WrongUse, Click, Together, CutScene, Talk, OrderedSearch, Collectible,
                  MorphItem, PuzzlePiece>
                Row>
  bool operator()(const Row&) const {
    return false;
  }
};

bool Waits(const std::string& place) {
  const scene::State& state = scene::Get(place);
  return state.active && state.input;
}

}  // namespace

Director::Director(Place place, modules::Module& module, modules::Module& hooks)
    : hooks(hooks), place_(std::move(place)), module_(module) {
  script().directors[place_.object] = this;
}

void Director::SetUp(const Rows& rows, const Hooks& steps) {
  On("PreOpen", [this] { open = true; });
  // A Press comes before what other rows have bound to its object, wherever it stands.
  for (const bool presses : {false, true}) {
    for (const Row& row : rows) {
      if (std::holds_alternative<Press>(row) != presses) continue;
      if (place_.again && !std::visit(IsPlayedAgain(), row)) continue;
      row_ = EventOf(row);
      std::visit([this](const auto& one) { Bind(*this, one); }, row);
    }
  }
  row_.clear();
  const std::pair<const char*, const Steps*> all[] = {{"PreOpen", &steps.pre_open},
                                                      {"Open", &steps.open},
                                                      {"PreClose", &steps.pre_close},
                                                      {"Close", &steps.close}};
  for (const auto& [hook, own] : all) {
    if (place_.again) break;
    Need(*own);
    On(hook, [this, own = own] { Run(*own); });
  }
  On("PreClose", [this] { open = false; });
  On("Open", story::FollowUp);
  On("Close", [this] {
    EndActions();
    common::EndLocks(place_.object);
  });
  On("Close", story::FollowUp);
}

Director& Director::Inside(const Place& place, const std::string& hooks) {
  inside_.push_back(std::make_unique<Director>(place, module_, modules::Define(hooks)));
  return *inside_.back();
}

std::string Director::Named(const std::string& kind, const std::string& thing) const {
  return kind + "_" + place_.word + "_" + thing;
}

std::string Director::Picture(const std::string& file) const {
  if (file.empty()) return file;
  // One drawing has all items of a chapter, and how each looks when it has changed.
  const std::string drawn =
      "assets/levels/" + place_.chapter + "/" + file.substr(file.rfind('/') + 1);
  if (platform::pictures::Find(drawn)) return drawn;
  return file.starts_with("assets/") ? file : place_.folder + "inv/" + file;
}

void Director::Run(const Steps& steps) {
  for (const Step& step : steps) step.run(*this);
}

void Director::On(const std::string& hook, const Fn& then) {
  modules::Op& op = hooks.ops[hook];
  op = [then, before = op](const Value& arguments) {
    if (before) before(arguments);
    then();
  };
}

std::string EventOf(const Row& row) {
  return std::visit(
      [](const auto& one) -> std::string {
        if constexpr (requires { one.event; }) return one.event;
        return "";
      },
      row);
}

void Director::Hint(const std::string& event, common_impl::HintRecord record) {
  Need(Mention::Object, {record.get_obj, record.inv_obj, record.use_place});
  record.room = place_.room;
  if (place_.kind != Place::InRoom) {
    record.zz = place_.object;
    record.zz_gate = place_.gate;
  }
  common_impl::hint()[event] = record;
}

void Director::OnPress(const std::string& object, const Fn& press, int cursor) {
  Need(Mention::Object, object);
  interface::Button(object, press, {.cursor = cursor});
}

void Director::OnFind(const std::string& object, const Fn& press) {
  Need(Mention::Object, object);
  scene::Set(object, {.press = press});
}

bool Director::Touches(const std::string& carried, const std::string& place) const {
  const std::string large = "obj_" + common::GetObjectName(carried) + "_big";
  const std::string& item = scene::Exists(large) ? large : carried;
  if (place.starts_with("inv_")) return scene::OriginOn(item, place);  // both in the bar
  if (place_.kind != Place::InView) return common_impl::ApplyObj(item, place);
  return interface::GetCurrentInv() == place_.object &&
         (scene::Overlap(item, place, place_.object) ||
          scene::OriginOn(item, place, place_.object));
}

// An item may touch several places that wait for one: the nearest to its middle is meant.
bool Director::Dropped(const std::string& item, const std::string& place) const {
  if (!Touches(item, place)) return false;
  const double away = common_impl::Distance(item, place);
  return std::ranges::none_of(waiting_, [&](const std::string& other) {
    return common_impl::Distance(item, other) < away && Waits(other) && Touches(item, other);
  });
}

void Director::OnDrop(const std::string& item, const std::string& place, const Condition& when,
                      const Fn& use) {
  Need(Mention::Object, {item, place});
  Need(when);
  modules::Op& op = module_.ops["use_" + item.substr(std::string("inv_").size())];
  op = [=, this, before = op](const Value& arguments) -> Value {
    if (before && before(arguments) == true) return true;
    if (!when() || !Dropped(item, place)) return false;
    use();
    return true;
  };
}

// It belongs there, but something else comes first. Nothing tells, neither that nor the contrary.
void Director::OnEarlyDrop(const std::string& item, const std::string& place) {
  modules::Op& op = module_.ops["WrongItem"];
  op = [=, this, otherwise = op](const Value& arguments) -> Value {
    return (arguments.at(0) == item && Dropped(item, place)) ||
           (otherwise && otherwise(arguments) == true);
  };
}

// What nobody has taken is offered to one place after the other, until one answers. One that waits
// for another item says so, as to a press.
void Director::OnWrongDrop(const std::string& place, const std::string& event,
                           const Feedback& feedback) {
  waiting_.push_back(place);
  modules::Op& op = module_.ops["WrongItem"];
  op = [=, this, before = op](const Value& arguments) -> Value {
    if (before && before(arguments) == true) return true;
    if (!Waits(place) || !Dropped(arguments.at(0), place)) return false;
    Tell(event, feedback);
    return true;
  };
}

}  // namespace story
