#include "assets/rules/agents.h"
#include "assets/rules/events.h"
#include "assets/rules/hints.h"
#include "assets/rules/items.h"
#include "assets/rules/map.h"
#include "assets/rules/port.h"
#include "assets/rules/tutorial.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"
#include "assets/story/script.h"

namespace story {
namespace {

constexpr Name kObjective = "str_dialog_task_";  // its text

// It stands behind its button, though nobody has told it yet.
void KeepObjective(const Steps& steps) {
  for (const Step& step : steps)
    for (const Mention& told : step.mentions)
      if (told.name.starts_with(kObjective))
        profiles::profile_global()["task_current"] = told.name.substr(kObjective.size());
  interface::KeyUpdate();
}

Names Both(const Condition& a, const Condition& b) {
  Names events = a.events;
  events.insert(events.end(), b.events.begin(), b.events.end());
  return events;
}

std::vector<Mention> Each(Mention::Kind kind, const Names& names) {
  std::vector<Mention> mentions;
  for (const std::string& name : names) mentions.push_back({kind, name});
  return mentions;
}

std::vector<Mention> Objects(const Names& names) { return Each(Mention::Object, names); }

std::vector<Mention> MentionsOf(const Steps& steps) {
  std::vector<Mention> mentions;
  for (const Step& step : steps)
    mentions.insert(mentions.end(), step.mentions.begin(), step.mentions.end());
  return mentions;
}

}  // namespace

Condition operator!(const Condition& a) {
  return {a.events, [a] { return !a(); }};
}
Condition operator&&(const Condition& a, const Condition& b) {
  return {Both(a, b), [a, b] { return a() && b(); }};
}
Condition operator||(const Condition& a, const Condition& b) {
  return {Both(a, b), [a, b] { return a() || b(); }};
}

Condition Done(const Names& events) {
  return {events, [events] { return std::all_of(events.begin(), events.end(), IsDone); }};
}
Condition Undone(const Names& events) {
  return {events, [events] { return std::none_of(events.begin(), events.end(), IsDone); }};
}
Condition InStory() {
  return {.test = [] { return common::currentprogress() != "scr"; }};
}

Condition Started(const std::string& event) {
  return {{event}, [event] { return common_impl::IsEventStart(event); }};
}

Steps operator+(Steps first, const Steps& second) {
  first.insert(first.end(), second.begin(), second.end());
  return first;
}

Step Set(const scene::Props& props, const Names& objects) {
  const auto kind = !props.alpha       ? Mention::Object
                    : *props.alpha > 0 ? Mention::Shown
                                       : Mention::Gone;
  return {Each(kind, objects), [objects, props](Director&) { scene::SetAll(objects, props); }};
}

Step Show(const Names& pictures) {
  return Set({.active = true, .visible = true, .alpha = 1}, pictures);
}
Step ShowEnd(const Names& animations) {
  return Set({.active = true, .visible = true, .alpha = 1, .frame = kLastFrame}, animations);
}
Step Hide(const Names& pictures) { return Set({.alpha = 0}, pictures); }
Step Enable(const Names& objects) {
  return Set({.active = true, .visible = true, .input = true}, objects);
}
Step Disable(const Names& objects) {
  return Set({.active = false, .visible = false, .input = false}, objects);
}

Step Delete(const Names& objects) {
  return {Each(Mention::Gone, objects), [objects](Director&) {
            for (const std::string& object : objects) scene::Delete(object);
          }};
}

Step Uncover(const Names& items) {
  return {Each(Mention::Thing, items), [items](Director& director) {
            for (const std::string& item : items) {
              scene::Set(director.Named("spr", item), {.visible = true, .input = true});
              scene::Set(director.Named("gfx", item), {.active = true});
            }
          }};
}

Step Attach(const std::string& object, const std::string& parent) {
  return {Objects({object, parent}), [=](Director&) { scene::Attach(object, parent); }};
}

Step OpenGate(const std::string& gate) {
  return {Objects({gate}), [gate](Director&) {
            scene::Set(gate, {.active = true, .visible = true, .input = true});
            if (gate.starts_with("grm_")) port::GrmEventLightOn(gate + "_focus");
          }};
}

Step Gain(const std::string& item) {
  return {{{Mention::Item, item}},
          [item](Director&) { interface::InventoryItemAdd("inv_" + item); }};
}

Step Lose(const Names& items) {
  return {Each(Mention::Item, items), [items](Director&) {
            for (const std::string& item : items) interface::InventoryItemRemove("inv_" + item);
          }};
}

Step Icon(const std::string& picture, const std::string& item) {
  return {{{Mention::Item, item}}, [=](Director& director) {
            const std::string own = director.place().word.substr(std::string("deploy_inv_").size());
            scene::Set("inv_" + (item.empty() ? own : item), {.res = director.Picture(picture)});
          }};
}

Step LockMap(const std::string& room, bool locked) {
  return {{{Mention::Room, "rm_" + room}},
          [=](Director&) { common_impl::LockMapRoom(room, locked); }};
}
Step Agents(int number) {
  return [=] { common_impl::SetPortrait(number); };
}
Step CurrentAgent(int agent) {
  return [=] { common_impl::SetCurrentPortrait(agent); };
}
Step SkullWaits(bool waits) {
  return [=] { interface::ButtonSkullState(waits); };
}
Step ShowSkull() { return common_impl::SkullShow; }
Step HideSkull() { return common_impl::SkullHide; }
Step PortraitGlows(bool glows) {
  return [=] { interface::PortraitState(glows); };
}

Step Remark(const std::string& text) {
  return {{{Mention::Remark, text}}, [text](Director&) { common_impl::ShowBbt(text); }};
}

Step Objective(const std::string& task) {
  return {{{Mention::Text, std::string(kObjective) + task}}, [task](Director&) {
            interface::KeyTaskDone();
            interface::KeyTaskAdd(task);
          }};
}

Step Tutorial(int page) {
  const std::string id = "tutorial_page_" + std::to_string(page);
  return {{{Mention::Text, "str_" + id}}, [id](Director&) { common_impl::TutorialShow(id); }};
}

Step LoopSound(const std::string& file) {
  return [=] {
    if (!common::IsCatchingUp()) common::PlayAudio("sfx", file, true);
  };
}
Step StopSound(const std::string& file) {
  return [=] { common::StopAudio("sfx", file); };
}

Step Forget(const std::string& event) {
  return {{{Mention::Event, event}}, [=](Director&) { common_impl::hint().erase(event); }};
}

Step GoTo(const std::string& room) {
  return {{{Mention::Room, room}}, [=](Director&) {
            if (!common::IsCatchingUp()) common::GotoRoom(room);
          }};
}

Step CallAgent(const std::string& time, const Steps& then) {
  return {MentionsOf(then), [=](Director& director) {
            KeepObjective(then);  // who closes the game during the call will not hear it
            if (common::IsCatchingUp()) return director.Run(then);
            interface::DialogPortraitShow(time, [&director, then] { director.Run(then); });
          }};
}

Step Do(const std::string& event) {
  return {{{Mention::Start, event}}, [event](Director&) {
            if (!common::IsCatchingUp()) return Start(event);
            common::RunLater("tmr_do_" + event, 0.001, [event] {
              if (!IsDone(event)) Start(event);
            });
          }};
}

Step Mark(const std::string& event) {
  return {{{Mention::Event, event}}, [event](Director&) {
            script().playing.erase(event);  // overtaken
            common_impl::SetEventDone(event);
            common::CallEventHandler(event);
          }};
}

Step If(const Condition& condition, const Steps& steps) {
  std::vector<Mention> mentions = Each(Mention::Event, condition.events);
  for (const Mention& mention : MentionsOf(steps)) mentions.push_back(mention);
  return {mentions, [=](Director& director) {
            if (condition()) director.Run(steps);
          }};
}

}  // namespace story
