#pragma once
#include "assets/shared/audio.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/lock.h"

namespace interface {

// A card that grows out of the middle of the stage, and shrinks again once it was read. While it
// moves, nothing can be pressed.
class Card : public Widget {
 public:
  Card(const std::string& x, const Placement& placement)
      : Widget(x, placement), card_("obj_int_" + x + "_root") {}

 protected:
  void ShowAnim(const Fn& end) override {
    common::PlayAudio("sfx", "aud_new_task");
    anim::Run(root_, anim::Alpha, {{0, 2, 0}, {kSeconds / 2, 2, 0}, {kSeconds, 2, 1}});
    anim::Run(card_, anim::Scale, {{0, 2, 0}, {kSeconds, 2, 1}}, common::Locked(end));
  }
  void HideAnim(const Fn& end) override {
    anim::Run(root_, anim::Alpha, {{0, 1, 1}, {kSeconds / 2, 1, 0}, {kSeconds, 1, 0}});
    anim::Run(card_, anim::Scale, {{0, 1, 1}, {kSeconds, 1, 0}}, common::Locked(end));
  }

 private:
  static constexpr double kSeconds = 0.6;

  const std::string card_;
};

}  // namespace interface
