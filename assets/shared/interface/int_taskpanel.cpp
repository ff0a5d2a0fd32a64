/*
 * Runs the list of things to find during a search. TaskPanelShow merges the saved record into the
 * tasks, turns their names into full ids and passes them to the panel, which writes each to a
 * numbered line of its skin. Finds arrive through TaskPanelTaskComplete: the count drops at once,
 * while the line is rewritten when the object's flight ends. Once every count is down, the search
 * is completed and the closing dialog requested. Every later call must build its id as
 * TaskPanelShow did, or no task matches.
 */
#include "assets/shared/interface/int_taskpanel.h"

#include <algorithm>

#include "assets/rules/hints.h"
#include "assets/shared/audio.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/hidden_search.h"
#include "assets/shared/interface/widgets.h"
#include "assets/shared/lock.h"

namespace interface {
namespace {

// The list of what is still to be found in the open scene or zone. It keeps nothing: what was found
// stands in the scene's own record.
class TaskPanel : public Widget {
 public:
  TaskPanel()
      : Widget("taskpanel", {.depth = 10,
                             .makes_way = Occasion::Gallery,
                             .tall_phone = Placement::SqueezedAndCut}) {}

  void Init(double z) override;
  void Show(const std::vector<ho_task>& tasks);
  void Hide();
  // `scene` as the finder named it; without a name it is the room on screen.
  void CompleteTask(const std::string& scene, const std::string& id, const std::string& object,
                    bool no_anim, bool no_sound);
  void Unmark(const std::string& id);
  void ShowHoHint() const;

 private:
  // The cast is unchecked, so the skin held by this widget must be a TaskPanelSkin.
  TaskPanelSkin& skin() const { return static_cast<TaskPanelSkin&>(*skin_); }
  ho_task* Find(const std::string& id);
  void Write(const ho_task& task) const;  // its line
  bool AllFound() const;

  std::vector<ho_task> tasks_;  // `count` is what is left
  // Starts true, so a Hide before the first Show still goes through to Widget::Hide.
  bool listed_ = true;          // hiding is done once
};

void TaskPanel::Init(double z) {
  Widget::Init(z);
  // Key 32 in a room with the prefix "ho" sends the event that the last find sends, but without
  // "ho_name" and without completing the search.
  bus::Subscribe("debug_key_message", [](const Value& record) {
    constexpr int kSpace = 32;
    if (record.value("key", 0) != kSpace) return;
    if (common::GetObjectPrefix(common::GetCurrentRoom()) == "ho") bus::Send("Event_DialogHo_Show");
  });
}

void TaskPanel::Show(const std::vector<ho_task>& tasks) {
  tasks_ = tasks;
  listed_ = true;
  skin().ClearTasks();
  // Goes through the member, not the parameter, since Write works out the line from an address
  // inside tasks_.
  for (const ho_task& task : tasks_) Write(task);
  Widget::Show();
}

void TaskPanel::Hide() {
  if (!std::exchange(listed_, false)) return;
  tasks_.clear();
  Widget::Hide();
}

void TaskPanel::Write(const ho_task& task) const {
  const int line = int(&task - tasks_.data()) + 1;
  if (line <= TaskPanelSkin::kLines) skin().SetTask(line, task);
}

ho_task* TaskPanel::Find(const std::string& id) {
  const auto found = std::ranges::find(tasks_, id, &ho_task::name);
  return found == tasks_.end() ? nullptr : &*found;
}

// An empty list would count as all found; CompleteTask asks only after Find has returned a task.
bool TaskPanel::AllFound() const {
  return std::ranges::all_of(tasks_, [](const ho_task& task) { return task.count <= 0; });
}

void TaskPanel::CompleteTask(const std::string& scene, const std::string& id,
                             const std::string& object, bool no_anim, bool no_sound) {
  TaskHeaderMouseDown("taskpanel");
  scene::Set(object, {.input = false});
  bool last = false;
  // A task already at 0 is left alone, so a surplus find cannot complete the search a second time.
  // With counts 1 and 0 left, a find for the first makes both 0 and `last` true.
  if (ho_task* const task = Find(id); task && task->count > 0) {
    --task->count;
    last = AllFound();
    if (last) CompleteSearch(SceneWord(scene));
  }
  // The next thing can be taken while this one flies. Only after the last nothing else is pressed.
  Fn end = [this, scene, id, object, last] {
    // Runs after the flight, when the list may have been hidden or replaced. The task is therefore
    // looked up again by id instead of being kept as a pointer, and an emptied list sends no
    // dialog.
    scene::Delete(object);
    if (const ho_task* const task = Find(id)) Write(*task);
    if (last && !tasks_.empty()) bus::Send("Event_DialogHo_Show", {{"ho_name", scene}});
  };
  if (no_anim || IsReplayed() || !scene::Exists(object)) return end();
  if (last) end = common::Locked(end);
  const ho_task* const task = Find(id);
  skin().CompleteTaskAnim(object, task ? int(task - tasks_.data()) + 1 : 0, no_sound, end);
}

// Takes the full id and changes the mark alone; the count stays.
void TaskPanel::Unmark(const std::string& id) {
  ho_task* const task = Find(id);
  if (!task) return;
  task->marked = false;
  Write(*task);
}

// What of a group can be pressed now.
Names Hinted(const Names& group) {
  Names open;
  std::ranges::copy_if(group, std::back_inserter(open),
                       [](const std::string& object) { return scene::Get(object).input; });
  return open;
}

void TaskPanel::ShowHoHint() const {
  std::vector<Names> open;  // of each task the first group that has something to show
  for (const ho_task& task : tasks_) {
    if (task.count <= 0) continue;
    // Groups are tried in order. With two of three objects open, a `hint_whole` task passes on to
    // its next group, while another task offers those two.
    for (const Names& group : task.hint) {
      const Names hinted = Hinted(group);
      if (hinted.empty() || (task.hint_whole && hinted.size() < group.size())) continue;
      open.push_back(hinted);
      break;
    }
  }
  if (open.empty()) return common_impl::HoHint_NoObjects();
  HintObjects(open[CurrentGame().Random(0, int(open.size()) - 1)]);
}

TaskPanel* TheTaskPanel() { return modules::As<TaskPanel>("int_taskpanel"); }

// What was found and unmarked on earlier visits.
void Restore(ho_task& task, const Value& record) {
  const Value& unmarked = record.value("unmark", Value::object());
  if (unmarked.contains(task.name) && unmarked[task.name].value("done", 0) == 1) {
    task.marked = false;
  }
  for (const Value& find : record.value("found", Value::array())) {
    if (find.value("task", "") == task.name) --task.count;
  }
}

}  // namespace

std::string TaskPanelGetTaskId(const std::string& scene_word, const std::string& task) {
  return "tsk_" + scene_word + "_" + task;
}

void TaskPanelShow(std::vector<ho_task> tasks, const std::string& scene) {
  common::PlayAudio("sfx", "aud_opn_mg");
  SetInventoryAside(true);
  DeployInvHide();
  const std::string word = SceneWord(scene);
  // Held by reference, so that the "start" mark below is written into the progress entry itself.
  Value& record = common::progress_entry("win_" + word);
  for (ho_task& task : tasks) {
    // Restore comes before the renaming, because the full id would match nothing in the record.
    Restore(task, record);
    task.name = TaskPanelGetTaskId(word, task.name);
  }
  record["start"] = 1;
  TaskHeaderShow();
  if (TheTaskPanel()) TheTaskPanel()->Show(tasks);
}

void TaskPanelHide() {
  common::StopAudio("env", "mus_env/aud_ho_mus_env", 2.5);
  EndHints();
  SetInventoryAside(false);
  TaskHeaderHide();
  if (TheTaskPanel()) TheTaskPanel()->Hide();
}

void TaskPanelTaskComplete(const std::string& scene, const std::string& task,
                           const std::string& object, bool no_anim, bool no_sound) {
  const std::string id = TaskPanelGetTaskId(SceneWord(scene), task);
  if (TheTaskPanel()) TheTaskPanel()->CompleteTask(scene, id, object, no_anim, no_sound);
}

// Expects the scene word itself, whereas TaskPanelTaskComplete derives it from the scene's name.
void TaskPanelTaskUnmark(const std::string& scene_word, const std::string& task) {
  if (TheTaskPanel()) TheTaskPanel()->Unmark(TaskPanelGetTaskId(scene_word, task));
}

void TaskPanelHoHintShow() {
  if (TheTaskPanel()) TheTaskPanel()->ShowHoHint();
}

std::unique_ptr<modules::Module> int_taskpanel() { return std::make_unique<TaskPanel>(); }

}  // namespace interface
