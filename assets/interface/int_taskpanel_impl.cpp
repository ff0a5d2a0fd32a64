#include <algorithm>

#include "assets/rules/found.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/int_taskpanel.h"

namespace interface {

void TaskPanelSkin::ClearTasks() const {
  for (int line = 1; line <= kLines; ++line) {
    scene::Set("txt_int_taskpanel_task_" + std::to_string(line), {.text = ""});
    scene::Set("spr_int_taskpanel_sign_" + std::to_string(line), {.visible = false});
  }
}

// What lies in pieces and what is not there yet each have a sign and a colour of their own. A long
// name is written smaller, to leave its neighbours their room.
void TaskPanelSkin::SetTask(int line, const ho_task& task) const {
  const Color& color = task.marked      ? task.in_pieces ? colors_.in_pieces : colors_.later
                       : task.count < 1 ? colors_.completed
                                        : colors_.open;
  const std::string pattern = !task.marked && task.count > 1 ? "_multiple" : "";
  const std::string name = "int_taskpanel_task_" + std::to_string(line);
  scene::Set("txt_" + name, {.r = color.r,
                             .g = color.g,
                             .b = color.b,
                             .text = "str_int_taskpanel_pattern" + pattern,
                             .param0 = strings::Get(task.name),
                             .param1 = std::to_string(task.count)});
  constexpr double kSign = 20;
  const double words = scene::Size("txt_" + name).x;
  const double beside = task.marked ? kSign / 2 : 0;  // the words make way for half of it
  const double fits = std::min(1.0, scene::Size("spr_" + name).x / (words + beside));
  scene::Set("txt_" + name, {.scale_x = fits, .scale_y = fits, .drawoff_x = beside});
  scene::Set(
      "spr_int_taskpanel_sign_" + std::to_string(line),
      {.visible = task.marked,
       .x = -words / 2,
       .res = std::string("assets/interface/list_") + (task.in_pieces ? "in_pieces" : "later")});
}

// A found object dissolves while its line lights up.
void TaskPanelSkin::CompleteTaskAnim(const std::string& object, int line, bool no_sound,
                                     const Fn& end) const {
  if (!no_sound) common::PlayAudio("sfx", "aud_clk_ho_sfx2");
  common_impl::Dissolve(object, "int_top", {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}}, end);
  if (line <= kLines)
    anim::Run("spr_int_taskpanel_task_" + std::to_string(line), anim::Alpha,
              {{0, 2, 0}, {0.7, 2, 1}, {1, 2, 0}});
}

std::unique_ptr<modules::Module> int_taskpanel_impl() {
  return std::make_unique<TaskPanelSkin>(TaskPanelSkin::Colors{.open = {1, 1, 1},
                                                               .in_pieces = {0.95, 0.66, 0.36},
                                                               .later = {0.6, 0.74, 0.96},
                                                               .completed = {0.45, 0.48, 0.52}},
                                         TaskPanelSkin::Heights{.shown = 720, .hidden = 838});
}

}  // namespace interface
