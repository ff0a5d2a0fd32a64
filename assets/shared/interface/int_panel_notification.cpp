/*
 * Shows queued notices one at a time. Show appends to the queue, and ShowNext takes the front one
 * if the panel is hidden. Once the panel is in, a timer of four seconds leads to Hide, whose
 * callback calls ShowNext again, so the queue empties itself. The widget's state is what keeps two
 * notices from overlapping.
 */
#include <deque>

#include "assets/shared/interface/widget.h"

namespace interface {
namespace {

constexpr Name kTimer = "tmr_int_panel_notification";

// Short notices that slide in at the left edge, one after another. A type has its own picture in
// the scene data, and may have a button that leads to what it speaks of.
class PanelNotification : public Widget {
 public:
  PanelNotification()
      : Widget("panel_notification", {.depth = 0, .tall_phone = Placement::SqueezedAndCut}) {
    part_ = root_;
  }

  void Init(double z) override {
    Widget::Init(z);
    scene::Set(root_, {.active = false, .visible = false, .input = false});
    for (const std::string type : {"achievement", "coin"}) {
      Button("btn_int_panel_notification_" + type + "_goto", [this] { GoTo(); });
    }
  }

  void Show(const std::string& type, const scene::Props& text) {
    waiting_.push_back({type, text});
    ShowNext();
  }

  void Hide() {
    // A call while the panel is hidden or still moving is ignored.
    if (state() != Shown) return;
    Widget::Hide([this] {
      // The picture goes back to storage before ShowNext overwrites type_, which is still needed
      // here to name it.
      scene::Attach("obj_int_panel_notification_" + type_, "int_panel_notification_storage");
      ShowNext();
    });
  }

 private:
  struct Notice {
    std::string type;
    scene::Props text;
  };

  void ShowNext() {
    if (state() != Hidden || waiting_.empty()) return;
    // A copy, since pop_front destroys the entry.
    const Notice notice = waiting_.front();
    waiting_.pop_front();
    type_ = notice.type;
    scene::Attach("obj_int_panel_notification_" + type_, "int_panel_notification_impl_root");
    scene::Set("txt_int_panel_notification_" + type_, notice.text);
    Widget::Show([this] {
      // The four seconds count from when the panel has come in, not from the request.
      if (!timer::Running(kTimer)) timer::Run(kTimer, 4, [this] { Hide(); });
    });
  }

  void GoTo() {
    // Otherwise the old timer would run on into the next notice: after a press at one second,
    // three seconds would be left to cut that one short.
    timer::Stop(kTimer);
    Hide();
    bus::Send("Event_PanelNotification_Click", {{"notification_type", type_}});
  }

  std::deque<Notice> waiting_;
  std::string type_;  // of the last one
};

PanelNotification* ThePanelNotification() {
  return modules::As<PanelNotification>("int_panel_notification");
}

}  // namespace

void PanelNotificationShow(const std::string& type, const scene::Props& text) {
  if (ThePanelNotification()) ThePanelNotification()->Show(type, text);
}

void PanelNotificationHide() {
  if (ThePanelNotification()) ThePanelNotification()->Hide();
}

std::unique_ptr<modules::Module> int_panel_notification() {
  return std::make_unique<PanelNotification>();
}

}  // namespace interface
