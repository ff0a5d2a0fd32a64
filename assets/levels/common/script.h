#pragma once
#include "assets/levels/common/stage.h"

// What the stages of one level share: who plays what, and what comes next.
namespace story {

struct Script {
  std::map<std::string, Stage*> stages;  // by the object of their place
  std::map<std::string, Fn> starts;      // by event: a row plays as if by the player
  std::set<std::string> playing;         // actions that have begun: their stage changes the scene
  int on_hold = 0;                       // an intro or a reward comes before anything else
  std::vector<std::pair<Stage*, Together>> together;
  std::vector<Fn> refresh;                     // see Refresh
  std::function<void(size_t line)> talk_line;  // of the talk that runs
};
inline Script& script() { return modules::State<Script>(); }

bool IsDone(const std::string& event);  // puzzle pieces have their record elsewhere
void Start(const std::string& event);
void Refresh();   // what depends on the whole story: after each deed, and every load
void FollowUp();  // what follows by itself, where nothing is in front of the place

void Add(Stage& stage, const Intro& intro);
std::string AreaSparkle();
void ShowSparkles(const std::string& room, const Names& places);
void Complain(const std::string& module, Names missing);

}  // namespace story
