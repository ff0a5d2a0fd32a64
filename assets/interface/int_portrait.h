#pragma once
#include "assets/interface/agents.h"

namespace interface {

// A turn of the story at which the player must hand over to the right agent.
struct portrait_event {
  std::string event;     // also the operation of the room that plays it
  std::string previous;  // what must be done for the choice to be open
  int agent = 0;
  std::string room;  // where the button opens the chooser
};

// The portraits fly out of their button over a darkened screen, large enough to choose from.
class Portrait : public Widget {
 public:
  Portrait() : Widget("portrait", {.depth = 9}) {}
  void Init(double z) override;
  void Show();
  void Hide(bool not_lock = false);

  bool shown() const { return shown_; }
  const portrait_event* Pending() const;  // null: there is nothing to choose

  std::vector<portrait_event> events;  // of the running chapter. None has any so far

 private:
  void Refresh() const;
  void Choose(size_t agent);

  bool shown_ = false;
};

}  // namespace interface
