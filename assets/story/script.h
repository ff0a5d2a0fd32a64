#pragma once
#include "assets/story/chapter.h"
#include "assets/story/director.h"

// What the directors of one level share: who plays what, and what comes next.
namespace story {

struct Script {
  std::map<std::string, Director*> directors;  // by the object of their place
  std::map<std::string, Fn> starts;            // by event: a row plays as if by the player
  std::set<std::string> playing;  // actions that have begun: their director changes the scene
  int on_hold = 0;                // an intro or a reward comes before anything else
  std::vector<std::pair<Director*, Together>> together;
  std::vector<Fn> refresh;                         // see Refresh
  std::map<std::string, std::string> answers;      // by event: why it cannot be done yet
  std::map<std::string, std::vector<Fn>> follows;  // by event: all that comes of it
  std::function<void(size_t line)> talk_line;      // of the talk that runs
};
inline Script& script() { return modules::State<Script>(); }

bool IsDone(const std::string& event);  // puzzle pieces have their record elsewhere
void Start(const std::string& event);
void Refresh();  // what depends on the whole story: after each deed, and every load
void CatchUp(const Names& events);  // with what has followed them
void FollowUp();  // what follows by itself, where nothing is in front of the place

// A place with a module and a folder of its own. `set_up` runs when its level begins.
Place OwnPlace(Place::Kind kind, const std::string& word, const std::string& chapter);
void Offer(const Place& place, const std::function<void(Director&)>& set_up);
void Offer(const Inventory& inventory, const std::string& chapter);
void Offer(const Room& room, const std::string& chapter);
void Offer(const HiddenScene& scene, const std::string& chapter);
void Offer(const MiniGame& game, const std::string& chapter);

// Once more, for the extras. It has the scene file and the rows of the chapter, and `_scr` after
// its word in all names.
void OfferAgain(Place place, const std::function<void(Director&)>& set_up);
void OfferAgain(const HiddenScene& scene, const std::string& chapter);
void OfferAgain(const MiniGame& game, const std::string& chapter);

// All names that the chapter and its places use.
void CheckNames(const Chapter& chapter);

// What else happens as a room is entered.
void BeginChapter(Director& director, CutScene intro);
void CountVisits(Director& director, const Room& room);

// Where the player can do something now.
bool SomethingToDo(const Zone& zone);
bool SomethingToDo(const ItemView& view);

// Sparkles, as the game mode allows them: in a room, named first, and its close-ups.
std::string AreaSparkle();
void ShowSparkles(const Names& places);
void ShowWhereToLook(const Room& room);  // the ways into its close-ups

}  // namespace story
