#pragma once
#include "assets/story/places.h"

// A chapter: its places, its list of events in the order of the story, and its tutorial.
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
  std::string level;  // its folder: level1
  const Inventory* inventory = nullptr;
  std::vector<const Room*> rooms;  // it begins in the first
  std::vector<const HiddenScene*> scenes;
  std::vector<const MiniGame*> games;
  Names more;               // modules that are none of these, and are offered by themselves
  std::vector<Task> tasks;  // the event list
  std::vector<Page> tutorial;
};
void Offer(const Chapter& chapter);  // with all its places

// The tutorial's answers and pages live in the record of an event of their own. Page 3 is called
// "tutorial_page_3" and the ending.
Value NewTutorial(const std::vector<Page>& pages, const std::string& ending = "");

}  // namespace story
