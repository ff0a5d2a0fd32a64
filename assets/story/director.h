#pragma once
#include <set>

#include "assets/rules/hints.h"
#include "assets/shared/cursors.h"
#include "assets/story/places.h"

// Runs the rows of one place: answers presses and drops, plays what happens, marks the events done,
// and puts the scene back into its state after a saved game was loaded. Presses and drops stand in
// director.cpp, what is played in actions.cpp, how the story goes on in story.cpp, and the look-up
// of names in check.cpp.
namespace story {

// Whoever asks what a row is names all kinds, so that a new one cannot be forgotten.
template <class Row, class... Kinds>
concept OneOf = (std::same_as<Row, Kinds> || ...);

// Where a director stands, and what its names are made of.
struct Place {
  enum Kind { InRoom, InZone, InScene, InGame, InView } kind = InRoom;
  std::string word;     // qvoffice, stairs, deploy_inv_annabag
  std::string object;   // rm_qvoffice, zz_stairs, deploy_inv_annabag
  std::string scope;    // where its handlers run: rm_ballroom also for its zones, inv_annabag
  std::string room;     // that its hints lead to; "int_deploy_inv" for views
  std::string gate;     // what leads there; for views the item
  std::string chapter;  // level1
  std::string owner;    // what its sounds are named after: the room, or the item
  std::string folder;   // of its pictures
  bool again = false;   // played once more, from the extras: nothing of the story belongs to it
};

// What a row comes down to, in the order in which it is played. Every part may be missing.
struct Deed {
  std::string event;
  bool counts_at_once = false;  // else the event is done when the action has ended
  Steps bar;                    // in any room; after a load at once
  Steps start;                  // in the place; after a load when it is next entered
  Fn sounds;
  Action play;
  bool locks = true;  // while it plays
  Steps anywhere;
  Steps scene;
  Steps then;
};

class Director {
 public:
  // `module` takes the operations that are called by name, `hooks` what the place itself is asked.
  // Only for what lies inside another place they are two.
  Director(Place place, modules::Module& module, modules::Module& hooks);
  Director(const Director&) = delete;

  // For lambdas in content.
  void Run(const Steps& steps);
  void Play(const Action& action, const Fn& end = {});  // shot after shot
  const Place& place() const { return place_; }
  std::set<std::string> flags;  // words that last until the next load

  void SetUp(const Rows& rows, const Hooks& steps);  // both live as long as the program
  Director& Inside(const Place& place, const std::string& hooks);  // a close-up or an item's view

  // Deeds.
  void Remember(const Deed& deed);  // what a load brings back
  void Perform(const Deed& deed);
  bool Begin(const Deed& deed);       // for actions of another kind; false: done or going on
  void Complete(const Deed& deed);    // they have ended
  void Settle(const Action& action);  // as it ended
  void Recall(const std::string& event, const Fn& put_back, const std::string& where);
  void Fire(const std::string& event);
  void Elsewhere(const std::string& event, const Steps& steps, const std::string& where);
  void Starts(const std::string& event, const Fn& play);  // by name, as from a press
  void Follows(const std::string& event, const Names& after, const Fn& play);
  void FollowUp();

  // Presses and drops. The cursor tells what a press does.
  void OnPress(const std::string& object, const Fn& press, int cursor = CURSOR_HAND);
  void OnFind(const std::string& object, const Fn& press);  // says nothing: sweeping finds it all
  void OnDrop(const std::string& item, const std::string& place, const Condition& when,
              const Fn& use);
  void Answer(const std::string& event, const Feedback& feedback);
  void OnEarlyDrop(const std::string& item, const std::string& place);
  void OnWrongDrop(const std::string& place, const std::string& event, const Feedback& feedback);

  // A row's part in the place's coming and going: "PreOpen", "Open", "PreClose", "Close".
  void On(const std::string& hook, const Fn& then);
  modules::Module& hooks;
  bool open = false;  // from PreOpen to PreClose

  void Hint(const std::string& event, common_impl::HintRecord record);  // its place is added

  // All names that the content uses are looked up once the level has loaded: a slip stops a
  // developer's build. So whatever binds a row hands over each of its fields that holds a name,
  // steps, an action or a condition; those left out by the content are skipped. What goes through
  // OnPress, OnFind, OnDrop, Hint, Follows, Elsewhere or Remember has been handed over.
  void Need(Mention::Kind kind, const std::string& name, const std::string& tag = "");
  void Need(Mention::Kind kind, const Names& names);
  void Need(const Steps& steps);
  void Need(const Condition& condition);
  void Need(const Action& action);
  void Need(const std::string& event, const Feedback& feedback);
  void AddMissing(std::set<std::string>& lines) const;

  std::string Named(const std::string& kind, const std::string& thing) const;  // spr_stairs_key
  std::string Picture(const std::string& file) const;  // of an item that comes from here

 private:
  struct Follower {
    std::string event;
    Names after;
    Fn play;
  };

  bool Touches(const std::string& carried, const std::string& place) const;
  bool Dropped(const std::string& item, const std::string& place) const;
  void Tell(const std::string& event, const Feedback& feedback) const;
  std::string RemarkOf(const std::string& event, const Feedback& feedback) const;

  std::string Tag(const Shot& shot) const;

  void PlayShot(const Shot& shot, const Fn& end);
  void PlayFrom(const std::shared_ptr<const Action>& action, size_t shot, const Fn& end);
  void EndActions();

  const Place place_;
  modules::Module& module_;
  std::vector<std::unique_ptr<Director>> inside_;

  std::vector<Follower> followers_;
  std::map<std::string, Fn> acting_;  // by event: what ends its action at once
  Names waiting_;                     // places for items
  std::string row_;                   // the event of the row that is being bound
  std::vector<std::pair<std::string, Mention>> mentions_;  // by row
};

std::string EventOf(const Row& row);  // "" of one without

// Each kind of row has its own.
void Bind(Director& director, const Pickup& row);
void Bind(Director& director, const Use& row);
void Bind(Director& director, const WrongUse& row);
void Bind(Director& director, const Click& row);
void Bind(Director& director, const Together& row);
void Bind(Director& director, const CutScene& row);
void Bind(Director& director, const Talk& row);
void Bind(Director& director, const Puzzle& row);
void Bind(Director& director, const OrderedSearch& row);
void Bind(Director& director, const ListSearch& row);
void Bind(Director& director, const Collectible& row);
void Bind(Director& director, const MorphItem& row);
void Bind(Director& director, const PuzzlePiece& row);
void Bind(Director& director, const Note& row);
void Bind(Director& director, const Press& row);

}  // namespace story
