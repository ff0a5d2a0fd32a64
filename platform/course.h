#pragma once
#include <algorithm>
#include <cstdint>
#include <limits>
#include <typeinfo>

#include "platform/engine.h"
#include "platform/scene_tree.h"

namespace platform::engine {

constexpr Time kShortest = 1000;  // so no end comes inside the call that asked for it
constexpr Time kNever = std::numeric_limits<Time>::max();

// With what a course stands still.
enum class Stands {
  Never,
  AsFlight,     // only at a command
  AsMovement,   // runs on when its own object is inactive: a closed window ends its fade
  AsPicture,    // animations, videos, countdowns
  AsStopwatch,  // counts on under an inactive room
};

// Anything that takes time: a movement, a film, a timer, a flight, a call that comes later. The
// clock goes from one due moment to the next. There all courses first show their state, then those
// that are due report, in the order in which they were started.
class Course {
 public:
  Course(scene::Node* object, Stands law, Time whole, Fn call)
      : on(object), stands(law), length(std::max(whole, kShortest)), end(std::move(call)) {}
  virtual ~Course() = default;

  virtual void Show() {}                       // what `passed` looks like
  virtual Time Due() const { return length; }  // the next report, as a value of `passed`
  virtual void Report() { Finish(); }

  void Finish();  // with its end
  void Drop();    // without

  scene::Node* on;  // null: the object was missing from the start, or it needs none
  Stands stands;
  Time passed = 0;
  Time length;
  Fn end;
  int number = 0;  // in the order of starting
  bool held = false;
  bool over = false;
  bool hurries = false;  // in test mode
  bool outlasts_level = false;

 private:
  void Leave();  // its object, which knows what runs on it
};

void Begin(std::unique_ptr<Course>);
void BeginAgain(Course&);  // from 0, and last in the order
void DropCourses(const scene::Node&);
const std::vector<std::unique_ptr<Course>>& Courses();  // some may be over

// Those of one kind that are under way. None may begin meanwhile.
template <class T, class Do>
void ForEach(Do what) {
  for (const auto& one : Courses()) {
    Course& course = *one;
    if (!course.over && typeid(course) == typeid(T)) what(static_cast<T&>(course));
  }
}
template <class T>
T* CourseOf(const scene::Node& node) {
  for (Course* const course : node.courses)
    if (typeid(*course) == typeid(T)) return static_cast<T*>(course);
  return nullptr;
}

void Pass(double seconds);  // the clock goes on, as far as the game runs
void Hurry(double speed);   // test mode; 1 is normal
void EndCourses();          // those of the level, and its pause

}  // namespace platform::engine
