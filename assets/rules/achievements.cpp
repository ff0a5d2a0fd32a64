#include "assets/rules/achievements.h"

#include "assets/interface/badges.h"
#include "assets/rules/events.h"
#include "assets/rules/port.h"
#include "assets/rules/stopwatches.h"
#include "assets/shared/common.h"
#include "assets/shared/interface/interface.h"

// Achievements, and the counters behind most of them. Each is shown once, as soon as it is earned.
namespace common_impl {
namespace {

// Those that a counter earns. All others are given by name.
struct Rule {
  const char* id;
  const char* counter;
  int threshold;
};
constexpr Rule kRules[] = {{"not_skip_mg_1", "win_mg", 3},  {"not_skip_mg_2", "win_mg", 5},
                           {"not_skip_mg_3", "win_mg", 10}, {"not_skip_mg_4", "win_mg", 19},
                           {"not_skip_ho_1", "win_ho", 3},  {"not_skip_ho_2", "win_ho", 5},
                           {"not_skip_ho_3", "win_ho", 10}, {"not_skip_ho_4", "win_ho", 15},
                           {"ho_three_1", "ho_3", 3},       {"ho_three_2", "ho_3", 5},
                           {"ho_three_3", "ho_3", 10}};

Value& Record() { return profiles::profile_global()["achievements"]; }

void Give(const std::string& id) {
  Value& achievement = Record()[id];
  if (achievement.value("done", 0) != 0) return;
  achievement["done"] = 1;
  interface::ShowAchievements(id);
}

void SetCounter(const std::string& counter, int value) {
  Record()["count"][counter] = value;
  for (const Rule& rule : kRules)
    if (rule.counter == counter && rule.threshold == value) Give(rule.id);
}

void Count(const std::string& counter) {
  SetCounter(counter, Record()["count"].value(counter, 0) + 1);
}

// Help was taken: the win entry of the scene or puzzle tells.
bool Helped(const std::string& word, const char* flag) {
  const Value* entry = EventRecord("win_" + word);
  return entry && entry->value(flag, false);
}

std::string ShownOr(const std::string& place) { return place.empty() ? room::GetCurrent() : place; }
std::string WordOr(const std::string& name) {
  return name.empty() ? common::GetObjectName(room::GetCurrent()) : name;
}

}  // namespace

void AchievementsInit() {
  Value& record = Record() = Value::object();
  for (const interface::Badge& badge : interface::kBadges)
    record[badge.achievement] = {{"done", 0}, {"show", 0}};
  for (const char* counter :
       {"get_collect", "get_glass", "get_morph_collect", "win_mg", "win_ho", "ho_3"})
    record["count"][counter] = 0;
  for (const char* skipped : {"no_skip_vid", "no_skip_dialog", "no_skip_superpuzzle"})
    record["custom"][skipped] = 0;
  record["found"] = Value::object();
}

void CheckGiveCustomAchiev(const std::string& achievement) { Give(achievement); }
void CountGetMorphCollect() { Count("get_morph_collect"); }

void PassingHoStart(const std::string& room) { Stopwatch(ShownOr(room)).Start(); }
void PassingHoStop(const std::string& room) { Stopwatch(ShownOr(room)).Stop(); }

void PassingHoCheck(const std::string& room) {
  const Stopwatch watch(ShownOr(room));
  watch.CountFind();
  constexpr std::pair<int, const char*> kQuick[] = {
      {3, "ho_three_obj_three"}, {5, "ho_five_obj_five"}, {10, "ho_ten_obj_ten"}};
  for (const auto& [finds, id] : kQuick) {
    const auto seconds = watch.OfLastFinds(finds);
    if (seconds && *seconds <= finds) Give(id);
  }
}

void PassingHoWin(const std::string& room) {
  const Stopwatch watch(ShownOr(room));
  if (!Helped(watch.word, "hint_clk")) Count("win_ho");
  const double seconds = watch.Time();
  if (seconds <= 180)
    Count("ho_3");
  else
    SetCounter("ho_3", 0);
  if (seconds > 600) Give("ho_ten_min");
  if (seconds < 60) Give("ho_one_min");
  watch.Delete();
}

void PassingMgStart(const std::string& name) {
  Stopwatch(room::GetCurrent(), WordOr(name)).Start();
}
void PassingMgStop(const std::string& name) { Stopwatch(room::GetCurrent(), WordOr(name)).Stop(); }

void PassingMgWin(const std::string& name) {
  if (common::IsCatchingUp()) return;  // nobody has won it
  const Stopwatch watch(room::GetCurrent(), WordOr(name));
  constexpr int kWon = 15;
  if (port::inDevices())
    phone::Analytics(kWon, watch.word, std::exchange(port::skip_mg(), false) ? "yes" : "no");
  const bool skipped = Helped(watch.word, "skip_clk");
  if (!skipped) Count("win_mg");
  if (!skipped && watch.Time() <= 60) Give("mg_one_min");
  watch.Delete();
}

}  // namespace common_impl
