#pragma once
#include <condition_variable>
#include <deque>
#include <future>
#include <thread>
#include <vector>

#include "platform/window/picture.h"

namespace platform::window {

// Threads that draw what will be seen, so that no frame has to wait for it.
class Studio {
 public:
  using Make = std::function<SharedPicture()>;
  using Coming = std::future<SharedPicture>;

  explicit Studio(int threads) {
    while (threads-- > 0) threads_.emplace_back([this](const std::stop_token& end) { Work(end); });
  }

  Coming Order(const std::string& key, Make);  // when there is time
  void Hurry(const std::string& key);          // it should be seen by now

 private:
  struct Task {
    std::string key;
    std::packaged_task<SharedPicture()> make;
  };

  void Work(const std::stop_token&);

  std::mutex lock_;
  std::condition_variable_any called_;
  std::deque<Task> tasks_;
  size_t urgent_ = 0;                  // the first ones
  std::vector<std::jthread> threads_;  // last: they need all
};

}  // namespace platform::window
