#include "platform/saves.h"

#include <algorithm>
#include <cstdint>
#include <future>

#include "platform/display.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/log.h"

namespace platform::saves {
namespace {

constexpr size_t kLargest = 16 << 20;
constexpr int kDeepest = 64;

bool HasFolder() { return !engine::Options().saves.empty(); }
files::Path In(const std::string& file) { return engine::Options().saves / file; }

// What is not on the disk: it has no folder to go to, could not be written, for a disk may be full,
// or waits its turn. The game goes on with it until it ends.
//
// Some disks take longer than a frame. While a player watches, another thread writes, one file
// after the other.
class Memory {
 public:
  ~Memory() { Finish(); }

  void Write(const std::string& file, const std::string& before) {
    before_[file] = before;
    for (std::string& lost : std::exchange(lost_, {}))  // there may be room now
      if (files.contains(lost)) Add(std::move(lost));
    Add(file);
    Begin();
  }

  void Finish() {
    while (writing_.valid()) Take();
  }

  // Whether all that could be written by now was kept.
  bool Look() {
    if (writing_.valid() && writing_.wait_for(std::chrono::seconds(0)) == std::future_status::ready)
      Take();
    const Names faults = std::exchange(faults_, {});
    std::ranges::for_each(faults, log::Line);
    return faults.empty();
  }

  std::map<std::string, std::string> files;

 private:
  void Add(std::string file) {
    if (!std::ranges::count(waiting_, file)) waiting_.push_back(std::move(file));
  }

  void Begin() {
    if (writing_.valid() || waiting_.empty()) return;
    written_ = waiting_.front();
    waiting_.erase(waiting_.begin());
    const auto how = settings::IsWatched() ? std::launch::async : std::launch::deferred;
    const std::string& before = before_[written_];
    writing_ = std::async(how, files::Write, In(written_), files[written_],
                          before.empty() ? files::Path() : In(before));
  }

  void Take() {
    std::string fault = writing_.get();
    if (!fault.empty()) {
      faults_.push_back(std::move(fault));
      lost_.push_back(written_);
    } else if (!std::ranges::count(waiting_, written_)) {
      files.erase(written_);
    }
    Begin();
  }

  std::future<std::string> writing_;
  std::string written_;  // by it
  Names waiting_, lost_;
  std::map<std::string, std::string> before_;  // see Write
  Names faults_;                               // lines for the log
};

// All is on the disk, or cannot be.
Memory& Settled() {
  engine::Own<Memory>().Finish();
  return engine::Own<Memory>();
}

// Counted before parsing, since a deeply nested value is trouble in itself.
bool WithinLimits(Name json) {
  int depth = 0;
  bool quoted = false;
  for (size_t at = 0; at < json.size(); ++at) {
    const char c = json[at];
    if (quoted && c == '\\') {
      ++at;
    } else if (c == '"') {
      quoted = !quoted;
    } else if (!quoted && (c == '{' || c == '[') && ++depth > kDeepest) {
      return false;
    } else if (!quoted && (c == '}' || c == ']')) {
      --depth;
    }
  }
  return json.size() <= kLargest;
}

// A flipped bit often leaves good JSON with a wrong number in it. So the file begins with a sum
// over all that follows. Whoever mends a file by hand takes the sum out.
constexpr Name kSeal = "{\"seal\":\"";
constexpr size_t kSealed = kSeal.size() + 16 + 2;  // the sum, a quote and a comma

std::string Sum(Name text) {
  std::uint64_t sum = 14695981039346656037U;  // FNV-1a
  for (const char c : text) sum = (sum ^ static_cast<unsigned char>(c)) * 1099511628211U;
  std::string digits(16, '0');
  for (size_t at = digits.size(); at-- > 0; sum >>= 4) digits[at] = "0123456789abcdef"[sum & 15];
  return digits;
}

std::string Seal(const std::string& json) {
  const std::string rest = "\"record\":" + json + "}";
  return std::string(kSeal) + Sum(rest) + "\"," + rest;
}

bool Unbroken(Name text) {
  return !text.starts_with(kSeal) ||
         (text.size() > kSealed && text.substr(kSeal.size(), 16) == Sum(text.substr(kSealed)));
}

}  // namespace

std::optional<Value> Read(const std::string& file) {
  const auto& newest = engine::Own<Memory>().files;
  const auto newer = newest.find(file);
  const std::optional<std::string> text = newer != newest.end() ? newer->second
                                          : HasFolder()         ? files::Read(In(file), kLargest)
                                                                : std::nullopt;
  if (!text || !WithinLimits(*text) || !Unbroken(*text)) return {};
  Value sealed = Value::parse(*text, nullptr, /*allow_exceptions=*/false);
  if (!sealed.is_object() || !sealed.contains("record")) return {};
  return std::move(sealed["record"]);
}

bool Write(const std::string& file, const Value& record, const std::string& before) {
  std::string text = Seal(record.dump(-1, ' ', false, Value::error_handler_t::replace));
  if (!WithinLimits(text)) {
    log::Line("saves: " + file + " would be too large or too deep to be read again");
    return false;
  }
  Memory& memory = engine::Own<Memory>();
  memory.files[file] = std::move(text);
  if (!HasFolder()) return true;
  std::error_code failed;
  std::filesystem::create_directories(engine::Options().saves, failed);
  memory.Write(file, before);
  if (settings::IsWatched()) return true;
  memory.Finish();
  memory.Look();
  return !memory.files.contains(file);
}

bool Kept() { return engine::Own<Memory>().Look(); }
void Finish() { Settled().Look(); }

bool Exists(const std::string& file) {
  std::error_code failed;
  return Settled().files.contains(file) ||
         (HasFolder() && std::filesystem::status(In(file), failed).type() !=
                             std::filesystem::file_type::not_found);
}

bool SetAside(const std::string& file) {
  constexpr int kMost = 1000;  // a disk that answers nothing has all of them
  if (!Exists(file)) return true;
  const std::string name = file.substr(0, file.find('.')) + ".earlier";
  std::string to = name + ".json";
  for (int number = 2; Exists(to); ++number) {
    if (number > kMost) return false;
    to = name + "_" + std::to_string(number) + ".json";
  }
  auto& files = Settled().files;
  if (auto taken = files.extract(file)) files[to] = std::move(taken.mapped());
  std::error_code failed;
  if (HasFolder()) std::filesystem::rename(In(file), In(to), failed);
  log::Line("saves: " + file +
            (failed ? " cannot be kept: " + failed.message() : " is kept as " + to));
  return !failed;
}

void Remove(const std::string& file) {
  Settled().files.erase(file);
  std::error_code failed;
  if (HasFolder()) std::filesystem::remove(In(file), failed);
  if (failed) log::Line("saves: cannot remove " + file + ": " + failed.message());
}

Names List() {
  Names names;
  for (const auto& [name, text] : Settled().files) names.push_back(name);
  std::error_code missing;
  if (!HasFolder()) return names;
  for (const auto& entry : std::filesystem::directory_iterator(engine::Options().saves, missing)) {
    names.push_back(entry.path().filename().string());
  }
  return names;
}

}  // namespace platform::saves
