#pragma once
#include "platform/platform.h"

// A puzzle's own code. The rest of its life (buttons, stopwatch, skip, saving, the win) is the
// director's, the same for every puzzle.
namespace story {

using namespace platform;

// One per level load. The director runs the rest: buttons, stopwatch, reset, skip and the win.
class Board {
 public:
  using Kind = Board;
  virtual ~Board() = default;
  virtual bool HasRecord() const { return saved().contains("states"); }  // else it begins anew
  virtual void Default() = 0;    // writes the start into saved()
  virtual void LogicInit() = 0;  // once: handlers, and what the scene data laid out
  virtual void Draw() = 0;       // everything on the board, from saved()
  virtual bool CheckWin() const { return false; }  // looks at saved() only; others call Win
  // What plays before the first game, once its place can be seen; it calls `begin` at its end.
  virtual Fn Intro(const Fn& /*begin*/) { return {}; }
  virtual void Timers(bool /*run*/) {}              // for boards that change by themselves
  virtual std::string Rules() const { return ""; }  // text ifo_..., if not called like the puzzle
  virtual void Reset() { Default(), Update(); }
  virtual void Skip() { Win(); }  // or writes the solved state and calls Update

  void Update() {
    Draw();
    if (CheckWin()) Win();
  }

  // Before the pictures of the win, or of a skip, play: who closes the game then has solved it.
  void CountAsWon() { saved()["won"] = true; }

  Value& saved() const;
  std::string event;  // win_..., whose record holds the state
  Fn Win;             // set by the director
};

void PlayOneOf(const std::string& sound, int count);  // effects <sound>1 and on, by chance

// What content names where a place has code of its own: New<Portraits>.
template <class T>
std::unique_ptr<typename T::Kind> New() {
  return std::make_unique<T>();
}

}  // namespace story
