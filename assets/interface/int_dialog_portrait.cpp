#include "assets/interface/agents.h"
#include "assets/levels/common/common_impl.h"

namespace interface {
namespace {

constexpr char kPart[] = "obj_int_dialog_portrait_impl_root";
constexpr char kCard[] = "obj_int_dialog_portrait_root";

// A card that says who the player is from now on, and in which time.
class DialogPortrait : public Widget {
 public:
  DialogPortrait() : Widget("dialog_portrait") {}

  void Init(double z) override {
    Attach(z);
    Button("obj_int_dialog_portrait_button", [this] { Close(); }, {.even = true});
    scene::Set(kPart, {.z = -1,
                       .press = [this] { Close(); },
                       .enter = [] { input::Cursor(CURSOR_DOWN); },
                       .leave = [] { input::Cursor(CURSOR_DEFAULT); }});
  }

  void Open(const std::string& time, const Fn& closed) {
    if (closed) closed_ = closed;
    const std::string agent = CurrentAgentName();
    const std::string text = "str_int_dialog_portrait_";
    scene::Set("txt_int_dialog_portrait_name", {.text = text + agent});
    scene::Set("txt_int_dialog_portrait_time", {.text = text + time});
    scene::Set("spr_int_dialog_portrait_focus",
               {.res = "assets/interface/resources/dialog_portrait/" + agent});
    scene::Set(kPart, {.active = true, .visible = true, .input = true});
    common_impl::PlayAudio("sfx", "aud_new_task");
    anim::Run(root_, anim::Alpha, {{0, 2, 0}, {0.3, 2, 0}, {0.6, 2, 1}});
    anim::Run(kCard, anim::Scale, {{0, 2, 0}, {0.6, 2, 1}}, common_impl::Locked());
  }

 private:
  void Close() {
    anim::Run(root_, anim::Alpha, {{0, 1, 1}, {0.3, 1, 0}, {0.6, 1, 0}});
    anim::Run(kCard, anim::Scale, {{0, 1, 1}, {0.6, 1, 0}}, common_impl::Locked([this] {
                scene::Set(kPart, {.active = false, .visible = false, .input = false});
                if (const Fn closed = std::exchange(closed_, {})) closed();  // may open it again
              }));
  }

  Fn closed_;
};

DialogPortrait* Own() { return modules::As<DialogPortrait>("int_dialog_portrait"); }

}  // namespace

void DialogPortraitShow(const std::string& time, const Fn& closed) {
  if (Own()) Own()->Open(time, closed);
}

std::unique_ptr<modules::Module> int_dialog_portrait() {
  return std::make_unique<DialogPortrait>();
}

}  // namespace interface
