// The saved record of a player, profile_global: what a fresh one holds, and what is mended in one
// that comes from a file. An older game, a damaged disk or a curious player may have written it.
#include <algorithm>
#include <regex>

#include "assets/rules/hooks.h"
#include "assets/shared/chapters.h"
#include "assets/shared/core.h"
#include "platform/files.h"

namespace common {
namespace {

// A field that is missing stays so: every reader knows what that means. One of another kind gets
// its fresh value. So does a number that is no choice of the player; an amount moves into its
// range.
struct Field {
  std::string name;
  Value fresh;
  enum { Any, Choice, Amount } number = Any;
  double least = 0, most = 0;
};
using Fields = std::vector<Field>;

const Fields kRecord = {
    {"version", 0, Field::Amount, 0, 1e9},  // how many rows of assets/renamed.yaml it has seen
    {"gamemode", 0, Field::Choice, 0, double(gamemode_types.size() - 1)},
    {"inventory_autohide", false},
};

const Fields kCustomMode = {
    {"hint_value", 60, Field::Amount, 15, 90},
    {"skip_value", 60, Field::Amount, 15, 90},
    {"skip", true},
    {"hint", true},
    {"cursor", true},
    {"plus_inv", true},
    {"sparkle_area", true},
    {"tutorial", true},
    {"tasks", true},
    {"text", true},
    {"sparkle_ho", true},
};

const Fields kEvent = {
    {"done", 0},
    {"start", 0},
    {"skiptimer", 1, Field::Amount, 0, 1},
    {"time_passing", 0, Field::Amount, 0, 1e9},
    {"hint_clk", false},
    {"skip_clk", false},
};

// How long a run through the secret room has taken, and the best one.
const Fields kSecret = {
    {"curr_time", 0, Field::Amount, 0, 1e9},
    {"best_time", 0, Field::Amount, 0, 1e9},
};

const Fields kCommon = {
    {"gamestart", false},
    {"gamewin", false},
    {"hinttimer", 0, Field::Amount, 0, 1},
};

// Who can be called for help. The main game begins with one of them, the bonus chapter with all.
Fields Agents(const std::string& type) {
  return {{"agent", type == "ext" ? 3 : 1, Field::Choice, 1, 3},
          {"currentagent", 1, Field::Choice, 1, 3},
          {"skull", false}};
}

// These are made when they are first needed, and made anew when they are of another kind.
const Fields kMadeLater = {
    {"project", Value::object()}, {"bbt", Value::object()},   {"wrongapply", Value::object()},
    {"task_current", ""},         {"strategy_guide_page", 0}, {"bonusunlock", false},
    {"secretunlock", false},
};

// What a tutorial remembers. All pages are alike, and so are their arrows.
const Value kArrow = {{"pos_x", 0}, {"pos_y", 0}, {"ang", 0}, {"target", ""}};
const Value kPage = {
    {"shown", 0}, {"noskip", false}, {"posx", 0}, {"posy", 0}, {"arrows", Value::array({kArrow})}};
const Value kTutorial = {{"no", 0}, {"currentpage", ""}, {"pages", {{"*", kPage}}}};

Value Fresh(const Fields& fields) {
  Value fresh = Value::object();
  for (const Field& field : fields) fresh[field.name] = field.fresh;
  return fresh;
}

Value FreshCommon(const std::string& type) {
  Value common = Fresh(kCommon);
  common["chapter"] = FirstLevel(type);
  if (type == "std" || type == "ext") common.update(Fresh(Agents(type)));
  return common;
}

bool IsAlike(const Value& one, const Value& other) {
  return one.is_number() ? other.is_number() : one.type() == other.type();
}

void Mend(Value& stored, const Fields& fields) {
  for (const Field& field : fields) {
    const auto found = stored.find(field.name);
    if (found == stored.end()) continue;
    if (!IsAlike(field.fresh, *found)) *found = field.fresh;
    if (field.number == Field::Any) continue;
    const double value = *found, within = std::clamp(value, field.least, field.most);
    if (field.number == Field::Amount && value != within) *found = within;
    if (field.number == Field::Choice && (value != within || !found->is_number_integer()))
      *found = field.fresh;
  }
}

void Complete(Value& stored, const Value& whole) {
  if (!IsAlike(whole, stored)) stored = whole;
  if (!whole.is_object()) return;
  for (const auto& [name, part] : whole.items()) Complete(stored[name], part);
}

Value Renamed() {
  const files::Path table = files::Asset("assets/renamed", ".yaml");
  const Value rows = table.empty() ? Value() : files::Yaml(table);
  return rows.is_array() ? rows : Value::array();
}

// Wherever the record names it: as a key, or as what a field says.
void Rename(Value& stored, const std::string& old, const std::string& now) {
  if (stored == old) stored = now;
  if (!stored.is_structured()) return;
  for (Value& part : stored) Rename(part, old, now);
  const auto found = stored.is_object() ? stored.find(old) : stored.end();
  if (found == stored.end()) return;
  Value part = std::move(*found);
  stored.erase(found);
  stored[now] = std::move(part);
}

// A game of an earlier release goes on under the names of this one.
void BringUpToDate(Value& record) {
  Mend(record, kRecord);
  const Value renamed = Renamed();
  for (size_t row = record.value("version", 0); row < renamed.size(); ++row)
    for (const auto& [old, now] : renamed[row].items()) Rename(record, old, now);
  record["version"] = std::max<size_t>(record.value("version", 0), renamed.size());
}

// All that is there is of the example's kind. "*" stands for any name.
bool IsLike(const Value& example, const Value& stored) {
  if (!IsAlike(example, stored)) return false;
  if (stored.is_array())
    return std::all_of(stored.begin(), stored.end(),
                       [&](const Value& one) { return IsLike(example[0], one); });
  if (!stored.is_object()) return true;
  for (const auto& [name, part] : stored.items()) {
    const auto known = example.find(example.contains("*") ? "*" : name);
    if (known != example.end() && !IsLike(*known, part)) return false;
  }
  return true;
}

// Folders of pictures and sounds are called like it.
bool IsModuleName(const Value& name) {
  static const std::regex kModule("(rm|ho|mg)_[a-z0-9_]{1,60}");
  return name.is_string() && std::regex_match(name.get<std::string>(), kModule);
}

// A later release may have more of them. The game waits there until that one is back.
bool IsChapter(const Value& name, const std::string& type) {
  static const std::regex kLevel("[a-z0-9_]{1,60}");
  if (!name.is_string() || !std::regex_match(name.get<std::string>(), kLevel)) return false;
  return LevelNumber(name) == int(levels.size()) || ProgressOf(name) == type;
}

void MendProgress(Value& progress, const std::string& type) {
  if (!progress.is_object()) progress = Value::object();
  for (auto& [event, entry] : progress.items()) {
    if (!entry.is_object()) entry = Value::object();
    Mend(entry, kEvent);
  }
  // The chapter begins a tutorial that it does not find.
  for (const char* tutorial : {"see_tutorial", "see_tutorial_secret"}) {
    if (progress.contains(tutorial) &&
        !IsLike(kTutorial, progress[tutorial].value("state", Value::object())))
      progress.erase(tutorial);
  }
  Value& common = progress["common"];
  if (common.empty()) common = FreshCommon(type);
  Mend(common, kCommon);
  Mend(common, Agents(type));
  Mend(common, {{"task_current", "none"}});
  if (!IsChapter(common["chapter"], type)) common["chapter"] = FirstLevel(type);
  if (common.contains("currentroom") && !IsModuleName(common["currentroom"]))
    common.erase("currentroom");
}

void MendAll(Value& record) {
  for (const Field& part : kMadeLater) {
    if (record.contains(part.name) && !IsAlike(part.fresh, record[part.name]))
      record.erase(part.name);
  }
  if (record.contains("project")) Mend(record["project"], {{"name", ""}, {"version", ""}});
  Mend(record["secret"], kSecret);
  Value& custom = record["gamemode_custom"];
  if (!custom.is_object()) custom = Fresh(kCustomMode);
  Mend(custom, kCustomMode);
  if (!record["progress"].is_object()) record["progress"] = Value::object();
  for (const std::string& type : progress_types) MendProgress(record["progress"][type], type);
  const Names& types = progress_types;
  if (std::find(types.begin(), types.end(), record["currentprogress"]) == types.end())
    record["currentprogress"] = "std";
}

}  // namespace

std::string currentprogress() { return profiles::profile_global().value("currentprogress", "std"); }

void GoToStory(const std::string& type) {
  constexpr char kObjective[] = "task_current";
  if (type == currentprogress()) return;
  Value& record = profiles::profile_global();
  progress_common()[kObjective] = record.value(kObjective, "none");
  record["currentprogress"] = type;
  record[kObjective] = progress_common().value(kObjective, "none");
}

Value& progress_entry(const std::string& event, const std::string& type) {
  return profiles::profile_global()["progress"][type][event];
}

Value& progress_common(const std::string& type) {
  Value& common = progress_entry("common", type);
  if (common.is_null()) common = FreshCommon(type);
  return common;
}

GameMode GetGameMode() { return GameMode(profiles::profile_global().value("gamemode", 0)); }

std::string& resetprogress() {
  struct Reset {
    std::string type;
  };
  return modules::State<Reset>().type;
}

void ProgressReset(const std::string& type) {
  const bool won = progress_common(type).value("gamewin", false);
  Value& record = profiles::profile_global();
  record["progress"][type] = {{"common", FreshCommon(type)}};
  progress_common(type)["gamewin"] = won;
  record["inventory_autohide"] = false;
  if (type == currentprogress()) record.erase("task_current");
  resetprogress() = type;
}

void ProfileInit() {
  LogTrace("[ - ] Инициализация глобальных переменных.");
  profiles::Reset();
  profiles::profile_global() = {
      {"version", Renamed().size()},
      {"project",
       {{"name", strings::Get("window_title_ce")}, {"version", config::Text("version")}}},
      {"gamemode", 0},
      {"gamemode_custom", Fresh(kCustomMode)},
      {"currentprogress", "std"}};
  for (const std::string& type : progress_types) ProgressReset(type);
  common_impl::ProfileInit();
}

// The rules keep parts of their own in the record. What a stored one lacks of them, or has of
// another kind, it gets anew.
bool LoadRecord() {
  if (!profiles::Load()) return false;
  Value& record = profiles::profile_global();
  BringUpToDate(record);
  Value stored = std::exchange(record, Value::object());
  common_impl::ProfileInit();
  const Value fresh = std::exchange(record, std::move(stored));
  for (const auto& [part, whole] : fresh.items()) Complete(record[part], whole);
  MendAll(record);
  return true;
}

}  // namespace common
