#include "platform/timer.h"

#include "platform/course.h"

namespace platform::timer {
namespace {

using engine::Time;
using scene::Node;

// It lives as long as its object, also while it does not run: it keeps its time and its end.
class Clock final : public engine::Course {
 public:
  explicit Clock(Node& node) : Course(&node, engine::Stands::AsPicture, 0, {}) { held = true; }

  void Start(bool up) {
    counts_up = up;
    stands = up ? engine::Stands::AsStopwatch : engine::Stands::AsPicture;
    running = true;
    held = false;
    engine::BeginAgain(*this);
  }

  void Stop() {
    running = false;
    held = true;
  }

  Time Due() const override { return counts_up ? engine::kNever : length; }

  void Report() override {
    Stop();
    engine::Run(on->name, end);
  }

  bool running = false;
  bool counts_up = false;
};

// Many are made only when they are needed, and stopped whether they are there or not.
Clock* Find(Name object) {
  return scene::Exists(object) ? engine::CourseOf<Clock>(*scene::Find(object)) : nullptr;
}

Clock* Make(Name object) {
  if (Clock* const clock = Find(object)) return clock;
  Node* const node = scene::Find(object);
  if (!node) return nullptr;
  engine::Begin(std::make_unique<Clock>(*node));
  return Find(object);
}

}  // namespace

void Run(Name object, double seconds, Fn end) {
  Clock* const clock = Make(object);
  if (!clock) return;
  clock->length = std::max(engine::Micro(seconds), engine::kShortest);
  clock->end = std::move(end);
  clock->Start(false);
}

void Set(Name object, double seconds) {
  Clock* const clock = Make(object);
  if (!clock) return;
  clock->length = std::max(engine::Micro(seconds), engine::kShortest);
  if (!clock->counts_up) clock->passed = 0;
}

void OnEnd(Name object, Fn end) {
  if (Clock* const clock = Make(object)) clock->end = std::move(end);
}

Fn End(Name object) {
  const Clock* const clock = Find(object);
  return clock && clock->end ? clock->end : [] {};
}

void Start(Name object) {
  if (Clock* const clock = Make(object)) clock->Start(false);
}

void Stop(Name object) {
  if (Clock* const clock = Find(object)) clock->Stop();
}

void Pause(Name object, bool on) {
  Clock* const clock = Find(object);
  if (clock && clock->running) clock->held = on;
}

void Count(Name object, double from) {
  Clock* const clock = Make(object);
  if (!clock) return;
  clock->Start(true);
  clock->passed = engine::Micro(from);
}

double Time(Name object) {
  const Clock* const clock = Find(object);
  if (!clock) return 0;
  if (clock->counts_up) return engine::Seconds(clock->passed);
  return clock->running ? engine::Seconds(clock->length - clock->passed) : 0;
}

bool Running(Name object) {
  const Clock* const clock = Find(object);
  return clock && clock->running;
}

}  // namespace platform::timer
