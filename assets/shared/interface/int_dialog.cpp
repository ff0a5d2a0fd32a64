#include "assets/rules/port.h"
#include "assets/rules/puzzles.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// Catches every press beside the box. Only the info button switches it on: rules that a player has
// read go with a press anywhere. Until then the puzzle stands still.
constexpr char kOutside[] = "obj_dialog_transpanent_focus";

// The message box of the game: why there is no hint, how a puzzle is played. Beside a puzzle it
// lies over the bar, so that it covers nothing of it. It stays until it is pressed.
class TextDialog : public Widget {
 public:
  TextDialog() : Widget("dialog", {.depth = 26}) { part_ = root_; }

  void Init(double z) override {
    Widget::Init(z);
    scene::Set(root_, {.active = false, .visible = false, .input = false});
    for (const std::string& object : Names{root_, "obj_dialog_transpanent", kOutside})
      scene::Set(object, {.press = [this] { Hide(); }});
  }

  void Show(const std::string& text, Point at) {
    const bool puzzle = !common_impl::GetCurrentMgName().empty();
    DialogTaskMakesWay(root_, puzzle);  // it would look out from behind the box
    puzzle ? Lay(text, {512, 706}, {800, 124}) : Lay(text, at, {518, 246});
    Widget::Show();
  }

  void Hide() {
    if (scene::Get(kOutside).input) level::Pause(false);
    scene::Set(kOutside, {.input = false});
    DialogTaskMakesWay(root_, false);
    Widget::Hide();
  }

  bool IsUp() const { return state() == Showing || state() == Shown; }

 private:
  void Lay(const std::string& text, Point at, Point size) const {
    constexpr double kMargin = 39;
    // German and French say the same with more letters.
    const double letters = port::ios_lang() == "en" ? 18 : 16;
    scene::Set("txt_int_dialog",
               {.text = text, .font_size = letters, .wrap = size.x - 2 * kMargin});
    FrameGridSet(root_, {size.x, size.y, 58, 58, 2, 2});
    const Rect area = {-size.x / 2, -size.y / 2, size.x, size.y};
    scene::SetAll({root_, "obj_dialog_transpanent"}, {.hit = area});
    scene::Set(root_, {.input = true, .x = at.x, .y = at.y});
  }
};

TextDialog* TheTextDialog() { return modules::As<TextDialog>("int_dialog"); }

}  // namespace

void DialogShow(const std::string& text, double x, double y) {
  if (TheTextDialog()) TheTextDialog()->Show(text, {x, y});
}
void DialogHide() {
  if (TheTextDialog()) TheTextDialog()->Hide();
}
bool DialogIsUp() { return TheTextDialog() && TheTextDialog()->IsUp(); }

std::unique_ptr<modules::Module> int_dialog() { return std::make_unique<TextDialog>(); }

}  // namespace interface
