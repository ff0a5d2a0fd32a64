#include "assets/rules/port.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// Lies over everything while the window is minimised or a phone shows something else. On a phone
// the game stands still meanwhile; what was paused before, under the options, stays so afterwards.
class Pause : public Widget {
 public:
  Pause() : Widget("pause", {.depth = 1e7}) { part_ = "obj_int_pause_pause"; }

  void Init(double z) override {
    Widget::Init(z);
    for (const Name away : {"pause_show_command", "app_paused_message"}) {
      bus::Subscribe(away, [this](const Value&) { Enter(); });
    }
    for (const Name back : {"pause_hide_command", "app_resumed_message", "app_unpaused_message"}) {
      bus::Subscribe(back, [this](const Value&) { Leave(); });
    }
  }

  void Leave() {
    if (state() != Hidden) Hide();
    if (held_) Release();
  }

 private:
  struct Held {
    bool level, sounds;  // paused before
    Names dialogs;
  };

  void Enter() {
    Show();
    if (!port::inDevices()) return;
    scene::Set(part_, {.input = false});
    if (!held_) Hold();
  }

  void Hold() {
    held_ = Held{level::Paused(), sound::AllPaused(), {}};
    level::Pause(true);
    sound::PauseAll(true);
    video::Pause(GetDialogVideoActive(), true);
    for (const std::string dialog : {"int_dialog_character", "int_dialog_story"}) {
      if (!scene::Get(dialog).active) continue;
      scene::Set(dialog, {.active = false});
      held_->dialogs.push_back(dialog);
    }
  }

  void Release() {
    level::Pause(held_->level);
    sound::PauseAll(held_->sounds);
    video::Pause(GetDialogVideoActive(), held_->sounds);  // they are paused together
    scene::SetAll(held_->dialogs, {.active = true});
    held_.reset();
  }

  void ShowAnim(const Fn& end) override {
    anim::Stop(part_, anim::Alpha);
    scene::Set(part_, {.alpha = 1});
    end();
  }
  void HideAnim(const Fn& end) override { Transition{.object = part_}.Go(end); }

  std::optional<Held> held_;
};

}  // namespace

void PauseHide() {
  if (auto* const pause = modules::As<Pause>("int_pause")) pause->Leave();
}

std::unique_ptr<modules::Module> int_pause() { return std::make_unique<Pause>(); }

}  // namespace interface
