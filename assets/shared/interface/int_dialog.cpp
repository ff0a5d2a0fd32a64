#include "assets/levels/common/port.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

// Catches every press beside the box. Only the info button switches it on: rules that a player has
// read go with a press anywhere. Until then the puzzle stands still.
constexpr char kOutside[] = "obj_dialog_transpanent_focus";
constexpr char kRead[] = "tmr_int_dialog";

// The message box of the game: why there is no hint, how a puzzle is played. Rules stay until they
// are pressed away, all else goes once it could be read.
class TextDialog : public Widget {
 public:
  TextDialog() : Widget("dialog", {.depth = 26}) { part_ = root_; }

  void Init(double z) override {
    Widget::Init(z);
    constexpr Point kSize = {518, 246};
    FrameGridSet(root_, {kSize.x, kSize.y, 258, 122, 2, 2});
    scene::Set(root_, {.active = false,
                       .visible = false,
                       .input = false,
                       .hit = Rect{-kSize.x / 2, -kSize.y / 2, kSize.x, kSize.y}});
    scene::Create(scene::Timer, kRead, root_);
    for (const std::string& object : Names{root_, "obj_dialog_transpanent", kOutside})
      scene::Set(object, {.press = [this] { Hide(); }});
    // German and French say the same with more letters.
    if (port::ios_lang() != "en") scene::Set("txt_int_dialog", {.font_size = 16});
  }

  void Show(const std::string& text, double x, double y) {
    scene::Set("txt_int_dialog", {.text = text});
    scene::Set(root_, {.input = true, .x = x, .y = y});
    Widget::Show();
    const double to_read = 2.5 + 0.06 * double(strings::Get(text).size());
    timer::Run(kRead, to_read, [this] {
      if (IsUp() && !scene::Get(kOutside).input) Hide();
    });
  }

  void Hide() {
    if (scene::Get(kOutside).input) level::Pause(false);
    scene::Set(kOutside, {.input = false});
    Widget::Hide();
  }

  bool IsUp() const { return state() == Showing || state() == Shown; }
};

TextDialog* TheTextDialog() { return modules::As<TextDialog>("int_dialog"); }

}  // namespace

void DialogShow(const std::string& text, double x, double y) {
  if (TheTextDialog()) TheTextDialog()->Show(text, x, y);
}
void DialogHide() {
  if (TheTextDialog()) TheTextDialog()->Hide();
}
bool DialogIsUp() { return TheTextDialog() && TheTextDialog()->IsUp(); }

std::unique_ptr<modules::Module> int_dialog() { return std::make_unique<TextDialog>(); }

}  // namespace interface
