/*
 * Moves the list of a search on the header's own timetable, so that both rise and sink as one
 * piece, and answers a find with an effect on its line. The constructor leaves the heights empty,
 * since both slides here take theirs from the header's constants.
 */
#include "assets/interface/taskheader_slide.h"
#include "assets/shared/interface/int_taskpanel.h"
#include "assets/shared/interface/item_row.h"

namespace interface {
namespace {

// The list of a search under the task header. What was found flies to its line.
class HeaderTaskPanelSkin : public TaskPanelSkin {
 public:
  HeaderTaskPanelSkin()
      : TaskPanelSkin({.open = {1, 0.89411, 0.78},
                       .marked = {1, 0.705882, 0.368627},
                       .completed = {0.552941, 0.454902, 0.443137}},
                      {}) {}

  void Init() override { scene::Set("obj_int_taskpanel", {.y = 62}); }

  void ShowAnim(const Fn& end) override { RiseWithHeader(root, kAbove, end); }
  void HideAnim(const Fn& end) override { SinkWithHeader(root, kAbove, end); }

  // The flight, a glow of 0.3 seconds and a fade of 0.3 follow one another, each started by the
  // end of the last. The caller's end runs at full glow, before the fade; the effect is taken off
  // only once the line has faded.
  void CompleteTaskAnim(const std::string& object, int line, bool, const Fn& end) const override {
    const std::string target = "spr_int_taskpanel_task_" + std::to_string(line);
    scene::Set(object, {.fx = "assets/interface/resources/fx/p_hint_selection"});
    Fly("scene_to_taskpanel", object, target,
        [target, end] {
          scene::Set(target, {.fx = "assets/interface/resources/fx/tasks"});
          anim::Run(target, anim::Alpha, {{0, 0, 0}, {0.3, 0, 1}}, [target, end] {
            end();
            anim::Run(target, anim::Alpha, {{0.3, 0, 0}},
                      [target] { scene::Set(target, {.fx = ""}); });
          });
        },
        {{"red_time", 0.2}});
  }

 private:
  // Added to the header's heights, it puts the panel at 661 when shown and 839 when hidden.
  static constexpr double kAbove = -15;  // the header
};

}  // namespace

std::unique_ptr<modules::Module> int_taskheader_taskpanel_impl() {
  return std::make_unique<HeaderTaskPanelSkin>();
}

}  // namespace interface
