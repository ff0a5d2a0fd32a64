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
  constexpr auto kRest = std::chrono::seconds(2);
  const auto is_ordered = [this] { return !tasks_.empty(); };
  while (true) {
    std::unique_lock alone(lock_);
    if (!called_.wait_for(alone, end, kRest, is_ordered) && !end.stop_requested()) {
      alone.unlock();
      malloc_trim(0);  // large drawings leave much more than they need
      alone.lock();
      called_.wait(alone, end, is_ordered);
    }
    if (tasks_.empty()) return;
    Task task = std::move(tasks_.front());
    tasks_.pop_front();
    urgent_ -= urgent_ > 0;
    alone.unlock();
    task.make();
  }
}

}  // namespace platform::window
