#pragma once
#include "platform/game.h"
#include "platform/play/stopwatch.h"

// The game is played from a text: without a window, on the virtual clock, through the same input as
// a player's mouse. One command a line: docs/play-scripts.md.
namespace platform::play {

// What only the game can tell a player. It hands this in with its list of modules.
struct Guide {
  // By the word that stands in scripts, with the one after it: "room rm_ballroom".
  std::map<std::string, std::function<bool(const std::string&)>> conditions = {};
  std::function<std::string(const Names& condition)> instead = {};  // why one of them does not hold
  // What to press first to get at an object that another one lies over, or that is out of sight:
  // the button of a remark, an arrow of the bar. "" for nothing.
  std::function<std::string(const std::string& wanted, const std::string& in_front)> first = {};
  std::function<std::string()> where = [] { return ""; };  // which screen the player looks at
  std::string hint = {};                                   // its button
  std::function<bool()> hint_charged = {};
  std::function<Names()> hinted = {};  // what to press, or an item and where to drop it
  std::function<void(const std::string& level)> begin = {};  // a chapter, from its beginning
  // Takes up the story where this event is next, in this room, as if all before it had been played.
  std::function<void(const std::string& event, const std::string& room)> take_up = {};
};
void Use(Guide);

struct Failure : std::runtime_error {
  using std::runtime_error::runtime_error;
};

class Player {
 public:
  Player(Setup, Fn offer);  // `offer` lists the modules of each new game
  ~Player();

  void Do(const std::string& line);              // throws a Failure
  void Play(const std::filesystem::path& file);  // every line of it; a Failure names the line

  Game& game() { return *game_; }
  int steps() const { return steps_; }
  double seconds() const { return seconds_; }  // of play

 private:
  struct Command;
  static const std::vector<Command> kCommands;

  void Begin();
  void Advance(double seconds);
  bool Await(const std::function<bool()>& ready, double seconds);

  Point Reach(const std::string& object);
  void PressAt(Point);
  void Drag(const std::string& object, const std::string& target);
  void DragTo(Point from, const std::function<Point()>& to, double seconds);
  void FollowHint();
  void Restart(bool by_force);

  Setup setup_;
  Fn offer_;
  std::unique_ptr<Game> game_;
  std::vector<std::filesystem::path> scripts_;  // the one that is played, last, and who includes it
  std::string error_;                           // the first one in the game's own code
  double limit_ = 0;                            // how long the command may wait
  std::string doing_;                           // the last command
  Stopwatch frame_;                             // of one that is watched
  int steps_ = 0;
  double seconds_ = 0;
};

// Plays each script in a game of its own, and prints failures and one closing line a file. 0: all
// passed.
int PlayFiles(const Names& files, const Setup&, const Fn& offer);

}  // namespace platform::play
