#pragma once
#include "platform/platform.h"

// The words in which content says what must be true and what changes.
//
// A step changes one thing of the scene, the bar, the map or the story. The same steps run live, as
// the player acts, and again after a saved game was loaded: so they set end states and never depend
// on what was on screen before.
namespace story {

using namespace platform;

class Director;

inline constexpr int kLastFrame = 500;  // past the end, so an animation stands on its last picture

// What a piece of content names, looked up once when the level has loaded (see Director::Check).
struct Mention {
  enum Kind {
    Object,
    Shown,  // an object that is seen afterwards
    Gone,   // one that is not
    Thing,  // spr_<place>_<name>
    Item,   // inv_<name>
    Event,
    Start,  // an event that a row plays
    Text,
    Remark,  // a text whose ending follows from the chapter
    Room,    // also a scene or mini-game; of this level, as nothing else is loaded
    Level
  } kind;
  std::string name;
  std::string tag = {};  // of the object's animation
};

// An empty condition holds.
struct Condition {
  Names events;  // mentioned in it
  std::function<bool()> test;
  bool operator()() const { return !test || test(); }
};
Condition operator!(const Condition&);
Condition operator&&(const Condition&, const Condition&);
Condition operator||(const Condition&, const Condition&);

Condition Done(const Names& events);
Condition Undone(const Names& events);  // none of them is done
Condition Started(const std::string& event);
Condition InStory();  // not when it is played again, from the extras

struct Step {
  Step(std::vector<Mention> mentions, std::function<void(Director&)> run)
      : mentions(std::move(mentions)), run(std::move(run)) {}
  // Anything else, with the director in hand or without.
  template <std::invocable<Director&> Code>
  Step(Code code) : run(std::move(code)) {}
  template <std::invocable Code>
  Step(Code code) : run([code = std::move(code)](Director&) { code(); }) {}

  std::vector<Mention> mentions;
  std::function<void(Director&)> run;
};
using Steps = std::vector<Step>;
Steps operator+(Steps first, const Steps& second);

// The scene.
Step Set(const scene::Props& props, const Names& objects);
Step Show(const Names& pictures);       // input stays as it is
Step ShowEnd(const Names& animations);  // their last picture, where nobody plays them
Step Hide(const Names& pictures);
Step Enable(const Names& objects);  // what can be pressed or take a drop
Step Disable(const Names& objects);
Step Delete(const Names& objects);
Step Uncover(const Names& items);  // of this place: they can be taken now, and sparkle
Step Attach(const std::string& object, const std::string& parent);
Step OpenGate(const std::string& gate);  // it shows and can be pressed; a room gate also blinks

// The bar.
Step Gain(const std::string& item);
Step Lose(const Names& items);
Step Icon(const std::string& picture,
          const std::string& item = "");  // by default the view's own item

// Map, portraits and skull.
Step LockMap(const std::string& room, bool locked = true);
Step Agents(int number);
Step CurrentAgent(int agent);
Step SkullWaits(bool waits);
Step ShowSkull();
Step HideSkull();
Step PortraitGlows(bool glows);  // another agent waits to be called

// What the player is told.
Step Remark(const std::string& text);
Step Objective(const std::string& task);
Step Tutorial(int page);
Step LoopSound(const std::string& file);  // until StopSound
Step StopSound(const std::string& file);
Step Forget(const std::string& event);  // it is out of reach now: hints pass it by

// The way on.
Step GoTo(const std::string& room);
Step CallAgent(const std::string& time,
               const Steps& then = {});  // the call pop-up; then, once closed
Step Do(const std::string& event);       // a row is played as if by the player, wherever it stands
Step Mark(const std::string& event);     // the event is done and fired, nothing is played
Step If(const Condition& condition, const Steps& steps);

// The same words take names one by one: Show("spr_hall_cup", "spr_hall_plate").
template <class T>
concept OneName = std::convertible_to<T, std::string>;
template <OneName... One>
Condition Done(One... name) {
  return Done(Names{name...});
}
template <OneName... One>
Condition Undone(One... name) {
  return Undone(Names{name...});
}
template <OneName... One>
Step Show(One... name) {
  return Show(Names{name...});
}
template <OneName... One>
Step ShowEnd(One... name) {
  return ShowEnd(Names{name...});
}
template <OneName... One>
Step Hide(One... name) {
  return Hide(Names{name...});
}
template <OneName... One>
Step Enable(One... name) {
  return Enable(Names{name...});
}
template <OneName... One>
Step Disable(One... name) {
  return Disable(Names{name...});
}
template <OneName... One>
Step Delete(One... name) {
  return Delete(Names{name...});
}
template <OneName... One>
Step Uncover(One... name) {
  return Uncover(Names{name...});
}
template <OneName... One>
Step Lose(One... name) {
  return Lose(Names{name...});
}
template <OneName... One>
Step Set(const scene::Props& props, One... name) {
  return Set(props, Names{name...});
}

}  // namespace story
