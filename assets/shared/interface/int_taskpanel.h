#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// How the list of things to find is written, comes and goes, and answers a find.
class TaskPanelSkin : public Skin {
 public:
  struct Color {
    double r, g, b;
  };
  struct Colors {
    Color open, marked, completed;
  };
  struct Heights {
    double shown, hidden;
  };
  TaskPanelSkin(const Colors& colors, const Heights& heights)
      : Skin("taskpanel", 0,
             {.object = "int_taskpanel_impl",
              .property = anim::Y,
              .hidden = heights.hidden,
              .shown = heights.shown,
              .seconds = 0.5,
              .coming = 2,
              .going = 1}),
        colors_(colors) {}

  void ClearTasks() const;
  void SetTask(int line, const ho_task& task) const;
  virtual void CompleteTaskAnim(const std::string& object, int line, bool no_sound,
                                const Fn& end) const;

  static constexpr int kLines = 12;  // 1 to 12; what stands further down a list is not shown

 protected:
  const Colors colors_;
};

}  // namespace interface
