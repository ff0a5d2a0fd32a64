#pragma once
#include <condition_variable>
#include <deque>
#include <future>
#include <thread>

#include "platform/window/picture.h"

namespace platform::window {

// One thread that draws what will be seen, so that no frame has to wait for it.
class Studio {
 public:
  using Make = std::function<SharedPicture()>;
  using Coming = std::future<SharedPicture>;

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
  size_t urgent_ = 0;                                                       // the first ones
  std::jthread thread_{[this](const std::stop_token& end) { Work(end); }};  // last: it needs all
};

}  // namespace platform::window
