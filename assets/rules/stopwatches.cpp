#include "assets/rules/stopwatches.h"

#include "assets/rules/events.h"
#include "assets/shared/common.h"

namespace common_impl {
namespace {

struct Watches {
  Names words;                                       // of all that were started
  std::map<std::string, std::vector<double>> finds;  // by stopwatch: when each thing was found
};
std::vector<double>& FindTimes(const std::string& timer) {
  return modules::State<Watches>().finds[timer];
}

}  // namespace

Stopwatch::Stopwatch(const std::string& scene) : Stopwatch(scene, common::GetObjectName(scene)) {}
Stopwatch::Stopwatch(const std::string& room, const std::string& word)
    : word(word), room_(room), timer_("tmr_achiev_" + word), finds_(timer_ + "_finds") {}

// It counts on below a room that stands still, and hangs where the player is now.
void Stopwatch::Start() const {
  double from = timer::Time(timer_);
  if (!scene::Exists(timer_)) {
    scene::Create(scene::Timer, timer_);
    FindTimes(timer_).clear();
    modules::State<Watches>().words.push_back(word);
    if (const Value* entry = EventRecord("win_" + word)) from = entry->value("time_passing", 0.0);
  }
  scene::Attach(timer_, room_);
  timer::Count(timer_, from);
}

void Stopwatch::Stop() const {
  if (!scene::Exists(timer_)) return;
  if (Value* entry = EventRecord("win_" + word)) (*entry)["time_passing"] = Time();
  timer::Pause(timer_, true);
}

void Stopwatch::StopAll() {
  for (const std::string& word : modules::State<Watches>().words) Stopwatch("", word).Stop();
}

void Stopwatch::Delete() const { scene::Delete(timer_); }

double Stopwatch::Time() const { return timer::Time(timer_); }

// Timed apart: the last find ends the scene and its stopwatch.
void Stopwatch::CountFind() const {
  if (!scene::Exists(finds_)) {
    scene::Create(scene::Timer, finds_, room_);
    timer::Count(finds_, 0);
  }
  FindTimes(timer_).push_back(timer::Time(finds_));
}

std::optional<double> Stopwatch::OfLastFinds(int finds) const {
  const std::vector<double>& times = FindTimes(timer_);
  const int found = static_cast<int>(times.size());
  if (found > finds) return times.back() - times[found - finds];
  // The first ones count from the start of the scene.
  return found == finds && scene::Exists(timer_) ? std::optional(Time()) : std::nullopt;
}

}  // namespace common_impl
