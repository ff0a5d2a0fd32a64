#include "platform/play/stopwatch.h"

#include <cstdio>
#include <ctime>
#include <thread>

namespace platform::play {
namespace {

// By this thread alone. On a busy machine a frame also waits for others.
double Worked() {
  timespec time;
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
  return double(time.tv_sec) + double(time.tv_nsec) * 1e-9;
}

}  // namespace

void Stopwatch::Begin() {
  began_ = std::chrono::steady_clock::now();
  worked_ = Worked();
}

void Stopwatch::Next(const std::function<std::string()>& where) {
  constexpr double kLate = 0.033;
  using Seconds = std::chrono::duration<double>;
  const Seconds took = std::chrono::steady_clock::now() - began_;
  if (took.count() > kLate) {
    std::printf("%.0f ms, %.0f of them work: %s\n", took.count() * 1000,
                (Worked() - worked_) * 1000, where().c_str());
    std::fflush(stdout);
  }
  std::this_thread::sleep_for(Seconds(kFrame) - took);
  Begin();
}

}  // namespace platform::play
