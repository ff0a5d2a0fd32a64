#include "platform/course.h"

#include <cmath>

#include "platform/input_events.h"
#include "platform/level.h"

namespace platform::engine {
namespace {

struct Clock {
  Time now = 0;
  double wanted = 0;  // the sum of all that was asked for, so that no fraction of a frame is lost
  double speed = 1;
  int last_number = 0;
  std::vector<std::unique_ptr<Course>> courses;
  std::vector<std::pair<int, Course*>> due;
};

bool StandsStill(const scene::Node& node, Stands law) {
  if (law == Stands::Never || law == Stands::AsFlight) return false;
  if (!node.state.active && law != Stands::AsMovement) return true;
  const bool paused = level::Paused();
  if (law == Stands::AsStopwatch) return paused;
  const scene::Node* top = &node;
  while (top->parent) {
    top = top->parent;
    if (!top->state.active) return true;
  }
  if (top != &scene::Root()) return true;
  const scene::Node* const level = paused ? scene::Find("level_root") : nullptr;
  return level && scene::LiesIn(node, *level);
}

bool Moves(const Course& course) {
  return !course.over && !course.held && !(course.on && StandsStill(*course.on, course.stands));
}

double Speed(const Course& course) { return course.hurries ? Own<Clock>().speed : 1; }

// How long until it has something to report.
Time Left(const Course& course) {
  const Time due = course.Due();
  if (due == kNever) return kNever;
  const Time left = std::max<Time>(due - course.passed, 0);
  const double speed = Speed(course);
  return speed == 1 ? left : static_cast<Time>(std::ceil(static_cast<double>(left) / speed));
}

// One step: everything moves on by the same time, then what is due reports.
void Step(Time time) {
  Clock& clock = Own<Clock>();
  clock.now += time;
  clock.due.clear();
  for (const auto& one : clock.courses) {
    if (!Moves(*one)) continue;
    const double speed = Speed(*one);
    one->passed += speed == 1 ? time : std::llround(static_cast<double>(time) * speed);
    one->Show();
    if (one->passed >= one->Due()) clock.due.emplace_back(one->number, one.get());
  }
  std::sort(clock.due.begin(), clock.due.end());
  for (size_t i = 0; i < clock.due.size(); ++i) {
    // A report before this one may have ended it, started it again or made it stand still.
    const auto [number, course] = clock.due[i];
    if (course->number == number && Moves(*course) && course->passed >= course->Due()) {
      course->Report();
    }
  }
}

}  // namespace

Time Micro(double seconds) { return std::llround(seconds * 1e6); }
double Seconds(Time time) { return static_cast<double>(time) / 1e6; }

void Course::Leave() {
  if (!std::exchange(over, true) && on) std::erase(on->courses, this);
}

void Course::Drop() {
  Leave();
  end = nullptr;
}

void Course::Finish() {
  Leave();
  Run(on ? Name(on->name) : Name(), std::exchange(end, nullptr));
}

void Begin(std::unique_ptr<Course> course) {
  Clock& clock = Own<Clock>();
  course->number = ++clock.last_number;
  if (course->on) course->on->courses.push_back(course.get());
  clock.courses.push_back(std::move(course));
}

void BeginAgain(Course& course) {
  course.number = ++Own<Clock>().last_number;
  course.passed = 0;
}

void DropCourses(const scene::Node& node) {
  while (!node.courses.empty()) node.courses.back()->Drop();
}

const std::vector<std::unique_ptr<Course>>& Courses() { return Own<Clock>().courses; }

Time Now() { return Own<Clock>().now; }

Time NextDue() {
  Time next = kNever;
  for (const auto& one : Courses()) {
    if (one->over) continue;
    if (const Time left = Left(*one); left < next && Moves(*one)) next = left;
  }
  return next == kNever ? kNever : Now() + next;
}

bool Moving() {
  return std::ranges::any_of(Courses(), [](const auto& one) {
    const bool wanted = one->stands == Stands::AsMovement || one->stands == Stands::AsFlight;
    return wanted && one->Due() != kNever && Moves(*one);
  });
}

void Pass(double seconds) {
  Clock& clock = Own<Clock>();
  clock.wanted += std::max(seconds, 0.0) * 1e6;
  const Time until = std::llround(clock.wanted);
  do {
    std::erase_if(clock.courses, [](const auto& one) { return one->over; });
    Step(std::min(until, NextDue()) - clock.now);
    input::Look();
  } while (clock.now < until && CurrentGame().Running());
}

void After(double seconds, Fn call) {
  auto later = std::make_unique<Course>(nullptr, Stands::Never, Micro(seconds), std::move(call));
  later->outlasts_level = true;
  Begin(std::move(later));
}

void Hurry(double speed) { Own<Clock>().speed = speed; }

void EndCourses() {
  for (const auto& one : Courses()) {
    if (one->outlasts_level) continue;
    one->Drop();
    one->on = nullptr;
  }
  level::Pause(false);
}

}  // namespace platform::engine
