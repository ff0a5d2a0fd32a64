#include <cmath>

#include "assets/rules/tutorial.h"
#include "assets/shared/audio.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"
#include "platform/input_events.h"

namespace interface {
namespace {

constexpr char kBox[] = "int_tutorial_impl";
constexpr char kTip[] = "txt_int_tutorial";
constexpr char kTipBlocker[] = "obj_int_tutorial_input";       // takes every press beside the box
constexpr char kBesideTip[] = "obj_int_tutorial_transpanent";  // too, and a press closes the page
constexpr char kRetry[] = "tmr_int_tutorial";

// One page of the tutorial: a box, and arrows that point at what it speaks of. Which page is shown,
// and what an answer means, the rules of the game decide.
class Tutorial : public Widget {
 public:
  Tutorial() : Widget("tutorial", {.depth = 27}) { part_ = kBox; }

  void Init(double z) override {
    Widget::Init(z);
    scene::Attach(kRetry, "int_top");
    scene::Attach(kTipBlocker, root_);
    scene::Attach(kBesideTip, root_);
    scene::Set(root_, {.alpha = 0});
    scene::Set(kBox, {.active = false, .visible = false, .input = false});
    Button(
        "obj_int_tutorial_buttons_left", [this] { Answer("yes"); }, kGlow);
    Button(
        "obj_int_tutorial_buttons_mid", [this] { Answer("skipall"); }, kGlow);
    Button(
        "obj_int_tutorial_buttons_right", [this] { Answer("no"); }, kGlow);
    scene::Set(kBesideTip, {.press = [this] { PressBeside(); }});
  }

  bool Read() const {
    const bool shown = state() == Shown;
    if (shown) Answer("yes");
    return shown;
  }
  bool IsActive() const { return state() != Hidden; }
  bool IsOpen() const { return state() == Showing || state() == Shown; }
  bool waits = false;  // the next page

  void Show(const std::string& text, bool blocks, Point at,
            const std::vector<tutorial_arrow>& arrows) {
    if (IsActive()) return;
    for (const tutorial_arrow& arrow : arrows) AddArrow(arrow);
    Lay(text, at);
    scene::Set(kTipBlocker, {.input = blocks});
    scene::Set(kBesideTip, {.input = false});
    Widget::Show([blocks] { scene::Set(kBesideTip, {.input = !blocks}); });
  }

  void MakeRoom() {
    if (state() == Shown) Hide();
  }

  void Hide() {
    if (!IsOpen()) return;
    for (const std::string& arrow : arrows_) {
      anim::Run(arrow, anim::Alpha, {{0, 2, 1}, {kSeconds, 2, 0}},
                [arrow] { scene::Delete(arrow); });
    }
    arrows_.clear();
    scene::Set(kTipBlocker, {.input = true});
    scene::Set(kBesideTip, {.input = false});
    Widget::Hide([] { scene::Set(kTipBlocker, {.input = false}); });
  }

 private:
  // Whoever does what the page asks for has read it, and need not do it twice.
  void PressBeside() {
    common_impl::Tutorial_Click("empty");
    if (state() == Shown) return;
    scene::Set(kTipBlocker, {.input = false});
    input::Press(input::Pointer());
    scene::Set(kTipBlocker, {.input = true});
  }

  static constexpr double kSeconds = 0.3;
  static inline const Glow kGlow = {.even = true};

  void Answer(const std::string& button) const {
    common::PlayAudio("sfx", "aud_menu_click");
    if (state() == Shown) bus::Send("Event_Tutorial_Click", {{"button_id", button}});
  }

  // The box is as high as its text needs, its width never changes.
  void Lay(const std::string& text, Point at) const {
    const bool first = text == "str_tutorial_page_1";
    scene::Set("txt_int_tutorial_buttons_left",
               {.text = first ? "str_int_tutorial_yes" : "str_int_tutorial_ok"});
    scene::Set(kTip, {.text = text});
    const Point size = {518, std::max(scene::Size(kTip).y + 2, 246.0)};
    FrameGridSet(root_, {size.x, size.y, 258, 122, 2, 2});
    scene::Set(
        kBox,
        {.x = at.x, .y = at.y, .z = 1, .hit = Rect{-size.x / 2, -size.y / 2, size.x, size.y}});
  }

  // It hangs on what it points at, or on the stage, and nods in its own direction.
  void AddArrow(const tutorial_arrow& arrow) {
    const std::string name = "spr_int_tutorial_arrow_" + std::to_string(arrows_.size() + 1);
    arrows_.push_back(name);
    scene::Clone("spr_int_tutorial_arrow", name, arrow.target.empty() ? root_ : arrow.target);
    scene::Set(name, {.angle = arrow.angle});
    const Point at = arrow.at;
    const Point nod = {at.x + 20 * std::sin(arrow.angle), at.y + 20 * std::cos(arrow.angle)};
    anim::Loop(name, anim::Place,
               {{0, 3, at.x, at.y}, {0.7, 3, nod.x, nod.y}, {1.4, 3, at.x, at.y}});
    anim::Run(name, anim::Alpha, {{0, 3, 0}, {kSeconds, 3, 1}});
  }

  std::vector<std::string> arrows_;
};

Tutorial* TheTutorial() { return modules::As<Tutorial>("int_tutorial"); }

}  // namespace

// A page never takes the place of another: it waits until that one has closed. So it does for a
// talk and a film.
void TutorialShow(const std::string& text, bool blocks, Point at,
                  const std::vector<tutorial_arrow>& arrows) {
  if (!TheTutorial()) return;
  const bool told =
      !GetDialogVideoActive().empty() || scene::Get("obj_int_dialog_character_input").input;
  TheTutorial()->waits = told || TheTutorial()->IsActive();
  if (!TheTutorial()->waits) return TheTutorial()->Show(text, blocks, at, arrows);
  TheTutorial()->MakeRoom();
  timer::Run(kRetry, 0.1, [=] { TutorialShow(text, blocks, at, arrows); });
}
void TutorialHide() {
  if (!TheTutorial()) return;
  timer::Stop(kRetry);
  TheTutorial()->waits = false;
  TheTutorial()->Hide();
}

bool TutorialIsUp() { return TheTutorial() && (TheTutorial()->IsOpen() || TheTutorial()->waits); }

bool GetTutorialActive() { return TheTutorial() && TheTutorial()->Read(); }

std::unique_ptr<modules::Module> int_tutorial() { return std::make_unique<Tutorial>(); }

}  // namespace interface
