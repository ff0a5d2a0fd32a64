// The saved record of a player, profile_global: what a fresh one holds, and what is mended in one
// that comes from a file. An older game, a damaged disk or a curious player may have written it.
#include <algorithm>
#include <cmath>
#include <regex>

#include "assets/shared/core.h"

namespace common {
namespace {

struct ProgressType {
  const char* name;
  Names chapters;  // the first one begins it
  int agents = 0;  // how many can be called at first; 0: nobody is
};
const std::vector<ProgressType>& Types() {
  static const std::vector<ProgressType> types = {{"std", {"level1", "level2", "level3"}, 1},
                                                  {"ext", {"levelext"}, 3},
                                                  {"scr", {"levelscr"}},
                                                  {"secret", {"secretroom"}}};
  return types;
}

const ProgressType& Find(const std::string& name) {
  const std::vector<ProgressType>& types = Types();
  const auto type = std::find_if(types.begin(), types.end(),
                                 [&](const ProgressType& one) { return one.name == name; });
  return type == types.end() ? types.front() : *type;
}

Value FreshCommon(const ProgressType& type) {
  Value common = {{"gamestart", false},
                  {"gamewin", false},
                  {"chapter", type.chapters.front()},
                  {"hinttimer", 0}};
  if (type.agents) common.update({{"agent", type.agents}, {"currentagent", 1}, {"skull", false}});
  return common;
}

Value FreshCustomMode() {
  Value custom = {{"hint_value", 60}, {"skip_value", 60}};
  for (const char* help : {"skip", "hint", "cursor", "plus_inv", "sparkle_area", "tutorial",
                           "tasks", "text", "sparkle_ho"}) {
    custom[help] = true;
  }
  return custom;
}

bool IsAlike(const Value& one, const Value& other) {
  return one.is_number() ? other.is_number() : one.type() == other.type();
}

// A field of the wrong kind gets its fresh value. One that is missing stays so: every reader knows
// what that means.
void MendKinds(Value& stored, const Value& fresh) {
  for (const auto& [name, value] : fresh.items()) {
    const auto found = stored.find(name);
    if (found != stored.end() && !IsAlike(value, *found)) *found = value;
  }
}

void Complete(Value& stored, const Value& whole) {
  if (!IsAlike(whole, stored)) stored = whole;
  if (!whole.is_object()) return;
  for (const auto& [name, part] : whole.items()) Complete(stored[name], part);
}

// These are made when they are first needed.
void DropOddParts(Value& record) {
  const Value examples = {{"project", Value::object()},    {"bbt", Value::object()},
                          {"wrongapply", Value::object()}, {"task_current", ""},
                          {"strategy_guide_page", 0},      {"bonusunlock", false},
                          {"secretunlock", false}};
  for (const auto& [name, example] : examples.items()) {
    if (record.contains(name) && !IsAlike(example, record[name])) record.erase(name);
  }
  if (record.contains("project")) MendKinds(record["project"], {{"name", ""}, {"version", ""}});
}

void MendRange(Value& record, const char* field, double least, double most) {
  const auto found = record.find(field);
  if (found == record.end()) return;
  const double value = found->is_number() ? found->get<double>() : most;
  const double within = std::isfinite(value) ? std::clamp(value, least, most) : most;
  if (!found->is_number() || within != value) *found = within;
}

void MendWhole(Value& record, const char* field, int least, int most) {
  const auto found = record.find(field);
  if (found == record.end()) return;
  const bool good = found->is_number_integer() && *found >= least && *found <= most;
  if (!good) *found = least;
}

// Folders of pictures and sounds are called like it.
bool IsModuleName(const Value& name) {
  static const std::regex kModule("(rm|ho|mg)_[a-z0-9_]{1,60}");
  return name.is_string() && std::regex_match(name.get<std::string>(), kModule);
}

void MendProgress(Value& progress, const ProgressType& type) {
  if (!progress.is_object()) progress = Value::object();
  for (auto& [event, entry] : progress.items()) {
    if (!entry.is_object()) entry = Value::object();
    MendKinds(entry, {{"done", 0}, {"start", 0}});
    MendRange(entry, "skiptimer", 0, 1);
  }
  Value& common = progress["common"];
  if (common.empty()) common = FreshCommon(type);
  MendKinds(common, FreshCommon(type));
  MendRange(common, "hinttimer", 0, 1);
  MendWhole(common, "agent", 1, 3);
  MendWhole(common, "currentagent", 1, 3);
  const auto& chapters = type.chapters;
  if (std::find(chapters.begin(), chapters.end(), common.value("chapter", "")) == chapters.end()) {
    common["chapter"] = chapters.front();
  }
  if (common.contains("currentroom") && !IsModuleName(common["currentroom"])) {
    common.erase("currentroom");
  }
}

void Mend(Value& record) {
  Value& custom = record["gamemode_custom"];
  if (!custom.is_object()) custom = FreshCustomMode();
  MendKinds(custom, FreshCustomMode());
  MendRange(custom, "hint_value", 15, 90);
  MendRange(custom, "skip_value", 15, 90);
  MendWhole(record, "gamemode", 0, gamemode_types.size() - 1);
  MendKinds(record, {{"inventory_autohide", false}});
  DropOddParts(record);
  if (!record["progress"].is_object()) record["progress"] = Value::object();
  for (const ProgressType& type : Types()) MendProgress(record["progress"][type.name], type);
  if (!record["currentprogress"].is_string() ||
      Find(record["currentprogress"]).name != record["currentprogress"]) {
    record["currentprogress"] = "std";
  }
}

}  // namespace

std::string currentprogress() { return profiles::profile_global().value("currentprogress", "std"); }

Value& progress_entry(const std::string& event, const std::string& type) {
  return profiles::profile_global()["progress"][type][event];
}

Value& progress_common(const std::string& type) {
  Value& common = progress_entry("common", type);
  if (common.is_null()) common = FreshCommon(Find(type));
  return common;
}

int GetGameMode() { return profiles::profile_global().value("gamemode", 0); }

std::string& resetprogress() {
  struct Fields {
    std::string type;
  };
  return modules::State<Fields>().type;
}

void ProgressReset(const std::string& type) {
  const bool won = progress_common(type).value("gamewin", false);
  Value& record = profiles::profile_global();
  record["progress"][type] = {{"common", FreshCommon(Find(type))}};
  progress_common(type)["gamewin"] = won;
  record["inventory_autohide"] = false;
  resetprogress() = type;
}

void ProfileInit() {
  LogTrace("[ - ] Инициализация глобальных переменных.");
  profiles::Reset();
  profiles::profile_global() = {
      {"project",
       {{"name", strings::Get("window_title_ce")}, {"version", config::Text("version")}}},
      {"gamemode", 0},
      {"gamemode_custom", FreshCustomMode()},
      {"currentprogress", "std"}};
  for (const std::string& type : progress_types) ProgressReset(type);
  common_impl::ProfileInit();
}

// The rules keep parts of their own in the record. What a stored one lacks of them, or has of
// another kind, it gets anew.
bool LoadRecord() {
  if (!profiles::Load()) return false;
  Value& record = profiles::profile_global();
  Value stored = std::exchange(record, Value::object());
  common_impl::ProfileInit();
  const Value fresh = std::exchange(record, std::move(stored));
  for (const auto& [part, whole] : fresh.items()) Complete(record[part], whole);
  Mend(record);
  return true;
}

}  // namespace common
