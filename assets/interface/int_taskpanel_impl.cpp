/*
 * Writes the lines of a search's list and plays the plain answer to a find. A task's state decides
 * its colour, its count the text pattern, and the width of its line the size of the lettering.
 * Colours and heights are handed in by the maker, so a derived skin can bring its own.
 */
#include <algorithm>

#include "assets/rules/found.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/int_taskpanel.h"

namespace interface {

// Lines count from 1, as in the names of the scene's objects.
void TaskPanelSkin::ClearTasks() const {
  for (int line = 1; line <= kLines; ++line)
    scene::Set("txt_int_taskpanel_task_" + std::to_string(line), {.text = ""});
}

// A long name is written smaller, to leave its neighbours their room.
void TaskPanelSkin::SetTask(int line, const ho_task& task) const {
  // Marked is asked first, so a marked task keeps that colour even at a count of 0.
  const Color& color = task.marked      ? colors_.marked
                       : task.count < 1 ? colors_.completed
                                        : colors_.open;
  const std::string pattern = task.count > 1 ? "_multiple" : "";
  const std::string name = "int_taskpanel_task_" + std::to_string(line);
  scene::Set("txt_" + name, {.r = color.r,
                             .g = color.g,
                             .b = color.b,
                             .text = "str_int_taskpanel_pattern" + pattern,
                             .param0 = strings::Get(task.name),
                             .param1 = std::to_string(task.count)});
  // Measured only after the text is set, since the width depends on it. A text 200 wide on a line
  // of 150 is scaled to 0.75 both ways; a shorter one stays at 1.
  const double fits = std::min(1.0, scene::Size("spr_" + name).x / scene::Size("txt_" + name).x);
  scene::Set("txt_" + name, {.scale_x = fits, .scale_y = fits});
}

// A found object dissolves while its line lights up.
void TaskPanelSkin::CompleteTaskAnim(const std::string& object, int line, bool no_sound,
                                     const Fn& end) const {
  if (!no_sound) common::PlayAudio("sfx", "aud_clk_ho_sfx2");
  common_impl::Dissolve(object, "int_top", {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}}, end);
  // A line past the last has no picture to light, but the object still dissolves and the end is
  // still handed on.
  if (line <= kLines)
    anim::Run("spr_int_taskpanel_task_" + std::to_string(line), anim::Alpha,
              {{0, 2, 0}, {0.7, 2, 1}, {1, 2, 0}});
}

std::unique_ptr<modules::Module> int_taskpanel_impl() {
  return std::make_unique<TaskPanelSkin>(
      TaskPanelSkin::Colors{
          .open = {1, 1, 1}, .marked = {0.7804, 0.604, 0.4235}, .completed = {0.45, 0.48, 0.52}},
      TaskPanelSkin::Heights{.shown = 720, .hidden = 838});
}

}  // namespace interface
