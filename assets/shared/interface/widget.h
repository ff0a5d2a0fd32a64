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

// Under the pointer an object changes the cursor and fades its glow in, if it has one, and later
// out again.
struct Glow {
  std::string sprite = {};  // by default spr_<object without its prefix>_focus
  int cursor = CURSOR_HAND;
  double seconds = 0.3;
  bool even = false;  // as fast at its beginning as at its end
  std::string sound = {};
};
void Hover(const std::string& object, const Glow& glow = {});
void Button(const std::string& object, const Fn& press, const Glow& glow = {});  // and a press

// Steps of the story run again after a load: what they give or take neither flies nor waits.
bool IsReplayed();

class Skin : public modules::Module {
 public:
  // On a wide stage a widget moves out with its left (-1) or right (1) edge. What slides inside it
  // needs to know nothing of that.
  explicit Skin(const std::string& x, int side = 0);

  virtual void Init() {}                 // once, when the scene data is there
  virtual void WideScreenUpdate() {}     // first, and whenever the width of the stage has changed
  virtual void ShowAnim(const Fn& end);  // without an animation the end follows at once
  virtual void HideAnim(const Fn& end);

  const std::string root;
  const int side;
};

class Widget : public modules::Module {
 public:
  explicit Widget(const std::string& x);

  virtual void Init(double z);  // as here: with a skin, in the interface layer
  virtual void WideScreenUpdate();

  // The part is shown, the skin plays, then it takes input; and the other way round. What is
  // overtaken by its opposite does not report.
  void Show(const Fn& then = {});
  void Hide(const Fn& then = {});

 protected:
  virtual void ShowAnim(const Fn& end);  // the skin's; the end follows at once without one
  virtual void HideAnim(const Fn& end);

  void LoadImplementation(const std::string& file = "");  // by default int_<x>_impl
  void Attach(double z, const std::string& parent = "interface_layer");

  enum State { Hidden, Showing, Shown, Hiding };
  State state() const { return state_; }

  const std::string root_;  // int_<x>
  std::string part_;        // what Show and Hide switch: obj_int_<x>_impl_root
  Skin* skin_ = nullptr;

 private:
  State state_ = Hidden;
  int turn_ = 0;
};

}  // namespace interface
