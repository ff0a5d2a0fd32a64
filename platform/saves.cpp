#include "platform/saves.h"

#include <cstdint>

#include "platform/engine.h"
#include "platform/files.h"
#include "platform/log.h"

namespace platform::saves {
namespace {

constexpr size_t kLargest = 16 << 20;
constexpr int kDeepest = 64;

// What has no folder to go to, or could not be written, for a disk may be full: the game goes on
// with it until it ends.
struct Memory {
  std::map<std::string, std::string> files;
};

std::map<std::string, std::string>& InMemory() { return engine::Own<Memory>().files; }

bool HasFolder() { return !engine::Options().saves.empty(); }
files::Path In(const std::string& file) { return engine::Options().saves / file; }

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
  const auto newer = InMemory().find(file);
  const std::optional<std::string> text = newer != InMemory().end() ? newer->second
                                          : HasFolder() ? files::Read(In(file), kLargest)
                                                        : std::nullopt;
  if (!text || !WithinLimits(*text) || !Unbroken(*text)) return {};
  Value sealed = Value::parse(*text, nullptr, /*allow_exceptions=*/false);
  if (!sealed.is_object() || !sealed.contains("record")) return {};
  return std::move(sealed["record"]);
}

bool Write(const std::string& file, const Value& record) {
  std::string text = Seal(record.dump(-1, ' ', false, Value::error_handler_t::replace));
  if (!WithinLimits(text)) {
    log::Line("saves: " + file + " would be too large or too deep to be read again");
    return false;
  }
  if (HasFolder()) {
    std::error_code failed;
    std::filesystem::create_directories(engine::Options().saves, failed);
    if (files::Write(In(file), text)) {
      InMemory().erase(file);
      return true;
    }
  }
  InMemory()[file] = std::move(text);
  return !HasFolder();
}

bool Exists(const std::string& file) {
  std::error_code ignored;
  return InMemory().contains(file) || (HasFolder() && std::filesystem::exists(In(file), ignored));
}

void Rename(const std::string& file, const std::string& to) {
  if (auto taken = InMemory().extract(file)) InMemory()[to] = std::move(taken.mapped());
  std::error_code failed;
  if (HasFolder()) std::filesystem::rename(In(file), In(to), failed);
  if (failed) log::Line("saves: cannot rename " + file + ": " + failed.message());
}

void Remove(const std::string& file) {
  InMemory().erase(file);
  std::error_code failed;
  if (HasFolder()) std::filesystem::remove(In(file), failed);
  if (failed) log::Line("saves: cannot remove " + file + ": " + failed.message());
}

Names List() {
  Names names;
  for (const auto& [name, text] : InMemory()) names.push_back(name);
  std::error_code missing;
  if (!HasFolder()) return names;
  for (const auto& entry : std::filesystem::directory_iterator(engine::Options().saves, missing)) {
    names.push_back(entry.path().filename().string());
  }
  return names;
}

}  // namespace platform::saves
