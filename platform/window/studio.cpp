#include "platform/window/studio.h"

#include <malloc.h>

#include <algorithm>

namespace platform::window {

Studio::Coming Studio::Order(const std::string& key, Make make) {
  Task task = {key, std::packaged_task<SharedPicture()>(std::move(make))};
  Coming coming = task.make.get_future();
  const std::scoped_lock alone(lock_);
  tasks_.push_back(std::move(task));
  called_.notify_one();
  return coming;
}

void Studio::Hurry(const std::string& key) {
  const std::scoped_lock alone(lock_);
  const auto waiting = tasks_.begin() + ptrdiff_t(urgent_);
  const auto task =
      std::find_if(waiting, tasks_.end(), [&](const Task& one) { return one.key == key; });
  if (task == tasks_.end()) return;
  std::rotate(waiting, task, task + 1);
  ++urgent_;
}

void Studio::Work(const std::stop_token& end) {
  using Clock = std::chrono::steady_clock;
  constexpr auto kOften = std::chrono::seconds(3);
  const auto is_ordered = [this] { return !tasks_.empty(); };
  bool untidy = false;
  Clock::time_point tidies;  // then
  while (true) {
    std::unique_lock alone(lock_);
    untidy ? called_.wait_until(alone, end, tidies, is_ordered)
           : called_.wait(alone, end, is_ordered);
    if (end.stop_requested()) return;  // nobody will see the rest
    if (untidy && Clock::now() >= tidies) {
      alone.unlock();
      malloc_trim(0);  // large drawings leave much more than they need
      untidy = false;
      continue;
    }
    Task task = std::move(tasks_.front());
    tasks_.pop_front();
    urgent_ -= urgent_ > 0;
    alone.unlock();
    task.make();
    if (!std::exchange(untidy, true)) tidies = Clock::now() + kOften;
  }
}

}  // namespace platform::window
