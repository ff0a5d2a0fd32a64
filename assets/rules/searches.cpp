#include "assets/rules/searches.h"

#include "assets/rules/achievements.h"
#include "assets/rules/events.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Hidden-object scenes and small searches in zones. What was found, and which tasks of the list
// are still marked, stands in the record of the scene's win.
namespace common_impl {
namespace {

Value* Record(const std::string& scene) { return EventRecord("win_" + scene); }

std::string RoomOr(const std::string& room) { return room.empty() ? room::GetCurrent() : room; }

void BookFind(const std::string& room, const Value& find) {
  Value* record = Record(common::GetObjectName(RoomOr(room)));
  if (!record) return;
  (*record)["start"] = 1;
  (*record)["found"].push_back(find);
}

}  // namespace

void InitHo(const std::string& scene) {
  if (Value* record = Record(scene)) {
    (*record)["start"] = 1;
    (*record)["unmark"] = Value::object();
    (*record)["found"] = Value::array();
  }
}

void SetMarkedTask(const std::string& scene, const std::string& task) {
  if (Value* record = Record(scene)) (*record)["unmark"][task] = {{"done", 0}};
}

void UnmarkTask(const std::string& scene, const std::string& task) {
  if (Value* record = Record(scene)) {
    (*record)["unmark"][task]["done"] = 1;
    (*record)["start"] = 1;
  }
  interface::TaskPanelTaskUnmark(scene, task);
}

bool IsUnmarkedTask(const std::string& scene, const std::string& task) {
  const Value* record = Record(scene);
  if (!record) return false;
  return record->value(Value::json_pointer("/unmark/" + task + "/done"), 0) == 1;
}

void HoTaskFind(const std::string& object, const std::string& task, const std::string& room,
                bool no_anim, bool no_sound) {
  BookFind(room, {{"task", task}, {"object", object}});
  interface::TaskPanelTaskComplete(room, task, object, no_anim, no_sound);
  if (common::currentprogress() != "scr") PassingHoCheck(room);
}

void HoItemFind(const std::string& picture) {
  const std::string place = "obj_" + common::GetObjectName(picture);
  if (!scene::Overlap(picture, place)) return;
  BookFind("", {{"item", picture}, {"object", place}});
  interface::ItemPanelItemRemove(picture);
  scene::Set(place, {.input = false});
  modules::Call(room::GetCurrent(), "ItemFound", picture);
  PassingHoCheck();
}

}  // namespace common_impl
