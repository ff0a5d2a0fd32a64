#include "assets/levels/common/port.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Lies over everything while the window is minimised or a phone shows something else. On a phone
// the game stands still meanwhile; what was paused before, under the options, stays so afterwards.
class Pause : public Widget {
 public:
  Pause() : Widget("pause", {.depth = 1e7}) {
    part_ = "obj_int_pause_pause";
    ops["Hide"] = [this] { Leave(); };
  }

  void Init(double z) override {
    Widget::Init(z);
    for (const Name away : {"pause_show_command", "app_paused_message"}) {
      bus::Subscribe(away, [this](const Value&) { Enter(); });
    }
    for (const Name back : {"pause_hide_command", "app_resumed_message", "app_unpaused_message"}) {
      bus::Subscribe(back, [this](const Value&) { Leave(); });
    }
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

  void Leave() {
    if (state() != Hidden) Hide();
    if (held_) Release();
  }

  void Hold() {
    held_ = Held{level::Paused(), sound::AllPaused(), {}};
    level::Pause(true);
    sound::PauseAll(true);
    video::Pause(Film(), true);
    for (const std::string dialog : {"int_dialog_character", "int_dialog_story"}) {
      if (!scene::Get(dialog).active) continue;
      scene::Set(dialog, {.active = false});
      held_->dialogs.push_back(dialog);
    }
  }

  void Release() {
    level::Pause(held_->level);
    sound::PauseAll(held_->sounds);
    video::Pause(Film(), held_->sounds);  // they are paused together
    scene::SetAll(held_->dialogs, {.active = true});
    held_.reset();
  }

  static std::string Film() {
    return modules::Argument<std::string>(
        modules::Call("int_dialog_video", "GetDialogVideoActive"));
  }

  void ShowAnim(const Fn& end) override {
    anim::Stop(part_, anim::Alpha);
    scene::Set(part_, {.alpha = 1});
    end();
  }
  void HideAnim(const Fn& end) override { Way{.object = part_}.Go(end); }

  std::optional<Held> held_;
};

}  // namespace

std::unique_ptr<modules::Module> int_pause() { return std::make_unique<Pause>(); }

}  // namespace interface
