#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

// The strip with short remarks. One stays until the player presses it, or has read it and goes on,
// another takes its place, or a cut-scene or a talk begins.
class BlackBarText : public Widget {
 public:
  BlackBarText() : Widget("blackbartext", {.depth = 1500}) { part_ = root_; }

  void Init(double z) override {
    Widget::Init(z);
    scene::Set(root_, {.input = false});
    scene::Set("obj_int_blackbartext_transpanent", {.press = [this] { Hide(); }});
    bus::Subscribe("press_message", [this](const Value&) {
      goes_on_ = true;
      LeaveBehind();
    });
  }

  bool IsUp() const { return next_ || state() == Showing || state() == Shown; }

  // A remark that is up makes way first. Of several that come meanwhile only the last is shown.
  void Show(const std::string& text) {
    if (!IsUp()) return Say(text);
    next_ = text;
    Widget::Hide([this] { Say(*std::exchange(next_, {})); });
  }

  // This one has had its day. Another that has taken its place stays.
  void Withdraw(const std::string& text) {
    if (next_.value_or(scene::Get("txt_int_blackbartext").text) == text) Hide();
  }

  void Hide() {
    if (!IsUp()) return;
    next_.reset();
    Widget::Hide();
  }

 private:
  // What he does next may make it untrue.
  void LeaveBehind() {
    if (is_read_ && goes_on_ && !next_) Hide();
  }

  // Long remarks take more lines, and the bar comes further down with them.
  void Say(const std::string& text) {
    constexpr double kTwoLines = 48;
    constexpr double kToRead = 3;
    is_read_ = goes_on_ = false;
    timer::Run("tmr_int_blackbartext", kToRead, [this] {
      is_read_ = true;
      LeaveBehind();
    });
    scene::Set("txt_int_blackbartext", {.text = text});
    const double down = std::max(0.0, scene::Size("txt_int_blackbartext").y - kTwoLines);
    scene::Set("anm_int_blackbartext", {.y = 300 + down});
    scene::Set("txt_int_blackbartext", {.y = 300 + down / 2});
    Widget::Show();
  }

  std::optional<std::string> next_;
  bool is_read_ = false, goes_on_ = false;  // the player
};

BlackBarText* TheBlackBarText() { return modules::As<BlackBarText>("int_blackbartext"); }

}  // namespace

void BBTShow(const std::string& text) {
  if (TheBlackBarText()) TheBlackBarText()->Show(text);
}

bool BBTIsShown() { return TheBlackBarText() && TheBlackBarText()->IsUp(); }

void BBTHide() {
  if (TheBlackBarText()) TheBlackBarText()->Hide();
}
void BBTWithdraw(const std::string& text) {
  if (TheBlackBarText()) TheBlackBarText()->Withdraw(text);
}

std::unique_ptr<modules::Module> int_blackbartext() { return std::make_unique<BlackBarText>(); }

}  // namespace interface
