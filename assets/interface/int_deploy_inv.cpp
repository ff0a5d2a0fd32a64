#include "assets/rules/events.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/puzzles.h"
#include "assets/shared/common.h"
#include "assets/shared/cursors.h"
#include "assets/shared/interface/widget.h"
#include "platform/hooks.h"

namespace interface {
namespace {

constexpr Name kFrame = "spr_int_deploy_inv_back";

// The close-up of an item in the bar: a bag to look into, a casket to open. An item's own module
// can have the hooks PreOpen, Open, PreClose and Close.
class DeployInv : public Widget {
 public:
  DeployInv() : Widget("deploy_inv", {.depth = 9, .makes_way = Occasion::Gallery}) {
    part_ = "obj_int_deploy_inv_root";
    transition_ = {.object = part_, .seconds = 0.5, .locks = true};
  }

  void Init(double z) override {
    // Just behind the bar, the puzzle buttons and the talk of a call, which share its depth.
    Attach(z - 0.5);
    const Fn close = [] { common_impl::HideDeployInv(); };
    Button("spr_int_deploy_inv_close", close, {.seconds = 0.5});
    Button("int_deploy_inv_exit", close,
           {.sprite = "int_deploy_inv_exit_focus", .cursor = CURSOR_DOWN, .seconds = 0.5});
    scene::Set(kFrame, {.press = close});
  }

  void Show(const std::string& item);
  void Hide();
  std::string current() const { return state() == Hidden ? "" : "deploy_inv_" + item_; }

 private:
  void ShowAnim(const Fn& end) override { Widget::ShowAnim(AsOnePicture(end)); }
  void HideAnim(const Fn& end) override { Widget::HideAnim(AsOnePicture(end)); }
  static Fn AsOnePicture(const Fn& end) {
    scene::Set(kFrame, {.cached = true});
    return [end] {
      scene::Set(kFrame, {.cached = false});
      end();
    };
  }

  std::string item_;   // <x> of inv_<x> and deploy_inv_<x>
  std::string parks_;  // where its view hangs while it is closed
};

void DeployInv::Show(const std::string& item) {
  item_ = common::GetObjectName(item);
  const std::string view = "deploy_inv_" + item_;
  parks_ = scene::Parent(view);
  scene::Attach(view, kFrame);
  scene::Set(view, {.x = 0, .y = 0});
  modules::Hook(item_, "PreOpen");
  Widget::Show([this, view] {
    modules::Hook(item_, "Open");
    scene::Set(view, {.active = true, .input = true});
  });
}

void DeployInv::Hide() {
  if (state() != Showing && state() != Shown) return;
  const std::string view = current(), win = "win_" + item_;
  modules::Hook(item_, "PreClose");
  Widget::Hide([this, view] {
    scene::Set(view, {.active = false, .input = false});
    scene::Attach(view, parks_);
    modules::Hook(item_, "Close");
  });
  // However the view is closed, an unsolved puzzle keeps its charge.
  if (common_impl::IsEventStart(win) && !common_impl::IsEventDone(win)) {
    common_impl::MiniGameHide(item_);
  }
}

DeployInv* TheDeployInv() { return modules::As<DeployInv>("int_deploy_inv"); }

}  // namespace

std::string GetCurrentInv() { return TheDeployInv() ? TheDeployInv()->current() : ""; }

void DeployInvShow(const std::string& item) {
  if (TheDeployInv()) TheDeployInv()->Show(item);
}

void DeployInvHide() {
  if (TheDeployInv()) TheDeployInv()->Hide();
}

std::unique_ptr<modules::Module> int_deploy_inv() { return std::make_unique<DeployInv>(); }

}  // namespace interface
