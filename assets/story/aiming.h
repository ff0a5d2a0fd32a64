#pragma once
#include "assets/story/board.h"

// A game of aim. Lines sweep to and fro; a press on obj_<game>_clk stops one after the other, and
// with the last of them the shot is made at the place where they were stopped. A hit leads on to
// the next turn, which may be faster; after the last one the game is won.
//
// Saved: the turn, counted from 1. Whoever leaves begins it anew.
namespace story {

struct SweepingLine {
  std::string object;
  anim::Property along;  // X or Y
  double from, to;
  std::string sound;  // as it is stopped
};

class AimingGame : public Board {
 public:
  bool HasRecord() const override;
  void Default() override { saved()["states"] = 1; }
  void LogicInit() override;
  bool CheckWin() const override { return Turn() > Turns(); }
  void Timers(bool run) override;
  void Reset() override;

 protected:
  // `seconds` from one end to the other, in each turn. obj_<game>_check must lie on the target; it
  // hangs beside the lines, deaf, and takes their place.
  AimingGame(std::vector<SweepingLine> lines, std::vector<double> seconds, std::string target)
      : lines_(std::move(lines)), seconds_(std::move(seconds)), target_(std::move(target)) {}

  virtual void Shoot(bool hit, const Fn& end) = 0;  // what the player sees of it
  virtual bool IsLost() const { return false; }     // asked after each shot

  int Turn() const { return saved()["states"]; }
  int Turns() const { return static_cast<int>(seconds_.size()); }

 private:
  std::string Object(const std::string& thing) const;
  void Begin();
  void Sweep();
  void Stop();
  void Press();

  const std::vector<SweepingLine> lines_;
  const std::vector<double> seconds_;
  const std::string target_;
  std::optional<size_t> sweeping_;
};

}  // namespace story
