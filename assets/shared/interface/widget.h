#pragma once
#include "assets/shared/interface/interface.h"

// What all widgets have in common. A widget is a module int_<x>, which decides what happens, and
// for most a skin int_<x>_impl in assets/interface, which knows layout and movements and brings the
// scene data. There lie the widgets that only this game has, too. What a widget asks of its skin is
// declared in the widget's header, and defined with the skin. Operations of interface.h that ask a
// widget stand at the end of its file; they reach it with modules::As, null where the level has
// none.
namespace interface {

double WideScreenOffset();  // half of what the stage is wider than 1024

// Steps of the story run again after a load: what they give or take neither flies nor waits.
bool IsReplayed();

// How most widgets come and go: something fades or slides from where it is hidden to where it is
// shown, and back. That always takes the whole time, so a press in the middle is seen to be
// answered.
struct Transition {
  std::string object = {};
  anim::Property property = anim::Alpha;
  double hidden = 0, shown = 1;
  double seconds = 0.3;
  int coming = 3, going = 3;  // the easing
  bool locks = false;         // meanwhile nothing can be pressed

  void Come(const Fn& end) const;
  void Go(const Fn& end) const;

 private:
  void Run(double from, double to, int easing, const Fn& end) const;
};

class Skin : public modules::Module {
 public:
  // On a wide stage a widget moves out with its left (-1) or right (1) edge. What slides inside it
  // needs to know nothing of that.
  explicit Skin(const std::string& x, int side = 0, const Transition& transition = {});

  virtual void Init() {}              // once, when the scene data is there
  virtual void WideScreenUpdate() {}  // first, and whenever the width of the stage has changed
  virtual void ShowAnim(const Fn& end) { transition_.Come(end); }
  virtual void HideAnim(const Fn& end) { transition_.Go(end); }

  const std::string root;
  const int side;

 protected:
  Transition transition_;
};

// How a widget gets along with the others.
struct Placement {
  double depth = 0;                        // larger ones lie in front
  std::optional<Occasion> makes_way = {};  // none: it always stays
  // One phone is taller than the stage. There a widget is squeezed a little and cut off at the
  // stage's edges, unless it fills the screen or hangs on another one.
  enum { AsItIs, Squeezed, SqueezedAndCut } tall_phone = AsItIs;
};

class Widget : public modules::Module {
 public:
  explicit Widget(const std::string& x, const Placement& placement = {});

  const Placement placement;
  const std::string& root() const { return root_; }  // int_<x>

  virtual void Init(double z);  // as here: with a skin, in the interface layer
  virtual void WideScreenUpdate();
  // What the player's record tells of it: once that is there, and when the level is left.
  virtual void Load() {}
  virtual void Save() {}

  // The part is shown, the skin plays, then it takes input; and the other way round. What is
  // overtaken by its opposite does not report.
  void Show(const Fn& then = {});
  void Hide(const Fn& then = {});

 protected:
  virtual void ShowAnim(const Fn& end) { skin_ ? skin_->ShowAnim(end) : transition_.Come(end); }
  virtual void HideAnim(const Fn& end) { skin_ ? skin_->HideAnim(end) : transition_.Go(end); }

  void LoadImplementation(const std::string& file = "");  // by default int_<x>_impl
  void Attach(double z, const std::string& parent = "interface_layer");

  enum State { Hidden, Showing, Shown, Hiding };
  State state() const { return state_; }

  const std::string root_;  // int_<x>
  std::string part_;        // what Show and Hide switch: obj_int_<x>_impl_root
  Skin* skin_ = nullptr;
  Transition transition_;  // without a skin

 private:
  State state_ = Hidden;
  int turn_ = 0;
};

}  // namespace interface
