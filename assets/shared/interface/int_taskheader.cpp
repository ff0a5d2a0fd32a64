#include "assets/shared/interface/widget.h"
#include "assets/shared/interface/widgets.h"

namespace interface {
namespace {

constexpr Name kTabs[] = {"inventory", "taskpanel"};

// Two tabs over the foot of the stage while a search is on: they bring the inventory bar or the
// list of the search to the front. The level must add it before these two.
class TaskHeader : public Widget {
 public:
  TaskHeader() : Widget("taskheader", {.depth = 9, .tall_phone = Placement::SqueezedAndCut}) {
    part_ = root_;
  }

  void Init(double z) override {
    Widget::Init(z);
    scene::Set(root_, {.active = false, .visible = false, .input = false});
    for (const Name tab : kTabs) {
      const std::string name(tab);
      Button("obj_int_taskheader_" + name, [this, name] { MouseDown(name); });
    }
  }

  void MouseDown(const std::string& tab) {
    if (IsUp()) Select(tab == "taskpanel");
  }

  void Show() {
    if (IsUp()) return;
    Select(true);
    InventoryHoldUp(true);
    Widget::Show();
  }

  void Hide() {
    if (!IsUp()) return;
    Select(true);
    InventoryHoldUp(false);
    Widget::Hide([] { WidgetSetInput(InterfaceWidget_Inventory, true); });
  }

 private:
  bool IsUp() const { return state() == Showing || state() == Shown; }

  void Select(bool tasks) {
    if (tasks != std::exchange(tasks_, tasks)) {
      Move("int_taskpanel", tasks ? 1 : -1);
      Move("int_inventory", tasks ? -1 : 1);
    }
    WidgetSetInput(InterfaceWidget_Inventory, !tasks);
    // The tab in front is lit, and has nothing to offer to the pointer.
    for (const Name tab : kTabs) {
      const bool front = (tab == "taskpanel") == tasks;
      const std::string name = "int_taskheader_" + std::string(tab);
      scene::Set("obj_" + name, {.input = !front});
      Fade("spr_" + name + "_focus", front);
    }
  }

  static void Move(const std::string& widget, double steps) {
    scene::Set(widget, {.z = scene::Get(widget).z + steps});
  }

  bool tasks_ = true;  // is in front of the bar
};

TaskHeader* TheTaskHeader() { return modules::As<TaskHeader>("int_taskheader"); }

}  // namespace

void TaskHeaderShow() {
  if (TheTaskHeader()) TheTaskHeader()->Show();
}
void TaskHeaderHide() {
  if (TheTaskHeader()) TheTaskHeader()->Hide();
}
void TaskHeaderMouseDown(const std::string& tab) {
  if (TheTaskHeader()) TheTaskHeader()->MouseDown(tab);
}

std::unique_ptr<modules::Module> int_taskheader() { return std::make_unique<TaskHeader>(); }

}  // namespace interface
