#pragma once
#include "assets/levels/common/steps.h"

// A chapter: its modules, its list of events in the order of the story, and its tutorial.
namespace story {

struct Task {
  std::string event, room;
  Names after;
};  // room and after: a task on the map
struct Arrow {
  Point at;
  double angle = 0;
  std::string target;
};
struct Page {
  int number = 0;
  Point at;
  std::vector<Arrow> arrows;
  bool noskip = false;
};
struct Chapter {
  std::string level, type, first_room;
  Names modules;            // rooms, scenes and mini-games, in order
  std::vector<Task> tasks;  // the event list
  std::vector<Page> tutorial;
};
void Offer(const Chapter& chapter);

// The tutorial's answers and pages live in the record of an event of their own. Page 3 is called
// "tutorial_page_3" and the ending.
Value NewTutorial(const std::vector<Page>& pages, const std::string& ending = "");

}  // namespace story
