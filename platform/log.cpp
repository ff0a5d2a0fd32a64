#include "platform/log.h"

#include <cstdio>

#include "platform/engine.h"

namespace platform::log {
namespace {

constexpr long kLongest = 4 << 20;  // a fault that comes back every frame must not fill the disk

// The lines of this run and of the one before it.
struct LogFile {
  std::FILE* file = nullptr;

  LogFile() {
    const std::filesystem::path& folder = engine::Options().saves;
    if (folder.empty()) return;
    std::error_code ignored;
    std::filesystem::create_directories(folder, ignored);
    std::filesystem::rename(folder / "log.txt", folder / "log_before.txt", ignored);
    file = std::fopen((folder / "log.txt").c_str(), "w");
  }
  ~LogFile() {
    if (file) std::fclose(file);
  }
  LogFile(const LogFile&) = delete;
  LogFile& operator=(const LogFile&) = delete;
};

}  // namespace

void Line(Name text) {
  std::FILE* const file = engine::Own<LogFile>().file;
  if (!file || std::ftell(file) > kLongest) return;
  std::fprintf(file, "%10.3f %.*s\n", engine::Seconds(engine::Now()), static_cast<int>(text.size()),
               text.data());
  std::fflush(file);
}

void Trace(Name text) {
  if (engine::Options().developer) Line(text);
}

void Fault(const std::string& what) {
  const Setup& options = engine::Options();
  if (options.developer || options.strict) throw engine::ContentError(what);
  Line(what);
}

}  // namespace platform::log
