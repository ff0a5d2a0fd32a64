/*
 * Shows a caption after a short delay, sized to its words and kept within the visible width. Show
 * only starts the timer; Lay then sets the words, measures them, fits the frame and runs the
 * animations from the start point to the end point. Hide cancels a caption that is still waiting
 * or shrinks one that is up, and up_ tells the two cases apart.
 */
#include "assets/rules/port.h"
#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

constexpr char kCaption[] = "obj_int_popup_impl";
constexpr char kWords[] = "txt_int_popup";
constexpr char kDelay[] = "tmr_int_popup_show";

// The small label that names a place while the pointer rests on its gate. It grows out of its
// start point to where the visible stage has room for it.
class Popup : public Widget {
 public:
  Popup() : Widget("popup", {.depth = 27, .makes_way = Occasion::Gallery}) {}

  void Init(double z) override {
    Widget::Init(z);
    scene::Attach(kDelay, "int_top");
  }

  void Show(const std::string& text, Names parameters) {
    // Lay reads five parameters by index. Given two, the other three become empty; a sixth would
    // be dropped.
    parameters.resize(5);
    timer::Run(kDelay, 0.35, [this, text, parameters] { Lay(text, parameters); });
  }

  void Hide() {
    // Comes before the check of up_, because a caption still waiting for its delay is not up yet
    // and must be called off too.
    timer::Stop(kDelay);
    // The animations below start from full size and opacity, so without this a caption that is not
    // up would flash.
    if (!up_) return;
    up_ = false;
    anim::Run(kCaption, anim::Alpha, {{0, 2, 1}, {kSeconds, 2, 0}});
    anim::Run(kCaption, anim::Scale, {{0, 2, 1}, {kSeconds, 2, 0}},
              [] { scene::Set(kCaption, {.active = false, .visible = false}); });
  }

 private:
  static constexpr double kSeconds = 0.2;

  void Lay(const std::string& text, const Names& parameters) {
    up_ = true;
    scene::Set(kWords, {.text = text,
                        .param0 = parameters[0],
                        .param1 = parameters[1],
                        .param2 = parameters[2],
                        .param3 = parameters[3],
                        .param4 = parameters[4]});
    const Point begin = Begin(text);
    // Measured after the text and its parameters are set, because they determine the size. The
    // frame adds 28 to the width and 14 to the height, and its own size is then read back for
    // placing it.
    const Point words = scene::Size(kWords);
    FrameGridSet("int_popup", {words.x + 28, words.y + 14, 14, 12, 32, 8});
    const Rect frame = scene::Get("grd_int_popup").hit;
    const Point end = End(begin, {frame.w, frame.h});
    scene::Set(kCaption, {.active = true, .visible = true});
    anim::Run(kCaption, anim::Alpha, {{0, 1, 0}, {kSeconds, 1, 1}});
    anim::Run(kCaption, anim::Place, {{0, 1, begin.x, begin.y}, {kSeconds, 1, end.x, end.y}});
    anim::Run(kCaption, anim::Scale, {{0, 1, 0}, {kSeconds, 1, 1}});
  }

  // Captions of gates and items stand where no finger covers them, and go by themselves.
  static Point Begin(const std::string& text) {
    if (text.find("inv_") == std::string::npos && text.find("pop_") == std::string::npos)
      return input::Pointer();
    port::ShowPopUp();
    return {512, 632};  // clear of an objective
  }

  // Gives the centre of the caption. Normally it stands above the start point: with no wide-screen
  // offset, a start at 100 500 and a size of 300 by 40, y is 500 - 20 - 20 = 460. Since 100 is
  // less than half the width, x becomes 150 + 20 = 170, which leaves a gap of 20 at the left edge.
  static Point End(Point begin, Point size) {
    constexpr double kGap = 20, kCursor = 32;
    const double left = -WideScreenOffset(), right = 1024 + WideScreenOffset();
    // From a start at 600 30 the same caption goes below and to the left, to 430 70. From 200 30
    // it would not fit on the left, so it goes right to 402, with kCursor added to clear the
    // pointer.
    if (begin.y < size.y) {  // no room above
      const bool at_edge = begin.x < left + size.x;
      const double aside = size.x / 2 + kGap;
      return {at_edge ? begin.x + aside + kCursor : begin.x - aside, begin.y + size.y / 2 + kGap};
    }
    Point end = {begin.x, begin.y - size.y / 2 - kGap};
    if (begin.x < left + size.x / 2) end.x = left + size.x / 2 + kGap;
    if (begin.x > right - size.x / 2) end.x = right - size.x / 2 - kGap;
    return end;
  }

  bool up_ = false;
};

Popup* ThePopup() { return modules::As<Popup>("int_popup"); }

}  // namespace

void PopupShow(const std::string& text, const Names& parameters) {
  if (ThePopup()) ThePopup()->Show(text, parameters);
}
void PopupHide() {
  if (ThePopup()) ThePopup()->Hide();
}

std::unique_ptr<modules::Module> int_popup() { return std::make_unique<Popup>(); }

}  // namespace interface
