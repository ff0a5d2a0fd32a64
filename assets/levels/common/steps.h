#pragma once
#include "platform/platform.h"

// The words in which content says what must be true and what changes.
//
// A step changes one thing of the scene, the bar, the map or the story. The same steps run live, as
// the player acts, and again after a saved game was loaded: so they set end states and never depend
// on what was on screen before.
namespace story {

using namespace platform;

class Stage;

inline constexpr int kLastFrame = 500;  // past the end, so an animation stands on its last picture

// What a piece of content names, looked up once when the level has loaded (see Stage::Check).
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

Condition AllDone(const Names& events);
Condition NoneDone(const Names& events);
template <class... Event>
Condition Done(Event... event) {
  return AllDone({event...});
}
template <class... Event>
Condition Undone(Event... event) {
  return NoneDone({event...});
}
Condition Started(const std::string& event);
Condition InStory();  // not when it is played again, from the extras

struct Step {
  Step(std::vector<Mention> mentions, std::function<void(Stage&)> run)
      : mentions(std::move(mentions)), run(std::move(run)) {}
  // Anything else, with the stage in hand or without.
  template <std::invocable<Stage&> Code>
  Step(Code code) : run(std::move(code)) {}
  template <std::invocable Code>
  Step(Code code) : run([code = std::move(code)](Stage&) { code(); }) {}

  std::vector<Mention> mentions;
  std::function<void(Stage&)> run;
};
using Steps = std::vector<Step>;
Steps operator+(Steps first, const Steps& second);

// The scene.
Step SetObjects(const Names& objects, const scene::Props& props);
Step DeleteObjects(const Names& objects);
Step EnableObjects(const Names& objects, bool on);
Step EndObjects(const Names& objects);
Step UncoverItems(const Names& items);
template <class... Object>
Step Set(const scene::Props& props, Object... object) {
  return SetObjects({object...}, props);
}
template <class... Object>
Step Show(Object... object) {  // pictures; input stays as it is
  return SetObjects({object...}, {.active = true, .visible = true, .alpha = 1});
}
template <class... Object>
Step Hide(Object... object) {
  return SetObjects({object...}, {.alpha = 0});
}
template <class... Object>
Step Enable(Object... object) {  // what can be pressed or take a drop
  return EnableObjects({object...}, true);
}
template <class... Object>
Step Disable(Object... object) {
  return EnableObjects({object...}, false);
}
template <class... Object>
Step ShowEnd(Object... object) {  // the last picture of an animation nobody plays here
  return EndObjects({object...});
}
template <class... Object>
Step Delete(Object... object) {
  return DeleteObjects({object...});
}
template <class... Item>
Step Uncover(Item... item) {  // items of this place can be taken now, and sparkle
  return UncoverItems({item...});
}
Step Attach(const std::string& object, const std::string& parent);
Step OpenGate(const std::string& gate);  // it shows and can be pressed; a room gate also blinks

// The bar.
Step Gain(const std::string& item);
Step LoseItems(const Names& items);
template <class... Item>
Step Lose(Item... item) {
  return LoseItems({item...});
}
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

// Loops while a connector rings.
inline constexpr char kRing[] = "level1/sfx/aud_ringconnector_inv";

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

}  // namespace story
