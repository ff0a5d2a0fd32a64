/*
 * Keeps the stack of modal windows and answers the back key. WindowShow loads a window's module if
 * needed and puts the window on top; WindowHide takes it out from any depth. The stack changes at
 * once while the flights take 0.3 seconds, so input is granted at the end of an animation and only
 * to the window that is then on top. One backdrop serves the whole stack, from the first window to
 * the last. With no window open, GetIntShown goes on to dialogs, inventory, guide, map, hint and
 * tutorial, and closes the first it finds.
 */
#include "assets/rules/hints.h"
#include "assets/rules/item_zoom.h"
#include "assets/rules/map.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

constexpr char kHub[] = "int_window_hub";
constexpr char kBackdrop[] = "spr_int_window_blackback";
constexpr double kSeconds = 0.3;

// Modal windows over the game. They stack: what lies below the top one is dimmed and deaf. Each
// flies in from a point, and back to it when it closes.
class Windows : public Widget {
 public:
  Windows() : Widget("window", {.depth = 664}) {}

  void Init(double z) override { scene::Create(scene::Group, kHub, "interface_layer", {.z = z}); }

  void Show(const std::string& window, Point begin, Point end) {
    // A window that is already open is left as it is, which keeps names unique in the stack; Find
    // and IsTop rely on that.
    if (Find(window) != stack_.end()) return;
    // The colour is reset because a window closed from below the top is still dimmed from Shade.
    scene::Set(window, {.input = false, .r = 1, .g = 1, .b = 1});
    scene::Attach(window, kHub);
    // Must come before the push, while back() is still the window about to be covered.
    stack_.empty() ? ShowBackdrop() : Shade(stack_.back().name);
    stack_.push_back({window, begin});
    anim::Run(window, anim::Scale, {{0, 0, 0}, {kSeconds, 0, 1}});
    // Stays invisible for the first 0.15 seconds, then fades in over the other 0.15.
    anim::Run(window, anim::Alpha, {{0, 2, 0}, {kSeconds / 2, 2, 0}, {kSeconds, 2, 1}});
    anim::Run(window, anim::Place, {{0, 0, begin.x, begin.y}, {kSeconds, 0, end.x, end.y}},
              [this, window] { scene::Set(window, {.input = IsTop(window)}); });
  }

  void Hide(const std::string& window) {
    const auto entry = Find(window);
    if (entry == stack_.end()) return;
    // Both this and the way home are read before the erase, which invalidates `entry` and changes
    // the top.
    const bool was_top = IsTop(window);
    const Point home = entry->from;
    stack_.erase(entry);
    // With A, B and C open, closing B leaves C on top and nothing is brightened; closing C then
    // brightens A.
    if (stack_.empty())
      HideBackdrop();
    else if (was_top)
      Brighten(stack_.back().name);
    scene::Set(window, {.input = false});
    anim::Run(window, anim::Scale, {{0, 0, 1}, {kSeconds, 0, 0}});
    anim::Run(window, anim::Alpha, {{0, 1, 1}, {kSeconds / 2, 1, 0}, {kSeconds, 1, 0}});
    anim::Run(window, anim::Place, {{kSeconds, 0, home.x, home.y}},
              [window] { scene::Detach(window); });
  }

  // The phone's back key closes what lies on top, whatever it is. False: nothing was open.
  bool GetIntShown() {
    if (!stack_.empty()) return CloseTop(), true;
    // Without room names none of the steps below is tried, and the key counts as unanswered.
    if (common::game().room_names.empty()) return false;
    if (DialogIsUp()) return DialogHide(), true;
    if (!GetCurrentInv().empty()) return common_impl::HideDeployInv(), true;
    if (StrategyGuideIsActive()) return StrategyGuideHide(), true;
    if (common_impl::is_in_map()) return LeaveMap(), true;
    if (!common_impl::HintDialog().empty()) return DialogHintHide(), true;
    // More than a query: it answers "yes" to a tutorial page that is fully shown, and is false
    // while the page still fades.
    return GetTutorialActive();
  }

 private:
  struct Entry {
    std::string name;
    Point from;
  };

  std::vector<Entry>::iterator Find(const std::string& window) {
    return std::find_if(stack_.begin(), stack_.end(),
                        [&](const Entry& entry) { return entry.name == window; });
  }
  bool IsTop(const std::string& window) const {
    return !stack_.empty() && stack_.back().name == window;
  }

  static void ShowBackdrop() {
    scene::Set(kBackdrop, {.active = true, .visible = true, .input = true});
    scene::Attach(kBackdrop, kHub);
    anim::Run(kBackdrop, anim::Alpha, {{0, 0, 0}, {kSeconds, 0, 0.6}});
  }
  static void HideBackdrop() {
    anim::Run(kBackdrop, anim::Alpha, {{0, 0, 0.6}, {kSeconds, 0, 0}}, [] {
      scene::Set(kBackdrop, {.active = false, .visible = false, .input = false});
      scene::Detach(kBackdrop);
    });
  }

  static void Shade(const std::string& window) {
    scene::Set(window, {.input = false});
    anim::Run(window, anim::Color, {{0, 0, 1}, {kSeconds, 0, 0.5}});
  }
  void Brighten(const std::string& window) {
    anim::Run(window, anim::Color, {{0, 0, 0.5}, {kSeconds, 0, 1}},
              [this, window] { scene::Set(window, {.input = IsTop(window)}); });
  }

  void CloseTop() {
    // A copy, since Hide erases the entry that owns the name.
    const std::string window = stack_.back().name;
    // For "wnd_dialog_abc" the dialog "abc" is asked first, and a true answer means that Hide is
    // not called here.
    const std::string prefix = "wnd_dialog_";
    if (!window.starts_with(prefix) || !common::DialogWindowBack(window.substr(prefix.size())))
      Hide(window);
    // Hide has already shortened the stack, so the level resumes while the last window is still
    // flying out.
    if (stack_.empty()) level::Pause(false);
  }

  // The map leads to the galleries, and the key leads back out of them.
  static void LeaveMap() {
    const std::string room = room::GetCurrent();
    const bool gallery =
        room == "rm_achievements" || room == "rm_collectibles" || room == "rm_collectibles2";
    // The cast gives both branches the type void, as the conditional needs.
    gallery ? void(modules::Call(room, "Hide")) : MapClose();
  }

  std::vector<Entry> stack_;  // top last
};

Windows* TheWindows() { return modules::As<Windows>("int_window"); }

}  // namespace

void WindowShow(const std::string& module_path, const std::string& module,
                const std::string& window, const Fn& shown, Point begin, Point end) {
  if (!TheWindows()) return;
  // Init runs only when the module is loaded here, not each time its window opens.
  if (!modules::Find(module)) {
    modules::Load(module_path);
    modules::Call(module, "Init");
  }
  TheWindows()->Show(window, begin, end);
  // Called at once, before the flight ends, and also when the window was open already.
  if (shown) shown();
}
void WindowHide(const std::string& window) {
  if (TheWindows()) TheWindows()->Hide(window);
}

bool GetIntShown() { return TheWindows() && TheWindows()->GetIntShown(); }

std::unique_ptr<modules::Module> int_window() { return std::make_unique<Windows>(); }

}  // namespace interface
