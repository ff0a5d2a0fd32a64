#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// A dialog that takes something over the game, covers the game with it, and can be skipped: a talk,
// a cut-scene, a page of the story. Once it has faded out, what it held hangs nowhere.
class HostingDialog : public Widget {
 public:
  // Presses of its skip button are counted among the player's achievements.
  HostingDialog(const std::string& x, const Placement& placement, const std::string& skip_counter);
  void Init(double z) override;

  const std::string& hosted() const { return hosted_; }  // "" when closed
  void SkipClick();
  void Hide();

 protected:
  virtual void Skipped() = 0;
  virtual void Closing() {}
  virtual void Closed() {}

  void Open(const std::string& object, const Fn& opened);
  void OfferSkip(double after);  // in seconds, once it is open

  // A text button can be pressed a little beside its letters too, in any language.
  static void FitToLabel(const std::string& button);

  const std::string skip_;  // the button

 private:
  void CountSkip() const;
  void Report();

  const std::string skip_counter_, skip_timer_;
  std::string hosted_;
  bool skipped_ = false;
};

}  // namespace interface
