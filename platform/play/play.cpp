#include "platform/play/play.h"

#include <chrono>
#include <cstdio>
#include <cstdlib>

#include "platform/files.h"

namespace platform::play {
namespace {

// Where the saved games of one script lie.
class Folder {
 public:
  Folder() : path_((std::filesystem::temp_directory_path() / "mirelock.XXXXXX").string()) {
    if (!mkdtemp(path_.data())) throw Failure("cannot make a folder " + path_);
  }
  ~Folder() {
    std::error_code ignored;
    std::filesystem::remove_all(path_, ignored);
  }
  Folder(const Folder&) = delete;
  Folder& operator=(const Folder&) = delete;
  const std::string& path() const { return path_; }

 private:
  std::string path_;
};

bool PlayFile(const std::string& file, Setup setup, const Fn& offer) {
  using Clock = std::chrono::steady_clock;
  const Clock::time_point begin = Clock::now();
  std::optional<Folder> folder;
  if (setup.saves.empty()) setup.saves = folder.emplace().path();
  Player player(setup, offer);
  bool passed = true;
  try {
    player.Play(file);
  } catch (const std::exception& failure) {
    passed = false;
    std::printf("%s\n", failure.what());
  }
  const std::chrono::duration<double> took = Clock::now() - begin;
  std::printf("%s: %s, %d steps, %.0f s of play in %.1f s\n", file.c_str(),
              passed ? "passed" : "failed", player.steps(), player.seconds(), took.count());
  return passed;
}

}  // namespace

int PlayFiles(const Names& files, const Setup& setup, const Fn& offer) {
  if (!setup.saves.empty() && !files::Claim(setup.saves)) {
    std::fprintf(stderr, "mirelock: the game in %s is open\n", setup.saves.c_str());
    return 1;
  }
  int result = 0;
  for (const std::string& file : files)
    if (!PlayFile(file, setup, offer)) result = 1;
  return std::fflush(stdout) == 0 ? result : 1;  // a failure that nobody can read is one, too
}

}  // namespace platform::play
