#include "assets/shared/lock.h"

#include "assets/rules/items.h"
#include "assets/shared/interface/interface.h"

namespace common {
namespace {

// All who hold the lock in one place at the same time share one. It may outlast its level.
class Grip {
 public:
  explicit Grip(std::shared_ptr<int> grips) : grips_(std::move(grips)) { ++*grips_; }
  ~Grip() { End(); }
  void End() {
    if (!std::exchange(ended_, true) && --*grips_ == 0) interface::LockHide();
  }

 private:
  const std::shared_ptr<int> grips_;
  bool ended_ = false;
};

struct Locks {
  std::shared_ptr<int> grips = std::make_shared<int>(0);
  std::map<std::string, std::weak_ptr<Grip>> by_place;
};
Locks& locks() { return modules::State<Locks>(); }

}  // namespace

Hold Lock() {
  std::weak_ptr<Grip>& here = locks().by_place[common_impl::PlaceInFront()];
  std::shared_ptr<Grip> grip = here.lock();
  if (!grip) here = grip = std::make_shared<Grip>(locks().grips);
  interface::LockShow();
  return grip;
}

bool IsLocked() { return *locks().grips > 0; }

Fn Locked(const Fn& then) {
  return [hold = std::make_shared<Hold>(Lock()), then] {
    hold->reset();
    if (then) then();
  };
}

void EndLocks(const std::string& place) {
  if (const auto held = locks().by_place.extract(place))
    if (const std::shared_ptr<Grip> grip = held.mapped().lock()) grip->End();
}

void EndAllLocks() {
  for (const auto& [place, held] : std::exchange(locks().by_place, {}))
    if (const std::shared_ptr<Grip> grip = held.lock()) grip->End();
}

}  // namespace common
