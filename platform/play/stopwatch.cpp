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

void Stopwatch::Moved() { moved_ = Worked(); }

void Stopwatch::Next(const std::string& where, const std::string& doing) {
  constexpr double kLate = 0.033;
  const double now = Worked();
  const Seconds took = std::chrono::steady_clock::now() - began_;
  if (took.count() > kLate)
    std::printf("%.0f ms, %.0f of them work: %s: %s\n", took.count() * 1000, (now - worked_) * 1000,
                where.c_str(), doing.c_str());
  ++stay_.frames;
  stay_.moving += moved_ - worked_;
  stay_.showing += now - moved_;
  if (where != stay_.where) Leave(where);
  std::fflush(stdout);
  // Who woke late sleeps less the next time.
  due_ = std::max(due_ + std::chrono::duration_cast<Time::duration>(Seconds(kFrame)), began_);
  std::this_thread::sleep_until(due_);
  Begin();
}

void Stopwatch::Leave(const std::string& for_where) {
  constexpr double kLong = 5;
  const double seconds = Seconds(began_ - stay_.since).count(), frames = stay_.frames;
  if (!stay_.where.empty() && seconds > kLong)
    std::printf("%.0f frames a second, %.1f ms of work to move each and %.1f to show it: %s\n",
                frames / seconds, stay_.moving / frames * 1000, stay_.showing / frames * 1000,
                stay_.where.c_str());
  stay_ = {for_where, began_};
}

}  // namespace platform::play
